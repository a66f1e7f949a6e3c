/*
 * Fills a fixed set of slots with goods ids, taken from the grade's reward list or its last draw.
 * ShowWindow must store the grade and the type before it opens the view, because
 * HandleAfterOpenView picks the list by them.
 */
namespace com.game.module.StarLottery;

/// <summary>Five pages of prizes: all that a grade holds, or what the last draw gave.</summary>
public sealed partial class LotteryRewardView : LotteryWindow<LotteryRewardView>
{
    [Child("center/title")] private Label title;
    [Child("center/container/oncenter")] private CenterOnChild pages;
    [Child("center/fanye")] private PageIndex pageIndex;

    private ItemContainer[] itemList = [];
    private uint lotteryId = 1;
    private RewardType rewardType;

    public void ShowWindow(uint id, RewardType type)
    {
        lotteryId = id;
        rewardType = type;
        OpenView();
    }

    protected override void Init()
    {
        base.Init();
        // Slots on inactive pages are included, or their prizes would have no place.
        itemList = [.. pages.Object.GetAllBelow<ItemContainer>(includeInactive: true)];
        pageIndex.RegisterOnCenter(pages);
        pageIndex.InitPage(1, pages.Object.Children.Count);
    }

    protected override void HandleAfterOpenView()
    {
        var (grade, isPreview) = (Mode.LotteryData[lotteryId], rewardType == RewardType.RewardPreview);
        var prizes = isPreview ? grade.RewardList.ConvertAll(static reward => (uint)reward.RewardId) : grade.CurRewardList;
        title.Text = Word(isPreview ? "LotteryView.RewardPreview" : "LotteryView.GetReward");
        // Slots past the end of the list are cleared, so a short draw leaves nothing from a longer
        // preview.
        foreach (var (i, slot) in itemList.Index())
            if (i < prizes.Count) slot.Show(prizes[i]);
            else slot.Clear();
    }
}
