namespace Lanternvale.Roads;

/// <summary>
/// Somebody walks about on some maps with the direction keys held at random, and rolls now and then. The hero must never stand on closed ground,
/// never get where no key and no click leads out of, and never be told off by the server. And the player must see him wherever he can stand.
/// </summary>
internal sealed class HeldKeys(uint[] maps, float seconds) : Sweep
{
    public const string Folder = "keys";

    private const int Rolls = 8, InVain = 12;
    private const float LongestHold = 2;

    /// <summary>World units from the hero's middle to his cheek.</summary>
    private const float Face = 0.15f;

    private static readonly Key[][] Ways = [[Key.W], [Key.W, Key.D], [Key.D], [Key.D, Key.S], [Key.S], [Key.S, Key.A], [Key.A], [Key.A, Key.W]];

    /// <summary>One map for each ground that people walk on.</summary>
    public static IEnumerable<uint> Maps => GameContent.Rows<SysMapVo>().Where(static row => row.unikey != 0 && GameContent.Map(row.unikey) != null)
        .DistinctBy(static row => GameContent.Map(row.unikey)).Select(static row => row.unikey);

    private static (int X, int Y) Tile => (TileConstant.ToTile(Here.X), TileConstant.ToTile(Here.Z));

    public override void Play()
    {
        Begin(isVeteran: true);
        Allow("Model/Role//Model/"); // a duel's map looks for an opponent
        Trip.Frame = () =>
        {
            App.Step();
            if (!MapMode.IsChangingScene && AppMap.Hero is { IsDestroyed: false } && !MapParser.Instance.isCanMove(Here.X, Here.Z))
                Faults.Add($"the hero stands on the closed tile {Tile}");
        };
        foreach (var map in maps) Walk(map, new((int)map));
    }

    private void Walk(uint map, Random chance)
    {
        Faults.During = $"on map {map}";
        Enter(map);
        LookForHidingPlaces();
        var start = Tile;
        var last = Tile;
        var inVain = 0;
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end && inVain < InVain;)
        {
            if (MapMode.IsChangingScene || MapParser.Instance.MapId != map) Enter(map); // a gate has led away
            foreach (var key in Ways[chance.Next(Ways.Length)]) Trip.Hand.Down(key);
            if (chance.Next(Rolls) == 0) Trip.Hand.Down(Key.Space);
            Wait(chance.NextSingle() * LongestHold);
            Trip.Hand.Up();
            inVain = Tile == last ? inVain + 1 : 0;
            last = Tile;
        }
        if (inVain == InVain) Faults.Add($"no key leads out of tile {last}");
        if (MapParser.Instance.MapId == map && AutoRoad.GetAstar().FindPath(new(Tile.X, Tile.Y), new(start.X, start.Y), 0, false) == null)
            Faults.Add($"no way leads from tile {Tile} back to {start}");
    }

    /// <summary>At the left side of the picture the camera stops, and the hero walks on below the task list and the arrow that folds it.</summary>
    private void LookForHidingPlaces()
    {
        var map = MapParser.Instance.mapDataVo!;
        var fold = MainLeftView.Instance.FindChild("task/btnLeft")!;
        var covered = Screen.IsShown(fold) ? Screen.AreaOf(fold).Z * 2 * Camera.Main!.Size / Screen.Whole.W + Face : 0;
        List<(int, int)> behind = [], below = [];
        for (var y = 0; y < map.tileRow; y++)
            for (var x = 0; x < map.tileCol; x++)
            {
                if (!MapParser.Instance.isCanMoveByTile(x, y)) continue;
                if ((map.tiles![y, x] & TileConstant.alpha) != 0) behind.Add((x, y));
                if (OpenGround.FromLeft(map, x, y) < covered) below.Add((x, y));
            }
        if (behind.Count > 0) Faults.Add($"something tall hides the hero on {behind.Count} open tiles, such as {behind[0]}");
        if (below.Count > 0) Faults.Add($"the task list covers the hero on {below.Count} open tiles, such as {below[0]}");
    }

    private void Enter(uint map)
    {
        AwaitRest();
        Hero.SendTo(new PracticeServer.Map.Place(Server.World, map));
        Arrive(map);
        Tidy();
        KeepWhatIsOpen();
    }
}
