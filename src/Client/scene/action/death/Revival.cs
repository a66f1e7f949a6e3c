using static com.game.consts.MapTypeConst;

namespace com.world.bases;

/// <summary>What a map offers its fallen player.</summary>
public enum ReviveWay
{
    None,
    Priced,
    WorldBoss,
    HolyWar,
    LoveDungeon,
    CampWar,
    Siege,
    Melee,
    KingWar,
    SummonedBoss,
    GuildPromotion,
    GoldHit,
    Dungeon,
}

/// <summary>Offers the player a way back to life. Each feature puts in what it opens.</summary>
public static class Revival
{
    public static Dictionary<ReviveWay, Action> Ways { get; } = [];

    /// <summary>Features that see to the fallen on their maps themselves.</summary>
    public static List<Func<bool>> CareForThemselves { get; } = [];

    /// <summary>Where the feature of the map has nothing to offer yet, the player can get up as in the wild: nobody stays down for ever.</summary>
    public static void Offer()
    {
        var way = Now;
        if (way != ReviveWay.None && (Ways.TryGetValue(way, out var offer) || Ways.TryGetValue(ReviveWay.Priced, out offer))) offer();
    }

    /// <summary>What the present map offers.</summary>
    public static ReviveWay Now => MapParser.Instance switch
    {
        { IsWildBoss: true } or { IsCrystal: true } or { IsStarMaze: true } or { IsMySticalFb: true } or { IsConvoyMap: true }
            or { IsCrossBoss: true } or { IsMPAKMap: true } => ReviveWay.Priced,
        { MapId: WORLD_BOSS } => ReviveWay.WorldBoss,
        { IsTwelveHolyWar: true } => ReviveWay.HolyWar,
        { isLoveCopy: true } => ReviveWay.LoveDungeon,
        { IsCampWarMap: true } => ReviveWay.CampWar,
        { IsSiege: true } => ReviveWay.Siege,
        { IsLuanDou: true } or { IsGuildPreBattleMap: true } => ReviveWay.Melee,
        { IsKingWarFinals: true } => ReviveWay.KingWar,
        _ when BossRandomMode.Instance.IsSummonBossMap() => ReviveWay.SummonedBoss,
        { IsGuildPromotionMap: true } => ReviveWay.GuildPromotion,
        { IsCrossTeamDuel: true } => ReviveWay.None,
        { MapId: var map } when TeamCopyMode.Instance.IsTeamCopyMap || FiveRefineMode.Instance.IsStrenStoneMap(map) => ReviveWay.None,
        _ when CareForThemselves.Exists(static caresFor => caresFor()) => ReviveWay.None,
        { MapId: GoldHit_MAP } => ReviveWay.GoldHit,
        { MapId: ARENA_MAP or MAP_ID_SHEN_MO_DIAN or ID_SURVIVE_DUNGEON } or { IsPVPMap: true } or { IsKingWarRank: true } or { IsPkRoom: true }
            or { IsJobDuel: true } or { IsGuildRift: true } or { isBraveDuel: true }
            or { MapVo: { type: SPECIAL_MAP, subtype: ADVENTURE_COPY } } => ReviveWay.None,
        _ => ReviveWay.Dungeon,
    };
}
