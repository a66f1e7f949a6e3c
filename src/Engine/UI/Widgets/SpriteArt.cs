using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Lays the art of one atlas sprite into a rectangle.</summary>
internal readonly struct SpriteArt
{
    private readonly AtlasSprite _sprite;
    private readonly Vector2 _pixel;
    private readonly float _unitsPerPixel;

    public SpriteArt(AtlasSprite sprite, Texture texture, float pixelsPerUnit)
    {
        _sprite = sprite;
        _pixel = new(1f / texture.Width, 1f / texture.Height);
        _unitsPerPixel = 1 / pixelsPerUnit;
        Uv = new(sprite.X * _pixel.X, (sprite.Y + sprite.Height) * _pixel.Y, (sprite.X + sprite.Width) * _pixel.X, sprite.Y * _pixel.Y);
    }

    /// <summary>Its sides on the picture: left, bottom, right, top.</summary>
    public Vector4 Uv { get; }

    /// <summary>The rectangle without the rim that was empty in the art.</summary>
    public Vector4 Trimmed(in Vector4 area)
    {
        var trim = _sprite.Trim;
        if (trim == Vector4.Zero) return area;
        var (width, height) = ((float)_sprite.FullWidth, (float)_sprite.FullHeight);
        return area.Part(new(trim.X / width, trim.W / height, 1 - trim.Z / width, 1 - trim.Y / height));
    }

    /// <summary>The whole sprite stretched to the area, of which only a part is drawn.</summary>
    public void Cropped(GeometryBuilder geometry, in Vector4 area, in Vector4 part, uint color)
    {
        var full = Trimmed(area);
        var shown = Area.Overlap(full, area.Part(part));
        var (size, shownSize) = (full.AreaSize, shown.AreaSize);
        if (shownSize.X <= 0 || shownSize.Y <= 0) return;
        geometry.Quad(shown, Uv.Part(new(
            (shown.X - full.X) / size.X, (shown.Y - full.Y) / size.Y, (shown.Z - full.X) / size.X, (shown.W - full.Y) / size.Y)), color);
    }

    /// <summary>Corners keep their size, edges stretch one way, the middle both.</summary>
    public void Sliced(GeometryBuilder geometry, in Vector4 area, uint color)
    {
        var border = _sprite.Border;
        if (border == Vector4.Zero) { Cropped(geometry, area, new(0, 0, 1, 1), color); return; }
        var size = area.AreaSize;
        if (size.X <= 0 || size.Y <= 0) return;
        var shrinkX = Math.Min(_unitsPerPixel, size.X / Math.Max(1, border.X + border.Z));
        var shrinkY = Math.Min(_unitsPerPixel, size.Y / Math.Max(1, border.Y + border.W));
        ReadOnlySpan<float> x = [area.X, area.X + border.X * shrinkX, area.Z - border.Z * shrinkX, area.Z];
        ReadOnlySpan<float> y = [area.Y, area.Y + border.W * shrinkY, area.W - border.Y * shrinkY, area.W];
        ReadOnlySpan<float> u = [Uv.X, Uv.X + border.X * _pixel.X, Uv.Z - border.Z * _pixel.X, Uv.Z];
        ReadOnlySpan<float> v = [Uv.Y, Uv.Y - border.W * _pixel.Y, Uv.W + border.Y * _pixel.Y, Uv.W];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row + 1] > y[row])
                    geometry.Quad(new(x[column], y[row], x[column + 1], y[row + 1]), new(u[column], v[row], u[column + 1], v[row + 1]), color);
    }

    /// <summary>Repeats the sprite in its own size from the top left; what sticks out is cut off.</summary>
    public void Tiled(GeometryBuilder geometry, in Vector4 area, uint color)
    {
        var (width, height) = (_sprite.Width * _unitsPerPixel, _sprite.Height * _unitsPerPixel);
        if (width <= 0 || height <= 0) return;
        for (var top = area.W; top > area.Y + 0.01f; top -= height)
            for (var left = area.X; left < area.Z - 0.01f; left += width)
            {
                var (right, bottom) = (Math.Min(left + width, area.Z), Math.Max(top - height, area.Y));
                geometry.Quad(new(left, bottom, right, top), Uv.Part(new(0, 1 - (top - bottom) / height, (right - left) / width, 1)), color);
            }
    }
}
