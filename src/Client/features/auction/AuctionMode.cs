namespace com.game.module.Auction;

[Unbuilt]
public sealed partial class AuctionMode : BaseMode<AuctionMode>
{
    public enum Opr { On }
}
