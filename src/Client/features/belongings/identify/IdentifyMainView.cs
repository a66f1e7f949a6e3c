using System.Collections;
using static com.game.consts.UIGuideConst;

namespace com.game.module.Identify;

/// <summary>The window for what is done to the pieces themselves, rather than to the places they are worn in.</summary>
public sealed partial class IdentifyMainView : WindowView<IdentifyMainView>
{
    /// <summary>In the order of the tabs.</summary>
    public enum NAVIGATION_TYPE { NAV_IDENTIFY = 1, NAV_GAOJI_IDENTIFY, NAV_ZHUANXI, NAV_ZHUANZHI, NAV_COMPOSE, NAV_SYNTHESIS, NAV_FORGING, NAV_EQUIP_ZHUANXI }

    public const string Template = "UI/Identify/Identify.assetbundle";

    [Child("title_bg/title")] private Label txtTitle;
    [Child] private Grid function;
    [Child("function/chb_menu_identify")] private Toggle chkIdentify;
    [Child("function/chb_menu_gaoji_identify")] private Toggle chkGaojiIdentify;
    [Child("function/chb_menu_zhuanxi")] private Toggle chkZhuanxi;
    [Child("function/chb_menu_zhuanzhi")] private Toggle chkZhuanzhi;
    [Child("function/chb_menu_compose")] private Toggle chkCompose;
    [Child("function/chb_menu_Synthesis")] private Toggle chkSynthesis;
    [Child("function/chb_menu_Forging")] private Toggle chkForging;
    [Child("function/chb_menu_equip_zhuanxi")] private Toggle chkEquipZhuanxi;
    private TabHost tabs = null!;

    /// <summary>The instance id of a piece for the next page to start with.</summary>
    private uint openId;

    public override string url => Template;
    public override bool IsShowMoney => true;
    public override int panelID => UI_GUIDE_IDENTIFY;

    public NAVIGATION_TYPE currentClickNavID { get => IdentifyMode.Instance.LastTab; set => IdentifyMode.Instance.LastTab = value; }

    public void OpenIdentifyView(IdentifyViewType type, uint id) => OpenOtherView(type switch
    {
        IdentifyViewType.first => NAVIGATION_TYPE.NAV_IDENTIFY, IdentifyViewType.again => NAVIGATION_TYPE.NAV_GAOJI_IDENTIFY, _ => NAVIGATION_TYPE.NAV_COMPOSE,
    }, id);

    public void OpenOtherView(NAVIGATION_TYPE NATYPE, uint id)
    {
        currentClickNavID = NATYPE;
        openId = id;
        OpenView();
    }

    /// <summary>The bag steps aside meanwhile, unless the window may not open.</summary>
    public void OpenViewCompseFromBag()
    {
        OpenIdentifyView(IdentifyViewType.compose, 0);
        if (IsOpened) GoodsView.Existing?.StepAside();
    }

    // ---- for scripts -----------------------------------------------------------------------------------------------

    public void onIdentifyStateChange(bool on)
    {
        if (on) tabs.Show(chkIdentify);
    }

    public void onZhanzhiStateChange(bool on)
    {
        if (on) tabs.Show(chkZhuanzhi);
    }

    /// <summary>A routine that turns to a tab.</summary>
    public IEnumerator delayToChangeToggle(Toggle toggle)
    {
        tabs.Show(toggle);
        yield return null;
    }

