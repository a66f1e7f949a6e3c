using System.Numerics;
using com.world.bases;
using com.world.path;

namespace Lanternvale.PracticeServer.Map;

/// <summary>One map with all who are on it. What happens there is told to everybody who has entered.</summary>
public sealed class Place
{
    private readonly Lock _lock = new();
    private readonly Astar _paths = new();
    private readonly List<Session> _visitors = [];
    private double _now;

    public Place(uint map)
    {
        (Map, Data) = (map, GameContent.Map(map));
        if (Data == null) return;
        _paths.Init(Data);
        Folk = [.. Invented.For(this)];
        Beasts = [.. Beast.For(this)];
    }

    public uint Map { get; }
    public MapDataVo? Data { get; }

    /// <summary>People who only exist here, and monsters.</summary>
    public IReadOnlyList<Invented> Folk { get; } = [];
    public IReadOnlyList<Beast> Beasts { get; } = [];

    /// <summary>Without map data everything counts as free.</summary>
    public bool IsFree(int x, int y) => Data == null || _paths.getTileWalkable(x, y);

    /// <summary>The player stands in the scene: it is shown who is there, and is shown to them.</summary>
    public void Enter(Session session)
    {
        lock (_lock)
        {
            if (_visitors.Contains(session)) return;
            var others = _visitors.Select(static other => Portrait.Of(other.Character!)).Concat(Folk.Where(static one => one.IsHere).Select(static one => one.Portrait));
            session.Send(new MapRoleEnterMsg_4_4 { roles = [.. others] });
            session.Send(new MapMonEnterMsg_4_7 { mons = [.. Beasts.Where(static beast => beast.IsAlive).Select(static beast => beast.Describe())] });
            Tell(new MapRoleEnterMsg_4_4 { roles = [Portrait.Of(session.Character!)] });
            _visitors.Add(session);
        }
    }

    public void Leave(Session session)
    {
        lock (_lock)
            if (_visitors.Remove(session)) Tell(new MapRoleLeaveMsg_4_5 { roles = [session.Character!.Id] });
    }

    /// <summary>Tells everybody who has entered, but for one.</summary>
    public void Tell(object message, Session? except = null)
    {
        lock (_lock)
            foreach (var visitor in _visitors)
                if (visitor != except) visitor.TrySend(message);
    }

    /// <summary>Lets everybody do what they do; nobody moves while nobody looks.</summary>
    public void Live(double now)
    {
        lock (_lock)
        {
            _now = now;
            if (_visitors.Count == 0) return;
            foreach (var one in Folk) one.Live(now);
            foreach (var beast in Beasts) beast.Live(now);
        }
    }

    /// <summary>A monster has been struck down.</summary>
    public void Fell(Beast beast, ulong killer)
    {
        lock (_lock) beast.Die(killer, _now);
    }

    /// <summary>A way from tile to tile.</summary>
    public List<Vector2>? Way(Vector2 from, Vector2 to) => _paths.FindPath(from, to, 0, true);

    /// <summary>A free tile near another one.</summary>
    public Vector2? Near(Vector2 tile, int range)
    {
        for (var tries = 0; tries < 20; tries++)
        {
            var (x, y) = ((int)tile.X + Random.Shared.Next(-range, range + 1), (int)tile.Y + Random.Shared.Next(-range, range + 1));
            if (IsFree(x, y)) return new(x, y);
        }
        return null;
    }
}
