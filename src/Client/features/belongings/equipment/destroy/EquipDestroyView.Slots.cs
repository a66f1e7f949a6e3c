namespace com.game.module.Equipment;

// The slots: a click chooses, a long press tells.
public sealed partial class EquipDestroyView
{
    private const float LongPress = 0.5f;

    /// <summary>The last press has opened a tip, so its end is no click.</summary>
    private bool wasLongPress;
    private Action? showTips;

    private void ShowSlots() =>
        icList.Show(Enumerable.Range(0, showCount).Select(equipList.ElementAtOrDefault), FillSlot, more: showCount < equipList.Count ? LoadMore : null);

    private void FillSlot(ListRow row, PGoods? piece)
    {
        var slot = row.Get<ItemContainer>("");
        row.Object.Name = $"{row.Index:D4}";
        slot.ShowQuietly(piece);
        slot.buttonType = piece == null ? ButtonType.None : ButtonType.Toggle;
        slot.Get<BoxCollider>()!.Enabled = piece != null;
        slot.setMaskColor(piece != null && (slot.IsBroken || !VoUtils.IsJobCanEquip(piece)) ? ColorConst.OtherJobEquipmentMask : Color.White);
        row.Show("uptips", GoodsConst.CompareOnBodyEquipt(piece));
        ShowChoice(row, piece);
        if (piece == null) return;
        slot.onPress = (_, isHeld) => OnPress(slot, piece, isHeld);
        row.OnClick("yes", () => Choose(row, piece, 0));
        row.OnClick(() =>
        {
            if (!wasLongPress) Choose(row, piece, costGoodsDic.TryGetValue(piece.id, out var chosen) ? chosen - 1 : piece.count);
        });
    }

    private void Choose(ListRow row, PGoods piece, uint count)
    {
        if (count == 0) costGoodsDic.Remove(piece.id);
        else costGoodsDic[piece.id] = count;
        ShowChoice(row, piece);
    }

    private void ShowChoice(ListRow row, PGoods? piece)
    {
        var chosen = piece == null ? 0 : costGoodsDic.GetValueOrDefault(piece.id);
        row.Show("yes", chosen > 0);
        row.Show("btn_d", chosen > 0);
        row.Show("num", true);
        row.Text("num", chosen > 0 ? $"{chosen}/{piece!.count}" : piece is { count: > 1 } ? $"{piece.count}" : "");
    }

    private void OnPress(ItemContainer slot, PGoods piece, bool isHeld)
    {
        CloseTips();
        if (!isHeld) return;
        wasLongPress = false;
        WhileOpen.After(LongPress, showTips = () => OpenTips(slot, piece));
    }

    private void OpenTips(ItemContainer slot, PGoods piece)
    {
        wasLongPress = true;
        if ((GoodsConst.EquipType)VoUtils.GetEquiptVo(piece)!.type >= GoodsConst.EquipType.WingEquip) WingEquipView.Instance.OpenView(piece, false);
        else EquiptTipsView.Instance.OpenViewByVo(piece, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, slot.Object, MeVo.instance.Id);
    }

    private void CloseTips()
    {
        if (showTips != null) WhileOpen.Stop(showTips);
        EquiptTipsView.Existing?.CloseView();
        WingEquipView.Existing?.CloseView();
    }
}
