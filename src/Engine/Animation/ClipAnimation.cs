namespace Lanternvale.Engine;

/// <summary>Whether bones move while no camera sees the model. Time and events run on in either case.</summary>
public enum CullingMode { WhenSeen, Always }

/// <summary>
/// Plays the clips of a model, one at a time and without cross-fading. The bones are posed between the steps and the late
/// steps of a frame, so followers see this frame's pose.
/// </summary>
public sealed class ClipAnimation : Component
{
    private static readonly List<ClipAnimation> Live = [], Walked = [];

    private readonly List<ClipState> _states = [];
    private readonly List<Renderer> _renderers = [];
    private ClipState? _playing, _restart;
    private int _run;
    private float _eventsDone;
    private bool _isFresh;

    static ClipAnimation() => World.Stepping += StepAll;

    /// <summary>The clips of the model; templates fill them in.</summary>
    public List<Clip> Clips = [];

    /// <summary>The clip that plays by itself when the model is first shown; none when empty.</summary>
    public string Automatic = "";

    public CullingMode Culling;

    public IReadOnlyList<ClipState> States
    {
        get
        {
            for (var i = _states.Count; i < Clips.Count; i++) _states.Add(new(Clips[i], Object));
            return _states;
        }
    }

    /// <summary>The clip that plays, or that holds its last pose.</summary>
    public ClipState? Playing => _playing;

    public bool IsPlaying => _playing != null;

    public ClipState? this[string clip]
    {
        get
        {
            var states = States;
            for (var i = 0; i < states.Count; i++)
                if (states[i].Name == clip) return states[i];
            return null;
        }
    }

    public bool Has(string clip) => this[clip] != null;

    public bool IsPlayingClip(string clip) => _playing?.Name == clip;

    /// <summary>Plays a clip at once, from its beginning unless it is the one that plays. A missing clip changes nothing.</summary>
    public void Play(string clip)
    {
        if (this[clip] is not { } state || state == _playing) return;
        Begin(state);
    }

    /// <summary>Stops where it is; the next Play starts from the beginning.</summary>
    public void Stop()
    {
        _playing = null;
        _run++;
    }

    protected override void OnEnable()
    {
        Live.Add(this);
        _renderers.Clear();
        Object.Collect(_renderers, includeInactive: true);
        if ((_restart ?? this[Automatic]) is { } state) Begin(state);
    }

    protected override void OnDisable()
    {
        Live.Remove(this);
        _restart = _playing;
        Stop();
    }

    private void Begin(ClipState state)
    {
        _playing = state;
        _run++;
        _isFresh = true;
        _eventsDone = float.MinValue;
        state.Time = state.Speed < 0 ? state.Length : 0;
    }

    private static void StepAll()
    {
        Walked.Clear();
        Walked.AddRange(Live);
        foreach (var animation in Walked)
        {
            try { if (animation.IsRunning) animation.Step(); }
            catch (Exception error) { Log.Exception(error, animation.ToString()); }
        }
    }

    private void Step()
    {
        if (_playing is not { } state) return;
        var run = _run;
        if (!_isFresh) state.Time += Clock.Delta * state.Speed;
        _isFresh = false;

        if (state.Speed < 0) RunBackwards(state);
        else if (!RunForwards(state, run)) return;
        if (Culling == CullingMode.Always || IsSeen()) state.Pose();
    }

    /// <summary>Fires the events that were passed, in order of time; false when a receiver has changed what plays.</summary>
    private bool RunForwards(ClipState state, int run)
    {
        while (true)
        {
            if (!Fire(state, run)) return false;
            if (state.Time < state.Length) return true;
            if (!state.Loops || state.Length <= 0) break;
            state.Time -= state.Length;
            _eventsDone = float.MinValue;
        }
        state.Time = state.Length;
        if (state.Clip.Wrap == WrapMode.Once) { state.Pose(); Stop(); }
        return true;
    }

    private void RunBackwards(ClipState state)
    {
        if (state.Time > 0) return;
        if (state.Loops && state.Length > 0) state.Time = state.Length + state.Time % state.Length;
        else { state.Time = 0; state.Pose(); Stop(); }
    }

    private bool Fire(ClipState state, int run)
    {
        var events = state.Clip.Events;
        var (from, to) = (_eventsDone, state.Time);
        _eventsDone = to;
        for (var i = 0; i < events.Count; i++)
        {
            var due = events[i];
            if (due.Time <= from || due.Time > to) continue;
            Deliver(due);
            if (_run != run) return false;
        }
        return true;
    }

    private void Deliver(ClipEvent due)
    {
        for (var i = 0; i < Object.Components.Count; i++)
        {
            var receiver = Object.Components[i];
            try { ComponentType.Of(receiver.GetType()).Send(receiver, due.Method, due.Number, due.Text); }
            catch (Exception error) { Log.Exception(error, $"event {due.Method} of clip {Playing?.Name} on {Object}"); }
        }
    }

    private bool IsSeen()
    {
        if (_renderers.Count == 0) return true;
        foreach (var renderer in _renderers)
            if (renderer.IsSeen) return true;
        return false;
    }
}
