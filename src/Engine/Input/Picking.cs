using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Where a ray met an object.</summary>
public readonly record struct Hit(BoxCollider Collider, Vector3 Point, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>Finds what lies under the pointer.</summary>
public static class Picking
{
    internal static readonly List<BoxCollider> Live = [];

    /// <summary>The nearest box that the camera sees at a place of the screen.</summary>
    public static Hit? At(Camera camera, Vector2 pixels) => First(camera.ScreenRay(pixels), camera.Mask, camera.Far);

    public static Hit? First(Ray ray, uint layers = ~0u, float reach = float.PositiveInfinity)
    {
        Hit? nearest = null;
        foreach (var box in Live)
        {
            if ((layers & 1u << box.Object.Layer) == 0 || !Meets(ray, box, out var distance) || distance > reach) continue;
            if (nearest is { } known && known.Distance <= distance) continue;
            nearest = new(box, ray.At(distance), distance);
        }
        return nearest;
    }

    /// <summary>
    /// Tests the ray in the box's own space, where the box stands straight. The way is not brought to unit length there,
    /// so that distances along it stay those of the world.
    /// </summary>
    public static bool Meets(Ray ray, BoxCollider box, out float distance)
    {
        distance = 0;
        if (!Matrix4x4.Invert(box.Transform.World, out var toBox)) return false;
        var from = Vector3.Transform(ray.From, toBox) - box.Center;
        var way = Vector3.TransformNormal(ray.Way, toBox);
        var half = Vector3.Abs(box.Size) / 2;
        float enter = 0, leave = float.PositiveInfinity;
        for (var axis = 0; axis < 3; axis++)
        {
            if (Math.Abs(way[axis]) < 1e-9f)
            {
                if (Math.Abs(from[axis]) > half[axis]) return false;
                continue;
            }
            var one = (-half[axis] - from[axis]) / way[axis];
            var other = (half[axis] - from[axis]) / way[axis];
            enter = Math.Max(enter, Math.Min(one, other));
            leave = Math.Min(leave, Math.Max(one, other));
        }
        distance = enter;
        return enter <= leave;
    }
}
