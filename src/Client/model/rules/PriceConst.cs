using com.game.data;

namespace com.game.consts;

/// <summary>Rows of the price table.</summary>
public static class PriceConst
{
    public const uint
        TypeAlchemy1 = 301,
        TypeAlchemy2 = 302,
        TypeAlchemy3 = 303,
        TypeRelive = 1003,
        TypeWantedTaskRefresh = 1012,
        DiamFastFight = 1100,
        ResetCopyCount = 1101,
        TypeAppointHighestShip = 2601,
        TypeBlast = 2602,
        TypeGuild = 3100,
        LuckDrawOneceByEquip = 3300,
        LuckDrawTenthByEquip = 3301,
        LuckDrawOneceByDiam = 3302,
        LuckDrawTenthByDiam = 3303,
        LuckDrawOnceByElf = 3304,
        LuckDrawTenthByElf = 3305,
        LuckDrawOnceByImpress = 3306,
        LuckDrawTenthByImpress = 3307,
        LuckDrawHunXiaPrice = 3700,
        polishCostGold = 3900,
        POWERSTAR = 4200,
        STAR_MAP = 4201,
        TypeChangePetName = 4202,
        ZIFU_REFRESH_ATTACK_LIST = 4402,
        Candy = 4509,
        EQUIP_IDENTIFY = 4603,
        BlackMartketRefresh = 4604,
        EQUIP_IDENTIFY_MORE = 4607,
        EQUIP_CHANGE_JOB = 4608,
        EXP_DOUBLE_COST = 4701,
        GOLD_DOUBLE_COST = 4702,
        STREN_DOUBLE_COST = 4703,
        GODNESS_LIGHT = 4705,
        PERSONAL_ZONE_GIFT = 4706,
        ZIFU_BUY_NUM = 4707,
        GODNESS_LIGHT_SPECIAL = 4708,
        MPBottle = 4711,
        PVP_DUEL_MOPUP = 4712,
        RESET_PET_SKILL_POINT = 4713,
        SOUL_CATCH = 4714,
        ELF_CALL = 4730,
        REDTOWER_EXP = 4750,
        REDTOWER_GOLD = 4751,
        RESOURCE_DOMAIN_QUICK_FINISH = 4760,
        RESOURCE_DOMAIN_WORKER = 4761,
        RESOURCE_DOMAIN_REFRESH = 4762,
        OPEN_LOCK_BAGCD = 4768,
        OPEN_LOCK_BAG = 4770,
        OPEN_LOCK_WAREHOUSE = 4771,
        CLOSET_FUMO_DIAM = 4774,
        SURVIVE_DUNGEON_COST = 4775,
        OPEN_LOCK_CONSTELLATION = 4776,
        EQUIP_CHANGE_ZHI = 4777,
        MarryRingStrengthRefresh = 4778,
        TASK_STAR_UPDATE_PRICE_ID = 4800,
        TaskDraw = 4801,
        DIGGER_BOX = 4900,
        TASK_GOLD_AND_EXP_UPDATE_PRICE_ID = 4901,
        COPY_NORMAL_ADD_TIMES = 4904,
        COPY_SURPER_ADD_TIMES = 4905,
        COPY_HARD_ADD_TIMES = 4906,
        DANCER_CHANGE_NAME = 4907,
        ADVENTURE_ADD_LIFE = 4908,
        ADVENTURE_RESET_LIFE = 4909,
        MATERIALSCOPY_DOUBLE_COST = 4915;

    public const uint
        Proposal = 4501,
        WeddingChair = 4506,
        HallAttempt = 4602,
        GuildFund = 4740,
        AdventureTokens = 4772,
        DomainStars = 4791,
        DomainHaste = 4792,
        GuildSlayRound = 4797,
        GuildSlayCheer = 4798,
        FlyShoe = 4799,
        JobDuelSweep = 4804,
        JobDuelStake = 4805,
        SpareSets = 4807,
        TrialBrooms = 4903,
        ErrandHour = 4910,
        ErrandRenewal = 4911,
        GemGameBack = 4912,
        GemGameStart = 4913,
        MuseGift = 4914,
        TimeTrial = 4925,
        Mark = 4926;

    private const uint NormalParting = 4802, ForcedParting = 4803, Divorce = 4507, ForcedDivorce = 4508;

    /// <summary>What leaving a lover costs, in gold: against the partner's will, and with both agreed.</summary>
    public static uint ForcePartedCost => Gold(ForcedParting);
    public static uint NormalPartedCost => Gold(NormalParting);

    /// <summary>Spouses pay more than lovers do.</summary>
    public static uint PartingOf(bool isMarried, bool isForced) =>
        isMarried ? isForced ? ForcedDivorce : Divorce : isForced ? ForcedParting : NormalParting;

    /// <summary>What it costs the player, in gold.</summary>
    public static uint PartingCost(bool isForced) => Gold(PartingOf(MeVo.instance.IsMarry, isForced));

    private static uint Gold(uint id) => BaseDataMgr.instance.GetDataById<SysPriceVo>(id)?.gold is [var first, ..]
        ? first
        : throw new InvalidOperationException($"SysPriceVo {id} names no price in gold");
}
