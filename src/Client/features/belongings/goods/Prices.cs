namespace com.game.module.Goods;

/// <summary>What mending equipment costs. Glorious pieces and better ones cost twice as much.</summary>
public static class Repair
{
    private const float WornThrough = 0.3f;
    private const int GoldPerGrade = 10000, DiamondsPerGrade = 5;

    public static bool IsDue(PGoods goods, SysEquipVo row) => row.durability * WornThrough > goods.durability;

    /// <summary>For a piece that is damaged.</summary>
    public static long Gold(PGoods goods, SysEquipVo row) =>
        row.durability == 0 ? 0 : (long)(row.durability - goods.durability) * row.grade * GoldPerGrade * Factor(row) / row.durability;

    /// <summary>For a piece that is broken.</summary>
    public static int Diamonds(SysEquipVo row) => row.grade * DiamondsPerGrade * Factor(row);

    private static int Factor(SysEquipVo row) => row.color >= GoodsConst.ORANGE ? 2 : 1;
}

/// <summary>What opening more cells costs: so much for the first, more for each further one, up to a limit.</summary>
/// <param name="Free">The cells that are open from the start.</param>
/// <param name="Texts">The keys of what stands before the price, between price and number, and at the end.</param>
public sealed record CellPrice(uint Row, int Free, (string Before, string Between, string After) Texts)
{
    public static readonly CellPrice Bag = new(PriceConst.OPEN_LOCK_BAG, GoodsMode.CapacityStart, ("GoodsControl_500", "GoodsControl_600", "GoodsControl_700"));

    public static readonly CellPrice Warehouse = new(PriceConst.OPEN_LOCK_WAREHOUSE,
        WarehouseMode.CapacityStart, ("WarehouseMode_100", "WarehouseMode_200", "WarehouseMode_300"));

    /// <summary>Whether the cell at this position is one that can be bought.</summary>
    public bool IsForSale(int capacity, int pos) => pos > Free && pos > capacity;

    /// <summary>The diamonds for all locked cells up to this position.</summary>
    public int UpTo(int capacity, int pos)
    {
        if (BaseDataMgr.instance.GetDataById<SysPriceVo>(Row)?.diam is not [var first, var rise, var most, ..])
            throw new InvalidOperationException($"price row {Row} needs the first price, its rise and its limit");
        return Enumerable.Range(capacity - Free, pos - capacity).Sum(bought => (int)(bought == 0 ? first : Math.Min(first + (long)rise * bought, most)));
    }

    public string Question(int capacity, int pos) => Word(Texts.Before) + ColorConst.GreenText($"{UpTo(capacity, pos)}")
        + Word(Texts.Between) + ColorConst.GreenText($"{pos - capacity}") + Word(Texts.After);

    /// <summary>Asks, and on a yes buys the cells of a location. A cell that opens by itself meanwhile would change the price.</summary>
    /// <param name="grown">The code by which the store tells of more cells.</param>
    public void Offer(IMode store, int grown, byte repos, int capacity, int pos)
    {
        if (!IsForSale(capacity, pos)) return;
        var question = Lifetimes.Map.Ask(Question(capacity, pos), () => SendOnce(Module_5.write_5_16(repos, (byte)(pos - capacity))));
        question.WhileAsked.Listen(store, question.Refuse, grown);
    }
}
