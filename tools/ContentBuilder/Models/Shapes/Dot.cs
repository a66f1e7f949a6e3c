using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>A little dome that looks ahead, for eyes, buttons and cheeks.</summary>
public static class Dot
{
    public static Solid Make(Part part)
    {
        var solid = new Solid();
        var sides = part.Sides > 0 ? part.Sides : 8;
        int[] rim = Ring(0.5f, 0), inner = part.Rings > 1 ? Ring(0.33f, 0.8f) : rim;
        if (inner != rim) solid.Bridge(rim, inner);
        solid.Close(inner, solid.Add(new(0, 0, 1), 0.5f), before: false);
        return solid;

        int[] Ring(float radius, float height) => solid.AddRing(Enumerable.Range(0, sides).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides);
            return new Vector3(sin * radius, cos * radius, height);
        }), at => 0.5f - at.Y);
    }

    /// <summary>Lays a part that was made flat onto the front of a ball, so that it follows the curve.</summary>
    public static void Wrap(Solid solid, Part ball, Matrix4x4 ballBone)
    {
        var (center, half) = (ballBone.Translation + ball.At, ball.Size / 2);
        solid.Move(at =>
        {
            var (x, y) = ((at.X - center.X) / half.X, (at.Y - center.Y) / half.Y);
            var z = MathF.Sqrt(MathF.Max(0.05f, 1 - x * x - y * y));
            var outwards = Vector3.Normalize(new(x / half.X, y / half.Y, z / half.Z));
            return new Vector3(at.X, at.Y, center.Z + z * half.Z) + outwards * (at.Z - ballBone.Translation.Z - 0.003f);
        });
    }
}
