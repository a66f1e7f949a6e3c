/*
 * Lets painting code read as if it handled one sample while each step works on a whole hardware
 * vector of them. Numbers holds one float a sample and Triples holds three Numbers, so the
 * operators of Triples come down to those of Numbers, and these to Vector<float>. Samples cannot
 * branch on their own: a comparison gives a mask, masks are joined with bit operations, and Choose
 * picks between two results that have both been reckoned. A plain float or Vector3 spreads to all
 * samples by implicit conversion.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>A number for each of the samples that are painted at once. It reckons like a single one.</summary>
public readonly struct Numbers(Vector<float> all)
{
    /// <summary>
    /// Depends on the hardware, for example 8 with vectors of 256 bits, so loops and row strides
    /// must step by it and not by a fixed number.
    /// </summary>
    public static readonly int Count = Vector<float>.Count;

    private readonly Vector<float> _all = all;

    /// <summary>
    /// Takes the first Count values; a shorter span throws.
    /// </summary>
    public Numbers(ReadOnlySpan<float> each) : this(new Vector<float>(each)) { }

    public Vector<float> All => _all;
    public float this[int sample] => _all[sample];

    public static implicit operator Numbers(float same) => new(new Vector<float>(same));
    public static implicit operator Numbers(Vector<float> all) => new(all);

    public static Numbers operator +(Numbers a, Numbers b) => a._all + b._all;
    public static Numbers operator -(Numbers a, Numbers b) => a._all - b._all;
    public static Numbers operator *(Numbers a, Numbers b) => a._all * b._all;
    public static Numbers operator /(Numbers a, Numbers b) => a._all / b._all;
    public static Triples operator *(Vector3 a, Numbers b) => (Triples)a * b;

    /// <summary>All bits of a sample are set where it holds.</summary>
    public static Vector<int> operator <(Numbers a, Numbers b) => Vector.LessThan(a._all, b._all);
    public static Vector<int> operator >(Numbers a, Numbers b) => Vector.GreaterThan(a._all, b._all);

    public static Numbers Min(Numbers a, Numbers b) => Vector.Min(a._all, b._all);
    public static Numbers Max(Numbers a, Numbers b) => Vector.Max(a._all, b._all);
    public static Numbers Abs(Numbers a) => Vector.Abs(a._all);
    public static Numbers Sqrt(Numbers a) => Vector.SquareRoot(a._all);
    public static Numbers Floor(Numbers a) => Vector.Floor(a._all);
    public static Numbers Clamp(Numbers a) => Min(Max(a, 0), 1);
    /// <summary>
    /// Takes a where the bits are set and b elsewhere. A NaN, such as Sqrt gives below zero, stays
    /// out of the result if its sample is not chosen.
    /// </summary>
    public static Numbers Choose(Vector<int> which, Numbers a, Numbers b) => Vector.ConditionalSelect(which, a._all, b._all);

    public static Numbers Sin(Numbers a)
    {
        Span<float> each = stackalloc float[Count];
        for (var i = 0; i < Count; i++) each[i] = MathF.Sin(a[i]);
        return new(each);
    }

    /// <summary>This one and those that follow it.</summary>
    public static Numbers From(int first) => From(Vector<int>.Indices + new Vector<int>(first));

    public static Numbers From(Vector<int> whole) => Vector.ConvertToSingle(whole);

    /// <summary>
    /// Cuts off towards zero, so -0.5 becomes 0. To number cells that go on below zero, take Floor
    /// first, which gives -1.
    /// </summary>
    public Vector<int> ToWhole() => Vector.ConvertToInt32(_all);
}

/// <summary>A colour, a place or a way for each of the samples that are painted at once.</summary>
public readonly struct Triples(Numbers x, Numbers y, Numbers z)
{
    public readonly Numbers X = x, Y = y, Z = z;

    public Triples(ReadOnlySpan<Vector3> each) : this(Part(each, 0), Part(each, 1), Part(each, 2)) { }

    public Vector3 this[int sample] => new(X[sample], Y[sample], Z[sample]);

    public static implicit operator Triples(Vector3 same) => new(same.X, same.Y, same.Z);

    public static Triples operator +(Triples a, Triples b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Triples operator -(Triples a, Triples b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Triples operator *(Triples a, Triples b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);
    public static Triples operator *(Triples a, Numbers b) => new(a.X * b, a.Y * b, a.Z * b);

    public static Numbers Dot(Triples a, Triples b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z;
    /// <summary>To the last bit what <see cref="Vector3.Cross"/> gives.</summary>
    public static Triples Cross(Triples a, Triples b) => new(Less(a.Y, b.Z, a.Z, b.Y), Less(a.Z, b.X, a.X, b.Z), Less(a.X, b.Y, a.Y, b.X));

    public static Triples Max(Triples a, Triples b) => new(Numbers.Max(a.X, b.X), Numbers.Max(a.Y, b.Y), Numbers.Max(a.Z, b.Z));

    public static Triples Choose(Vector<int> which, Triples a, Triples b) =>
        new(Numbers.Choose(which, a.X, b.X), Numbers.Choose(which, a.Y, b.Y), Numbers.Choose(which, a.Z, b.Z));

    /// <summary>a * b - c * d</summary>
    private static Numbers Less(Numbers a, Numbers b, Numbers c, Numbers d) => Vector.MultiplyAddEstimate(-c.All, d.All, a.All * b.All);

    /// <summary>
    /// Gathers one coordinate of all samples, since each Vector3 keeps its three together: part 0
    /// is X, 1 is Y and 2 is Z. The span needs at least Count entries, or the index throws.
    /// </summary>
    private static Numbers Part(ReadOnlySpan<Vector3> each, int part)
    {
        Span<float> parts = stackalloc float[Numbers.Count];
        for (var i = 0; i < parts.Length; i++) parts[i] = each[i][part];
        return new(parts);
    }
}
