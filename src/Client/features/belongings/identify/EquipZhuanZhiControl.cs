namespace com.game.module.Identify;

public sealed partial class EquipZhuanZhiControl : BaseControl<EquipZhuanZhiControl>
{
    public void Change(byte repos, uint equipId) => SendOnce(Module_14.write_14_36(repos, equipId));

    private void Fun_14_36(INetData data)
    {
        var reply = data.Read<SmeltChangeJobMsg_14_36>();
        if (!Refused(reply.code)) EffectMgr.Instance.CreateUIEffect(EffectId.UI_Success, default, () => EquipZhuanZhiMode.Instance.onZhuanZhiSucc(reply));
    }
}
