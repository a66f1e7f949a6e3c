namespace com.game.module.Identify;

public sealed partial class EquipZhuanXiControl : BaseControl<EquipZhuanXiControl>
{
    public void Change(byte repos, uint equipId) => SendOnce(Module_14.write_14_32(repos, equipId));

    private void Fun_14_32(INetData data)
    {
        var reply = data.Read<SmeltChangeGroupMsg_14_32>();
        if (!Refused(reply.code)) EffectMgr.Instance.CreateUIEffect(EffectId.UI_Success, default, () => EquipZhuanXiMode.Instance.onZhuanXiSucc(reply));
    }
}
