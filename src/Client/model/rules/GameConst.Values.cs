/*
 * Holds the numbers that features share, as compile-time constants grouped by subject. They are
 * plain numbers and not enums, so a value has a meaning only within its group: 1 is CAMP_ROLE,
 * SEX_MAN and OBJ_TYPE_MONSTER alike, and the compiler does not notice a mix-up. Some serve the
 * code beside them: GetObjType answers with the OBJ_TYPE values, and GoodsConst.ConverAttrByRate
 * divides by PROB_FULL_F. Constants are copied into the assemblies that use them, so after a
 * change those must be rebuilt too.
 */
namespace com.game.consts;

// The numbers that many features share.
public static partial class GameConst
{
    // Modes
    public const int RM_DEV = 0, RM_ANYSDK = 1, RM_IOS = 2;
    public const string REPLACE_TAG = "Replace";

    // Model sources of an NPC
    public const int NPC_URL_NPC = 0, NPC_URL_MONSTER = 1, NPC_URL_ROLE = 2;

    // Body-change triggers and targets
    public const int
        CHANGE_TRIGGER_TASK = 0,
        CHANGE_TRIGGER_PET = 1,
        CHANGE_TRIGGER_STORY = 2,
        CHANGE_TRIGGER_CARD_BUFF = 3,
        CHANGE_TARGET_ROLE = 0,
        CHANGE_TARGET_PET = 1,
        CHANGE_TARGET_NPC = 2,
        CHANGE_SKILL_NUM = 2;

    // Steps of the start-up, each reported once a run
    public const ushort
        START_STEP_SET_SDKTYPE = 8001,
        START_STEP_ASSET_UPDATE_START = 8002,
        START_STEP_ASSSET_UPDATE_SERVERGET_START = 8003,
        START_STEP_ASSET_UPDATE_SERVERGET_OVER = 8004,
        START_STEP_ASSET_UPDATED = 8005,
        START_STEP_ENTER_MAIN = 8006,
        START_STEP_APK_UPDATE_START = 8007,
        START_STEP_APK_UPDATED = 8008,
        START_STEP_SDK_INITSTART = 8009,
        START_STEP_SDK_INITED = 8010,
        START_STEP_SDK_LOGINSTART = 8011,
        START_STEP_SDK_LOGINED = 8012,
        START_STEP_OPEN_LOGINVIEW = 8013,
        START_STEP_CONNECT_SERVER_START = 8014,
        START_STEP_SERVER_CONNECTED = 8015,
        START_STEP_GET_ROLELIST = 8016,
        START_STEP_CREATE_ROLE_START = 8017,
        START_STEP_LOGIN_SUCCESS = 8018,
        START_STEP_ENTER_SCENE = 8019;

    // Levels and ids of early features
    public const uint FristPetId = 192, CrossMapFlyLv = 30;
    /// <summary>
    /// As constants that are not negative, these compare with int and uint levels without a cast.
    /// The suffix in TIPS_OPEN_LEVEL_1 does not mean a later step: it is 10, below the 15 of
    /// TIPS_OPEN_LEVEL. The start of the trump guide must stay at or below its end.
    /// </summary>
    public const int
        GUAJI_OPEN_LEVEL = 4,
        GUIDE_TRUMP_SUMMON_START_LEVEL = 9,
        GUIDE_TRUMP_SUMMON_END_LEVEL = 10,
        TIPS_OPEN_LEVEL = 15,
        TIPS_OPEN_LEVEL_1 = 10,
        TIPS_OPEN_LEVEL_ALCHEMY = 35,
        ClimbTowerAutoNextLevel = 43,
        GuardOpenLevel = 48,
        DuoBaoLevel = 42,
        FiveLevel = 50,
        WARNING_LEVEL = 8;
    /// <summary>
    /// A byte ends at 255, so a higher level here would not compile; sums with these values are int
    /// and need a cast to go back into a byte.
    /// </summary>
    public const byte BetterEquipTipsLv = 30, IdentifyEquipTipsLv = 10;

    // Guide skill buttons
    public const int
        GUIDE_SKILL_ATTACK = 0,
        GUIDE_SKILL_SKILL1 = 1,
        GUIDE_SKILL_SKILL2 = 2,
        GUIDE_SKILL_SKILL3 = 3,
        GUIDE_SKILL_SKILL4 = 4,
        GUIDE_SKILL_ROLL = 5;

