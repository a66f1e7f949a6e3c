namespace com.game.module.RedTower;

/// <summary>In the red tower: what is to be done, the score, and for how long the gate stays open.</summary>
[InBattle(BattleNode.RedTower), InTemplate(BattleView.Template, "BattleView/redTowen")]
public sealed partial class RedTowerFightView : BattlePanel<RedTowerFightView>
{
    [Child("txt1")] private Label lbl_title;
    [Child("txt2")] private Label lbl_integral;
    [Child("txt3")] private Label lbl_time;

    protected override bool IsItsMap => MapParser.Instance.isRedTower;

    private static RedTowerMode Mode => RedTowerMode.Instance;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, DataUpdatedWithParm);
        Mode.request88_1();
    }

    /// <summary>For scripts: makes a button the way out.</summary>
    public void SetObjects(Button stop, Label topTimeLabel) => stop.onClick = _ => WhileOpen.Choose(
        Word("RedTowerFightView_400"), static () => CopyMode.Instance.ApplyQuitCopy());

    public void DataUpdatedWithParm(object sender, int code, object? param)
    {
        switch (code)
        {
            case RedTowerMode.UPDATE_INFO:
                lbl_time.Object.SetActive(Mode.TowerState == TowerState.open);
                WhileOpen.CountDown(lbl_time, Deadline.In(Mode.time, ClockKind.Real), showTime);
                break;
            case RedTowerMode.UPDATE_MAPPlayerCount: lbl_title.Text = Word("RedTowerFightView_100") + param; break;
            case RedTowerMode.UPDATE_TASK when param is uint[] and [var monster, var felled, var needed]:
                lbl_title.Text = $"{Word("RedTowerFightView_200")}{BaseDataMgr.instance.Find<SysMonsterVo>(monster)?.name} （{felled}/{needed}）[-]";
                break;
            case RedTowerMode.UPDATE_score: lbl_integral.Text = Word("RedTowerFightView_300") + param; break;
        }
    }

    private static string showTime(int left) => left <= 0 ? RedTowerView.TimeOver
        : $"{Word("RedTowerFightView_600")}{left / 60:D2}{Word("RedTowerFightView_700")}{left % 60:D2}{Word("RedTowerFightView_800")}";
}
