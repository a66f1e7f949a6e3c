namespace com.game.module.Constellation;

/// <summary>A slot that opens with the level. While it is empty it bears the name of its stars.</summary>
/// <param name="number">As the server counts them, from 1.</param>
public class ConstellationSlot(ItemContainer item, int number)
{
    public ItemContainer Item => item;
    public byte Number => (byte)number;
    public PGoods? Piece => Mode.equipList.Find(piece => piece.pos == number);
    public bool IsFree => IsOpen && Piece == null;

    public virtual bool IsOpen => OpenLevelLimitManager.CheckOpenState(ConstellationMode.FirstGate + number - 1, false);

    protected static ConstellationMode Mode => ConstellationMode.Instance;

    public void Show()
    {
        item.ShowQuietly(Piece);
        Write("name", Piece == null ? Caption : null);
        ShowLock();
    }

    protected virtual string? Caption => IsOpen ? Mode.GetConstellationName(number - 1) : null;

    protected virtual void ShowLock()
    {
        var isShut = !IsOpen && Piece == null;
        item.SetActive("lock", isShut);
        Write("open", isShut ? LanguageManager.WithUnit($"{ConstellationMode.OpensAt(number - 1)}", "ConstellationView_100") : null);
    }

    /// <summary>No text hides the label.</summary>
    protected void Write(string label, string? text)
    {
        item.SetActive(label, text != null);
        item.FindInChild<Label>(label)!.Text = text ?? "";
    }
}

/// <summary>A slot that is bought. Those beyond the list of prices are not to be had.</summary>
public sealed class ExtraGrid(ItemContainer item, int number) : ConstellationSlot(item, number)
{
    public static uint[] Prices => BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.OPEN_LOCK_CONSTELLATION)?.diam ?? [];

    public bool Available => Index < Prices.Length;
    public bool IsLock => Available && Index >= Mode.ExtraCount;

    public override bool IsOpen => Available && !IsLock;

    protected override string Caption => Available ? Mode.GetConstellationName(Number - 1) : Word("ConstellationView_700");

    private int Index => Number - 1 - ConstellationMode.OrdinarySlots;

    protected override void ShowLock()
    {
        Item.SetActive("lock", IsLock);
        Item.SetActive("currency", IsLock);
        Write("price", IsLock ? $"{Prices[Index]}" : null);
    }
}
