namespace com.game.module.Goods;

/// <summary>What an item or a piece of equipment is called; nothing for an id without a row.</summary>
public static class GoodsNames
{
    public static string Plain(uint goodsId)
    {
        GoodsConst.GetNameColor(goodsId, out var name, out string _);
        return name;
    }

    /// <summary>In the colour of its quality.</summary>
    public static string Coloured(uint goodsId)
    {
        GoodsConst.GetNameColor(goodsId, out var name, out string color);
        return ColorUtils.GetColorText(color, name);
    }
}
