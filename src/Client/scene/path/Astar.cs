using System.Numerics;

namespace com.world.path;

/// <summary>
/// Finds ways on the tile grid of the present map, for everybody who moves. Places are tile coordinates, fractions allowed,
/// unless an operation says otherwise.
/// </summary>
public sealed partial class Astar
{
    /// <summary>How many rings around a closed place are searched for a free tile.</summary>
    private const int SnapRings = 20;

    private readonly PathSearch search = new();
    private readonly List<Node> raw = new(4096);

    /// <summary>Nothing before the first map.</summary>
    public Grid? grid { get; private set; }

    /// <summary>Takes over the grid of a map; whatever was closed for a while is open again.</summary>
    public void Init(MapDataVo vo)
    {
        grid = new(vo);
        search.Enter(grid);
    }

    /// <summary>
    /// The tiles to walk through, or nothing when there is no way. Optimised, the way leaves out the start, runs straight where it can
    /// and ends some tiles (<paramref name="cut"/>) short of the end; otherwise it holds every tile.
    /// </summary>
    public List<Vector2>? FindPath(Vector2 start, Vector2 end, int cut, bool pathOptimize)
    {
        if (checkNode(start, SnapRings) is not { } startNode || checkNode(end, SnapRings) is not { } endNode) return null;
        if (!search.Find(startNode, endNode, raw)) return null;
        if (pathOptimize) Straighten(cut);
        var path = new List<Vector2>(raw.Count);
        foreach (var node in raw) path.Add(node.pt);
        return path;
    }

    /// <summary>The free tile below a place, or else the first one on the nearest ring that has any.</summary>
    public Node? checkNode(Vector2 endPt, int cycle)
    {
        if (grid?.getNode((int)endPt.X, (int)endPt.Y) is { } below) return below;
        for (var ring = 1; ring <= cycle; ring++)
            foreach (var node in new Ring(grid, endPt, ring))
                return node;
        return null;
    }

    /// <summary>The free tiles on one ring around a place.</summary>
    public List<Node> getOutLine(Vector2 pt, int cycle)
    {
        var nodes = new List<Node>();
        foreach (var node in new Ring(grid, pt, cycle)) nodes.Add(node);
        return nodes;
    }

    /// <summary>Somewhere to stand beside a tile. The last tile of a ring is drawn only when it is the only one.</summary>
    public Node? getArround(int x, int y)
    {
        for (var ring = 1; ring <= 3; ring++)
            if (getOutLine(new(x, y), ring) is { Count: > 0 } nodes)
                return nodes[Randomizer.Range(0, nodes.Count - 1)];
        return null;
    }

    /// <summary>Closes a tile for a while, or opens it again; what the map itself closes stays closed.</summary>
    public void setTileWalkable(int x, int y, bool value) => grid?.setApplicationCheck(x, y, !value);

    public bool getTileWalkable(int x, int y) => grid?.IsFree(x, y) == true;

    /// <summary>Keeps of the raw way only the tiles where it turns: from each one, the farthest that can be seen from there.</summary>
    private void Straighten(int cut)
    {
        if (raw.Count == 1) return;
        var count = raw.Count > cut + 1 ? raw.Count - cut : raw.Count;
        var kept = 0;
        for (var at = 0; at < count - 1;)
        {
            var anchor = raw[at];
            var next = count - 1;
            while (next > at + 1 && !pathCheck(anchor.x, anchor.y, raw[next].x, raw[next].y)) next--;
            // The place to write lies behind the anchor, or on it: all that is still read lies further on.
            raw[kept++] = raw[next];
            at = next;
        }
        raw.RemoveRange(kept, raw.Count - kept);
    }
}