    // Certain: chances and shares are counted in ten-thousandths
    public const double PROB_FULL_D = 10000;
    /// <summary>
    /// Dividing by the float keeps the fraction: 2500 / PROB_FULL_F is 0.25, whereas 2500 /
    /// PROB_FULL_I is 0. ConverAttrByRate depends on this.
    /// </summary>
    public const float PROB_FULL_F = 10000;
    /// <summary>
    /// In whole numbers multiply first and divide last: 2500 * 300 / 10000 is 75, but 2500 / 10000
    /// * 300 is 0. The product has to fit its type; at the full rate an int overflows once the
    /// other factor exceeds 214748.
    /// </summary>
    public const int PROB_FULL_I = 10000;

    // Separators
    public const char
        REGX_1 = '|',
        REGX_2 = ',',
        REGX_3 = '@',
        REGX_4 = '#',
        REGX_5 = ';';
    /// <summary>
    /// Split by the whole string. It contains REGX_4 and REGX_3, so cutting "a#@$b" at '#' alone
    /// would leave "@$b" as the second part.
    /// </summary>
    public const string FACEBOOK_USER_SEP = "#@$";

    // Pixels in a unit of the world
    public const int PIXEL_TO_WORLD = 80;

    // Sex
    public const int SEX_MAN = 1, SEX_WUMAN = 2;

    // Jobs
    public const int
        JOB_JIAN = 1,
        JOB_FASHI = 2,
        JOB_CHIKE = 3,
        JOB_MON = 10,
        JOB_PET = 20,
        JOB_GUARD = 30,
        JOB_DANCER = 40;

    // Camps
    public const int CAMP_ROLE = 1, CAMP_MONSTER = 2, CAMP_PEACE = 3;

    // Attack kinds
    public const int ATT_TYPE_PHY = 1, ATT_TYPE_MAG = 2;

    // Skill kinds
    public const int
        ATTACK = 1,
        SUPERSKILL = 2,
        MAGIC = 3,
        STORE = 4,
        STOREATTACK = 5;

    // Effect kinds
    public const int EFFECT_ANIMATION = 0, EFFECT_FX_MAKER = 1;

    // Damage kinds
    public const uint
        DAMAGE_TYPE_MISS = 0,
        DAMAGE_TYPE_CRIT = 2,
        DAMAGE_TYPE_NORMAL = 3,
        DAMAGE_TYPE_RIGOR = 5,
        DAMAGE_TYPE_BACK = 6,
        DAMAGE_TYPE_REF = 7,
        DAMAGE_TYPE_ABSORB = 8;
    /// <summary>
    /// Continues the numbering of the uint kinds above, so a new kind needs a number that neither
    /// group uses. A byte widens to uint by itself, which lets one switch over a uint cover both
    /// groups.
    /// </summary>
    public const byte DAMAGE_TYPE_ELF_ROBBED = 9, DAMAGE_TYPE_ELF_ROBBED_TIME = 10, DAMAGE_TYPR_FATAL = 11;

    // Skill hit states
    public const uint SKILL_DAMAGE_STATE_NONE = 0, SKILL_DAMAGE_STATE_STIFF = 1;

    // Ways to buy vigour
    public const byte BUY_VIGOUR_BY_MONEY = 0, BUY_VIGOUR_BY_TOOL = 1;

    // Setting keys
    public const uint
        CritShakeKey = 10001,
        HidePlayerKey = 10002,
        MuteKey = 10003,
        SceneVolumnKey = 10004,
        EffectVolumnKey = 10005;

    // Skill slot keys
    public const uint
        SkillPos1 = 13001,
        SkillPos2 = 13002,
        SkillPos3 = 13003,
        SkillPos4 = 13004,
        SkillPos5 = 13005;

    // Panel depth
    public const int ConfirmMaskDepth = 60000;

    // Fight-spirit job ids
    public const int FIGHTSPIRIT_JOBID_JIANSHI = 10001, FIGHTSPIRIT_JOBID_FASHI = 10002, FIGHTSPIRIT_JOBID_CIKE = 10003;

    // Daily limits
    public const ushort MaxRobTimes = 2, MaxAssistTimes = 5;

    // Money kinds
    public const int MONEY_DIAMOND = 1, MONEY_BINGING_DIAMOND = 2, MONEY_DIAM = 3;

    // Hit marker
    public const float HitPointEffectOffH = 0.45f, HitPointRadius = 0.7f;

