using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// Moves, turns, scales, fades and colours objects over time from code. Motions start from the value found when they begin.
/// A new one takes its property of the object over from an older one, whose end callbacks then never run.
/// </summary>
public static class Tweens
{
    private static readonly List<Tween> Running = [];

    /// <summary>To a place below the parent.</summary>
    public static Tween MoveLocal(SceneObject target, Vector3 to, float seconds) =>
        Start(target, "position", seconds, () => Between(target.Transform.LocalPosition, to, at => target.Transform.LocalPosition = at));

    /// <summary>To a place in the world.</summary>
    public static Tween Move(SceneObject target, Vector3 to, float seconds) =>
        Start(target, "position", seconds, () => Between(target.Transform.Position, to, at => target.Transform.Position = at));

    public static Tween Scale(SceneObject target, Vector3 to, float seconds) =>
        Start(target, "scale", seconds, () => Between(target.Transform.LocalScale, to, at => target.Transform.LocalScale = at));

    /// <summary>
    /// Turns to local Euler degrees, given absolutely. Whole turns count: from 0 to -3240 is nine turns.
    /// </summary>
    public static Tween Rotate(SceneObject target, Vector3 toDegrees, float seconds) =>
        Start(target, "rotation", seconds, () => Between(target.Transform.LocalEuler, toDegrees, at => target.Transform.LocalEuler = at));

    /// <summary>Fades a panel, or every widget under the object.</summary>
    public static Tween Alpha(SceneObject target, float to, float seconds) => Start(target, "alpha", seconds, () =>
    {
        var fade = new Fade(target);
        var from = fade.Alpha;
        return share => fade.Alpha = float.Lerp(from, to, share);
    });

    /// <summary>Any number; ends early when its owner is destroyed. Values of one owner and name replace each other.</summary>
    public static Tween Value(EngineObject? owner, float from, float to, float seconds, Action<float> update, string name = "value") =>
        Start(owner, name, seconds, () => share => update(float.Lerp(from, to, share)));

    /// <summary>
    /// Shakes the local position about where it stands: it begins at an offset and settles back. An axis without an offset keeps still;
    /// the others swing as far as the offset or the amplitude, whichever is more, once every <paramref name="period"/> seconds.
    /// </summary>
    public static Tween Shake(SceneObject target, float seconds, Vector3 offset, float amplitude, float period) =>
        Start(target, "position", seconds, () =>
        {
            var rest = target.Transform.LocalPosition;
            return share =>
            {
                var fading = share >= 1 ? 0 : MathF.Pow(2, -10 * share);
                var turn = share * seconds / period * MathF.Tau;
                target.Transform.LocalPosition = rest + fading * new Vector3(Swing(offset.X), Swing(offset.Y), Swing(offset.Z));

                float Swing(float start)
                {
                    if (start == 0) return 0;
                    var reach = Math.Max(amplitude, Math.Abs(start));
                    return reach * MathF.Sin(turn + MathF.Asin(start / reach));
                }
            };
        });

    /// <summary>Stops all that runs on an object and its components, where it stands.</summary>
    public static void Stop(EngineObject target)
    {
        foreach (var tween in Running)
            if (tween.Target == target || (tween.Target as Component)?.Object == target) tween.Stop();
    }

    public static bool IsRunning(EngineObject target) => Running.Exists(tween => tween.Target == target && !tween.IsDone);

    internal static void Step()
    {
        var count = Running.Count;
        for (var i = 0; i < count; i++)
        {
            try { Running[i].Step(); }
            catch (Exception error) { Running[i].Stop(); Log.Exception(error, $"tween of the {Running[i].Property} of {Running[i].Target}"); }
        }
        Running.RemoveAll(static tween => tween.IsDone);
    }

    internal static void StopOthers(Tween newer)
    {
        if (newer.Target == null) return;
        foreach (var tween in Running)
            if (tween != newer && tween.HasBegun && tween.Target == newer.Target && tween.Property == newer.Property) tween.Stop();
    }

    internal static void Reset() => Running.Clear();

    private static Tween Start(EngineObject? target, string property, float seconds, Func<Action<float>> begin)
    {
        var tween = new Tween(target, property, seconds, begin);
        Running.Add(tween);
        return tween;
    }

    private static Action<float> Between(Vector3 from, Vector3 to, Action<Vector3> set) => share => set(Vector3.Lerp(from, to, share));
}
