using System.Net.Sockets;

namespace com.net;

public sealed partial class NetSocket
{
    private const float SlowSending = 5;

    /// <summary>The game says that it is connected; only then does anything go out.</summary>
    private static bool MayGoOut => AppNet.main is null || AppNet.main.connected;

    public void send(ProtoStream msdata)
    {
        if (msdata.Length > NetData.LongestRequest)
        {
            Log.Error($"request {Name(msdata)} of {msdata.Length} bytes is too long for a frame and is not sent");
            return;
        }
        var isHeartbeat = msdata.GetBuffer() is [1, 0, ..];
        var name = Name(msdata);
        var frame = NetData.Encode(msdata);
        if (netStatus == NetParams.LINKING || connected() && !MayGoOut) return; // a fight goes on while the link is made: its reports are lost, not the link
        if (!connected())
        {
            NetLog.error(this, "-send()  网络未连接,关闭网络请重新连接");
            close();
            return;
        }
        if (!isHeartbeat && AppNet.main is { isSocketTimeInterval: true }) Timers.After(SlowSending, () => Write(name, frame));
        else Write(name, frame);
    }

    private void Write(string name, byte[] frame)
    {
        NetLog.warin(this, "发送协议数据：" + name);
        try { (tcpClient ?? throw new ObjectDisposedException(nameof(NetSocket))).Write(frame); }
        catch (Exception error)
        {
            NetLog.error(this, "-send() 发送数据出错," + error);
            close();
            netErrorCode = error switch { SocketException => 11, ObjectDisposedException => 12, _ => 6 };
        }
    }

    private static string Name(ProtoStream request) => $"{request.GetBuffer()[0]} {request.GetBuffer()[1]}";
}
