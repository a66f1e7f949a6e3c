using Lanternvale.ProtocolMirror;
using Proto;

namespace Lanternvale.Tests.Framework;

/// <summary>Keeps what the client wanted to send, as the server would read it.</summary>
internal sealed class Outbox : SilentSocket
{
    public List<object> Sent { get; } = [];

    public override void send(ProtoStream msdata) => Sent.Add(RequestReader.Read(new(msdata.Data.ToArray())));
}
