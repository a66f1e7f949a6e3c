namespace com.game.module.Goods;

/// <summary>Sells some of a stack for the price of its kind.</summary>
public sealed partial class GoodsSellView : BaseView<GoodsSellView>
{
    [Child] private Button btn_sell;
    [Child("background/background")] private Button outside;
    [Child("background/lblGoodsName")] private Label lblGoodsName;
    [Child("background/lblGoodsCount")] private Label lblGoodsCount;
    [Child("background/price/lblPrice")] private Label lblPrice;
    [Child("background/lblSellTotal")] private Label lblSellTotal;
    [Child("background/sprite_icon")] private ItemContainer icon;
    [Child("sell_count")] private CountStepper stepper;
    [Child("sell_count/Label")] private Label lblCount;

    private PGoods? goods;

    public override string url => "UI/Bag/GoodsSellView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public ushort currentSellCount => (ushort)stepper.Value;

    /// <summary>The stack may have changed since it was chosen.</summary>
    private int Owned => GoodsMode.Instance.GetPGoodsById(goods?.id ?? 0)?.count ?? 0;

    private int Price => BaseDataMgr.instance.getGoodsVo(goods?.goodsId ?? 0)?.price ?? 0;

    public void OpenView(PGoods? goods)
    {
        this.goods = goods;
        base.OpenView();
    }

    /// <summary>For the stack that is chosen in the bag.</summary>
    public override void OpenView() => OpenView(GoodsView.Existing?.currentGoods);

    public void updateSellCount()
    {
        if (gameObject != null)
        {
            lblCount.Text = $"{currentSellCount}/{Owned}";
            lblSellTotal.Text = $"{(long)Price * currentSellCount}";
        }
    }

    protected override void Init()
    {
        outside.onClick = _ => CloseView();
        btn_sell.onClick = _ => Sell();
        stepper.Changed = _ => updateSellCount();
    }

    protected override void HandleAfterOpenView()
    {
        if (goods == null) return;
        lblGoodsName.Text = GoodsNames.Plain(goods.goodsId);
        lblPrice.Text = $"{Price}";
        icon.Show(goods);
    }

    protected override void Fill()
    {
        if (Owned == 0) CloseView();
        lblGoodsCount.Text = Word("GoodsSellView_100") + ColorConst.GreenHighText($"{Owned}") + Word("GoodsSellView_200");
        stepper.Set(currentSellCount, Owned);
    }

    private void Sell()
    {
        if (goods == null) return;
        SendOnce(Module_5.write_5_5(goods.id, currentSellCount));
        CloseView();
    }
}
