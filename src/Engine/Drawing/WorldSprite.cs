/*
 * Draws a picture by stretching one unit square that all sprites share. The size comes from Size,
 * else from the atlas part, else from the texture, and serves both the ball for the sight test and
 * the drawing itself. Drawing borrows the material: tint and texture window are changed for one
 * call and then put back.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>A picture standing in the world, in its object's x–y plane. It takes a whole texture, or a sprite of an atlas.</summary>
public sealed class WorldSprite : Renderer, IPainted
{
    private static readonly Quads Square = new();

    /// <summary>
    /// The edges lie half a unit from the middle, so scaling by the drawn size gives just that
    /// size; white leaves the colour to the tint.
    /// </summary>
    static WorldSprite() => Square.Add(default, new(0.5f, 0, 0), new(0, 0.5f, 0), uint.MaxValue);

    public Material Material { get; set; } = new();

    [Stored] public Texture? Texture { get; set; }
    [Stored] public Atlas? Atlas { get; set; }
    [Stored] public string Sprite { get; set; } = "";
    [Stored] public Color Color { get; set; } = Color.White;

    /// <summary>In world units; a size of 0 follows from the picture's pixels.</summary>
    [Stored] public Vector2 Size { get; set; }
    [Stored] public float PixelsPerUnit { get; set; } = 100;

    /// <summary>Turns itself towards whichever camera draws it.</summary>
    [Stored] public bool FacesCamera { get; set; }

    [Stored] public Blend Blend { get => Material.Blend; set => Material.Blend = value; }

    /// <summary>In world units, also where it follows from the picture.</summary>
    public Vector2 DrawnSize
    {
        get
        {
            // Only (0, 0) counts as unset; (2, 0) is returned as it is.
            if (Size != default) return Size;
            // A part of 200 by 100 pixels at 100 per unit gives 2 by 1.
            if (Atlas.Exists && Atlas.Find(Sprite) is { } part) return new Vector2(part.Width, part.Height) / PixelsPerUnit;
            return Texture.Exists ? new Vector2(Texture.Width, Texture.Height) / PixelsPerUnit : default;
        }
    }

    public override (Vector3 Center, float Radius) Reach
    {
        get
        {
            var scale = Vector3.Abs(Transform.WorldScale);
            // Half the diagonal holds for any rotation: 3 by 4 at scale 1 gives 2.501. The small
            // addition keeps an empty picture from radius 0, which would mean always drawn.
            return (Transform.Position, (DrawnSize * new Vector2(scale.X, scale.Y)).Length() / 2 + 0.001f);
        }
    }

    protected override void Draw(IGraphics graphics, Camera camera)
    {
        var part = Atlas.Exists ? Atlas.Find(Sprite) : null;
        // A sprite name that the atlas lacks falls back to the whole texture.
        var picture = part == null ? Texture : Atlas!.Texture;
        if (!picture.Exists || Color.A <= 0) return;

        var ownTint = Material.Tint;
        var ownOffset = Material.TextureOffset;
        var ownScale = Material.TextureScale;
        Material.Texture = picture;
        Material.Tint = ownTint * Color;
        if (part != null)
        {
            var pixels = new Vector2(picture.Width, picture.Height);
            Material.TextureOffset = new Vector2(part.X, part.Y) / pixels;
            Material.TextureScale = new Vector2(part.Width, part.Height) / pixels;
        }
        Square.DrawAgain(graphics, Matrix4x4.CreateScale(new Vector3(DrawnSize, 1)) * Placement(camera), Material);
        // Without this, the next drawing would multiply the tint by Color once more.
        Material.Tint = ownTint;
        Material.TextureOffset = ownOffset;
        Material.TextureScale = ownScale;
    }

    private Matrix4x4 Placement(Camera camera) =>
        FacesCamera ? Angles.Compose(Transform.Position, camera.Transform.Rotation, Transform.WorldScale) : Transform.World;
}
