using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// A part of an atlas picture, in pixels from its top left. Border is what a sliced sprite keeps unstretched
/// (left, top, right, bottom); trim is the empty rim that was cut off when packing, in the same order.
/// </summary>
public sealed record AtlasSprite(string Name, int X, int Y, int Width, int Height, Vector4 Border = default, Vector4 Trim = default)
{
    /// <summary>Size of the whole sprite with its cut-off rim.</summary>
    public int FullWidth => Width + (int)(Trim.X + Trim.Z);
    public int FullHeight => Height + (int)(Trim.Y + Trim.W);
}

/// <summary>Sprites by name on one picture. It sits on an object that is named like the atlas.</summary>
public sealed class Atlas : Component
{
    private readonly Dictionary<string, AtlasSprite> _byName = new(StringComparer.Ordinal);

    [Stored] public Texture? Texture { get; set; }

    /// <summary>Art is drawn this many pixels per interface unit, so that it stays sharp in larger windows.</summary>
    [Stored] public float PixelsPerUnit { get; set; } = 1;

    [Stored]
    public AtlasSprite[] Sprites
    {
        get => [.. _byName.Values];
        set
        {
            _byName.Clear();
            foreach (var sprite in value) _byName.Add(sprite.Name, sprite);
        }
    }

    public AtlasSprite? Find(string? name) => string.IsNullOrEmpty(name) ? null : _byName.GetValueOrDefault(name);
}
