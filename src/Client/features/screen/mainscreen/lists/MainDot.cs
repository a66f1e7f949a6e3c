namespace com.game.module.main;

/// <summary>
/// Every reason for a dot on the main screen, with the buttons that it lights. A feature takes its reason with <c>[At(MainDot.Mail)]</c> on a
/// method that answers yes or no. "btn_show" is the arrow behind which the rows are folded away.
/// </summary>
[Order]
public enum MainDot
{
    // ---- the feature bar
    [Lights("btn_czhd")] InvestPlans,
    [Lights("btn_qiri", "btn_show", While = BarButton.btn_qiri)] SevenDayGifts,
    [Lights("btn_zeroGift")] ZeroGift,
    [Lights("btn_roulette")] Roulette,
    [Lights("btn_mouthCard")] MonthCard,
    [Lights("btn_shouchong")] FirstCharge,
    [Lights("btn_qiandao", "btn_denglujiangli", FromLevel = 10), Lights("btn_welfare", FromLevel = 10, While = BarButton.btn_denglujiangli)]
    [Lights("btn_show", While = BarButton.btn_denglujiangli)] SignIn,
    [Lights("btn_denglujiangli", "btn_welfare", FromLevel = 10, While = BarButton.btn_denglujiangli)] LoginRewards,
    [Lights("btn_sevenday", "btn_welfare", FromLevel = 10, While = BarButton.btn_sevenday)] SevenLogins,
    [Lights("btn_zhenbaoge", FromLevel = 15)] LuckDraw,
    [Lights("btn_ReChange")] TotalRecharge,
    [Lights("btn_fancailiao", "btn_show", While = BarButton.btn_fancailiao)] MaterialsBack,
    [Lights("btn_login_reward")] LoginGift,
    [Lights("btn_zb", "btn_show")] Divination,
    [Lights("btn_pushgoods")] PushedGoods,
    [Lights("btn_roleReborn", "btn_show", While = BarButton.btn_roleReborn)] Rebirth,
    [Lights("btn_kfhd", "btn_show")] OpeningRanks,
    [Lights("btn_hook", "btn_show")] IdleHook,
    [Lights("btn_lilian")] Activities,
    [Lights("btn_surpriseChest", "btn_show"), Lights("btn_welfare", While = BarButton.btn_surpriseChest)] SurpriseChest,
    [Lights("btn_dungeonBoss")] WildBoss,
    [Lights("btn_dungeonBoss")] HellBoss,
    [Lights("btn_giftrecharge", "btn_show")] RechargeGift,
    [Lights("btn_giftcornucopia", "btn_show")] Cornucopia,
    [Lights("btn_DailyGift")] DailyGift,
    [Lights("btn_GodTree", "btn_show")] GodTree,
    [Lights("btn_HolidayCelebrations", "btn_show")] Holiday,
    [Lights("btn_copyMain")] MaterialDungeons,
    [Lights("btn_copyMain")] DailyDungeons,
    [Lights("btn_copyMain")] TeamDungeons,
    [Lights("btn_copyMain")] FiveRefine,
    [Lights("btn_hundred")] HundredGift,
    [Lights("btn_touzi", "btn_show")] NewInvestPlan,
    [Lights("btn_beibao"), Lights("btn_renwu", FromLevel = 15)] Fame,
    [Lights("btn_muse")] Muse,
    [Lights("btn_treasureBag")] TreasureBag,
    [Lights("btn_twelveHolyWar", "btn_show")] HolyWar,
    [Lights("btn_Fortunecat")] FortuneCat,
    [Lights("btn_ShenBingActive")] WeaponOffer,
    [Lights("btn_dancerActive")] DancerOffer,
    [Lights("btn_SpellbookActive")] SpellbookOffer,
    [Lights("btn_halidomActive")] RelicOffer,

    // ---- the head
    [Lights("btn_vip")] Vip,
    [Lights("btn_bq")] Stronger,
    [Lights("hpmp")] Bottles,

    // ---- the drawer and the menu
    [Lights("btn_hongbao", "btn_gongNeng")] RedPackets,
    [Lights("btn_flower", "btn_gongNeng")] Flowers,
    [Lights("btn_bosstj"), Lights("btn_bossBook", FromLevel = 15)] BossBook,
    [Lights("btn_qiyue"), Lights("btn_xiulian", FromLevel = 15)] Contracts,
    [Lights("btn_medicine"), Lights("btn_xiulian", FromLevel = 15)] Medicine,
    [Lights("btn_lianbaolu")] Workshop,
    [Lights("btn_hecheng", FromLevel = 15)] Composing,

    // ---- the corner
    [Lights("btn_jineng", FromLevel = 15)] Skills,
    [Lights("btn_renwu", FromLevel = 15)] Wardrobe,
    [Lights("btn_renwu", FromLevel = 15)] Guardian,
    [Lights("btn_renwu", FromLevel = 15)] DragonSpirit,
    [Lights("btn_renwu", FromLevel = 15)] Relics,
    [Lights("btn_renwu", FromLevel = 15)] Masks,
    [Lights("btn_elf")] Elves,
    [Lights("btn_change", FromLevel = 15)] FightSpirit,
    [Lights("btn_mount")] Mounts,
    [Lights("btn_fabao")] Pets,
    [Lights("btn_wing", FromLevel = 15)] Wings,
    [Lights("btn_dancer", FromLevel = 15)] Dancer,
    [Lights("btn_shenbing", FromLevel = 15)] DivineWeapon,
    [Lights("btn_spellbook", FromLevel = 15)] Spellbook,
    [Lights("btn_soulstar", FromLevel = 15)] StarSouls,
    [Lights("btn_xiulian", FromLevel = 15)] MagicLoop,

    // ---- the sides
    [Lights("btnTeam")] TeamRequests,
    [Lights("btn_zongpai", FromLevel = 15)] Guild,
    [Lights("btn_camp")] ElfAdventure,
    [Lights("btn_personalZone")] WeddingRing,
    [Lights("btn_personalZone")] LoveGift,
    [Lights("btn_personalZone")] Love,
    [Lights("btn_personalZone")] Admirers,
    [Lights("btn_youjian")] Mail,
    [Lights("btn_achieve")] Achievements,
    [Lights("chapter")] Chapter,
}

/// <summary>On a <see cref="MainDot"/>: the buttons that it lights.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class LightsAttribute(params string[] keys) : Attribute
{
    public IReadOnlyList<string> Keys => keys;
    public int FromLevel { get; init; }

    /// <summary>It counts only while this button of the bar shows.</summary>
    public object? While { get; init; }
}
