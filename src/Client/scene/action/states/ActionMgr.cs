using System.Globalization;

namespace com.world.bases;

/// <summary>
/// Plays what a body does. Callers ask for a state; the clip that plays now says which clip follows from that, or that nothing changes yet.
/// The component sits on the model beside its clips. The other parts of the class hold the action tables, what moves along with the body,
/// and speeds and lengths.
/// </summary>
public partial class ActionMgr : Component
{
    private int _notStartState;
    private ARole? aRole;

    /// <summary>The state that was asked for last. What plays is another matter: see <see cref="State"/>.</summary>
    public int TempState { get; private set; }

    /// <summary>The state that the present clip shows, one of <see cref="ActionState"/>.</summary>
    public int State { get; set; }

    /// <summary>The clip that plays, without the ending of the model's own variant.</summary>
    public string? CurClipName
    {
        get;
        set
        {
            field = value;
            State = value != null && ActionState.ClipState.TryGetValue(value, out var shown) ? shown : TempState;
        }
    }

    public bool isStart { get; private set; }

    /// <summary>The body runs, or will as soon as it is there.</summary>
    public bool IsOnTheRun => (isStart ? State : _notStartState) == ActionState.RUN;

    public ClipAnimation? animation => field.Exists ? field : field = Get<ClipAnimation>();

    /// <summary>Who hears what happens during the clips.</summary>
    private ActionEventController Receiver => Object.GetOrAdd<ActionEventController>();

    // ---- asking ------------------------------------------------------------------------------------------------------

    /// <summary>Asks for a state. True when it is a new one, even if the present clip does not give way to it.</summary>
    public virtual bool SetState(int state)
    {
        if (!isStart)
        {
            _notStartState = state;
            return true;
        }
        if (state == TempState || aRole == null || Object.IsDestroyed) return false;
        if (state is not (ActionState.IDLE or ActionState.RUN) && !Object.ActiveInWorld) return false;
        TempState = state;
        if (FindChange(CurClipName) is { } change) PlayAnimation(change.actionId);
        return true;
    }

    /// <summary>Begins an action at once, whatever was going on.</summary>
    public virtual void SetImmediately(string actionName)
    {
        if (!ActionState.ClipState.TryGetValue(actionName, out var state)) return;
        SetState(state);
        PlayAnimation(actionName);
    }

    public void SetFloatImmediately() => SetImmediately(ActionState.NAME_FLOAT);

    public void SetHurtFlyImmediately() => SetImmediately(ActionState.NAME_HITFLY);

    /// <summary>Scripts may give it a meaning.</summary>
    public void PlayArder() { }

    /// <summary>Called from clips: goes over to another one if the requested state passes. The text is a check as the action data has it.</summary>
    public void CheckStateString(string st)
    {
        var parts = st.Split(',');
        if (parts.Length < 3 || !Enum.TryParse<EqualsType>(parts[0], out var type) || !int.TryParse(parts[1], CultureInfo.InvariantCulture, out var value))
        {
            Log.Error($"{Object}: '{st}' is no check of a state");
            return;
        }
        if (CheckState_(new() { eqType = type, value = value, actionId = parts[2] })) PlayAnimation(parts[2]);
    }

    public bool CheckState_(AEventStateCheckVo check) => check.Passes(TempState);

    private AEventStateCheckVo? FindChange(string? clip)
    {
        if (clip == null || aRole?.Astates.TryGetValue(clip, out var state) != true) return null;
        foreach (var change in state!.AEventChanges)
            if (CheckState_(change)) return change;
        return null;
    }

    // ---- playing -----------------------------------------------------------------------------------------------------

    /// <summary>Plays a clip from its beginning, or the one to which it gives way at once.</summary>
    public void PlayAnimation(string clipName)
    {
        if (!isStart || aRole == null)
        {
            CurClipName = clipName;
            return;
        }
        if (FindChange(clipName) is { } change && change.actionId != clipName)
        {
            PlayAnimation(change.actionId);
            return;
        }
        animation?.Stop();
        ReallyPlay(PlayAlong(clipName));
    }

    /// <summary>Plays a clip in the form that suits town and model. One that plays already goes on.</summary>
    public void ReallyPlay(string clipName)
    {
        if (isCity) clipName = clipName switch { ActionState.NAME_IDLE => ActionState.NAME_IDLECITY, ActionState.NAME_RUN => ActionState.NAME_RUNCITY, _ => clipName };
        animation?.Play(VariantOf(clipName));
        if (clipName != CurClipName) Receiver.InitLoopNum();
        CurClipName = clipName;
    }

    // ---- as a component ----------------------------------------------------------------------------------------------

    protected override void OnStart()
    {
        isStart = true;
        if (_notStartState != ActionState.IDLE)
        {
            SetState(_notStartState);
            _notStartState = ActionState.IDLE;
        }
        if (CurClipName is { } waiting) PlayAnimation(waiting);
    }

    /// <summary>Shown again, the body goes on with what it did.</summary>
    protected override void OnEnable()
    {
        WingPlay();
        if (CurClipName is { } clip) ReallyPlay(clip);
    }
}
