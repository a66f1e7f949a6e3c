namespace Lanternvale.Roads;

/// <summary>Finds parts of a panel that shine through the mask of a pop-up inside it, since they lie in front without belonging to it.</summary>
internal static class Masks
{
    private const float Dim = 0.3f;

    public static IEnumerable<string> PiercedIn(SceneObject root) =>
        from mask in root.GetAllBelow<Sprite>()
        where Screen.IsShown(mask) && mask.Alpha >= Dim && Covers(Screen.AreaOf(mask.Object)) && Panel.Above(mask.Object) is { } popup && popup.Object != root
        from panel in root.GetAllBelow<Panel>()
        where panel.IsRunning && panel.Depth > Panel.Above(mask.Object)!.Depth && !panel.Object.IsUnder(Panel.Above(mask.Object)!.Object)
        where panel.Object.GetAllBelow<Widget>().Exists(widget => Screen.IsShown(widget) && Panel.Above(widget.Object) == panel)
        select $"{Screen.PathOf(panel.Object)} shines through {Screen.PathOf(mask.Object)}";

    private static bool Covers(Vector4 area) => Screen.Cut(Screen.Whole, area) == Screen.Whole;
}
