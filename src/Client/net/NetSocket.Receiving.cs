namespace com.net;

// Receiving: length, then so many bytes; a frame larger than the socket's buffer arrives in pieces.
public sealed partial class NetSocket
{
    private readonly byte[] headBuffer = new byte[2];
    private NetMsgCallback? msgCallback;

    /// <summary>The message being filled; none while the next bytes are a length.</summary>
    private NetData? netData;
    private int _readIndex;

    /// <summary>How many messages a poll hands over; 0 for all. Maps with much going on spread them over frames.</summary>
    public static Func<int> MessagesPerPoll { get; set; } = static () => MapControl.MessagesPerFrame;

    public void msgListenner(NetMsgCallback listener) => msgCallback = listener;

    public void Update()
    {
        if (netStatusList.TryDequeue(out var status)) statusCallback?.Invoke(status);
        if (!connected())
        {
            if (netStatus != NetParams.LINK_OK) return;
            netErrorCode = 4;
            close();
            return;
        }
        try { Receive(); }
        catch (Exception error)
        {
            Log.Exception(error, "temp");
            NetLog.error(this, "-Update() Socket接收数据出错," + error);
            netErrorCode = 3;
            close();
        }
    }

    private void Receive()
    {
        var limit = MessagesPerPoll();
        for (var delivered = 0; limit == 0 || delivered < limit;)
        {
            if (netData == null && !BeginFrame()) return;
            if (!FillFrame()) return;
            var message = netData!;
            ForgetFrame();
            _lastReceiveDataTime = (float)Clock.Time;
            msgCallback?.Invoke(message);
            delivered++;
            if (tcpClient == null) return; // a handler has closed the connection
        }
    }

    private bool BeginFrame()
    {
        var length = 0;
        while (length == 0) // an empty frame says nothing
        {
            if (tcpClient!.Available < headBuffer.Length) return false;
            tcpClient.Read(headBuffer);
            length = ByteUtil.Byte2Int(headBuffer);
        }
        if (length < 2) throw new InvalidDataException($"a frame of {length} byte has no message code");
        netData = new(length);
        return true;
    }

    private bool FillFrame()
    {
        var body = netData!.GetBuffer();
        var count = Math.Min(tcpClient!.Available, body.Length - _readIndex);
        if (count > 0) _readIndex += tcpClient.Read(body.AsSpan(_readIndex, count));
        return _readIndex == body.Length;
    }

    private void ForgetFrame()
    {
        netData = null;
        _readIndex = 0;
    }
}
