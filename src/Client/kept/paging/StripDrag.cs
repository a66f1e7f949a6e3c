using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>A finger on a strip of pages: how far it has moved on the strip's plane, and which page it leaves the strip to.</summary>
public struct StripDrag
{
    /// <summary>In units a second. A faster strip goes on to the next page of its way.</summary>
    private const float Flick = 200;
    private const float Strength = 5;

    private Vector3 point, normal;
    private float startX;
    private double startTime;

    public void Press(Transform strip)
    {
        point = UIEvents.LastHitPoint;
        normal = -(UIEvents.CurrentCamera?.Transform.Forward ?? Vector3.UnitZ);
        startX = strip.LocalPosition.X;
        startTime = Clock.RealTime;
    }

    /// <summary>The way in the world since the last call.</summary>
    public Vector3 Move()
    {
        if (UIEvents.CurrentCamera?.ScreenRay(Input.LastTouch) is not { } ray || !ray.Meets(point, normal, out var hit)) return default;
        var way = hit - point;
        point = hit;
        return way;
    }

    public readonly bool IsFlick(float x) => Math.Abs(Speed(x)) > Flick;

    /// <summary>The page to rest on, for a strip that has been let go between its ends.</summary>
    public readonly int PageAt(float x, float firstX, float width)
    {
        var at = (x - firstX) / width;
        if (IsFlick(x)) at = Speed(x) > 0 ? MathF.Ceiling(at) : MathF.Floor(at);
        return (int)MathF.Round(-at);
    }

    public static void Spring(Transform strip, float x) => Spring(strip, strip.LocalPosition with { X = x });

    public static void Spring(Transform strip, Vector3 place) => SpringPosition.Begin(strip.Object, place, Strength);

    public static void Stop(Transform strip) => strip.Object.Get<SpringPosition>()?.Enabled = false;

    private readonly float Speed(float x) => x == startX ? 0 : (x - startX) / (float)Math.Max(Clock.RealTime - startTime, 1e-3);
}
