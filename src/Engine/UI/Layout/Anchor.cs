using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Keeps its object at a side, a corner or the middle of the window, moved inwards or outwards by some units.</summary>
public sealed class Anchor : Component
{
    private Vector2 _placedFor;

    [Stored] public Pivot Side { get; set => Change(ref field, value); } = Pivot.Center;

    /// <summary>In interface units, x to the right and y upwards.</summary>
    [Stored] public Vector2 Offset { get; set => Change(ref field, value); }

    public void Place()
    {
        _placedFor = UIRoot.ViewSize;
        var edge = new Vector2(((int)Side % 3 - 1) * _placedFor.X / 2, (1 - (int)Side / 3) * _placedFor.Y / 2) + Offset;
        // what lies between here and the root counts with its place only: a window that is still growing open must not matter
        for (var at = Transform.Parent; at != null && at.Object.Get<UIRoot>() == null; at = at.Parent)
            edge -= new Vector2(at.LocalPosition.X, at.LocalPosition.Y);
        Transform.LocalPosition = new(edge, Transform.LocalPosition.Z);
    }

    protected override void OnEnable() => Place();

    protected override void OnStep()
    {
        if (UIRoot.ViewSize != _placedFor) Place();
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        if (IsRunning) Place();
    }
}
