namespace com.game.module.BraveDuel;

/// <summary>The result of a brave duel.</summary>
public sealed partial class BraveDuelResultView : DuelResultView<BraveDuelResultView>
{
    [Child("phase")] private Label labPhase;

    private BraveDuelBattleResultMsg_111_8 data = new();

    public override string url => "UI/BraveDuel/BraveDuelResultView.assetbundle";

    public void OpenView(BraveDuelBattleResultMsg_111_8 data)
    {
        this.data = data;
        OpenView();
    }

    protected override void FightEnd() => BraveDuelControl.Instance.FightEnd();

    protected override void HandleAfterOpenView()
    {
        ShowTitle(data.result);
        labJifen.Text = $"{data.win}";
        labPhase.Text = Word("BraveDuelResultView_100", data.winScore, data.killScore);
        grid.Show(data.goodsList);
    }
}
