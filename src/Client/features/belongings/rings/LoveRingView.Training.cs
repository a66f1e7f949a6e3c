namespace com.game.module.Rings;

// Training, a step at a time or automatically. Automatic steps follow each other at the pace of the server's replies.
public sealed partial class LoveRingView
{
    private bool autoTrain;

    private uint Stone => currentRingVo.cost[0];
    private uint StonesNeeded => currentRingVo.cost[1];
    private int StonesHeld => GoodsMode.Instance.getGoodsCountInBag(Stone);
    private bool LacksStones => StonesHeld < StonesNeeded;
    private bool IsFull => Mode.CheckRingStrengthFull(currentPGoods, chosen?.Row);

    public void TrainOnClick(SceneObject? obj)
    {
        autoTrain = false;
        if (!LacksStones) SendStep(buysMissing: false);
        else if (!tog_autoBuy.Value || MallMode.Instance.OfferOf(Stone) == null) GoodsGuideToGetView.Instance.OpenTheView(Stone);
        else MallMode.Instance.ShowAutoBuyView(Stone, ConfirmCommands.RingAdvancde, true, () => SendStep(buysMissing: true));
    }

    /// <param name="obj">The button; none when the last step's reply calls for the next.</param>
    public void AutoTrainOnClick(SceneObject? obj)
    {
        var isStuck = LacksStones && !tog_autoBuy.Value;
        if (isStuck && obj != null) GoodsGuideToGetView.Instance.OpenTheView(Stone);
        autoTrain = !isStuck && !IsFull;
        UpdateButton();
        if (!autoTrain) return;
        if (LacksStones) ShowAutoBuyView(Stone, ConfirmCommands.RingAdvancde, true, () => SendStep(buysMissing: true), () => OnStopClick(null));
        else SendStep(buysMissing: true);
    }

    public void OnStopClick(SceneObject? obj)
    {
        autoTrain = false;
        UpdateButton();
    }

    public void UpdateButton()
    {
        var canTrain = currentPGoods != null && !IsFull;
        btn_stop.Object.SetActive(canTrain && autoTrain);
        btn_train.Object.SetActive(canTrain && !autoTrain);
        btn_autoTrain.Object.SetActive(canTrain && !autoTrain);
        btn_get.Object.SetActive(currentPGoods == null);
        lab_max.Object.SetActive(IsFull);
    }

    /// <summary>Asks for a whole run. What the mall does not sell counts as declined, and its other sources are shown.</summary>
    public void ShowAutoBuyView(uint itemId, string confirmCommand, bool useBindDiamond, ClickCallback okFun, ClickCallback? cancelFun)
    {
        if (MallMode.Instance.AskForRun(itemId, confirmCommand, okFun, cancelFun)) return;
        cancelFun?.Invoke();
        GoodsGuideToGetView.Instance.OpenTheView(itemId);
    }

    private void SendStep(bool buysMissing)
    {
        if (currentPGoods != null) MarryRingControl.Instance.sendStrength(currentPGoods.id, buysMissing ? (byte)1 : (byte)0);
    }
}
