namespace com.game.Public.UICommon;

public delegate void RepeatPressDelegate(SceneObject go, object? data);

public delegate void ReleaseDelegate(SceneObject go, object? data);

/// <summary>Tells once when its button has been held for a while, and whenever the finger lifts. It takes over the button's presses.</summary>
public class SimpleRepeatButton : Component
{
    public float holdTime = 0.5f;
    public RepeatPressDelegate? onRepeatPress;
    public ReleaseDelegate? onRelease;

    private Button? button;
    private object? data;
    private double? pressedAt;

    /// <summary>The last press was a hold, so its end is not meant as a click.</summary>
    public bool WasHeld { get; private set; }

    protected virtual bool ReleasesAfterHold => true;

    /// <summary>What both callbacks are handed. Call it after filling an item slot: an emptied one forgets who hears its presses.</summary>
    public void SetData(object? obj)
    {
        data = obj;
        Listen();
    }

    public void OnButtonPress(SceneObject go, bool state)
    {
        pressedAt = state ? Clock.Time : null;
        if (state) WasHeld = false;
        else if (ReleasesAfterHold || !WasHeld) onRelease?.Invoke(Object, data);
    }

    protected override void OnStart() => Listen();

    protected override void OnStep()
    {
        if (pressedAt is not { } since || Clock.Time - since < holdTime) return;
        pressedAt = null;
        WasHeld = true;
        onRepeatPress?.Invoke(Object, data);
    }

    protected override void OnDestroy() => button?.onPress = null;

    private void Listen() => (button ??= Object.GetOrAdd<Button>()).onPress = OnButtonPress;
}
