namespace Lanternvale.Roads;

/// <summary>What takes the pointer, and whether anything comes of it.</summary>
internal static class Touchable
{
    /// <summary>Its own collider; else that of the button whose part it is, or of the first that it holds.</summary>
    public static BoxCollider? Of(SceneObject one)
    {
        if (one.Get<BoxCollider>() is { } own) return own;
        var inside = one.GetAllBelow<BoxCollider>();
        return inside.Find(static box => Listens(box.Object)) ?? one.GetAbove<BoxCollider>() ?? inside.FirstOrDefault();
    }

    public static List<SceneObject> LiveIn(SceneObject panel) =>
        [.. Screen.Tree(panel).Where(static one => one.Get<BoxCollider>() is { Enabled: true } && Listens(one) && Screen.IsShown(one))];

    /// <summary>Somebody hears of a press on it.</summary>
    public static bool Listens(SceneObject one) => one.Components.Any(static part => part switch
    {
        ScrollView => false,
        Button button when part is ButtonDelay || part.GetType() == typeof(Button) => button.onPress != null || HasHandler(button),
        UIWidgetContainer plain when part.GetType() == typeof(UIWidgetContainer) => plain.onPress != null || HasHandler(plain),
        _ => part is IInputEvents,
    });

    private static bool HasHandler(UIWidgetContainer widget) =>
        widget is not { onClick: null, clickDelegate: null, onDoubleClick: null, onDrag: null, guideBeforeClickDelegate: null, guideAfterClickDelegate: null };
}
