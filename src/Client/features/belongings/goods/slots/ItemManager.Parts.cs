namespace com.game.module.Goods;

// Single parts of a slot, for panels that draw the rest themselves.
public sealed partial class ItemManager
{
    /// <summary>Shows a sprite in a part, which takes the sprite's own size unless it is the icon.</summary>
    public void InitSpriteHelp(SceneObject item, string path, string atlas, string spriteName) => new SlotParts(item).Show(path, atlas, spriteName);

    public void InitSpriteHelp(SceneObject item, string path, Atlas? atlas, string spriteName) => new SlotParts(item).Show(path, atlas, spriteName);

    /// <summary>The parts of a container keep the size that they have.</summary>
    public void InitSpriteHelp(UIWidgetContainer container, string path, string atlas, string spriteName) =>
        InitSpriteHelp(container, path, AtlasManager.Instance.GetAtlas(atlas), spriteName);

    public void InitSpriteHelp(UIWidgetContainer container, string path, Atlas? atlas, string spriteName)
    {
        if (container.FindInChild<Sprite>(path) is { } sprite)
        {
            sprite.Atlas = atlas;
            sprite.SpriteName = spriteName;
        }
    }

    public void SetSpriteColor(SceneObject item, string path, Color color) => item.Get<Sprite>(path)?.Color = color;

    public void InitItemByUId(UIWidgetContainer container, uint uid, byte bType = 0) => InitItemByUId(container.Object, uid, bType);
}
