using com.game.module.Map;

namespace com.game.module.main;

/// <summary>The feature bar in the top right corner. <see cref="FeatureButtons"/> keeps its buttons; this tells them when their time has come.</summary>
[InMain(MainPart.Bar), InTemplate(MainView.Template, "topright")]
public sealed partial class MainTopRightView : BaseView<MainTopRightView>
{
    private readonly Pulse second = new();

    [Child("container/content/container/btn_map")] private Button btnMap1;
    [Child("container/content/container/btn_map/name")] private Label mapName;
    [Child("container/minMap/btn_map")] private Button btnMap;
    [Child("container/minMap/btn_map/label")] private Label smallMapName;

    public FeatureButtons Buttons { get; private set; } = null!;

    /// <summary>The open ids of the activities that are running.</summary>
    public List<int> openActivityIdList => gameObject == null ? [] : Buttons.OpenIds;

    /// <summary>Admits the first row only.</summary>
    public bool IsHideIcon { get => Buttons.IsHideIcon; set => Buttons.IsHideIcon = value; }

    // Panels fly out of these, and goods into the bag.
    public SceneObject? btnBeibao => NodeOf(BarButton.btn_beibao);
    public SceneObject? btnShouChong => NodeOf(BarButton.btn_shouchong);
    public SceneObject? btn_Newtouzi => NodeOf(BarButton.btn_touzi);
    public SceneObject? btn_mouthCard => NodeOf(BarButton.btn_mouthCard);
    public SceneObject? btn_zeroGift => NodeOf(BarButton.btn_zeroGift);
    public SceneObject? btn_Recharge => NodeOf(BarButton.btn_ReChange);
    public SceneObject? btn_hundred => NodeOf(BarButton.btn_hundred);

    public static bool Shows(BarButton button) => NodeOf(button) is { ActiveSelf: true };

    public static SceneObject? NodeOf(BarButton button) => Existing?.Buttons?[button].Node;

    protected override void Init()
    {
        btnMap.onClick = static _ => MapView.Instance.OpenView();
        btnMap1.onClick = static _ =>
        {
            ViewManager.CloseAllView(false);
            MapView.Instance.OpenView();
        };
        btn_hide.onClick = OnHide;
        btn_show.onClick = OnShow;
        btnExit.onClick = StopGame;
        var scroll = horizontal.Get<ScrollView>()!;
        scroll.WheelUnits = FeatureButtons.Pitch * RowsInSight;
        scroll.OnStopped.Add(StopAtRow);
        InitButtonOpen();
    }

    /// <param name="own">Buttons in the place of those that the features declare.</param>
    public void InitButtonOpen(params FeatureButton[] own)
    {
        Buttons = new(gameObject!, own);
        Buttons.LaidOut += FitRows;
        Buttons.LayOut();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(RoleMode.Instance, Moments.Run<BarLevelUp>, RoleMode.PLAYER_UPGRADE_INFO);
        WhileOpen.Listen(GuideModel.Instance, MakeWayForGuide, GuideModel.ShowGuideStatuUpdate);
        WhileOpen.Listen(TaskModel.Instance, UpdateChapterMode, TaskModel.UpdateAddTask);
        ShowMapName();
        MainParts.Close(MainPart.Offer);
        if (MainView.IsQuizMap || MainView.IsGathering) gameObject!.SetActive(false);
        showExit = !MapParser.Instance.IsMirrorCopy;
        updateActBtnState();
        foreach (var button in Buttons.All) button.Opened(WhileOpen);
        SetMapName(MapControl.Instance.CurMapVo);
        OnShow(null);
        UpdateChapterMode();
        Moments.Run<BarOpened>();
    }

    protected override void HandleBeforeCloseView() => GuideGlobalHandler(null);

    public override void Update()
    {
        Buttons.CloseUp();
        foreach (var button in Buttons.All) button.Step();
        if (second.IsDue())
        {
            UpdateButtonByOpenState();
            Buttons.ShowDots();
            RedDots.Show(btn_show.Object);
            ShowIsCrossDay();
            ShowElfEffect();
            Moments.Run<BarSecond>();
        }
        btnExit.Object.SetActive(showExit && !MapParser.Instance.IsMatchedDuel && !MapMode.InStory);
    }

    [At(BarLevelUp.Buttons)]
    public void updateActBtnState() => Buttons.Refresh();

    public void UpdateButtonByOpenState()
    {
        if (gameObject != null) Buttons.Refresh();
    }

    public void UpdateButtonOpenStatus(bool top, Button? flyBtn, bool rePosition)
    {
        if (gameObject != null && top && rePosition) Buttons.LayOut();
    }

    /// <summary>A daily activity has begun or ended. Its button will glow again the next time.</summary>
    public void UpdateExperienceActBtn(int type, bool state)
    {
        if (Buttons.OfActivity(type) is not { } button) return;
        var wasShown = button.IsShown;
        button.Offer(state);
        if (!state) button.HasGlowed = false;
        else if (!wasShown && !GuideModel.Instance.IsShowGuide) CloseFunctionMenu();
    }

    /// <summary>Puts the buttons that are about to come where they will be, so that something can fly there.</summary>
    public void SetButtonPosition()
    {
        foreach (var id in (ReadOnlySpan<BarButton>)[BarButton.btn_halidomActive,
            BarButton.btn_dancerActive, BarButton.btn_ShenBingActive, BarButton.btn_SpellbookActive])
            if (NodeOf(id) is { ActiveSelf: false } node) node.Transform.LocalPosition = FeatureButtons.Slot(Buttons.InRows);
    }

    public void SetMapName(SysMapVo? map)
    {
        if (gameObject != null && map != null) smallMapName.Text = map.name;
    }

    [At(BarSecond.Buttons)]
    private void TickButtons()
    {
        foreach (var button in Buttons.All) button.Tick();
    }

    /// <summary>A boss's lair has its grade in brackets, on a line of its own.</summary>
    private void ShowMapName()
    {
        var id = MapParser.Instance.MapId;
        var name = MapParser.Instance.GetMapName(id);
        mapName.Text = BaseDataMgr.instance.GetDataListByType<SysWildBossVo>().Exists(boss => boss.map == id) ? name.Replace("(", "\n(") : name;
    }

    private void MakeWayForGuide()
    {
        if (GuideView.Existing?.GetGuideItemTf()?.Parent == horizontal.Transform) CloseFunctionMenu();
    }

    private static void CloseFunctionMenu()
    {
        if (MainTopGongNengView.Existing is { IsOpened: true } menu) menu.ShowView(false);
    }

    private static void ShowIsCrossDay()
    {
        if (TimeUtil.GetServerDateTime().Date == TimeUtil.GetTime(MapControl.Instance.loginTime).Date) return;
        MapControl.Instance.loginTime = ServerTime.Instance.Timestamp;
        Moments.Run<DayCrossed>();
    }
}
