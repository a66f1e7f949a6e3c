namespace com.game.module.KingWar;

/// <summary>The result of a qualifier.</summary>
public sealed partial class KingWarResultView : DuelResultView<KingWarResultView>
{
    [Child("phase")] private Label labPhase;

    private KingWarQualifyBattleResultMsg_65_10 data = new();

    public override string url => "UI/KingWar/KingWarResultView.assetbundle";

    public void OpenView(KingWarQualifyBattleResultMsg_65_10 data)
    {
        this.data = data;
        OpenView();
    }

    protected override void FightEnd() => KingWarControl.Instance.FightEnd();

    protected override void HandleAfterOpenView()
    {
        ShowTitle(data.result);
        ShowScore(data.isScoreInc, data.score);
        labPhase.Text = $"{data.win}/{data.times}";
        grid.Show(data.itemReward);
    }
}
