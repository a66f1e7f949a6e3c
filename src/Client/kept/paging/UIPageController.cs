namespace com.game.Public.UICommon;

/// <summary>
/// Sits on a strip of pages of which only the present one is shown while the strip rests. Pages are turned by dragging (a
/// <see cref="UIDragXPage"/>), by their buttons, or by code. "OnTurnStop" then tells the strip's other components the page.
/// </summary>
public sealed class UIPageController : Component
{
    public List<SceneObject> pageBtns = [];
    public List<SceneObject> pages = [];

    /// <summary>Carries the drag surface.</summary>
    public SceneObject? firstPage;

    private int lastPage;

    /// <summary>Where the running motion ends.</summary>
    private float? lastPostionX;

    public int pageCount => pages.Count;

    public List<SceneObject> GetAllPages() => pages;

    public int GetLastPage() => lastPage;

    public void addPage(SceneObject page) => pages.Add(page);

    public void clear()
    {
        lastPostionX = null;
        lastPage = 0;
    }

    public void OnReset()
    {
        pages = [];
        pageBtns = [];
        firstPage = null;
        clear();
    }

    // ---- turning by code ---------------------------------------------------------------------------------------------

    public void OnTurnToPage(int page)
    {
        if (page < 0 || page >= pageCount) return;
        OpenAllPage();
        firstPage?.Send("OnTurnToPage", page);
        lastPage = page;
    }

    public void SimulatorOnClickTurnPageWithoutButton(int page) => OnTurnToPage(page);

    public void SimulatorOnClickTurnPage(int page)
    {
        if (page < pageCount) Button(page)?.Send("OnClick");
    }

    public void SimulatorOnClickTurnPageImmediately(int page)
    {
        if (pageBtns.Count == 0 || page < 0 || page >= pageCount) return;
        OpenAllPage();
        firstPage?.Send("OnImmediatelyTurnToPage", page);
        Button(page)?.Send("OnChooseButton");
        lastPage = page;
        Rest();
    }

    // ---- what the drag surface tells -----------------------------------------------------------------------------------

    public void OnTurnPage(int page)
    {
        Button(page)?.Send("OnChooseButton");
        if (Button(page) != null || page >= 0 && page < pageCount) lastPage = page;
    }

    public void OnDragLastMoveX(DragXPostion xData) => lastPostionX = xData.moved ? xData.x : null;

    public void OpenAllPage()
    {
        foreach (var page in pages) page.SetActive(true);
    }

    public void LeavePage()
    {
        foreach (var (i, page) in pages.Index()) page.SetActive(i == lastPage);
    }

    protected override void OnEnable()
    {
        firstPage?.Send("OnImmediatelyTurnToPage", lastPage);
        Button(lastPage)?.SetActive(true);
        Button(lastPage)?.Send("OnChooseButton");
        LeavePage();
    }

    protected override void OnLateStep()
    {
        if (lastPostionX is not { } x || Get<SpringPosition>() is not { Enabled: false }) return;
        Transform.LocalPosition = Transform.LocalPosition with { X = x };
        lastPostionX = null;
        Rest();
    }

    private SceneObject? Button(int page) => pageBtns.ElementAtOrDefault(page);

    private void Rest()
    {
        LeavePage();
        Object.Send("OnTurnStop", lastPage);
    }
}
