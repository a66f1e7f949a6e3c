using com.game.module.Souls;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>No panel hands out souls, so they move in by themselves: into the open holes of each place but the last, which is left for moving them about.</summary>
public static class SoulRules
{
    public const uint Ember = 101, Blaze = 108;
    public static readonly Refusal HoleTaken = new(8101);

    private const int Kinds = 7, Places = 10;
    private const byte Everywhere = 99;

    public sealed class Souls { public Dictionary<byte, List<PSoul>> ByPlace = []; }

    public static List<PSoul> At(Hero hero, byte place)
    {
        var all = hero.Record<Souls>().ByPlace;
        return all.TryGetValue(place, out var souls) ? souls : all[place] = [];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        MoveIn(hero);
        foreach (var soul in At(hero, 1)) soul.lvl = (byte)(soul.soulId == Ember ? 4 : 1 + soul.pos % 3);
    }

    public static void On(Hero hero, LevelGained _)
    {
        foreach (var place in MoveIn(hero)) hero.Send(List(hero, place));
    }

    /// <summary>The weapon's come last, for the client rates the list that it heard last.</summary>
    public static object On(Hero hero, Request_81_1 request)
    {
        MoveIn(hero);
        if (request.repos != Everywhere) return List(hero, request.repos);
        for (byte place = Places; place > 0; place--) hero.Send(List(hero, place));
        return List(hero, 0);
    }

    public static object On(Hero hero, Request_81_3 request)
    {
        var soul = Find(hero, request.fromRepos, request.id);
        Need(request.toRepos == request.fromRepos, No.NotNow);
        Need(FreeHoles(hero, request.toRepos).Contains(request.pos), HoleTaken);
        soul.pos = request.pos;
        hero.Send(List(hero, request.toRepos));
        return new SoulMoveMsg_81_3();
    }

    public static object On(Hero hero, Request_81_16 request)
    {
        hero.NeedGate(SoulMode.Feature);
        var soul = Find(hero, request.repos, request.id);
        var row = Row<SysSoul>(soul.soulId);
        hero.Pay(Item(Currency.Crystals, (row.cost.ElementAtOrDefault(soul.lvl - 1) ?? throw WorkshopRules.AtTheTop)[1]));
        (soul.soulId, soul.lvl) = soul.lvl < row.lvl_max ? (soul.soulId, (byte)(soul.lvl + 1)) : (row.next, (byte)1);
        hero.Send(List(hero, request.repos));
        return new SoulUpgradeMsg_81_16();
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var soul in hero.Record<Souls>().ByPlace.Values.SelectMany(static souls => souls))
        foreach (var growth in Row<SysSoul>(soul.soulId).grow)
            sum.Add((PropertyConst)growth[0][0], growth[0][soul.lvl]);
    }

    private static SoulInfoMsg_81_1 List(Hero hero, byte place) => new() { repos = place, list = At(hero, place) };

    private static PSoul Find(Hero hero, byte place, uint id) => At(hero, place).Find(soul => soul.id == id) ?? throw No.Goods;

    private static List<ushort> FreeHoles(Hero hero, byte place) =>
        [.. from hole in Row<SysSoulEquipVo>(place).soul where hole[1] <= hero.Level && !At(hero, place).Exists(soul => soul.pos == hole[0]) select (ushort)hole[0]];

    /// <summary>Tells the places that have new souls.</summary>
    private static List<byte> MoveIn(Hero hero)
    {
        List<byte> changed = [];
        for (byte place = Places; place > 0; place--)
        {
            var souls = At(hero, place);
            foreach (var hole in FreeHoles(hero, place).SkipLast(1))
            {
                souls.Add(new() { id = hero.World.NewId(), soulId = Ember + (uint)(place - 1 + souls.Count) % Kinds, lvl = 1, pos = hole });
                if (!changed.Contains(place)) changed.Add(place);
            }
        }
        return changed;
    }
}
