using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>
/// What an eye sees of the clay within a window, sample by sample: how far away it is, and which piece of clay. Of pieces that are
/// equally near, the one that was formed first is seen. The room for it is large, so it is given back for the next one.
/// </summary>
public sealed class Sheet : IDisposable
{
    private const int Ground = 0;

    // The shared pools would keep some for each thread that ever painted.
    private static readonly ArrayPool<float> Distances = ArrayPool<float>.Create(1 << 21, Environment.ProcessorCount);
    private static readonly ArrayPool<int> Pieces = ArrayPool<int>.Create(1 << 21, Environment.ProcessorCount);

    private readonly Eye _eye;
    private readonly Clay _clay;
    private readonly int _left, _low;

    /// <summary>The piece of clay in each sample by number: the ground, then the beads, then the facets.</summary>
    private readonly int[] _seen;

    /// <param name="onlyDistance">Nobody will ask what is seen.</param>
    public Sheet(Eye eye, Clay clay, int left, int low, int width, int height, bool onlyDistance = false)
    {
        _eye = eye;
        _clay = clay;
        _left = left;
        _low = low;
        Width = width;
        Height = height;
        Stride = (width + Numbers.Count - 1) / Numbers.Count * Numbers.Count;
        Distance = Distances.Rent(Stride * height);
        _seen = onlyDistance ? [] : Pieces.Rent(Stride * height);
    }

