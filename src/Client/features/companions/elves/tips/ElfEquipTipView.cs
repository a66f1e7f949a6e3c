namespace com.game.module.Elf;

/// <summary>The bag's pieces for one slot of an elf. A tap puts one on, a hold tells of it.</summary>
public sealed partial class ElfEquipTipView : BaseView<ElfEquipTipView>
{
    [Child] private UIWidgetContainer mask;
    [Child("Scroll View/Grid")] private RowList grid;

    private byte pos;
    private uint m_CurID;
    private bool m_under;

    public override string url => "UI/Elf/ElfEquipTipView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    /// <param name="under">The elf wears a piece there, which may be taken off.</param>
    public void OpenView(byte pos, uint id, bool under)
    {
        this.pos = pos;
        m_CurID = id;
        m_under = under;
        OpenView();
    }

    public void UpdateEquip()
    {
        List<PGoods?> entries = [.. ElfMode.Instance.GetEquip(pos)];
        if (m_under) entries.Insert(0, null);
        grid.Show(entries, (row, piece) =>
        {
            var slot = row.Get<ItemContainer>("");
            row.Show("label", piece == null);
            if (piece == null) OfferTakingOff(slot);
            else Offer(slot, piece);
        });
        grid.ScrollToStartIfNew();
    }

    public void OnitemClick(PGoods piece) => ElfControl.Instance.Send_110_10(m_CurID, piece.id);

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView() => UpdateEquip();

    private void OfferTakingOff(ItemContainer slot)
    {
        slot.Show((PGoods?)null);
        slot.onClick = _ => ElfControl.Instance.Send_110_11(m_CurID, pos);
    }

    private void Offer(ItemContainer slot, PGoods piece)
    {
        slot.ShowKind(piece.goodsId);
        slot.buttonType = ButtonType.Toggle;
        var press = slot.Object.GetOrAdd<SimpleRepeatButton>();
        press.onRepeatPress = (_, _) => WingEquipView.Instance.OpenView(piece, false);
        press.onRelease = static (_, _) => WingEquipView.Existing?.CloseView();
        press.SetData(piece);
        slot.onClick = _ =>
        {
            if (!press.WasHeld) OnitemClick(piece);
        };
    }
}

/// <summary>Tells of a tap or of a hold, never of both.</summary>
public sealed class SimpleElfEquipButton : SimpleRepeatButton
{
    protected override bool ReleasesAfterHold => false;
}
