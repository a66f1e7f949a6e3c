namespace com.world.bases;

/// <summary>Keeps an effect at its place for as long as it lasts.</summary>
public partial class EffectControler : Component
{
    private double end = double.MaxValue;

    public Effect Effect { get; private set; } = null!;

    public void Begin(Effect order)
    {
        Effect = order;
        var emitters = Object.GetAllBelow<ParticleEmitter>(includeInactive: true);
        var isEndless = emitters.Exists(static emitter => emitter.Loop);
        var length = order.LastTime > 0 ? order.LastTime : emitters.Select(static emitter => emitter.Duration + emitter.Lifetime).DefaultIfEmpty(1).Max();
        if (order.LastTime > 0 || !isEndless) end = Clock.Time + order.DelayTime + length;
        Follow();
        if (order.DelayTime <= 0) return;
        Object.SetActive(false);
        Timers.After(order.DelayTime, () => { if (Object.Exists) Object.SetActive(true); });
    }

    /// <summary>A looping effect goes on until somebody ends it.</summary>
    public void SetLoop(bool loop)
    {
        if (loop) end = double.MaxValue;
    }

    /// <summary>Ends the effect; whoever waited for that may hear of it.</summary>
    public void Clear(bool callback)
    {
        EffectMgr.Instance.Forget(this);
        Object.Destroy();
        if (callback) Effect.PlayedCallback?.Invoke();
    }

    /// <summary>After everybody has moved, so that no effect trails behind.</summary>
    protected override void OnLateStep()
    {
        if (Clock.Time >= end || Effect.Target is { IsDestroyed: true }) Clear(true);
        else Follow();
    }

    private void Follow()
    {
        Transform.Position = (Effect.Target?.Transform.Position ?? Effect.BasePosition) + Effect.Offset;
        if (Effect.Target is not { } target) return;
        if (!Effect.NeedRotationForMain) Transform.Rotation = target.Transform.Rotation;
        if (Object.Layer != target.Layer) Object.SetLayer(target.Layer);
    }
}
