using System.Numerics;

namespace com.game.module.Love;

/// <summary>A panel with a template of its own that lives inside another window, just above it. Its content stands in the piece "love-page".</summary>
public abstract class LoveTab<T> : BaseView<T> where T : LoveTab<T>, new()
{
    /// <summary>The window's own panel; none for a panel that was opened by itself.</summary>
    protected Panel? parentPanel;

    public override ViewLayer layerType => parentPanel == null ? ViewLayer.MiddleLayer : ViewLayer.NoneLayer;
    public override bool isDestroy => true;

    public void OpenView(Panel parent)
    {
        parentPanel = parent;
        mParentObject = parent.Object;
        base.OpenView();
    }

    /// <summary>For <c>Init</c>. A frame, shade and close button of its own give way to the window's.</summary>
    protected void Embed()
    {
        if (!parentPanel.Exists) return;
        transform!.LocalPosition = Vector3.Zero;
        transform.LocalRotation = Quaternion.Identity;
        transform.LocalScale = Vector3.One;
        ViewManager.SetDepth(gameObject!, parentPanel.Depth + 1);
        FindChild("mask")?.SetActive(false);
        FindChild("btn_close")?.SetActive(false);
    }
}
