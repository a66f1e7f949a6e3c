namespace com.game.module.Invest;

/// <summary>One super gift, with a row for each tier.</summary>
[InTemplate(InvestPlanMainView.Url, "haoli")]
public sealed partial class HaoliView : BaseView<HaoliView>
{
    [Child] private Label info, time;
    [Child("items/grid")] private RowList grid;

    private uint activitiesId;
    private PSuperGift? activityInfo;

    private static InvestPlanMode Mode => InvestPlanMode.Instance;

    public void OpenView(uint id)
    {
        activitiesId = id;
        OpenView();
    }

    public void UpdateHaoliItems()
    {
        activityInfo = Mode.GiftOf(activitiesId) ?? activityInfo; // a new day brings a new list
        if (activityInfo is { } gift) grid.Show(gift.data, (HaoliItem row, PSuperGiftData tier) => row.SetData(gift, tier));
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowChange, InvestPlanMode.UPDATE_HAOLI_REWARD);
        if ((activityInfo = Mode.GiftOf(activitiesId) ?? activityInfo) is not { } gift) return;
        Offers.Describe(info, gift.desc);
        time.Text = Word("HaoliView_100") + Offers.Period(gift.startTime, gift.endTime);
        UpdateHaoliItems();
        grid.ScrollToStartIfNew();
    }

    protected override void Fill() => UpdateHaoliItems();

    private void ShowChange()
    {
        if (Mode.RewardHaoliId != activitiesId || Mode.RewardHaoliType != activityInfo?.type) return;
        UpdateHaoliItems();
        if (Mode.IsRewardMode && activityInfo.data.FindIndex(static tier => tier.index == Mode.RewardHaoliIndex) is >= 0 and var place)
            ((HaoliItem)grid[place]).RewardOk();
    }
}
