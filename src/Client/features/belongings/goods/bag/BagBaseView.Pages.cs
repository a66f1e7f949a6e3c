namespace com.game.module.Goods;

// Making pages and turning them.
public abstract partial class BagBaseView<T>
{
    /// <summary>Cells that are made in one frame while a page is still out of sight.</summary>
    private const int CellsAtOnce = 5;

    private readonly List<ItemAsynCreater> pageViewDic = [];
    private readonly HashSet<int> gridInitedDic = [];
    private CenterOnChild centerOnChild = null!;

    /// <summary>From 0.</summary>
    public int pageIndex { get; private set; }

    public ItemAsynCreater? itemGrid => pageViewDic.ElementAtOrDefault(pageIndex);

    protected ScrollView scrollView { get; private set; } = null!;

    /// <summary>The cells of the present page that have been made.</summary>
    protected IEnumerable<BagItemView> CellsInView => posDic.Values.Where(cell => (cell.pos - 1) / PageItemNum == pageIndex);

    public int OnePageNum(int page) => Math.Clamp(PageItemNumMax - page * PageItemNum, 0, PageItemNum);

    public virtual void ChangePage(int page)
    {
        pageIndex = page = Math.Clamp(page, 0, PageNumMax - 1);
        for (var other = 0; other < PageNumMax; other++)
        {
            PageButton(other)?.SetActive("background", other != page);
            PageButton(other)?.SetActive("highlight", other == page);
        }
        InitPageGrid(page, isAsyn: true);
        InitPageGrid(page + 1, isAsyn: true);
        if (centerOnChild.CenteredObject != pageViewDic[page].Object) centerOnChild.CenterOn(pageViewDic[page].Object);
    }

    public void OnCenterFinish()
    {
        if (centerOnChild.CenteredObject is not { ActiveSelf: true } centred) return;
        if (int.TryParse(centred.Name, out var page)) ChangePage(page);
        else Log.Error($"ChangePage error:{centred.Name}");
    }

    public void OnPageBtnClick(SceneObject go) => ChangePage(int.Parse(go.Name) - 1);

    /// <summary>Orders the cells of a page, once.</summary>
    public void InitPageGrid(int page, bool isAsyn)
    {
        if (page < 0 || page >= PageNumMax || !gridInitedDic.Add(page)) return;
        for (var i = 0; i < OnePageNum(page); i++)
        {
            var pos = page * PageItemNum + i + 1;
            if (isAsyn) pageViewDic[page].AddAsyn<BagItemView>(OnAddComplete, pos);
            else pageViewDic[page].Add<BagItemView>(OnAddComplete, pos);
        }
    }

    /// <summary>Makes the cells of the page that is seen first.</summary>
    protected virtual void InitFirstPage(ItemAsynCreater page) => InitPageGrid(0, isAsyn: false);

    private void InitPage()
    {
        var row = FindInChild<Grid>("content/PageView")!;
        var pattern = row.FindChild("grid")!;
        scrollView = FindInChild<ScrollView>("content")!;
        centerOnChild = row.Get<CenterOnChild>()!;
        centerOnChild.OnFinished.Add(OnCenterFinish);
        pattern.SetActive(false);
        for (var page = 0; page < PageNumMax; page++)
        {
            var cells = new SceneObject($"{page}", row.Object).Add<ItemAsynCreater>();
            cells.Transform.LocalPosition = new(row.CellWidth * page, 0, 0);
            cells.itemTemplete = pattern.Find("item");
            cells.asynCount = CellsAtOnce;
            cells.Object.Add<Sprite>().Width = (int)row.CellWidth; // unseen, so that the page can be dragged to before it has cells
            pageViewDic.Add(cells);
            PageButton(page)?.onClick = OnPageBtnClick;
        }
        InitFirstPage(pageViewDic[0]);
        ChangePage(0);
    }

    private void OnAddComplete(BagItemView cell, object? position)
    {
        cell.pos = (int)position!;
        var (grid, index) = (FindInChild<Grid>("content/PageView/grid")!, (cell.pos - 1) % PageItemNum);
        var (line, column) = Math.DivRem(index, grid.MaxPerLine);
        cell.Name = $"{index}";
        cell.Transform.LocalPosition = new(grid.CellWidth * (column - (grid.MaxPerLine - 1) / 2f), -grid.CellHeight * line, 0);
        cell.Transform.LocalScale = grid.FindChild("item")!.Transform.LocalScale;
        posDic[cell.pos] = cell;
        SetUp(cell);
        Fill(cell, GoodsDic);
        if (cell == firstLockItem) UpdateUnLockText();
    }

    private Button? PageButton(int page) => FindInChild<Button>($"pageBar/{page + 1}");
}
