namespace com.game.module.Goods;

/// <summary>The bag holds purses of gold or diamonds: empty them all at once?</summary>
public sealed partial class AutoUseMoneyItem : WindowView<AutoUseMoneyItem>
{
    private const int OfGold = 2, OfDiamonds = 4;

    [Child("window/gold/label")] private Label txtGold;
    [Child("window/diam/label")] private Label txtDiam;
    [Child("window/btn_close")] private Button btnClose;
    [Child("window/btn_OK")] private Button btnOk;
    [Child("window/scrollView/grid")] private RowList grid;

    private List<PGoods> items = [];

    public override string url => "UI/Bag/AutoUseMoneyItemView.assetbundle";

    public static bool IsMoney(PGoods consumable) => VoUtils.GetGoodsSubType(consumable) is OfGold or OfDiamonds;

    public void OpenView(List<PGoods> items)
    {
        this.items = items;
        OpenView();
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        btnOk.onClick = _ => UseAll();
    }

    protected override void HandleAfterOpenView()
    {
        grid.Show(items, static (row, goods) => row.Get<ItemContainer>("").Show(goods));
        grid.ScrollToStartIfNew();
        txtGold.Text = $"{Total(OfGold)}";
        txtDiam.Text = $"{Total(OfDiamonds)}";
    }

    private long Total(int kind) => items.Sum(goods =>
        BaseDataMgr.instance.getGoodsVo(goods.goodsId) is { } row && row.subtype == kind ? long.Parse(row.value) * goods.count : 0);

    private void UseAll()
    {
        foreach (var goods in items) GoodsControl.Instance.UseGoodsMany(goods.id, goods.count);
        CloseView();
    }
}
