namespace Lanternvale.ProtocolMirror;

/// <summary>Decodes what the client asks for, as <c>Request_3_7</c> and its like.</summary>
public static class RequestReader
{
    /// <summary>Reads a request that begins with its module and sub byte.</summary>
    public static object Read(ProtoStream stream)
    {
        byte module = proto_util.readUByte(stream, "module"), sub = proto_util.readUByte(stream, "sub");
        var type = typeof(RequestReader).Assembly.GetType($"{typeof(RequestReader).Namespace}.Request_{module}_{sub}")
            ?? throw new ArgumentException($"the protocol has no request {module}_{sub}");
        object request = Activator.CreateInstance(type)!;
        type.GetMethod("read")!.CreateDelegate<Action<ProtoStream>>(request)(stream);
        if (request is Request_1_3) proto_util.readString(stream); // always empty
        return request;
    }
}
