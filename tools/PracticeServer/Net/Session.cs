using System.Buffers.Binary;
using System.Net.Sockets;

namespace Lanternvale.PracticeServer;

/// <summary>One client's connection: cuts what comes in into requests, checks their frames, and sends.</summary>
public sealed class Session
{
    internal const double PauseInRun = 0.3;

    private const int LengthField = 2, HeaderLength = 8; // checksum, sequence, module, sub
    private const double FasterThanAnybody = 0.1;

    /// <summary>Seconds. The game names its key at once.</summary>
    private const double LongestSilence = 10;

    /// <summary>Each wrong frame is a line of the log.</summary>
    private const int MostWrongFrames = 100;

    private readonly byte[] _inbox = new byte[LengthField + ushort.MaxValue];
    private readonly Outlet _outlet;
    private readonly double _since;
    private int _filled, _lastSequence, _wrongFrames;
    private (Type? What, double At) _answered;

    internal Session(GameServer server, Socket socket)
    {
        Server = server;
        Socket = socket;
        _outlet = new(socket, server.Faults);
        _since = server.World.Clock.Seconds;
        socket.Blocking = false;
        socket.NoDelay = true;
    }

    public GameServer Server { get; }
    public World World => Server.World;
    public bool IsOpen { get; private set; } = true;

    /// <summary>The key that the client announced; 0 before.</summary>
    public uint ChecksumKey { get; set; }

    public string Account { get; set; } = "";

    /// <summary>The entry of the server list by which the player came.</summary>
    public uint ServerId { get; set; }

    /// <summary>The hero that the player has entered with.</summary>
    public Hero? Hero { get; internal set; }

    internal Socket Socket { get; }

    /// <summary>Sends just this; rules use <see cref="Hero.Send"/>. To a client that has gone it does nothing.</summary>
    public void Send(object message)
    {
        if (Server.Faults.CutsBefore?.Invoke(message) == true)
        {
            Server.Faults.CutsBefore = null;
            Drop();
        }
        var body = ServerWriter.Encode(message).Data;
        var frame = new byte[LengthField + body.Length];
        BinaryPrimitives.WriteUInt16BigEndian(frame, checked((ushort)body.Length));
        body.CopyTo(frame.AsSpan(LengthField));
        SendGarbage(frame);
        Hero?.Known.Hear(message);
    }

    /// <summary>Sends bytes, whether or not a message is made of them.</summary>
    public void SendGarbage(byte[] bytes)
    {
        if (IsOpen) _outlet.Write(bytes);
    }

    /// <summary>Cuts the connection without a word.</summary>
    public void Drop()
    {
        if (!IsOpen) return;
        IsOpen = false;
        Socket.Close();
        Hero?.LoseLink();
    }

    /// <summary>Whether the client asks again by itself: nobody presses so soon after the answer.</summary>
    internal bool IsRun(object request) => _answered.What == request.GetType() && World.Clock.Seconds - _answered.At < FasterThanAnybody;

    internal void NoteAnswer(object request) => _answered = (request.GetType(), World.Clock.Seconds);

    /// <summary>The client has said goodbye.</summary>
    private void Part()
    {
        Hero?.Leave();
        Drop();
    }

    /// <summary>Others wait for a place: whoever has said nothing for so long leaves his.</summary>
    internal void GiveWay()
    {
        if (ChecksumKey == 0 && Hero == null && World.Clock.Seconds - _since > LongestSilence) Drop();
    }

    /// <summary>Answers the whole requests that have arrived. Whoever sends without a pause is read once a step, as everybody is.</summary>
    internal void Serve()
    {
        if (IsOpen) _outlet.Flush();
        if (!IsOpen || !Socket.Poll(0, SelectMode.SelectRead)) return;
        var count = Socket.Receive(_inbox.AsSpan(_filled), SocketFlags.None, out var error);
        if (error == SocketError.WouldBlock) return;
        if (error != SocketError.Success || count == 0 && _outlet.HasBroken) Drop();
        else if (count == 0) Part();
        else _filled += count;
        while (IsOpen && NextFrame() is { } frame) Take(frame);
    }

    private byte[]? NextFrame()
    {
        var end = LengthField + BinaryPrimitives.ReadUInt16BigEndian(_inbox);
        if (_filled < end) return null;
        var frame = _inbox[LengthField..end];
        _inbox.AsSpan(end.._filled).CopyTo(_inbox);
        _filled -= end;
        return frame;
    }

    private void Take(byte[] frame)
    {
        if (frame.Length < HeaderLength)
        {
            Server.Blame($"a request of {frame.Length} bytes has no room for its header");
            Drop();
            return;
        }
        Check(frame);
        if (IsOpen) Server.Answer(this, new ProtoStream(frame, position: HeaderLength - 2));
    }

    /// <summary>A wrong frame is the client's fault, and a test wants to know of it.</summary>
    private void Check(byte[] frame)
    {
        var sequence = BinaryPrimitives.ReadUInt16BigEndian(frame.AsSpan(4));
        var expected = _lastSequence == ushort.MaxValue ? 99 : _lastSequence + 1;
        // Requests that the client refused to send have used up numbers too.
        if (_lastSequence != 0 && sequence < expected && expected - sequence < short.MaxValue)
            Blame($"request {frame[6]}_{frame[7]} has sequence number {sequence} after {_lastSequence}");
        _lastSequence = sequence;

        var announcesKey = frame[6] == 1 && frame[7] == 9;
        var key = announcesKey ? 0 : ChecksumKey;
        var checksum = key == 0 ? 0 : proto_util.CalcChecksum(frame, 4, key);
        if (BinaryPrimitives.ReadUInt32BigEndian(frame) != checksum)
            Blame($"request {frame[6]}_{frame[7]} has a wrong checksum");
    }

    /// <summary>Whoever sends wrong frames without end is cut off.</summary>
    internal void Blame(string complaint)
    {
        Server.Blame(complaint);
        if (++_wrongFrames >= MostWrongFrames) Drop();
    }
}
