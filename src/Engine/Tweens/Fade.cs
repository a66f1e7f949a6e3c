using Lanternvale.Engine.UI;

namespace Lanternvale.Engine;

/// <summary>The opacity of what an object shows, as one value: that of its panel, or of every widget under it.</summary>
internal sealed class Fade(SceneObject target)
{
    private readonly Panel? _panel = target.Get<Panel>();
    private readonly List<Widget> _widgets = target.GetAllBelow<Widget>(includeInactive: true);

    public float Alpha
    {
        get => _panel?.Alpha ?? (_widgets.Count > 0 ? _widgets[0].Alpha : 1);
        set
        {
            if (_panel != null) _panel.Alpha = value;
            else SetWidgets(value);
        }
    }

    private void SetWidgets(float alpha)
    {
        foreach (var widget in _widgets)
            if (widget.Exists) widget.Alpha = alpha;
    }
}
