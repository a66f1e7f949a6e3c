/*
 * Shows the grade given to ShowWindow and sends its draws to the mode. Fill decides which draw
 * buttons can be pressed, from the draws and tokens left. When the mode announces new rewards,
 * this view opens the reward window for the same grade.
 */
namespace com.game.module.StarLottery;

/// <summary>One grade: its finest prizes, and one, ten or a hundred draws.</summary>
public sealed partial class LotteryView : LotteryWindow<LotteryView>
{
    private const int Headlines = 3;
    /// <summary>
    /// Indexed by the grade's id. Ids start at 1, so entry 0 only fills the place.
    /// </summary>
    private static readonly string[] Stars = ["", "bai_btn_bai", "lv_btn_lv", "lan_btn_lan", "zi_btn_zi", "huang_btn_huang", "hong_btn_red"];

    [Child("bottom/topright/btn_reward")] private Button btn_reward;
    [Child("bottom/topright/star/background")] private Sprite star;
    [Child("bottom/topright/star/count")] private Label count;
    [Child("bottom/bottomright/lottery_one")] private Button lottery_one;
    [Child("bottom/bottomright/lottery_ten")] private Button lottery_ten;
    [Child("bottom/bottomright/lottery_hundred")] private Button lottery_hundred;

    private uint lotteryId = 1;
    private int starNeeds;

    /// <summary>
    /// Built at each read, because the buttons are bound after construction.
    /// </summary>
    private (Button Button, uint Times)[] Draws => [(lottery_one, 1), (lottery_ten, 10), (lottery_hundred, 100)];

    public void ShowWindow(uint id)
    {
        lotteryId = id;
        // An id without an entry throws here, before the window opens.
        starNeeds = Mode.LotteryData[id].StarNeeds;
        OpenView();
    }

    protected override void Init()
    {
        base.Init();
        btn_reward.onClick = _ => LotteryRewardView.Instance.ShowWindow(lotteryId, RewardType.RewardPreview);
        foreach (var (button, times) in Draws) button.onClick = _ => Mode.StartLottery(lotteryId, times);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, () => LotteryRewardView.Instance.ShowWindow(lotteryId, RewardType.GetReward), LotteryMode.UPDATE_REWARD);
        star.SpriteName = Stars[lotteryId];
        // A grade with fewer than three headline prizes gives goods id 0 for the rest, where plain
        // indexing would throw.
        for (var i = 0; i < Headlines; i++)
            ShowHeadline(FindChild($"bottom/topleft/wp/wp{i + 1}")!, (uint)Mode.LotteryData[lotteryId].HighRewardList.ElementAtOrDefault(i));
    }

    private static void ShowHeadline(SceneObject place, uint goodsId)
    {
        var (slot, row) = (place.Get<ItemContainer>("item")!, BaseDataMgr.instance.Find<SysItemVo>(goodsId));
        if (row == null) slot.Clear();
        else slot.Show(goodsId);
        place.Get<Label>("shuzi")!.Text = row?.name ?? "";
    }

    protected override void Fill()
    {
        count.Text = $"{Mode.GetStarRemain(lotteryId)}";
        // Both limits must hold. If a draw needs 5 tokens, the button for ten needs 10 draws left
        // and 50 tokens.
        foreach (var (button, times) in Draws) button.isEnabled = Mode.GetLotteryRemain(lotteryId) >= times && Mode.GetStarRemain(lotteryId) >= times * starNeeds;
    }
}
