using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Shows a whole texture, or what a camera draws on a render target.</summary>
public sealed class Picture : Widget
{
    private const int Slices = 32;

    [Stored] public Texture? Texture { get; set => Change(ref field, value); }

    /// <summary>The part of the texture that is shown: left, bottom, right and top in fractions. Beyond 0 and 1 a repeating texture goes on.</summary>
    [Stored] public Vector4 Region { get; set => Change(ref field, value); } = new(0, 0, 1, 1);

    [Stored] public float PixelsPerUnit { get; set => Change(ref field, value); } = 1;

    /// <summary>Shows only the ellipse that fits into it.</summary>
    [Stored] public bool IsRound { get; set => Change(ref field, value); }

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
        var area = LocalArea;
        var uv = new Vector4(Region.X, 1 - Region.Y, Region.Z, 1 - Region.W);
        var color = Color.Pack();
        if (!IsRound) geometry.Quad(area, uv, color);
        else
            for (var slice = 0; slice < Slices; slice++) geometry.Triangle(At(0.5f, 0.5f), OnRim(slice), OnRim(slice + 1));

        Vertex OnRim(int slice) => At((1 + MathF.Sin(slice * MathF.Tau / Slices)) / 2, (1 + MathF.Cos(slice * MathF.Tau / Slices)) / 2);

        Vertex At(float x, float y) =>
            new(new(float.Lerp(area.X, area.Z, x), float.Lerp(area.Y, area.W, y), 0), new(float.Lerp(uv.X, uv.Z, x), float.Lerp(uv.Y, uv.W, y)), color);
    }
}
