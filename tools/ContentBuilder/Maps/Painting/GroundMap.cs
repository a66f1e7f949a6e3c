/*
 * Turns a grid of ground kinds into colours for batches of places. The constructor sorts the cells
 * into plain, dry and mixed once, and ColorAt uses that to take the cheapest path that fits the
 * whole batch: one pattern, land only, or land and water. Land and Share both shift places with
 * Bend and then weigh the four nearest cells, so edges wander instead of following the grid. Water
 * also looks a little further away to find where the far bank hides it.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>The ground of a map: kinds by cell, joined by uneven edges. Water lies a little lower, so its far bank shows.</summary>
public sealed class GroundMap
{
    private const float WaterDepth = 0.30f;
    /// <summary>
    /// Below zero, so it can't be mistaken for a kind.
    /// </summary>
    private const int Mixed = -1;
    /// <summary>
    /// How far along the ground the bank's face reaches on the screen. A drop of h covers h * Cos
    /// there and a ground depth of d covers d * Sin, so 0.30 units of depth hide about 0.38 units
    /// of water.
    /// </summary>
    private static readonly float BankShows = WaterDepth * Eye.Cos / Eye.Sin;

    private readonly GroundKind[,] _cells;

    /// <summary>For each cell the kind of dry ground that it and all around it are of: far from any edge there is nothing to join.</summary>
    private readonly int[,] _plain;

    /// <summary>Cells so far from any water that none shows in them.</summary>
    private readonly bool[,] _isDry;

    public GroundMap(GroundKind[,] cells)
    {
        // The array is kept, not copied. Changing it afterwards would leave _plain and _isDry out
        // of date.
        _cells = cells;
        Columns = cells.GetLength(0);
        Rows = cells.GetLength(1);
        _plain = new int[Columns, Rows];
        _isDry = new bool[Columns, Rows];
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                var kind = Cell(column, row);
                // Bend moves a place by at most 0.515 and the weighing takes in the next cell, so
                // a place can be touched by cells up to two away. A smaller reach would cut off
                // water at some edges.
                _isDry[column, row] = Around(column, row, 2).All(near => near != GroundKind.Water);
                // One cell around is enough here: a cell two away gets a weight of at most 0.015,
                // which Sharpen turns into 0.
                _plain[column, row] = kind != GroundKind.Water && Around(column, row, 1).All(near => near == kind) ? (int)kind : Mixed;
            }
        }
    }

    public int Columns { get; }
    public int Rows { get; }

    /// <summary>Cells beyond the edge are like those at it.</summary>
    public GroundKind Cell(int column, int row) => _cells[Math.Clamp(column, 0, Columns - 1), Math.Clamp(row, 0, Rows - 1)];

    public Triples ColorAt(Numbers x, Numbers z)
    {
        Span<int> kinds = stackalloc int[Numbers.Count];
        bool isPlain = true, isDry = true;
        for (var i = 0; i < kinds.Length; i++)
        {
            // Places outside the map use the cell at its edge.
            var (column, row) = (Math.Clamp((int)x[i], 0, Columns - 1), Math.Clamp((int)z[i], 0, Rows - 1));
            kinds[i] = _plain[column, row];
            // One pattern can serve the batch only if all its places lie in plain cells of the
            // same kind.
            isPlain &= kinds[i] == kinds[0] && kinds[i] != Mixed;
            // A plain cell counts as dry even with water two cells off, since that water's share
            // stays far below half.
            isDry &= _isDry[column, row] || kinds[i] != Mixed;
        }
        if (isPlain) return GroundColors.Of((GroundKind)kinds[0], x, z);
        var plain = new Vector<int>(kinds);
        if (isDry) return Land(x, z, plain);
        var water = Numbers.Choose(Vector.Equals(plain, new(Mixed)), Share(x, z, GroundKind.Water), 0);
        var isLand = water < 0.5f;
        // Land gets muddier as the share of water rises from 0.22 to 0.5, up to 55 percent at the
        // edge. If the whole batch is water, the work is skipped.
        var land = isLand == Vector<int>.Zero ? default : Noise.Mix(Land(x, z, plain), new Vector3(0.36f, 0.30f, 0.24f), Noise.Smooth(0.22f, 0.5f, water) * 0.55f);
        return isLand == Vector<int>.AllBitsSet ? land : Triples.Choose(isLand, land, Water(x, z, water));
    }

    /// <summary>How much a place belongs to a kind, from 0 to 1; half is the edge.</summary>
    public Numbers Share(Numbers x, Numbers z, GroundKind kind)
    {
        // Bend takes off half a cell, so whole numbers fall on cell middles: unbent, x = 3.5 gives
        // column 3 and dx 0, purely cell 3. With water only in the cell to the right, dx = 0.25
        // gives a share of 0.25.
        var (u, v) = Bend(x, z, 1);
        Numbers column = Numbers.Floor(u), row = Numbers.Floor(v), dx = u - column, dy = v - row;
        return (Is(0, 0) * (1 - dx) + Is(1, 0) * dx) * (1 - dy) + (Is(0, 1) * (1 - dx) + Is(1, 1) * dx) * dy;

        Numbers Is(int right, int up)
        {
            Span<float> shares = stackalloc float[Numbers.Count];
            for (var i = 0; i < shares.Length; i++) shares[i] = Cell((int)column[i] + right, (int)row[i] + up) == kind ? 1 : 0;
            return new(shares);
        }
    }

    private IEnumerable<GroundKind> Around(int column, int row, int reach) =>
        from i in Enumerable.Range(column - reach, 2 * reach + 1) from j in Enumerable.Range(row - reach, 2 * reach + 1) select Cell(i, j);

    private Triples Land(Numbers x, Numbers z, Vector<int> plain)
    {
        Span<float> strengths = stackalloc float[Numbers.Count];
        // Built floors keep a fifth of the bending, about 0.1 units at most, so their edges stay
        // nearly straight.
        for (var i = 0; i < strengths.Length; i++) strengths[i] = IsBuilt(Cell((int)x[i], (int)z[i])) ? 0.2f : 1;
        var (u, v) = Bend(x, z, new(strengths));
        Numbers column = Numbers.Floor(u), row = Numbers.Floor(v), dx = Sharpen(u - column), dy = Sharpen(v - row);
        Vector<int> a = Kinds(0, 0), b = Kinds(1, 0), c = Kinds(0, 1), d = Kinds(1, 1);
        Triples colorA = default, colorB = default, colorC = default, colorD = default;
        foreach (var kind in Enum.GetValues<GroundKind>())
        {
            var which = new Vector<int>((int)kind);
            Vector<int> isA = Vector.Equals(a, which), isB = Vector.Equals(b, which), isC = Vector.Equals(c, which), isD = Vector.Equals(d, which);
            // A pattern is worked out for the whole batch, so kinds that no corner has are passed
            // over.
            if ((isA | isB | isC | isD) == Vector<int>.Zero) continue;
            var color = GroundColors.Of(kind, x, z);
            colorA = Triples.Choose(isA, color, colorA);
            colorB = Triples.Choose(isB, color, colorB);
            colorC = Triples.Choose(isC, color, colorC);
            colorD = Triples.Choose(isD, color, colorD);
        }
        var isOne = Vector.Equals(a, b) & Vector.Equals(a, c) & Vector.Equals(a, d);
        return Triples.Choose(isOne, colorA, colorA * ((1 - dx) * (1 - dy)) + colorB * (dx * (1 - dy)) + colorC * ((1 - dx) * dy) + colorD * (dx * dy));

        Vector<int> Kinds(int right, int up)
        {
            Span<int> kinds = stackalloc int[Numbers.Count];
            // Places in plain cells take their own kind at all four corners; the others go through
            // Dry, so water never enters the blend.
            for (var i = 0; i < kinds.Length; i++) kinds[i] = plain[i] != Mixed ? plain[i] : (int)Dry((int)column[i] + right, (int)row[i] + up);
            return new(kinds);
        }
    }

    /// <summary>The ground beside water reaches under it.</summary>
    private GroundKind Dry(int column, int row)
    {
        var kind = Cell(column, row);
        if (kind != GroundKind.Water) return kind;
        // Sides come before corners, and the first dry neighbour wins, so the order decides which
        // ground runs under the shore. Water with no dry neighbour gets sand.
        foreach (var (dx, dy) in ((int, int)[])[(0, -1), (0, 1), (-1, 0), (1, 0), (-1, -1), (1, 1), (-1, 1), (1, -1)])
            if (Cell(column + dx, row + dy) is not GroundKind.Water and var near) return near;
        return GroundKind.Sand;
    }

    private static bool IsBuilt(GroundKind kind) => kind is GroundKind.Carpet or GroundKind.Slabs or GroundKind.Dark;

    private Triples Water(Numbers x, Numbers z, Numbers water)
    {
        // Where the place further back is already land, its bank stands in front of the water:
        // with a far edge at z = 5, places from about 4.62 on show the bank.
        var further = Share(x, z + BankShows, GroundKind.Water);
        // The limits are given in falling order, so the result is 1 at a share of 0.5 and 0 from
        // 0.9 on.
        var shore = Noise.Smooth(0.9f, 0.5f, Numbers.Min(water, further));
        var color = GroundColors.Of(GroundKind.Water, x, z);
        // Foam follows the share further back, so it gathers where the water meets the foot of the
        // bank.
        var foam = Noise.Smooth(0.66f, 0.52f, further + 0.10f * (Noise.At(x * 5, z * 9) - 0.5f));
        var open = Noise.Mix(Noise.Mix(color, new Vector3(0.36f, 0.58f, 0.56f), shore * 0.6f), new Vector3(0.80f, 0.88f, 0.84f), foam * 0.5f);
        return Triples.Choose(further < 0.5f, Bank(x, z), open);
    }

    /// <summary>Earth that darkens towards the water, with stones in it.</summary>
    private static Triples Bank(Numbers x, Numbers z)
    {
        var (joint, stone) = Noise.Stones(x * 3.2f, z * 4.5f);
        return Noise.Mix(new Vector3(0.34f, 0.27f, 0.22f), new Vector3(0.58f, 0.53f, 0.48f), stone * Noise.Smooth(0.04f, 0.2f, joint));
    }

    /// <summary>Moves a place a little aside, so that straight rows of cells get natural edges. Cells count from their middle.</summary>
    private static (Numbers, Numbers) Bend(Numbers x, Numbers z, Numbers strength) =>
        (x - 0.5f + strength * (0.75f * (Noise.At(x * 0.9f + 7, z * 0.9f) - 0.5f) + 0.28f * (Noise.At(x * 3.7f, z * 3.7f + 9) - 0.5f)),
         z - 0.5f + strength * (0.75f * (Noise.At(x * 0.9f, z * 0.9f + 71) - 0.5f) + 0.28f * (Noise.At(x * 3.7f + 5, z * 3.7f) - 0.5f)));

    /// <summary>
    /// Kinds blend only in the middle fifth between two cell middles; outside it one of them has
    /// full weight.
    /// </summary>
    private static Numbers Sharpen(Numbers share) => Noise.Smooth(0.40f, 0.60f, share);
}
