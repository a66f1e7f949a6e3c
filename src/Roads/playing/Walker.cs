namespace Lanternvale.Roads;

/// <summary>Goes somewhere as a player does: taps the farthest free ground of the way that the screen shows, again and again.</summary>
internal sealed class Walker(Trip trip)
{
    private const int MostTaps = 200;
    private const float Tile = 0.62225395f, Stride = 1;

    private static Vector3 Here => AppMap.Instance.me!.Controller!.Transform.Position with { Y = 0 };

    public void WalkTo(Vector3 place, float near)
    {
        var map = MapParser.Instance.MapId;
        place.Y = 0;
        bool IsThere() => MapMode.IsChangingScene || MapParser.Instance.MapId != map || Vector3.Distance(Here, place) <= near;

        for (var taps = 0; !IsThere(); taps++)
        {
            if (taps == MostTaps) throw new RoadFailure($"the hero does not get from {Here} to {place}");
            var spot = Vector2.Zero;
            var isSeen = WayBack(place).Exists(step => Hand.Aim(step, out spot) == null && !IsSomebodyAt(spot));
            if (isSeen) trip.Hand.Click(spot);
            for (var until = Clock.RealTime + Stride; Clock.RealTime < until && !IsThere();) trip.Step();
        }
    }

    private static bool IsSomebodyAt(Vector2 spot) =>
        AppMap.Instance.GetDisplay(Picking.At(Camera.Main!, spot)?.Object.Name) is PlayerDisplay or MonsterDisplay or NpcDisplay;

    /// <summary>The middles of the free tiles from the place, or from the nearest one to it that can be reached, back to the hero.</summary>
    private static List<Vector3> WayBack(Vector3 place)
    {
        (int X, int Z) start = ((int)(Here.X / Tile), (int)(Here.Z / Tile));
        var cameFrom = new Dictionary<(int X, int Z), (int, int)> { [start] = start };
        var waiting = new Queue<(int X, int Z)>([start]);
        while (waiting.TryDequeue(out var at) && Vector3.Distance(Middle(at), place) > Tile / 2)
            foreach (var next in ((int, int)[])[(at.X + 1, at.Z), (at.X - 1, at.Z), (at.X, at.Z + 1), (at.X, at.Z - 1)])
                if (Middle(next) is var middle && MapParser.Instance.isCanMove(middle.X, middle.Z) && cameFrom.TryAdd(next, at)) waiting.Enqueue(next);

        List<Vector3> way = MapParser.Instance.isCanMove(place.X, place.Z) ? [place] : [];
        for (var at = cameFrom.Keys.MinBy(tile => Vector3.Distance(Middle(tile), place)); at != start; at = cameFrom[at]) way.Add(Middle(at));
        return way;
    }

    private static Vector3 Middle((int X, int Z) tile) => new((tile.X + 0.5f) * Tile, 0, (tile.Z + 0.5f) * Tile);
}
