namespace com.game.module.JobDuel;

/// <summary>The points of a qualifying fight, or how far a match of the finals has taken the player.</summary>
public sealed partial class JobDuelResultView : DuelResultView<JobDuelResultView>
{
    private const byte OpponentLeft = 1;

    [Child("times")] private Label labTimes;
    [Child("desc")] private Label labDesc;

    private JobDuelBattleResultMsg_102_7? temp;
    private string? showString;
    private byte result;

    public override string url => "UI/JobDuel/JobDuelResultView.assetbundle";

    public void OpenView(JobDuelBattleResultMsg_102_7 msg)
    {
        temp = msg;
        showString = null;
        result = msg.result;
        OpenView();
        if (msg.reason == OpponentLeft) MessageManager.Show(Word("JobDuelResultView_100"));
    }

    public void OpenView(byte result, string show)
    {
        temp = null;
        showString = show;
        this.result = result;
        OpenView();
    }

    protected override void FightEnd() => JobDuelControl.Instance.FightEnd();

    protected override void HandleAfterOpenView()
    {
        ShowTitle(result);
        labDesc.Text = showString ?? "";
        labDesc.Object.SetActive(showString != null);
        foreach (var figure in new[] { grid.Object, labJifen.Object, labTimes.Object }) figure.SetActive(showString == null);
        if (temp == null) return;
        ShowScore(temp.scoreOperate == 1, temp.score);
        labTimes.Text = $"{temp.times}";
        grid.Show(temp.itemReward);
    }
}
