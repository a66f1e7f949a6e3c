namespace com.game.module.Recharge;

public sealed partial class RechangeAddControl : BaseControl<RechangeAddControl>
{
    [At(FirstEntry.RechargeTotal)]
    public void GetInfo() => Send(Module_29.write_29_85());

    public void GetReward(ushort id) => SendOnce(Module_29.write_29_86(id));

    private void Fun_29_85(INetData data) => RechangeAddMode.Instance.UpdateAllInfo(data.Read<GiftRechargeInfoMsg_29_85>());
    private void Fun_29_86(INetData data) => IfGranted(data.Read<GiftRechargeRewardMsg_29_86>(), RechangeAddMode.Instance.UpdateInfoInALL);
}
