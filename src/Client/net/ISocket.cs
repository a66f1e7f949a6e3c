namespace com.net;

/// <summary>The connection to the game server.</summary>
public interface ISocket
{
    string ip { get; }
    int port { get; }
    void connect(string ip, int port);
    void retryConnect();
    void send(ProtoStream msdata);
    void setTryableNum(int num);
    int getTryableNum();
    void statusListener(NetStatusCallback listener);
    void msgListenner(NetMsgCallback listener);
    bool connected();
    void close();
    void Update();
    float GetLastReceiveDataTime();
    void ResetLastReceiveDataTime();
}

public static class NetFactory
{
    public static ISocket newSocket() => new NetSocket();
}
