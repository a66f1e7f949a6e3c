using static com.game.module.Invest.ActivitiesView.ActivitiesType;

namespace com.game.module.Invest;

/// <summary>One pay activity: how far the player has come, and a row for each threshold.</summary>
[InTemplate(InvestPlanMainView.Url, "activities")]
public sealed partial class ActivitiesView : BaseView<ActivitiesView>
{
    /// <summary>LeiJi adds up, DanBi takes one payment; ChongZhi is topping up, XiaoFei spending; MeiRi each day, LianXu days in a row, ChongFu again
    /// and again.</summary>
    public enum ActivitiesType
    {
        LeiJiChongZhi = 1, DanBiChongZhi, LeiJiXiaoFei, MeiRiLeiJiXiaoFei, MeiRiLeiJiChongZhi, LianXuChongZhi, MeiRiDanBiChongZhi, DanBiChongZhiChongFu,
        MeiRiDanBiChongZhiChongFu,
    }

    [Child] private Label info, time, value;
    [Child] private Button btn_go;
    [Child("items/grid")] private RowList grid;

    private uint activitiesId;
    private PPayActivityInfo? activityInfo;

    private static InvestPlanMode Mode => InvestPlanMode.Instance;

    public static bool IsRepeatable(ActivitiesType kind) => kind is DanBiChongZhiChongFu or MeiRiDanBiChongZhiChongFu;

    public void OpenView(uint id)
    {
        activitiesId = id;
        OpenView();
    }

    protected override void Init() => btn_go.onClick = _ => Offers.LeadOn(toPaying: (ActivitiesType?)activityInfo?.type is not (LeiJiXiaoFei or MeiRiLeiJiXiaoFei));

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowClaim, InvestPlanMode.UPDATE_ACTIVITIES_REWARD);
        grid.ScrollToStartIfNew();
    }

    protected override void Fill()
    {
        if ((activityInfo = Mode.ActivityOf(activitiesId) ?? activityInfo) is not { } activity) return;
        time.Text = Word("ActivitiesView_100")
            + (activity is { startTime: 0, endTime: 0 } ? Word("ActivitiesView_1400") : Offers.Period(activity.startTime, activity.endTime));
        Offers.Describe(info, activity.desc);
        var (kind, reached) = ((ActivitiesType)activity.type, activity.value);
        (value.Text, btn_go.label!.Text) = kind switch
        {
            LeiJiChongZhi => (Word("ActivitiesView_300") + reached, Word("ActivitiesView_400")),
            LeiJiXiaoFei => (Word("ActivitiesView_500") + reached, Word("ActivitiesView_600")),
            MeiRiLeiJiXiaoFei => (Word("ActivitiesView_700") + reached, Word("ActivitiesView_800")),
            MeiRiLeiJiChongZhi => (Word("ActivitiesView_900") + reached, Word("ActivitiesView_1000")),
            LianXuChongZhi => (Word("ActivitiesView_1100") + reached + Word("ActivitiesView_1200"), Word("ActivitiesView_1300")),
            DanBiChongZhiChongFu => ("", Word("ActivitiesView_1500")),
            MeiRiDanBiChongZhiChongFu => ("", Word("ActivitiesView_1600")),
            _ => ("", Word("ActivitiesView_200")),
        };
        grid.Show(activity.data, (ActivitiesItem row, PPayData data) => row.Fill(data, kind, activity.id));
    }

    private void ShowClaim()
    {
        if (Mode.RewardId == activitiesId && activityInfo?.data.FindIndex(static row => row.index == Mode.RewardIndex) is >= 0 and var place)
            ((ActivitiesItem)grid[place]).RewardOk();
    }
}
