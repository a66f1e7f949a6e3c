using System.Buffers;
using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>
/// What an eye sees within a window, sample by sample: how far away, which way it faces, and what it is. The room for it is large,
/// so it is given back for the next one.
/// </summary>
public sealed class Sheet : IDisposable
{
    private readonly Eye _eye;
    private readonly int _left, _low;

    public Sheet(Eye eye, int left, int low, int width, int height)
    {
        _eye = eye;
        _left = left;
        _low = low;
        Width = width;
        Height = height;
        Distance = ArrayPool<float>.Shared.Rent(width * height);
        Normal = ArrayPool<Vector3>.Shared.Rent(width * height);
        Look = ArrayPool<Look>.Shared.Rent(width * height);
    }

    public void Dispose()
    {
        ArrayPool<float>.Shared.Return(Distance);
        ArrayPool<Vector3>.Shared.Return(Normal);
        ArrayPool<Look>.Shared.Return(Look);
    }

    public int Width { get; }
    public int Height { get; }
    public float[] Distance { get; }
    public Vector3[] Normal { get; }
    public Look[] Look { get; }

    public Vector3 Place(int index) => _eye.Place(_left + index % Width + 0.5f, _low + index / Width + 0.5f, Distance[index]);

    /// <summary>Covers everything with level ground; an eye that looks along it sees none.</summary>
    public void LayGround()
    {
        for (var row = 0; row < Height; row++)
        {
            // The height of a place is up * Up.Y + distance * Forward.Y.
            var distance = -(_low + row + 0.5f) / _eye.Scale * _eye.Up.Y / _eye.Forward.Y;
            Distance.AsSpan(row * Width, Width).Fill(distance);
        }
        Normal.AsSpan(0, Width * Height).Fill(Vector3.UnitY);
        Look.AsSpan(0, Width * Height).Clear();
    }

    public void Draw(Clay clay)
    {
        foreach (var bead in clay.Beads) Draw(bead);
        foreach (var facet in clay.Facets) Draw(facet);
    }

    private void Draw(in Bead bead)
    {
        var middle = _eye.See(bead.At) - new Vector3(_left, _low, 0);
        var reach = bead.Radius * _eye.Scale;
        if (middle.X + reach < 0 || middle.Y + reach < 0 || middle.X - reach > Width || middle.Y - reach > Height) return;
        int fromX = Math.Max(0, (int)(middle.X - reach)), toX = Math.Min(Width - 1, (int)(middle.X + reach));
        int fromY = Math.Max(0, (int)(middle.Y - reach)), toY = Math.Min(Height - 1, (int)(middle.Y + reach));
        var ragged = bead.Look.Stuff == Stuff.Leaves;
        for (var y = fromY; y <= toY; y++)
        {
            for (var x = fromX; x <= toX; x++)
            {
                var (dx, dy) = ((x + 0.5f - middle.X) / reach, (y + 0.5f - middle.Y) / reach);
                var inside = 1 - dx * dx - dy * dy;
                if (inside <= 0) continue;
                if (ragged && inside < 0.55f && inside < 0.75f * Noise.At((x + _left) * 17 / _eye.Scale, (y + _low) * 17 / _eye.Scale)) continue;
                var bulge = MathF.Sqrt(inside);
                var distance = middle.Z - bulge * bead.Radius;
                var index = y * Width + x;
                if (distance >= Distance[index]) continue;
                Distance[index] = distance;
                Normal[index] = _eye.Right * dx + _eye.Up * dy - _eye.Forward * bulge;
                Look[index] = bead.Look;
            }
        }
    }

    private void Draw(in Facet facet)
    {
        var corner = new Vector3(_left, _low, 0);
        Vector3 a = _eye.See(facet.A) - corner, b = _eye.See(facet.B) - corner, c = _eye.See(facet.C) - corner;
        int fromX = (int)Math.Max(0, Math.Min(a.X, Math.Min(b.X, c.X))), toX = (int)Math.Min(Width - 1, Math.Max(a.X, Math.Max(b.X, c.X)));
        int fromY = (int)Math.Max(0, Math.Min(a.Y, Math.Min(b.Y, c.Y))), toY = (int)Math.Min(Height - 1, Math.Max(a.Y, Math.Max(b.Y, c.Y)));
        var area = (b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y);
        if (MathF.Abs(area) < 1e-6f) return;
        for (var y = fromY; y <= toY; y++)
        {
            for (var x = fromX; x <= toX; x++)
            {
                var (px, py) = (x + 0.5f, y + 0.5f);
                var shareB = ((px - a.X) * (c.Y - a.Y) - (c.X - a.X) * (py - a.Y)) / area;
                var shareC = ((b.X - a.X) * (py - a.Y) - (px - a.X) * (b.Y - a.Y)) / area;
                var shareA = 1 - shareB - shareC;
                if (shareA < 0 || shareB < 0 || shareC < 0) continue;
                var distance = a.Z * shareA + b.Z * shareB + c.Z * shareC;
                var index = y * Width + x;
                if (distance >= Distance[index]) continue;
                Distance[index] = distance;
                var normal = facet.NormalA * shareA + facet.NormalB * shareB + facet.NormalC * shareC;
                // Thin things such as leaves and cloth have two sides.
                Normal[index] = Vector3.Dot(normal, _eye.Forward) > 0.35f ? -normal : normal;
                Look[index] = facet.Look;
            }
        }
    }
}
