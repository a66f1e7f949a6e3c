using System.Numerics;

namespace com.world.path;

/// <summary>A straight way between two places of the world. Its length counts in whole units.</summary>
internal readonly struct Line
{
    private readonly Vector2 _from, _way, _lowest, _highest;

    public Line(Vector2 from, Vector2 to)
    {
        _from = from;
        _way = to - from;
        Length = (int)Math.Sqrt(_way.X * _way.X + _way.Y * _way.Y);
        _lowest = new(_way.X < 0 ? to.X : float.MinValue, _way.Y < 0 ? to.Y : float.MinValue);
        _highest = new(_way.X > 0 ? to.X : float.MaxValue, _way.Y > 0 ? to.Y : float.MaxValue);
    }

    public float Length { get; }

    /// <summary>The place so far along the line; rounding does not carry it beyond the end.</summary>
    public Vector2 At(float distance) => Vector2.Min(Vector2.Max(_from + _way * (distance / Length), _lowest), _highest);
}
