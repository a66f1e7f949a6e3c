namespace Lanternvale.Roads;

/// <summary>The interface as a person sees it: which panels there are, what lies in front, and where things are in pixels.</summary>
internal static class Screen
{
    public static Vector4 Whole => new(0, 0, App.Graphics.Width, App.Graphics.Height);

    /// <summary>The roots of all panels, shown or not, the topmost first.</summary>
    public static IEnumerable<SceneObject> Panels => ViewTree.go is not { IsDestroyed: false, Parent: { } root } ? []
        : Below(root).Reverse().OrderByDescending(static panel => (CameraOf(panel)?.Depth ?? 0, panel.GetBelow<Panel>()?.Depth ?? int.MinValue));

    public static IEnumerable<string> OpenPanels => Panels.Where(static panel => panel.GetAllBelow<Widget>().Exists(IsShown)).Select(NameOf).Distinct();

    public static string NameOf(SceneObject one) => one.Name.Replace("(Clone)", "");

    /// <summary>From its panel down.</summary>
    public static string PathOf(SceneObject one) => one.Parent is { } parent && !IsShelf(parent) ? $"{PathOf(parent)}/{NameOf(one)}" : NameOf(one);

    public static bool IsShown(SceneObject one) => one.ActiveInWorld && CameraOf(one) != null && Panel.Above(one) is not { FinalAlpha: < 0.01f };

    public static bool IsShown(Widget widget) => widget is { IsRunning: true, Alpha: >= 0.01f } && IsShown(widget.Object) && widget is not Label { Text: "" };

    /// <summary>An object and all below it, in the order of the template.</summary>
    public static IEnumerable<SceneObject> Tree(SceneObject root, bool includeInactive = false)
    {
        var waiting = new Stack<SceneObject>([root]);
        while (waiting.TryPop(out var at))
        {
            if (!includeInactive && !at.ActiveInWorld) continue;
            yield return at;
            for (var i = at.Children.Count - 1; i >= 0; i--) waiting.Push(at.Children[i]);
        }
    }

    public static Camera? CameraOf(SceneObject one) =>
        one.Layer == Layers.UI || one.Layer == Layers.Viewport || one.Layer == Layers.TopUI ? Camera.ForLayer(one.Layer) : null;

    public static Vector2 PixelOf(Vector3 place) => ViewTree.uiCamera.WorldToScreen(place).AsVector2();

    /// <summary>Left, bottom, right and top of what can be touched of it, or else of what it shows.</summary>
    public static Vector4 AreaOf(SceneObject one) =>
        one.Get<BoxCollider>() is { } box ? AreaOf(one.Transform, box.Center - box.Size / 2, box.Center + box.Size / 2)
        : WidgetBounds.Of(one) is { IsEmpty: false } shown ? AreaOf(one.Transform, shown.Min, shown.Max)
        : AreaOf(one.Transform, default, default);

    public static Vector4 AreaOf(Transform space, Vector4 local) => AreaOf(space, new(local.X, local.Y, 0), new(local.Z, local.W, 0));

    /// <summary>What the screen and the lists around an object let through.</summary>
    public static Vector4 WindowOf(SceneObject one) =>
        Panel.Above(one) is { } panel && PanelClip.TryGetArea(panel, out var area, out _) ? Cut(Whole, AreaOf(panel.Transform, area)) : Whole;

    public static Vector4 Cut(Vector4 a, Vector4 b) => new(Math.Max(a.X, b.X), Math.Max(a.Y, b.Y), Math.Min(a.Z, b.Z), Math.Min(a.W, b.W));

    public static bool IsEmpty(Vector4 area) => area.Z <= area.X || area.W <= area.Y;

    /// <summary>Places all over an area, its middle first.</summary>
    public static IEnumerable<Vector2> Spots(Vector4 area)
    {
        float[] parts = [0.5f, 0.3f, 0.7f, 0.15f, 0.85f, 0.04f, 0.96f];
        return from y in parts from x in parts select new Vector2(float.Lerp(area.X, area.Z, x), float.Lerp(area.Y, area.W, y));
    }

    private static Vector4 AreaOf(Transform space, Vector3 low, Vector3 high)
    {
        var (a, b) = (PixelOf(space.Point(low)), PixelOf(space.Point(high)));
        return new(Vector2.Min(a, b), Math.Max(a.X, b.X), Math.Max(a.Y, b.Y));
    }

    private static bool IsShelf(SceneObject one) => ViewTree.IsRoot(one) || one == Viewport.go || one.Get<UIRoot>() != null;

    private static IEnumerable<SceneObject> Below(SceneObject shelf) => shelf.Children.SelectMany(static child => IsShelf(child) ? Below(child) : [child]);
}
