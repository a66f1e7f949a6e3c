namespace com.game.module.FightAwake;

/// <summary>The rows of all lists of imprints have a slot, a name and what it gives, as in the piece "imprint-face".</summary>
internal static class ImprintRows
{
    /// <summary>A kind, whose slot opens its tip.</summary>
    public static void ShowKind(this ListRow row, uint kind, int level = 1)
    {
        row.Get<ItemContainer>("icon").Show(kind);
        row.Get<Label>("name").ShowName(kind);
        row.Text("property", Imprint.Line(kind, level));
    }

    /// <summary>A stack of the bag, whose slot counts as part of the row.</summary>
    public static void ShowStack(this ListRow row, PGoods goods, Action click)
    {
        row.ShowKind(goods.goodsId, goods.imprintLvl);
        row.Get<ItemContainer>("icon").ShowQuietly(goods);
        row.OnClick(click);
        row.OnClick("icon", click);
    }
}
