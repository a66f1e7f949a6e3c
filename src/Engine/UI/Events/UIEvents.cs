using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Turns pointer and keys into the events of the interface: each frame it finds what the pointer means and tells that object's
/// components (see <see cref="IInputEvents"/>).
/// </summary>
public static class UIEvents
{
    /// <summary>Two clicks on the same thing within this time are one double click.</summary>
    public const float DoubleClickSeconds = 0.35f;

    private const float DragStartUnits = 6;
    private static readonly Touch Touch = new();
    private static readonly KeyRepeat Repeat = new();
    private static readonly List<(SceneObject Object, double Until)> Passed = [];
    private static SceneObject? _lastClicked;
    private static double _lastClickTime;

    /// <summary>Hears of every click on the interface, just before the clicked object does.</summary>
    public static GlobalHook Clicks { get; } = new();

    /// <summary>Hears of every press, also of one beside the interface, then with no object.</summary>
    public static GlobalHook Presses { get; } = new();

    /// <summary>Off, the interface takes no input.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>The press that is going on, also while its end is being told.</summary>
    public static Touch? CurrentTouch { get; private set; }

    /// <summary>Where in the world the pointer last met something of the interface.</summary>
    public static Vector3 LastHitPoint { get; private set; }

    /// <summary>The camera that shows what the pointer is on.</summary>
    public static Camera? CurrentCamera { get; private set; }

    /// <summary>For a moment something takes no touches, and neither does what lies below it.</summary>
    public static bool PassesAnythingBy => Passed.Exists(static one => one.Object.Exists && Clock.RealTime < one.Until);

    /// <summary>What the pointer is on.</summary>
    public static SceneObject? Hovered { get; private set; }

    /// <summary>The object that gets the keys. A press selects what it hits.</summary>
    public static SceneObject? Selected
    {
        get => field.Exists ? field : null;
        set
        {
            if (field == value) return;
            var before = field;
            field = value;
            if (before.Exists) Tell(before, false, static (to, selected) => to.OnSelect(selected));
            if (value.Exists && value == field) Tell(value, true, static (to, selected) => to.OnSelect(selected));
        }
    }

    /// <summary>Presses, releases and clicks an object as the pointer would. The hooks do not hear of it.</summary>
    public static void Tap(SceneObject target)
    {
        Tell(target, true, static (to, pressed) => to.OnPress(pressed));
        if (target.Exists) Tell(target, false, static (to, pressed) => to.OnPress(pressed));
        if (target.Exists) Tell(target, static to => to.OnClick());
    }

    /// <summary>Touches go past an object, and past all that lies below it, to what they would meet without it.</summary>
    public static void PassBy(SceneObject passed, float seconds)
    {
        Passed.RemoveAll(one => one.Object == passed || Clock.RealTime >= one.Until);
        Passed.Add((passed, Clock.RealTime + seconds));
    }

    /// <summary>What of the interface a press at this pixel would meet.</summary>
    public static SceneObject? At(Vector2 pixel) => HitTest.At(pixel, out _)?.Object;

    /// <summary>What the pointer is on now, after something has gone away in this frame.</summary>
    public static SceneObject? PointAgain()
    {
        Point();
        return Hovered;
    }

    /// <summary>The press that is going on becomes one of what the pointer is on, as if it had begun there.</summary>
    public static void HandOn()
    {
        if (CurrentTouch == null || Hovered == Touch.Pressed) return;
        Selected = Touch.Pressed = Hovered;
        if (Touch.Pressed.Exists) Tell(Touch.Pressed, true, static (to, pressed) => to.OnPress(pressed));
    }

    internal static void Step()
    {
        if (!Enabled) { LetGo(); return; }
        Point();
        if (Input.PointerWentDown) Press();
        if (CurrentTouch != null) Move();
        if (CurrentTouch != null && !Input.IsPointerHeld) Release();
        if (Input.Wheel != 0) Scroll();
        if (Selected is { ActiveInWorld: true } selected) Type(selected);
    }

    internal static void Reset()
    {
        CurrentTouch = null;
        Hovered = _lastClicked = null;
        Selected = null;
        CurrentCamera = null;
        Passed.Clear();
        Enabled = true;
        Clicks.Clear();
        Presses.Clear();
    }

    internal static bool IsPassedBy(SceneObject touchable)
    {
        foreach (var (passed, until) in Passed)
            if (Clock.RealTime < until && (touchable == passed || touchable.IsUnder(passed))) return true;
        return false;
    }

