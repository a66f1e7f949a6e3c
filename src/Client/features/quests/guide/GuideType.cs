namespace com.game.module.Guide;

/// <summary>The numbers under which guides are begun. Not each has a script.</summary>
public static class GuideType
{
    public const int GuideCopy = 0, GuideEquipStren1 = 1, GuideEquipStren2 = 2, GuidePrimordial = 11, GuidePetSummon = 12, GuideSkillLearn1 = 13;
    public const int GuideLuckDraw = 17, GuideLoginAward = 19, GuideGrowGoal = 21, GuideArenaOpen = 22, GuideClimbTower = 23;
    public const int GuideAdventure = 24, GuideTrumpGroup = 27, GuideVipReward = 28, GuideCopyElite = 29, GuideExpCopy = 30, GuideGuildOpen = 33;
    public const int GuideEquipPolish = 34, GuideGemInlay = 35, GuideFiveRefine = 36, GuideTeamCopy = 37, GuideTianGong = 38, GuideGuard = 39;
    public const int GuideGodWeaponFashion = 40, GuideShopBuy = 41, GuideCopySweep = 42, GuidePower = 43, GuideTrumpMark = 44;
    public const int GuideEquipMark = 45, GuideZiFu = 46, GuideEquipRefine = 48, GuideEquipIdentify = 51, GuideFirstFight1 = 100;
    public const int GuideFirstFight2 = 101, GuideFirstFight3 = 102, GuideFirstFight4 = 103, GuideFirstFight5 = 104, GuideFirstFight6 = 105;
    public const int GuideSkillOpen2 = 106, GuideSkillOpen3 = 107, GuideSkillOpen4 = 108, GuideAutoFight = 109, GuidePetTalentSkill = 110;
    public const int GuideWaBao = 112, GuideGoldCopy = 113, GuideUseLevelUp = 114, GuideTakeTask = 120, GuideConstellation = 121;
    public const int GuideQuickFinishTask = 122, GuideWareHouse = 123, GuideLoveHome = 124, GuideAuction = 182, GuideSoul = 183;
    public const int GuideFashionGet = 184, GuideMountGet = 185, GuideCangBaoTu = 186, GuideClickHead = 187, GuideMedicine = 188;
    public const int GuideOrderMarry = 219, GuideQuitMarry = 996, GuideDailyTaskGo = 997, GuideCopyAllStar = 998, GuideCopyAward = 999;
    public const int GuidePetUpLv = 1001, GuideEquipDestroy = 1002, GuideBlackMarket = 1003, GuideMount = 1004, GuideSurpriseChest = 4001;
    public const int GuideBag = 115, GuideSnacks = 4002, GuideEXCCopy = 4014;
}
