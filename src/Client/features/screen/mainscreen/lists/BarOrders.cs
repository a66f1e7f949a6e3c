using static com.game.module.main.BarButton;

namespace com.game.module.main;

/// <summary>Whose rule the feature bar asks when. The order counts: a button that comes takes the last slot.</summary>
public static class BarOrders
{
    /// <summary>Candidates from the start, whatever their rules say later.</summary>
    public static readonly BarButton[] Starting =
    [
        btn_GoodsLimitsShop, btn_dungeonBoss, btn_copyMain, btn_hook, btn_welfare, btn_muse, btn_zb, btn_kfhd, btn_qiri, btn_ReChange, btn_touzi,
        btn_mouthCard, btn_download, btn_shouchong, btn_chongzhi, btn_shangcheng, btn_zhenbaoge, btn_czhd, btn_DailyGift, btn_roulette,
        btn_denglujiangli, btn_surpriseChest, btn_qiandao, btn_roleReborn, btn_fuben, btn_treasureBag, btn_sevenday, btn_hundred, btn_Fortunecat,
        btn_GuildTreasure, btn_GodTree, btn_LordTreasure, btn_GiftLottery, btn_LimitTimeChallenge, btn_HolidayCelebrations, btn_LevelCard,
        btn_zeroGift, btn_halidomActive, btn_ShenBingActive, btn_dancerActive, btn_SpellbookActive, btn_act_guildrift, btn_jobduel, btn_jdbet,
        btn_jdFinals, btn_twelveHolyWar, btn_CampKitchenDouble,
    ];

    /// <summary>They follow those if they are wanted at the start.</summary>
    public static readonly BarButton[] StartingIfWanted = [btn_fancailiao, btn_giftcornucopia, btn_giftrecharge];

    public static readonly BarButton[] OnOpening =
    [
        btn_act_49, btn_kfhd, btn_act_61, btn_act_62, btn_act_122, btn_act_158, btn_act_171, btn_act_174, btn_act_178, btn_act_guildBattle,
        btn_wedding, btn_qiri, btn_godnessLight, btn_skyDropItem, btn_convoy, btn_roleReborn, btn_mTask, btn_act_189, btn_bd, btn_ctd, btn_party,
        btn_starwar, btn_siege, btn_hundred, btn_Fortunecat, btn_GuildTreasure, btn_GoodsLimitsShop, btn_sevenday, btn_treasureBag, btn_GodTree,
        btn_mouthCard, btn_LordTreasure, btn_czhd, btn_GiftLottery, btn_LimitTimeChallenge, btn_act_guildrift, btn_jobduel, btn_jdbet, btn_jdFinals,
        btn_twelveHolyWar, btn_CampKitchenDouble, btn_qqInvite, btn_zb, btn_DailyGift, btn_act_daluandou,
    ];

    public static readonly BarButton[] OnLevelUp =
    [
        .. OnOpening, btn_devil, btn_robber, btn_giftcornucopia, btn_giftrecharge,
    ];

    public static readonly BarButton[] EachSecond =
    [
        btn_denglujiangli, btn_zhenbaoge, btn_shangcheng, btn_shouchong, btn_chongzhi, btn_roulette, btn_welfare, btn_LordTreasure, btn_lilian,
        btn_paihang, btn_cafe, btn_HolidayCelebrations, btn_ShenBingActive, btn_dancerActive, btn_SpellbookActive, btn_halidomActive, btn_LevelCard,
        btn_touzi, btn_ReChange, btn_zeroGift, btn_Fortunecat, btn_luckWand,
    ];

    /// <summary>Something flies to these before they show, so they wait at the next free slot.</summary>
    public static readonly BarButton[] Awaited = [btn_halidomActive, btn_dancerActive, btn_ShenBingActive, btn_SpellbookActive];
}
