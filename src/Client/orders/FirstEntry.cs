namespace com.game;

/// <summary>
/// The player's first sight of the world after a login: the remaining controls are made, and most features ask for their data. A connection
/// made again does not repeat it.
/// </summary>
[Order]
public enum FirstEntry
{
    RechargeTotal,
    CommentTips,
    Relics,
    EquipSlots,
    Goods,
    BraveDuel,

    CopyControl,
    TaskControl,
    SkillControl,
    FriendControl,
    ExchangeControl,
    PolishControl,
    ShenMoDianControl,
    PVPLuanDouControl,
    PowerControl,
    PrimordialSpiritControl,
    SynthesisControl,
    [Unbuilt] ZiFuControl,
    MarryControl,
    CollectControl,
    MountControl,
    DaysGift,
    RebornControl,
    DailyDungeonControl,
    GoddessLightControl,
    WildBossControl,
    ConvoyControl,
    BossBookControl,
    MPAutomaticKillControl,
    MarrySeekControl,
    SpellbookControl,
    [Unbuilt] BreakfastControl,

    FiveRefine,
    RebornMask,
    [Unbuilt] HolyWar, // TwelveHolyWarControl.RequestHolyWarStateMsg, 129_1
    FollowedBosses,
    Marks,
    RefineRates,
    Buffs,
    StateLevel,

    OnlineGift,
    TestMode,
    LevelGift,
    PowerGift,
    Announcements,

    FirstPay,
    MallGift,
    InvestPlan,
    InvestActivities,
    InvestGifts,
    TreasurePoints,
    Wardrobe,
    Mounts,
    TreasureState,
    SentGoods,
    BossBook,
    Contracts,
    MailAnnouncements,

    CrossTeamDuelControl,
    [Unbuilt] Siege, // SiegeMode.RefreshActState, 116_1
    [Unbuilt] Camp, // CampControl.Send115_1
    DailyGoals,
    GrowthGoals,

    GitCornucopiaControl,
    Cornucopia,
    [Unbuilt] CampDetails, // CampControl.Send115_21 and Send115_30
    HundredGift,
    [Unbuilt] SurpriseChest, // SurpriseChestMode.GetInfo, 119_1
    LevelingPlace,
    TreasureBag,
    [Unbuilt] GodTree, // GodTreeControl.requestPGodtreeData, 122_1
    ChapterRewards,
    RelicTime,
    DivineWeaponTime,
    LoveDungeon,
    FightSpiritCooldown,
    GiftLottery,
    LuckWand,
    TimedChallenge,
    FightSpirit,

    [Unbuilt] Festival, // HolidayCelebrationsMode.RequestData, 29_43, 29_14, 15_2, 29_51, 29_100, 16_1
    MallDiscounts,
    Muse,
    TaskAwards,
    FindBack,
    GuildDevotion,
    MallLimits,
    MallGoodsCodes,

    LoveCalls,
    LoveRewards,
    Baby,
    [Unbuilt] Divination, // DivinationControl.request_79_1
    LoveTasks,
    PkRoom,
    Souls,
    OffHook,
    Elves,
    Vip,
    Adventure,
    Dancer,
    OnlineHook,

    TellPlatform,
}
