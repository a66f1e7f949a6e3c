namespace Lanternvale.PracticeServer.Rules;

/// <summary>What a monster leaves to whoever has struck it down.</summary>
public static class SpoilRules
{
    private const double StreakLasts = 6;
    private const int KeepsakeChance = 1500;

    /// <summary>Every so many kills of a streak raise its buff by a level.</summary>
    private const uint StreakBuff = 100091, KillsPerLevel = 10, StreakLevels = 3;

    private static readonly uint[] Keepsakes = [24935, 24937, 24938, 24939, 24945];

    private sealed class Streak
    {
        public ushort Count;
        public double Until;
    }

    private sealed class Ground
    {
        public readonly Dictionary<uint, PGoodsSimple> Drops = [];
    }

    /// <summary>Keepsakes have not always worn: those that were saved before would be worn through.</summary>
    public static void On(Hero hero, Came _)
    {
        if (hero.Once("keepsakes.whole") is not { Left: > 0 } once) return;
        once.Use();
        foreach (var piece in hero.Goods.ByLocation.Values.SelectMany(static all => all).Where(static piece => Keepsakes.Contains(piece.goodsId)))
            piece.durability = (ushort)Row<SysEquipVo>(piece.goodsId).durability;
    }

    public static void On(Hero hero, Slain slain)
    {
        if (hero.IsInvented || slain.Beast.HasRunOff) return;
        var kind = Row<SysMonsterVo>(slain.Beast.Kind);
        var worth = (8 + 3 * kind.lvl) * kind.quality * kind.quality;
        var ofStreak = hero.Buffs.Rows().Where(static buff => buff.id == StreakBuff).Sum(buff => worth * buff.valueArray[0] / 10_000);
        hero.GainExp(hero.WithWorldBonus(hero.WithTeamBonus(UseRules.WithDraught(hero, worth) + ofStreak)), worth);
        Drop(hero, slain.Beast.Tile, Gold(hero.Chance.Next(worth / 2, worth * 2)));
        if (Numbers(kind.goods_normal).Count() > 3) return; // in fours it is what the client sheds for each wound
        foreach (var goods in Items(kind.goods_normal)) Drop(hero, slain.Beast.Tile, goods);
        if (kind.quality > 1 && hero.Chance.Hits(KeepsakeChance)) Drop(hero, slain.Beast.Tile, Item(hero.Chance.Pick(Keepsakes)));

        var (streak, now) = (hero.Note<Streak>(), hero.Clock.Seconds);
        streak.Count = (ushort)(now <= streak.Until ? streak.Count + 1 : 1);
        streak.Until = now + StreakLasts;
        hero.Send(new SkillSeqKillMsg_13_30 { count = streak.Count, cd = (ushort)(StreakLasts * 1000) });
        if (streak.Count >= KillsPerLevel) hero.GiveBuff(StreakBuff, Math.Min(streak.Count / KillsPerLevel, StreakLevels));
    }

    /// <summary>What a monster has shed for its wounds by the client's word, but no more than its kind can.</summary>
    public static IEnumerable<PGoodsSimple> Shed(uint kind, List<PGoodsSimple> told) =>
        from part in Numbers(Row<SysMonsterVo>(kind).goods_normal).Chunk(4)
        where part is [> 0, _, _, _]
        from goods in told
        where goods.id == part[1]
        select Item(goods.id, Math.Min(goods.count, 10_000 / part[0] * part[2]));

    /// <summary>What still lay there when the hero went on, or when the link was lost, has come along: no client shows it any more.</summary>
    public static void On(Hero hero, Arrived _) => TakeAlong(hero);

    /// <summary>So has what lay there when the player left the game.</summary>
    public static void On(Hero hero, Left _) => TakeAlong(hero);

    private static void TakeAlong(Hero hero)
    {
        var drops = hero.Note<Ground>().Drops;
        hero.Give(drops.Values);
        drops.Clear();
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
}
