using static com.game.consts.UIGuideConst;

namespace com.game.module.main;

/// <summary>
/// Every button of the feature bar, by the name of its node. A feature gives its button a rule by deriving from <see cref="FeatureButton"/>;
/// a row without such a class needs nothing but its guide id. The order counts: of buttons that come at once, the first takes the first slot.
/// </summary>
public enum BarButton
{
    // ---- what drops out of the welfare button ------------------------------------------------------------------------
    [Bar(BarPlace.Welfare, Gate = UI_GUILD_FULIDUO, Guide = UI_GUIDE_LOGIN_AWARD, ClosesAll = true, Refused = Review.Store)] btn_denglujiangli,
    [Bar(BarPlace.Welfare, Guide = UI_GUILD_SEVENDAY, ClosesAll = true)] btn_sevenday,
    [Bar(BarPlace.Welfare, LevelOf = UI_SURPRISECHEST, Guide = UI_SURPRISECHEST)] btn_surpriseChest,
    [Bar(BarPlace.Welfare, LevelOf = UI_HOOK, Guide = UI_HOOK, Activity = UI_HOOK)] btn_hook,

    // ---- the first row, from right to left ---------------------------------------------------------------------------
    [Bar(BarPlace.FirstRow, Guide = UI_GUIDE_SHOUCHONG, ClosesAll = true, Refused = Review.Licence)] btn_shouchong,
    [Bar(BarPlace.FirstRow, ClosesAll = true, Refused = Review.Licence | Review.PaymentClosed)] btn_chongzhi,
    [Bar(BarPlace.FirstRow, Gate = UI_GUIDE_SHANGCHENG_LIMIT, Guide = UI_GUIDE_SHANGCHENG_LIMIT, ClosesAll = true)] btn_shangcheng,
    [Bar(BarPlace.FirstRow, Gate = UI_GUIDE_SHOP, Guide = UI_GUIDE_SHOP, ClosesAll = true, Refused = Review.Licence | Review.Store)] btn_zhenbaoge,
    [Bar(BarPlace.FirstRow)] btn_welfare,
    [Bar(BarPlace.FirstRow, ClosesAll = true, Refused = Review.Licence, ShownToStore = true)] btn_czhd,
    [Bar(BarPlace.FirstRow, Gate = UI_MONTH_CARD, Activity = UI_MONTH_CARD)] btn_mouthCard,

