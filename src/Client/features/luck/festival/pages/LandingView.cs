/*
 * Lists the login rewards of the activity that the festival row names in type_id, one row a day.
 * ActivityMode supplies the days and sends the claims; the order comes from the sorting that the
 * board of points also uses.
 */
namespace com.game.module.Festival;

/// <summary>A reward for each day of the festival on which the player comes.</summary>
[InTemplate(HolidayCelebrationsView.Template, "landing")]
public sealed partial class LandingView() : FestivalPage(FestivalTab.Login, "landing")
{
    [Child("scrollView/grid")] private RowList grid;

    public override (IMode, int)? Report => (Mode, ActivityMode.UPDATE_LOGIN_LIMIT_TIME);
    public override bool Runs => Mode.isOpenHolidayCelebrations;
    public override bool HasNews => Mode.ShowHHHdHolidayCelebrations;

    private static ActivityMode Mode => ActivityMode.Instance;

    public void SetLoginLimitTimeData()
    {
        var id = Row.type_id;
        // Ids outside four digits are ignored. The time check must come before the list is read by
        // id below.
        if (id is < 1000 or > 9999 || !Mode.CheckLoginActInTimeSpan(id)) return;
        var days = Mode.loginActivityList![id].status;
        // Sorts in place: with day 1 claimed, day 3 claimable and day 4 to come, the rows run 3,
        // 4, 1.
        HolidayCelebrationsMode.SortForClaiming(days, StateOf, static day => day.day);
        grid.Show(days, (ClaimRow row, PLoginActivityState day) =>
        {
            row.Text("desc", $"{Word("ActivityItem_100")}{day.day}{Word("ActivityItem_200")}");
            row.Get<RewardStrip>("items").Show(day.reward);
            // The day's own number is sent, since its place in the list says nothing about it.
            row.Show(StateOf(day), () => Mode.ApplyGetLoginLimitTimeGift(id, day.day));
        });
    }

    protected override void Fill() => SetLoginLimitTimeData();

    private static ClaimState StateOf(PLoginActivityState day) => ClaimRow.StateOf(day.state == ActivityConstant.Claimable, day.state == ActivityConstant.Claimed);
}
