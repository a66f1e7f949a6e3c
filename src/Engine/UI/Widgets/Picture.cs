using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Shows a whole texture, or what a camera draws on a render target.</summary>
public sealed class Picture : Widget
{
    [Stored] public Texture? Texture { get; set => Change(ref field, value); }

    /// <summary>The part of the texture that is shown: left, bottom, right and top in fractions. Beyond 0 and 1 a repeating texture goes on.</summary>
    [Stored] public Vector4 Region { get; set => Change(ref field, value); } = new(0, 0, 1, 1);

    [Stored] public float PixelsPerUnit { get; set => Change(ref field, value); } = 1;

    /// <summary>Takes the size of the texture.</summary>
    public void MakePixelPerfect()
    {
        if (Texture is not { IsDestroyed: false } texture) return;
        Width = (int)MathF.Round(texture.Width / PixelsPerUnit);
        Height = (int)MathF.Round(texture.Height / PixelsPerUnit);
    }

    protected override void Fill(GeometryBuilder geometry)
    {
        if (!Texture.Exists) return;
        geometry.Texture = Texture;
        geometry.Quad(LocalArea, new(Region.X, 1 - Region.Y, Region.Z, 1 - Region.W), Color.Pack());
    }
}
