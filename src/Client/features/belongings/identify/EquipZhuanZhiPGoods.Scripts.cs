/// <summary>The check that scripts reach without a namespace. Unlike the panel's, it leaves out the highest potential.</summary>
public static class EquipZhuanZhiPGoods
{
    public const byte POTENTIAL = 22, POTENTIAL_2 = 26, POTENTIAL_3 = 30;

    public static bool CanZhuanZhi(PGoods? pGoods) => IdentifyPGoods.RowOf(pGoods) is { goods_price: POTENTIAL or POTENTIAL_2 or POTENTIAL_3 };
}
