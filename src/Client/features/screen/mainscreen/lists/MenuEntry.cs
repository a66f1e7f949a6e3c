using static com.game.module.main.MenuPlace;

namespace com.game.module.main;

/// <summary>
/// Every button of the menus around the screen, by the name of its node and in the order of its place. A feature gives its button a rule or a
/// click by deriving from <see cref="MenuButton"/>; a row without such a class needs nothing but its guide id.
/// </summary>
public enum MenuEntry
{
    [Menu(Head, Node = "juese/btn_vip", Guide = 10, ClosesAll = true, Refused = Review.Licence | Review.Store)] btn_vip,
    [Menu(Head, Guide = 107)] btn_bq,
    [Menu(Head)] hpmp,
    [Menu(Head, Guide = 165)] btn_marrry,
    [Menu(Head)] btn_QingRen,

    [Menu(Drawer, Guide = 84, ClosesAll = true, OnPress = true, Refused = Review.Licence | Review.Store)] btn_hongbao,
    [Menu(Drawer, Lock = 66, TipGate = 66, ClosesAll = true, OnPress = true, Refused = Review.Store)] btn_title,
    [Menu(Drawer, Lock = 5, TipGate = 5, Function = 5, OnPress = true)] btn_standing,
    [Menu(Drawer, TipGate = 9, Guide = 9, ClosesAll = true, OnPress = true)] btn_setting,
    [Menu(Drawer, Lock = 98, Guide = 98, ClosesAll = true, OnPress = true)] btn_flower,

    [Menu(Menu, Gate = 185, Function = 185, Guide = 185)] btn_bosstj,
    [Menu(Menu, Gate = 373, Function = 373, Guide = 373)] btn_qiyue,
    [Menu(Menu, Gate = 374, Function = 374, Guide = 374)] btn_medicine,

    [Menu(Left, Lock = 293)] btn_camp,
    [Menu(Left, Lock = 7, ClosesAll = true)] btn_zongpai,
    [Menu(Left, Lock = 165, TipGate = 165, Guide = 165)] btn_personalZone,
    [Menu(Left, Lock = 42, Guide = 46)] btn_mall,

    [Menu(Right, Guide = 17, ClosesAll = true)] btn_youjian,
    [Menu(Right, Lock = 226, Guide = 226)] btn_achieve,
    [Menu(Right, Guide = 182, ClosesAll = true)] btn_paimai,

    [Menu(Corner, Guide = 998)] btn_renwu,
    [Menu(Corner, Guide = 162, ClosesAll = true)] btn_jineng,
    [Menu(Corner, Lock = 308, Guide = 308, ClosesAll = true, Refused = Review.Licence)] btn_elf,
    [Menu(Corner, Lock = 185, Guide = 185)] btn_bossBook,
    [Menu(Corner, Lock = 127)] btn_hecheng,
    [Menu(Corner, Lock = 2, Guide = 2, ClosesAll = true)] btn_lianbaolu,
    [Menu(Corner, Lock = 234, ClosesAll = true)] btn_change,
    [Menu(Corner, Lock = 287, Guide = 287, ClosesAll = true, Refused = Review.Licence)] btn_mount,
    [Menu(Corner, Lock = 4, ClosesAll = true, Refused = Review.Licence)] btn_fabao,
    [Menu(Corner, Lock = 65, TipGate = 65, Guide = 65)] btn_wing,
    [Menu(Corner, Lock = 333, TipGate = 333, Function = 333, Guide = 333)] btn_dancer,
    [Menu(Corner, Lock = 231, TipGate = 231, Guide = 231)] btn_shenbing,
    [Menu(Corner, Lock = 336, TipGate = 336, Guide = 336)] btn_spellbook,
    [Menu(Corner, Lock = 367, Function = 367, Guide = 367)] btn_soulstar,
    [Menu(Corner, Lock = 373, Guide = 373)] btn_xiulian,
}
