using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum SpriteKind { Simple, Sliced, Tiled, Filled }

public enum FillStyle { Horizontal, Vertical, Radial90, Radial180, Radial360 }

/// <summary>
/// Shows a sprite of an atlas. Without an atlas or a name it draws nothing, and neither with a name that the atlas does not know:
/// that is told once.
/// </summary>
public class Sprite : Widget
{
    private static readonly HashSet<(string Atlas, string Sprite)> Missed = [];

    [Stored] public Atlas? Atlas { get; set => Change(ref field, value); }
    [Stored] public string SpriteName { get; set => Change(ref field, value ?? ""); } = "";
    [Stored] public SpriteKind Kind { get; set => Change(ref field, value); }
    [Stored] public FillStyle FillStyle { get; set => Change(ref field, value); }

    /// <summary>The part that a filled sprite shows, from 0 to 1.</summary>
    [Stored] public float FillAmount { get; set => Change(ref field, Math.Clamp(value, 0, 1)); } = 1;

    /// <summary>Fills from the other end, or the other way round.</summary>
    [Stored] public bool Inverted { get; set => Change(ref field, value); }

    /// <summary>The part that is drawn at all: left, bottom, right and top in fractions.</summary>
    [Stored] public Vector4 DrawRegion { get; set => Change(ref field, value); } = new(0, 0, 1, 1);

    /// <summary>The sprite as its atlas knows it; none when there is nothing to draw.</summary>
    public AtlasSprite? Shown => Atlas is { IsDestroyed: false, Texture.IsDestroyed: false } ? Atlas.Find(SpriteName) : null;

    protected internal override bool OnPixelGrid => Kind != SpriteKind.Filled || FillStyle < FillStyle.Radial90;

    /// <summary>The colour of its middle. A glow, which is solid only there, is no ground.</summary>
    protected internal override Color? GroundColor => Shown is { } sprite && PixelAt(sprite, sprite.Width / 5) != null ? PixelAt(sprite, sprite.Width / 2) : null;

    private Color? PixelAt(AtlasSprite sprite, int across) => Ground.Of(Atlas!.Texture, sprite.X + across, sprite.Y + sprite.Height / 2, Color);

    /// <summary>Takes the size in which the sprite was drawn.</summary>
    public void MakePixelPerfect()
    {
        if (Shown is not { } sprite) return;
        Width = (int)MathF.Round(sprite.FullWidth / Atlas!.PixelsPerUnit);
        Height = (int)MathF.Round(sprite.FullHeight / Atlas.PixelsPerUnit);
    }

    protected override void Fill(GeometryBuilder geometry)
    {
        if (Shown is not { } sprite)
        {
            TellMissing();
            return;
        }
        geometry.Texture = Atlas!.Texture;
        var art = new SpriteArt(sprite, Atlas.Texture!, Atlas.PixelsPerUnit);
        var color = Color.Pack();
        switch (Kind)
        {
            case SpriteKind.Sliced: art.Sliced(geometry, LocalArea.Part(DrawRegion), color); break;
            case SpriteKind.Tiled: art.Tiled(geometry, LocalArea.Part(DrawRegion), color); break;
            case SpriteKind.Filled when FillStyle >= FillStyle.Radial90:
                RadialFill.Add(geometry, art.Trimmed(LocalArea), art.Uv, color, FillStyle, FillAmount, Inverted);
                break;
            case SpriteKind.Filled: art.Cropped(geometry, LocalArea, LinearPart(), color); break;
            default: art.Cropped(geometry, LocalArea, DrawRegion, color); break;
        }
    }

    private void TellMissing()
    {
        if (SpriteName == "" || !Atlas.Exists || Atlas.Find(SpriteName) != null) return;
        if (Missed.Add((Atlas.Name, SpriteName))) Log.Warning($"the atlas '{Atlas.Name}' has no sprite '{SpriteName}' for '{Name}'");
    }

    private Vector4 LinearPart() => (FillStyle, Inverted) switch
    {
        (FillStyle.Horizontal, false) => new(0, 0, FillAmount, 1),
        (FillStyle.Horizontal, true) => new(1 - FillAmount, 0, 1, 1),
        (_, false) => new(0, 0, 1, FillAmount),
        _ => new(0, 1 - FillAmount, 1, 1),
    };
}
