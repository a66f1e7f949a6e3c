using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Sits on the object that holds the rows of a scroll view and keeps one of them in the middle of the window: the nearest after each
/// drag, or the one that code asks for.
/// </summary>
public sealed class CenterOnChild : Component
{
    private ScrollView? _scroll;

    [Stored] public float Strength { get; set; } = 8;

    /// <summary>Run when the content has come to rest.</summary>
    public CallbackList OnFinished { get; } = new();

    /// <summary>Run when another child is chosen.</summary>
    public CallbackList OnCentered { get; } = new();

    public SceneObject? CenteredObject { get; private set; }

    public void CenterOn(SceneObject child)
    {
        if (Scroll is not { Panel: { } panel } scroll) return;
        var isNew = CenteredObject != child;
        CenteredObject = child;
        var way = new Vector3(panel.ViewArea.AreaCenter, 0) - scroll.Transform.InversePoint(child.Transform.Position);
        var along = new Vector3(scroll.Movement == ScrollMovement.Vertical ? 0 : way.X, scroll.Movement == ScrollMovement.Horizontal ? 0 : way.Y, 0);
        scroll.Stop();
        SpringPanel.Begin(scroll.Object, scroll.Transform.LocalPosition + along, Strength).OnFinished.Add(OnFinished.Run, once: true);
        if (isNew) OnCentered.Run();
    }

    /// <summary>Chooses the child that is nearest to the middle now.</summary>
    public void Recenter()
    {
        if (Scroll is not { Panel: { } panel } scroll) return;
        var middle = scroll.Transform.Point(new(panel.ViewArea.AreaCenter, 0));
        SceneObject? nearest = null;
        foreach (var child in Object.Children)
            if (child.ActiveSelf && (nearest == null || Distance(child, middle) < Distance(nearest, middle))) nearest = child;
        if (nearest != null) CenterOn(nearest);
    }

    /// <summary>Goes on by so many children, as far as there are any.</summary>
    public void Step(int by)
    {
        var shown = Object.Children.Where(static child => child.ActiveSelf).ToList();
        if (shown.Count > 0) CenterOn(shown[Math.Clamp(shown.IndexOf(CenteredObject!) + by, 0, shown.Count - 1)]);
    }

    protected override void OnStart()
    {
        Scroll?.OnDragFinished.Add(Recenter);
        if (CenteredObject == null) Recenter();
    }

    protected override void OnDestroy() => _scroll?.OnDragFinished.Remove(Recenter);

    private ScrollView? Scroll => _scroll ??= Object.GetAbove<ScrollView>();

    private static float Distance(SceneObject child, Vector3 point) => Vector3.DistanceSquared(child.Transform.Position, point);
}