    // State bit positions
    public const int
        STATE_POS_NO_MOVE = 0,
        STATE_POS_NO_USE_SKILL = 1,
        STATE_POS_SLEEP = 2,
        STATE_POS_HIDE = 3,
        STATE_POS_NOTBEATTACK = 4,
        STATE_POS_AUTO_ATT_TARGET = 5,
        STATE_POS_IMMUNITY = 6,
        STATE_POS_COLLECTION = 7,
        STATE_POS_MEDITATION = 8,
        STATE_POS_NORMALATTACK = 9,
        STATE_POS_NOUSEPOTION = 10,
        STATE_POS_NOUSEHP = 11,
        STATE_POS_NOUSEMP = 12,
        STATE_POS_PETCANATTACK = 13,
        STATE_POS_ONLINE_HOOK = 20;

    // Object kinds
    public const int OBJ_TYPE_MONSTER = 1, OBJ_TYPE_ROLE = 2, OBJ_TYPE_PET = 3, OBJ_TYPE_FOLLOW = 7;

    // Defaults of the settings
    public const uint DefaultSceneVolumn = 50, DefaultEffectVolumn = 70, DefaultAutoEatHpPer = 70, DefaultAutoEatMpPer = 70;

    // Drops
    public const float DropGoodsMoneyRadius = 4.5f, DropGoodsRadius = 1.5f, DropGoodsRange = 2, DropGoodsAutoPickTime = 2;

    // Flowers
    public const uint
        flowerId9 = 100043,
        flowerId99 = 100044,
        flowerId999 = 100045,
        eggs = 100097,
        flower9Price = 2,
        flower99Price = 20,
        flower999Price = 200,
        eggsPrice = 20,
        flowerVipLimit = 4;

    // VIP right ids
    public const int
        VIP_DROITID_FAST_ONE = 17,
        VIP_DROITID_FAST_TEN = 20,
        VIP_DROITID_MAP_TRANSFER = 31,
        VIP_AUTO_REFINE = 0,
        VIP_AUTO_STRENGTHEN = 3,
        VIP_DROITID_CALL_ELF = 32,
        VIP_GUILD_ANIMAL_FEED_BIND_DIAM = 33,
        VIP_GUILD_ANIMAL_FEED_DIAM = 34;

    // Title ids
    public const uint
        title_pvpDuelCrossTop1 = 20403,
        title_pvpDuelCrossTop2To100 = 20404,
        title_kingwarTop1 = 20501,
        title_kingwarTop2 = 20502,
        title_kingwarTop3 = 20503;
    public const ulong KingWarTopRoleId = 0;

    // Other limits
    public const byte GlodDrawFreeTimes = 3;
    public const uint SystemNoticeId = 1;
    public const float MagicBustX = -448.3f;
    /// <summary>
    /// TrumpFightValueConst equals PROB_FULL_I in value only; the two are separate constants, and
    /// changing one does not move the other.
    /// </summary>
    public const int TrumpFightValueConst = 10000, MEDAL_MAX_STAR = 9;
    /// <summary>
    /// These are unsigned, so compare before subtracting: in uint, 9999 - ClosetFumoNeedGold does
    /// not become -1 but wraps round to 4294967295, unless overflow is checked. Two amounts of
    /// BlackCoinMax add up to 199999998, which still fits an int.
    /// </summary>
    public const uint BlackCoinMax = 99999999, ClosetFumoNeedGold = 10000, powerHoleMax = 5;
    /// <summary>
    /// Equal numbers here are independent limits: SpiritStep and SpiritSubStep are both 8, and
    /// runeHoleNum matches powerHoleMax above, yet each is changed alone. Loop counters compared
    /// with them should be wider than byte if a limit may ever reach 255, since a byte counter can
    /// never pass that.
    /// </summary>
    public const byte
        runeHoleNum = 5,
        runeMaxLv = 15,
        chatCd = 5,
        chatRollGuild = 10,
        chatRollWorld = 30,
        SpiritStep = 8,
        SpiritSubStep = 8,
        WingAwakenMaxStar = 10,
        ClosetFumoMaxCount = 4,
        MarkHoleMax = 6,
        ZifuPetRandomRange = 4;

    // Notices
    public const byte ActivityNotictType1 = 1, ActivityNotictType2 = 2;

    // Avatar picture
    public const int HeadPortraitSize = 128, HeadPortraitQuality = 40;

    // Daily goals
    public const uint DailyGoalMouthCard = 17, DailyGoalVip7 = 18, DailyManxing = 10001;
}
