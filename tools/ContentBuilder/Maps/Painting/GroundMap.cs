using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>The ground of a map: kinds by cell, joined by uneven edges. Water lies a little lower, so its far bank shows.</summary>
public sealed class GroundMap(GroundKind[,] cells)
{
    private const float WaterDepth = 0.30f;
    private static readonly float BankShows = WaterDepth * Eye.Cos / Eye.Sin;

    public int Columns { get; } = cells.GetLength(0);
    public int Rows { get; } = cells.GetLength(1);

    /// <summary>Cells beyond the edge are like those at it.</summary>
    public GroundKind Cell(int column, int row) => cells[Math.Clamp(column, 0, Columns - 1), Math.Clamp(row, 0, Rows - 1)];

    public Vector3 ColorAt(float x, float z)
    {
        if (IsAllAlike((int)x, (int)z, out var kind) && kind != GroundKind.Water) return GroundColors.Of(kind, x, z);
        var water = Share(x, z, GroundKind.Water);
        if (water < 0.5f) return Noise.Mix(Land(x, z), new(0.36f, 0.30f, 0.24f), Noise.Smooth(0.22f, 0.5f, water) * 0.55f);
        var further = Share(x, z + BankShows, GroundKind.Water);
        if (further < 0.5f) return Bank(x, z);
        var shore = Noise.Smooth(0.9f, 0.5f, Math.Min(water, further));
        var color = GroundColors.Of(GroundKind.Water, x, z);
        var foam = Noise.Smooth(0.66f, 0.52f, further + 0.10f * (Noise.At(x * 5, z * 9) - 0.5f));
        return Noise.Mix(Noise.Mix(color, new(0.36f, 0.58f, 0.56f), shore * 0.6f), new(0.80f, 0.88f, 0.84f), foam * 0.5f);
    }

    /// <summary>How much a place belongs to a kind, from 0 to 1; half is the edge.</summary>
    public float Share(float x, float z, GroundKind kind)
    {
        var (u, v) = Bend(x, z, 1);
        var (column, row) = ((int)MathF.Floor(u), (int)MathF.Floor(v));
        var (dx, dy) = (u - column, v - row);
        return (Is(column, row) * (1 - dx) + Is(column + 1, row) * dx) * (1 - dy) + (Is(column, row + 1) * (1 - dx) + Is(column + 1, row + 1) * dx) * dy;

        float Is(int c, int r) => Cell(c, r) == kind ? 1 : 0;
    }

    /// <summary>Far from any edge there is nothing to join.</summary>
    private bool IsAllAlike(int column, int row, out GroundKind kind)
    {
        kind = Cell(column, row);
        for (var i = column - 1; i <= column + 1; i++)
            for (var j = row - 1; j <= row + 1; j++)
                if (Cell(i, j) != kind) return false;
        return true;
    }

    private Vector3 Land(float x, float z)
    {
        var (u, v) = Bend(x, z, IsBuilt(Cell((int)x, (int)z)) ? 0.2f : 1);
        var (column, row) = ((int)MathF.Floor(u), (int)MathF.Floor(v));
        var (dx, dy) = (Sharpen(u - column), Sharpen(v - row));
        GroundKind a = Dry(column, row), b = Dry(column + 1, row), c = Dry(column, row + 1), d = Dry(column + 1, row + 1);
        if (a == b && a == c && a == d) return GroundColors.Of(a, x, z);
        return Part(a, (1 - dx) * (1 - dy)) + Part(b, dx * (1 - dy)) + Part(c, (1 - dx) * dy) + Part(d, dx * dy);

        Vector3 Part(GroundKind kind, float share) => share <= 0 ? Vector3.Zero : GroundColors.Of(kind, x, z) * share;
    }

    /// <summary>The ground beside water reaches under it.</summary>
    private GroundKind Dry(int column, int row)
    {
        var kind = Cell(column, row);
        if (kind != GroundKind.Water) return kind;
        foreach (var (dx, dy) in ((int, int)[])[(0, -1), (0, 1), (-1, 0), (1, 0), (-1, -1), (1, 1), (-1, 1), (1, -1)])
            if (Cell(column + dx, row + dy) is not GroundKind.Water and var near) return near;
        return GroundKind.Sand;
    }

    private static bool IsBuilt(GroundKind kind) => kind is GroundKind.Carpet or GroundKind.Slabs or GroundKind.Dark;

    /// <summary>Earth that darkens towards the water, with stones in it.</summary>
    private static Vector3 Bank(float x, float z)
    {
        var (joint, stone) = Noise.Stones(x * 3.2f, z * 4.5f);
        return Noise.Mix(new(0.34f, 0.27f, 0.22f), new(0.58f, 0.53f, 0.48f), stone * Noise.Smooth(0.04f, 0.2f, joint));
    }

    /// <summary>Moves a place a little aside, so that straight rows of cells get natural edges. Cells count from their middle.</summary>
    private static (float, float) Bend(float x, float z, float strength) =>
        (x - 0.5f + strength * (0.75f * (Noise.At(x * 0.9f + 7, z * 0.9f) - 0.5f) + 0.28f * (Noise.At(x * 3.7f, z * 3.7f + 9) - 0.5f)),
         z - 0.5f + strength * (0.75f * (Noise.At(x * 0.9f, z * 0.9f + 71) - 0.5f) + 0.28f * (Noise.At(x * 3.7f + 5, z * 3.7f) - 0.5f)));

    private static float Sharpen(float share) => Noise.Smooth(0.40f, 0.60f, share);
}
