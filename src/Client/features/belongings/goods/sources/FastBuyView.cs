/*
 * Asks for a count of one item and hands it to the caller's callback. Open stores the offer and
 * opens the window, HandleAfterOpenView draws it, and the stepper's Changed keeps count and total
 * up to date. Both the buy button and the end of the countdown lead to onBuy, which closes the
 * window and then calls back. Setting IsAutoBuy starts or stops that countdown.
 */
namespace com.game.module.Goods;

/// <summary>Takes the number that the player wants to buy.</summary>
public delegate void BuyCallBack(ushort count);

/// <summary>How many of one item? The purchase itself is the caller's. It can say yes by itself, unless the player touches the count.</summary>
public sealed partial class FastBuyView : BaseView<FastBuyView>
{
    private const int AutoBuySeconds = 5;

    [Child("window/item")] private ItemContainer item;
    [Child("window/name")] private Label labelName;
    [Child("window/hav")] private Label labelHave;
    [Child("window/desc")] private Label labelDesc;
    [Child("window/need/value")] private Label labelNeed;
    [Child("window/need/icon")] private Sprite iconNeed;
    [Child("window/price/value")] private Label labelPrice;
    [Child("window/price/icon")] private Sprite iconPrice;
    [Child("window/num")] private CountStepper stepper;
    [Child("window/num/input")] private Label labelInput;
    [Child("window/btn_buy")] private Button btn_buy;
    [Child("window/btn_buy/label")] private Label labelAutoBuy;
    [Child("window/btn_close")] private Button btn_close;

    private uint goodsId, price;
    private ushort count;
    private byte autoBuyCount;
    private StoreShopConst.MoneyType priceType;
    private BuyCallBack? buyCallBack;

    public override string url => "UI/FastBuy/FastBuyView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_FAST_BUY;

    /// <summary>
    /// The lower bound is 1 while something can be bought, and 0 when count is 0; onBuy then calls
    /// nobody.
    /// </summary>
    public ushort buyNum { get => (ushort)stepper.Value; set => stepper.Set(value, count, min: Math.Min(1, (int)count)); }

    public bool IsAutoBuy
    {
        get;
        set
        {
            field = value;
            // Any running countdown is stopped first, so setting true twice does not leave two of
            // them, and setting false is enough to cancel.
            WhileOpen.Stop(labelAutoBuy);
            labelAutoBuy.Text = Word("FastBuyView_200");
            if (value) WhileOpen.CountDown(labelAutoBuy, Deadline.In(AutoBuySeconds, ClockKind.Game), static left => Word("FastBuyView_100", left), onBuy);
        }
    }

    /// <param name="count">The most that can be bought.</param>
    /// <param name="autoBuyCount">So many are bought after a few seconds; 0 waits for the player.</param>
    public void Open(uint goodsId, uint count, uint price, StoreShopConst.MoneyType type, BuyCallBack? buyCallBack, byte autoBuyCount = 0)
    {
        this.goodsId = goodsId;
        // Capped before the cast, which would otherwise wrap: 70,000 becomes 65,535 and not 4,464.
        this.count = (ushort)Math.Min(count, ushort.MaxValue);
        this.price = price;
        priceType = type;
        this.buyCallBack = buyCallBack;
        this.autoBuyCount = autoBuyCount;
        // The base method is called because the override below does nothing. The fields must be
        // set by now, since HandleAfterOpenView reads them.
        base.OpenView();
    }

    /// <summary>It opens only with something to sell.</summary>
    public override void OpenView() { }

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        btn_buy.onClick = _ => onBuy();
        // A press ends the countdown by itself, whether or not it changes the number. A button
        // that the stepper lacks is skipped.
        foreach (var button in (ReadOnlySpan<UIWidgetContainer?>)[stepper.Minus, stepper.Plus, stepper.PlusTen])
            button?.clickDelegate = () => IsAutoBuy = false;
        stepper.Changed = chosen =>
        {
            labelInput.Text = $"{chosen}/{count}";
            // Multiplied as long: 100,000 times 50,000 is 5,000,000,000, too much for 32 bits.
            labelNeed.Text = $"{(long)price * chosen}";
            IsAutoBuy = false;
        };
    }

    protected override void HandleAfterOpenView()
    {
        var data = BaseDataMgr.instance;
        // The count goes before IsAutoBuy, because Changed switches the countdown off and would
        // cancel one just started. An autoBuyCount of 0 still passes through the stepper's lower
        // bound.
        buyNum = autoBuyCount;
        IsAutoBuy = autoBuyCount != 0;
        item.Show(goodsId);
        labelName.Text = GoodsNames.Coloured(goodsId);
        // Goods are looked up first, then equipment; an id in neither table leaves the text empty.
        labelDesc.Text = data.getGoodsVo(goodsId)?.desc ?? data.getEquipVo(goodsId)?.desc ?? "";
        labelPrice.Text = $"{price}";
        iconPrice.SpriteName = iconNeed.SpriteName = StoreShopConst.getMoneyIconByMoneyType(priceType);
    }

    protected override void Fill() =>
        labelHave.Text = ColorConst.Color4Text(Word("MallPuyView_100")) + ColorConst.GreenText($"{GoodsMode.Instance.getGoodsCountInBag(goodsId)}")
            + ColorConst.Color4Text(Word("MallPuyView_200"));

    private void onBuy()
    {
        // Stops the countdown first, so that a click on the button is not followed by a second
        // purchase when the time runs out.
        IsAutoBuy = false;
        CloseView();
        if (buyNum > 0) buyCallBack?.Invoke(buyNum);
    }
}
