namespace com.game.module.Auction;

/// <summary>What the player has sold and bought.</summary>
public sealed partial class AuctionRecordView : BaseView<AuctionRecordView>
{
    [Child] private Button btnClear;
    [Child("recordSell/grid")] private RowList gridSell;
    [Child("recordBuy/grid")] private RowList gridBuy;

    public override string url => "UI/Auction/AuctionRecordView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    protected override void Init()
    {
        btnClear.onClick = _ => WhileOpen.Ask(Word("AuctionRecordView_100"), AuctionControl.Instance.ClearRecord);
    }

    protected override void AskServer() => AuctionControl.Instance.GetAuctionRecord();

    private static void setInfo(ListRow row, PTradeLog record)
    {
        row.Stripe();
        row.Text("name", record.name);
        row.Text("price", record.price);
        row.Text("time", TimeUtil.GetTimeYyyymmdd3(record.time));
    }

    protected override void Fill()
    {
        gridBuy.Show(AuctionMode.Instance.listRecordBuy, setInfo);
        gridSell.Show(AuctionMode.Instance.listRecordSell, setInfo);
    }
}
