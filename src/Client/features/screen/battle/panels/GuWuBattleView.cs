namespace com.game.module.Battle;

/// <summary>Shows how much more an encouraged player deals, and for how long. No map opens it by itself.</summary>
[InBattle(BattleNode.Encourage), InTemplate(BattleView.Template, "BattleView/GuWu")]
public sealed partial class GuWuBattleView : BattlePanel<GuWuBattleView>
{
    [Child] private Button btn_guwu;
    [Child("btn_guwu/label")] private Label bonus;
    [Child] private Label lab_time;

    private int durationTime = 80;
    private double lastTime;

    public GuWuVO? vo { get; private set; }

    protected override bool IsItsMap => false;

    public override bool TryOpen(BattleView battle) => false;

    protected override void Init() => btn_guwu.onClick = OnGuWuClick;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(MapMode.Instance, DataHandlerParm);

    protected override void AskServer() => MapControl.Instance.RequestGuWuInfo((int)MeVo.instance.mapId);

    protected override void HandleAfterOpenView() => ShowView(false);

    public void ShowView(bool val)
    {
        btn_guwu.SetActive(val);
        lab_time.Object.SetActive(val);
    }

    /// <summary>A place for scripts to hang their own behaviour on.</summary>
    public void OnGuWuClick(SceneObject go) { }

    public void DataHandlerParm(object sender, int code, object? param)
    {
        if (code != MapMode.UPDATE_GUWU_INFO || param is not GuWuVO told) return;
        vo = told;
        durationTime = told.time;
        ShowView(true);
        ShowBonus(told.hurtRate);
    }

    public override void Update()
    {
        if (durationTime < 0 || !lab_time.Object.ActiveInWorld || Clock.Time - lastTime <= 1) return;
        lastTime = Clock.Time;
        lab_time.Text = $"{durationTime}s";
        if (durationTime-- > 0) return;
        ShowBonus(0);
        lab_time.Object.SetActive(false);
    }

    private void ShowBonus(uint hundredths) => bonus.Text = FormattableString.Invariant($"{Word("GuWuBattleView_700")}{hundredths / 100m}%");
}
