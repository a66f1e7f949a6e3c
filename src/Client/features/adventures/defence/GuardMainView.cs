namespace com.game.module.Defence;

/// <summary>Before a defence: whom to take along, who will come at the hearth, and the broom.</summary>
[Guide(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG)]
public sealed partial class GuardMainView : WindowView<GuardMainView>
{
    private const int SweepShownFrom = 48;
    private static readonly uint[] monsterIds = [710003, 710002, 710001];
    private static readonly float[] monsterRotations = [215, 200, 145], playerRotations = [150, 160, 210];

    [Child("all/btn_close")] private Button btnClose;
    [Child("all/btn_kaisi")] private Button btnBegin;
    [Child("all/time")] private Label timeInfo;
    [Child("all/guard/Shd")] private ModelStage effectBg;
    [Child("all/rule")] private Button txtRule;
    [Child("all/teammates/sweep")] private SceneObject sweep;
    [Child("all/teammates/sweeptip")] private SceneObject sweepTip;
    [Child("all/teammates/sweep/btn_sweep")] private Button btnSweep;
    [Child("all/teammates/sweep/info")] private Label sweepInfo;

    public override string url => "UI/GuardShengZong/GuardMainView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_GUARD_SHENGZONG;

    private static GuardMode Mode => GuardMode.Instance;

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        btnBegin.onClick = _ =>
        {
            if (Mode.CheckEnterTime()) MapMode.LeaveFor(Begin);
        };
        btnSweep.onClick = _ => Sweep();
        txtRule.onClick = _ =>
        {
            RulesView.instance.ShowWindow(panelID, static () => Existing?.ShowModel(true));
            ShowModel(false);
        };
        foreach (var slot in Enumerable.Range(0, monsterIds.Length))
            Slot(slot).Get<Button>("button")!.onClick = _ =>
            {
                if (Mode.CheckEnterTime()) GuardSelectView.Instance.OpenView(slot);
            };
    }

    protected override void AskServer()
    {
        Mode.ApplyGuradInfo();
        if (Mode.curPage == 0) Mode.ApplyTeammateInfo();
    }

    protected override void Fill()
    {
        UpdateGuardInfo();
        UpdateSweepInfo();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, static () => Brooms.ShowGains(Mode.SweepMsg), GuardMode.UPDATE_GUARD_SWEEP);
        for (var i = 0; i < monsterIds.Length; i++) Place(i).Get<ModelStage>("bossBg")!.StandMonster(monsterIds[i], angle: monsterRotations[i]);
        UpdateTeammates();
        effectBg.Show(UrlUtils.GetMainEffectUrl(GuardMode.GuardEffect), pose: new(Scale: 36) { Tilt = 25 });
    }

    public override void CloseView()
    {
        base.CloseView();
        GuardSelectView.Existing?.CloseView();
    }

    public void UpdateTeammates()
    {
        for (var i = 0; i < Mode.selectTeammates.Length; i++) UpdateTeammate(i, Mode.selectTeammates[i]);
    }

    public void SelectRole(int index, PDefendTeammate playInfo) => UpdateTeammate(index, Mode.selectTeammates[index] = playInfo);

    public void UpdateTeammate(int i, PDefendTeammate? teammate)
    {
        var (place, slot) = (Place(i), Slot(i));
        var name = place.Get<Label>("name")!;
        var head = slot.Get<Sprite>("button/touxiang")!;
        var stage = place.Get<ModelStage>("tz")!;
        place.Find("num")!.SetActive(teammate == null);
        slot.Find("tip")!.SetActive(teammate == null);
        name.Object.SetActive(teammate != null);
        head.Object.SetActive(teammate != null);
        slot.Get<Label>("line/name")!.Text = name.Text = teammate == null ? Word("GuardMainView_100") + (i + 1) : Verbatim(teammate.name);
        stage.Clear();
        if (teammate == null) return;
        head.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(teammate.job);
        stage.ShowRole(teammate.job, teammate.weapon, teammate.fashion, teammate.wing, teammate.weaponStar, pose: new(Angle: playerRotations[i]),
            fashionStar: teammate.fashionStar, wingStar: teammate.wingAwakeLevel);
    }

    public void UpdateGuardInfo() => timeInfo.Text = Word("GuardMainView_300") + ColorConst.GreenText($"{Mode.useTime}/{Mode.maxTime}");

    public void UpdateSweepInfo()
    {
        sweep.SetActive(MeVo.instance.Level >= SweepShownFrom);
        sweepTip.SetActive(!sweep.ActiveSelf);
        var count = $"{Brooms.Held}/{GuardMode.BroomsASweep}";
        sweepInfo.Text = Brooms.Held < GuardMode.BroomsASweep
            ? Word("GuardMainView_400") + ColorConst.RedText(count)
            : Word("GuardMainView_500") + ColorConst.GreenText(count);
    }

    public void ShowModel(bool value)
    {
        foreach (var stage in gameObject?.GetAllBelow<ModelStage>(includeInactive: true) ?? []) stage.Stand.SetActive(value);
    }

    private SceneObject Place(int i) => FindChild($"all/boss{i + 1}")!;

    private SceneObject Slot(int i) => FindChild($"all/teammates/item{i + 1}")!;

    private void Begin()
    {
        if (Mode.CheckNeedTips()) WhileOpen.Ask(Word("GuardMainView_200"), Mode.ApplyStartChallenge);
        else Mode.ApplyStartChallenge();
    }

    private void Sweep()
    {
        if (MeVo.instance.Level < GuardMode.SweepsFrom) MessageManager.ShowError(Word("GuardMainView_600"));
        else Brooms.Spend(GuardMode.BroomsASweep, () => Brooms.Sweep(MapTypeConst.GuardGuild_MAP));
    }
}
