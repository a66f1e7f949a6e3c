/*
 * Connects the core with the sign-in: Install puts the two adapters into Main and subscribes to
 * the settings that LoginMode needs. Account data then flows from the platform's JSON through
 * Take, and from the authentication reply through TakeAuthentication, into LoginMode. Open, Close
 * and Refresh steer the panels.
 */
namespace com.game.account;

/// <summary>What the core asks of the sign-in.</summary>
public sealed class SignInScreens : ISignInScreens
{
    private static LoginMode Mode => LoginMode.Instance;

    public bool HasOpened => Mode.IsOpenLoginView;
    public bool IsOpen => LoginView.Instance.IsOpened;
    public string AuthAddress => Mode.CommonAuthUrl;
    public string ReportAddress => Mode.CommonMidUrl;

    [At(Moment.Ready)]
    private static void Install()
    {
        Main.Account = new SignInScreens();
        Main.SignIn = new SignInLink();
        ClientLog.ServerId = static () => Mode.serverId;
        // An empty value is ignored, so the key already held stays in force.
        GameConfig.On(400, static key => { if (key != "") Mode.commonAuthKey = key; });
        GameConfig.On(410, static version => Mode.ServerUpdateVersion = (ushort)GameConfig.Number(version));
    }

    public void Take(Json account)
    {
        var channel = SDKType.GetValue() ?? "";
        // This platform names the user in "sid" and adds payment fields; the others use "userid"
        // and may bring channel_info.
        if (GameConst.IsYingYongBao)
            Mode.UpdateQQLoginInfo(Word("sid"), Word("token"), channel, "0", "", Word("paytoken"), Word("pf"), Word("pfKey"), Word("plat"), Word("mid"));
        else
        {
            Mode.UpdateLoginInfo(Word("userid"), Word("token"), channel, "0", "");
            if (account["channel_info"] is { } extras) Mode.UpdateLoginChannelInfo(extras);
        }

        // A missing field becomes an empty text, so LoginMode gets no null from here.
        string Word(string key) => account[key]?.Text ?? "";
    }

    public void TakeAuthentication(Json reply)
    {
        var extras = reply["channel_info"] is { IsList: true } list ? list.Select(static entry => entry.Text).ToList() : [];
        // TryParse sets fcm to 0 when the field is missing or no number, so the result need not be
        // checked.
        _ = int.TryParse(reply["cm"]?.Text, out var fcm);
        Mode.SetCommonAuthInfo(reply["accname"]?.Text ?? "", fcm, reply["ticket_common"]?.Text ?? "", extras);
    }

    public void Open(bool withMainView)
    {
        // Must precede OpenView: LoginView.ShowModeInfo reads the flag to decide whether a known
        // account is locked.
        ServerListInfo.IsTest = false;
        EngLoginView.Instance.closeView();
        LoginView.Instance.OpenView();
    }

    public void Close() => LoginView.Instance.CloseView();

    public void Refresh()
    {
        ServerListInfo.IsTest = false;
        EngLoginView.Instance.closeView();
        SelectServerMode.Instance.ChangeAccount();
    }
}

/// <summary>The login control as the connection knows it: it is made when the first link stands.</summary>
internal sealed class SignInLink : ISignInLink
{
    /// <summary>
    /// Asks Existing, so a control that has not been made counts as not kicked.
    /// </summary>
    public bool IsKicked => LoginControl.Existing?.IsKicked == true;
    public bool IsServerSilent => LoginControl.Instance.CheckTimeOut();
    public void Begin() => LoginControl.Instance.Begin();
    public void KeepAlive() => LoginControl.Instance.SendHeartMsg();
    public void AskWhetherServerIsClosed(Action<bool> answer) => LoginControl.AskWhetherServerIsClosed(answer);
}
