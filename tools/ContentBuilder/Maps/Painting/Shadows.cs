/*
 * Draws the clay once as the sun sees it, keeping only distances, and then answers for any place
 * how much sunlight reaches it. The constructor does all the drawing, so clay that is added later
 * throws no shadow. Light only compares a place's own distance from the sun with those kept around
 * it.
 */
using System.Numerics;
using System.Runtime.Intrinsics;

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
        _seen = new(_sun, clay, _left, _low, (int)corners.Max(at => at.X) + 8 - _left, (int)corners.Max(at => at.Y) + 120 - _low, onlyDistance: true);
        // Rented room may hold old distances, so it is emptied before drawing. Samples that no
        // clay covers stay at the largest float and count as lit.
        _seen.LeaveEmpty();
        _seen.Draw();
    }

    /// <summary>From 0 in full shadow to 1 in full light: the share of a little square, which glides from sample to sample.</summary>
    public float Light(Vector3 at)
    {
        var place = _sun.See(at);
        var (x, y) = (place.X - _left - 2, place.Y - _low - 2);
        var (column, row) = ((int)x, (int)y);
        // Lit loads four floats without checking the last three, so this test must keep all 4 by 4
        // samples inside the window.
        if (column < 0 || row < 0 || column + 4 > _seen.Width || row + 4 > _seen.Height) return 1;
        var partX = x - column;
        var partY = y - row;
        // Without the margin a surface would shade itself: at distance 10, only clay at 9.95 or
        // nearer shades.
        var nearest = Vector128.Create(place.Z - Margin);
        var first = row * _seen.Stride + column;
        var a = Lit(0);
        var b = Lit(1);
        var c = Lit(2);
        var d = Lit(3);
        if ((a | b | c | d) == Vector128<float>.Zero) return 0;
        return (Share(a) * (1 - partY) + Share(b) + Share(c) + Share(d) * partY) / 9;

        Vector128<float> Lit(int up) => Vector128.GreaterThan(Vector128.LoadUnsafe(ref _seen.Distance[first + up * _seen.Stride]), nearest);

        float Share(Vector128<float> lit)
        {
            // The mask keeps a weight or makes it 0. With partX 0.25 the weights are 0.75, 1, 1
            // and 0.25, which sum to 3; rows are weighted likewise, hence the division by 9.
            var shares = lit & Vector128.Create(1 - partX, 1, 1, partX);
            return shares[0] + shares[1] + shares[2] + shares[3];
        }
    }
}