    private static void Point()
    {
        var hit = HitTest.At(Input.Pointer, out var camera);
        CurrentCamera = camera;
        if (hit is { } met) LastHitPoint = met.Point;
        Input.IsPointerOverInterface = hit != null;
        var now = hit?.Object;
        if (now == Hovered) return;
        var before = Hovered;
        Hovered = now;
        if (before.Exists) Tell(before, false, static (to, over) => to.OnHover(over));
        if (now.Exists) Tell(now, true, static (to, over) => to.OnHover(over));
    }

    private static void Press()
    {
        Touch.Begin(Input.Pointer, Hovered);
        CurrentTouch = Touch;
        Guard(Hovered, static target => Presses.Raise(target));
        Selected = Hovered;
        if (Touch.Pressed.Exists) Tell(Touch.Pressed, true, static (to, pressed) => to.OnPress(pressed));
    }

    private static void Move()
    {
        Touch.Delta = Input.Pointer - Touch.Position;
        Touch.Position = Input.Pointer;
        if (!Touch.HasMoved && Vector2.Distance(Touch.Start, Touch.Position) > DragStartUnits * UIRoot.PixelsPerUnit) StartDrag();
        if (Touch.Delta != default && Touch.Dragged.Exists) Tell(Touch.Dragged, Touch.Delta, static (to, delta) => to.OnDrag(delta));
    }

    private static void StartDrag()
    {
        Touch.HasMoved = true;
        Touch.Delta = Touch.Position - Touch.Start;
        for (var at = Touch.Pressed; at.Exists; at = at.Parent)
        {
            if (!Any(at, static to => to.TakesDrag(Touch.Delta))) continue;
            Touch.Dragged = at;
            Tell(at, static to => to.OnDragStart());
            return;
        }
    }

    private static void Release()
    {
        if (Touch.Pressed.Exists) Tell(Touch.Pressed, false, static (to, pressed) => to.OnPress(pressed));
        if (Touch.Dragged.Exists)
        {
            if (Touch.Dragged == Touch.Pressed && Hovered.Exists && Hovered != Touch.Pressed) Tell(Hovered, Touch.Dragged, static (to, dragged) => to.OnDrop(dragged));
            if (Touch.Dragged.Exists) Tell(Touch.Dragged, static to => to.OnDragEnd());
        }
        if (Touch.IsClick && Touch.Pressed.Exists && Touch.Pressed == Hovered) Click(Touch.Pressed);
        CurrentTouch = null;
    }

    private static void Click(SceneObject target)
    {
        Guard(target, static clicked => Clicks.Raise(clicked));
        if (!target.Exists) return;
        Tell(target, static to => to.OnClick());
        var isSecond = _lastClicked == target && Clock.RealTime - _lastClickTime < DoubleClickSeconds;
        if (isSecond && target.Exists) Tell(target, static to => to.OnDoubleClick());
        _lastClicked = isSecond ? null : target;
        _lastClickTime = Clock.RealTime;
    }

    private static void Scroll()
    {
        for (var at = Hovered; at.Exists; at = at.Parent)
        {
            if (!Any(at, static to => to.TakesScroll)) continue;
            Tell(at, Input.Wheel, static (to, delta) => to.OnScroll(delta));
            return;
        }
    }

    private static void Type(SceneObject selected)
    {
        if (Input.TypedText.Length > 0) Tell(selected, Input.TypedText, static (to, text) => to.OnInput(text));
        if (Repeat.Next() is not { } key) return;
        Tell(selected, key, static (to, key) => to.OnKey(key));
        if (key == Key.Enter && selected.Exists) Tell(selected, static to => to.OnSubmit());
    }

    /// <summary>Ends a press without a click.</summary>
    private static void LetGo()
    {
        Input.IsPointerOverInterface = false;
        if (CurrentTouch == null) return;
        Touch.CancelClick();
        Release();
    }

    private static bool Any(SceneObject target, Predicate<IInputEvents> asked)
    {
        foreach (var component in target.ComponentList)
            if (component is IInputEvents events && asked(events)) return true;
        return false;
    }

    /// <summary>Tells every component of the object that listens. An error in one is logged and the others are still told.</summary>
    private static void Tell<T>(SceneObject target, T what, Action<IInputEvents, T> tell)
    {
        for (var i = 0; i < target.ComponentList.Count; i++)
        {
            if (target.ComponentList[i] is not IInputEvents events) continue;
            try { tell(events, what); }
            catch (Exception error) { Log.Exception(error, $"input to {events}"); }
        }
    }

    private static void Tell(SceneObject target, Action<IInputEvents> tell) => Tell(target, tell, static (to, tell) => tell(to));

    private static void Guard(SceneObject? target, Action<SceneObject?> call)
    {
        try { call(target); }
        catch (Exception error) { Log.Exception(error, $"a hook of the interface, told of {target?.Name ?? "nothing"}"); }
    }
}
