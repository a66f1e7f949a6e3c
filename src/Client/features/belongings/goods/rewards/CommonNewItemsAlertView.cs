namespace com.game.module.Goods;

/// <summary>
/// Shows what the player has just been given, eight things a page. Say <see cref="Show"/>; or add rewards one by one, choose how they are
/// presented, and end the batch with <see cref="addComplete"/>.
/// </summary>
public sealed partial class CommonNewItemsAlertView : BaseView<CommonNewItemsAlertView>
{
    public const int UsualSeconds = 3;

    /// <summary>The next showing says that this came of a task for two.</summary>
    [OfPlayer] public static bool islovetask;

    /// <summary>Run once, after the alert has closed.</summary>
    public Action? CallBack;

    /// <summary>Seconds until the page turns by itself; 0 waits for a tap.</summary>
    public uint CountDown;

    /// <summary>A second clock for scripts: with both above 0, the alert closes so many seconds after a batch is complete.</summary>
    public int autoCloseS, closeTime;

    private Action? guideCallBack;
    private string _strTitle = "", desc = "";
    private bool isShowEffect = true;

    public override string url => "UI/CommonNewItemsAlert/CommonNewItemsAlertView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;
    public override bool isDestroy => true;

    /// <summary>Behind a question it waits, and must not hold up the hero meanwhile.</summary>
    public override ViewTraits traits => Questions.Current != null ? ViewTraits.LeavesKeys : ViewTraits.None;

    public bool ShowAfterTrumpEffect { get => Batches.WaitsForShowcase; set => Batches.WaitsForShowcase = value; }

    private static RewardBatches Batches => RewardBatches.Instance;

    /// <summary>One whole batch.</summary>
    public void Show(IEnumerable<PGoodsSimple> rewards)
    {
        addPKeyValueList(rewards);
        addComplete(UsualSeconds);
    }

    public void addOneGoods(uint tgoodsId, uint tcount, byte tbind = 0, int keyId = 0) => Batches.Add(Rewards.One(tgoodsId, tcount, tbind), keyId);

    /// <param name="sv">Pairs of item id and count.</param>
    public void addAllGoods(uint[][] sv, byte tbind = 0) => addPKeyValueList(sv.Select(pair => Rewards.One(pair[0], pair[1], tbind)));

    public void setGoodsList(List<ItemContainer> goodsList) =>
        addPKeyValueList(goodsList.Select(static slot => Rewards.One(slot.GoodsId, slot.itemCount(), slot.isBind)));

    public void addPKeyValueList(IEnumerable<PGoodsSimple> goods)
    {
        foreach (var reward in goods) Batches.Add(reward);
    }

    /// <summary>Ends the batch. It is shown now, or after those before it, or after the showcase of a treasure in it.</summary>
    public void addComplete(int autoCloseS = UsualSeconds)
    {
        CountDown = (uint)autoCloseS;
        if (this.autoCloseS > 0) ChangeTime();
        var hasNewTreasure = Batches.Complete(_strTitle, desc);
        _strTitle = desc = "";
        if (hasNewTreasure && GoodsControl.ShowsNewPets || CommonGetTreasureView.Existing is { IsOpened: true }) ShowAfterTrumpEffect = true;
        else OpenView();
    }

    public void setTitle(string title) => _strTitle = title;

    public void SetDesc(string text) => desc = text;

    public void SetCountDownClose(uint second) => CountDown = second;

    /// <summary>Whether sparks fly round the usual title.</summary>
    public void ShowEffect(bool value) => isShowEffect = value;

    public void AddGuideCallBack(Action? callBack) => guideCallBack = callBack;

    public void resetGoods() => Batches.Drop();

    public override void OpenView()
    {
        if (MapMode.IsChangingScene) resetGoods();
        else if (!IsOpened && Batches.HasPage) base.OpenView();
    }

    public override void CloseView()
    {
        autoStepHandler?.Cancel();
        secondCount?.Cancel();
        base.CloseView();
        var closed = CallBack;
        CallBack = null;
        closed?.Invoke();
    }

    protected override void HandleBeforeCloseView()
    {
        var guide = guideCallBack;
        guideCallBack = null;
        guide?.Invoke();
        resetGoods();
        if (GoodsTipsView.Existing is { IsOpened: true } tip) tip.CloseView();
    }
}
