namespace com.game.module.Tips;

/// <summary>Offers to use what has just come into the bag, one item after the other. Left alone, it goes away.</summary>
public sealed partial class GoodsMindUseView : CardView<GoodsMindUseView>
{
    [Child("item")] private ItemContainer ic;
    [Child("btn_use")] private Button btnUse;
    [Child] private Button btn_close;
    [Child("name")] private Label txtGoodsName;
    [Child("check")] private Toggle checkBox;

    private UseOffer offer;

    /// <summary>What is still to be offered.</summary>
    public List<PGoods> pgoods = [];

    /// <summary>The player has asked not to be reminded until the game is started again.</summary>
    [OfPlayer] public static bool defultCkbValue { get; private set; }

    public override string url => "UI/Tips/GoodsMindUseView.assetbundle";
    public override bool IsCloseCantrol => false;

    public void OpenView(PGoods pgoods)
    {
        if (defultCkbValue || UseOffer.Of(pgoods) is not { } made) return;
        if (!IsOpened && Turns.Holds(OfferNext))
        {
            this.pgoods.Add(pgoods);
            return;
        }
        offer = made;
        OpenView();
    }

    /// <summary>Offers it now, or after what is on offer already.</summary>
    public void OfferAlso(PGoods goods)
    {
        if (IsOpened) pgoods.Add(goods); else OpenView(goods);
    }

    /// <summary>Offers the first that waits. What is on offer now comes again after the others.</summary>
    public void OpenListView()
    {
        if (IsOpened && offer.InBag > 0 && !pgoods.Exists(waiting => waiting.id == offer.Goods.id)) pgoods.Add(offer.Goods);
        OfferNext();
    }

    /// <summary>Offers these too.</summary>
    public void Offer(IEnumerable<PGoods> goods)
    {
        pgoods.AddRange([.. goods.ExceptBy(pgoods.Select(static waiting => waiting.id), static one => one.id)]);
        if (pgoods.Count > 0) OpenListView();
    }

    /// <summary>On to the next item, if there is one.</summary>
    public void OnCloseClick()
    {
        if (checkBox.Value) CloseView(); else OfferNext();
    }

    /// <summary>What has waited for its turn may be used up by now.</summary>
    private void OfferNext()
    {
        pgoods.RemoveAll(static waiting => GoodsMode.Instance.GetPGoodsById(waiting.id) == null);
        if (pgoods.Count == 0 && IsOpened) CloseView();
        if (pgoods.Count == 0 || !IsOpened && Turns.Holds(OfferNext)) return;
        var first = pgoods[0];
        pgoods.RemoveAt(0);
        OpenView(first);
    }

    /// <summary>A treasure map may be dug up by the player who has just used another.</summary>
    private void FollowBag()
    {
        if (offer is { Goods.goodsId: DiggerModle.LowMap or DiggerModle.HighMap, InBag: 0 }) OnCloseClick();
        else BePatient();
    }

    protected override void Init()
    {
        btn_close.onClick = _ => OnCloseClick();
        btnUse.onClick = _ => OnGoodsClick();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(GoodsMode.Instance, FollowBag, GoodsMode.UPDATE_GOODS);

    protected override void HandleBeforeCloseView()
    {
        defultCkbValue = checkBox.Value;
        pgoods.Clear();
    }

    protected override void Fill()
    {
        var goods = offer.Goods;
        btnUse.isEnabled = offer.CanBeUsed;
        ic.setGoods(goods.goodsId, goods.id);
        if (GoodsConst.IsEquip(goods.goodsId) && goods.equip is [var piece, ..]) ic.SetElement(piece.elemType);
        ic.updateGoodsSprite();
        txtGoodsName.Text = ColorUtils.GetEquipColor(offer.Item.color, offer.Item.name);
    }
}
