using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>
/// The surface on which the player drags the strip of a <see cref="UIPageController"/>. A strip that loops goes on behind its ends: the
/// outer page is carried round to the other side while the strip jumps back by its whole length, which nobody sees.
/// </summary>
public sealed class UIDragXPage : Component, IInputEvents
{
    private StripDrag drag;
    private UIPageController? pageController;

    /// <summary>Where the strip stands while page 0 shows, and how far it is from one page to the next.</summary>
    public float startPageX;
    public int pageSize;

    public Transform? target;

    /// <summary>How far the strip follows the finger, along each of its axes.</summary>
    public Vector3 scale = Vector3.One;
    public bool Loop;

    /// <summary>The messages that the strip is sent: the page that was chosen, a motion that begins or stops, and that all pages are needed.</summary>
    public string page_moved_name = "OnTurnPage", x_postion_notify_name = "OnDragLastMoveX", open_all_page = "OpenAllPage";

    /// <summary>Where the strip stands for the last page and for the first.</summary>
    private float leftEdge, rightEdge;

    private List<SceneObject> Pages => pageController?.pages ?? [];
    private int Last => Pages.Count - 1;
    private bool IsReady => IsRunning && target != null && pageSize > 0 && Pages.Count > 0;

    public int GetPageSize() => pageSize;

    public int GetPageCount() => Pages.Count;

    public float getDestX(int page) => startPageX - page * pageSize;

    /// <summary>The page whose place the strip has reached.</summary>
    public int getCurrentPage() => target == null || pageSize == 0 ? 0 : (int)((startPageX - target.LocalPosition.X) / pageSize);

    public void OnTurnToPage(int page)
    {
        if (target == null || page < 0 || page > Last) return;
        stopTarget();
        moveTarget(getDestX(page));
    }

    public void OnImmediatelyTurnToPage(int page)
    {
        if (target == null || page < 0 || page > Last) return;
        stopTarget();
        MoveStrip(getDestX(page));
    }

    public void SetEdge()
    {
        leftEdge = getDestX(Last);
        rightEdge = startPageX;
    }

    public void sendPage(int page) => target?.Object.Send(page_moved_name, page);

    public void sendOpenAllPage() => target?.Object.Send(open_all_page);

    public void OnPress(bool pressed)
    {
        if (Loop) PlaceEnds();
        if (!IsReady) return;
        if (!pressed)
        {
            Release(target!.LocalPosition.X);
            return;
        }
        sendOpenAllPage();
        stopTarget();
        drag.Press(target!);
    }

    public bool TakesDrag(Vector2 way) => IsReady;

    public void OnDragStart() => UIEvents.CurrentTouch?.CancelClick();

    public void OnDrag(Vector2 delta)
    {
        if (IsReady) target!.Position += target.Direction(target.InverseDirection(drag.Move()) * scale);
    }

    protected override void OnCreate() => pageController = Object.GetAbove<UIPageController>();

    protected override void OnStep()
    {
        if (!Loop || !IsReady || Last < 1) return;
        PlaceEnds();
        var x = target!.LocalPosition.X;
        if (x > 0 && x < pageSize) PlacePage(Last, -1);
        if (x <= -pageSize * Last) PlacePage(0, Last + 1);
    }

    private void Release(float x)
    {
        SetEdge();
        var isWrap = Loop && drag.IsFlick(x);
        var page = x <= leftEdge ? Last : x >= rightEdge ? 0 : drag.PageAt(x, startPageX, pageSize);
        if (isWrap && x <= leftEdge)
        {
            MoveStrip(x + pageSize * (Last + 1) + startPageX);
            PlacePage(Last, -1);
            page = 0;
        }
        else if (isWrap && x >= rightEdge)
        {
            MoveStrip(x + getDestX(Last) - pageSize);
            PlacePage(0, Last + 1);
            page = Last;
        }
        sendPage(page);
        moveTarget(getDestX(page));
    }

    private void stopTarget()
    {
        StripDrag.Stop(target!);
        target!.Object.Send(x_postion_notify_name, new DragXPostion(0, false));
    }

    private void moveTarget(float x)
    {
        StripDrag.Spring(target!, x);
        target!.Object.Send(x_postion_notify_name, new DragXPostion(x, true));
    }

    private void MoveStrip(float x) => target!.LocalPosition = target.LocalPosition with { X = x };

    private void PlaceEnds()
    {
        if (Pages.Count == 0) return;
        PlacePage(Last, Last);
        PlacePage(0, 0);
    }

    /// <summary>The outer pages can stand in places beyond the ends.</summary>
    private void PlacePage(int page, int place) => Pages[page].Transform.LocalPosition = Pages[0].Transform.LocalPosition with { X = place * pageSize };
}
