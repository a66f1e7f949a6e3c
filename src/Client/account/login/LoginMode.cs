namespace com.game.manager;

/// <summary>
/// What is known of the account, the chosen server and its role list. It outlives a sign-in: the next one overwrites it. The other
/// parts of the class build the addresses and the requests that carry account data.
/// </summary>
public sealed partial class LoginMode : BaseMode<LoginMode>, ISurvivesRelogin
{
    /// <summary>Another server was chosen, or the server list has changed.</summary>
    public const int UPDATE_SERVER = 1;

    /// <summary>Another account has signed in.</summary>
    public const int UPDATE_ACCOUNT = 2;

    private string _timestamp = "0", _targetServer = "";
    private string _qqPayToken = "", _qqPf = "", _qqPfKey = "", _qqPlat = "", _qqMid = "";
    private int _fcm;
    private int _serverId;

    /// <summary>The login panel has been open in this run.</summary>
    public bool IsOpenLoginView;

    /// <summary>What the platform adds to the account; it differs from edition to edition.</summary>
    public List<string> ChannelInfo { get; set; } = [];

    public string platformName { get; private set; } = "ios";

    /// <summary>The account's id, as the platform or the authentication knows it.</summary>
    public string Suid { get; private set; } = "";

    /// <summary>The platform's word for the account. It is never logged.</summary>
    public string VerifyToken { get; private set; } = "";

    /// <summary>What the authentication gave, or the game server since. It is never logged.</summary>
    public string commonAuthKey = "";

    /// <summary>Which areas' server lists belong to the account; "" for the one list of the channel.</summary>
    public string areaId = "";

    /// <summary>The name typed in the login panel.</summary>
    public string userName = "";

    public string serverName = "";
    public int selectIndex;
    public ushort ServerUpdateVersion;

    /// <summary>How many times one of the player's roles has entered today.</summary>
    public int LogInNum { get; private set; }

    /// <summary>A role has entered the game.</summary>
    public bool loginSuc;

    public bool PaymentOpened;

    /// <summary>The server's time zone: hours before UTC, or from 13 on, 12 more than the hours behind it.</summary>
    public byte Time_zone { get; set; }

    /// <summary>No platform knows the player: the name typed in the login panel is the account.</summary>
    public bool IsAccountTyped => AppStart.IsDebug() || Suid == "" && VerifyToken == "";

    /// <summary>The chosen game server.</summary>
    public int serverId
    {
        get => _serverId;
        set
        {
            _serverId = value;
            LocalVarManager.SetInt(LocalVarConst.LOGIN_SERVER, value);
            DataUpdate(UPDATE_SERVER);
        }
    }

    /// <summary>The account's roles on the server, the one played last first.</summary>
    public PLoginInfo[] LoginInfos
    {
        get;
        set
        {
            Array.Sort(value, SortByTime);
            field = value;
        }
    } = [];

    public static int SortByTime(PLoginInfo a, PLoginInfo b) => b.lastLoginTime.CompareTo(a.lastLoginTime);

    [At(Relogin.Login)]
    private static void ForgetKey()
    {
        Instance.commonAuthKey = "";
        Instance.ServerUpdateVersion = 0;
    }

    // ---- what platform and authentication tell --------------------------------------------------------------------

    /// <summary>The platform has signed the player in.</summary>
    public void TakeAccount(Json account)
    {
        var channel = SDKType.GetValue() ?? "";
        if (GameConst.IsYingYongBao)
        {
            UpdateQQLoginInfo(Word("sid"), Word("token"), channel, "0", "", Word("paytoken"), Word("pf"), Word("pfKey"), Word("plat"), Word("mid"));
            return;
        }
        UpdateLoginInfo(Word("userid"), Word("token"), channel, "0", "");
        if (account["channel_info"] is { } extras) UpdateLoginChannelInfo(extras);

        string Word(string key) => account[key]?.Text ?? "";
    }

    /// <summary>The authentication server knows the account.</summary>
    public void TakeAuthentication(Json reply)
    {
        var extras = reply["channel_info"] is { IsList: true } list ? list.Select(static entry => entry.Text).ToList() : [];
        _ = int.TryParse(reply["cm"]?.Text, out var fcm);
        SetCommonAuthInfo(reply["accname"]?.Text ?? "", fcm, reply["ticket_common"]?.Text ?? "", extras);
    }

    public void UpdateLoginInfo(string suid, string verifyToken, string platformName, string timestamp, string targetServer)
    {
        Suid = suid;
        VerifyToken = verifyToken;
        this.platformName = platformName;
        _timestamp = timestamp;
        _targetServer = targetServer;
    }

    public void UpdateQQLoginInfo(string suid, string verifyToken, string platformName, string timestamp, string targetServer,
        string qqPayToken, string qqPf, string qqPfKey, string pfInternal, string mid)
    {
        UpdateLoginInfo(suid, verifyToken, platformName, timestamp, targetServer);
        _qqPayToken = qqPayToken;
        _qqPf = qqPf;
        _qqPfKey = qqPfKey;
        _qqPlat = pfInternal;
        _qqMid = mid;
    }

    public void UpdateLoginChannelInfo(Json info)
    {
        if (!info.IsList) return;
        ChannelInfo = [.. info.Select(static entry => entry.Text)];
        if ((GameConst.IsOstrel || GameConst.IsFennicRWPM) && ChannelInfo is [_, var areas, ..]) areaId = areas;
    }

    public void UpdateLoginChannelInfo(string info)
    {
        if (info == "") return;
        ChannelInfo = [.. info.Split(',')];
        if (GameConst.IsFennic && ChannelInfo is [_, var areas, ..]) areaId = areas;
    }

    public void SetCommonAuthInfo(string accName, int fcm, string authKey, List<string>? channelInfo)
    {
        Suid = accName;
        _fcm = fcm;
        commonAuthKey = authKey;
        if (channelInfo is { Count: > 0 }) ChannelInfo = channelInfo;
    }

    /// <summary>Counts today's entries of a role. The text, a day and a count, is kept with the role.</summary>
    public string GetLoginNumOnDate(string old)
    {
        const int longestMonth = 31;
        var now = TimeUtil.GetServerDateTime();
        var today = now.Month * longestMonth + now.Day;
        LogInNum = old.Split('.') is [var day, var count] && day == $"{today}" && int.TryParse(count, out var before) ? before + 1 : 1;
        return $"{today}.{LogInNum}";
    }

    // ---- for scripts ----------------------------------------------------------------------------------------------

    public string Ip { get; set; } = "";
    public int Port { get; set; }

    /// <summary>Called before the game connects and before it signs in; a script may take its place.</summary>
    public void PrepareTestLogin() { }

    public static string Encrypt(string text) => Digest.Md5(text);

    public static string base64_encode(string text) => Convert.ToBase64String(System.Text.Encoding.UTF8.GetBytes(text));
}
