using System.Collections;
using System.Numerics;

namespace com.game.manager;

/// <summary>
/// Shakes the scene and punches the camera's zoom. It is the map that shakes: the camera holds still meanwhile, and does not follow the player.
/// </summary>
public static class CameraEffectManager
{
    private static Tween? entryShake;
    private static CoroutineTask? zoom;

    /// <summary>The shake of a hit, unless the player has switched it off.</summary>
    public static void ShakeCamera(float delaySeconds, float shakeSeconds)
    {
        if (SystemSettingMode.Instance.CritShake) TweenShakeCamera(delaySeconds, shakeSeconds);
    }

    /// <summary>A shake that belongs to the story, or to a skill.</summary>
    public static void TweenShakeCamera(float delaySeconds, float shakeSeconds)
    {
        if (delaySeconds > 0) Timers.After(delaySeconds, () => Shake(shakeSeconds, new(0.5f, 0.7f, 0), 1, 0.06f));
        else Shake(shakeSeconds, new(0.5f, 0.7f, 0), 1, 0.06f);
    }

    /// <summary>A small one on every entry into a scene.</summary>
    public static void NormalAttackShake()
    {
        if (SystemSettingMode.Instance.CritShake && entryShake is null or { IsDone: true }) entryShake = Shake(0.1f, new(0.15f, 0.15f, 0), 0.2f, 0.12f);
    }

    /// <summary>In to a share of the present size within a few frames, and out again. A second punch waits for nobody: it is left out.</summary>
    /// <param name="stepSizePercent">The share of the way that a frame takes.</param>
    public static void ScaleInOutCamera(float delay, float stepSizePercent, float toSizePercent)
    {
        if (zoom is not { Running: true }) zoom = CoroutineManager.StartCoroutine(ScaleScaleInOutCamera(delay, stepSizePercent, toSizePercent));
    }

    /// <summary>Steps the size up to a greater one.</summary>
    public static void ScaleOutCamera(float stepSize, float toSize) => CoroutineManager.StartCoroutine(StepScaleOutCamera(stepSize, toSize));

    private static Tween? Shake(float seconds, Vector3 offset, float amplitude, float period)
    {
        if (MapParser.Instance.MapObject is not { IsDestroyed: false } map) return null;
        MyCamera.stopMove = true;
        map.Transform.Position = Vector3.Zero;
        return Tweens.Shake(map, seconds, offset, amplitude, period).Then(static () => MyCamera.stopMove = false);
    }

    private static IEnumerator ScaleScaleInOutCamera(float delay, float stepSizePercent, float toSizePercent)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        if (!MyCamera.Instance.Exists) yield break;
        var size = MyCamera.Instance.OrthographicSize;
        var target = size * toSizePercent;
        var step = stepSizePercent * (size - target);
        yield return StepScaleInCamera(step, target, null);
        yield return StepScaleOutCamera(step, size);
    }

    public static IEnumerator StepScaleInCamera(float stepSize, float toSize, Action? callBack)
    {
        for (var at = SizeNow - stepSize; at > toSize && stepSize > 0; at -= stepSize) yield return Take(at);
        yield return Take(toSize);
        callBack?.Invoke();
    }

    public static IEnumerator StepScaleOutCamera(float stepSize, float toSize)
    {
        for (var at = SizeNow + stepSize; at < toSize && stepSize > 0; at += stepSize) yield return Take(at);
        Take(toSize);
    }

    private static float SizeNow => MyCamera.Instance.Exists ? MyCamera.Instance.OrthographicSize : 0;

    private static object? Take(float size)
    {
        if (MyCamera.Instance.Exists) MyCamera.Instance.OrthographicSize = size;
        return null;
    }
}
