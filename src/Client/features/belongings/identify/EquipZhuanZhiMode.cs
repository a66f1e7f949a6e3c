namespace com.game.module.Identify;

/// <summary>Turns a piece into its counterpart of another calling.</summary>
public sealed class EquipZhuanZhiMode() : TransferMode<EquipZhuanZhiMode>(PriceConst.EQUIP_CHANGE_ZHI)
{
    public const byte UPDATE_ZHUANZHI_SUCC = 1;

    public override uint GetGoodsCostId(PGoods pGoods) => VoUtils.GetEquiptVo(pGoods)?.goods_price switch
    {
        EquipZhuanZhiPGoods.POTENTIAL => GoodsConst.Equip_ZhuanZhi_Goods1,
        EquipZhuanZhiPGoods.POTENTIAL_2 => GoodsConst.Equip_ZhuanZhi_Goods2,
        _ => GoodsConst.Equip_ZhuanZhi_Goods3,
    };

    public void onZhuanZhiSucc(SmeltChangeJobMsg_14_36 message) => DataUpdateWithParam(UPDATE_ZHUANZHI_SUCC, message);
}
