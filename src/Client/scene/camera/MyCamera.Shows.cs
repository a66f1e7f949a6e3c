using System.Collections;
using System.Numerics;

namespace com.world.bases;

public delegate void ShowCopyWinEffectCallback();

// What the camera does beside following: it travels, circles the player, and comes near when a dungeon is won.
public sealed partial class MyCamera
{
    private const float ShrinkWhileCircling = 0.45f, WinZoom = 0.7f, SmallZoom = 0.1f, SizeStep = 0.1f;

    private (Vector3 Position, Quaternion Rotation, SceneObject? Parent)? beforeCircling;
    private ShowCopyWinEffectCallback? _callback;

    public void StartMoveToPointTween(Vector3 position, Action? callBack) => StartRoutine(MoveToPointTween(position, callBack));

    /// <summary>Travels to a place and stays there.</summary>
    private IEnumerator MoveToPointTween(Vector3 position, Action? callBack)
    {
        IsRuning = false;
        while (!Move(position, true, false, false, 0)) yield return null;
        callBack?.Invoke();
    }

    /// <summary>Steps the size up, or down, until it has passed the one that the place asks for.</summary>
    public IEnumerator InvokeOrthographicSize(bool isAdd)
    {
        do
        {
            yield return Wait.Seconds(0.1f);
            OrthographicSize += isAdd ? SizeStep : -SizeStep;
        }
        while (isAdd ? OrthographicSize < MainCameraSize : OrthographicSize > MainCameraSize);
    }

    /// <summary>Circles the player once, nearer and nearer, with nothing else to be seen.</summary>
    public void ShowArroundHeroEffect(float totalTime)
    {
        if (beforeCircling != null || MeTransform is not { } hero) return;
        IsRuning = false;
        beforeCircling = (Transform.Position, Transform.Rotation, Object.Parent);
        MapParser.Instance.HideMap();
        AppMap.Instance.me?.ShowInvincibleEffect();
        Object.SetParent(hero.Object, keepWorldPose: true);
        StartRoutine(doArroundHero(hero, totalTime));
    }

    private IEnumerator doArroundHero(Transform hero, float totalTime)
    {
        var last = Clock.Time;
        var end = Clock.Time + totalTime;
        var shrink = MainCameraSize * ShrinkWhileCircling / totalTime;
        while (Clock.Time < end && !hero.Object.IsDestroyed)
        {
            var passed = (float)(Clock.Time - last);
            last = Clock.Time;
            Transform.LocalPosition = Vector3.Transform(Transform.LocalPosition, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.Tau / totalTime * passed));
            Transform.LookAt(hero.Position);
            OrthographicSize -= shrink * passed;
            yield return null;
        }
    }

    [At(Reconnecting.Camera, Relogin.Camera)]
    private static void EndShow() => Instance?.toNormal();

    /// <summary>Ends the circling: the map is back, and the camera where it was.</summary>
    public void toNormal()
    {
        if (beforeCircling is not var (position, rotation, parent)) return;
        StopRoutines();
        Object.SetParent(parent);
        Transform.Position = position;
        Transform.Rotation = rotation;
        beforeCircling = null;
        MapParser.Instance.ShowMap();
        IsRuning = true;
        Clock.Scale = 1;
    }

    /// <summary>Keeps the player in the middle while a won dungeon ends.</summary>
    public void ShowCopyWinEffect(ShowCopyWinEffectCallback? callback)
    {
        IsRuning = false;
        _callback = callback;
        KeepCentred(0, 1, WinZoom).Then(OnMyCameraScaleOut);
    }

    public void ScaleCamera(float delayTime, float scaleTime) => KeepCentred(delayTime, scaleTime / 2, 1 - SmallZoom / MainCameraSize);

    /// <summary>Eases to a share of the size that the place asks for.</summary>
    public void ZoomCamera(float zoom, float duration) =>
        Tweens.Value(this, OrthographicSize, MainCameraSize * zoom, duration, size => OrthographicSize = size, "zoom");

    /// <summary>Only the time of the tween counts: the size eases by itself.</summary>
    public void OnMyCameraTweenUpdate(float value)
    {
        if (MeTransform is { Object.IsDestroyed: false } hero) Move(hero.Position, true, true, false, 0);
    }

    public void OnMyCameraScaleOut() => _callback?.Invoke();

    private Tween KeepCentred(float delay, float seconds, float zoom) =>
        Tweens.Value(this, MainCameraSize, MainCameraSize * zoom, seconds, OnMyCameraTweenUpdate).After(delay).IgnoreTimeScale();
}
