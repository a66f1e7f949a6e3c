namespace com.game;

// The connection: its states, its loss, and coming back.
public sealed partial class Main
{
    private const float ReconnectDelay = 3;

    /// <summary>The present connection took the place of a lost one.</summary>
    public static bool isReConnect;

    /// <summary>Whether a silent server counts as lost; the login reply says so.</summary>
    public static bool CheckHeartBeat = true;

    /// <summary>From a loss to the next attempt: for what the player is asked about it.</summary>
    private readonly Lifetime whileLost = new();

    private bool isAutoReconnecting;

    /// <summary>Where the server was at the last attempt.</summary>
    private (string, int) triedAt;

    /// <summary>The player has been asked to connect again before.</summary>
    public bool isShowReconnectWin { get; private set; }

    /// <summary>The last link was given up because the server had gone silent.</summary>
    public bool isHeartBeatError;

    public ISignInLink SignIn { get; set; } = new SignInLink();

    bool ISocketOwner.IsWaitingForServer => SignIn.IsWaitingForServer;

    public void receiveNetStatus(string status)
    {
        switch (status)
        {
            case NetParams.LINK_OK: LinkStands(); break;
            case NetParams.LINK_FAIL: LoseLink(); break;
            case NetParams.LINKING:
                connected = false;
                WaitingView.Instance.OpenView(true, null);
                break;
        }
    }

    private void LinkStands()
    {
        whileLost.End();
        connected = true;
        AppStart.StepLog(null, GameConst.START_STEP_SERVER_CONNECTED);
        AppNet.gameNet.ResetLastReceiveDataTime();
        Login();
        if (isReConnect)
        {
            ViewManager.ReConnect();
            Moments.Run(Moment.Reconnected);
        }
        isAutoReconnecting = false;
    }

    /// <summary>The first requests on a new link.</summary>
    public void Login()
    {
        SignIn.Begin();
        Clock.Scale = 1;
    }

    private void LoseLink()
    {
        connected = false;
        Moments.Run<LinkLost>();
        if (!SignIn.IsKicked) ShowNetFailDialog();
        WaitingView.Instance.CloseView();
    }

    /// <summary>
    /// A server that has been closed meanwhile leads back to the login; otherwise the link is made again. Its state is waited for no longer than three
    /// seconds, real ones, since a question may have stopped the game's time.</summary>
    public void ShowNetFailDialog()
    {
        var isDecided = false;
        SignIn.AskWhyClosed(Decide);
        Timers.AfterReal(ReconnectDelay, () => Decide(null));

        void Decide(string? whyClosed)
        {
            if (isDecided) return;
            isDecided = true;
            if (whyClosed == null) showCommonNetFailDialog();
            else whileLost.Tell(whyClosed, BackToLogin);
        }
    }

    /// <summary>The first loss is mended without asking; after that the player decides, unless the server has moved meanwhile.</summary>
    public void showCommonNetFailDialog()
    {
        if (isAutoReconnecting && triedAt == (AppNet.ip, AppNet.port))
        {
            OnReconnectFailed();
            WaitingView.Instance.CloseView();
            return;
        }
        isAutoReconnecting = true;
        WaitingView.Instance.OpenView(true, LanguageManager.GetWord("Main_3000"));
        Timers.Cancel(AutoReconnectServer);
        Timers.AfterReal(ReconnectDelay, AutoReconnectServer);
    }

    public void AutoReconnectServer()
    {
        if (Questions.Current is { IsWeighty: true } question) question.Refuse();
        ReConnectClick();
    }

    public void ReConnectClick()
    {
        whileLost.End();
        netDataList.Clear();
        StopRoutines();
        Moments.Run<Reconnecting>();
        isReConnect = true;
        isHeartBeatError = false;
        connected = false;
        triedAt = (AppNet.ip, AppNet.port);
        AppNet.gameNet.connect(AppNet.ip, AppNet.port);
    }

    public void OnReconnectFailed()
    {
        isShowReconnectWin = true;
        var text = (isHeartBeatError ? LanguageManager.GetWord("Main_1700") : "") + LanguageManager.GetWord("ConnetAlertView.Message");
        if (NetSocket.netErrorCode != 0) text += $"({NetSocket.netErrorCode})";
        whileLost.Tell(text, ReConnectClick, LanguageManager.GetWord("ConnetAlertView.Reconnect"));
    }

    /// <summary>The player leaves the login queue, or the program: nothing was lost.</summary>
    public void QueueStop()
    {
        connected = false;
        (AppNet.gameNet as NetSocket)?.QueueClose();
    }

    private void CheckHeartbeat()
    {
        if (CheckHeartBeat && SignIn.IsServerSilent)
        {
            isHeartBeatError = true;
            AppNet.gameNet.close();
            Moments.Run<LinkLost>();
        }
        else SignIn.KeepAlive();
    }
}

/// <summary>The sign-in's part in the life of a connection.</summary>
public interface ISignInLink
{
    /// <summary>The server has ended the session; it is not connected again by itself.</summary>
    bool IsKicked { get; }
    bool IsServerSilent { get; }

    /// <summary>The login panel waits for an answer.</summary>
    bool IsWaitingForServer { get; }

    /// <summary>Sends the first requests of a new link.</summary>
    void Begin();
    void KeepAlive();

    /// <summary>Looks the player's server up again. The answer is what it says of its being closed, or nothing.</summary>
    void AskWhyClosed(Action<string?> answer);
}
