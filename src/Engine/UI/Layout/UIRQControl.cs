namespace Lanternvale.Engine.UI;

/// <summary>Keeps the effects and models below its object just above the widget behind them.</summary>
public sealed class UIRQControl : Component
{
    private readonly List<Renderer> _renderers = [];

    /// <summary>The queue that was last applied.</summary>
    public int CurRQ { get; private set; }

    /// <summary>The widget to lie above; the nearest one upwards when not set.</summary>
    public Widget? bg;

    /// <summary>From 1 on, a fixed queue.</summary>
    public int SpecifiedRQ;

    public void setRQ(int renderQueue)
    {
        if (renderQueue == CurRQ) return;
        _renderers.Clear();
        Object.Collect(_renderers, includeInactive: true);
        foreach (var renderer in _renderers) renderer.Queue = renderQueue;
        if (_renderers.Count > 0) CurRQ = renderQueue;
    }

    protected override void OnStep()
    {
        if (SpecifiedRQ >= 1) { setRQ(SpecifiedRQ); return; }
        if (!bg.Exists) bg = Object.GetAbove<Widget>();
        if (bg is { DrawQueue: > 0 }) setRQ(bg.DrawQueue + 1);
    }
}
