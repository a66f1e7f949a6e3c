using System.Numerics;

namespace com.world.bases;

/// <summary>The arrow that lies two steps ahead of the player's feet, with the word "GO" over it.</summary>
internal sealed class FootArrow
{
    private const float Ahead = 2, Height = 1, TemplateTurn = 55;
    private const int TextSize = 15;
    private static readonly Vector3 BelowArrow = new(0, -2, 0);

    private SceneObject? arrow, text;

    public void Hide() => Show(false);

    public void Destroy()
    {
        if (arrow.Exists) arrow.Destroy();
        if (text.Exists) text.Destroy();
    }

    /// <summary>Lies towards a goal, or on it when it is near, and points there as the screen shows it.</summary>
    public void Point(Camera camera, Vector3 from, Vector3 goal)
    {
        if (!arrow.Exists && !Make()) return;
        Show(true);
        from.Y = Height;
        goal.Y = Height;
        var way = goal - from;
        arrow!.Transform.Position = way.Length() <= Ahead ? goal : from + Vector3.Normalize(way) * Ahead;
        arrow.Transform.Rotation = camera.Transform.Rotation;
        if (arrow.Children is not [var pointer, ..]) return;
        var (here, there) = (camera.WorldToScreen(from), camera.WorldToScreen(goal));
        var againstClock = Angles.Wrap(-MathF.Atan2(there.X - here.X, there.Y - here.Y) / Angles.ToRadians);
        pointer.Transform.LocalEuler = pointer.Transform.LocalEuler with { Z = againstClock + TemplateTurn };
    }

    private bool Make()
    {
        if (CommonModelAssetManager.Instance.GetFootArrowObject() is not { } template) return false;
        arrow = SceneObject.Copy(template);
        text = HudView.Instance?.AddItem("GO", arrow.Transform, HudView.Type.Text, TextSize, BelowArrow);
        return true;
    }

    private void Show(bool visible)
    {
        if (arrow.Exists) arrow.SetActive(visible);
        if (text.Exists) text.SetActive(visible);
    }
}
