/*
 * Presents the first tier of the festive pay activity that is running now. Fill picks the activity
 * from InvestPlanMode and sets the button by the tier's state; the click asks for the reward, and
 * OnClaimed shows what was won once the mode announces the claim.
 */
namespace com.game.module.Festival;

/// <summary>The present for a top-up. Of several tiers only the first is shown.</summary>
[InTemplate(HolidayCelebrationsView.Template, "pay")]
public sealed partial class HPayView() : FestivalPage(FestivalTab.Recharge, "pay")
{
    [Child] private RewardStrip itemsgrid;
    [Child] private Button btn_pay, btn_get;

    private PPayActivityInfo? activityInfo;

    public override (IMode, int)? Report => (Mode, InvestPlanMode.UPDATE_ACTIVITY);
    public override bool Runs => Mode.isOpenHolidayCelebrations;
    public override bool HasNews => Mode.ShowHHHdHolidayCelebrations;

    private static InvestPlanMode Mode => InvestPlanMode.Instance;
    /// <summary>
    /// Null without a running activity and also when it has no tiers, so a tier at hand proves that
    /// activityInfo is set.
    /// </summary>
    private PPayData? Tier => activityInfo?.data.FirstOrDefault();

    protected override void Init()
    {
        btn_pay.onClick = Recharge;
        btn_get.onClick = _ =>
        {
            if (Tier is { } tier) InvestPlanControl.Instance.GetActivitiesReward(activityInfo!.id, tier.index);
        };
    }

    protected override void OnRegiest() => WhileOpen.Listen(Mode, OnClaimed, InvestPlanMode.UPDATE_ACTIVITIES_REWARD);

    protected override void Fill()
    {
        // Both ends are exclusive.
        activityInfo = Mode.ActivitiesData?.Find(static activity => InvestPlanMode.IsFestive(activity) && activity.startTime < Now && Now < activity.endTime);
        if (Tier is not { } tier) return;
        // Only a claimed tier changes the text; one not yet reached reads like a claimable one,
        // but its button is disabled.
        btn_get.label!.Text = Word(tier.state == OfferState.Claimed ? "HPayView_200" : "HPayView_100");
        btn_get.isEnabled = tier.state == OfferState.Claimable;
        itemsgrid.Show(tier.reward);
    }

    /// <summary>Every claim of a pay activity is told here, also one that was made in another window.</summary>
    private void OnClaimed()
    {
        // Both numbers must match, as another tier of the same activity is not the one shown here.
        if (Tier is { } tier && (Mode.RewardId, Mode.RewardIndex) == (activityInfo!.id, tier.index)) CommonNewItemsAlertView.Instance.Show(tier.reward);
    }
}
