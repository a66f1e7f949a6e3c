namespace Lanternvale.Roads;

/// <summary>
/// Somebody walks about on some maps with the direction keys held at random, and rolls now and then. The hero must never stand on closed ground,
/// never get where no key and no click leads out of, and never be told off by the server. The player must see him wherever he can stand, and whoever
/// holds a key along the road to a gate must come out on the other side.
/// </summary>
internal sealed class HeldKeys(uint[] maps, float seconds) : Sweep
{
    public const string Folder = "keys";

    private const int Rolls = 8, InVain = 12;
    private const float LongestHold = 2;

    /// <summary>World units from the hero's middle to his cheek.</summary>
    private const float Face = 0.15f;

    /// <summary>How many tiles before a gate one sets out, and how many beside the middle of its road.</summary>
    private const int Before = 4, Aside = 3;

    /// <summary>The keys of the roads, and where they lead from tile to tile.</summary>
    private static readonly (Key Key, Vector2 Step)[] Straight = [(Key.W, new(-1, 1)), (Key.D, new(1, 1)), (Key.S, new(1, -1)), (Key.A, new(-1, -1))];

    private static readonly Key[][] Ways = [[Key.W], [Key.W, Key.D], [Key.D], [Key.D, Key.S], [Key.S], [Key.S, Key.A], [Key.A], [Key.A, Key.W]];

    /// <summary>One map for each ground that people walk on: where a fight borrows the ground of an open map, the open one, whose gates lead on.</summary>
    public static IEnumerable<uint> Maps => GameContent.Rows<SysMapVo>().Where(static row => row.unikey != 0 && GameContent.Map(row.unikey) != null)
        .OrderBy(static row => row.unikey).DistinctBy(static row => GameContent.Map(row.unikey)).Select(static row => row.unikey);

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
        if (GameContent.Row<SysMapVo>(map)?.type is MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP)
            foreach (var gate in GameContent.Map(map)!.transfers) FollowRoad(map, gate);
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

    /// <summary>Its road leads from where one arrives who comes back through the gate. At either side of it one must get there.</summary>
    private void FollowRoad(uint map, MapTransferVo gate)
    {
        if (GameContent.Map((uint)gate.tar_Map)?.transfers.FirstOrDefault(back => back.tar_Map == map) is not { } back) return;
        var place = new Vector2(gate.tx, gate.ty);
        var (key, step) = Straight.MaxBy(way => Vector2.Dot(way.Step, place - new Vector2(back.tar_tx, back.tar_ty)));
        foreach (var aside in (int[])[-Aside, Aside])
        {
            var start = place - Before * step + new Vector2(aside, 0); // roads run aslant over the tiles
            if (IsClosed(start) || IsClosed(start + step)) continue; // the road is narrower
            Enter(map, (ushort)start.X, (ushort)start.Y);
            Trip.Hand.Down(key);
            for (var end = Clock.RealTime + LongestHold * 2; MapParser.Instance.MapId == map && !MapMode.IsChangingScene && Clock.RealTime < end;) Trip.Step();
            Trip.Hand.Up();
            AwaitRest();
            if (MapParser.Instance.MapId != gate.tar_Map) Faults.Add($"{key} held from tile {start} leads past the gate to map {gate.tar_Map}, to {Tile}");
        }

        bool IsClosed(Vector2 tile) => GameContent.Map(map)!.tiles![(int)tile.Y, (int)tile.X] == TileConstant.BLOCK_TYPE;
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
                if (IsBehind(x, y) && !(IsSeen(x - 1, y) || IsSeen(x + 1, y) || IsSeen(x, y - 1) || IsSeen(x, y + 1))) behind.Add((x, y));
                if (map.FromLeft(x, y) < covered) below.Add((x, y));
            }
        if (behind.Count > 0) Faults.Add($"something tall hides the hero on {behind.Count} open tiles, such as {behind[0]}");
        if (below.Count > 0) Faults.Add($"the task list covers the hero on {below.Count} open tiles, such as {below[0]}");

        bool IsBehind(int x, int y) => (map.tiles![y, x] & TileConstant.alpha) != 0;
        bool IsSeen(int x, int y) => MapParser.Instance.isCanMoveByTile(x, y) && !IsBehind(x, y); // from there he can be made out below the rim
    }

    private void Enter(uint map, ushort x = 0, ushort y = 0)
    {
        AwaitRest();
        Open(() => Hero.SendTo(new PracticeServer.Map.Place(Server.World, map), x, y));
        Arrive(map);
        Tidy();
        KeepWhatIsOpen();
    }
}
