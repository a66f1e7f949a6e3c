namespace com.game;

/// <summary>
/// A role enters, also after a lost connection: features ask for their first data. The server expects them one after the other like this.
/// </summary>
[Order]
public enum RoleEntered
{
    Goods,
    Contacts,
    Treasures,
    Elves,
    MonthlySignIn,
    Wing,
    Strangers,
    ChatEmoticons,
    SystemSettings, // SystemSettingMode.GetAllSystemSetting, 11_1
    Tower,
    Exploration,
    Bosses,
    Medicines,
    StoreOrders,
    PetGroups,
    LuckyRoulette,
    LordTreasure,
    Friends,
    FriendRequests,
    GuardianSprite,
    DivineWeapon,
    Dancer,
    Spellbook,
    Mount,
    ChatBlockList,
    Invitations,
    MuseGifts,
    Marks,
    Experience,
    GuildVault,
    GuildShop,
    GuildSkills,
    NormalShop,
    StormDay,
    HellBoss,
    ElfAdventure,
    DragonVein,
    Tasks,
    SkillRecovery,
    PayInfo,
    SilkRoad,
    LocalSettings, // SystemSettingMode.ReadSystemSettingFromLocal
    Imprints,
    FortuneCat,
    UnconfirmedOrders,
}

/// <summary>The login is complete, the first as well as that on a link made again, and the world is on its way.</summary>
[Order]
public enum LoggedIn
{
    PkRooms,
    Panels, // those that have stayed open ask again
}

/// <summary>A role has been created; what an earlier one left on this device is forgotten.</summary>
[Order]
public enum RoleCreated
{
    StoryFlags,
}
