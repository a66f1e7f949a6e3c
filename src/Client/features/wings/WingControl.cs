namespace com.game.module.Wings;

/// <summary>The wings that everybody raises.</summary>
[At(FirstConnect.WingControl)]
public sealed partial class WingControl : StarredTrackControl<WingControl, WingNewMode>
{
    internal TrackRequests Requests => new(request1, request2, request3, request4, request5, request8, request10, request11);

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
    private void Fun_51_2(INetData data) => Attempted(data.Read<WingAdvanceMsg_51_2>());
    private void Fun_51_3(INetData data) => Talent(data.Read<WingTalentUpMsg_51_3>());
    private void Fun_51_4(INetData data) => Growth(data.Read<WingGrowUpMsg_51_4>());
    private void Fun_51_5(INetData data) => Refused(data.Read<WingSkillUpMsg_51_5>().code);
    private void Fun_51_6(INetData data) => Mode.UpdateSkillUpMsg(data.Read<WingSkillUpdateMsg_51_6>());
    private void Fun_51_7(INetData data) => Mode.UpdateZFvMsg();
    private void Fun_51_8(INetData data) => Rewarded(data.Read<WingGetAdvanceRewardMsg_51_8>().code);
    private void Fun_51_9(INetData data) => LookChanged(data.Read<WingChangeFigureMsg_51_9>().code);
    private void Fun_51_10(INetData data) => Dressed(data.Read<WingPutonEquipMsg_51_10>().code);
    private void Fun_51_11(INetData data) => Dressed(data.Read<WingPutoffEquipMsg_51_11>().code);
}
