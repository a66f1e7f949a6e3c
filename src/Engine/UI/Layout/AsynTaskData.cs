namespace Lanternvale.Engine.UI;

/// <summary>An item that is still to be made: a copy of the template under the parent.</summary>
public sealed class AsynTaskData
{
    public SceneObject? parent;
    public SceneObject? itemTemplate;
    public Action<SceneObject>? createComplete;
}
