namespace Lanternvale.PracticeServer.Rules;

/// <summary>Monsters that the client has struck down, and what they leave.</summary>
public static class FightRules
{
    private sealed class Ground
    {
        public readonly Dictionary<uint, PGoodsSimple> Drops = [];
    }

    public static void On(Hero hero, Request_4_12 request)
    {
        if (hero.Place?.Beasts.Find(beast => beast.Id == request.id && beast.IsAlive) is not { } beast) return;
        hero.Place.Fell(beast, hero);
        Drop(hero, beast.Tile, Gold(hero.Chance.Next(5, 40)));
    }

    public static void Drop(Hero hero, (ushort X, ushort Y) tile, PGoodsSimple goods)
    {
        var id = hero.World.NewId();
        hero.Note<Ground>().Drops[id] = goods;
        hero.Send(new DungeonPrivateDropMsg_8_58 { list = [new() { id = id, x = tile.X, y = tile.Y, item = goods }] });
    }

    public static object On(Hero hero, Request_8_59 request)
    {
        var picked = new DungeonPickPrivateDropMsg_8_59();
        foreach (var id in request.list)
        {
            if (!hero.Note<Ground>().Drops.Remove(id, out var goods)) continue;
            hero.Give(goods);
            picked.list.Add(id);
        }
        return picked;
    }

    public static object On(Hero hero, Request_3_2 _) => new RoleListMsg_3_2();
}
