using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>Pages side by side on a strip. A <see cref="UIDragPageX"/> below it lets the player drag from one to the next.</summary>
public class UIDragPageController : Component
{
    public List<SceneObject> pages = [];
    public int firstPage;

    /// <summary>From one page to the next.</summary>
    public float width;

    /// <summary>The strip.</summary>
    public Transform? target;

    /// <summary>Only the page that is turned to can be touched.</summary>
    public bool disableColliderInChildren;

    public int pageCount => pages.Count;

    /// <summary>The page on which the player let go last.</summary>
    public int lastPage { get; set; }

    public void setLastPage(int n) => lastPage = n;

    public bool IsReady => target != null && width > 0 && pageCount > 0;

    public float getX(int page) => -width * page;

    public SceneObject? getPage(int id) => pages.ElementAtOrDefault(id);

    public void addPage(SceneObject? page)
    {
        if (page != null && !pages.Contains(page)) pages.Add(page);
    }

    public void immediatelyTurnToPage(int page)
    {
        if (target == null || page < 0 || page >= pageCount) return;
        stop();
        target.LocalPosition = target.LocalPosition with { X = getX(page) };
    }

    public void turnToPage(int page)
    {
        if (target == null || page < 0 || page >= pageCount) return;
        stop();
        if (disableColliderInChildren) disableColliderInChildrenExcept(page);
        StripDrag.Spring(target, getX(page));
    }

    public void moveToTarget(Vector3 dest) => StripDrag.Spring(target!, dest);

    public void stop() => StripDrag.Stop(target!);

    public void disableColliderInChildrenExcept(int id)
    {
        foreach (var (i, page) in pages.Index())
        foreach (var collider in page.GetAllBelow<BoxCollider>()) collider.Enabled = i == id;
    }

    protected override void OnCreate() => immediatelyTurnToPage(firstPage);
}
