using System.Numerics;

namespace com.game.module.Elf;

public delegate void DelegateOnclick(ElfItem item);

/// <summary>How many cells a page has, and how far they are apart.</summary>
public readonly record struct PageShape(int Columns, int Rows, float Across, float Down)
{
    public int Size => Columns * Rows;
}

/// <summary>
/// A list of elves, and after them of soul pieces: the piece "elf-list". A store may hold hundreds, so cells are made and filled
/// a page at a time, as they come near the window.
/// </summary>
public abstract partial class ElfPages(PageShape shape)
{
    private const int PagesAhead = 2;

    private readonly Dictionary<int, SceneObject> m_PageDic = [];

    /// <summary>The pages filled since the entries were last set.</summary>
    private readonly HashSet<int> m_PageState = [];

    private ScrollView m_scroll = null!;
    private Grid m_PageGrid = null!;
    private SceneObject m_PageObj = null!;
    private bool isPaged = true;

    /// <summary>Every cell made so far, by the index of its entry.</summary>
    public SortedDictionary<int, ElfItem> m_PageItemDic { get; } = [];

    public List<PElf> m_InfoList { get; private set; } = [];
    public List<KeyValuePair<SysElfVo, int>> m_SoulList { get; private set; } = [];
    public int i_Count => m_InfoList.Count + m_SoulList.Count;
    public int i_PageCount => isPaged ? (i_Count + shape.Size - 1) / shape.Size : 1;
    public int i_CurPage { get; private set; }

    /// <summary>How large the cells are when all stand on one page.</summary>
    protected virtual float SinglePageScale => 1;

    public SceneObject gameobject
    {
        get;
        set
        {
            field = value;
            m_scroll = value.Get<ScrollView>()!;
            m_PageGrid = value.Get<Grid>("PageView")!;
            m_PageGrid.CellWidth = shape.Columns * shape.Across;
            m_PageGrid.CellHeight = shape.Rows * shape.Down;
            m_PageObj = m_PageGrid.FindChild("grid")!;
            m_PageObj.SetActive(false);
            m_scroll.OnDragged.Add(FollowWindow);
            m_scroll.OnEndReached.Add(FollowWindow);
            m_scroll.VerticalBar?.OnChange.Add(FollowWindow); // the wheel and the bar scroll too
        }
    } = null!;

    /// <summary>The cells that show an entry now.</summary>
    public IEnumerable<ElfItem> Cells => m_PageItemDic.Where(cell => IsCurrent(cell.Key)).Select(static cell => cell.Value);

    /// <summary>Takes new entries and shows them.</summary>
    public void Show(List<PElf> elves, List<KeyValuePair<SysElfVo, int>>? souls = null, bool toStart = true, bool paged = true)
    {
        SetInfo(elves, souls, toStart, paged);
        SetCurPage(paged);
        if (toStart) Scroll(0);
        else m_scroll.RestrictWithinBounds(instant: true);
        m_scroll.UpdateScrollBars();
    }

    /// <summary>Nothing is filled before <see cref="SetCurPage(bool)"/>.</summary>
    /// <param name="page">Off, all elves stand on one page, and no soul pieces.</param>
    public void SetInfo(List<PElf> info, List<KeyValuePair<SysElfVo, int>>? soul, bool isScroll, bool page)
    {
        m_InfoList = info;
        m_SoulList = soul ?? [];
        isPaged = page;
        m_PageState.Clear();
        foreach (var (n, made) in m_PageDic) made.SetActive(n < i_PageCount);
        if (!isScroll) return;
        i_CurPage = 0;
        Scroll(0);
    }

    public void SetCurPage(bool page) => SetCurPage(i_CurPage, page);

    public void SetCurPage(int i_CurPage, bool page)
    {
        var first = this.i_CurPage = Math.Max(0, Math.Min(i_CurPage, i_PageCount - 1));
        if (m_PageDic.ContainsKey(first - 1)) UpdatePage(first - 1, page); // its last rows may be in view
        for (var n = first; n <= first + PagesAhead; n++) UpdatePage(n, page);
    }

    public void UpdatePage(int n, bool IsPage)
    {
        if (n < 0 || n >= i_PageCount)
        {
            m_PageDic.GetValueOrDefault(n)?.SetActive(false);
            return;
        }
        var page = PageAt(n);
        var size = IsPage ? shape.Size : m_InfoList.Count;
        page.SetActive(size > 0); // the pattern of its cells is there even without any
        for (var place = 0; place < size; place++)
            if (!m_PageItemDic.ContainsKey(n * size + place)) MakeCell(page, place, n * size + place);
        m_PageGrid.Reposition();
        UpdateInfo(n, IsPage);
    }

    public void UpdateInfo(int n, bool IsPage)
    {
        if (!m_PageState.Add(n)) return;
        foreach (var (index, cell) in m_PageItemDic.Where(cell => !IsPage || cell.Key / shape.Size == n))
        {
            cell.gameobject.SetActive(index < (IsPage ? i_Count : m_InfoList.Count));
            cell.gameobject.Transform.LocalScale = new(IsPage ? 1 : SinglePageScale);
            if (cell.gameobject.ActiveSelf) Fill(cell, index);
        }
    }

    /// <param name="y">0 is the start, 1 the end.</param>
    public void Scroll(float y) => m_scroll.Position = new(0, y);

    /// <summary>Forgets every cell.</summary>
    public void Reset() => m_PageItemDic.Clear();

    /// <summary>A list of fewer entries has no need to move.</summary>
    public void DragFrom(int entries) => m_scroll.Enabled = i_Count >= entries;

    private bool IsCurrent(int index) =>
        isPaged ? index < i_Count && m_PageState.Contains(index / shape.Size) : index < m_InfoList.Count && m_PageState.Count > 0;

    private SceneObject PageAt(int n)
    {
        while (m_PageDic.Count <= n)
        {
            var page = SceneObject.Copy(m_PageObj, m_PageGrid.Object, keepPose: true);
            page.Name = $"{m_PageDic.Count}";
            page.SetActive(true);
            m_PageDic[m_PageDic.Count] = page;
        }
        return m_PageDic[n];
    }

    private void MakeCell(SceneObject page, int place, int index)
    {
        var pattern = m_PageObj.Children[0];
        var cell = place < page.Children.Count ? page.Children[place] : SceneObject.Copy(pattern, page, keepPose: true);
        var (row, column) = Math.DivRem(place, shape.Columns);
        cell.Name = $"{index}";
        cell.Transform.LocalPosition = pattern.Transform.LocalPosition + new Vector3(column * shape.Across, -row * shape.Down, 0);
        m_PageItemDic[index] = new(cell);
        m_PageItemDic[index].m_button.onClick = _ => Pick(index);
    }

    private void FollowWindow()
    {
        if (!isPaged || m_scroll is not { Movement: ScrollMovement.Vertical, Panel: { } window }) return;
        var page = (int)((m_scroll.ContentBounds.Max.Y - window.ViewArea.AreaCenter.Y) / m_PageGrid.CellHeight);
        if (page >= 0 && page != i_CurPage) SetCurPage(page, true);
    }
}
