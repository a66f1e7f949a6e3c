using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using Lanternvale.PracticeServer;
using Proto;
using World = Lanternvale.PracticeServer.World;

namespace Lanternvale.Tests.Practice;

/// <summary>A bare connection to a practice world with a hero in it: it sends requests and sees the messages in their order.</summary>
internal sealed class Caller : IDisposable
{
    private readonly TcpClient _link = new() { NoDelay = true };
    private readonly GameServer _server;
    private readonly bool _ownsWorld;
    private List<(string Name, byte[] Frame)> _heard = [];
    private ushort _sequence;

    public Caller(World? world = null, string name = "Ada")
    {
        _ = ContentBuilder.Content.Folder;
        World = world ?? new();
        _ownsWorld = world == null;
        _server = new(0, World);
        _link.Connect(IPAddress.Loopback, _server.Port);
        World.Step();
        Hero = World.Accounts.GetValueOrDefault(name)?[0] ?? World.Create(name, name, job: 1, sex: 1, server: 1);
        var session = _server.Sessions.Single();
        session.Account = name;
        session.ServerId = 1;
        Ask(Module_1.write_1_2(Hero.Id));
    }

    public World World { get; }
    public Hero Hero { get; }

    /// <summary>The names of the messages that the step brings, as "module_sub".</summary>
    public string[] Ask(ProtoStream request)
    {
        var frame = new byte[8 + request.Data.Length];
        BinaryPrimitives.WriteUInt16BigEndian(frame, (ushort)(frame.Length - 2));
        BinaryPrimitives.WriteUInt16BigEndian(frame.AsSpan(6), ++_sequence);
        request.Data.CopyTo(frame.AsSpan(8));
        _link.GetStream().Write(frame);
        return Listen();
    }

    public string[] Listen()
    {
        World.Step();
        _heard = [];
        for (var length = new byte[2]; _link.Available > 0;)
        {
            _link.GetStream().ReadExactly(length);
            var frame = new byte[BinaryPrimitives.ReadUInt16BigEndian(length)];
            _link.GetStream().ReadExactly(frame);
            _heard.Add(($"{frame[0]}_{frame[1]}", frame));
        }
        return [.. _heard.Select(static message => message.Name)];
    }

    /// <summary>The one message of a kind that the last step brought.</summary>
    public T Heard<T>() where T : IReadable, new()
    {
        var message = new T();
        message.read(new(Assert.Single(_heard, heard => typeof(T).Name.EndsWith($"Msg_{heard.Name}")).Frame, position: 2));
        return message;
    }

    /// <summary>Asks for a map, if one is named, and loads whichever the server then names.</summary>
    public MapSightMsg_4_2 Go(uint map = 0)
    {
        if (map != 0) Ask(Module_4.write_4_1(map, 0, 0, 0));
        Ask(Module_4.write_4_2());
        var sight = Heard<MapSightMsg_4_2>();
        Ask(Module_4.write_4_3());
        return sight;
    }

    public void Dispose()
    {
        _link.Dispose();
        _server.Dispose();
        if (_ownsWorld) World.Dispose();
        Assert.Empty(World.Complaints);
    }
}
