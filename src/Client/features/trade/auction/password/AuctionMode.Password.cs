namespace com.game.module.Auction;

// The server keeps the trade password. The client knows whether there is one, and what the player typed last.
public sealed partial class AuctionMode
{
    public bool isSetPsw;

    /// <summary>Never stored and never logged.</summary>
    public string? psw;

    /// <summary>Trades go out with <see cref="psw"/> without asking.</summary>
    public bool noMoreTipAuctionPsw;

    /// <summary>The player wants not to be asked again. That counts once a trade has shown the password to be right.</summary>
    public bool noMoreTipAuctionPswTmp;

    /// <summary>What stands in an empty password field.</summary>
    public string defaultPsw => field ??= Word("AuctionMode_100");

    public string pswTip => field ??= Word("AuctionMode_200");

    /// <summary>It was set, changed or removed: what was typed before is of no use any more.</summary>
    public void PasswordChanged(bool isSet)
    {
        isSetPsw = isSet;
        psw = null;
        noMoreTipAuctionPsw = false;
        noMoreTipAuctionPswTmp = false;
    }

    private void Traded(int code)
    {
        DataUpdate(code);
        noMoreTipAuctionPsw |= noMoreTipAuctionPswTmp;
    }
}
