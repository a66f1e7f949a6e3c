namespace com.game.Public.core;

/// <summary>All single objects that there are, in the order in which they were made. They end with their player.</summary>
public static class Singletons
{
    private static readonly List<IClear> All = [];

    /// <summary>Some panels lead to another one as they close; not now.</summary>
    internal static bool AreEnding { get; private set; }

    internal static void Add(IClear one) => All.Add(one);

    internal static void Remove(IClear one) => All.Remove(one);

    /// <summary>Panels go first, with their templates, while all that they listen to is still there.</summary>
    [At(Relogin.Panels)]
    private static void EndPanels()
    {
        AreEnding = true;
        try
        {
            ViewManager.CloseAllView(force: true);
            EndAll<IView>(static panel =>
            {
                if (panel.IsOpened) panel.CloseView();
            });
            EndAll<IView>(static panel =>
            {
                panel.Clear();
                panel.Destroy();
                panel.DestoryHelp();
                panel.Vacate();
            });
        }
        finally { AreEnding = false; }
    }

    [At(Relogin.Features)]
    private static void EndFeatures() => EndFeatures(static _ => true);

    internal static void EndFeatures(Predicate<IClear> areMeant) => EndAll<IClear>(one =>
    {
        if (!areMeant(one)) return;
        one.Clear();
        one.Vacate(); // for some, clearing is less
    });

    private static void EndAll<T>(Action<T> end) where T : IClear
    {
        foreach (var one in All.ToArray())
        {
            if (one is not T mine || one is ISurvivesRelogin || !All.Contains(one)) continue;
            try { end(mine); }
            catch (Exception error) { Log.Exception(error, one.GetType().Name); }
        }
    }
}
