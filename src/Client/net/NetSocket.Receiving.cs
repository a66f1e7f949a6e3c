namespace com.net;

// Receiving: length, then so many bytes; a frame larger than the socket's buffer arrives in pieces.
public sealed partial class NetSocket
{
    /// <summary>A poll takes so many bytes, whatever the map; a small frame counts as some more than it has, for the work that it makes.</summary>
    private const int MostPerPoll = 1 << 16, LeastPerFrame = 64;

    private readonly byte[] headBuffer = new byte[2];
    private NetMsgCallback? msgCallback;

    /// <summary>The message being filled; none while the next bytes are a length.</summary>
    private NetData? netData;
    private int _readIndex;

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
        var messages = owner.MessagesPerPoll(tcpClient!.Available);
        for (var bytes = MostPerPoll; bytes > 0 && messages > 0;)
        {
            if (netData == null)
            {
                if (ReadLength() is not { } length) return;
                bytes -= Math.Max(length, LeastPerFrame);
                if (length == 0) continue; // an empty frame says nothing
                netData = new(length);
            }
            if (!FillFrame()) return;
            var message = netData!;
            ForgetFrame();
            _lastReceiveDataTime = (float)Clock.RealTime;
            msgCallback?.Invoke(message);
            messages--;
            if (tcpClient == null) return; // a handler has closed the connection
        }
    }

    private int? ReadLength()
    {
        if (tcpClient!.Available < headBuffer.Length) return null;
        tcpClient.Read(headBuffer);
        var length = ByteUtil.Byte2Int(headBuffer);
        return length == 1 ? throw new InvalidDataException("a frame of 1 byte has no message code") : length;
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
