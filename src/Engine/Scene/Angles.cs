/*
 * Converts between Euler angles, directions, quaternions and matrices. The matrices follow
 * System.Numerics: a point is a row vector, so the first three rows are the axes and the fourth is
 * the position. Compose builds such a matrix and InverseOrFlat undoes it, even where a scale is
 * zero.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Turns in degrees: Euler angles are applied z first, then x, then y, and read back as 0 to 360.</summary>
public static class Angles
{
    public const float ToRadians = MathF.PI / 180f;

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    public static Vector3 ToEuler(Quaternion q)
    {
        var sinPitch = 2 * (q.W * q.X - q.Y * q.Z);
        // Within about a quarter degree of straight up or down, yaw and roll turn about the same
        // axis and cannot be told apart. Yaw takes the whole turn and roll becomes 0: (90, 50, 20)
        // reads back as (90, 30, 0). This also keeps Asin below within its range.
        if (MathF.Abs(sinPitch) > 0.99999f)
        {
            var yawOnly = 2 * MathF.Atan2(q.Y, q.W);
            return new(Wrap(MathF.CopySign(90, sinPitch)), Wrap(yawOnly / ToRadians), 0);
        }
        var pitch = MathF.Asin(sinPitch);
        var yaw = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
        var roll = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        return new(Wrap(pitch / ToRadians), Wrap(yaw / ToRadians), Wrap(roll / ToRadians));
    }

    /// <summary>The same angle in 0 (included) to 360 (excluded).</summary>
    public static float Wrap(float degrees)
    {
        // The remainder keeps the sign, so -30 stays -30 and then becomes 330. Values within a
        // ten-thousandth of a full turn snap to 0, so that rounding noise does not flip between 0
        // and 360.
        var turned = degrees % 360f;
        if (turned < 0) turned += 360f;
        return turned >= 359.9999f || turned < 0.0001f ? 0 : turned;
    }

    public static Quaternion LookAlong(Vector3 way, Vector3 up)
    {
        if (way.LengthSquared() < 1e-12f) return Quaternion.Identity;
        var forward = Vector3.Normalize(way);
        var right = Vector3.Cross(up, forward);
        // With the way parallel to up the cross product vanishes, so the x axis serves as right.
        right = right.LengthSquared() < 1e-10f ? Vector3.UnitX : Vector3.Normalize(right);
        var trueUp = Vector3.Cross(forward, right);
        // The rows are where the x, y and z axes end up; z points along the way.
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0, trueUp.X, trueUp.Y, trueUp.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
    }

    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        if (to.LengthSquared() < 1e-12f) return Quaternion.Identity;
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        var cosine = Vector3.Dot(from, to);
        if (cosine < -0.99999f) return Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        // Normalizing this gives the half-angle quaternion without trigonometry: at a right angle
        // the cross product has length 1 and w is 1, so both become 0.707, a turn of 90 degrees.
        return Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + cosine));
    }

    internal static Matrix4x4 Compose(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var m = Matrix4x4.CreateFromQuaternion(rotation);
        // Scaling the rows means that scale applies first, then rotation, then position.
        return new(
            m.M11 * scale.X, m.M12 * scale.X, m.M13 * scale.X, 0,
            m.M21 * scale.Y, m.M22 * scale.Y, m.M23 * scale.Y, 0,
            m.M31 * scale.Z, m.M32 * scale.Z, m.M33 * scale.Z, 0,
            position.X, position.Y, position.Z, 1);
    }

    /// <summary>The inverse; an axis that was scaled to nothing maps to nothing instead of to infinity.</summary>
    internal static Matrix4x4 InverseOrFlat(Matrix4x4 m)
    {
        if (Matrix4x4.Invert(m, out var inverse)) return inverse;
        Vector3 x = new(m.M11, m.M12, m.M13), y = new(m.M21, m.M22, m.M23), z = new(m.M31, m.M32, m.M33);
        // Dividing by the squared length turns an axis of length 2 into one of length 1/2. This
        // inverts exactly as long as the axes are at right angles, as Compose makes them.
        static Vector3 Reciprocal(Vector3 axis) => axis.LengthSquared() < 1e-20f ? Vector3.Zero : axis / axis.LengthSquared();
        x = Reciprocal(x);
        y = Reciprocal(y);
        z = Reciprocal(z);
        var t = m.Translation;
        // The reciprocal axes go in as columns, and the last row takes the position away again.
        return new(
            x.X, y.X, z.X, 0, x.Y, y.Y, z.Y, 0, x.Z, y.Z, z.Z, 0,
            -Vector3.Dot(t, x), -Vector3.Dot(t, y), -Vector3.Dot(t, z), 1);
    }
}
