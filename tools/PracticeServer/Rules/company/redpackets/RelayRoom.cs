namespace Lanternvale.PracticeServer.Rules;

/// <summary>A room of the relay, which is not saved. Its first seat is the host's. The cast is always ready and never short of ingots.</summary>
public sealed partial class RelayRoom(World world, ushort id)
{
    public const byte Size = 5;
    public const int Pause = 2;
    private const int CastRooms = 7;

    private readonly HashSet<Hero> _ready = [];

    private sealed class Lobby
    {
        public List<RelayRoom>? Rooms;
    }

    public ushort Id => id;
    public List<Hero> Seats { get; } = [];

    private static IEnumerable<Hero> CastOf(World world) => world.Everybody.Where(static hero => hero.IsInvented);

    public static List<RelayRoom> In(World world) => world.Note<Lobby>().Rooms ??= [.. CastOf(world).Chunk(3).Take(CastRooms).Select((three, index) =>
    {
        var room = new RelayRoom(world, (ushort)(index + 1));
        room.Seats.AddRange(three.Take(3 - index % 3));
        return room;
    })];

    public static RelayRoom? Of(Hero hero) => hero.World.Note<Lobby>().Rooms?.Find(room => room.Seats.Contains(hero));

    public static RelayRoom Open(World world)
    {
        var rooms = In(world);
        rooms.Add(new(world, (ushort)(rooms.Select(static room => room.Id).DefaultIfEmpty().Max() + 1)));
        return rooms[^1];
    }

    /// <returns>The seats, as the newcomer's reply.</returns>
    public object Seat(Hero hero)
    {
        Seats.Add(hero);
        return hero.TellOthers(Seats, Describe());
    }

    /// <summary>One of the cast who sits nowhere follows an invitation.</summary>
    public void AwaitGuest() => world.Clock.After(Pause, () =>
    {
        if (!IsPlaying && Seats.Count is > 0 and < Size && CastOf(world).FirstOrDefault(static other => Of(other) == null) is { } guest) Seat(guest);
    });

    public object Mark(Hero hero, bool isReady)
    {
        Need(!IsPlaying, RelayRules.Playing);
        if (isReady) _ready.Add(hero);
        else _ready.Remove(hero);
        StartSoon();
        return hero.TellOthers(Seats, new ChainUpdateStateMsg_91_6 { roleId = hero.Id, state = isReady ? (byte)1 : (byte)0 });
    }

    public void Remove(Hero hero)
    {
        Seats.Remove(hero);
        _ready.Remove(hero);
        if (Seats.Count == 0) In(world).Remove(this);
        Tell(new ChainQuitMsg_91_12 { rid = hero.Id, name = hero.Name });
        if (IsPlaying) End();
        else Tell(Describe());
        StartSoon(); // who has left may have been the only one who was not ready, or the host
    }

    /// <summary>A host of the cast begins as soon as all are ready.</summary>
    private void StartSoon()
    {
        if (Seats is [{ IsInvented: true }, ..]) world.Clock.After(Pause, () => TryStart());
    }

    private bool IsReady(Hero hero) => hero.IsInvented || _ready.Contains(hero);

    private void Tell(object message) => Seats.ForEach(hero => hero.Send(message));

    public ChainJoinRoomMsg_91_4 Describe() => new() { roomId = id, list = Seats.ConvertAll(hero => Describe(hero)) };

    private PChainPlayer Describe(Hero hero, uint share = 0) =>
        new() { id = hero.Id, job = hero.Job, name = hero.Name, state = IsReady(hero) ? (byte)1 : (byte)0, grabSilver = share };
}
