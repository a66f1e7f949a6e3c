namespace com.game.module.Battle;

/// <summary>What a fight adds to the main screen: bars, timers and warnings of its own, and the panels of <see cref="BattleNodes"/>.</summary>
[InMain(MainPart.Battle), InTemplate(Template, "BattleView")]
public sealed partial class BattleView : BaseView<BattleView>
{
    /// <summary>The main screen's, in which the parts of a fight lie.</summary>
    public const string Template = "UI/Main/MainView.assetbundle";

    private const float FadeSeconds = 0.1f;

    /// <summary>What the tutorial of the skill buttons has to say.</summary>
    [Child("guidetext")] public SceneObject guideText;
    [Child("BattlePetView")] private SceneObject petBar;

    public override bool IsCloseCantrol => false;
    public override bool waiting => false;
    public override bool isFastestAssetBundleLoad => false;

    public BattlePetView PetView { get; } = new();

    /// <summary>While it is set, the skill buttons cast nothing.</summary>
    public bool Stop { get; set; }

    /// <summary>How far the tutorial of the skill buttons has come; -1 outside of it.</summary>
    public int _guideStage { get; set; } = -1;

    private static MapParser Map => MapParser.Instance;

    /// <summary>Opening it again lays it out anew. Before the main screen has loaded, it only notes the wish.</summary>
    public override void OpenView()
    {
        CloseView();
        if (gameObject == null) IsOpened = true;
        else base.OpenView();
    }

    [At(MainPart.Battle)]
    private void OpenIfAskedEarly()
    {
        if (IsOpened) WhileOpen.After(0, OpenView);
    }

    public override void CloseView()
    {
        _hasLoadAutoSystemEffect = false;
        base.CloseView();
        if (gameObject == null) return;
        foreach (var node in Nodes)
            if (node.IsOpened) node.CloseView();
        Moments.Run<BattleClosed>();
        timeBarView.setEnble(false);
    }

    protected override void Init()
    {
        foreach (var node in BattleNodes.Taken) AddNode(BattleNodes.PanelOf(node)!, BattleNodes.PathOf(node));
        PetView.buildView(petBar);
        InitBars();
        InitDrops();
        InitConvoy();
        timeBarView = new(MainView.Instance.FindChild("topright/container/btn_exit/time")!);
    }

    public override void RegisterUpdateHandler()
    {
        var me = MeVo.instance;
        WhileOpen.Listen(me, UpdateHpMpHandler);
        WhileOpen.AtEnd(me, () => me.DataUpdatedWithParam -= UpdateMonsterHpHandlerWithParam);
        me.DataUpdatedWithParam += UpdateMonsterHpHandlerWithParam;
        WhileOpen.Listen(MapMode.Instance, UpdateLeftTimeHandler);
        WhileOpen.Listen(BattleMode.Instance, UpdateBattleMode);
        WhileOpen.Listen(StateLevelModel.Instance, UpdateStateLevel);
        WhileOpen.Listen(ConvoyMode.Instance, updateConvoy);
    }

    public override void CancelUpdateHandler()
    {
        PadJoystick.IsPressed = false;
        PetView.currGroup = -1;
    }

    protected override void HandleAfterOpenView()
    {
        if (MainBottomRightView.Instance.IsHideIcon) Slide.AtOnce(() => SetActive(true)); // the last fight may have ended behind the menu
        lab_countTime.Object.SetActive(false);
        if (BattleMode.Instance.FightsByHand && !Map.IsCityMap && !Map.IsWildMap) clickedEntrust = false;
        if (!ConvoyMode.Instance.IsConvoying && !IsSkyDropHere) MainView.Instance.OnEnterBattle();
        goConvoy.SetActive(ConvoyMode.Instance.IsConvoying);
        MapControl.Instance.TryCallLoadMapOk();
        Stop = false;
        _waining.SetActive(false);
        labelWarning.Object.SetActive(false); // the last fight may have ended before the blow

        UpdateLeftTime();
        UpdateInfo();
        UpdatePet();
        UpdateAutoSystemStatu();
        ResetUi();
        AdjustUiByMapId();
        UpdateConvoyInfo();
        if (!GuideModel.IsFirstGuideMap(MeVo.instance.mapId) || MapMode.CUR_MAP_PHASE == 1) GuideSkillOpen.Instance.CheckEnterScene(MeVo.instance.mapId);
        InitPlayerInfo();
        WhileOpen.After(1, UpdateLeftTime);

        DamageInfoView.ListHero();
        PetView.AllowSwitch();
        AttributeTipsView.Instance.Start();
        CheckContinueEntrust(false, 0);
        if (ConvoyMode.Instance.IsConvoying) beginTimeR();
    }

    protected override void HandleBeforeCloseView()
    {
        lab_countTime.Object.SetActive(false);
        Moments.Run<BattleClosing>();
    }

    [At(BattleClosing.MainScreen)]
    private static void TellMainScreen() => MainView.Instance.OnExitBattle();

    [At(BattleClosed.Guide)]
    private static void CloseGuide() => GuideView.Existing?.CloseView();

    public override void Update()
    {
        Moments.Run<BattleStep>();
        if (destroyShield && Clock.Time > destroyShieldTime) EndSlowMotion();
    }

    public void UpdateBattleMode(object sender, int code)
    {
        switch (code)
        {
            case BattleMode.UpdataAutoSystemStatu: UpdateAutoSystemStatu(); break;
            case BattleMode.UpdateTopRightHpBar: UpdateTopRightHpBar(); break;
            case BattleMode.UpdateMonsterDeath: RemoveMonsterBloodUi(); break;
            case BattleMode.UpdateGoodsPickup: ShowGoodsAnima(); break;
            case BattleMode.UpdateHalfAutoSystemStatu: UpdateHalfAutoSystemStatu(); break;
            case BattleMode.UpdateShieldBar: UpdateShieldBar(); break;
        }
    }

    /// <summary>Fades all of it in or out.</summary>
    public void SetActive(bool active)
    {
        if (IsOpened && gameObject is { } root) Slide.Fade(root, active, FadeSeconds);
    }

    public void ResetGuide()
    {
        _guideStage = -1;
        GuideSkillOpen.Instance.Clear();
        if (gameObject != null) _sldBossHp.Clear();
    }
}
