namespace Lanternvale.Roads;

/// <summary>For the roads on which money is paid.</summary>
public abstract class PayingRoad : Road
{
    /// <summary>Buys a price of the open recharge window.</summary>
    protected void Pay(int price)
    {
        Click($"0_{price}");
        Agree(price);
        Confirm("diamonds have arrived");
    }

    /// <summary>Says yes to a price that has been pressed, in whichever panel.</summary>
    protected void Agree(int price) => Confirm($" for {price} coins? Coins are only pretend");

    /// <summary>The same, and leaves the window.</summary>
    protected void PayAndLeave(int price)
    {
        Pay(price);
        GoodsLimitsShopMode.Instance.canShow = ActivityMode.Instance.firsthundredGift = false; // they would open next
        Click("MallView/btn_close");
        Closed<MallMainView>();
    }

    /// <summary>Sees what has been given, and waits until it has gone.</summary>
    protected void Receive()
    {
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 20);
    }

    /// <summary>A pet or an elf has come with it, and is shown first.</summary>
    protected void Admire() => Opened<CommonGetTreasureView>().CloseView();
}
