namespace com.game.module.Recharge;

// The one way by which anything is bought for real money. None of it needs the panel to be open.
public sealed partial class PayView
{
    private const int GrownUp = 30;

    /// <summary>They pay on their publisher's own pages.</summary>
    private static readonly string[] PayingElsewhere = ["001001", "001003", "001004", "001007", "001008", "001009", "001012", "001013"];

    /// <summary>Their platforms want an order of the game server's.</summary>
    private static readonly string[] OrderedByServer = ["000033", "000021"];

    /// <summary>Handed to the platform; a script may set it.</summary>
    public string PayChannel = "";

    /// <param name="amount">The caller's own number for the purchase; what is charged is <paramref name="money"/>.</param>
    /// <param name="IsTouzi">It buys a plan or a pack, not diamonds.</param>
    public void GoToPay(int amount, int money, string productNum, string productName, bool IsTouzi)
    {
        if (!SDKType.Is(PayingElsewhere)) GoToPay1(amount, money, productNum, productName, IsTouzi);
    }

    public void GoToPay1(int amount, int money, string productNum, string productName, bool IsTouzi)
    {
        if (AppStart.IsDebug())
        {
            MessageManager.ShowError(Word("PayView_1900"));
            return;
        }
        var order = NewOrder(money, productNum, productName, $"{IsTouzi}");
        order.orderId = Guid.NewGuid().ToString("N");
        order.productId = Mall.GetGoodsCode(money);
        order.payMode = MallMainView.currSelectPayMode;
        order.channel = PayChannel;
        Place(order);
    }

    /// <summary>An order without an amount: the platform asks for one.</summary>
    public void TestPay()
    {
        if (AppStart.IsDebug()) MessageManager.ShowError(Word("PayView_1700"));
        else Place(NewOrder(0, "10", Word("PayView_1800"), "false"));
    }

    public void SaveLogFile(string text)
    {
        try { Files.Append("log.txt", text); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning(Word("PayView_2400") + error.Message); }
    }

    private static SDKPayData NewOrder(int money, string productNum, string productName, string isPlan)
    {
        var (me, login) = (MeVo.instance, LoginMode.Instance);
        return new()
        {
            amount = money, productNum = productNum, productName = productName, orderId = "", productId = "",
            serverId = $"{me.serverId}", serverName = login.serverName, zoneId = $"{me.qqZoneId}",
            roleId = $"{me.Id}", roleLevel = $"{me.Level}", roleName = me.Name ?? "",
            extInfo = GameConst.IsEngMob ? "USD" : login.PayExtentInfo,
            extInfo2 = GameConst.IsVantorTw ? isPlan : me.accountName,
            extInfo3 = !GameConst.IsVantorTw ? "" : me.Level >= GrownUp ? "1" : "0",
            sandboxMode = GameConfig.SandboxPayMode ?? "0",
        };
    }

    private void Place(SDKPayData order)
    {
        Main.MySDKManager.payCallback = PayComplete;
        if (SDKType.Is(OrderedByServer)) Mall.ApplyPayOrderInfo(order);
        else Main.MySDKManager.SDKPay(order);
    }
}
