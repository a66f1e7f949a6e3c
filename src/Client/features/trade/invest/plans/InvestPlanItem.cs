namespace com.game.module.Invest;

/// <summary>One step of a plan.</summary>
[InTemplate(InvestPlanNewView.Url, "investplan/scrollView/grid/item")]
public sealed partial class InvestPlanItem : ListRow
{
    [Child("value")] private Label labCondition;
    [Child("condition")] private Label labInfo;
    [Child("btn_get")] private Button btnGet;
    [Child("hasget")] private SceneObject hasGet;
    [Child] private RewardStrip rewards;

    private PlanVo planInfo = null!;

    public void SePlanInfo(PlanVo step)
    {
        planInfo = step;
        var showsProgress = InvestPlanView.Existing is { hasBuy: true } && step.plan < step.need;
        labCondition.Text = step.des_b + (showsProgress ? $"[FED600]({step.plan}/{step.need})[-]" : "");
        labInfo.Text = step.des_a;
        btnGet.SetActive(step.hasGet == OfferState.Claimable);
        hasGet.SetActive(step.hasGet > OfferState.Claimable);
        rewards.Show(Rewards.Of([[step.rewardId, step.num]]));
    }

    public void GetOnClick(SceneObject? go)
    {
        InvestPlanNewView.Existing?.isOperation = true;
        InvestPlanControl.Instance.GetInvestPlanReward(planInfo.planId);
    }

    protected override void Init() => btnGet.onClick = GetOnClick;
}
