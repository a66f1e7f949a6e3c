using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>The purchase of one good of a store. It belongs to the window that set it up last.</summary>
public sealed class StoreShopAlertView : Singleton<StoreShopAlertView>
{
    private SceneObject? panel;
    private QuantityPicker? quantity;
    private PShopItem shopItemVo;
    private ushort left;
    private byte pos;

    public bool isOpen => panel is { IsDestroyed: false, ActiveSelf: true };

    public int BuyNum { get => quantity?.Value ?? 0; set => quantity?.Value = value; }

    private ulong Total => (ulong)shopItemVo.price * (ulong)Math.Max(BuyNum, 1);

    public void Init(SceneObject obj)
    {
        obj.SetActive(false);
        if (panel == obj) return;
        closeView(); // left open in the other window, its button would buy this one's goods
        panel = obj;
        quantity = new(obj, () => Write("price/value", $"{Total}"));
        obj.Get<Button>("btn_close")!.onClick = _ => closeView();
        obj.Get<Button>("btn_buy")!.onClick = _ => comfirmOnClick();
    }

    /// <summary>Another store's window may lie over this one, or have done so, and have taken the panel for itself.</summary>
    public void Offer(StoreType store, SceneObject panel, int slot, PShopItem good)
    {
        StoreMode.Instance.shopType = store;
        if (this.panel != panel) Init(panel);
        setCurrentGoods((byte)slot, good);
    }

    /// <summary>Keeps what is shown true. The player's count stays as long as the store has as many left.</summary>
    public void Follow(PShopItem good)
    {
        if (!isOpen) return;
        if (good != shopItemVo || good.count != left) setCurrentGoods(pos, good);
        else Write("count", MallPuyView.Owned(good.goodsId));
    }

    /// <summary>For scripts, which hand over the rows; they follow from the good.</summary>
    public void setCurrentGoods(byte pos, PShopItem shopVo, SysItemVo? itemVo, SysEquipVo? equipVo, ulong ownMoney) => setCurrentGoods(pos, shopVo);

    public void setCurrentGoods(byte pos, PShopItem shopVo)
    {
        this.pos = pos;
        shopItemVo = shopVo;
        left = shopVo.count;
        panel!.SetActive(true);
        panel.Get<Button>("btn_buy")!.isEnabled = shopVo.count != 0;
        quantity!.Begin(shopVo.count);
        panel.Get<ItemContainer>("item")!.Show(shopVo.goodsId, shopVo.num);
        Write("name", GoodsNames.Coloured(shopVo.goodsId));
        Write("des", StoreCounter.DescriptionOf(shopVo.goodsId));
        Write("count", MallPuyView.Owned(shopVo.goodsId));
        panel.Get<Sprite>("price/icon")!.SpriteName = getMoneyIconByMoneyType((MoneyType)shopVo.priceType);
    }

    public void comfirmOnClick()
    {
        if (shopItemVo.priceType == (byte)MoneyType.Gold && !GoodsConst.isGoldEnough(Total, null)) return;
        if (StoreShopView.Existing is { IsOpened: true } window)
        {
            window.goodsid = shopItemVo.goodsId;
            window.isClickBuy = true;
        }
        StoreControl.Instance.BuyGoods(StoreMode.Instance.shopType, pos, shopItemVo.goodsId, BuyNum);
    }

    public void closeView()
    {
        if (isOpen) panel!.SetActive(false);
    }

    public void closeAlertAndInputView()
    {
        panel?.Find("InputNumeView")?.SetActive(false);
        closeView();
    }

    /// <summary>For scripts: a held plus or minus repeats by itself.</summary>
    public void UpdateNum() { }

    private void Write(string path, string text) => panel!.Get<Label>(path)!.Text = text;
}
