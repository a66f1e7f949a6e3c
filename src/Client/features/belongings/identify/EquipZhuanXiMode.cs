namespace com.game.module.Identify;

/// <summary>Turns a piece into its counterpart of another element.</summary>
public sealed class EquipZhuanXiMode() : TransferMode<EquipZhuanXiMode>(PriceConst.EQUIP_CHANGE_JOB)
{
    public const byte UPDATE_ZHUANXI_SUCC = 1;

    public override uint GetGoodsCostId(PGoods pGoods) => VoUtils.GetEquiptVo(pGoods)?.goods_price switch
    {
        EquipZhuanXiPGoods.POTENTIAL => GoodsConst.Equip_ZhuanXi_Goods1,
        _ => GoodsConst.Equip_ZhuanXi_Goods2,
    };

    public void onZhuanXiSucc(SmeltChangeGroupMsg_14_32 message) => DataUpdateWithParam(UPDATE_ZHUANXI_SUCC, message);
}
