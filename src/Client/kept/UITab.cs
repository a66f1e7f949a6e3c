namespace com.game.Public.UICommon;

/// <summary>A tab of a <see cref="UITabController"/>: pressing it shows its page.</summary>
public sealed class UITab : Component, IInputEvents
{
    private static readonly Color Closed = Color.Bytes(234, 174, 143);

    /// <summary>None stands for the nearest one above.</summary>
    public UITabController? controller;

    /// <summary>The page.</summary>
    public SceneObject? target;

    /// <summary>It is open at the start.</summary>
    public bool first;

    private Label? label;

    public void setActive(bool flag)
    {
        target?.SetActive(flag);
        label?.Color = flag ? Color.White : Closed;
    }

    public void OnPress(bool pressed) => controller?.switchTab(this);

    protected override void OnCreate()
    {
        controller ??= Object.GetAbove<UITabController>();
        label = Object.GetBelow<Label>(includeInactive: true);
        setActive(false);
        controller?.addTab(this);
        if (first) controller?.switchTab(this);
    }
}

/// <summary>Tabs of which one is open.</summary>
public sealed class UITabController : Component
{
    private readonly List<UITab> tabs = [];

    /// <summary>Shows the title of the open tab: the sprite that has the tab's name.</summary>
    public Sprite? titleSprite;

    public void addTab(UITab tab)
    {
        if (!tabs.Contains(tab)) tabs.Add(tab);
    }

    public void switchTab(UITab tab)
    {
        foreach (var other in tabs) other.setActive(other == tab);
        if (tabs.Contains(tab)) titleSprite?.SpriteName = tab.Name;
    }

    public void switchTab(int n)
    {
        if (n >= 0 && n < tabs.Count) switchTab(tabs[n]);
    }
}
