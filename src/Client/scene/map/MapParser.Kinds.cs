/*
 * Answers what kind of map the player is on by comparing the type and subtype of its design row,
 * or its id, with constants. Most answers go through Kind, which is null while the kinds are
 * forgotten, so they turn false together when CacheMapTypes(true) is called and return with
 * CacheMapTypes(false). The few that read MapVo directly keep their answer in between. A new
 * property must therefore choose its source with care: Kind to be forgotten with the rest, MapVo
 * to stay.
 */
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// What kind of map this is: read all over the client.
public sealed partial class MapParser
{
    /// <summary>Nothing while the kinds are forgotten.</summary>
    private SysMapVo? Kind => areKindsForgotten ? null : MapVo;

    private bool areKindsForgotten;

    /// <summary>Forgets what kind of map this is, save for a few kinds, or remembers it.</summary>
    public void CacheMapTypes(bool reset)
    {
        if (reset) MapTypesReset(); else MapTypesNoReset();
    }

    public void MapTypesReset()
    {
        areKindsForgotten = true;
        // Stored, not computed from Kind, so it has to be switched off here separately.
        NeedSyn = false;
    }

    public void MapTypesNoReset()
    {
        areKindsForgotten = false;
        // Read afresh from the present map's row, because the reset overwrote it; without a row it
        // is false.
        NeedSyn = MapVo?.need_synchronization ?? false;
    }

    /// <summary>
    /// Both numbers must match, as the same subtype occurs under several types. False without a row
    /// or while the kinds are forgotten.
    /// </summary>
    private bool Is(int type, int subtype) => Kind is { } map && map.type == type && map.subtype == subtype;

    /// <summary>
    /// With one argument the number is a map id, not a type. The id stays known while the kinds are
    /// forgotten, so Kind is tested as well to make the answer false then.
    /// </summary>
    private bool Is(uint mapId) => Kind != null && MapId == mapId;

    public bool IsShowMount => Kind?.can_ride ?? false;
    public bool IsMirrorCopy => Kind is { mirror_mapid: not 0 };

    // Towns and the open country
    public bool IsCityMap => Kind?.type == CITY_MAP;
    public bool IsMarryMap => Kind?.type == MARRY_MAP_TYPE;
    public bool IsGuildMap => Kind?.type == GUILD_MAP_TYPE;
    /// <summary>
    /// Reads MapVo, so unlike the city, marriage and guild maps it is still recognised while the
    /// kinds are forgotten.
    /// </summary>
    public bool IsPartyMap => MapVo?.type == PARTY_MAP;
    public bool IsWildMap => Is(WILD_BOSS_MAP, 1);
    public bool IsDeepBoss => MapVo is { type: WILD_BOSS_MAP, subtype: 2 };
    public bool isDreamGorsa => Is(WILD_BOSS_MAP, 4);
    public bool IsCampWarMap => Is(WILD_BOSS_MAP, CAMP_WAR);
    /// <summary>
    /// Overlaps with its neighbours: subtype 2 is at once IsWildBoss, IsDeepBoss and
    /// IsShowCallLove, but not IsWildMap. While the kinds are forgotten, only IsDeepBoss still
    /// holds for it.
    /// </summary>
    public bool IsWildBoss => Kind is { type: WILD_BOSS_MAP, subtype: not (4 or CAMP_WAR) };
    public bool IsShowCallLove => Kind is { type: WILD_BOSS_MAP, subtype: 1 or 2 };

    /// <summary>Whoever walks away from here is asked first.</summary>
    public bool IsShowQuitTips => Kind != null && !IsCityMap && !IsWildMap && !IsGuildMap && !Is(WILD_BOSS_MAP, 2);

