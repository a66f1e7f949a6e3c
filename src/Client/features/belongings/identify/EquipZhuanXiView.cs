namespace com.game.module.Identify;

[InTemplate(IdentifyMainView.Template, "changejob")]
public sealed partial class EquipZhuanXiView : TransferTab<EquipZhuanXiView, EquipZhuanXiMode>
{
    public EquipZhuanXiView() => costGoodsId = GoodsConst.Equip_ZhuanXi_Goods1;

    public override int panelID => UIGuideConst.UI_Equip_ZhuanXi;

    protected override SimpleBagState PickerState => SimpleBagState.BAG_BODY;

    protected override bool Accepts(PGoods goods) => EquipZhuanXiPGoods.CanZhuanXi(goods);
    protected override void Change(byte repos, uint equipId) => EquipZhuanXiControl.Instance.Change(repos, equipId);

    protected override uint? Transferred(int code, object? param) =>
        code == EquipZhuanXiMode.UPDATE_ZHUANXI_SUCC ? (param as SmeltChangeGroupMsg_14_32)?.id : null;
}
