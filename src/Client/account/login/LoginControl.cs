namespace com.game.account;

/// <summary>
/// Leads a connection into the game: the checksum key, the queue, the roles, the way in. The heartbeat, the roles,
/// the entry and plain web requests are in the other parts of the class.
/// </summary>
public sealed partial class LoginControl : BaseControl<LoginControl>
{
    /// <summary>The server has thrown the player out: the lost connection is not made again.</summary>
    public bool IsKicked { get; private set; }

    // ---- a new connection -----------------------------------------------------------------------------------------

    public void Begin()
    {
        ResetHeartBeatState();
        SendCryptoKey();
        SendHeartMsgDirect();
    }

    /// <summary>Draws one of the keys known to both sides and names it. What follows is summed with it.</summary>
    public void SendCryptoKey()
    {
        NetSocket.crypto = 0;
        var chosen = Randomizer.Range(0, ChecksumKeys.Table.Length);
        AppNet.gameNet.send(Module_1.write_1_9((byte)(chosen + 1)));
        NetSocket.crypto = ChecksumKeys.Table[chosen];
    }

    private void Fun_1_9(INetData data)
    {
        var message = data.Read<LoginKeyIndexMsg_1_9>();
        if (!message.needQueue) AppNet.main.DoRealLogin();
        else if (LoginView.Instance.IsOpened)
        {
            WaitingView.Instance.CloseView();
            LoginView.Instance.DoQueue();
        }
    }

    private void Fun_1_20(INetData data)
    {
        var message = data.Read<LoginQueueLenMsg_1_20>();
        if (LoginView.Instance.IsOpened) LoginView.Instance.DoQueueInfo(message.n, message.pos, message.time, message.max);
    }

    private void Fun_1_21(INetData data) => AppNet.main.DoRealLogin();

    private void Fun_1_6(INetData data)
    {
        var message = data.Read<LoginClientInfoMsg_1_6>();
        if (message.code != 0) ErrorCodeManager.ShowError(message.code);
    }

    private void Fun_1_11(INetData data)
    {
        var message = data.Read<LoginTimeZoneMsg_1_11>();
        LoginMode.Instance.Time_zone = message.zone;
    }

    private void Fun_1_30(INetData data)
    {
        var message = data.Read<LoginConfigMsg_1_30>();
        GameConfig.setKeyStringDic(message.item);
        GameConfig.SetDisplayClose(message.displayClose);
        GameConfig.SetCloseFunctions(message.closeFunctions);
        AliyunHelper.Instance.Init();
    }
}
