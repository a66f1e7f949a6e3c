namespace com.game.module.main;

/// <summary>
/// Every button of the feature bar, by the name of its node. A feature gives its button a rule by deriving from <see cref="FeatureButton"/>;
/// a row without such a class needs nothing but its guide id. The order counts: of buttons that come at once, the first takes the first slot.
/// </summary>
public enum BarButton
{
    // ---- what drops out of the welfare button ------------------------------------------------------------------------
    [Bar(BarPlace.Welfare, Gate = 302, Guide = 15, ClosesAll = true, Refused = Review.Store)] btn_denglujiangli,
    [Bar(BarPlace.Welfare, Guide = 313, ClosesAll = true)] btn_sevenday,
    [Bar(BarPlace.Welfare, LevelOf = 317, Guide = 317)] btn_surpriseChest,
    [Bar(BarPlace.Welfare, LevelOf = 298, Guide = 298, Activity = 298)] btn_hook,

    // ---- the first row, from right to left ---------------------------------------------------------------------------
    [Bar(BarPlace.FirstRow, Guide = 43, ClosesAll = true, Refused = Review.Licence)] btn_shouchong,
    [Bar(BarPlace.FirstRow, ClosesAll = true, Refused = Review.Licence | Review.PaymentClosed)] btn_chongzhi,
    [Bar(BarPlace.FirstRow, Gate = 46, Guide = 46, ClosesAll = true)] btn_shangcheng,
    [Bar(BarPlace.FirstRow, Gate = 11, Guide = 11, ClosesAll = true, Refused = Review.Licence | Review.Store)] btn_zhenbaoge,
    [Bar(BarPlace.FirstRow)] btn_welfare,
    [Bar(BarPlace.FirstRow, ClosesAll = true, Refused = Review.Licence, ShownToStore = true)] btn_czhd,
    [Bar(BarPlace.FirstRow, Gate = 358, Activity = 358)] btn_mouthCard,

