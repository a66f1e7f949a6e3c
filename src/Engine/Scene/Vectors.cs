using System.Numerics;

namespace Lanternvale.Engine;

public static class Vectors
{
    extension(Vector3 from)
    {
        /// <summary>A step of some length towards a point, never past it.</summary>
        public Vector3 Towards(Vector3 to, float step)
        {
            var way = to - from;
            var distance = way.Length();
            return distance <= step || distance == 0 ? to : from + way / distance * step;
        }

        /// <summary>The place at a share of the way, which is held between 0 and 1.</summary>
        public Vector3 Blend(Vector3 to, float share) => Vector3.Lerp(from, to, Math.Clamp(share, 0, 1));

        /// <summary>Equal but for rounding.</summary>
        public bool IsNear(Vector3 other) => Vector3.DistanceSquared(from, other) < 1e-10f;
    }

    extension(Vector2 from)
    {
        /// <summary>A step of some length towards a point, never past it.</summary>
        public Vector2 Towards(Vector2 to, float step) => new Vector3(from, 0).Towards(new(to, 0), step).AsVector2();
    }
}
