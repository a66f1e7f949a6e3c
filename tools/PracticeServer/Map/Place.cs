using System.Numerics;
using com.world.bases;
using com.world.path;

namespace Lanternvale.PracticeServer.Map;

/// <summary>One map with all who are on it. What happens there is told to everybody who has entered.</summary>
public partial class Place
{
    /// <summary>Life goes on four times a second, and only while somebody looks.</summary>
    private const double Pulse = 0.25;

    /// <summary>Tiles that stay free around the people who live on the map.</summary>
    private const int Room = 3;

    private readonly Astar _paths = new();
    private readonly Notes _notes = new();
    private Alarm? _life;

    public Place(World world, uint map)
    {
        World = world;
        Map = map;
        Row = FindRow<SysMapVo>(map);
        Lay(GameContent.Map(map));
    }

    public World World { get; }
    public uint Map { get; }
    public SysMapVo? Row { get; init; }
    public MapDataVo? Data { get; private set; }

    /// <summary>The players whose clients show the place.</summary>
    public IReadOnlyList<Hero> Visitors { get; private set; } = [];

    /// <summary>Those of the cast who are here.</summary>
    public List<Invented> Folk { get; } = [];

    public List<Beast> Beasts { get; } = [];

    /// <summary>How often each has got up here on this visit; it grows dearer.</summary>
    public Dictionary<Hero, int> Revivals { get; } = [];

    /// <summary>What a fallen hero is told, and which of the map's prices getting up then costs.</summary>
    public virtual int ReviveCount(Hero hero) => Revivals.GetValueOrDefault(hero);

    /// <summary>The server settles the fights here; elsewhere the client does.</summary>
    public virtual bool IsSynchronised => Row?.need_synchronization == true;

    /// <summary>What the health of its monsters is multiplied by.</summary>
    public virtual double HealthFactor => 1;

    /// <summary>Whether a player whose link is lost for a moment is still here afterwards.</summary>
    public virtual bool OutlastsLink => true;

    /// <summary>A day that begins outside begins for the player on coming out.</summary>
    public bool KeepsTheDay { get; init; }

    /// <summary>What a feature remembers of this place.</summary>
    public T Note<T>() where T : class, new() => _notes.Get<T>();

    /// <summary>Without map data everything counts as free.</summary>
    public bool IsFree(int x, int y) => Data == null || _paths.getTileWalkable(x, y);

    /// <summary>Nobody who lives on the map stands there, or right beside.</summary>
    public bool HasRoom(Vector2 tile) =>
        Data == null || Array.TrueForAll(Data.elements, one => one.itemType != ItemTypeConstant.NPC || Vector2.Distance(new(one.tx, one.ty), tile) >= Room);

    /// <summary>Nobody is attacked there.</summary>
    public bool IsSafe(int x, int y) => Data is { tiles: { } tiles } && x < Data.tileCol && y < Data.tileRow && (tiles[y, x] & TileConstant.safe) != 0;

    /// <summary>Where the player is to load the map. A feature with camps or starting spots of its own changes the message.</summary>
    public virtual MapSightMsg_4_2 Receive(Hero hero)
    {
        Unsee(hero);
        hero.Place = this;
        hero.Map = Map;
        (hero.X, hero.Y) = (hero.X, hero.Y) == (0, 0) ? Arrival() : OpenNear(hero.X, hero.Y);
        return new() { mapId = Map, phase = 1, x = hero.X, y = hero.Y, camp = 1 };
    }

    /// <summary>The player stands in the scene: it is shown who is there, and is shown to them.</summary>
    public virtual void Enter(Hero hero)
    {
        if (Visitors.Contains(hero)) return;
        var others = Visitors.Concat(Folk.Where(static one => one.IsHere).Select(static one => one.Hero));
        hero.Send(new MapRoleEnterMsg_4_4 { roles = [.. others.Select(static other => other.Portrait())] });
        hero.Send(new MapMonEnterMsg_4_7 { mons = [.. Beasts.Where(static beast => beast.IsAlive).Select(static beast => beast.Describe())] });
        Tell(new MapRoleEnterMsg_4_4 { roles = [hero.Portrait()] });
        Visitors = [.. Visitors, hero];
        _life ??= World.Clock.Every(Pulse, () => Live(World.Clock.Seconds));
        hero.CatchUp();
        hero.Raise(new Arrived(this));
    }

