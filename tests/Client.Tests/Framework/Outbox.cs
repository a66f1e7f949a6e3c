using com.net;
using Lanternvale.ProtocolMirror;
using Proto;

namespace Lanternvale.Tests.Framework;

/// <summary>Takes the place of the connection and keeps what the client wanted to send, as the server would read it.</summary>
internal sealed class Outbox : ISocket
{
    public List<object> Sent { get; } = [];

    public void send(ProtoStream msdata) => Sent.Add(RequestReader.Read(new(msdata.Data.ToArray())));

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
