namespace com.game;

/// <summary>The map stands; the hero comes into it.</summary>
[Order]
public enum MapLoaded
{
    HideOtherHead,
    CloseTips,
    StopStory,
    TaskDungeon,
    Music,
    MapElements,
    Hero, // when its model is there, EnterScene runs
    Tower,
    Flight,
}

/// <summary>The hero is where the fly shoe was to take him.</summary>
[Order]
public enum Landed
{
    TaskGoesOn,
}

/// <summary>The hero has been put at its place on a real map.</summary>
[Order]
public enum HeroPlaced
{
    CloseGoldHit,
}

/// <summary>The scene stands for the first time after a reconnect or a re-login: what is asked again beside <see cref="FirstEntry"/>.</summary>
[Order]
public enum AskAgain
{
    Tasks,
    LuckDrawTips,
    MailTips,
    DrawnGift,
    Rest,
}

/// <summary>The hero stands in the new scene: from there to the moment when the player can act.</summary>
[Order]
public enum EnterScene
{
    CloseMainView,
    AskAgain, // the order of that name
    AutoKill,
    ChangeIsOver, // from here on panels open again
    Goods,
    Spawners,
    Traps,
    HeroRecord,
    SkillButtonsGuide,
    WarmUpDamage,
    WarmUpShake,
    Companions,
    DropInfo,
    Release, // monsters may think, the hero may walk
    SkillOpenGuide,
    Defence,
    Statistics,
    Camera,
    OpenMainView,
    DamageCache,
    DamageList,
    KindOfMap, // see EnterKindOfMap.cs
    Opponents, // the rules of that name
    Robots,
    Settle,
    RoleLock,
    ChangeMapOver,
    OpenCollect,
    OpenNotices,
    OpenLoudspeaker,
    TaskTrace,
    WalkOn,
    LimitedGoods,
    Trailer,
    Achievements,
    Pay, // PayDue, if MapControl.showPay
}

/// <summary>
/// Rules, of which the first that applies counts: whom the client plays on this map. A ladder also dismisses the challengers of the other two.
/// </summary>
[Order]
public enum Opponents
{
    Arena,
    Duel,
    TeamRobots,
    ShenMoDian,
    GuildRift,
    OfflineMelee,
    Nobody,
}

/// <summary>The player has lost a fight, and an offer may help.</summary>
[Order]
public enum PayDue
{
    HoldLimitedGoods,
    Offer,
}
