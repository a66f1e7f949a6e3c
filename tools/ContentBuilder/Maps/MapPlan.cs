/*
 * Turns the drawn rows of a map into cells of ground, things built on the site, and marks from
 * which the game's data is made. The constructor does it all, and its order matters: the layout
 * gives the size, the ground spreads under signs that say nothing of it, things are put up, and
 * plants come last because they keep off what the things have closed. Drawn rows count from the
 * far side, ground cells from the near one.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>A place that a map names: what is there, and the line that says so.</summary>
public sealed record Mark(char Sign, Line Words, Vector2 At);

/// <summary>A map with everything in its place: the ground, what stands on it, and the marks for the game.</summary>
public sealed class MapPlan
{
    private readonly MapText _text;

    public MapPlan(MapText text)
    {
        _text = text;
        Layout = new(text.Rows[0].Length, text.Rows.Length);
        var cells = GroundCells();
        Ground = new(cells);
        PutUpThings();
        Plant(cells);
    }

    public Layout Layout { get; }
    public GroundMap Ground { get; }
    public Site Site { get; } = new();
    public List<Mark> Marks { get; } = [];

    private char Sign(int column, int row) => _text.Rows[row][column];

    /// <summary>Things stand on the ground that is around them. The ground map counts its rows from the near side.</summary>
    private GroundKind[,] GroundCells()
    {
        var known = new GroundKind?[Layout.Columns, Layout.Rows];
        for (var row = 0; row < Layout.Rows; row++)
            for (var column = 0; column < Layout.Columns; column++)
                known[column, Layout.Rows - 1 - row] = GroundOf(Sign(column, row));
        // Each round that is followed by another has filled at least one cell, so this ends. Cells
        // that are still open then have found no ground but water around them and become grass.
        while (SpreadGround(known)) { }
        var cells = new GroundKind[Layout.Columns, Layout.Rows];
        for (var i = 0; i < cells.Length; i++) cells[i % Layout.Columns, i / Layout.Columns] = known[i % Layout.Columns, i / Layout.Columns] ?? GroundKind.Grass;
        return cells;
    }

    /// <summary>
    /// Null leaves the ground to the neighbours. A bridge has water below it in any case; another
    /// sign loses its common ground when the map gives it a meaning of its own.
    /// </summary>
    private GroundKind? GroundOf(char sign) =>
        sign == Signs.Bridge ? GroundKind.Water : !_text.Signs.ContainsKey(sign) && Signs.Ground.TryGetValue(sign, out var kind) ? kind : null;

    private bool SpreadGround(GroundKind?[,] known)
    {
        // What is found waits in a list until the round is over, so that it does not spread
        // further in the same round and the order of the walk has no say.
        var found = new List<(int X, int Y, GroundKind Kind)>();
        for (var y = 0; y < Layout.Rows; y++)
            for (var x = 0; x < Layout.Columns; x++)
                if (known[x, y] == null && MostAround(known, x, y) is { } kind) found.Add((x, y, kind));
        foreach (var (x, y, kind) in found) known[x, y] = kind;
        return found.Count > 0;
    }

    /// <summary>
    /// Counts the neighbours, at most eight and fewer at the edges. Water is left out, so it does
    /// not spread under things on a shore. Equal counts go to the kind with the lowest value, which
    /// keeps the outcome the same each time.
    /// </summary>
    private GroundKind? MostAround(GroundKind?[,] known, int x, int y)
    {
        var around = new List<GroundKind>();
        for (var i = Math.Max(0, x - 1); i <= Math.Min(Layout.Columns - 1, x + 1); i++)
            for (var j = Math.Max(0, y - 1); j <= Math.Min(Layout.Rows - 1, y + 1); j++)
                if (known[i, j] is { } kind && kind != GroundKind.Water) around.Add(kind);
        return around.Count == 0 ? null : around.GroupBy(kind => kind).OrderByDescending(group => group.Count()).ThenBy(group => group.Key).First().Key;
    }

    private void PutUpThings()
    {
        var done = new bool[Layout.Columns, Layout.Rows];
        for (var row = 0; row < Layout.Rows; row++)
        {
            for (var column = 0; column < Layout.Columns; column++)
            {
                var sign = Sign(column, row);
                if (done[column, row] || !_text.Signs.ContainsKey(sign) && Signs.Ground.ContainsKey(sign)) continue;
                // Only a sign from the map's own list comes back as nothing, so its line can be
                // looked up. Each such cell becomes a mark, row by row from the far left;
                // AddBarrier relies on that order for its ends.
                if (Find(sign, row) is not var (kind, words)) { Marks.Add(new(sign, _text.Signs[sign], Layout.CellAt(column, row))); continue; }
                var (wide, deep) = kind.Large ? Block(sign, column, row, done) : (1, 1);
                for (var i = 0; i < wide * deep; i++) done[column + i % wide, row + i / wide] = true;
                // A block 3 wide and 2 deep at column 4, row 1 of 10 rows has its outer cells at
                // (4.5, 8.5) and (6.5, 7.5), so it is built around (5.5, 8).
                var middle = (Layout.CellAt(column, row) + Layout.CellAt(column + wide - 1, row + deep - 1)) / 2;
                kind.Build(new(Site, new(middle.X, 0, middle.Y), new(wide, deep), words));
            }
        }
    }

    /// <summary>The thing that a sign stands for, or nothing when it marks a place.</summary>
    private (ThingKind Kind, Line? Words)? Find(char sign, int row)
    {
        if (_text.Signs.TryGetValue(sign, out var shared))
        {
            var words = shared.Restart();
            words.Word("sign");
            return Signs.Things.TryGetValue(words.Next, out var own) ? (own, words.Take(words.Next) ? words : null) : null;
        }
        return Signs.ThingSigns.TryGetValue(sign, out var name) ? (Signs.Things[name], null)
            : throw new ContentException(_text.File, row + 1, $"the sign '{sign}' in row {row + 1} of the map has no meaning");
    }

    /// <summary>The largest block of the same sign with this cell as its first.</summary>
    private (int Wide, int Deep) Block(char sign, int column, int row, bool[,] done)
    {
        // Grows to the right first, then by whole rows of that width: four signs above two give a
        // block of 4 by 1, and the two become another.
        var (wide, deep) = (1, 1);
        while (column + wide < Layout.Columns && IsFree(column + wide, row)) wide++;
        while (row + deep < Layout.Rows && Enumerable.Range(column, wide).All(x => IsFree(x, row + deep))) deep++;
        return (wide, deep);

        bool IsFree(int x, int y) => Sign(x, y) == sign && !done[x, y];
    }

    /// <summary>Lawns are full of blades and flowers that nobody draws one by one.</summary>
    private void Plant(GroundKind[,] cells)
    {
        for (var row = 0; row < Layout.Rows; row++)
        {
            for (var column = 0; column < Layout.Columns; column++)
            {
                var at = new Vector3(column + 0.5f, 0, row + 0.5f);
                if (Site.Closed.Exists(closed => closed.Covers(new(at.X, at.Z), 0))) continue;
                var spot = new Spot(Site, at, Vector2.One, null);
                var patch = Noise.At(column * 0.31f, row * 0.31f)[0];
                // Meadow gets its blades whatever the patch, and flowers when the roll is below
                // half of it: below 0.3 for a patch of 0.6.
                switch (cells[column, row])
                {
                    case GroundKind.Grass when patch > 0.45f: Things.Plants.Grass(spot, 10, 0.15f); break;
                    case GroundKind.Moss when patch > 0.5f: Things.Plants.Grass(spot, 5, 0.12f); break;
                    case GroundKind.Meadow:
                        Things.Plants.Grass(spot, 20, 0.27f);
                        if (spot.Roll() < patch * 0.5f) Things.Plants.Flowers(spot);
                        break;
                }
            }
        }
    }
}
