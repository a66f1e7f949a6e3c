namespace com.game.module.Invest;

/// <summary>The plans that still have something to give, and the steps of the chosen one.</summary>
[Guide(UIGuideConst.UI_INVESTPLAN)]
public sealed partial class InvestPlanNewView : FlyingView<InvestPlanNewView>
{
    public const string Url = "UI/InvestPlan/InvestPlanNewView.assetbundle";

    private const string AskAgain = "BUY_INVEST_PLAN";
    private const uint Diamonds = 900001, BoundDiamonds = 900002, Crystals = 900004;

    [Child("function/grid")] private RowList tabs;
    [Child] private SceneObject investplan;
    [Child("investplan/head/moneytype")] private RewardStrip totals;

    private PlanSheet sheet = null!;
    private List<SysInvestmentVo> plans = [];

    public override string url => Url;
    public override int panelID => UIGuideConst.UI_INVESTPLAN;

    protected override SceneObject? Nest => MainTopRightView.NodeOf(BarButton.btn_touzi);

    private static InvestPlanMode Mode => InvestPlanMode.Instance;
    private int FirstWithReward => plans.FindIndex(static plan => Mode.HasInvestPlanReward(plan.unikey));

    public int GetPriceByPayMode(int[][] price) => PlanSheet.GetPriceByPayMode(price);

    public void UpdateGridItems() => sheet.ShowSteps(claimableFirst: true);

    protected override void Init()
    {
        sheet = new(investplan);
        sheet.Buy.onClick = _ =>
        {
            isOperation = true;
            sheet.Purchase(id => WhileOpen.Choose(Word("InvestPlanNewView_200", sheet.Price), () => InvestPlanControl.Instance.BuyInvestPlan(id), tick: AskAgain));
        };
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowNews, InvestPlanMode.UPDATE_INVEST_INFO);
        plans = [.. InvestPlanMode.Plans.Where(static plan => !Mode.HastPlanRewardGetAll(plan.unikey))
            .OrderBy(static plan => InvestPlanMode.IsForMoney(plan) ? plan.vip_limit : int.MaxValue)];
        ShowTabs();
        investplan.SetActive(plans.Count > 0);
        if (plans.Count > 0) Select(Math.Max(0, FirstWithReward));
        base.HandleAfterOpenView();
    }

    /// <summary>Of several kinds of reward only the two kinds of diamonds are added up.</summary>
    private static IEnumerable<PGoodsSimple> TotalsOf(SysInvestmentVo plan)
    {
        var sums = PlanVo.StepsOf(plan).Where(static step => step.rewardId != 0).GroupBy(static step => step.rewardId)
            .Select(static steps => Rewards.One(steps.Key, (uint)steps.Sum(static step => step.num))).ToList();
        return sums.Where(sum => sum.id >= Diamonds && sum.id <= (sums.Count > 1 ? BoundDiamonds : Crystals)).OrderBy(static sum => sum.id);
    }

    private void ShowTabs() => tabs.Show(plans, (tab, plan) =>
    {
        tab.Text("name", plan.title);
        tab.Show("hhhd", Mode.HasInvestPlanReward(plan.unikey));
        tab.OnClick(() =>
        {
            isOperation = true;
            Select(tab.Index);
        });
    });

    private void Select(int index)
    {
        var plan = plans[tabs.Selected = index];
        sheet.Show(plan);
        sheet.Label("info").Text = plan.title;
        sheet.Label("buycondition").Text = plan.vip_limit < 1 ? "" : Word("InvestPlanNewView_100") + plan.vip_limit;
        totals.Show(TotalsOf(plan));
        UpdateGridItems();
    }

    /// <summary>When this plan has nothing more to claim, another that has takes its place.</summary>
    private void ShowNews()
    {
        ShowTabs();
        if (sheet.Plan is { } plan && !Mode.HasInvestPlanReward(plan.unikey) && FirstWithReward >= 0) Select(FirstWithReward);
        else UpdateGridItems();
    }
}
