using System.Collections;

namespace Lanternvale.Engine;

/// <summary>
/// A routine that is prepared first and started later, and can be paused, resumed and stopped. Scene changes do not touch it.
/// </summary>
public sealed class RoutineTask(IEnumerator steps)
{
    private bool _stopped, _ended;

    /// <summary>Raised once when the routine has ended: true when it was stopped, false when it ran to its end.</summary>
    public event Action<bool>? Finished;

    /// <summary>The running routine; nothing before the start.</summary>
    public Routine? Routine { get; private set; }

    /// <summary>Started and not yet over; a paused one still runs in this sense.</summary>
    public bool Running => Routine != null && !_ended;
    public bool Paused { get; private set; }

    public void Start() => Routine ??= Routines.Start(null, Run());

    public void Pause() => Paused = true;

    public void Unpause() => Paused = false;

    /// <summary>Ends the routine; the notice follows in the next frame.</summary>
    public void Stop() => _stopped = true;

    private IEnumerator Run()
    {
        var inner = Routines.StartPaused(steps);
        while (!inner.IsDone && !_stopped)
        {
            if (!Paused) inner.Step();
            if (!inner.IsDone && !_stopped) yield return null;
        }
        _ended = true;
        Finished?.Invoke(!inner.IsDone);
    }
}
