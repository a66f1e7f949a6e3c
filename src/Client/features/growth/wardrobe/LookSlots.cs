namespace com.game.module.Wardrobe;

public static class LookSlots
{
    /// <summary>A look in the frame of its quality, or the empty slot for none.</summary>
    public static void ShowLook(this ItemContainer slot, SysWardrobeVo? look, bool isGrey = false)
    {
        ItemManager.Instance.InitItemToObj(slot.Object, look?.id ?? ItemManager.EMPTY_ICON, ItemManager.WardrobeHint);
        if (look != null) new SlotParts(slot.Object).ShowFrame(look.color);
        slot.IsGray = isGrey;
    }

    public static void ShowName(this Label label, SysWardrobeVo look) => label.Text = ColorUtils.GetEquipColor(look.color, look.name);
}
