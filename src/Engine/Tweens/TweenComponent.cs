namespace Lanternvale.Engine;

public enum PlayStyle { Once, Loop, PingPong }

public enum PlayDirection { Reverse = -1, Toggle = 0, Forward = 1 }

/// <summary>
/// A motion that sits on an object, mostly in a template. It runs while it is enabled: forward from the object's first appearance,
/// or as code asks. A motion played once disables itself at its end and then runs its callbacks. By default it keeps to
/// real time, so that panels move while the game stands still.
/// </summary>
public abstract class TweenComponent : Component, IPlay
{
    [Stored] public float Duration { get; set; } = 1;
    [Stored] public float Delay { get; set; }
    [Stored] public int TweenGroup { get; set; }
    [Stored] public PlayStyle Style { get; set; }
    [Stored] public Easing Easing { get; set; }
    [Stored] public bool IgnoreTimeScale { get; set; } = true;

    private float _time; // share of the duration gone through, whatever the easing
    private float _waited;

    public CallbackList OnFinished { get; } = new();

    public virtual CallbackList OnEnd => OnFinished;

    public PlayDirection Direction { get; private set; } = PlayDirection.Forward;

    /// <summary>Plays from the start.</summary>
    public virtual void Begin()
    {
        Direction = PlayDirection.Forward;
        ResetToBeginning();
        Play(PlayDirection.Forward);
    }

    /// <summary>Goes on from where the motion stands.</summary>
    public void Play(PlayDirection direction)
    {
        Direction = direction == PlayDirection.Toggle ? (PlayDirection)(-(int)Direction) : direction;
        _waited = 0;
        Enabled = true;
        if (Duration <= 0) Finish();
    }

    public void PlayForward() => Play(PlayDirection.Forward);

    public void PlayReverse() => Play(PlayDirection.Reverse);

    /// <summary>Plays the whole way anew: from the start forward, or from the end back.</summary>
    public void Restart(PlayDirection direction)
    {
        if (direction != PlayDirection.Toggle) Direction = direction;
        ResetToBeginning();
        Play(Direction);
    }

    /// <summary>Puts the object to where the motion starts in its present direction.</summary>
    public void ResetToBeginning()
    {
        _waited = 0;
        _time = Direction == PlayDirection.Reverse ? 1 : 0;
        Sample(_time, false);
    }

    /// <summary>Shows the motion at a share of its time.</summary>
    public void Sample(float factor, bool isFinished) => OnUpdate(Easing.At(Math.Clamp(factor, 0, 1)), isFinished);

    public virtual void SetStartToCurrentValue() { }

    public virtual void SetEndToCurrentValue() { }

    /// <summary>Applies the motion at a factor from 0 (start) to 1 (end); some easings swing a little beyond.</summary>
    protected abstract void OnUpdate(float factor, bool isFinished);

    /// <summary>Takes the motion of this kind on the object, or a new one, back to a single play without delay.</summary>
    protected static T Prepare<T>(SceneObject target, float duration) where T : TweenComponent, new()
    {
        var tween = target.GetOrAdd<T>();
        tween.Duration = duration;
        tween.Delay = 0;
        tween.Style = PlayStyle.Once;
        tween.Direction = PlayDirection.Forward;
        return tween;
    }

    protected override void OnEnable() => Lifecycle.TweenSteps.Add(this);

    /// <summary>Runs after the steps of all components, so that what they open is never drawn before its motion has begun.</summary>
    internal void Step()
    {
        var delta = IgnoreTimeScale ? Clock.RealDelta : Clock.Delta;
        if (_waited < Delay)
        {
            _waited += delta;
            if (_waited < Delay) return;
            delta = _waited - Delay;
        }
        if (Duration <= 0) { Finish(); return; }

        _time += (int)Direction * delta / Duration;
        var isPast = Direction == PlayDirection.Forward ? _time >= 0.9999f : _time <= 0.0001f;
        if (isPast && Style == PlayStyle.Once) { Finish(); return; }
        if (isPast && Style == PlayStyle.Loop) _time -= MathF.Floor(_time);
        if (isPast && Style == PlayStyle.PingPong) TurnBack();
        Sample(_time, false);
    }

    private void TurnBack()
    {
        _time = Direction == PlayDirection.Forward ? 2 - _time : -_time;
        _time = Math.Clamp(_time, 0, 1);
        Direction = (PlayDirection)(-(int)Direction);
    }

    private void Finish()
    {
        _time = Direction == PlayDirection.Reverse ? 0 : 1;
        Enabled = false;
        Sample(_time, true);
        OnEnd.Run();
    }
}
