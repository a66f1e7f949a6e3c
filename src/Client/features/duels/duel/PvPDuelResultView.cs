namespace com.game.module.Duel;

/// <summary>The result of a ranked duel.</summary>
public sealed partial class PvPDuelResultView : DuelResultView<PvPDuelResultView>
{
    private const uint DragonCardItem = 900011;

    [Child("times")] private Label labTimes;

    public override string url => "UI/PvpDuel/PVPDuelResultView.assetbundle";

    protected override void FightEnd() => PVPDuelControl.Instance.FightEnd();

    protected override void HandleAfterOpenView()
    {
        if (PVPDuelMode.Instance.Result is not { } fight) return;
        ShowTitle(fight.result);
        ShowScore(fight.scoreOperate == 1, fight.score, fight.winningStreakScore == 0 ? "" : $"{Word("PvPDuelResultView_500")}[09C600]+{fight.winningStreakScore}[-])");
        labTimes.Text = $"{fight.times}";
        grid.Show(fight.dragonCard == 0 ? fight.itemReward : fight.itemReward.Prepend(new() { id = DragonCardItem, count = fight.dragonCard }));
    }
}
