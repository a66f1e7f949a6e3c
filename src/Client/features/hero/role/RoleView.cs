namespace com.game.module.Role;

/// <summary>The character window: who the player is, and a tab for each of the things that belong to nobody else.</summary>
[Guide(UIGuideConst.UI_SHOW_PROPERTY)]
public sealed partial class RoleView : WindowView<RoleView>
{
    public const string Template = "UI/Role/RoleView.assetbundle";

    /// <summary>What <see cref="DragonSpiritMode.OpenId"/> chooses.</summary>
    public const int SpiritPage = 1, VeinPage = 2;

    private const int WardrobeGuide = 183;
    private const string WardrobeGuided = "Guide_Soul";

    [Child("left")] private Grid column;
    [Child("left/ckb_shuxing")] private Toggle attributes;
    [Child("left/ckb_sprite")] private Toggle guardian;
    [Child("left/ckb_soul")] private Toggle wardrobe;
    [Child("left/ckb_DragonSpirit")] private Toggle dragon;
    [Child("left/ckb_Halidom")] private Toggle relics;
    [Child("left/ckb_RebornMask")] private Toggle mask;
    [Child("left/ckb_DragonSpirit/label")] private Label lab_tog_dragon;
    [Child("bg/title_bg/title")] public Label txtTitle;

    private Dictionary<RolePage, TabPage> pages = [];
    private TabHost tabs = null!;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;

    private static bool ShowsSpirit => DragonSpiritMode.Instance.OpenId == SpiritPage;
    private static int DragonGate => ShowsSpirit ? UIGuideConst.UI_DRAGONSPIRIT : UIGuideConst.UI_DragibVien;

    /// <summary>The two dragon pages share a tab, and lead to each other.</summary>
    public void SwitchDragonPage(int openId)
    {
        if (!Passes(openId == SpiritPage ? UIGuideConst.UI_DRAGONSPIRIT : UIGuideConst.UI_DragibVien)) return;
        CloseDragonPages();
        DragonSpiritMode.Instance.OpenId = openId;
        OpenDragonPage();
    }

    protected override void Init()
    {
        pages = new()
        {
            [RolePage.Property] = Page<RolePropView>(RolePage.Property),
            [RolePage.GuardSpriteView] = Page<GuardSpriteView>(RolePage.GuardSpriteView),
            [RolePage.Closet] = Page<ClosetView>(RolePage.Closet, view => view.OpenView(closetSubViewType)),
            [RolePage.DragonSpirit] = Page<DragonSpiritView>(RolePage.DragonSpirit),
            [RolePage.DragonVein] = Page<DragonVienView>(RolePage.DragonVein),
            [RolePage.Halidom] = Page<HalidomView>(RolePage.Halidom),
            [RolePage.RebornMask] = Page<RebornMaskView>(RolePage.RebornMask),
        };
        tabs = new(WhileOpen, txtTitle,
            TabOf(attributes, RolePage.Property, "RoleView_100"),
            TabOf(guardian, RolePage.GuardSpriteView, "RoleView_1300", UIGuideConst.UI_GUIDE_Guard, static () => HasGuardian("RoleView_2400")),
            TabOf(wardrobe, RolePage.Closet, "RoleView_2500", allowed: () => Passes(GateOf(closetSubViewType)), feature: UIGuideConst.UI_SOUL),
            new(dragon, new(OpenDragonPage, CloseDragonPages)) { Allowed = static () => Passes(DragonGate), Dot = () => RedDots.IsLit(dragon.Name) },
            TabOf(relics, RolePage.Halidom, "RoleView_2900", UIGuideConst.UI_HALIDOM, feature: UIGuideConst.UI_HALIDOM),
            TabOf(mask, RolePage.RebornMask, "RoleView_3400", UIGuideConst.UI_REBORN_MASK));
        column.Reposition();
    }

    protected override void HandleAfterOpenView()
    {
        WingNewMode.Instance.NeedReCheckTips = true;
        NameDragonTab();
        if (currentId == RoleTab.Dragon && dragon.Value) SwitchDragonPage(DragonSpiritMode.Instance.OpenId); // open already, perhaps on the other page
        if (currentId == RoleTab.Wardrobe && wardrobe.Value && Passes(GateOf(closetSubViewType))) pages[RolePage.Closet].Open(); // likewise
        tabs.Show(ToggleOf(currentId) is { Object.ActiveSelf: true } wanted ? wanted : attributes);
        WhileOpen.After(0, GuideToWardrobe);
    }

    /// <summary>Who would be turned away at a tab sees it before.</summary>
    protected override void Fill()
    {
        ShowPadlock(guardian, UIGuideConst.UI_GUIDE_Guard, MeVo.instance.guardVO is { guardID: not 0 });
        ShowPadlock(wardrobe, GateOf(closetSubViewType));
        ShowPadlock(dragon, DragonGate);
        ShowPadlock(relics, UIGuideConst.UI_HALIDOM);
        ShowPadlock(mask, UIGuideConst.UI_REBORN_MASK);
    }

    private TabPage Page<V>(RolePage page, Action<V>? open = null) where V : BaseView<V>, new() => TabPage.Of(FindChild($"{page}")!, open);

    /// <param name="feature">The server may close it.</param>
    private Tab TabOf(Toggle toggle, RolePage page, string title, int gate = 0, Func<bool>? allowed = null, int feature = 0)
    {
        toggle.SetActive(feature == 0 || GameConfig.isFuncOpen(feature));
        return new(toggle, pages[page], title) { Gate = gate, Allowed = allowed, Dot = () => RedDots.IsLit(toggle.Name) };
    }

    private Toggle ToggleOf(RoleTab tab) => tab switch
    {
        RoleTab.Guardian => guardian,
        RoleTab.Wardrobe => wardrobe,
        RoleTab.Dragon => dragon,
        RoleTab.Relics => relics,
        RoleTab.RebornMask => mask,
        _ => attributes,
    };

    private static void ShowPadlock(Toggle tab, int gate, bool isAllowed = true) =>
        tab.FindChild("weikaiqi")!.SetActive(!isAllowed || !OpenLevelLimitManager.CheckOpenState(gate, isShowTips: false));

    private void NameDragonTab() => lab_tog_dragon.Text = Word(ShowsSpirit ? "RoleView_3200" : "RoleView_3300");

    private void OpenDragonPage()
    {
        NameDragonTab();
        txtTitle.Text = Word(ShowsSpirit ? "RoleView_2800" : "RoleView_3100");
        pages[ShowsSpirit ? RolePage.DragonSpirit : RolePage.DragonVein].Open();
    }

    private void CloseDragonPages()
    {
        pages[RolePage.DragonSpirit].Close?.Invoke();
        pages[RolePage.DragonVein].Close?.Invoke();
    }

    private void GuideToWardrobe()
    {
        if (!wardrobe.Object.ActiveSelf || !OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_SOUL, false)) return;
        if (LocalVarManager.GetBool(WardrobeGuided) || GuideView.Existing is { IsOpened: true }) return;
        LocalVarManager.SetBool(WardrobeGuided, true);
        GuideScriptManager.Instance.BeginScript(WardrobeGuide);
    }
}
