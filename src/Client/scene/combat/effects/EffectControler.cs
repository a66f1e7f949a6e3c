using System.Numerics;

namespace com.world.bases;

/// <summary>
/// Runs one order after the other on an effect's holder: begins it, keeps it with its target and ends it. It is enabled exactly while it has an
/// order. The other parts of the class hold the looks that it lends and takes back, and what bullets do.
/// </summary>
public partial class EffectControler : Component
{
    public const float EFFECT_FULL_SCREEN_HEIGHT = 540, EFFECT_FULL_SCREEN_WIDTH = 960;

    private static readonly Vector3 hiddenPos = new(10000);

    private Timer? _StartUseTimer;
    private EffectTime? effectTime;
    private Vector3 orgPos;
    private bool canPlay, isLoop;

    /// <summary>When its life is over; unknown until the template has told, and never for one that loops.</summary>
    private double? endTime;

    /// <summary>The order that it runs.</summary>
    public Effect? Effect { get; private set; }

    public SceneObject? Target { set => Effect?.Target = value; }

    public void SetCanPlay(bool value) => canPlay = value;

    /// <summary>A looping effect goes on until somebody ends it.</summary>
    public void SetLoop(bool value) => isLoop = value;

    /// <summary>Seconds that the template plays.</summary>
    public float getActionTime() => effectTime is { isInit: true } ? effectTime.time : 0;

    /// <summary>The caster.</summary>
    public BaseDisplay? GetMeDisplay() => Effect?.SkillController?.MeController?.Me;

    public void SetVo(Effect vo)
    {
        Effect = vo;
        orgPos = Transform.Position;
        endTime = null;
        _curTravelDistance = 0;
        _curTravelx = 0;
        rotateAngle = 0;
        speed = vo.Speed;
        quarry = vo.TraceTarget;
        isOnWayBack = false;
        if (vo.isFullScreen)
        {
            var stretch = App.Graphics.Width * EFFECT_FULL_SCREEN_HEIGHT / (App.Graphics.Height * EFFECT_FULL_SCREEN_WIDTH);
            Transform.LocalScale = new(stretch, stretch, 1);
        }
        if (vo.DelayTime > 0) StartUseTimer(vo.DelayTime);
        else StartUse();
    }

    public void StartUseTimer(float time)
    {
        Transform.Position = hiddenPos;
        Timers.Replace(ref _StartUseTimer, time, StartUse);
    }

    public void StartUse()
    {
        if (Effect is not { } vo) return;
        Transform.Position = orgPos;
        if (vo.LastTime > 0) endTime = Clock.Time + vo.LastTime;
        if (vo.IsBullet) Launch(vo);
        Show();
        canPlay = true;
        if (vo is { IsBullet: true, NeedRotationZero: true }) Copy?.Transform.Rotation = Quaternion.Identity;
    }

    /// <summary>Shows the holder, at its target when it has one.</summary>
    public void Show()
    {
        if (Effect is { Target: { IsDestroyed: false } target } vo) StandAt(target, vo);
        Object.SetActive(true);
    }

    /// <summary>After everybody has moved, so that no effect trails behind.</summary>
    protected override void OnLateStep()
    {
        if (Effect is not { } vo || !canPlay || effectTime is { isInit: false }) return;
        if (endTime == null && effectTime is not { loop: true }) endTime = Clock.Time + (effectTime?.time ?? 1);
        if (vo.IsBullet) Fly(vo);
        if (Effect != vo) return;
        if (vo.Target is { IsDestroyed: false } target)
        {
            TakeLayerOf(target);
            StandAt(target, vo);
        }
        if (Clock.Time >= endTime && !isLoop) Clear(true);
        else if (speed != 0) Advance(vo);
        if (Effect == vo && vo.callMonsterId > 0 && Clock.Time > callTime) Summoning.Call(vo, Transform.Position);
    }

    private void StandAt(SceneObject target, Effect vo)
    {
        if (!vo.NeedRotationForMain && !vo.NeedRotationZero) Transform.Rotation = target.Transform.Rotation;
        Transform.Position = target.Transform.Position + Transform.Direction(vo.Offset);
    }

    /// <summary>Ends the effect and parks its holder; whoever waited for that may hear of it.</summary>
    public void Clear(bool callback)
    {
        if (IsDestroyed || Effect is not { } vo) return;
        Effect = null;
        canPlay = false;
        _speedx = 0;
        _StartUseTimer?.Cancel();
        Get<LinkSkill>()?.Destroy();
        Enabled = false;
        Object.SetActive(false);
        if (callback) vo.PlayedCallback?.Invoke();
    }

    protected override void OnDestroy()
    {
        if (Effect is { } vo) EffectMgr.Instance.Forget(Object, vo.DictKey);
        Effect = null;
    }
}
