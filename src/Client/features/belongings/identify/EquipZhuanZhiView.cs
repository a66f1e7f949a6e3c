namespace com.game.module.Identify;

[InTemplate(IdentifyMainView.Template, "changeCalling")]
public sealed partial class EquipZhuanZhiView : TransferTab<EquipZhuanZhiView, EquipZhuanZhiMode>
{
    public EquipZhuanZhiView() => costGoodsId = GoodsConst.Equip_ZhuanZhi_Goods1;

    public override int panelID => UIGuideConst.UI_Equip_ZhuanZhi;

    protected override SimpleBagState PickerState => SimpleBagState.BAG;

    protected override bool Accepts(PGoods goods) => EquipZhuanZhiPGoods.CanZhuanZhi(goods);
    protected override void Change(byte repos, uint equipId) => EquipZhuanZhiControl.Instance.Change(repos, equipId);

    protected override uint? Transferred(int code, object? param) =>
        code == EquipZhuanZhiMode.UPDATE_ZHUANZHI_SUCC ? (param as SmeltChangeJobMsg_14_36)?.id : null;
}
