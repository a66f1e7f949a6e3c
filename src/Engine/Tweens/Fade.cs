using Lanternvale.Engine.UI;

namespace Lanternvale.Engine;

/// <summary>The opacity of all widgets under an object, as one value.</summary>
internal sealed class Fade(SceneObject target)
{
    private readonly List<Widget> _widgets = target.GetAllBelow<Widget>(includeInactive: true);

    public float Alpha
    {
        get => _widgets.Count > 0 ? _widgets[0].Alpha : 1;
        set
        {
            foreach (var widget in _widgets)
                if (widget.Exists) widget.Alpha = value;
        }
    }
}
