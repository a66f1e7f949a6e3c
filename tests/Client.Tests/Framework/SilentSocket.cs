using com.net;
using Proto;

namespace Lanternvale.Tests.Framework;

/// <summary>Takes the place of the connection: nothing arrives, and what is sent is the test's to keep.</summary>
internal abstract class SilentSocket : ISocket
{
    public abstract void send(ProtoStream msdata);

    public string ip => "";
    public int port => 0;
    public void connect(string ip, int port) { }
    public void retryConnect() { }
    public void setTryableNum(int num) { }
    public int getTryableNum() => 0;
    public void statusListener(NetStatusCallback listener) { }
    public void msgListenner(NetMsgCallback listener) { }
    public bool connected() => true;
    public void close() { }
    public void Update() { }
    public float GetLastReceiveDataTime() => 0;
    public void ResetLastReceiveDataTime() { }
}
