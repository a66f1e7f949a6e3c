namespace com.game.module.Goods;

/// <summary>What the bag holds of an item, wherever a cost is compared with it.</summary>
public static class Holdings
{
    public static int Count(uint item) => GoodsMode.Instance.getGoodsCountInBag(item);

    /// <param name="cost">An item and a count; no cost is never held.</param>
    public static bool Holds(int[]? cost) => cost is [var item, var count, ..] && Count((uint)item) >= count;
}
