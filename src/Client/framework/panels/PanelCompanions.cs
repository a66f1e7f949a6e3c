namespace com.game.Public.core;

/// <summary>
/// Features that accompany every panel: the money bar, the activity hub, the statistics.
/// Each one adds itself here; panels know none of them.
/// </summary>
public static class PanelCompanions
{
    /// <summary>Somebody asked for the panel, and the gate let it through or not.</summary>
    public static event Action<IPanel, bool>? Requested;

    /// <summary>The panel stands and has been filled.</summary>
    public static event Action<IPanel>? Shown;

    /// <summary>It no longer counts as open, nor do the panels inside it.</summary>
    public static event Action<IPanel>? Closed;

    internal static void TellRequested(IPanel panel, bool allowed) => Requested?.Invoke(panel, allowed);
    internal static void TellShown(IPanel panel) => Shown?.Invoke(panel);
    internal static void TellClosed(IPanel panel) => Closed?.Invoke(panel);
}
