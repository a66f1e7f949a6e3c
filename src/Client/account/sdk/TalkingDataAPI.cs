namespace com.game.account;

/// <summary>Entry points of a statistics plug-in that this client ships without: they accept what they are told, and nothing is sent.</summary>
public static class TalkingDataAPI
{
    public static void tkInitTalkDataSDK(string gamekey, string channelID, string platform, string serverUrl, string singeplayer) { }
    public static void tkLogin(string user, int usertype, string serverno) { }
    public static void tkUserEvent(string name) { }
    public static void tkLevelUp(int level, string user, string serverno, string rolemark) { }
    public static void tkSubmitOrder(
        string payname, string amount, string user, string serverno, string ordernumber, int level, string productdesc, string rolemark) { }
    public static void tkCreateRole(string user, string serverno, string rolemark) { }
    public static void _callStatisticAPI(string apiName, params object[] args) { }
}
