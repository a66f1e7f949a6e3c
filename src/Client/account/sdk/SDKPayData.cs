namespace com.game.account;

/// <summary>An order of real money. What is not set stays as in a test order.</summary>
public sealed class SDKPayData
{
    public string payWay = "1";
    public int amount = 10;
    public string rate = "", productId = "1001", productName = "测试商品名称", productNum = "1";
    public string notifyUrl = "", appName = "", orderId = "123", serverId = "";
    public string? zoneId;
    public string serverName = "", coinName = "", publicKey = "", privateKey = "", gameLevel = "";
    public string roleId = "", roleName = "", roleLevel = "";
    public string userId = "627", userName = "", balance = "";
    public string? extInfo = "", extInfo2 = "交易标题", extInfo3 = "";
    public int payMode;
    public string sandboxMode = "0", channel = "";
}
