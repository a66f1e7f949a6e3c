namespace com.game.module.Tips;

/// <summary>Offers to use what has just come into the bag, one item after the other. Left alone, it goes away.</summary>
public sealed partial class GoodsMindUseView : BaseView<GoodsMindUseView>, ICard
{
    private const float Patience = 10;

    [Child("item")] private ItemContainer ic;
    [Child("btn_use")] private Button btnUse;
    [Child] private Button btn_close;
    [Child("name")] private Label txtGoodsName;
    [Child("check")] private Toggle checkBox;

    private UseOffer offer;
    private double closeTime;

    /// <summary>What is still to be offered.</summary>
    public List<PGoods> pgoods = [];

    /// <summary>Whether the box was ticked when the last offer went.</summary>
    [OfPlayer] public static bool defultCkbValue { get; private set; }

    public override string url => "UI/Tips/GoodsMindUseView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override bool IsCloseCantrol => false;

    public void OpenView(PGoods pgoods)
    {
        if (UseOffer.Of(pgoods) is not { } made) return;
        offer = made;
        OpenView();
    }

    public void OpenListView()
    {
        var first = pgoods[0];
        pgoods.RemoveAt(0);
        OpenView(first);
    }

    /// <summary>On to the next item, if there is one.</summary>
    public void OnCloseClick()
    {
        if (pgoods.Count == 0) CloseView(); else OpenListView();
    }

    protected override void Init()
    {
        btn_close.onClick = _ => OnCloseClick();
        btnUse.onClick = _ => OnGoodsClick();
    }

    protected override void HandleAfterOpenView() => ShowBetterEquip();

    public override void RegisterUpdateHandler() => GoodsMode.Instance.dataUpdated += DataUpdated;

    public override void CancelUpdateHandler() => GoodsMode.Instance.dataUpdated -= DataUpdated;

    public override void DataUpdated(object sender, int code)
    {
        if (code == GoodsMode.UPDATE_GOODS) ShowBetterEquip();
    }

    public override void Update()
    {
        if (Clock.Time > closeTime) CloseView();
    }

    protected override void HandleBeforeCloseView()
    {
        defultCkbValue = checkBox.Value;
        pgoods.Clear();
    }

    private void ShowBetterEquip()
    {
        var goods = offer.Goods;
        btnUse.isEnabled = offer.CanBeUsed;
        closeTime = Clock.Time + Patience;
        ic.setGoods(goods.goodsId, goods.id, true, 0);
        if (GoodsConst.IsEquip(goods.goodsId) && goods.equip is [var piece, ..]) ic.SetElement(piece.elemType);
        ic.updateGoodsSprite(true);
        txtGoodsName.Text = ColorUtils.GetEquipColor(offer.Item.color, offer.Item.name);
    }
}
