namespace com.game.module.Equipment;

/// <summary>A small card at the side of the screen that has one thing to say.</summary>
public abstract partial class AdviceView<T> : CardView<T> where T : AdviceView<T>, new()
{
    [Child("anchor/name")] protected Label words;

    public override string url => $"UI/Equip/{typeof(T).Name}.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override bool waiting => false;
}

/// <summary>Advice about a piece of equipment.</summary>
public abstract partial class PieceAdviceView<T> : AdviceView<T> where T : PieceAdviceView<T>, new()
{
    [Child("anchor/item")] protected ItemContainer ic;
    [Child("anchor/btn_equip")] protected Button btnEquip;
    [Child("anchor/btn_close")] protected Button btnClose;

    public override bool IsCloseCantrol => false;

    protected void ShowPiece(PGoods piece)
    {
        ic.Show(piece);
        words.Text = VoUtils.GetEquiptVo(piece) is { } row ? ColorUtils.GetEquipColor(row.color, row.name) : "";
    }
}
