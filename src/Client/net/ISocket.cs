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

/// <summary>What the connection asks of the game that it serves.</summary>
public interface ISocketOwner
{
    /// <summary>How many messages the next poll may hand over, with so many bytes there to be read.</summary>
    int MessagesPerPoll(int bytesWaiting);

    /// <summary>The player waits for the server's first answer: a link that brings none is given up.</summary>
    bool IsWaitingForServer { get; }
}

public static class NetFactory
{
    public static ISocket newSocket() => new NetSocket(AppNet.main);
}
