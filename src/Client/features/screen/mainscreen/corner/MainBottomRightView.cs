namespace com.game.module.main;

/// <summary>The toggle in the lower right corner, and the menu of growth features that it brings up in the place of the fighting layout.</summary>
[InMain(MainPart.BottomRight), InTemplate(MainView.Template, "bottomright")]
public sealed partial class MainBottomRightView : BaseView<MainBottomRightView>
{
    private const int DigFromLevel = 15, SecondsUntilDig = 5;
    private const int GiftLevel = 39;

    /// <summary>Beside the menu's own buttons, these of the two columns that come with it light the toggle.</summary>
    private static readonly string[] DotsAtTheSides = [$"{MenuEntry.btn_zongpai}", $"{MenuEntry.btn_personalZone}", $"{MenuEntry.btn_achieve}"];

    private readonly Pulse second = new();

    /// <summary>Padlocks that scripts have added, with the level at which each comes off. A row of <see cref="MenuEntry"/> has its own.</summary>
    private readonly Dictionary<SceneObject, int> buttonDic = [];

    /// <summary>On while the menu is hidden, as it usually is.</summary>
    [Child("btn_hide")] public Toggle btnHide;
    [Child("btn_hide/selected/hhhd")] private SceneObject hhh_Hide;
    [Child] private SceneObject container;
    [Child("container/btn_bag/WabaoTips")] private Button btn_wabao;

    private MenuButtons buttons = null!;
    private int continueTime;
    private bool levelUpGoodsGuide;

    protected override void Init()
    {
        UseButtons();
        GoldHitMode.Instance.StartTips();
        btnHide.OnChange.Add(() => onBtnHide(btnHide.Value));
        btn_wabao.onClick = MianTipsView.Instance.WabaoClick;
        UpdateButtonOpenStatus(null);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(MeVo.instance, NoteVipLevel);
        WhileOpen.Listen(RoleMode.Instance, NoteLevel, RoleMode.PLAYER_UPGRADE_INFO);
        WhileOpen.Listen(GuideModel.Instance, ComeUpForGuide, GuideModel.ShowGuideStatuUpdate);
    }

    protected override void HandleAfterOpenView()
    {
        hhh_Hide.SetActive(false);
        if (MainView.IsQuizMap || MapParser.Instance is { IsMarryMap: true } or { IsPartyMap: true }) gameObject!.SetActive(false);
        Slide.AtOnce(reset);
        ShowPadlocks();
    }

    public override void Update()
    {
        if (!second.IsDue()) return;
        if (MeVo.instance.Level >= DigFromLevel) WatchDigging();
        if (levelUpGoodsGuide && gameObject!.ActiveInWorld)
        {
            levelUpGoodsGuide = false;
            GuideScriptManager.Instance.BeginScript(GuideType.GuideUseLevelUp);
        }
        ShowDots();
    }

    /// <param name="own">Buttons in the place of those that the features declare.</param>
    public void UseButtons(params MenuButton[] own) => buttons = new(MenuPlace.Corner, container, own);

    public void AddButton(uint panelId, SceneObject button) => buttonDic[button] = OpenLevelLimitManager.GetOpenLevel((int)panelId);

    private void ShowPadlocks()
    {
        foreach (var (padlock, level) in buttonDic) padlock.SetActive(MeVo.instance.Level < level);
    }

    private void ShowDots()
    {
        var isLit = Array.Exists(DotsAtTheSides, RedDots.IsLit);
        foreach (var button in buttons.All)
        {
            button.ShowDot();
            isLit = isLit || HasMainTask && button.IsAdmitted && RedDots.IsLit(button.Node!.Name);
        }
        hhh_Hide.SetActive(isLit);
    }

    /// <summary>Whoever idles on a treasure map's spot digs. The lesson on digging is left to the spade in the middle of the screen.</summary>
    private void WatchDigging()
    {
        var isOnSpot = DiggerModle.Instance.ShowTips;
        btn_wabao.SetActive(isOnSpot);
        continueTime = isOnSpot && !ViewManager.hasOpen ? continueTime + 1 : 0;
        if (continueTime >= SecondsUntilDig) MianTipsView.Instance.AutoClickWaBao();
    }

    private void NoteLevel()
    {
        levelUpGoodsGuide |= RoleMode.Instance.HasJustReached(GiftLevel) && GoodsMode.Instance.GetPGoodsByGoodsId(GoodsConst.LEVEL_UP_GOODS) != null;
        UpdateButtonOpenStatus(null);
        MedicineMode.Instance.checkMedicineTips();
        ShowPadlocks();
    }

    private static void NoteVipLevel(object sender, int code)
    {
        if (code != MeVo.DataVIPLevelUpdate) return;
        MallMode.Instance.IsOpenVIP = false;
        MallMode.Instance.CheckVipRedPoint();
        if (GameConst.IsKr) Main.MySDKManager.extFunc("VipUp", new Json { ["vipLevel"] = (int)MeVo.instance.vip }.ToString());
    }

    private void ComeUpForGuide()
    {
        if (GuideView.Existing?.GetGuideItemTf()?.Parent == transform) HideIcons(false);
    }
}
