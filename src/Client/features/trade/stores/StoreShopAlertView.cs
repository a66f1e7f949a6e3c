using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>The purchase of one good of a store. It belongs to the window that set it up last.</summary>
public sealed class StoreShopAlertView : Singleton<StoreShopAlertView>
{
    private SceneObject? panel;
    private PShopItem shopItemVo;
    private byte pos;

    public bool isOpen => panel is { IsDestroyed: false, ActiveSelf: true };

    /// <summary>For scripts: one press buys one.</summary>
    public int BuyNum { get => 1; set { } }

    public void Init(SceneObject obj)
    {
        obj.SetActive(false);
        if (panel == obj) return;
        closeView(); // left open in the other window, its button would buy this one's goods
        panel = obj;
        obj.Get<Button>("btn_close")!.onClick = _ => closeView();
        obj.Get<Button>("btn_buy")!.onClick = _ => comfirmOnClick();
    }

    /// <summary>For scripts, which hand over the rows; they follow from the good.</summary>
    public void setCurrentGoods(byte pos, PShopItem shopVo, SysItemVo? itemVo, SysEquipVo? equipVo, ulong ownMoney) => setCurrentGoods(pos, shopVo);

    public void setCurrentGoods(byte pos, PShopItem shopVo)
    {
        (this.pos, shopItemVo) = (pos, shopVo);
        panel!.SetActive(true);
        panel.Get<Button>("btn_buy")!.isEnabled = shopVo.count != 0;
        panel.Get<ItemContainer>("item")!.Show(shopVo.goodsId, shopVo.num);
        Write("name", GoodsNames.Coloured(shopVo.goodsId));
        Write("des", StoreCounter.DescriptionOf(shopVo.goodsId));
        Write("count", MallPuyView.Owned(shopVo.goodsId));
        Write("price/value", $"{shopVo.price}");
        panel.Get<Sprite>("price/icon")!.SpriteName = getMoneyIconByMoneyType((MoneyType)shopVo.priceType);
    }

    public void comfirmOnClick()
    {
        if (shopItemVo.priceType == (byte)MoneyType.Gold && !GoodsConst.isGoldEnough(shopItemVo.price, null)) return;
        if (StoreShopView.Existing is { IsOpened: true } window) (window.goodsid, window.isClickBuy) = (shopItemVo.goodsId, true);
        StoreControl.Instance.BuyGoods(StoreMode.Instance.shopType, pos, shopItemVo.goodsId);
    }

    public void closeView()
    {
        if (isOpen) panel!.SetActive(false);
    }

    public void closeAlertAndInputView() => closeView();

    private void Write(string path, string text) => panel!.Get<Label>(path)!.Text = text;
}
