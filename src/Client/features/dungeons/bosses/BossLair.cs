namespace com.game.module.WildBoss;

/// <summary>The groups of the boss table. A kill log is asked for by the number of its group.</summary>
public static class BossGroup
{
    public const byte
        Field = 1,
        Home = 2,
        Evil = 3,
        Vip = 4,
        CrossServer = 5;
}

/// <summary>A row of the boss table with the monster and the map that it names. One that lacks either is not shown anywhere.</summary>
public sealed record BossLair(SysWildBossVo Boss, SysMonsterVo Monster, SysMapVo Map)
{
    public uint MapId => Map.unikey;

    /// <summary>The hero stands in one whose boss is away.</summary>
    public static bool IsEmpty => On(MapParser.Instance.MapId) is { } lair
        && !AppMap.Instance.GetMonster().Exists(one => one.Vo is MonsterVo { CurHp: > 0 } monster && monster.monsterId == lair.Monster.unikey);

    private static BaseDataMgr Tables => BaseDataMgr.instance;

    public static BossLair? Of(SysWildBossVo? boss) =>
        boss != null && Tables.getSysMonsterVo((uint)boss.monster) is { } monster && Tables.GetMapVo((uint)boss.map) is { } map ? new(boss, monster, map) : null;

    /// <summary>The first, where several share a map.</summary>
    public static BossLair? On(uint mapId) => Of(Tables.GetDataListByType<SysWildBossVo>().Find(boss => boss.map == mapId));

    public static IEnumerable<BossLair> In(int group) => Tables.GetDataListByType<SysWildBossVo>().Where(boss => boss.group == group).Select(Of).OfType<BossLair>();

    /// <summary>Of a row's lists of drops, the player's.</summary>
    public static List<PGoodsSimple> Drops(uint[][] byJob) => byJob is [] ? [] : Rewards.OfIds(Rewards.ForJob(byJob));
}
