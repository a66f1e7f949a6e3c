namespace com.game.module.Wings;

/// <summary>The wings that everybody raises.</summary>
public sealed partial class WingControl : BaseControl<WingControl>
{
    private static WingNewMode Mode => WingNewMode.Instance;

    internal TrackRequests Requests => new(request1, request2, request8, request3, request4, request5, request10, request11);

    [At(RoleEntered.Wing)]
    public void request1() => Send(Module_51.write_51_1());

    public void request2(bool auto) => Send(Module_51.write_51_2(auto));
    public void request3() => Send(Module_51.write_51_3());
    public void request4() => Send(Module_51.write_51_4());
    public void request5(byte skill) => Send(Module_51.write_51_5(skill));
    public void request8(byte lvl) => Send(Module_51.write_51_8(lvl));

    /// <summary>Shows the look of a stage; 0 takes it off.</summary>
    public void request9(byte lvl) => Send(Module_51.write_51_9(lvl));

    public void request10(uint goodsid) => Send(Module_51.write_51_10(goodsid));
    public void request11(uint goodsid) => Send(Module_51.write_51_11(goodsid));

    protected override void NetListener()
    {
        base.NetListener();
        WingMode.Instance.InitConfig();
    }

    private void Fun_51_1(INetData data) => Mode.UpdateWinginfoMsg(data.Read<WingInfoMsg_51_1>());
    private void Fun_51_2(INetData data) => Mode.TakeReply(data.Read<WingAdvanceMsg_51_2>());
    private void Fun_51_3(INetData data) => IfGranted(data.Read<WingTalentUpMsg_51_3>(), Mode.UpdateZiZhiMsg);
    private void Fun_51_4(INetData data) => IfGranted(data.Read<WingGrowUpMsg_51_4>(), Mode.UpdateGrowUpMsg);
    private void Fun_51_5(INetData data) => Refused(data.Read<WingSkillUpMsg_51_5>().code);
    private void Fun_51_6(INetData data) => Mode.UpdateSkillUpMsg(data.Read<WingSkillUpdateMsg_51_6>());
    private void Fun_51_7(INetData data) => Mode.UpdateZFvMsg();
    private void Fun_51_8(INetData data) => IfGranted(data.Read<WingGetAdvanceRewardMsg_51_8>(), _ => Mode.UpdatelqjlMsg());
    private void Fun_51_9(INetData data) => IfGranted(data.Read<WingChangeFigureMsg_51_9>(), _ => Mode.UpdateImage());
    private void Fun_51_10(INetData data) => IfGranted(data.Read<WingPutonEquipMsg_51_10>(), _ => Mode.UpdataWingEquip2());
    private void Fun_51_11(INetData data) => IfGranted(data.Read<WingPutoffEquipMsg_51_11>(), _ => Mode.UpdataWingEquip2());
}
