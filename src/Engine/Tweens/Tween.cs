namespace Lanternvale.Engine;

/// <summary>
/// A running change of a value over time, started by <see cref="Tweens"/>. Its settings may be chained right after the start:
/// <c>Tweens.Move(door, place, 0.5f).Ease(Easing.QuadEaseOut).Then(Open)</c>. Routines can wait for it.
/// </summary>
public sealed class Tween : IWaitable
{
    private readonly Func<Action<float>> _begin;
    private readonly float _seconds;
    private Action<float>? _apply;
    private Action? _done;
    private Easing _easing;
    private float _delay, _age;
    private bool _ignoresTimeScale;

    /// <param name="begin">Called when the delay is over: takes the start value and gives what applies a share of the way.</param>
    internal Tween(EngineObject? target, string property, float seconds, Func<Action<float>> begin)
    {
        Target = target;
        Property = property;
        _seconds = seconds;
        _begin = begin;
    }

    internal EngineObject? Target { get; }
    internal string Property { get; }

    internal bool HasBegun => _apply != null;

    /// <summary>True once it has finished or was stopped.</summary>
    public bool IsDone { get; private set; }

    public Tween Ease(Easing easing) { _easing = easing; return this; }

    public Tween After(float seconds) { _delay = seconds; return this; }

    /// <summary>Runs in real time, also while the game stands still.</summary>
    public Tween IgnoreTimeScale() { _ignoresTimeScale = true; return this; }

    /// <summary>Called once when the end is reached, not when the tween is stopped or its target goes away.</summary>
    public Tween Then(Action done) { _done += done; return this; }

    /// <summary>Ends where it stands.</summary>
    public void Stop() => IsDone = true;

    internal void Step()
    {
        if (Target is { IsDestroyed: true }) Stop();
        if (IsDone) return;
        _age += _ignoresTimeScale ? Clock.RealDelta : Clock.Delta;
        if (_age < _delay) return;
        if (_apply == null)
        {
            Tweens.StopOthers(this);
            _apply = _begin();
        }
        var time = _seconds <= 0 ? 1 : Math.Min((_age - _delay) / _seconds, 1);
        if (time > 0.9999f) time = 1;
        _apply(_easing.At(time));
        if (time < 1 || IsDone) return;
        IsDone = true;
        _done?.Invoke();
    }
}
