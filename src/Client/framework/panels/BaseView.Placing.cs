using System.Numerics;

namespace com.game.Public.core;

// Where a panel stands: beside a click, and clear of the screen's notch.
public abstract partial class BaseView<T>
{
    private const float ClickGap = 24;
    private const float NotchInset = 50;
    private static bool? isWideScreen;

    protected float clickX, clickY;

    /// <summary>Chosen by the tips, which open the same panel in both ways.</summary>
    public PopupRule popupRule;

    /// <summary>The panel places itself beside the click that opened it.</summary>
    public virtual bool IsAdaptive => false;
    protected virtual float GetPanelWidth() => 100;
    protected virtual float GetPanelHeight() => 100;

    public void SetClickWorldPos(float x, float y)
    {
        clickX = x;
        clickY = y;
    }

    /// <summary>For a panel that stands inside another one, and in front of it.</summary>
    protected void HangBelow(SceneObject host, Vector3 place)
    {
        gameObject!.SetParent(host);
        gameObject.SetLayer(host.Layer);
        transform!.LocalPosition = place;
        transform.LocalScale = Vector3.One;
        ViewManager.SetDepth(gameObject, (host.GetAbove<Panel>()?.Depth ?? 0) + 1);
    }

    protected virtual void SelfAdaptive()
    {
        var place = transform!;
        var at = popupRule == PopupRule.B_ManualRule ? Vector2.Zero : BesideClick(place.Parent!);
        place.LocalPosition = new(at, place.LocalPosition.Z);
    }

    /// <summary>On the side of the click that faces the middle of the screen, and inside the screen.</summary>
    private Vector2 BesideClick(Transform parent)
    {
        var (width, height) = (App.Graphics.Width, App.Graphics.Height);
        var half = new Vector2(GetPanelWidth(), GetPanelHeight()) * 0.5f;
        var click = Flat(parent.InversePoint(new(clickX, clickY, 0)));
        var pointer = App.Input.Pointer;
        var x = click.X + (pointer.X < width / 2 ? half.X + ClickGap : -half.X - ClickGap);
        var y = click.Y + (pointer.Y < height / 2 ? half.Y + ClickGap : -half.Y - ClickGap);

        var min = Flat(parent.InversePoint(ViewTree.uiCamera.ScreenToWorld(Vector3.Zero)));
        var max = Flat(parent.InversePoint(ViewTree.uiCamera.ScreenToWorld(new(width, height, 0))));
        // The lower left edges win when the panel is larger than the screen.
        return Vector2.Max(Vector2.Min(new(x, y), max - half), min + half);
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);

    /// <summary>On very wide screens, what hangs on the left and right edge moves inwards, clear of the notch.</summary>
    private void IphoneXAnchor()
    {
        isWideScreen ??= App.Graphics.Height * 2 < App.Graphics.Width;
        if (layerType == ViewLayer.NoneLayer || isWideScreen == false) return;
        foreach (var anchor in gameObject!.GetAllBelow<Anchor>(includeInactive: true))
            anchor.Offset += new Vector2(((int)anchor.Side % 3) switch { 0 => NotchInset, 2 => -NotchInset, _ => 0 }, 0);
    }

    /// <summary>Slides a side menu in or out and turns its button round.</summary>
    protected virtual void FunctionMenuSwitch(SceneObject container, ref bool isOpen, SceneObject btnLeft)
    {
        const float hiddenX = -263;
        isOpen = !isOpen;
        btnLeft.Transform.Turn(new(0, 0, 180));
        var to = container.Transform.LocalPosition with { X = isOpen ? 0 : hiddenX };
        PositionTween.Begin(container, 0.2f, to);
    }
}
