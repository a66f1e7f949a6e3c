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

/// <summary>Offers the player a way back to life.</summary>
public static class Revival
{
    public static void Offer()
    {
        switch (Now)
        {
            case ReviveWay.Priced: ReviveView.Instance.OpenView(MapMode.Instance.reviveNum); break;
            case ReviveWay.WorldBoss: BossTipsView.Instance.Revive(); break;
            case ReviveWay.HolyWar: TwelveHolyWarBattleView.Instance.Revive(); break;
            case ReviveWay.LoveDungeon: LoveFightView.Instance.Revive(); break;
            case ReviveWay.CampWar: CampTaskView.Instance.Revive(); break;
            case ReviveWay.Siege: MainSiege.Instance.SeeToTheFallen(); break;
            case ReviveWay.Melee: PVPLuanDouBattleView.Instance.Revive(); break;
            case ReviveWay.KingWar: KingWarFinalFightView.Instance.Revive(); break;
            case ReviveWay.SummonedBoss: GuildBossTipsView.Instance.Revive(); break;
            case ReviveWay.GuildPromotion: GuildWarPromotion.Instance.Revive(); break;
            case ReviveWay.GoldHit: GoldHitMainView.Instance.OpenFailPannel(false); break;
            case ReviveWay.Dungeon: CopyFailView.OfferToTheFallen(); break;
        }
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
        _ when ClimbTowerControl.IsInTower || ExplorationControl.IsExploring => ReviveWay.None, // a fall ends the climb, and the journey
        { MapId: GoldHit_MAP } => ReviveWay.GoldHit,
        { MapId: ARENA_MAP or MAP_ID_SHEN_MO_DIAN or ID_SURVIVE_DUNGEON } or { IsPVPMap: true } or { IsKingWarRank: true } or { IsPkRoom: true }
            or { IsJobDuel: true } or { IsGuildRift: true } or { isBraveDuel: true }
            or { MapVo: { type: SPECIAL_MAP, subtype: ADVENTURE_COPY } } => ReviveWay.None,
        _ => ReviveWay.Dungeon,
    };
}
