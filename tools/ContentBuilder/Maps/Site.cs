using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>A piece of ground that nobody can walk on: a box of some half size, or a disc.</summary>
public readonly record struct Footprint(Vector2 Middle, Vector2 Half, bool Round)
{
    public bool Covers(Vector2 at, float margin)
    {
        var way = Vector2.Abs(at - Middle);
        return Round ? way.Length() < Half.X + margin : way.X < Half.X + margin && way.Y < Half.Y + margin;
    }
}

/// <summary>An effect of the running game at a place of the map.</summary>
public readonly record struct LiveEffect(string Name, Vector3 At, float Size);

/// <summary>What has been put up on a map so far.</summary>
public sealed class Site
{
    public Clay Clay { get; } = new();
    public List<Lamp> Lamps { get; } = [];
    public List<Footprint> Closed { get; } = [];

    /// <summary>Decks over water.</summary>
    public List<Footprint> Bridges { get; } = [];
    public List<LiveEffect> Effects { get; } = [];
}

/// <summary>Where a thing is put up: its middle on the ground, the cells it takes, its own dice, and how it was described.</summary>
public sealed class Spot(Site site, Vector3 at, Vector2 cells, Line? words)
{
    private int _rolls = (int)(at.X * 13) * 7919 + (int)(at.Z * 17);

    public Clay Clay => site.Clay;
    public Vector3 At { get; private set; } = at;
    public Vector2 Cells => cells;
    public Line? Words => words;

    /// <summary>The same thing at the same place always gets the same numbers.</summary>
    public float Roll(float from = 0, float to = 1) => from + (to - from) * Noise.Of(_rolls++, 77);

    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[(int)(Roll(0, 0.9999f) * choices.Length)];

    /// <summary>Moves the thing a little aside, so that rows of cells do not show.</summary>
    public void Stray(float reach) => At += new Vector3(Roll(-reach, reach), 0, Roll(-reach, reach));

    public void Stand(float turn = 0, float size = 1) => Clay.Stand(At, turn, size);

    /// <summary>Closes a disc around the middle.</summary>
    public void Close(float radius) => site.Closed.Add(new(new(At.X, At.Z), new(radius), true));

    public void CloseBox(float width, float depth) => site.Closed.Add(new(new(At.X, At.Z), new Vector2(width, depth) / 2, false));

    /// <summary>Closes a part of the thing's cells, by its middle as seen from theirs.</summary>
    public void ClosePart(Vector2 middle, Vector2 size) => site.Closed.Add(new(new Vector2(At.X, At.Z) + middle, size / 2, false));

    public void OpenBox(float width, float depth) => site.Bridges.Add(new(new(At.X, At.Z), new Vector2(width, depth) / 2, false));

    /// <summary>Lights up what is around a place of the thing.</summary>
    public void Lamp(Vector3 place, float reach, Vector3 color) => site.Lamps.Add(new(Vector3.Transform(place, Clay.Frame), reach, color));

    public void Effect(string name, Vector3 place, float size = 1) => site.Effects.Add(new(name, Vector3.Transform(place, Clay.Frame), size));
}
