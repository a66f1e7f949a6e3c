using System.Numerics;

namespace com.game.module.Guide;

/// <summary>A widget that is taken out of its panel to stand above the guide's mask. A hidden copy keeps its place meanwhile.</summary>
internal sealed class LiftedWidget
{
    private const int AboveTheMask = 200005;

    private readonly SceneObject widget, placeholder;
    private readonly SceneObject? parent;
    private readonly Vector3 position, scale;
    private readonly int order, layer, panelDepth;
    private readonly Widget? added;

    /// <summary>Where it belongs.</summary>
    public SceneObject? Home => parent;

    public LiftedWidget(SceneObject widget, SceneObject under)
    {
        this.widget = widget;
        parent = widget.Parent;
        order = widget.SiblingIndex;
        layer = widget.Layer;
        position = widget.Transform.LocalPosition;
        scale = widget.Transform.LocalScale;
        placeholder = SceneObject.Copy(widget, parent);
        placeholder.Name = widget.Name;
        placeholder.SetActive(false);
        widget.SetParent(under, keepWorldPose: true);
        widget.SetLayer(under.Layer);
        placeholder.SiblingIndex = order;
        if (widget.Get<Widget>() == null) added = widget.Add<Picture>();
        if (widget.Get<Panel>() is { } panel)
        {
            panelDepth = panel.Depth;
            panel.Depth = AboveTheMask;
        }
    }

    /// <summary>If its panel has gone meanwhile, it goes too.</summary>
    public void PutBack()
    {
        placeholder.Destroy();
        if (!parent.Exists) widget.Destroy();
        if (!widget.Exists) return;
        widget.Get<Panel>()?.Depth = panelDepth;
        added?.Destroy();
        widget.SetParent(parent);
        widget.Transform.LocalPosition = position;
        widget.Transform.LocalScale = scale;
        widget.SiblingIndex = order;
        widget.SetLayer(layer);
    }
}
