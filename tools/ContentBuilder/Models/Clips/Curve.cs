using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Clips;

/// <summary>A value that flows through its keys without swinging beyond them. Times are shares of the clip.</summary>
public sealed class Curve
{
    private readonly SortedList<float, Vector3> _keys = [];

    public void Set(float time, Vector3 value) => _keys[time] = value;

    public Vector3? KeyAt(float time) => _keys.TryGetValue(time, out var value) ? value : null;

    /// <summary>What is not set at the beginning begins at rest; a loop ends as it begins, and so does a clip that returns.</summary>
    public void Finish(bool returns)
    {
        _keys.TryAdd(0, Vector3.Zero);
        if (returns) _keys.TryAdd(1, _keys[0]);
    }

    public Vector3 At(float time, bool loops)
    {
        var (times, values) = (_keys.Keys, _keys.Values);
        if (time <= times[0]) return values[0];
        for (var i = 1; i < times.Count; i++)
        {
            if (time > times[i]) continue;
            var length = times[i] - times[i - 1];
            var (from, to) = (Slope(i - 1, loops), Slope(i, loops));
            return Hermite(values[i - 1], from * length, values[i], to * length, (time - times[i - 1]) / length);
        }
        return values[^1];
    }

    /// <summary>Level at a turning point and at the ends, else a mean of the two neighbouring slopes.</summary>
    private Vector3 Slope(int i, bool loops)
    {
        var last = _keys.Count - 1;
        if (last < 1 || !loops && (i == 0 || i == last)) return Vector3.Zero;
        var before = i > 0 ? Rise(i - 1) : Rise(last - 1);
        var after = i < last ? Rise(i) : Rise(0);
        return new(Mean(before.X, after.X), Mean(before.Y, after.Y), Mean(before.Z, after.Z));

        static float Mean(float a, float b) => a * b <= 0 ? 0 : 2 * a * b / (a + b);
    }

    private Vector3 Rise(int i) => (_keys.Values[i + 1] - _keys.Values[i]) / (_keys.Keys[i + 1] - _keys.Keys[i]);

    private static Vector3 Hermite(Vector3 a, Vector3 slopeA, Vector3 b, Vector3 slopeB, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return a * (2 * t3 - 3 * t2 + 1) + slopeA * (t3 - 2 * t2 + t) + b * (3 * t2 - 2 * t3) + slopeB * (t3 - t2);
    }
}
