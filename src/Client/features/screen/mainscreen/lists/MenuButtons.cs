namespace com.game.module.main;

public enum MenuPlace { Head, Drawer, Menu, Left, Right, Corner }

/// <summary>A row of <see cref="MenuEntry"/>.</summary>
public sealed class MenuAttribute(MenuPlace place) : DoorAttribute
{
    public MenuPlace Place => place;

    /// <summary>The button wears a padlock until this feature opens.</summary>
    public int Lock { get; init; }
}

/// <summary>A button of the menus around the screen. A feature derives from it where its row's comment asks for a rule or a click of its own.</summary>
public class MenuButton(MenuEntry id) : Door<MenuEntry, MenuAttribute>(id)
{
    private SceneObject? padlock;

    public bool IsAdmitted => IsBuilt && !IsRefused && IsGateOpen && IsWanted;

    internal void Refresh()
    {
        Node!.SetActive(IsAdmitted);
        if (Row.Lock != 0) (padlock ??= Node.Find("weikaiqi"))?.SetActive(!OpenLevelLimitManager.CheckOpenState(Row.Lock, false));
        ShowDot();
    }
}

/// <summary>The buttons of one place, in their order. Their panel refreshes them once a second.</summary>
public sealed class MenuButtons
{
    private readonly MenuButton[] all;

    /// <param name="parent">The object whose children they are.</param>
    /// <param name="own">Buttons in the place of those that the features declare.</param>
    public MenuButtons(MenuPlace place, SceneObject parent, params MenuButton[] own)
    {
        var declared = MenuButton.Discover<MenuButton>();
        foreach (var button in own) declared[button.Id] = button;
        all = [.. Enum.GetValues<MenuEntry>().Select(id => declared.GetValueOrDefault(id) ?? new(id)).Where(button => button.Row.Place == place)];
        foreach (var button in all)
        {
            var path = button.Row.Node ?? $"{button.Id}";
            button.Bind(parent.Find(path) ?? throw new InvalidOperationException($"{parent.Name} has no {path}"), declared.ContainsKey(button.Id));
        }
    }

    public MenuButton this[MenuEntry id] => Array.Find(all, button => button.Id == id)!;
    public ReadOnlySpan<MenuButton> All => all;

    /// <summary>Shows those that are admitted, with their padlocks and dots, and tells whether any has come or gone.</summary>
    public bool Refresh()
    {
        var hasChanged = false;
        foreach (var button in all)
        {
            var wasShown = button.IsShown;
            button.Refresh();
            hasChanged |= button.IsShown != wasShown;
        }
        return hasChanged;
    }
}
