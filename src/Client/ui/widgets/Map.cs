namespace com.game.Public.UICommon;

/// <summary>An object and the name by which a panel knows it.</summary>
public sealed class Map
{
    public string id = "";
    public SceneObject? gameObject;
}
