namespace com.game;

/// <summary>
/// The player's first sight of the world after a login or a lost link: most features ask for their data, and the server expects them one after
/// the other like this. So a reply may come again: it takes the place of what was known, and greets nobody.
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

    Dungeons,
    Skills,
    Exchange,
    Melee,
    PowerGems,
    MountRates,
    DaysGift,

    FiveRefine,
    RebornMask,
    HolyWar,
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

    Siege,
    Camp,
    DailyGoals,
    GrowthGoals,

    Cornucopia,
    CampDetails,
    HundredGift,
    SurpriseChest,
    LevelingPlace,
    TreasureBag,
    GodTree,
    ChapterRewards,
    RelicTime,
    DivineWeaponTime,
    LoveDungeon,
    FightSpiritCooldown,
    GiftLottery,
    LuckWand,
    TimedChallenge,
    FightSpirit,

    Festival,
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
    Divination,
    LoveTasks,
    PkRoom,
    Souls,
    OffHook,
    Elves,
    Vip,
    Adventure,
    Dancer,
}

/// <summary>Follows <see cref="FirstEntry"/> after a login; who has only lost the link is still on the same visit.</summary>
[Order]
public enum NewVisit
{
    OnlineHook,
    TellPlatform,
}
