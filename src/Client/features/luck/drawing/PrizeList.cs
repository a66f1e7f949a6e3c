namespace com.game.module.Drawing;

public static class PrizeList
{
    /// <summary>What can be won, each with its icon and name, as in the piece "prize-list".</summary>
    public static void ShowGoods(this RowList list, IEnumerable<uint> goodsIds)
    {
        list.Show(goodsIds, static (row, id) =>
        {
            row.Get<ItemContainer>("icon").ShowPrize(id, 1);
            row.Text("name", GoodsNames.Coloured(id));
        });
        list.ScrollToStartIfNew();
    }
}
