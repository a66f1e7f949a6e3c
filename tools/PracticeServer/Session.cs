using System.Buffers.Binary;
using System.Net.Sockets;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer;

/// <summary>One client's connection: checks the frame of every request, answers, and can be told to misbehave.</summary>
public sealed class Session(GameServer server, TcpClient client)
{
    private const int HeaderLength = 8; // checksum, sequence, module, sub
    private readonly NetworkStream _stream = client.GetStream();
    private readonly Outlet _outlet = new(client.GetStream(), server.Faults);
    private int _lastSequence;

    /// <summary>The key that the client announced; 0 before.</summary>
    public uint ChecksumKey { get; set; }

    /// <summary>What the feature answers remember of this client, one object a feature.</summary>
    public Dictionary<Type, object> Notes { get; } = [];

    public T Note<T>() where T : class, new() => (T)(Notes.TryGetValue(typeof(T), out var note) ? note : Notes[typeof(T)] = new T());

    public GameServer Server => server;

    /// <summary>The role that the player entered with.</summary>
    public Character? Character { get; set; }

    public void Send(object message)
    {
        if (server.Faults.CutsBefore == message.GetType())
        {
            server.Faults.CutsBefore = null;
            Drop();
        }
        var body = ServerWriter.Encode(message).Data;
        var frame = new byte[2 + body.Length];
        BinaryPrimitives.WriteUInt16BigEndian(frame, checked((ushort)body.Length));
        body.CopyTo(frame.AsSpan(2));
        _outlet.Write(frame);
    }

    /// <summary>Sends bytes that no message is made of.</summary>
    public void SendGarbage(byte[] bytes) => _outlet.Write(bytes);

    /// <summary>Sends to somebody who may just have gone.</summary>
    public void TrySend(object message)
    {
        try { Send(message); }
        catch (Exception error) when (error is IOException or ObjectDisposedException) { } // the client has gone
    }

    /// <summary>The client has gone.</summary>
    public event Action? Closed;

    /// <summary>Cuts the connection without a word.</summary>
    public void Drop() => client.Close();

    internal void Run()
    {
        try
        {
            var length = new byte[2];
            while (true)
            {
                _stream.ReadExactly(length);
                var frame = new byte[BinaryPrimitives.ReadUInt16BigEndian(length)];
                _stream.ReadExactly(frame);
                Check(frame);
                server.Answer(this, new ProtoStream(frame, position: HeaderLength - 2));
            }
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException) { } // the client has gone
        finally
        {
            client.Close();
            Closed?.Invoke();
        }
    }

    /// <summary>A wrong frame is the client's fault, and a test wants to know of it.</summary>
    private void Check(byte[] frame)
    {
        if (frame.Length < HeaderLength) throw server.Blame($"a request of {frame.Length} bytes has no room for its header");
        var sequence = BinaryPrimitives.ReadUInt16BigEndian(frame.AsSpan(4));
        var expected = _lastSequence == ushort.MaxValue ? 99 : _lastSequence + 1;
        // Requests that the client refused to send have used up numbers too.
        if (_lastSequence != 0 && sequence < expected && expected - sequence < short.MaxValue)
            server.Blame($"request {frame[6]}_{frame[7]} has sequence number {sequence} after {_lastSequence}");
        _lastSequence = sequence;

        var announcesKey = frame[6] == 1 && frame[7] == 9;
        var key = announcesKey ? 0 : ChecksumKey;
        var checksum = key == 0 ? 0 : proto_util.CalcChecksum(frame, 4, key);
        if (BinaryPrimitives.ReadUInt32BigEndian(frame) != checksum)
            server.Blame($"request {frame[6]}_{frame[7]} has a wrong checksum");
    }
}
