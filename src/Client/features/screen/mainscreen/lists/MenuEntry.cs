using static com.game.consts.UIGuideConst;
using static com.game.module.main.MenuPlace;

namespace com.game.module.main;

/// <summary>
/// Every button of the menus around the screen, by the name of its node and in the order of its place. A feature gives its button a rule or a
/// click by deriving from <see cref="MenuButton"/>; a row without such a class needs nothing but its guide id.
/// </summary>
public enum MenuEntry
{
    [Menu(Head, Node = "juese/btn_vip", Guide = UI_GUIDE_VIP, ClosesAll = true, Refused = Review.Licence | Review.Store)] btn_vip,
    [Menu(Head, Guide = UI_GUIDE_STRONGER)] btn_bq,
    [Menu(Head)] hpmp,
    [Menu(Head, Guide = UI_GUIDE_MARRY_LIFE)] btn_marrry,
    [Menu(Head)] btn_QingRen,

    [Menu(Drawer, Guide = UI_GUIDE_REDPACKET, ClosesAll = true, OnPress = true, Refused = Review.Licence | Review.Store)] btn_hongbao,
    [Menu(Drawer, Lock = UI_GUIDE_TITLE, TipGate = UI_GUIDE_TITLE, ClosesAll = true, OnPress = true, Refused = Review.Store)] btn_title,
    [Menu(Drawer, Lock = UI_GUIDE_LEVEL_INFO, TipGate = UI_GUIDE_LEVEL_INFO, Function = UI_GUIDE_LEVEL_INFO, OnPress = true)] btn_standing,
    [Menu(Drawer, TipGate = UI_GUIDE_SETTING, Guide = UI_GUIDE_SETTING, ClosesAll = true, OnPress = true)] btn_setting,
    [Menu(Drawer, Lock = UI_FLOWERLOG, Guide = UI_FLOWERLOG, ClosesAll = true, OnPress = true)] btn_flower,

    [Menu(Menu, Gate = UI_BOSSBOOK, Function = UI_BOSSBOOK, Guide = UI_BOSSBOOK)] btn_bosstj,
    [Menu(Menu, Gate = UI_Contract, Function = UI_Contract, Guide = UI_Contract)] btn_qiyue,
    [Menu(Menu, Gate = UI_GUIDE_MEDICINE, Function = UI_GUIDE_MEDICINE, Guide = UI_GUIDE_MEDICINE)] btn_medicine,

    [Menu(Left, Lock = UI_GUILD_CAMP)] btn_camp,
    [Menu(Left, Lock = UI_GUIDE_GUILD, ClosesAll = true)] btn_zongpai,
    [Menu(Left, Lock = UI_GUIDE_MARRY_LIFE, TipGate = UI_GUIDE_MARRY_LIFE, Guide = UI_GUIDE_MARRY_LIFE)] btn_personalZone,
    [Menu(Left, Lock = UI_GUIDE_SHANGCHENG_ITEM, Guide = UI_GUIDE_SHANGCHENG_LIMIT)] btn_mall,

    [Menu(Right, Guide = UI_GUIDE_MAIL, ClosesAll = true)] btn_youjian,
    [Menu(Right, Lock = UI_GUIDE_ACHIEVEMENT, Guide = UI_GUIDE_ACHIEVEMENT)] btn_achieve,
    [Menu(Right, Guide = AUCTION_BUY_LIMIT, ClosesAll = true)] btn_paimai,

    [Menu(Corner, Guide = UI_SHOW_PROPERTY)] btn_renwu,
    [Menu(Corner, Guide = UI_GUIDE_SKILL_NORMAl, ClosesAll = true)] btn_jineng,
    [Menu(Corner, Lock = UI_GUILD_ELF, Guide = UI_GUILD_ELF, ClosesAll = true, Refused = Review.Licence)] btn_elf,
    [Menu(Corner, Lock = UI_BOSSBOOK, Guide = UI_BOSSBOOK)] btn_bossBook,
    [Menu(Corner, Lock = UI_GUIDE_IDENTIFY)] btn_hecheng,
    [Menu(Corner, Lock = UI_GUIDE_EQUIP, Guide = UI_GUIDE_EQUIP, ClosesAll = true)] btn_lianbaolu,
    [Menu(Corner, Lock = UI_HUANLING, ClosesAll = true)] btn_change,
    [Menu(Corner, Lock = UI_GUIDE_MOUNT_ADVANCE, Guide = UI_GUIDE_MOUNT_ADVANCE, ClosesAll = true, Refused = Review.Licence)] btn_mount,
    [Menu(Corner, Lock = UI_GUIDE_TRUMP_MAIN, ClosesAll = true, Refused = Review.Licence)] btn_fabao,
    [Menu(Corner, Lock = UI_GUIDE_WING, TipGate = UI_GUIDE_WING, Guide = UI_GUIDE_WING)] btn_wing,
    [Menu(Corner, Lock = UI_DANCER, TipGate = UI_DANCER, Function = UI_DANCER, Guide = UI_DANCER)] btn_dancer,
    [Menu(Corner, Lock = UI_ShenBing, TipGate = UI_ShenBing, Guide = UI_ShenBing)] btn_shenbing,
    [Menu(Corner, Lock = UI_SPELLBOOK, TipGate = UI_SPELLBOOK, Guide = UI_SPELLBOOK)] btn_spellbook,
    [Menu(Corner, Lock = UI_SOUL_STAR, Function = UI_SOUL_STAR, Guide = UI_SOUL_STAR)] btn_soulstar,
    [Menu(Corner, Lock = UI_Contract, Guide = UI_Contract)] btn_xiulian,
}
