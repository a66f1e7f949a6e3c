namespace com.game.Public.UICommon;

/// <summary>Makes the rows of a list, and keeps those that are not in use inactive.</summary>
public partial class ItemAsynCreater : Component
{
    public readonly List<SceneObject> itemList = [];

    public Grid? grid => field ??= Get<Grid>();
}
