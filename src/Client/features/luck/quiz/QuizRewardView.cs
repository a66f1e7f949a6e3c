namespace com.game.module.Quiz;

/// <summary>What a quiz has brought, for a script that would rather show this than the goddess's window.</summary>
public sealed partial class QuizRewardView : WindowView<QuizRewardView>
{
    [Child] private UIWidgetContainer mask;
    [Child("window/body/Award/item")] private ItemContainer item;
    [Child("window/body/Award/itemName")] private Label itemName;
    [Child("window/body/RemainTime/Value")] private Label value;

    private QuizQuizResultMsg_46_3 rewardMsg = new();

    public override string url => "UI/Quiz/QuizRewardView.assetbundle";

    public void OpenView(QuizQuizResultMsg_46_3 message)
    {
        rewardMsg = message;
        OpenView();
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        item.Show(GoodsConst.GOLD_GOODS_ID, rewardMsg.gold);
        itemName.Text = item.ItemVo?.name ?? "";
        value.Text = $"{rewardMsg.bingoNum}/{QuizMode.TOTAL} ({rewardMsg.bingoNum * 100 / QuizMode.TOTAL}%)";
    }
}
