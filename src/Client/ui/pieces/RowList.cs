namespace com.game.Public.UICommon;

/// <summary>
/// Shows one row for each entry of a list. Rows are copies of a pattern, reused and hidden when they are too many; they are called like
/// the pattern with their index: "item0", "item1". It sits on the object with the Grid or Table, as in the piece "rows".
/// Shown again, the chosen entry stays chosen, and the player's place is kept.
/// </summary>
public sealed class RowList : Component
{
    private const string Mark = "selected";

    /// <summary>Seconds after which the answer to a request for the next page will not come: the link was lost.</summary>
    private const double Patience = 10;

    private readonly List<ListRow> rows = [];
    private string? rowName;
    private Action? nextPage;
    private double waitsUntil;
    private bool isAnother;
    private List<object?> before = [];
    private Func<bool>? isStillOpen;

    /// <summary>What rows are copied from; the first child unless another is named.</summary>
    [Stored] public SceneObject? Pattern { get; set; }

    /// <summary>Shown while the list is empty.</summary>
    [Stored] public SceneObject? None { get; set; }

    /// <summary>Shown while there is a next page; a click asks for it.</summary>
    [Stored] public UIWidgetContainer? More { get; set; }

    public int Count { get; private set; }

    /// <summary>The row whose child "selected" is shown; -1 for none.</summary>
    public int Selected
    {
        get;
        set
        {
            field = value;
            foreach (var row in rows) row.FindChild(Mark)?.SetActive(row.Index == value);
        }
    } = -1;

    public ListRow this[int index] => index < Count ? rows[index] : throw new ArgumentOutOfRangeException(nameof(index), $"'{Name}' shows {Count} rows");

    private ScrollView? Scroll => Object.GetAbove<ScrollView>();

    /// <param name="entries">Nothing until the server has answered: there are no rows then, and no word about it.</param>
    /// <param name="fill">Sets all that may differ between rows: the row may have shown another entry.</param>
    /// <param name="more">Asks for the page after the last one that has come, when the player has come to the end; none on the last page.</param>
    public void Show<T>(IEnumerable<T>? entries, Action<ListRow, T> fill, Action? more = null) => Show<ListRow, T>(entries, fill, more);

    /// <summary>With rows of a class of their own: <c>Show(mails, (MailRow row, PMail mail) => row.Fill(mail))</c>.</summary>
    public void Show<TRow, T>(IEnumerable<T>? entries, Action<TRow, T> fill, Action? more = null) where TRow : ListRow, new()
    {
        if (entries == null)
        {
            Clear();
            return;
        }
        Prepare();
        var shown = entries.ToList();
        Recognise(shown.ConvertAll(static entry => entry is IIdentified known ? known.Id : (object?)entry));
        while (rows.Count < shown.Count) rows.Add(NewRow<TRow>());
        Count = shown.Count;
        for (var i = Count; i < rows.Count; i++) rows[i].Rest();
        for (var i = 0; i < Count; i++)
        {
            rows[i].Use(i);
            fill((TRow)rows[i], shown[i]);
        }
        if (Selected >= 0) Selected = Selected < Count ? Selected : -1;
        nextPage = more;
        waitsUntil = 0;
        None?.SetActive(Count == 0);
        More?.SetActive(more != null);
        Arrange();
    }

    /// <summary>No rows, and no word about it: for the time until the server has answered.</summary>
    public void Clear()
    {
        Show<int>([], static (_, _) => { });
        None?.SetActive(false);
    }

    /// <summary>A list that was shown before stays where the player has scrolled it.</summary>
    public void ScrollToStartIfNew()
    {
        if (!isAnother) return;
        isAnother = false;
        Scroll?.ResetPosition();
    }

    /// <summary>Scrolls as little as it takes to have the whole row in view.</summary>
    public void ScrollTo(int index)
    {
        if (Scroll is not { Panel: { } window } scroll) return;
        var way = window.OffsetIntoView(this[index].Object);
        scroll.Stop();
        scroll.MoveRelative(way);
        scroll.RestrictWithinBounds(instant: true);
    }

    protected override void OnCreate() => Prepare();

    /// <summary>With half of its entries it is still the same list, until its view closes. Records that are made anew each time cannot be recognised.</summary>
    private void Recognise(List<object?> now)
    {
        var known = now.ToHashSet();
        var stayed = before.Count(known.Contains);
        if (isStillOpen?.Invoke() != true || 2 * stayed < Math.Max(before.Count, now.Count)) isAnother = true;
        if (before.ElementAtOrDefault(Selected) is { } chosen && !chosen.Equals(now.ElementAtOrDefault(Selected)) && (stayed > 0 || now is [ValueType, ..]))
            Selected = now.IndexOf(chosen);
        before = now;
        isStillOpen = Lifetime.Around(Object)?.Ticket();
    }

    /// <summary>A page that does not fill the window has no end to scroll to, and its last row is in view all the same.</summary>
    protected override void OnStep()
    {
        if (nextPage == null || Clock.RealTime < waitsUntil || Count == 0 || Scroll?.Panel is not { } window) return;
        var last = window.Transform.InversePoint(rows[Count - 1].Transform.Position);
        if (window.ViewArea.Holds(new(last.X, last.Y))) AskForMore();
    }

    private void AskForMore()
    {
        waitsUntil = Clock.RealTime + Patience;
        nextPage?.Invoke();
    }

    private void Prepare()
    {
        if (rowName != null) return;
        Pattern ??= Object.Children.Count > 0 ? Object.Children[0] : throw new InvalidOperationException($"the list '{Name}' has no row to copy");
        rowName = Pattern.Name.TrimEnd("0123456789".ToCharArray());
        Pattern.SetActive(false);
        None?.SetActive(false);
        More?.SetActive(false);
        More?.onClick = _ => AskForMore();
    }

    private TRow NewRow<TRow>() where TRow : ListRow, new()
    {
        var copy = SceneObject.Copy(Pattern!, Object, keepPose: true);
        copy.Name = rowName + rows.Count;
        copy.SiblingIndex = rows.Count; // before the pattern, which may have the same name, and before "more"
        return copy.GetOrAdd<TRow>();
    }

    private void Arrange()
    {
        Get<ChildLayout>()?.Reposition();
        if (Scroll is not { } scroll) return;
        if (!scroll.IsDragged) scroll.RestrictWithinBounds(instant: true);
        scroll.UpdateScrollBars();
    }
}
