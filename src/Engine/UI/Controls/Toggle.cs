namespace Lanternvale.Engine.UI;

/// <summary>
/// Something that is on or off: a check box, a tab. Of the toggles with one group number in a window only one is on.
/// Its first state is reported once, when it starts.
/// </summary>
public sealed class Toggle : UIWidgetContainer
{
    private bool _isOn, _hasStarted;

    /// <summary>The toggle whose change is being reported.</summary>
    public static Toggle? Current { get; private set; }

    /// <summary>0 belongs to no group.</summary>
    [Stored] public int Group { get; set; }

    /// <summary>A second click switches it off, although it is in a group.</summary>
    [Stored] public bool CanBeNone { get; set; }

    [Stored] public bool StartsOn { get; set; }

    /// <summary>Shown while it is on: a tick, the look of the open tab.</summary>
    [Stored] public SceneObject? Mark { get; set; }

    /// <summary>Shown while it is off.</summary>
    [Stored] public SceneObject? OffMark { get; set; }

    /// <summary>Run at every change, also one made by code.</summary>
    public CallbackList OnChange { get; } = new();

    public bool Value
    {
        get => _hasStarted ? _isOn : StartsOn;
        set
        {
            if (!_hasStarted) ChooseStart(value);
            else if (value || Group == 0 || CanBeNone) Set(value);
        }
    }

    public override void OnClick()
    {
        if (Enabled) Value = !Value;
        base.OnClick();
    }

    /// <summary>For one that has come into a window while it is on: the others of its group go off.</summary>
    public void KeepAloneInGroup()
    {
        if (!IsDestroyed && Value && Group != 0) SwitchOthersOff();
    }

    protected override void OnCreate() => ShowMarks(StartsOn);

    protected override void OnStart()
    {
        _hasStarted = true;
        _isOn = !StartsOn;
        Set(StartsOn);
    }

    /// <summary>A tab chosen before the window first shows wins over the one that the template opens.</summary>
    private void ChooseStart(bool on)
    {
        StartsOn = on;
        if (on && Group != 0) SwitchOthersOff();
        ShowMarks(on);
    }

    private void Set(bool on)
    {
        if (_isOn == on) return;
        _isOn = on;
        if (on && Group != 0) SwitchOthersOff();
        ShowMarks(on);
        var before = Current;
        Current = this;
        OnChange.Run();
        Current = before;
    }

    private void SwitchOthersOff()
    {
        foreach (var other in Window.GetAllBelow<Toggle>(includeInactive: true))
        {
            if (other == this || other.Group != Group) continue;
            if (other._hasStarted) other.Set(false);
            else other.ChooseStart(false);
        }
    }

    /// <summary>Two windows may use the same group numbers.</summary>
    private SceneObject Window
    {
        get
        {
            var panel = Panel.Above(Object);
            while (panel?.Outer is { } outer) panel = outer;
            return panel?.Object ?? Object.Parent ?? Object;
        }
    }

    private void ShowMarks(bool on)
    {
        Mark?.SetActive(on);
        OffMark?.SetActive(!on);
    }
}