    public virtual void Leave(Hero hero)
    {
        hero.Place = null;
        if (Unsee(hero)) hero.Raise(new Departed(this));
    }

    /// <summary>Tells everybody who has entered, but for one.</summary>
    public void Tell(object message, Hero? except = null)
    {
        foreach (var visitor in Visitors)
            if (visitor != except) visitor.Send(message);
    }

    /// <summary>Calls a monster that does not come back.</summary>
    public Beast Spawn(uint kind, Vector2 tile, (uint Id, uint Server) guild = default, IBody? body = null)
    {
        var row = FindRow<SysMonsterVo>(kind) ?? throw new InvalidDataException($"there is no monster {kind}");
        var beast = new Beast(this, row, tile, body) { Returns = false, Guild = guild };
        Beasts.Add(beast);
        Tell(new MapMonEnterMsg_4_7 { mons = [beast.Describe()] });
        return beast;
    }

    /// <summary>A monster has been struck down. Every kill goes through here: tasks and instances count on it.</summary>
    public virtual void Fell(Beast beast, Hero killer)
    {
        beast.Die(killer.Id, World.Clock.Seconds);
        killer.Did(new Slain(beast));
    }

    /// <summary>A way from tile to tile.</summary>
    public List<Vector2>? Way(Vector2 from, Vector2 to) => _paths.FindPath(from, to, 0, true);

    private bool IsHidden(Vector2 tile) => Data is { tiles: { } tiles } && (tiles[(int)tile.Y, (int)tile.X] & TileConstant.alpha) != 0;

    /// <summary>A free tile near another one where nothing tall hides who stands there; a little farther away if there is none so near.</summary>
    public Vector2? Clearing(Vector2 tile, int range)
    {
        for (var farther = 1; farther <= 4; farther++)
            for (var tries = 0; tries < 5; tries++)
                if (Near(tile, range * farther) is { } spot && !IsHidden(spot)) return spot;
        return Near(tile, range);
    }

    /// <summary>A free tile near another one.</summary>
    public Vector2? Near(Vector2 tile, int range)
    {
        for (var tries = 0; tries < 20; tries++)
        {
            var x = (int)tile.X + World.Chance.Next(-range, range + 1);
            var y = (int)tile.Y + World.Chance.Next(-range, range + 1);
            if (IsFree(x, y)) return new(x, y);
        }
        return null;
    }

    /// <summary>The tile, or the nearest open one: nobody is left standing where no way leads out.</summary>
    private (ushort X, ushort Y) OpenNear(ushort x, ushort y)
    {
        if (IsFree(x, y)) return (x, y);
        var door = Arrival();
        if (_paths.NearestOpen(new(TileConstant.ToWorld(x), TileConstant.ToWorld(y))) is not { } open) return door;
        var tile = ((ushort)TileConstant.ToTile(open.X), (ushort)TileConstant.ToTile(open.Y));
        return Way(new(tile.Item1, tile.Item2), new(door.X, door.Y)) != null ? tile : door;
    }

    /// <summary>Where the map is entered when nobody has said where.</summary>
    public (ushort X, ushort Y) Arrival() =>
        (Data?.getBornPointVo() ?? Data?.getStartPointVo()) is { } point ? ((ushort)point.tx, (ushort)point.ty)
        : Data != null && Clearing(new(Data.tileCol / 2f, Data.tileRow / 2f), 10) is { } free ? ((ushort)free.X, (ushort)free.Y) : ((ushort)20, (ushort)20);

    /// <summary>Lets everybody do what they do.</summary>
    protected virtual void Live(double now)
    {
        foreach (var one in Folk.ToArray()) one.Live(now);
        foreach (var beast in Beasts.ToArray()) beast.Live(now);
    }

    private bool Unsee(Hero hero)
    {
        if (!Visitors.Contains(hero)) return false;
        Visitors = [.. Visitors.Where(other => other != hero)];
        Tell(new MapRoleLeaveMsg_4_5 { roles = [hero.Id] });
        if (Visitors.Count > 0) return true;
        _life?.Cancel();
        _life = null;
        return true;
    }

    private protected void Lay(MapDataVo? ground)
    {
        Data = ground;
        if (ground != null) _paths.Init(ground);
    }
}
