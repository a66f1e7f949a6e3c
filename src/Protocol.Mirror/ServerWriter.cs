using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Lanternvale.ProtocolMirror;

/// <summary>Encodes server messages as the client expects them: for the practice server and the tests.</summary>
[MirrorsProtocol]
public static partial class ServerWriter
{
    private static readonly ConcurrentDictionary<Type, Action<ProtoStream, object>> Writers = new();

    /// <summary>A whole message: module byte, sub byte and fields, without the frame's length.</summary>
    public static ProtoStream Encode(object message)
    {
        int code = (int)message.GetType().GetMethod("getCode")!.Invoke(null, null)!;
        var stream = proto_util.newRequest((byte)(code >> 8), (byte)code);
        Write(stream, message);
        return stream;
    }

    /// <summary>The fields of a message or structure alone.</summary>
    public static void Write(ProtoStream stream, object value) =>
        Writers.GetOrAdd(value.GetType(), FindWriter)(stream, value);

    private static Action<ProtoStream, object> FindWriter(Type type)
    {
        var writer = typeof(ServerWriter).GetMethod($"Write_{type.Name}")
            ?? throw new ArgumentException($"{type} is no message or structure of the protocol");
        return (Action<ProtoStream, object>)Adapter.MakeGenericMethod(type).Invoke(null, [writer])!;
    }

    private static readonly MethodInfo Adapter =
        typeof(ServerWriter).GetMethod(nameof(Adapt), BindingFlags.Static | BindingFlags.NonPublic)!;

    private static Action<ProtoStream, object> Adapt<T>(MethodInfo writer)
    {
        var write = writer.CreateDelegate<Action<ProtoStream, T>>();
        return (stream, value) => write(stream, (T)value);
    }

    private static void WriteLoop<T>(ProtoStream stream, List<T> list, Action<ProtoStream, T> write)
    {
        proto_util.writeCount(stream, list.Count);
        foreach (var item in CollectionsMarshal.AsSpan(list))
            write(stream, item);
    }

    private static int BeginChecksum(ProtoStream stream)
    {
        proto_util.writeUInt(stream, 0);
        return stream.Position;
    }

    // Like the client, which compares only a checksum that opens the stream.
    private static void EndChecksum(ProtoStream stream, int start)
    {
        if (start != 4)
            return;
        uint checksum = proto_util.CalcChecksum(stream.Data[start..], ChecksumKeys.Body);
        BinaryPrimitives.WriteUInt32BigEndian(stream.GetBuffer(), checksum);
    }
}
