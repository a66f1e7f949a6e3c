/*
 * Turns presses and drags into motion of the controller's strip. A press stops the strip and
 * records where the drag starts, each drag shifts it, and letting go picks a page and springs to
 * it.
 */
using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>The surface on which the player drags the pages of a <see cref="UIDragPageController"/>.</summary>
public class UIDragPageX : Component, IInputEvents
{
    private StripDrag drag;

    /// <summary>None stands for the nearest one above.</summary>
    public UIDragPageController? controller;

    public void OnPress(bool pressed)
    {
        if (controller is not { IsReady: true, target: { } strip }) return;
        if (pressed)
        {
            controller.stop();
            drag.Press(strip);
        }
        else Release(controller, strip);
    }

    public bool TakesDrag(Vector2 way) => IsRunning && controller is { IsReady: true };

    public void OnDragStart() => UIEvents.CurrentTouch?.CancelClick();

    /// <summary>
    /// Only the sideways part counts. Relies on the controller and strip that TakesDrag checks for.
    /// </summary>
    public void OnDrag(Vector2 delta) => controller!.target!.Position += new Vector3(drag.Move().X, 0, 0);

    protected override void OnCreate() => controller ??= Object.GetAbove<UIDragPageController>();

    private void Release(UIDragPageController pages, Transform strip)
    {
        var last = pages.pageCount - 1;
        var x = strip.LocalPosition.X;
        // The ends come first, so PageAt sees only places between them. At width 100, x = -140
        // rests on page 1, but a leftward flick gives page 2.
        pages.lastPage = x <= pages.getX(last) ? last : x >= 0 ? 0 : drag.PageAt(x, 0, pages.width);
        pages.turnToPage(pages.lastPage);
    }
}
