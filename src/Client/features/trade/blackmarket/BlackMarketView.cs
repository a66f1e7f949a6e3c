using static com.game.module.BlackMarket.BlackMarketMode;

namespace com.game.module.BlackMarket;

/// <summary>The black market takes the place of the bag, and gives way to it again.</summary>
public sealed partial class BlackMarketView : WindowView<BlackMarketView>
{
    [Child("window/btn_close")] private Button btn_close;
    [Child("window/bottom/btn_refresh")] private Button btnRefresh;
    [Child("window/part1/ScrollView/Grid")] private RowList grid;
    [Child("window/bottom/time")] private Label txtTime;
    [Child("window/bottom/moneyValue")] private Label txtCoinOwn;
    [Child("window/bottom/cost/item/num")] private Label txtItemCount;
    [Child("window/bottom/cost/item/icon")] private Sprite itemIcon;
    [Child("window/bottom/cost/txt")] private Label txtCost;

    public override string url => "UI/BlackMarket/BlackMarketView.assetbundle";
    public override bool IsShowMoney => true;

    private static BlackMarketMode Mode => BlackMarketMode.Instance;
    private static BlackMarketControl Control => BlackMarketControl.Instance;
    private static int RefreshItems => GoodsMode.Instance.getGoodsCountInBag(GoodsConst.BLACK_REFRESH_ID);

    /// <summary>Only asks; the panel opens when the offer has come.</summary>
    public void Show()
    {
        Control.request1(false);
        Control.request2();
    }

    /// <summary>Lets a guide go on that waits for the next offer, once that is on show, and tells whether one did.</summary>
    public bool TellGuide()
    {
        var waiting = updateCallback;
        updateCallback = null;
        waiting?.Invoke();
        return waiting != null;
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, () =>
    {
        UpdateGrid();
        TellGuide();
    }, UPDATE_CODE_2, UPDATE_CODE_3);

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        btnRefresh.onClick = _ =>
            WhileOpen.Renew(btnRefresh, static () => Control.request4(RefreshItems > 0 ? BlackMarketControl.WithItem : BlackMarketControl.WithDiamonds));
        itemIcon.SetItemIcon(BaseDataMgr.instance.getGoodsVo(GoodsConst.BLACK_REFRESH_ID)!.icon);
    }

    /// <summary>It opens with the offer, and asks only for what becomes of that.</summary>
    protected override void AskServer()
    {
        if (grid.Count > 0) Control.request2();
    }

    protected override void HandleAfterOpenView() => GoodsView.Existing?.CloseView();

    /// <summary>The prices are coloured by what the coins reach for.</summary>
    protected override void Fill()
    {
        txtCoinOwn.Text = $"{Mode.coin}";
        txtTime.Text = Word("BlackMarketView_300") + TimeUtil.GetTimeHhmmss(Mode.nextTimeRe);
        UpdateGrid();
        updateRefreshInfo();
    }

    protected override void HandleBeforeCloseView()
    {
        if (!Turns.IsBetweenMaps) GoodsView.Instance.OpenView(GoodsMode.BagCategory.Item);
    }

    [Guide(UIGuideConst.UI_MLACK_MARKET)]
    private static void Lead() => Instance.Show();

    private void OnShopItemClick(PBlackMarket slot)
    {
        if (!slot.canBuy) return;
        var question = Word(GoodsConst.IsEquip(slot.goodsId) ? "BlackMarketView_400" : "BlackMarketView_500", $"{GoodsNames.Coloured(slot.goodsId)} x{slot.num}");
        WhileOpen.Ask(question, () => Control.request3(slot.pos))
            .While(() => Mode.posInfo.Exists(now => now.canBuy && (now.pos, now.goodsId, now.num, now.price) == (slot.pos, slot.goodsId, slot.num, slot.price)));
    }

    private void UpdateGrid()
    {
        grid.Show(Mode.posInfo, (row, slot) =>
        {
            row.Get<ItemContainer>("item").equipTipsModeClick = false;
            row.ShowGoods(slot.goodsId, $" x{slot.num}", isSoldOut: !slot.canBuy);
            row.Text("price", slot.price);
            row.Get<Label>("price").Color = Mode.coin >= slot.price ? ColorConst.GREEN_COLOR : ColorConst.RED_COLOR;
            row.OnClick(() => OnShopItemClick(slot));
        });
        guideButton = grid.Count > 0 ? grid[0].Get<Button>("") : null;
    }

    private void updateRefreshInfo()
    {
        var prices = BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.BlackMartketRefresh)!.diam;
        txtItemCount.Text = $"{RefreshItems}";
        txtCost.Text = RefreshItems > 0
            ? Word("BlackMarketView_100", GoodsNames.Plain(GoodsConst.BLACK_REFRESH_ID), RefreshItems)
            : Word("BlackMarketView_200", prices[Math.Min(Mode.diamRefreshCount, prices.Length - 1)], Mode.diamRefreshCount, Mode.diamRefreshCountMax);
    }
}
