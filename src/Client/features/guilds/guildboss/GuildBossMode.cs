using static com.game.consts.MapTypeConst;

namespace com.game.module.GuildBoss;

/// <summary>The formations of companions that the guild's bosses are met with.</summary>
public enum TrumpChoiceType : byte { OnGuildBoss1 = 9, OnGuildBoss2, OnGuildBoss3, OnGuildBoss4, OnGuildBoss5 }

/// <summary>The guild's five bosses, which come back stronger with each loop.</summary>
public sealed partial class GuildBossMode : BaseMode<GuildBossMode>
{
    public const int UPDATE_BOSS_INFO = 1, UPDATE_BOSS_RANK = 2, UPDATE_BOSS_REST_TIME = 3;

    public uint MapId { get; set; } = GUILD_BOSS_GOLD_MAP;
    public uint CenterMapId { get; set; } = GUILD_BOSS_WOOD_MAP;

    /// <summary>The boss of which the server has told last, and whether that one is open.</summary>
    public byte bossSeq { get; private set; } = 1;
    public bool IsOpen { get; private set; }

    public uint CurLoop { get; private set; } = 1;
    public Dictionary<byte, GuildBossInfoMsg_31_27> bossInfos { get; } = [];
    public GuildBossRankInfoMsg_31_28? bossRank { get; private set; }

    public void UpdateBossInfo(GuildBossInfoMsg_31_27 info)
    {
        bossInfos[info.seqId] = info;
        bossSeq = info.seqId;
        IsOpen = info.isOpen == 1;
        DataUpdate(UPDATE_BOSS_INFO);
    }

    public void UpdateBossRank(GuildBossRankInfoMsg_31_28 rank)
    {
        bossRank = rank;
        DataUpdate(UPDATE_BOSS_RANK);
    }

    public void UpdateRestTime(uint restTime, uint loop)
    {
        CurLoop = loop;
        DataUpdate(UPDATE_BOSS_REST_TIME);
    }

    public bool IsGuildBossMap(uint mapId) => mapId is >= GUILD_BOSS_GOLD_MAP and <= GUILD_BOSS_EARTH_MAP;

    public TrumpChoiceType GetTrumpChoiceType(uint mapId) =>
        IsGuildBossMap(mapId) ? TrumpChoiceType.OnGuildBoss1 + (byte)(mapId - GUILD_BOSS_GOLD_MAP) : TrumpChoiceType.OnGuildBoss5;

    /// <summary>Each loop after the first adds a twentieth to all but its health, up to three times.</summary>
    public MonsterVo MonsterAttrAdapt(MonsterVo monster)
    {
        if (CurLoop > 1) monster.setAttrWithDiv(10000f / Math.Min(9500 + 500L * CurLoop, 30000), notHp: true);
        return monster;
    }
}
