namespace com.net;

/// <summary>One received message.</summary>
public interface INetData
{
    /// <summary>module * 256 + sub.</summary>
    uint GetCMD();

    /// <summary>The message at its first field, however often it is asked for: every handler reads from the start.</summary>
    ProtoStream GetMemoryStream();
}

public delegate void NetMsgCallback(INetData receiveData);

public delegate void NetStatusCallback(string status);
