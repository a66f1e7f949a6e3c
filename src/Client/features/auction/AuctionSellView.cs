namespace com.game.module.Auction;

[Unbuilt]
public sealed partial class AuctionSellView : BaseView<AuctionSellView>
{
    public void Open(uint goodsId, uint id, AuctionMode.Opr opr, uint price) { }
}
