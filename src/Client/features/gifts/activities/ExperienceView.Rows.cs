namespace com.game.module.Activities;

// The lists of activities: today's, and those that are to come.
public sealed partial class ExperienceView
{
    private const int Daily = 1, Coming = 3, RowsInView = 4;

    [Child("daily/subtabs/2")] private Toggle togAllDay;
    [Child("daily/subtabs/1")] private Toggle togByTheHour;
    [Child("daily/list/grid")] private RowList dailyList;
    [Child("coming/list/grid")] private RowList comingList;
    [Child("daily/list")] private ScrollView scrollView;
    [Child("daily/btn_previous")] private Button btn_previous;
    [Child("daily/btn_next")] private Button btn_next;

    /// <summary>Sorted once for a level, so that no row moves while the player looks at it.</summary>
    private List<SysDailyActivityVo> datas = [];
    private int sortedFor;
    private readonly List<ExperienceItem> items = [];

    /// <summary>The chosen sub-tab, by the number that the activities name.</summary>
    private uint tab = 2;

    /// <summary>Where an arrow has sent the list, from 0 to 1.</summary>
    private float? scrollBarValue;

    public void ItemOnClick(ExperienceItem row) => Mode.OpenExperieItem(row.id);

    /// <summary>Springs the list so that a row stands in its middle, as far as its ends allow.</summary>
    public void CenterOnItem(ExperienceItem row, Action? onFinished)
    {
        const int firstToMove = 3;
        const float strength = 8;
        if (row.Index < firstToMove)
        {
            onFinished?.Invoke();
            return;
        }
        var window = row.Object.GetAbove<ScrollView>()!.Panel!;
        var middle = window.Transform.InversePoint(items[Math.Min(row.Index, items.Count - firstToMove)].Transform.Position).Y;
        var at = window.Transform.LocalPosition;
        var spring = SpringPanel.Begin(window.Object, at with { Y = at.Y - middle + window.ClipCenter.Y + window.ClipOffset.Y }, strength);
        if (onFinished != null) spring.OnFinished.Add(onFinished, once: true);
    }

    public override void Update()
    {
        const float closeEnough = 0.001f, shareAStep = 0.6f;
        if (!daily.ActiveSelf) return;
        var at = scrollView.Position.Y;
        if (scrollBarValue is { } goal)
        {
            if (Math.Abs(goal - at) < closeEnough) scrollBarValue = null;
            scrollView.Position = new(0, at = scrollBarValue == null ? goal : at + (goal - at) * shareAStep);
        }
        btn_previous.SetActive(items.Count > RowsInView && at > 1f / items.Count);
        btn_next.SetActive(items.Count > RowsInView && at < 1 - 1f / items.Count);
    }

    private void InitRows()
    {
        foreach (var toggle in (ReadOnlySpan<Toggle>)[togAllDay, togByTheHour])
            toggle.OnChange.Add(() =>
            {
                var chosen = uint.Parse(toggle.Name);
                if (!toggle.Value || chosen == tab) return;
                tab = chosen;
                ShowDaily();
            });
        btn_previous.onClick = _ => StepList(-1);
        btn_next.onClick = _ => StepList(1);
        scrollView.OnDragStarted.Add(() => scrollBarValue = null);
    }

    private void StepList(int rows) => scrollBarValue = Math.Clamp(scrollView.Position.Y + (float)rows / (items.Count - RowsInView), 0, 1);

    private void ShowDaily()
    {
        ShowChests();
        ShowList();
    }

    private void ShowList()
    {
        WhileOpen.Fill(ShowRows);
        (daily.ActiveSelf ? dailyList : comingList).ScrollToStartIfNew();
        scrollBarValue = null;
        WhileOpen.Every(1, RefreshRows, first: 0);
    }

    private void ShowRows()
    {
        if (daily.ActiveSelf) ShowRows(dailyList, Daily);
        else if (coming.ActiveSelf) ShowRows(comingList, Coming);
    }

    /// <summary>What is to come also has all that the player's level still locks, whatever the hour. The locked rows of the list's own type stand last.</summary>
    private void ShowRows(RowList list, int type)
    {
        if (sortedFor != MeVo.instance.Level)
        {
            sortedFor = MeVo.instance.Level;
            datas = [.. Mode.GetActList().Order(Comparer<SysDailyActivityVo>.Create(Mode.SortCompare))];
        }
        var listed = datas.Where(vo => type == Coming ? vo.type == type || !ExperienceMode.HasLevelFor(vo.id) : vo.type == type && vo.tab.Contains(tab));
        items.Clear();
        list.Show(listed.OrderBy(vo => vo.type == type && !ExperienceMode.HasLevelFor(vo.id)), (ExperienceItem row, SysDailyActivityVo vo) =>
        {
            items.Add(row);
            row.Fill(vo);
        });
    }

    private void RefreshRows()
    {
        foreach (var row in items) row.Refresh();
    }
}
