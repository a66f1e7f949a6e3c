/*
 * Sets atlas and sprite name together, so that a name is looked up in the atlas meant for it. Item
 * icons search the shared atlases, while photo frames and bubbles go through FromWardrobe, which
 * falls back to a common sprite.
 */
namespace com.game.module.Goods;

/// <summary>Points any sprite at the icon of an item, a photo frame or a chat bubble.</summary>
public static class ItemSpriteExt
{
    /// <param name="otherwise">What an icon shows that no atlas has.</param>
    public static void SetItemIcon(this Sprite sprite, long iconId, string otherwise = "10000")
    {
        if (ItemManager.GetAtlasFromeIconId((uint)iconId) is { } atlas)
        {
            sprite.Atlas = atlas;
            sprite.SpriteName = $"{iconId}";
        }
        else Show(sprite, AtlasUrl.CommonIcon, otherwise);
    }

    /// <summary>
    /// The result of FromWardrobe picks the size and depth: 85 by 80 at depth 1000 for a wardrobe
    /// frame, 72 by 72 at 25 for the fallback.
    /// </summary>
    public static void SetPhotoFrameIcon(this Sprite sprite, long iconId) =>
        (sprite.Width, sprite.Height, sprite.Depth) = FromWardrobe(sprite, iconId, otherwise: "frame_item4") ? (85, 80, 1000) : (72, 72, 25);

    public static void SetBubblesIcon(this Sprite sprite, long iconId) => FromWardrobe(sprite, iconId, otherwise: "LT_shurukuang");

    private static bool FromWardrobe(Sprite sprite, long iconId, string otherwise)
    {
        // Id 0 means that nothing is chosen, and takes the fallback just as a missing atlas does.
        var isThere = iconId != 0 && AtlasManager.Instance.GetAtlas(AtlasUrl.Wardrobe) != null;
        Show(sprite, isThere ? AtlasUrl.Wardrobe : AtlasManager.Common, isThere ? $"{iconId}" : otherwise);
        return isThere;
    }

    private static void Show(Sprite sprite, string atlas, string name)
    {
        sprite.Atlas = AtlasManager.Instance.GetAtlas(atlas);
        sprite.SpriteName = name;
    }
}
