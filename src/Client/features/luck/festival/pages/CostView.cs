/*
 * Draws the festive ranking out of InvestPlanMode's list: the time left, the least payment, and a
 * row for each place with its holder and prize. Nothing is drawn while the list is missing or
 * holds no festive ranking.
 */
namespace com.game.module.Festival;

/// <summary>Who spends the most during the festival, and what each place wins.</summary>
[InTemplate(HolidayCelebrationsView.Template, "cost")]
public sealed partial class CostView() : FestivalPage(FestivalTab.Ranking, "cost")
{
    [Child("scrollView/grid")] private RowList grid;
    [Child] private Label costnum, datetime;

    public override (IMode, int)? Report => (InvestPlanMode.Instance, InvestPlanMode.UPDATE_PAYTOPLIST);
    public override bool Runs => InvestPlanMode.Instance.isOpenHolidayCelebrationsPayRank;

    protected override void Fill()
    {
        if (InvestPlanMode.Instance.ListPayRank?.Find(InvestPlanMode.IsFestive) is not { } ranking) return;
        CountDown(datetime, ranking.endTime);
        // A least payment of 0 means there is no condition to tell, so the label is emptied.
        costnum.Text = ranking.minPay == 0 ? "" : Word("CostView_200", ranking.minPay);
        grid.Show(ranking.list, static (row, place) =>
        {
            // A place without a name is not taken yet: it gets a substitute text and hides the
            // amount and its icon, but still shows its prize.
            var isHeld = !string.IsNullOrEmpty(place.name);
            row.Text("tips/desc", Word("CostView_100", place.rank));
            row.Text("name", isHeld ? Verbatim(place.name) : Word("PayTopList_300"));
            row.Text("num", place.payDiam);
            row.Show("num", isHeld);
            row.Show("diam", isHeld);
            row.Get<RewardStrip>("item").Show(place.reward.Take(1));
        });
    }
}
