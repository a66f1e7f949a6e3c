using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>What the sun sees is lit; the rest lies in shadow, with soft edges.</summary>
public sealed class Shadows
{
    private const float Scale = 30, Margin = 0.05f;

    private readonly Eye _sun;
    private readonly Sheet _seen;
    private readonly int _left, _low;

    public Shadows(Clay clay, Vector3 toSun, Vector2 ground)
    {
        _sun = new(-toSun, Scale);
        var corners = new[] { new(0, 0, 0), new(ground.X, 0, 0), new(0, 0, ground.Y), new Vector3(ground.X, 0, ground.Y) }.Select(_sun.See).ToList();
        _left = (int)corners.Min(at => at.X) - 8;
        _low = (int)corners.Min(at => at.Y) - 8;
        _seen = new(_sun, _left, _low, (int)corners.Max(at => at.X) + 8 - _left, (int)corners.Max(at => at.Y) + 120 - _low);
        Array.Fill(_seen.Distance, float.MaxValue);
        _seen.Draw(clay);
    }

    /// <summary>From 0 in full shadow to 1 in full light: the share of a little square, which glides from sample to sample.</summary>
    public float Light(Vector3 at)
    {
        var place = _sun.See(at);
        var (x, y) = (place.X - _left - 2, place.Y - _low - 2);
        var (column, row) = ((int)x, (int)y);
        if (column < 0 || row < 0 || column + 4 > _seen.Width || row + 4 > _seen.Height) return 1;
        var (partX, partY, light) = (x - column, y - row, 0f);
        for (var j = 0; j < 4; j++)
        {
            var samples = _seen.Distance.AsSpan((row + j) * _seen.Width + column, 4);
            var nearest = place.Z - Margin;
            var lit = (samples[0] > nearest ? 1 - partX : 0) + (samples[1] > nearest ? 1 : 0) + (samples[2] > nearest ? 1 : 0) + (samples[3] > nearest ? partX : 0);
            light += lit * (j == 0 ? 1 - partY : j == 3 ? partY : 1);
        }
        return light / 9;
    }
}
