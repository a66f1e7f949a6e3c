namespace com.game.module.WildBoss;

/// <summary>The hub's tab of the world boss: when it comes, a cheer, the way in, and the ranking beside them.</summary>
[InTemplate(DungeonBossView.Template, "WorldBossView")]
public sealed partial class BossView : BaseView<BossView>
{
    [Child("open/leftTime")] private Label leftNum;
    [Child("open/btn_guwu")] private Button btngw;
    [Child("open/btn_start")] private Button btnStart;
    [Child("open/bossTime")] private Label bossTime;
    [Child("open/fNum")] private SceneObject cheered;
    [Child("bg/rule")] private Button rule;
    [Child] private SceneObject topList;
    [Child] private ModelStage stage;

    public override int panelID => UIGuideConst.UI_GUIDE_WORLDBOSS;

    private static BossMode Mode => BossMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, ShowCountdown, BossMode.UPDATE_START);

    protected override void AskServer() => Mode.GetInfo();

    protected override void Fill()
    {
        btnStart.isEnabled = btngw.isEnabled = Mode is { RestTimes: > 0, isDie: false, RestTimeLeft: 0 };
        leftNum.Text = Mode.RestTimes == 0 ? Word("BossView_700") : $"{ColorConst.mBlackText(Word("BossView_100"))}{Mode.RestTimes}";
        cheered.SetActive(Mode.GuwuCount != 0);
        btngw.Object.SetActive(Mode.GuwuCount == 0);
    }

    public void onGuWuClick(SceneObject? go) => WhileOpen.Ask(Word("BossView_600", Mode.GuwuCost), Mode.GuWu);

    protected override void Init()
    {
        rule.onPress = (_, _) => RulesView.instance.ShowWindow(panelID);
        btngw.onClick = onGuWuClick;
        btnStart.onClick = _ => MapMode.LeaveFor(BossControl.Instance.EnterBossScene);
        BossTopListView.Instance.HostIn(topList);
    }

    protected override void HandleAfterOpenView()
    {
        stage.StandMonster(MapTypeConst.WORLD_BOSS_MONSTER_ID);
        ShowCountdown();
        BossTopListView.Instance.OpenView();
    }

    protected override void HandleBeforeCloseView() => BossTopListView.Existing?.CloseView();

    /// <summary>The buttons stay grey after the countdown, until the server says that the boss is up.</summary>
    private void ShowCountdown()
    {
        WhileOpen.Stop(bossTime);
        bossTime.Object.SetActive(Mode.isDie);
        if (Mode.isDie) WhileOpen.CountDown(bossTime, Deadline.In(Mode.RestTimeLeft, ClockKind.Real), UpdateBossTime, over: () => bossTime.Object.SetActive(false));
    }

    private static string UpdateBossTime(int left) => ColorConst.Color2Text(Word("BossView_800")) + ColorConst.GreenText(TimeUtil.GetTimeMmss(Math.Max(0, left - 1)));
}
