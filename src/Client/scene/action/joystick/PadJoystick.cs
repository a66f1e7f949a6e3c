using System.Numerics;
using com.game.module.Role;

namespace com.world.bases;

/// <summary>
/// The knob of an on-screen joystick. It follows the finger within a circle; beyond, it takes the whole stick along. The knob hangs below the
/// stick, the stick below its base; that of a battle stick lies one level higher.
/// </summary>
public partial class PadJoystick : Component, IInputEvents
{
    private const float FarthestX = 175, FarthestY = 150, BattleMore = 70;

    private Vector3 center, parentPosition, parentParentPosition;
    private bool isStarted, isHeld;

    /// <summary>A stick is held; it does not matter which. Whoever takes it away lets go of it.</summary>
    public static bool IsPressed { get; set; }

    /// <summary>How far the knob goes from its middle.</summary>
    [Stored] public float radius { get; set; } = 2;

    [Stored] public bool IsBattleJoystick { get; set; }

    /// <summary>Where the stick is pushed: a direction of length 1, or nothing at rest.</summary>
    public Vector2 position { get; private set; }

    /// <summary>Remembered, for a guide may lift the knob out of its stick.</summary>
    private Transform? Base => field ??= Transform.Parent?.Parent;

    protected override void OnStart()
    {
        center = Transform.LocalPosition;
        parentPosition = Base?.LocalPosition ?? default;
        parentParentPosition = Base?.Parent?.LocalPosition ?? default;
        isStarted = true;
    }

    /// <summary>A stick that goes away under the finger is let go.</summary>
    protected override void OnDisable()
    {
        if (isHeld) OnPress(false);
    }

    public void OnPress(bool pressed)
    {
        IsPressed = isHeld = pressed && IsRunning;
        if (IsRunning)
        {
            TellWaiting();
            if (pressed) Grasp();
            else LetGo();
        }
        if (!pressed) Base?.LocalPosition = default;
    }

    public bool TakesDrag(Vector2 way) => true;

    public void OnDrag(Vector2 delta)
    {
        if (!IsPressed || !IsRunning || Camera.ForLayer(Layers.UI) is not { } camera) return;
        var finger = camera.ScreenToWorld(new(UIEvents.CurrentTouch?.Position ?? Input.Pointer, 0));
        Transform.Position = finger with { Z = Transform.Position.Z };
        SetPosition();
    }

    public void OnDrop(SceneObject dragged) { }

    /// <summary>Whoever opens the stick's panel again lets go of it first.</summary>
    public void Reset()
    {
        if (isStarted) OnPress(false);
    }

    /// <summary>Keeps the knob within its circle and works out where it points.</summary>
    public void SetPosition()
    {
        var place = Transform.LocalPosition;
        if (place.Length() is var far && far > radius)
        {
            var way = place / far;
            Transform.LocalPosition = way * radius;
            Pull(way * Math.Min(far - radius, radius));
        }
        var pushed = Transform.LocalPosition - center;
        position = pushed is { X: 0, Y: 0 } ? default : Vector2.Normalize(new(pushed.X, pushed.Y));
    }

    /// <summary>A player who was away is back.</summary>
    public static void OnLineHook() => RoleMode.Instance.GetUp();

    private void Grasp()
    {
        if (Get<UIWidgetContainer>() is { guideBeforeClickDelegate: not null } taught) taught.OnClick(); // a pull is no click, but ends the lesson
        OnLineHook();
        Transform.Position = UIEvents.LastHitPoint;
        SetPosition();
    }

    private void LetGo()
    {
        Transform.LocalPosition = center;
        Base?.LocalPosition = parentPosition;
        if (IsBattleJoystick) Base?.Parent?.LocalPosition = parentParentPosition; // else it never left, unless the window was resized
        position = default;
    }

    private void Pull(Vector3 way)
    {
        if ((IsBattleJoystick ? Base?.Parent : Base) is not { } moved) return;
        var more = IsBattleJoystick ? BattleMore : 0;
        var place = moved.LocalPosition + way;
        moved.LocalPosition = place with { X = Math.Min(place.X, FarthestX + more), Y = Math.Min(place.Y, FarthestY + more) };
    }

    /// <summary>To whoever waits for the next click, taking the stick is one.</summary>
    private void TellWaiting()
    {
        var waiting = UIEvents.Clicks.Next;
        UIEvents.Clicks.Next = null;
        waiting?.Invoke(Object);
    }
}
