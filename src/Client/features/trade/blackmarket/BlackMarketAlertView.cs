namespace com.game.module.BlackMarket;

/// <summary>A purchase with a count, for scripts, which give it a copy of its template. The count only tells a sum: a slot is bought whole.</summary>
public sealed class BlackMarketAlertView : Singleton<BlackMarketAlertView>
{
    public const string Template = "UI/BlackMarket/BlackMarketAlertView.assetbundle";

    private SceneObject gameObject = null!;
    private CountStepper stepper = null!;
    private PBlackMarket shopItemVo = new();

    public bool isOpen { get; private set; }

    public int BuyNum { get => stepper.Value; set => stepper.Set(value, max: shopItemVo.num != 0 ? shopItemVo.num : int.MaxValue); }

    public void Init(SceneObject root)
    {
        gameObject = root;
        stepper = root.Get<CountStepper>("window/num")!;
        root.SetActive(false);
        root.Get<Button>("window/btn_close")!.onClick = _ => closeView();
        root.Get<Button>("window/btn_buy")!.onClick = _ => comfirmOnClick();
        stepper.Changed = count =>
        {
            LabelAt("num/input").Text = shopItemVo.num != 0 ? $"{count}/{shopItemVo.num}" : $"{count}";
            LabelAt("need/value").Text = $"{(long)count * shopItemVo.price}";
        };
    }

    public void setCurrentGoods(PBlackMarket entry)
    {
        shopItemVo = entry;
        isOpen = true;
        gameObject.SetActive(true);
        gameObject.SetLayer(Layers.TopUI);
        setCurrentGoodsInfo();
        BuyNum = 1;
    }

    public void setCurrentGoodsInfo()
    {
        var (goodsId, price) = (shopItemVo.goodsId, LabelAt("price/value"));
        gameObject.Get<ItemContainer>("window/item")!.Show(goodsId);
        LabelAt("name").Text = GoodsNames.Coloured(goodsId);
        LabelAt("desc").Text = StoreCounter.DescriptionOf(goodsId);
        price.Text = $"{shopItemVo.price}";
        price.Color = BlackMarketMode.Instance.coin >= shopItemVo.price ? ColorConst.GREEN_COLOR : ColorConst.RED_COLOR;
        LabelAt("hav").Text = Word("StoreShopAlertView.own") + GoodsMode.Instance.getGoodsCountInBag(goodsId) + Word("StoreShopAlertView.piece");
    }

    public void comfirmOnClick()
    {
        closeView();
        BlackMarketControl.Instance.request3(shopItemVo.pos);
    }

    public void closeView()
    {
        isOpen = false;
        closeAlertAndInputView();
    }

    public void closeAlertAndInputView() => gameObject.SetActive(false);

    private Label LabelAt(string path) => gameObject.Get<Label>("window/" + path)!;
}
