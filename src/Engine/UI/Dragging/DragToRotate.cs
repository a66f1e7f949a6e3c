using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Dragging its object to the side spins something, such as a model shown on a panel.</summary>
public sealed class DragToRotate : Component, IInputEvents
{
    private const float DegreesPerPixel = -0.5f;

    /// <summary>None stands for its own object.</summary>
    [Stored] public Transform? Target { get; set; }
    [Stored] public float Speed { get; set; } = 1;

    public bool TakesDrag(Vector2 way) => IsRunning;

    public void OnDrag(Vector2 delta)
    {
        UIEvents.CurrentTouch?.CancelClick();
        (Target ?? Transform).Turn(new(0, DegreesPerPixel * Speed * delta.X, 0), aboutWorld: true);
    }
}
