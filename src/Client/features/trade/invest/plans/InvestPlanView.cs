namespace com.game.module.Invest;

/// <summary>One plan inside the window of the pay activities. It buys without asking.</summary>
[InTemplate(InvestPlanMainView.Url, "investplan")]
public sealed partial class InvestPlanView : BaseView<InvestPlanView>
{
    private PlanSheet? sheet;
    private ushort defaultPlanId = 1001;

    public bool hasBuy => sheet is { IsBought: true };

    public void OpenView(ushort id)
    {
        defaultPlanId = id;
        OpenView();
    }

    public int GetPriceByPayMode(int[][] price) => PlanSheet.GetPriceByPayMode(price);

    public void UpdateGridItems() => sheet!.ShowSteps(claimableFirst: false);

    protected override void Init()
    {
        sheet = new(gameObject!);
        sheet.Buy.onClick = _ => sheet.Purchase(InvestPlanControl.Instance.BuyInvestPlan);
    }

    protected override void HandleAfterOpenView()
    {
        if (InvestPlanMode.RowOf(defaultPlanId) is not { } plan) return;
        sheet!.Show(plan);
        var info = sheet.Label("info");
        (info.Text, info.MaxLines) = Offers.IsInReview ? (plan.remark, 1) : (plan.remark.Split('|')[0], 0);
    }

    protected override void Fill() => UpdateGridItems();
}
