using System.Numerics;
using Lanternvale.ContentBuilder.Markup;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>One drawing, in interface units. The border (left, top, right, bottom) stays unstretched when the sprite is sliced.</summary>
public sealed record SpriteSource(string Name, int Width, int Height, Vector4 Border, Element Drawing)
{
    /// <summary>Its line in a sheet; the drawing itself may come from a piece.</summary>
    public Place Place { get; init; }
}

/// <summary>The drawings of one atlas and the bundle that it becomes.</summary>
public sealed record AtlasSource(string Name, string Address)
{
    public Dictionary<string, SpriteSource> Sprites { get; } = new(StringComparer.Ordinal);
}
