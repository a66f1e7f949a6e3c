/*
 * Fills a slot with the picture, frame and marks of one kind of thing, read from that kind's data
 * table. InitItemToObj resets the slot, picks the kind and calls one of the Show methods here,
 * which write through SlotParts. When the table has no row for the id they return at once, so the
 * slot stays as the reset left it. UpdateBigIcon can also be called alone, on any object with slot
 * parts.
 */
namespace com.game.module.Goods;

// What each kind of thing looks like in a slot.
public sealed partial class ItemManager
{
    private const int RoundIcons = 112, FirstDayTag = 123, LastDayTag = 127;

    private static void ShowEquipment(SlotParts slot, uint goodsId)
    {
        if (BaseDataMgr.instance.getEquipVo(goodsId) is not { } row) return;
        slot.ShowFrame(row.color);
        slot.ShowIcon($"{row.icon}", GetAtlasFromeIconId((uint)row.icon));
        if (row.right_icon != 0) slot.ShowCorner(GoodsConst.GetGoodsIcon(row.color - 1), row.right_icon);
        slot.HideColour();
        if (VoUtils.IsJobCanEquip(row)) return;
        // A container takes the mask through its own method, while a bare object has its icon and
        // corner tinted. ShowWorn turns the mask white again afterwards for a piece that is not
        // broken.
        if (slot.Object.Get<ItemContainer>() is { } container) container.setMaskColor(ColorConst.OtherJobEquipmentMask);
        else slot.Tint(ColorConst.OtherJobEquipmentMask);
    }

    private static void ShowTrump(SlotParts slot, uint trumpId, PTrump? trump)
    {
        // An advance row wins over the plain one, whose picture is picked by grade, with 0 when
        // there is no PTrump. A grade past the end of the list gives 0, not null, so only an id
        // without any row stops here.
        uint? known = BaseDataMgr.instance.GetSysTrumpAdvance(trumpId) is { } advance ? (uint)advance.head_pic
            : BaseDataMgr.instance.GetSysTrump(trumpId)?.head_pic.ElementAtOrDefault(trump?.grade ?? 0);
        if (known is not { } icon) return;
        slot.ShowIcon($"{icon}", GetAtlasFromeIconId(icon));
        slot.Show(SlotParts.Border, AtlasManager.Common, TrumpLogic.GetTrumpColorBorder(1));
    }

    private static void ShowWardrobe(SlotParts slot, uint goodsId)
    {
        if (BaseDataMgr.instance.GetDataById<SysWardrobeVo>(goodsId) is not { } row) return;
        // The wardrobe's own atlas is asked first, then the shared ones. If none has the icon,
        // ShowIcon draws the placeholder.
        slot.ShowIcon($"{row.icon}", Holding($"{row.icon}", AtlasUrl.Wardrobe) ?? GetAtlasFromeIconId(row.icon));
        slot.ShowFrame(GoodsConst.ORANGE);
    }

    private static void ShowMedal(SlotParts slot, uint goodsId)
    {
        if (BaseDataMgr.instance.GetDataById<SysMedal>(goodsId) is not { } row) return;
        slot.ShowIcon($"{row.icon}", GetAtlasFromeIconId((uint)row.icon));
        slot.ShowFrame(row.color);
    }

    private static void ShowGoods(SlotParts slot, uint goodsId, PGoods? goods)
    {
        if (BaseDataMgr.instance.getGoodsVo(goodsId) is not { } row) return;
        if (GoodsConst.isSoulStar(goodsId))
        {
            // Icon 500 at smeltLvl 3 gives "500_3"; without a stack or a star soul in it, "500_1".
            var star = $"{row.icon}_{goods?.starSoul.FirstOrDefault()?.smeltLvl ?? 1}";
            slot.ShowIcon(star, GetAtlasFromeIconId(star));
        }
        else if (row is { icon: 0, down_icon: not 0 }) slot.ShowIcon("", null);
        else slot.ShowIcon($"{row.icon}", GetAtlasFromeIconId((uint)row.icon));

        slot.HideColour();
        // The glow part also carries the down_icon picture, so the coloured ground is left out
        // when there is one.
        slot.ShowFrame(row.color, hasGlow: row.down_icon == 0);
        if (row.down_icon == 0) slot.RaiseIcon();
        else slot.ShowBelow($"bg_{row.down_icon}", isSmall: row.type == GoodsConst.TYPE_TRUMP);
        Instance.UpdateBigIcon(row, slot.Object);
        // 112 becomes the tag "lvl_112", but 5 is written as the number 5 beside a corner icon.
        if (row.right_icon >= RoundIcons) slot.Show(SlotParts.TypeTag, AtlasUrl.CommonIcon1, $"lvl_{row.right_icon}");
        else if (row.right_icon != 0) slot.ShowCorner(GoodsConst.GetGoodsIcon(row.color - 1), row.right_icon);
    }

    /// <summary>The tag that tells an item's level, or for how many days it lasts.</summary>
    public void UpdateBigIcon(SysItemVo vo, SceneObject item)
    {
        if (vo.big_icon == 0) return;
        // 123 to 127 go to the day tag, which InitItemDef can keep; 128 goes to the level tag.
        var isDay = vo.big_icon is >= FirstDayTag and <= LastDayTag;
        new SlotParts(item).Show(isDay ? SlotParts.DayTag : SlotParts.LevelTag, AtlasUrl.CommonIcon, $"lvl_{vo.big_icon}");
    }
}
