/*
 * Draws one slot according to the kind of thing in it. Each method looks up the row for the id and
 * passes icon, frame and tags to SlotParts. An id without a row leaves the slot untouched, except
 * for a trump, which falls back to icon 0. ShowGoods has the most cases and leaves the day or
 * level tag to UpdateBigIcon.
 */
using com.game.data;
using com.game.module.Trump;

namespace com.game.module.Goods;

// What each kind of thing looks like in a slot.
public sealed partial class ItemManager
{
    private const int RoundIcons = 112, FirstDayTag = 123, LastDayTag = 127, BigIconDepth = 1002;

    private static void ShowEquipment(SlotParts slot, uint goodsId)
    {
        if (BaseDataMgr.instance.getEquipVo(goodsId) is not { } row) return;
        slot.ShowFrame(row.color);
        slot.ShowIcon($"{row.icon}", GetAtlasFromeIconId((uint)row.icon));
        if (row.right_icon != 0) slot.ShowCorner(GoodsConst.GetGoodsIcon(row.color - 1), row.right_icon);
        // Equipment of another job keeps its icon and frame and is only tinted.
        if (!VoUtils.IsJobCanEquip(row)) slot.Tint(ColorConst.OtherJobEquipmentMask);
    }

    private static void ShowTrump(SlotParts slot, uint trumpId, PTrump? trump)
    {
        // An advance row wins, and the grade then plays no part. Otherwise the grade picks the
        // picture: from 11, 12, 13 grade 2 takes 13, no trump takes 11, and a grade past the end
        // gives 0.
        var icon = BaseDataMgr.instance.GetSysTrumpAdvance(trumpId) is { } advance ? (uint)advance.head_pic
            : BaseDataMgr.instance.GetSysTrump(trumpId)?.head_pic.ElementAtOrDefault(trump?.grade ?? 0) ?? 0;
        slot.ShowIcon($"{icon}", GetAtlasFromeIconId(icon));
        slot.Show(SlotParts.Border, AtlasManager.Common, TrumpLogic.GetTrumpColorBorder(1));
    }

    private static void ShowWardrobe(SlotParts slot, uint goodsId)
    {
        if (BaseDataMgr.instance.GetDataById<SysWardrobeVo>(goodsId) is not { } row) return;
        // The wardrobe atlas comes first; the atlas found by icon id is used when Holding returns
        // null.
        slot.ShowIcon($"{row.icon}", Holding($"{row.icon}", AtlasUrl.Wardrobe) ?? GetAtlasFromeIconId((uint)row.icon));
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
            // The level is part of the sprite name: icon 500 at level 3 gives "500_3", and without
            // goods or star soul "500_1".
            var star = $"{row.icon}_{goods?.starSoul.FirstOrDefault()?.smeltLvl ?? 1}";
            slot.ShowIcon(star, GetAtlasFromeIconId(star));
        }
        else if (row is { icon: 0, down_icon: not 0 }) slot.ShowIcon("", null);
        else slot.ShowIcon($"{row.icon}", GetAtlasFromeIconId((uint)row.icon));

        // down_icon decides the rest. At 0 the frame glows and the icon is raised; at 7 there is
        // no glow and "bg_7" lies below. If icon is 0 as well, the icon was emptied above and only
        // that background is drawn.
        slot.ShowFrame(row.color, hasGlow: row.down_icon == 0);
        if (row.down_icon == 0) slot.RaiseIcon(BigIconDepth);
        else slot.ShowBelow($"bg_{row.down_icon}", isSmall: row.type == GoodsConst.TYPE_TRUMP);
        UpdateBigIcon(row, slot);
        // From 112 upwards the number names a tag of its own, such as "lvl_112". From 1 to 111 it
        // becomes a corner mark, and 0 shows nothing.
        if (row.right_icon >= RoundIcons) slot.Show(SlotParts.TypeTag, AtlasUrl.CommonIcon1, $"lvl_{row.right_icon}");
        else if (row.right_icon != 0) slot.ShowCorner(GoodsConst.GetGoodsIcon(row.color - 1), row.right_icon);
    }

    private static void UpdateBigIcon(SysItemVo row, SlotParts slot)
    {
        if (row.big_icon == 0) return;
        // Both ends count: 123 and 127 go to the day tag, 122 and 128 to the level tag. The sprite
        // name is formed alike for both.
        var isDay = row.big_icon is >= FirstDayTag and <= LastDayTag;
        slot.Show(isDay ? SlotParts.DayTag : SlotParts.LevelTag, AtlasUrl.CommonIcon, $"lvl_{row.big_icon}");
    }
}
