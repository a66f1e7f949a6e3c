using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Clips;

/// <summary>A value that flows through its keys without swinging beyond them. Times are shares of the clip.</summary>
public sealed class Curve
{
    private readonly SortedList<float, Vector3> _keys = [];

    public void Set(float time, Vector3 value) => _keys[time] = value;

    public Vector3? KeyAt(float time) => _keys.TryGetValue(time, out var value) ? value : null;

    /// <summary>What is not set at the beginning begins at rest, and a clip that returns ends as it begins. A loop of several keys flows round instead.</summary>
    public void Finish(WrapMode wrap)
    {
        if (wrap != WrapMode.Loop || _keys.Count == 1) _keys.TryAdd(0, Vector3.Zero);
        if (wrap == WrapMode.Once) _keys.TryAdd(1, _keys[0]);
        if (wrap != WrapMode.Loop) return;
        foreach (var (time, value) in _keys.ToArray())
        {
            _keys.TryAdd(time - 1, value);
            _keys.TryAdd(time + 1, value);
        }
    }

    public Vector3 At(float time)
    {
        var (times, values) = (_keys.Keys, _keys.Values);
        if (time <= times[0]) return values[0];
        for (var i = 1; i < times.Count; i++)
        {
            if (time > times[i]) continue;
            var length = times[i] - times[i - 1];
            return Hermite(values[i - 1], Slope(i - 1) * length, values[i], Slope(i) * length, (time - times[i - 1]) / length);
        }
        return values[^1];
    }

    /// <summary>Level at a turning point and at the ends, else a mean of the two neighbouring slopes.</summary>
    private Vector3 Slope(int i)
    {
        if (i == 0 || i == _keys.Count - 1) return Vector3.Zero;
        var (before, after) = (Rise(i - 1), Rise(i));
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
