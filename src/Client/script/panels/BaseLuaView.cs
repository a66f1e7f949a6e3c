namespace com.game.module.test;

/// <summary>A script's own panel. There is one object for each name that scripts have open.</summary>
public sealed class BaseLuaView : ScriptPanel<BaseLuaView>
{
    private static readonly Dictionary<string, BaseLuaView> views = [];

    /// <summary>Asks the scripts how the panel is to be, and opens it. One that is already known keeps the settings that it has.</summary>
    public static void OpenByLua(string viewName)
    {
        var fresh = new BaseLuaView();
        if (!fresh.AskScriptsFor(viewName)) return;
        views.TryAdd(viewName, fresh);
        views[viewName].OpenView();
    }

    public static void CloseByLua(string viewName)
    {
        if (!views.TryGetValue(viewName, out var view)) return;
        view.CloseView();
        views.Remove(viewName);
        if (view.gameObject == null) return;
        view.Destroy(); // nobody could open this instance again
        view.DestoryHelp();
    }

    public static bool CheckIsOpened(string viewName) => views.TryGetValue(viewName, out var view) && view.IsOpened;
}
