namespace com.game.module.Invest;

/// <summary>Investment plans, pay activities, super gifts and pay ranks as the server told them. This part has the plans and the month cards.</summary>
public sealed partial class InvestPlanMode : BaseMode<InvestPlanMode>
{
    public const int VipOfUnlimitedCard = 6;
    public const int
        UPDATE_INVEST_INFO = 1,
        UPDATE_ACTIVITIES_REWARD = 3,
        UPDATE_HAOLI_BUY = 5,
        UPDATE_HAOLI_REWARD = 6,
        UPDATE_PAYTOPLIST = 7,
        UPDATE_ACTIVITY = 8;

    /// <summary>The group, and the need, of the plan whose steps lapse with the days.</summary>
    public const int ByDays = 3;

    /// <summary>What was told last of each step.</summary>
    private readonly Dictionary<uint, PInvestment> investItems = [];

    public bool InvestPlanTips => HasInvestPlanReward();
    public bool MouthCardTips { get; private set; }

    /// <summary>What <see cref="InvestAllGet"/> was when a step last changed.</summary>
    public bool IsInvestOpen { get; private set; }

    /// <summary>No plan has anything left to give.</summary>
    public bool InvestAllGet => !OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_INVESTPLAN, false)
        || investItems.Count > 0 && investItems.Values.All(static step => step.state == OfferState.Claimed)
        && InvestList.TrueForAll(row => investItems.ContainsKey((uint)row.id));

    /// <summary>All rows that have a price.</summary>
    public List<SysInvestmentVo> InvestList => Steps.FindAll(static row => row.price.Length > 0);

    /// <summary>The first steps of the plans, which bear their names and prices.</summary>
    public static IEnumerable<SysInvestmentVo> Plans => Steps.Where(static row => row.id > 1000 && row.id % 1000 == 1).OrderBy(static row => row.id);

    public static List<SysInvestmentVo> Steps => BaseDataMgr.instance.GetDataListByType<SysInvestmentVo>();

    public static SysInvestmentVo? RowOf(uint id) => BaseDataMgr.instance.Find<SysInvestmentVo>(id);

    public static bool IsForMoney(SysInvestmentVo plan) => plan.price is [[1, ..], ..];

    /// <summary>Empty while the plan is not bought.</summary>
    public List<PInvestment> getListPlanById(uint planId) => RowOf(planId) is { } plan ? [.. investItems.Values.Where(step => RowOf(step.id)?.group == plan.group)] : [];

    public bool HasInvestPlanReward() => investItems.Values.Any(static step => step.state == OfferState.Claimable);

    public bool HasInvestPlanReward(uint id) => getListPlanById(id).Exists(static step => step.state == OfferState.Claimable);

    public bool HastPlanRewardGetAll(uint id) => getListPlanById(id) is [_, ..] steps && steps.TrueForAll(static step => step.state == OfferState.Claimed);

    public bool HastPlanRewardIsOverdue(uint id) =>
        RowOf(id) is { group: ByDays } plan && int.TryParse(plan.need, out var need) && need == ByDays
        && getListPlanById(id) is [_, ..] steps && steps.TrueForAll(step => step.n > plan.type || step.n == plan.type && step.state != OfferState.Claimable);

    public void UpdateInvestInfo(bool isUpdate, List<PInvestment> items)
    {
        foreach (var step in items) investItems[step.id] = step;
        StepsChanged();
    }

    /// <summary>A step has been claimed.</summary>
    public void UpdateInvestInfoByBuy(ushort id)
    {
        investItems.GetValueOrDefault(id)?.state = OfferState.Claimed;
        if (RowOf(id) is { } row && StringUtils.GetStringToInt(row.goods) is [var item, var count, ..])
            CommonNewItemsAlertView.Instance.Show([Rewards.One((uint)item, (uint)count)]);
        StepsChanged();
    }

    /// <summary>The daily goals call this when they change. A reviewer is not led to the card that takes a VIP level.</summary>
    public void CheckMouthCardTips() => MouthCardTips = IsDue(DailyGoalMode.MonthCard) || !Offers.IsInReview && IsDue(DailyGoalMode.UnlimitedCard);

    private static bool IsDue(int goal) => DailyGoalMode.Instance.GetPDailyGoal(goal) is { state: OfferState.Claimable };

    private void StepsChanged()
    {
        IsInvestOpen = InvestAllGet;
        DataUpdate(UPDATE_INVEST_INFO);
    }
}
