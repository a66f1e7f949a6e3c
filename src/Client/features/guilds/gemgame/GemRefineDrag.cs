/*
 * Follows a single touch from start to end and reports the summed movement once, through
 * OnDragEndDelegate.
 */
using System.Numerics;

namespace com.game.module.GemGame;

/// <summary>Sums one drag over the board up to one vector.</summary>
public sealed class GemRefineDrag : Component, IInputEvents
{
    [NotStored] public Action<Vector2>? OnDragEndDelegate;

    private Touch? tracked;
    private Vector2 m_Target;

    public bool TakesDrag(Vector2 way) => Enabled;

    public void OnDragStart()
    {
        if (Enabled && tracked == null)
        {
            tracked = UIEvents.CurrentTouch;
            m_Target = Vector2.Zero;
        }
    }

    public void OnDrag(Vector2 delta)
    {
        if (tracked == UIEvents.CurrentTouch) m_Target += delta;
    }

    public void OnDragEnd()
    {
        // The end of another finger's drag is ignored. Clearing the touch before the callback lets
        // the next drag begin even if the callback throws.
        if (tracked == null || tracked != UIEvents.CurrentTouch) return;
        tracked = null;
        OnDragEndDelegate?.Invoke(m_Target);
    }
}