    // Dungeons of one's own
    public bool isMaterialCopy => Kind is { type: COPY_MAP, subtype: MAIN_COPY or ELITE_COPY or HARD_COPY };
    public bool isClimbTower => Is(COPY_MAP, DUNGEON_TOWER);
    public bool IsGuardMap => Is(COPY_MAP, GUARD_COPY);
    /// <summary>
    /// Shares its subtype with isLoveCopy; only the type, COPY_MAP here and MMO_COPY_MAP there,
    /// tells the two apart.
    /// </summary>
    public bool IsGoldCopy2 => Is(COPY_MAP, LoveCopySubtype);
    public bool IsGoldCopy => Is(COPY_MAP, DUNGEON_GOLD);
    public bool IsLuanDouMini => MapVo is { type: COPY_MAP, subtype: DALUANDOU_MINI };
    public bool isMainCopy => Kind is { type: COPY_MAP, subtype: ZHIXIAN_COPY or ZHUXIAN_COPY };
    public bool isLimitTimeChallenge => Is(COPY_MAP, LIMITTIMECHALLENGE);
    public bool IsVipBossMap => MapVo is { type: COPY_MAP, subtype: VIP_BOSS_COPY };
    public bool IsStarMaze => Is(COPY_MAP, STAR_MAZE) || Is(MMO_COPY_MAP, STAR_MAZE_MMO);
    public bool IsSoloMap => Is(SPECIAL_MAP, FENG_YUN_BANG);
    public bool IsJueZhanYiJi => Is(SPECIAL_MAP, ADVENTURE_COPY);
    public bool IsShenMoDian => Is(SPECIAL_MAP, SHEN_MO_DIAN);

    // Across servers
    public bool IsPVPMap => Is(PVP_MAP) || Kind?.type == CROSS && MapId == PVP_MAP_MS;
    public bool isTeamCopy => Is(CROSS, CROSS_TEAMCOPY);
    public bool IsCrossBoss => Is(CROSS, RAND_EVEL);
    public bool IsCrossTeamDuel => Is(CROSS, 5);
    public bool IsCrystal => Is(CROSS, CRYSTAL);
    public bool isStarWar => Is(CROSS, 7);
    public bool isTeamDungeon => Is(CROSS, 8);
    /// <summary>
    /// IsLuanDouMini reads MapVo and outlasts the forgetting. The test of Kind makes this wider
    /// answer false then, even where the mini form still says true.
    /// </summary>
    public bool IsLuanDou => Is(CROSS, DALUANDOU) || Kind != null && IsLuanDouMini;
    public bool isBraveDuel => Is(CROSS, 10);
    public bool IsGuildPreBattleMap => Is(CROSS, SUB_GUILD_BATTLE_Pre);
    public bool IsExpCopy => Is(CROSS, DUNGEON_EXP);
    public bool IsJobDuel => Is(CROSS, 15);

    /// <summary>Fought to its end: there is no way out.</summary>
    public bool IsMatchedDuel => IsPVPMap || isBraveDuel || IsJobDuel || IsKingWarRank;

    // Dungeons shared with others
    public bool IsWorldBoss => MapVo is { type: MMO_COPY_MAP, subtype: 1 };
    public bool IsMySticalFb => Is(MMO_COPY_MAP, MYSTICAL_COPY);
    public bool IsPkRoom => Is(MMO_COPY_MAP, PK_ROOM);
    public bool IsConvoyMap => MapVo is { type: MMO_COPY_MAP, subtype: CONVOY };
    public bool isRedTower => Is(MMO_COPY_MAP, DEVILME_COPY);
    public bool isLoveCopy => MapVo is { type: MMO_COPY_MAP, subtype: LoveCopySubtype };
    public bool IsMPAKMap => Is(MMO_COPY_MAP, FRIEND_GUAJI);
    public bool IsTwelveHolyWar => Is(MMO_COPY_MAP, 23);

    // Single maps
    public bool IsSiege => Is(SIEGE_BATTLE) || Is(SIEGE_KING);
    public bool IsZiFuSelf => Is(ZIFU_SELF);
    public bool IsZiFuFight => Is(ZIFU_FIGHT);
    public bool IsZiFu => IsZiFuSelf || IsZiFuFight;
    /// <summary>
    /// Counts as a matched duel through IsMatchedDuel, which does not ask for the finals.
    /// </summary>
    public bool IsKingWarRank => Is(KingWar_Rank);
    public bool IsKingWarFinals => Is(KingWar_Finals);
    public bool IsKingWar => IsKingWarRank || IsKingWarFinals;
    public bool IsGuildPromotionMap => Is(GUILDPROMOTION);
    public bool isLevelingPlace => Is(LEVELING_PLACE);
    public bool IsGuildRift => Is(GUILD_RIFT_MAP);
}
