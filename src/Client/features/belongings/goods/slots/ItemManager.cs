namespace com.game.module.Goods;

/// <summary>
/// Draws things into slots: any object that has the parts of a slot, all of them or some. The spare parts that slots borrow, and
/// what each kind of thing looks like, are in the other parts of the class.
/// </summary>
public sealed partial class ItemManager : Singleton<ItemManager>, ISurvivesRelogin
{
    /// <summary>Goods ids that stand for a locked slot, an empty one, and one that asks for something to be put in.</summary>
    public const uint LOCK_ICON = 0, EMPTY_ICON = 1, ADD_ICON = 2;

    public const byte TrumpHint = 2, WardrobeHint = 4;
    private const string Frame = "frame_item";

    public void InitItem(UIWidgetContainer container, uint goodsId, byte bType = 0) => InitItemToObj(container.Object, goodsId, bType);

    /// <summary>Draws what the player has under an instance id: a treasure, or a stack of the bag.</summary>
    public void InitItemByUId(SceneObject item, uint uid, byte bType = 0)
    {
        if (bType == TrumpHint && TrumpChoiceMode.Instance.getTrumpVoById(uid, TRUMP_GROUP_TYPE.NORMAL)?.pTrump is { } trump)
            InitItemToObj(item, trump.trumpId, bType, trump);
        else if (bType != TrumpHint && GoodsMode.Instance.AllDic.GetValueOrDefault(uid) is { } goods) InitItemToObj(item, goods.goodsId, bType, goods);
    }

    /// <param name="bType">2 when the id is a treasure's, 4 when it is a piece of the wardrobe.</param>
    /// <param name="data">The stack or the treasure itself, when there is one.</param>
    public void InitItemToObj(SceneObject item, uint goodsId, byte bType = 0, object? data = null)
    {
        var slot = new SlotParts(item);
        slot.Reset();
        var kind = bType == TrumpHint ? ItemType.Trump : GoodsConst.getItemType(goodsId);
        if (goodsId == LOCK_ICON) slot.ShowSign(Frame, "frame_menu_Lock");
        else if (goodsId == EMPTY_ICON && bType != TrumpHint) slot.ShowNothing(Frame);
        else if (goodsId == ADD_ICON && bType != TrumpHint) slot.ShowSign(Frame, "jiahao_g", UIUtils.getItemFrameNameByColor(1));
        else if (kind == ItemType.Equip) ShowEquipment(slot, goodsId);
        else if (kind == ItemType.Trump && bType == TrumpHint) ShowTrump(slot, goodsId, data as PTrump);
        else if (kind == ItemType.BaseGoods) ShowGoods(slot, goodsId, data as PGoods);
        else if (bType == WardrobeHint) ShowWardrobe(slot, goodsId);
        else if (kind == ItemType.Medal) ShowMedal(slot, goodsId);
    }

    public void InitItemDef(SceneObject item) => new SlotParts(item).Reset(keepsDay: true);

    /// <summary>The first atlas that holds an icon.</summary>
    public static Atlas? GetAtlasFromeIconId(uint iconId) => Holding($"{iconId}", AtlasUrl.CommonIcon1) ?? Holding($"{iconId}", AtlasUrl.CommonIcon)
        ?? Holding($"{iconId}", AtlasManager.MonsterHeadAtlas);

    public static Atlas? GetAtlasFromeIconId(string iconId) => Holding(iconId, AtlasUrl.CommonIcon);

    private static Atlas? Holding(string sprite, string atlas) =>
        AtlasManager.Instance.GetAtlas(atlas) is { } known && known.Find(sprite) != null ? known : null;
}
