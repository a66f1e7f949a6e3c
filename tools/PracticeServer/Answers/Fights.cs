/*
 * Fells the beast that a client reports and keeps what it leaves in a note on the session, so
 * drops belong to one player. Drop hands out the ids by which Request_8_59 later asks for them.
 */
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer.Answers;

/// <summary>Monsters that the client has struck down, and what they leave.</summary>
[Answers]
public static class Fights
{
    private const uint Coins = 100001;

    private sealed class Ground
    {
        public readonly Dictionary<uint, PGoodsSimple> Drops = [];
        public uint LastId;
    }

    public static void On(Session session, Request_4_12 request)
    {
        // A beast that is already dead is passed over, so reporting it twice brings coins once.
        if (Travel.PlaceOf(session) is not { } place || place.Beasts.FirstOrDefault(beast => beast.Id == request.id && beast.IsAlive) is not { } beast) return;
        place.Fell(beast, session.Character!.Id);
        Drop(session, beast.Tile, new() { id = Coins, count = (uint)Random.Shared.Next(5, 40) });
    }

    public static void Drop(Session session, (ushort X, ushort Y) tile, PGoodsSimple goods)
    {
        var ground = session.Note<Ground>();
        // Counted up before use, so the first drop has id 1.
        ground.Drops[++ground.LastId] = goods;
        session.Send(new DungeonPrivateDropMsg_8_58 { list = [new() { id = ground.LastId, x = tile.X, y = tile.Y, item = goods }] });
    }

    public static void On(Session session, Request_8_59 request)
    {
        var drops = session.Note<Ground>().Drops;
        // Remove is true only for an id that still lay there; a repeated one is left out of the
        // reply.
        session.Send(new DungeonPickPrivateDropMsg_8_59 { list = request.list.FindAll(id => drops.Remove(id)) });
    }
}
