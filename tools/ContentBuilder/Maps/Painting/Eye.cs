using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>
/// Looks at the map from one side without perspective. Everything that is painted lies in the map's own space: x to the right
/// of the screen, y up, z away from who looks, in world units.
/// </summary>
public sealed class Eye
{
    /// <summary>How steeply the game's camera looks down, in degrees: steep enough to show the ground, low enough to show faces.</summary>
    public const float Pitch = 38;

    public static readonly float Sin = MathF.Sin(Pitch * MathF.PI / 180), Cos = MathF.Cos(Pitch * MathF.PI / 180);

    public Eye(Vector3 forward, float scale)
    {
        Forward = Vector3.Normalize(forward);
        Right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, Forward));
        Up = Vector3.Cross(Forward, Right);
        Scale = scale;
    }

    public Vector3 Right { get; }
    public Vector3 Up { get; }
    public Vector3 Forward { get; }

    /// <summary>Samples a world unit.</summary>
    public float Scale { get; }

    /// <summary>The game's camera.</summary>
    public static Eye Camera(float scale) => new(new(0, -Sin, Cos), scale);

    /// <summary>Samples to the right and up, and the distance in world units.</summary>
    public Vector3 See(Vector3 at) => new(Vector3.Dot(at, Right) * Scale, Vector3.Dot(at, Up) * Scale, Vector3.Dot(at, Forward));

    public Vector3 Place(float right, float up, float distance) => Right * (right / Scale) + Up * (up / Scale) + Forward * distance;
}
