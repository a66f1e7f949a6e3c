/*
 * Shows the totals of the team duels in one text: duels, wins, kills, deaths and reward. The mode
 * stores them in statResult and then opens this view, which reads them from there; without them
 * the label stays as it is.
 */
namespace com.game.module.TeamDuel;

/// <summary>The sums of an evening of team duels.</summary>
public sealed partial class CrossTeamDuelStatResultView : BaseView<CrossTeamDuelStatResultView>
{
    [Child("desc")] private Label labDesc;

    public override string url => "UI/CrossTeamDuel/CrossTeamDuelStatResultView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    protected override void HandleAfterOpenView()
    {
        if (CrossTeamDuelMode.Instance.statResult is { } sums)
            labDesc.Text = Word("CrossTeamDuelStatResultView_100", sums.totalTimes, sums.winTimes, sums.killTimes, sums.dieTimes, sums.reward);
    }
}
