namespace com.game.account;

/// <summary>The login control as the connection knows it: it is made when the first link stands.</summary>
internal sealed class SignInLink : ISignInLink
{
    public bool IsKicked => LoginControl.Existing?.IsKicked == true;
    public bool IsServerSilent => LoginControl.Instance.CheckTimeOut();
    public bool IsWaitingForServer => LoginView.IsWaitingForServer;
    public void Begin() => LoginControl.Instance.Begin();
    public void KeepAlive() => LoginControl.Instance.SendHeartMsg();

    public void AskWhyClosed(Action<string?> answer) => AppNet.main.StartRoutine(ServerListInfo.RequestServerInfo(ServerListInfo.ServerListUrl, ok =>
    {
        var server = ok ? SelectServerMode.Instance.GetServerInfoByServerId(LoginMode.Instance.serverId) : null;
        if (server != null) // it may have moved
        {
            AppNet.ip = server.IP;
            AppNet.port = server.Port;
        }
        answer(server is { State: ServerInfo.SERVER_STATE_CLOSE } ? server.WhyClosed : null);
    }));
}
