namespace com.game.data;

/// <summary>The way from any world map to any other, for walks across maps.</summary>
public static class RoadLinkData
{
    /// <summary>Which maps are joined. Both ways, save from the places that nobody walks back to.</summary>
    private static readonly (uint From, uint[] To, bool OneWay)[] Links =
    [
        (10000, [10001, 10002, 10003, 10004], false),
        (10001, [10005, 11010], false),
        (10002, [10007, 10010, 11001], false),
        (10003, [11004], false),
        (10004, [11007], false),
        (10005, [11013], false),
        (10007, [10008, 10009, 11016], false),
        (10008, [11020], false),
        (10009, [11017], false),
        (10010, [10011, 11018], false),
        (10011, [11019], false),
        (11001, [11021], false),
        (11021, [11028], false),
        (11028, [11036], false),
        (99999, [10000], true),
        (60009, [60008], true),
    ];

    /// <summary>
    /// The maps to enter, in order, by "start_target". The two-way links form a tree, so there is one route at most.
    /// </summary>
    public static Dictionary<string, List<uint>> GetRoadLinks()
    {
        var neighbours = Neighbours();
        var roads = new Dictionary<string, List<uint>>();
        foreach (var start in neighbours.Keys)
            Walk(start, start, cameFrom: 0, []);
        return roads;

        void Walk(uint start, uint map, uint cameFrom, List<uint> way)
        {
            foreach (var next in neighbours.GetValueOrDefault(map, []).Where(next => next != cameFrom))
            {
                List<uint> further = [.. way, next];
                roads.Add($"{start}_{next}", further);
                Walk(start, next, map, further);
            }
        }
    }

    private static Dictionary<uint, List<uint>> Neighbours()
    {
        var neighbours = new Dictionary<uint, List<uint>>();
        foreach (var (from, targets, oneWay) in Links)
        {
            foreach (var to in targets)
            {
                Of(from).Add(to);
                if (!oneWay)
                    Of(to).Add(from);
            }
        }
        return neighbours;

        List<uint> Of(uint map) => neighbours.TryGetValue(map, out var list) ? list : neighbours[map] = [];
    }
}
