using System.Numerics;

namespace com.world.bases.consts;

/// <summary>Eight directions on the screen, and where a vector points.</summary>
public static class Directions
{
    public const int
        Top = 1,
        Right = 2,
        Down = 3,
        Left = 4,
        TopRight = 5,
        TopLeft = 6,
        DownRight = 7,
        DownLeft = 8;
    public const int LeftRightRand = 100, LeftRihgtNone = 101;

    /// <summary>The camera looks at the ground from a corner, so "up" on the screen is this much off the world's.</summary>
    private const float CameraTurn = 45;

    public static int GetDirByVector2(float x, float y)
    {
        if (x == 0) return y > 0 ? Top : y < 0 ? Down : 0;
        var slope = y / x;
        return x > 0
            ? slope switch { > 5 => Top, > 0.5f => TopRight, > -0.5f => Right, > -5 => DownRight, _ => Down }
            : slope switch { < -5 => Top, < -0.5f => TopLeft, < 0.5f => Left, < 5 => DownLeft, _ => Down };
    }

    /// <summary>The world yaw of a direction on the screen: up is -45, right is 45.</summary>
    public static float GetAngleByVector2(float x, float y) => Angle_180(new(x, y), Vector2.UnitY) - CameraTurn;

    /// <summary>The angle from one vector to the other in degrees, positive against the clock.</summary>
    public static float Angle_180(Vector2 from, Vector2 to)
    {
        var lengths = from.Length() * to.Length();
        if (lengths == 0) return 0;
        var angle = MathF.Acos(Math.Clamp(Vector2.Dot(from, to) / lengths, -1, 1)) / Angles.ToRadians;
        return from.X * to.Y - from.Y * to.X > 0 ? angle : -angle;
    }
}