    public void Dispose()
    {
        Distances.Return(Distance);
        if (_seen.Length > 0) Pieces.Return(_seen);
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>From a sample to the one above it; rows are drawn several samples at a time, so there is room for the last ones.</summary>
    public int Stride { get; }

    public float[] Distance { get; }

    public int Index(int x, int y) => y * Stride + x;

    public Vector3 Place(int x, int y) => _eye.Place(_left + x + 0.5f, _low + y + 0.5f, Distance[Index(x, y)]);

    public bool IsAlike(int one, int other) => _seen[one] == _seen[other] || Look(one).IsLike(Look(other));

    public Look Look(int index)
    {
        var number = _seen[index];
        return number == Ground ? default : IsBead(number) ? BeadOf(number).Look : FacetOf(number).Look;
    }

    /// <summary>Which way it faces.</summary>
    public Vector3 Normal(int x, int y)
    {
        var number = _seen[Index(x, y)];
        return number == Ground ? Vector3.UnitY : IsBead(number) ? Normal(BeadOf(number), x + 0.5f, y + 0.5f) : Normal(FacetOf(number), x + 0.5f, y + 0.5f);
    }

    private Vector3 Normal(in Bead bead, float x, float y)
    {
        var (middle, reach) = (See(bead.At), bead.Radius * _eye.Scale);
        var (dx, dy) = ((x - middle.X) / reach, (y - middle.Y) / reach);
        return _eye.Right * dx + _eye.Up * dy - _eye.Forward * MathF.Sqrt(1 - dx * dx - dy * dy);
    }

    private Vector3 Normal(in Facet facet, float x, float y)
    {
        Vector3 a = See(facet.A), b = See(facet.B), c = See(facet.C);
        var area = (b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y);
        var shareB = ((x - a.X) * (c.Y - a.Y) - (c.X - a.X) * (y - a.Y)) / area;
        var shareC = ((b.X - a.X) * (y - a.Y) - (x - a.X) * (b.Y - a.Y)) / area;
        var normal = facet.NormalA * (1 - shareB - shareC) + facet.NormalB * shareB + facet.NormalC * shareC;
        // Thin things such as leaves and cloth have two sides.
        return Vector3.Dot(normal, _eye.Forward) > 0.35f ? -normal : normal;
    }

    /// <summary>Covers everything with level ground; an eye that looks along it sees none.</summary>
    public void LayGround()
    {
        for (var row = 0; row < Height; row++)
        {
            // The height of a place is up * Up.Y + distance * Forward.Y.
            var distance = -(_low + row + 0.5f) / _eye.Scale * _eye.Up.Y / _eye.Forward.Y;
            Distance.AsSpan(row * Stride, Stride).Fill(distance);
        }
        Array.Fill(_seen, Ground);
    }

    public void LeaveEmpty()
    {
        Array.Fill(Distance, float.MaxValue);
        Array.Fill(_seen, Ground);
    }

    /// <summary>From front to back, since what lies behind something costs little.</summary>
    public void Draw()
    {
        var nearest = new List<float>();
        var numbers = new List<int>();
        var number = Ground;
        foreach (ref readonly var bead in CollectionsMarshal.AsSpan(_clay.Beads))
        {
            number++;
            var (middle, reach) = (See(bead.At), bead.Radius * _eye.Scale);
            if (middle.X + reach < 0 || middle.Y + reach < 0 || middle.X - reach > Width || middle.Y - reach > Height) continue;
            nearest.Add(middle.Z - bead.Radius);
            numbers.Add(number);
        }
        foreach (ref readonly var facet in CollectionsMarshal.AsSpan(_clay.Facets))
        {
            number++;
            var (from, to) = Reach(See(facet.A), See(facet.B), See(facet.C));
            if (to.X < 0 || to.Y < 0 || from.X > Width || from.Y > Height) continue;
            nearest.Add(from.Z);
            numbers.Add(number);
        }
        CollectionsMarshal.AsSpan(nearest).Sort(CollectionsMarshal.AsSpan(numbers));
        foreach (var next in numbers)
        {
            if (IsBead(next)) Draw(BeadOf(next), next);
            else Draw(FacetOf(next), next);
        }
    }

    private void Draw(in Bead bead, int number)
    {
        var (middle, reach) = (See(bead.At), bead.Radius * _eye.Scale);
        int fromX = Math.Max(0, (int)(middle.X - reach)), toX = Math.Min(Width - 1, (int)(middle.X + reach));
        int fromY = Math.Max(0, (int)(middle.Y - reach)), toY = Math.Min(Height - 1, (int)(middle.Y + reach));
        Numbers nearest = middle.Z - bead.Radius;
        var ragged = bead.Look.Stuff == Stuff.Leaves;
        for (var y = fromY; y <= toY; y++)
        {
            var dy = (y + 0.5f - middle.Y) / reach;
            for (var x = FirstBefore(fromX); x <= toX; x += Numbers.Count)
            {
                var index = Index(x, y);
                if (Vector.GreaterThanAll(nearest.All, new Vector<float>(Distance, index))) continue;
                var dx = (Numbers.From(x) + 0.5f - middle.X) / reach;
                var inside = 1 - dx * dx - dy * dy;
                var distance = middle.Z - Numbers.Sqrt(inside) * bead.Radius;
                var shows = (inside > 0) & IsNearer(index, distance, number);
                if (shows == Vector<int>.Zero) continue;
                if (ragged) shows &= ~IsGap(x, y, inside);
                Put(index, shows, distance, number);
            }
        }
    }

    /// <summary>Between the leaves at the rim of a bunch one sees what is behind.</summary>
    private Vector<int> IsGap(int x, int y, Numbers inside)
    {
        var rim = inside < 0.55f;
        return rim == Vector<int>.Zero ? rim : rim & (inside < 0.75f * Noise.At(Numbers.From(x + _left) * 17 / _eye.Scale, (y + _low) * 17 / _eye.Scale));
    }

    private void Draw(in Facet facet, int number)
    {
        Vector3 a = See(facet.A), b = See(facet.B), c = See(facet.C);
        var (from, to) = Reach(a, b, c);
        int fromX = (int)Math.Max(0, from.X), toX = (int)Math.Min(Width - 1, to.X);
        int fromY = (int)Math.Max(0, from.Y), toY = (int)Math.Min(Height - 1, to.Y);
        var area = (b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y);
        if (MathF.Abs(area) < 1e-6f) return;
        for (var y = fromY; y <= toY; y++)
        {
            var up = y + 0.5f - a.Y;
            for (var x = FirstBefore(fromX); x <= toX; x += Numbers.Count)
            {
                var middle = Numbers.From(x) + 0.5f;
                var right = middle - a.X;
                var shareB = (right * (c.Y - a.Y) - (c.X - a.X) * up) / area;
                var shareC = ((b.X - a.X) * up - right * (b.Y - a.Y)) / area;
                var shareA = 1 - shareB - shareC;
                // So near its edges a sliver is not reckoned well enough to leave out the samples beside it.
                var misses = (shareA < 0) | (shareB < 0) | (shareC < 0) | (middle < fromX) | (middle > toX + 1);
                if (misses == Vector<int>.AllBitsSet) continue;
                var distance = a.Z * shareA + b.Z * shareB + c.Z * shareC;
                var index = Index(x, y);
                Put(index, IsNearer(index, distance, number) & ~misses, distance, number);
            }
        }
    }

    /// <summary>Rows are drawn in steps of several samples from their beginning, which end with the row.</summary>
    private static int FirstBefore(int x) => x / Numbers.Count * Numbers.Count;

    private Vector<int> IsNearer(int index, Numbers distance, int number)
    {
        Numbers before = new Vector<float>(Distance, index);
        var nearer = distance < before;
        return _seen.Length == 0 ? nearer : nearer | (Vector.Equals(distance.All, before.All) & Vector.LessThan(new Vector<int>(number), new Vector<int>(_seen, index)));
    }

    private void Put(int index, Vector<int> shows, Numbers distance, int number)
    {
        Numbers.Choose(shows, distance, new Vector<float>(Distance, index)).All.CopyTo(Distance, index);
        if (_seen.Length > 0) Vector.ConditionalSelect(shows, new Vector<int>(number), new Vector<int>(_seen, index)).CopyTo(_seen, index);
    }

    private bool IsBead(int number) => number <= _clay.Beads.Count;

    private ref readonly Bead BeadOf(int number) => ref CollectionsMarshal.AsSpan(_clay.Beads)[number - 1];

    private ref readonly Facet FacetOf(int number) => ref CollectionsMarshal.AsSpan(_clay.Facets)[number - 1 - _clay.Beads.Count];

    /// <summary>Samples from the lower left corner, and the distance.</summary>
    private Vector3 See(Vector3 at) => _eye.See(at) - new Vector3(_left, _low, 0);

    private static (Vector3 From, Vector3 To) Reach(Vector3 a, Vector3 b, Vector3 c) => (Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
}
