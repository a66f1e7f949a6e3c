using static com.game.module.Invest.ActivitiesView;
using static com.game.module.Invest.ActivitiesView.ActivitiesType;

namespace com.game.module.Invest;

/// <summary>One threshold of a pay activity.</summary>
[InTemplate(InvestPlanMainView.Url, "activities/items/grid/item")]
public sealed partial class ActivitiesItem : ListRow
{
    private const int Slots = 4;

    [Child] private Label condition, value, email;
    [Child] private RewardStrip rewards;
    [Child] private Button btn_get;
    [Child] private SceneObject hasget;

    private PPayData data = null!;
    private ActivitiesType activitiesType;

    public void Fill(PPayData data, ActivitiesType kind, uint id)
    {
        this.data = data;
        activitiesType = kind;
        hasget.SetActive(data.state == OfferState.Claimed && !IsRepeatable(kind));
        btn_get.SetActive(data.state == OfferState.Claimable);
        btn_get.onClick = _ => InvestPlanControl.Instance.GetActivitiesReward(id, data.index);
        rewards.Show(data.reward.Take(Slots));
        (condition.Text, value.Text) = kind switch
        {
            LeiJiChongZhi => Threshold("ActivitiesItem_400", "ActivitiesItem_500"),
            DanBiChongZhi or MeiRiDanBiChongZhi => Threshold("ActivitiesItem_100", "ActivitiesItem_200"),
            LeiJiXiaoFei => Threshold("ActivitiesItem_600", "ActivitiesItem_700"),
            MeiRiLeiJiXiaoFei => Threshold("ActivitiesItem_800", "ActivitiesItem_900"),
            MeiRiLeiJiChongZhi => Threshold("ActivitiesItem_1000", "ActivitiesItem_1100"),
            LianXuChongZhi => Threshold("ActivitiesItem_1200", "ActivitiesItem_1300"),
            DanBiChongZhiChongFu => (Word("ActivitiesItem_1600"), StringUtils.ShowMoney((int)data.value)),
            MeiRiDanBiChongZhiChongFu => (Word("ActivitiesItem_2000"), StringUtils.ShowMoney((int)data.value)),
            _ => ("", ""),
        };
        email.Text = kind switch
        {
            DanBiChongZhi when data.state == OfferState.Locked => Word("ActivitiesItem_1500"),
            MeiRiDanBiChongZhi when data.state == OfferState.Locked => Word("ActivitiesItem_300"),
            DanBiChongZhiChongFu => Word("ActivitiesItem_1700", Limit("ActivitiesItem_1900", "ActivitiesItem_1800"), data.times),
            MeiRiDanBiChongZhiChongFu => Word("ActivitiesItem_2100", Limit("ActivitiesItem_2300", "ActivitiesItem_2200"), data.times),
            _ => "",
        };
    }

    public void RewardOk()
    {
        if (!IsRepeatable(activitiesType)) CommonNewItemsAlertView.Instance.Show(data.reward);
    }

    private (string, string) Threshold(string what, string unit) => (Word(what), data.value + Word(unit));

    private string Limit(string unit, string none) => data.limitTimes != 0 ? data.limitTimes + Word(unit) : Word(none);
}
