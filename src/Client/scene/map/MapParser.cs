using static com.game.consts.MapTypeConst;

namespace com.world.bases;

/// <summary>The map that the player is on, and what kind it is.</summary>
public sealed partial class MapParser : Singleton<MapParser>
{
    public uint MapId { get; private set; }

    /// <summary>Nothing before the first map.</summary>
    public SysMapVo? MapVo
    {
        get;
        set
        {
            field = value;
            MapId = value?.unikey ?? 0;
            NeedSyn = value?.need_synchronization ?? false;
        }
    }

    /// <summary>All that stands on the map hangs below it.</summary>
    public SceneObject? MapRoot { get; set; }

    /// <summary>The server follows every step here; some features turn it off for a while.</summary>
    public bool NeedSyn { get; set; }

    public bool IsShowMount => MapVo?.can_ride ?? false;
    public bool IsMarryMap => MapVo?.type == MARRY_MAP_TYPE;
    public bool IsSiege => MapId is SIEGE_BATTLE or SIEGE_KING;
    public bool IsLuanDou => MapVo is { type: CROSS, subtype: DALUANDOU } || IsLuanDouMini;
    public bool IsLuanDouMini => MapVo is { type: COPY_MAP, subtype: DALUANDOU_MINI };
    public bool IsZiFuFight => MapId == ZIFU_FIGHT;
    public bool IsPVPMap => MapId == PVP_MAP || MapVo?.type == CROSS && MapId == PVP_MAP_MS;
    public bool IsWildBoss => MapVo is { type: WILD_BOSS_MAP, subtype: not (4 or 5) };
    public bool IsWildMap => MapVo is { type: WILD_BOSS_MAP, subtype: 1 };
    public bool IsCrystal => MapVo is { type: CROSS, subtype: CRYSTAL };
    public bool IsCrossBoss => MapVo is { type: CROSS, subtype: 4 };
    public bool IsGuildPreBattleMap => MapVo is { type: CROSS, subtype: SUB_GUILD_BATTLE_Pre };
    public bool isBraveDuel => MapVo is { type: CROSS, subtype: 10 };
    public bool IsKingWar => MapId is KingWar_Rank or KingWar_Finals;
    public bool IsPartyMap => MapVo?.type == PARTY_MAP;
    public bool IsGoldCopy => MapVo is { type: COPY_MAP, subtype: DUNGEON_GOLD };
    public bool IsGuardMap => MapVo is { type: COPY_MAP, subtype: GUARD_COPY };
    public bool IsExpCopy => MapVo is { type: CROSS, subtype: DUNGEON_EXP };
    public bool isMaterialCopy => MapVo is { type: COPY_MAP, subtype: 1 or 2 or 3 };
    public bool IsCrossTeamDuel => MapVo is { type: CROSS, subtype: 5 };
    public bool IsKingWarFinals => MapId == KingWar_Finals;
    public bool IsGuildPromotionMap => MapId == GUILDPROMOTION;
    public bool IsGuildRift => MapId == GUILD_RIFT_MAP;
}
