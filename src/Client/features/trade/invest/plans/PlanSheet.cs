namespace com.game.module.Invest;

/// <summary>One plan with its price and its steps: the piece "plan-sheet", which both plan windows show.</summary>
internal sealed class PlanSheet(SceneObject root)
{
    private readonly RowList steps = root.Get<RowList>("scrollView/grid")!;

    public Button Buy { get; } = root.Get<Button>("head/btn_queding")!;
    public SysInvestmentVo? Plan { get; private set; }
    public bool IsBought => Plan != null && InvestPlanMode.Instance.getListPlanById(Plan.unikey).Count > 0;
    public int Price => Plan == null ? 0 : GetPriceByPayMode(Plan.price);

    /// <summary>From rows of kind, pay mode and amount. A single row holds for every mode.</summary>
    public static int GetPriceByPayMode(int[][] price) =>
        (price is [var only] ? only : Array.Find(price, static row => row.ElementAtOrDefault(1) == GameConfig.Money_Pay_MODE))?.ElementAtOrDefault(2) ?? 0;

    public Label Label(string name) => root.Get<Label>("head/" + name)!;

    public void Show(SysInvestmentVo plan)
    {
        Plan = plan;
        var isForMoney = InvestPlanMode.IsForMoney(plan);
        Label("lingshi").Text = isForMoney ? StringUtils.showRMB(Price) : $"{Price}";
        root.Find("head/icon_lingshi")!.SetActive(!isForMoney);
        Label("infodown").Text = Offers.IsInReview ? "" : plan.remark.Split('|').ElementAtOrDefault(1) ?? "";
    }

    /// <param name="claimableFirst">Otherwise they stand as in the table.</param>
    public void ShowSteps(bool claimableFirst)
    {
        if (Plan == null) return;
        Buy.isEnabled = !IsBought;
        Buy.label!.Text =
            Word(InvestPlanMode.IsForMoney(Plan) ? IsBought ? "InvestPlanView_800" : "InvestPlanView_900" : IsBought ? "InvestPlanView_400" : "InvestPlanView_500");
        IEnumerable<PlanVo> all = PlanVo.StepsOf(Plan);
        if (claimableFirst) all = all.OrderBy(static step => (OfferState.ToClaim(step.hasGet), step.planId));
        steps.Show(all, static (InvestPlanItem row, PlanVo step) => row.SePlanInfo(step));
        steps.ScrollToStartIfNew();
    }

    /// <param name="withDiamonds">Buys the plan with this id, unless it is one for money.</param>
    public void Purchase(Action<ushort> withDiamonds)
    {
        if (Plan == null) return;
        if (MeVo.instance.vip < Plan.vip_limit && !Offers.IsInReview) MessageManager.ShowError(Word("InvestPlanView_700"));
        else if (InvestPlanMode.IsForMoney(Plan)) PayView.Instance.GoToPay(Price, Price, "1", Plan.title, true);
        else withDiamonds((ushort)Plan.id);
    }
}
