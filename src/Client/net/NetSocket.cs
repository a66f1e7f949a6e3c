namespace com.net;

/// <summary>
/// The TCP connection to the game server. The main loop polls it each frame: it then reports one change of state and hands over the
/// messages that have arrived whole. Sending writes at once.
/// </summary>
public sealed partial class NetSocket : ISocket
{
    private const float LoginTimeOut = 8;

    /// <summary>The keys that the server has too, by the number that the client announces, less one.</summary>
    public static uint[] CryptoKeys => ChecksumKeys.Table;

    /// <summary>The key of the request checksum; 0 while none is agreed on.</summary>
    public static uint crypto;

    /// <summary>Why the last connection failed; shown when the player is asked to connect again.</summary>
    public static uint netErrorCode;

    private readonly ISocketOwner owner;
    private readonly Queue<string> netStatusList = [];
    private NetStatusCallback? statusCallback;
    private TcpConnection? tcpClient;
    private string netStatus = NetParams.LINK_FAIL;
    private float _lastReceiveDataTime;

    /// <summary>The close under way is silent.</summary>
    private bool isQueueClose;

    public NetSocket(ISocketOwner owner)
    {
        this.owner = owner;
        netErrorCode = 0;
    }

    public string ip { get; private set; } = "";
    public int port { get; private set; }

    /// <summary>Attempts since the last success, and attempts allowed.</summary>
    public int tryNum { get; private set; } = 1;
    public int tryableNum { get; private set; } = 1;

    public void setTryableNum(int num) => tryableNum = num;
    public int getTryableNum() => tryableNum;
    public void statusListener(NetStatusCallback listener) => statusCallback = listener;
    public bool connected() => netStatus == NetParams.LINK_OK && tcpClient is { IsConnected: true };
    public float GetLastReceiveDataTime() => _lastReceiveDataTime;
    public void ResetLastReceiveDataTime() => _lastReceiveDataTime = (float)Clock.RealTime;

    public void connect(string ip, int port)
    {
        Drop();
        isQueueClose = false;
        setNetStatus(NetParams.LINKING);
        this.ip = ip;
        this.port = port;
        var attempt = tcpClient = new TcpConnection();
        Timers.After(LoginTimeOut, () =>
        {
            if (attempt == tcpClient) CheckConnectTimeout();
        });
        attempt.Connect(ip, port, error => Completed(attempt, error));
    }

    /// <summary>Some seconds after each attempt.</summary>
    public void CheckConnectTimeout()
    {
        if (owner.IsWaitingForServer) close();
    }

    public void retryConnect()
    {
        if (tryNum < tryableNum)
        {
            tryNum++;
            connect(ip, port);
            return;
        }
        netErrorCode = 2;
        close();
    }

    public void close()
    {
        Drop();
        NetLog.info(this, "-close() 已关闭与服务器连接！");
        setNetStatus(NetParams.LINK_FAIL);
    }

    /// <summary>Closes without a report: the player has left, nothing was lost. The server hears a goodbye, and waits for nobody.</summary>
    public void QueueClose()
    {
        isQueueClose = true;
        tcpClient?.SayGoodbye();
        close();
    }

    private void Completed(TcpConnection attempt, string? error)
    {
        if (attempt != tcpClient) return; // a newer attempt has taken its place
        NetLog.info(this, $"-ConnectCallBack()第{tryNum}次连接服务器 [{ip}] [{(error == null ? "OK" : "Fail")}]");
        if (error != null)
        {
            NetLog.error(this, "-ConnectCallBack() 连接服务器异常：" + error);
            retryConnect();
            return;
        }
        tryNum = 0;
        setNetStatus(NetParams.LINK_OK);
    }

    private void Drop()
    {
        tcpClient?.Dispose();
        tcpClient = null;
        ForgetFrame();
    }

    /// <summary>Each change is reported once, in order.</summary>
    private void setNetStatus(string status)
    {
        if (netStatus == status) return;
        netStatus = status;
        if (!isQueueClose && statusCallback != null) netStatusList.Enqueue(status);
    }
}
