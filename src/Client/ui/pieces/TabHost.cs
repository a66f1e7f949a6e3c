namespace com.game.Public.UICommon;

/// <summary>One line of a <see cref="TabHost"/>'s table.</summary>
/// <param name="Title">The key of the window's title on this tab; none leaves it as it is.</param>
public sealed record Tab(Toggle Toggle, TabPage Page, string? Title = null)
{
    /// <summary>The id under which the level gate knows the feature; 0 for no gate.</summary>
    public int Gate { get; init; }

    /// <summary>Asked after the gate. It tells the player itself why not.</summary>
    public Func<bool>? Allowed { get; init; }

    /// <summary>Whether the toggle's red dot, its child "hhhd" or "tips", is shown.</summary>
    public Func<bool>? Dot { get; init; }
}

/// <summary>What a tab shows, and how it goes away again.</summary>
public sealed record TabPage(Action Open, Action? Close = null)
{
    /// <summary>A panel of its own whose root is a part of the window's template.</summary>
    /// <param name="open">For a panel that is opened with arguments.</param>
    public static TabPage Of<V>(SceneObject root, Action<V>? open = null) where V : BaseView<V>, new()
    {
        Hosted();
        return new(() => (open ?? (static view => view.OpenView()))(Hosted()), static () => BaseView<V>.Existing?.CloseView());

        V Hosted()
        {
            BaseView<V>.Instance.HostIn(root);
            return BaseView<V>.Instance;
        }
    }

    public static TabPage Of(SimpleView part, SceneObject root)
    {
        part.buildView(root);
        part.Hide();
        return new(part.Show, part.Hide);
    }

    /// <summary>A plain part of the template, which the window fills itself.</summary>
    public static TabPage Of(SceneObject root, Action? fill = null)
    {
        root.SetActive(false);
        return new(() =>
        {
            root.SetActive(true);
            fill?.Invoke();
        }, () => root.SetActive(false));
    }
}

/// <summary>
/// The tabs of a window: one page is open at a time and closes with the window, a locked tab springs back, title and dots keep in step.
/// Make it in the window's Init, and call <see cref="Show(int)"/> at each opening. Tabs that come later are added at the end.
/// </summary>
public sealed class TabHost
{
    private const float DotSeconds = 1;
    private readonly Lifetime window;
    private readonly Label? title;
    private readonly List<Tab> tabs = [];
    private Tab? open;

    public TabHost(Lifetime window, Label? title, params Tab[] tabs)
    {
        this.window = window;
        this.title = title;
        foreach (var tab in tabs) Add(tab);
    }

    /// <summary>The place in the table of the tab that is open, or was last.</summary>
    public int Current { get; private set; }

    /// <summary>The toggle of the tab that is open.</summary>
    public Toggle? Open => open?.Toggle;

    public void Add(Tab tab)
    {
        var index = tabs.Count;
        tabs.Add(tab);
        tab.Toggle.OnChange.Add(() =>
        {
            if (tab.Toggle.Value && tab != open) Show(index);
            else if (!tab.Toggle.Value && tab.Toggle.CanBeNone && tab == open) window.Stop(this);
        });
    }

    /// <summary>Opens a tab and tells whether it may be. If not, the player hears why, and the open tab stays or the first free one opens.</summary>
    public bool Show(int index)
    {
        var isAllowed = tabs[index] == open || MayOpen(tabs[index], tell: true);
        if (isAllowed) Enter(index);
        else if (open != null) open.Toggle.Value = true;
        else if (tabs.FindIndex(other => other != tabs[index] && MayOpen(other, tell: false)) is >= 0 and var free) Enter(free);
        return isAllowed;
    }

    public bool Show(Toggle toggle) => Show(tabs.FindIndex(tab => tab.Toggle == toggle));

    /// <summary>Happens by itself every second.</summary>
    public void RefreshDots()
    {
        foreach (var tab in tabs)
            if (tab.Dot != null) (tab.Toggle.FindChild("hhhd") ?? tab.Toggle.FindChild("tips"))?.SetActive(tab.Dot());
    }

    /// <summary>A tab's own condition cannot be asked quietly, so such a tab is never opened in another's place.</summary>
    private static bool MayOpen(Tab tab, bool tell) =>
        (tab.Gate == 0 || OpenLevelLimitManager.CheckOpenState(tab.Gate, tell))
        && (tell ? tab.Allowed?.Invoke() != false : tab.Allowed == null && tab.Toggle.Object.ActiveSelf);

    private void Enter(int index)
    {
        var tab = tabs[index];
        if (tab == open) return;
        window.AtEnd(this, Leave); // which also leaves the tab before
        open = tab;
        Current = index;
        tab.Toggle.Value = true;
        if (tab.Title != null) title?.Text = LanguageManager.GetWord(tab.Title);
        window.Every(DotSeconds, RefreshDots);
        RefreshDots();
        tab.Page.Open();
    }

    private void Leave()
    {
        var left = open;
        open = null;
        left?.Page.Close?.Invoke();
    }
}
