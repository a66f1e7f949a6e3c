namespace com.game.account;

/// <summary>
/// The order in which features ask for their first data when a role enters: <c>[At(Moment.RoleEntered, FirstRequests.Tasks)]</c>.
/// The server expects them one after the other like this.
/// </summary>
public static class FirstRequests
{
    public const int
        Goods = 1, PrivateChat = 2, Treasures = 3, Elves = 4, MonthlySignIn = 5, Wing = 6, Strangers = 7, Emoticons = 8,
        SystemSettings = 9, Tower = 10, Exploration = 11, Bosses = 12, Medicines = 13, StoreOrders = 14, PetGroups = 15,
        LuckyRoulette = 16, LordTreasure = 17, FriendRequests = 18, GuardianSprite = 19, DivineWeapon = 20, Dancer = 21, Spellbook = 22,
        Mount = 23, ChatBlockList = 24, Invitations = 25, MuseGifts = 26, Marks = 27, Experience = 28, GuildVault = 29, GuildShop = 30,
        GuildSkills = 31, NormalShop = 32, StormDay = 33, HellBoss = 34, ElfAdventure = 35, DragonVein = 36, Tasks = 37,
        SkillRecovery = 38, PayInfo = 39, SilkRoad = 40, LocalSettings = 41, Imprints = 42, FortuneCat = 43, UnconfirmedOrders = 44;
}
