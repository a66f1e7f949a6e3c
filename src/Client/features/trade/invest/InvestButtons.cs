namespace com.game.module.Invest;

internal sealed class PayActivitiesButton() : FeatureButton(BarButton.btn_czhd)
{
    private static InvestPlanMode Mode => InvestPlanMode.Instance;

    protected override bool IsWanted => Mode.IsOpen && !Mode.AllGet;

    protected override void Open()
    {
        Mode.isOpend = true;
        MainTopRightView.Instance.mask.SetActive(false);
        InvestPlanMainView.Instance.OpenView(InvestPlanMainView.OpenType.Activities);
    }

    [At(MainDot.InvestPlans)]
    private static bool HasNews() => Mode.ShowTips;
}

internal sealed class InvestmentButton() : FeatureButton(BarButton.btn_touzi)
{
    protected override bool IsWanted => MallMode.Instance.IsFirstPay && !InvestPlanMode.Instance.InvestAllGet;

    protected internal override void Appeared() =>
        FirstShow.Prompt("btn_Newtouzi", static () => InvestPlanNewView.Instance.Offer(), Unfolding.Always);

    [At(MainDot.NewInvestPlan)]
    private static bool HasNews() => InvestPlanMode.Instance.InvestPlanTips;
}

internal sealed class MonthCardButton() : FeatureButton(BarButton.btn_mouthCard)
{
    protected override void Open() => MouthCardView.Instance.OpenView();

    [At(MainDot.MonthCard)]
    private static bool HasNews() => InvestPlanMode.Instance.MouthCardTips;

    [At(BarLevelUp.MonthCard)]
    internal static void Introduce()
    {
        if (RoleMode.Instance.HasJustReached(OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_MONTH_CARD)) && MainTopRightView.Shows(BarButton.btn_mouthCard))
            FirstShow.Prompt("btn_mouthCard", static () => MouthCardView.Instance.Offer(), Unfolding.Never);
    }
}