    protected override void Init()
    {
        chkZhuanxi.Object.SetActive(GameConfig.isFuncOpen(UI_CHANGE_ELEMENT));
        chkForging.Object.SetActive(GameConfig.isFuncOpen(ForgingMode.Feature));
        tabs = new(WhileOpen, txtTitle,
            Hosting<IdentifyView>(chkIdentify, "identify", "IdentifyMainView_100", UI_GUIDE_IDENTIFY, view => view.OpenView(IdentifyViewType.first, TakePiece())),
            Hosting<IdentifyView>(chkGaojiIdentify, "identify", "IdentifyMainView_100",
                UI_GUIDE_IDENTIFY_AGAIN, view => view.OpenView(IdentifyViewType.again, TakePiece())),
            Hosting<ChangeElementView>(chkZhuanxi, "changeElement", "IdentifyMainView_300", UI_CHANGE_ELEMENT, static view => view.OpenView(0)),
            Hosting<EquipZhuanZhiView>(chkZhuanzhi, "changeCalling", "IdentifyMainView_500", UI_Equip_ZhuanXi, static view => view.OpenView(0))
                with { Allowed = static () => OpenLevelLimitManager.CheckOpenState(UI_Equip_ZhuanZhi, true) },
            Hosting<ComposeView>(chkCompose, "Compose", "IdentifyMainView_400", UI_SYNTHESIS, view => view.OpenView(TakePiece())),
            Hosting<SynthesisView>(chkSynthesis, "Synthesis", "IdentifyMainView_600", UI_SYNTHESIS, WithoutPiece),
            Hosting<ForgingView>(chkForging, "ForGing", "IdentifyMainView_700", ForgingMode.Feature, WithoutPiece),
            Hosting<EquipZhuanXiView>(chkEquipZhuanxi, "changejob", "IdentifyMainView.Attune", UI_Equip_ZhuanXi, static view => view.OpenView(0)));
        function.Reposition();
    }

    protected override void HandleAfterOpenView() => tabs.Show(currentClickNavID - NAVIGATION_TYPE.NAV_IDENTIFY);

    protected override void HandleBeforeCloseView()
    {
        if (GoodsView.Existing is not { IsOpened: true } bag) return;
        bag.gameObject?.SetActive(true);
        MoneyView.Instance.OpenView();
    }

    [Guide(UI_EQUIPCOMPOSE), Guide(UI_SYNTHESIS), Guide(UI_Equip_ZhuanZhi)]
    private static void Lead(int guide, object? _) => Instance.OpenOtherView(guide switch
    {
        UI_SYNTHESIS => NAVIGATION_TYPE.NAV_SYNTHESIS, UI_Equip_ZhuanZhi => NAVIGATION_TYPE.NAV_ZHUANZHI, _ => NAVIGATION_TYPE.NAV_COMPOSE,
    }, 0);

    [Guide(UI_GUIDE_IDENTIFY), Guide(UI_GUIDE_IDENTIFY_AGAIN), Guide(UI_Equip_ZhuanXi)]
    private static void LeadThroughGate(int guide, object? _)
    {
        if (OpenLevelLimitManager.CheckOpenState(guide, true))
            Instance.OpenOtherView(guide == UI_Equip_ZhuanXi ? NAVIGATION_TYPE.NAV_ZHUANXI : NAVIGATION_TYPE.NAV_GAOJI_IDENTIFY, 0);
    }

    protected override void Fill()
    {
        chkCompose.SetActive("hhhd", ComposeMode.Instance.CanCompose);
        chkForging.SetActive("hhhd", IdentifyMode.Instance.ForGingShowTip);
    }

    private Tab Hosting<V>(Toggle toggle, string child, string title, int feature, Action<V> open) where V : BaseView<V>, new() =>
        new(toggle, TabPage.Of<V>(FindChild(child)!, view =>
        {
            currentClickNavID = NAVIGATION_TYPE.NAV_IDENTIFY + tabs.Current;
            open(view);
        }), title) { Gate = feature };

    private uint TakePiece()
    {
        var piece = openId;
        openId = 0;
        return piece;
    }

    private void WithoutPiece(IView view)
    {
        openId = 0;
        view.OpenView();
    }
}

internal sealed class ComposeButton() : MenuButton(MenuEntry.btn_hecheng)
{
    protected override void Open() => IdentifyMainView.Instance.OpenView();
}
