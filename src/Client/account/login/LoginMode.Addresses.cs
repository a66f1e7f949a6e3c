namespace com.game.manager;

// Addresses that carry the account. They hold its keys: none of them is ever logged.
public sealed partial class LoginMode
{
    private static readonly string[] MidChannels = ["000028", "000183"];

    /// <summary>Asks the authentication server for the account's key; "" when nobody needs to be asked.</summary>
    public string CommonAuthUrl => OutsideDebug(() =>
        GameConst.COMMON_AUTH_URL + Query('?', "accname", Suid) + Query("platform", platformName)
            + Query("token", VerifyToken) + Query("fcm", $"{_fcm}") + EditionQuery());

    /// <summary>Asks on which servers the account has played.</summary>
    public string LoginedServerListUrl => OutsideDebug(() =>
        GameConst.LOGINED_SERVER_LIST_URL + "?cmd=get" + Query("token", commonAuthKey) + Query("accname", Suid) + Query("platform", platformName));

    /// <summary>Tells a store of the sign-in; "" in the channels without one.</summary>
    public string CommonMidUrl => !SDKType.Is(MidChannels) ? "" : OutsideDebug(() =>
        GameConst.COMMON_MID_URL + "?cmd=login" + Query("token", commonAuthKey) + Query("accname", Suid) + Query("mid", _qqMid)
            + Query("role_id", $"{MeVo.instance.Id}") + Query("ip", AppNet.ip) + Query("port", $"{AppNet.port}"));

    /// <summary>What the platform wants to hear of a payment.</summary>
    public string PayExtentInfo => Channel(0);

    /// <param name="tail">The rest of the query, escaped already.</param>
    public string UploadErrUrl(string tail) => OutsideDebug(() => GameConst.UPLOAD_ERROR_URL + "?cmd=set" + tail);

    public string GetSoundGetUrl(string? url, string token, string sound_id) =>
        url + Query('?', "accname", MeVo.instance.accountName ?? "") + Query("token", token) + "&cmd=get" + Query("sound_id", sound_id);

    public string GetSoundPostUrl(string? url, string token, int chatType, ulong guildId, uint teamId, string privateName) =>
        url + Query('?', "accname", MeVo.instance.accountName ?? "") + Query("token", token) + "&cmd=add"
            + Query("type", $"{chatType}") + Query("role_id", $"{MeVo.instance.Id}");

    private string EditionQuery() =>
        GameConst.IsYingYongBao ? Query("paytoken", _qqPayToken) + Query("pfs", _qqPf) + Query("pfkey", _qqPfKey) + Query("pfinternal", _qqPlat)
        : GameConst.IsFantiVer ? Query("openuid", Channel(0)) + Query("nickname", Channel(1)) + Query("sex", Channel(2)) + Query("timestamp", Channel(3))
        : GameConst.IsOstrel || GameConst.IsFennic || GameConst.IsFennicRWPM ? Query("other", Channel(0))
        : GameConst.IsKr ? Query("timestamp", Channel(0))
        : "";

    private string Channel(int index) => ChannelInfo.ElementAtOrDefault(index) ?? "";

    private static string OutsideDebug(Func<string> address) => AppStart.IsDebug() ? "" : address();

    private static string Query(string key, string value) => Query('&', key, value);

    private static string Query(char start, string key, string value) => $"{start}{key}={WebAddress.Escape(value)}";
}
