using static com.game.module.Auction.AuctionMode;

namespace com.game.module.Auction;

/// <summary>Names the price of goods that are put up, or takes an offer off sale. The lowest price allowed is proposed, or what was asked before.</summary>
public sealed partial class AuctionSellView : BaseView<AuctionSellView>
{
    [Child] private Button btnOK, btnCancel, rule;
    [Child] private ItemContainer item;
    [Child] private Label name, count, priceMin, priceMax, priceAverage, priceStall;
    [Child("btnOK/label")] private Label labelOK;
    [Child("btnCancel/label")] private Label labelCancel;
    [Child("priceSell")] private TextInput inputPSell;

    private uint goodsId, id, price;
    private Opr opr;

    /// <summary>What the market says of such goods, once it has answered.</summary>
    private SellVo? market;

    public override string url => "UI/Auction/AuctionSellView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    private uint LowestPrice => market?.priceLimit ?? 0;
    private static AuctionControl Control => AuctionControl.Instance;

    /// <param name="id">Of the stack in the bag, or of the offer.</param>
    /// <param name="price">The offer's price so far; 0 for goods in the bag.</param>
    public void Open(uint goodsId, uint id, Opr opr, uint price)
    {
        this.goodsId = goodsId;
        this.id = id;
        this.opr = opr;
        this.price = price;
        market = null;
        base.OpenView();
    }

    /// <summary>It opens only with something to sell.</summary>
    public override void OpenView() { }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(AuctionMode.Instance, DataUpdatedWithParam);

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code != UPDATE_SELL_INFO || param is not SellVo vo) return;
        count.Text = $"{vo.num}";
        priceMin.Text = $"{vo.minPrice}";
        priceMax.Text = $"{vo.maxPrice}";
        priceAverage.Text = $"{vo.avePrice}";
        market = vo;
        inputPSell.Enabled = opr != Opr.Off;
        inputPSell.Text = $"{(opr == Opr.Off ? price : Math.Max(price, vo.priceLimit))}";
        updatePriceStall();
    }

    protected override void Init()
    {
        btnOK.onClick = _ => onBtnOK();
        btnCancel.onClick = _ => onBtnCancel();
        rule.onClick = static _ => Lifetimes.Player.Tell(Word("AuctionSellView_100"));
        inputPSell.OnChange.Add(updatePriceStall);
    }

    protected override void AskServer()
    {
        if (market != null) return; // its price may have been changed by now
        Control.requestPswInfo(null); // the bag leads here without the auction window, which would have asked
        Control.GetSellItemInfo(goodsId);
    }

    protected override void HandleAfterOpenView()
    {
        item.Show(goodsId);
        name.Text = GoodsNames.Coloured(goodsId);
        (labelOK.Text, labelCancel.Text) = opr switch
        {
            Opr.On => (Word("AuctionSellView_200"), Word("AuctionSellView_300")),
            Opr.Off => (Word("AuctionSellView_400"), Word("AuctionSellView_500")),
            _ => (Word("AuctionSellView_600"), Word("AuctionSellView_700")),
        };
    }

    /// <summary>What a place in the stall costs for goods of this price.</summary>
    private void updatePriceStall() => priceStall.Text = uint.TryParse(inputPSell.Text, out var price) ? $"{Math.Min(10L * price + 990, 100_000)}" : "0";

    private void onBtnOK()
    {
        if (opr == Opr.Off) Control.OffStall(id);
        else if (!uint.TryParse(inputPSell.Text, out var price) || price < LowestPrice)
        {
            MessageManager.Show(Word("AuctionSellView_800", LowestPrice));
            return;
        }
        else if (opr == Opr.On) Control.Sell(id, price);
        else if (opr == Opr.OnAgain) Control.OnAgain(id, price);
        CloseView();
    }

    private void onBtnCancel()
    {
        if (opr == Opr.OnAgain) Control.OffStall(id);
        CloseView();
    }
}