    // ---- the rows ----------------------------------------------------------------------------------------------------
    [Bar(Guide = UI_GOODSLIMITSSHOP, Activity = UI_GOODSLIMITSSHOP)] btn_GoodsLimitsShop,
    [Bar(LevelOf = UI_GUIDE_RAND_EVEL, Guide = UI_GUIDE_RAND_EVEL)] btn_dungeonBoss,
    [Bar(LevelOf = UI_COPYMAIN)] btn_copyMain,
    [Bar(LevelOf = UI_GUILD_MUSE, Function = UI_GUILD_MUSE, Guide = UI_GUILD_MUSE)] btn_muse,
    [Bar(Gate = UI_DIVINATION, Guide = UI_DIVINATION, Refused = Review.Licence)] btn_zb,
    [Bar(Gate = UI_OPEN_SERVER_ACTIVITY, ClosesAll = true)] btn_kfhd,
    [Bar(Activity = UI_GIFT_SEVENDAY)] btn_qiri,
    [Bar(Guide = UI_RECHANGEADD)] btn_ReChange,
    [Bar(Function = UI_INVESTPLAN, Guide = UI_INVESTPLAN)] btn_touzi,
    [Bar(Gate = UI_DOWNLOAD, Refused = Review.Licence)] btn_download,
    [Bar(Gate = UI_GUIDE_DAYS_GIFT_VIEW, Function = UI_GUIDE_DAYS_GIFT_VIEW, Guide = UI_GUIDE_DAYS_GIFT_VIEW)] btn_DailyGift,
    [Bar(Gate = UI_XYLP, Guide = UI_XYLP, ClosesAll = true, Refused = Review.Licence | Review.Store)] btn_roulette,
    [Bar(Guide = UI_REBORN_MASK)] btn_roleReborn,
    [Bar] btn_treasureBag,
    [Bar(Guide = UI_HUNDREDGIFT)] btn_hundred,
    [Bar(Gate = UI_FORTUNECAT_GOLD)] btn_Fortunecat,
    [Bar(Guide = UI_TREASURE)] btn_GuildTreasure,
    [Bar(Activity = UI_GodTree)] btn_GodTree,
    [Bar(Activity = UI_LordTreasure)] btn_LordTreasure,
    [Bar(Activity = UI_GIFTLOTTERY)] btn_GiftLottery,
    [Bar(Activity = UI_LIMITTIMECHALLENGE)] btn_LimitTimeChallenge,
    [Bar] btn_HolidayCelebrations,
    [Bar] btn_LevelCard,
    [Bar(Activity = UI_ZEROGIFT)] btn_zeroGift,
    // Four offers to wake something. Each is wanted while its mode's flag holds and the skill-open view does not show its type, asks for its time on
    // appearing, and opens MainActiveThingView on its own type. The dot is lit when it is free.
    [Bar] btn_halidomActive,
    [Bar] btn_ShenBingActive,
    [Bar] btn_dancerActive,
    [Bar] btn_SpellbookActive,
    [Bar(Activity = UI_GUILD_RIFT)] btn_act_guildrift,
    [Bar(Activity = UI_JOBDUEL)] btn_jobduel,
    [Bar(Activity = UI_JOBDUEL_BET)] btn_jdbet,
    [Bar(Activity = UI_JOBDUEL_FINALS)] btn_jdFinals,
    [Bar(Activity = UI_TWElVE_HOLY_WAR)] btn_twelveHolyWar,
    [Bar] btn_CampKitchenDouble,
    [Bar(Level = 15)] btn_fancailiao,
    [Bar(Gate = UI_GUILD_CORNUCOPIA, Guide = UI_GUILD_CORNUCOPIA, Activity = UI_GUILD_CORNUCOPIA)] btn_giftcornucopia,
    [Bar(Gate = UI_GUILD_RECHARGE, Guide = UI_GUILD_RECHARGE, Activity = UI_GUILD_RECHARGE)] btn_giftrecharge,
    [Bar(OpenId = UI_GUIDE_QUIZ, Activity = UI_GUIDE_QUIZ)] btn_act_49,
    [Bar(OpenId = UI_GUIDE_PVPDUEL, Activity = UI_GUIDE_PVPDUEL)] btn_act_61,
    [Bar(Activity = UI_GUIDE_TEAMCOPY)] btn_act_62,
    [Bar(Activity = UI_KING_WAR)] btn_act_122,
    [Bar(OpenId = UI_STAR_MAZE_CHALLENGE_MMO, Activity = UI_STAR_MAZE_CHALLENGE_MMO)] btn_act_158,
    [Bar(Activity = UI_RESOURCE_FIGHT)] btn_act_171,
    [Bar(Activity = UI_TREASURE_ROB)] btn_act_174,
    [Bar(Activity = UI_CRYSTAL)] btn_act_178,
    [Bar(OpenId = UI_GUIDE_GUILD_BATTLE, Activity = UI_GUIDE_GUILD_BATTLE)] btn_act_guildBattle,
    [Bar(Activity = UI_GUIDE_MARRY_READY)] btn_wedding,
    [Bar] btn_godnessLight,
    [Bar(OpenId = UI_SKY_DROP_ITEM, Activity = UI_SKY_DROP_ITEM)] btn_skyDropItem,
    [Bar(Activity = UI_CONVOY)] btn_convoy,
    [Bar(Activity = UI_MTASK)] btn_mTask,
    [Bar(Gate = UI_REDTOWER, Activity = UI_REDTOWER)] btn_act_189,
    [Bar(OpenId = 278, Activity = UI_BRAVE_DUEL)] btn_bd,
    [Bar(Activity = UI_GUIDE_CROSS_TEAM_DUEL)] btn_ctd,
    [Bar(Activity = UI_GUIDE_PARTY)] btn_party,
    [Bar(Activity = UI_STAR_WAR)] btn_starwar,
    [Bar(Gate = UI_GUILD_SIEGEREADYVIEW, OpenId = UI_GUILD_SIEGEVIEW)] btn_siege,
    [Bar(Gate = UI_GUILD_ROBBER, OpenId = UI_GUILD_ROBBER, Activity = UI_GUILD_ROBBER)] btn_robber,
    [Bar] btn_qqInvite,
    [Bar(OpenId = UI_GUIDE_DALUANDOU, Activity = UI_GUIDE_DALUANDOU)] btn_act_daluandou,
    [Bar] btn_luckWand,
    [Bar] btn_pushgoods,

    // ---- in the rows' node, but never admitted; scripts may show them ------------------------------------------------
    [Bar(BarPlace.Retired, ClosesAll = true)] btn_fuben,
    [Bar(BarPlace.Retired, TipGate = UI_GUIDE_SIGN, ClosesAll = true)] btn_qiandao,
    [Bar(BarPlace.Retired, Node = "btn_lilian", Guide = UI_GODSTONE, ClosesAll = true)] btnLilian,
    [Bar(BarPlace.Retired)] btn_login_reward,
    [Bar(BarPlace.Retired)] btn_guildslay,
    [Bar(BarPlace.Retired)] btn_roulette_jchd,

    // ---- with a place of their own -----------------------------------------------------------------------------------
    [Bar(BarPlace.Fixed, Node = "container/content/container/firstRow/btn_cafe")] btn_cafe,
    [Bar(BarPlace.Fixed, Node = "container/content/btn_paihang", Gate = UI_GUIDE_RANK, Guide = UI_GUIDE_RANK, ClosesAll = true, OnPress = true)] btn_paihang,
    [Bar(BarPlace.Fixed, Node = "container/btn_lilian", Guide = UI_GODSTONE, ClosesAll = true)] btn_lilian,
    [Bar(BarPlace.Fixed, Node = "container/btn_beibao", Guide = UI_GUIDE_GOODS, ClosesAll = true)] btn_beibao,
    [Bar(BarPlace.Fixed, Node = "container/chapter", Guide = UI_CHAPTER)] chapter,

    // Have no node, and only carry their open ids.
    [Bar(BarPlace.Nowhere, Gate = UI_GUIDE_BOSSRANDOM, OpenId = UI_GUIDE_BOSSRANDOM)] btn_devil,
    [Bar(BarPlace.Nowhere, Gate = UI_GUIDE_WORLDBOSS, OpenId = UI_GUIDE_WORLDBOSS)] worldBoss,
}