    // ---- the rows ----------------------------------------------------------------------------------------------------
    [Bar(Guide = 349, Activity = 349)] btn_GoodsLimitsShop,
    [Bar(LevelOf = 296, Guide = 296)] btn_dungeonBoss,
    [Bar(LevelOf = 343)] btn_copyMain,
    [Bar(LevelOf = 307, Function = 307, Guide = 307)] btn_muse,
    [Bar(Gate = 170, Guide = 170, Refused = Review.Licence)] btn_zb,
    [Bar(Gate = 326, ClosesAll = true)] btn_kfhd,
    [Bar(Activity = 286)] btn_qiri,
    [Bar(Guide = 322)] btn_ReChange,
    [Bar(Function = 357, Guide = 357)] btn_touzi,
    [Bar(Gate = 292, Refused = Review.Licence)] btn_download,
    [Bar(Gate = 350, Function = 350, Guide = 350)] btn_DailyGift,
    [Bar(Gate = 198, Guide = 198, ClosesAll = true, Refused = Review.Licence | Review.Store)] btn_roulette,
    [Bar(Guide = 384)] btn_roleReborn,
    [Bar] btn_treasureBag,
    [Bar(Guide = 311)] btn_hundred,
    [Bar(Gate = 389)] btn_Fortunecat,
    [Bar(Guide = 342)] btn_GuildTreasure,
    [Bar(Activity = 327)] btn_GodTree,
    [Bar(Activity = 331)] btn_LordTreasure,
    [Bar(Activity = 335)] btn_GiftLottery,
    [Bar(Activity = 338)] btn_LimitTimeChallenge,
    [Bar] btn_HolidayCelebrations,
    [Bar] btn_LevelCard,
    [Bar(Activity = 360)] btn_zeroGift,
    // Four offers to wake something. Each is wanted while its mode's flag holds and the skill-open view does not show its type, asks for its time on
    // appearing, and opens MainActiveThingView on its own type. The dot is lit when it is free.
    [Bar] btn_halidomActive,
    [Bar] btn_ShenBingActive,
    [Bar] btn_dancerActive,
    [Bar] btn_SpellbookActive,
    [Bar(Activity = 375)] btn_act_guildrift,
    [Bar(Activity = 376)] btn_jobduel,
    [Bar(Activity = 377)] btn_jdbet,
    [Bar(Activity = 378)] btn_jdFinals,
    [Bar(Activity = 386)] btn_twelveHolyWar,
    [Bar] btn_CampKitchenDouble,
    [Bar(Level = 15)] btn_fancailiao,
    [Bar(Gate = 310, Guide = 310, Activity = 310)] btn_giftcornucopia,
    [Bar(Gate = 312, Guide = 312, Activity = 312)] btn_giftrecharge,
    [Bar(OpenId = 49, Activity = 49)] btn_act_49,
    [Bar(OpenId = 61, Activity = 61)] btn_act_61,
    [Bar(Activity = 62)] btn_act_62,
    [Bar(Activity = 122)] btn_act_122,
    [Bar(OpenId = 158, Activity = 158)] btn_act_158,
    [Bar(Activity = 171)] btn_act_171,
    [Bar(Activity = 174)] btn_act_174,
    [Bar(Activity = 178)] btn_act_178,
    [Bar(OpenId = 75, Activity = 75)] btn_act_guildBattle,
    [Bar(Activity = 115)] btn_wedding,
    [Bar] btn_godnessLight,
    [Bar(OpenId = 179, Activity = 179)] btn_skyDropItem,
    [Bar(Activity = 181)] btn_convoy,
    [Bar(Activity = 188)] btn_mTask,
    [Bar(Gate = 189, Activity = 189)] btn_act_189,
    [Bar(OpenId = 278, Activity = 276)] btn_bd,
    [Bar(Activity = 219)] btn_ctd,
    [Bar(Activity = 230)] btn_party,
    [Bar(Activity = 279)] btn_starwar,
    [Bar(Gate = 305, OpenId = 304)] btn_siege,
    [Bar(Gate = 138, OpenId = 138, Activity = 138)] btn_robber,
    [Bar] btn_qqInvite,
    [Bar(OpenId = 99, Activity = 99)] btn_act_daluandou,
    [Bar] btn_luckWand,
    [Bar] btn_pushgoods,

    // ---- in the rows' node, but never admitted; scripts may show them ------------------------------------------------
    [Bar(BarPlace.Retired, ClosesAll = true)] btn_fuben,
    [Bar(BarPlace.Retired, TipGate = 16, ClosesAll = true)] btn_qiandao,
    [Bar(BarPlace.Retired, Node = "btn_lilian", Guide = 323, ClosesAll = true)] btnLilian,
    [Bar(BarPlace.Retired)] btn_login_reward,
    [Bar(BarPlace.Retired)] btn_guildslay,
    [Bar(BarPlace.Retired)] btn_roulette_jchd,

    // ---- with a place of their own -----------------------------------------------------------------------------------
    [Bar(BarPlace.Fixed, Node = "container/content/container/firstRow/btn_cafe")] btn_cafe,
    [Bar(BarPlace.Fixed, Node = "container/content/btn_paihang", Gate = 14, Guide = 14, ClosesAll = true, OnPress = true)] btn_paihang,
    [Bar(BarPlace.Fixed, Node = "container/btn_lilian", Guide = 323, ClosesAll = true)] btn_lilian,
    [Bar(BarPlace.Fixed, Node = "container/btn_beibao", Guide = 1, ClosesAll = true)] btn_beibao,
    [Bar(BarPlace.Fixed, Node = "container/chapter", Guide = 315)] chapter,

    // Have no node, and only carry their open ids.
    [Bar(BarPlace.Nowhere, Gate = 74, OpenId = 74)] btn_devil,
    [Bar(BarPlace.Nowhere, Gate = 45, OpenId = 45)] worldBoss,
}
