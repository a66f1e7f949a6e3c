namespace com.game.module.Identify;

/// <summary>Which pieces have a counterpart of another element. A piece's potential is the goods_price of its row.</summary>
public static class EquipZhuanXiPGoods
{
    public const byte POTENTIAL = 22, POTENTIAL_2 = 26;

    public static bool CanZhuanXi(PGoods? pGoods) => IdentifyPGoods.RowOf(pGoods) is { goods_price: POTENTIAL or POTENTIAL_2 };
}

/// <summary>Which pieces have a counterpart of another calling.</summary>
public static class EquipZhuanZhiPGoods
{
    public const byte POTENTIAL = 22, POTENTIAL_2 = 26, POTENTIAL_3 = 30, POTENTIAL_4 = 34;

    public static bool CanZhuanZhi(PGoods? pGoods) => IdentifyPGoods.RowOf(pGoods) is { goods_price: POTENTIAL or POTENTIAL_2 or POTENTIAL_3 or POTENTIAL_4 };
}
