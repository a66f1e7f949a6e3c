namespace com.game.module.Mount;

/// <summary>The mount that everybody raises.</summary>
public sealed partial class MountAdvanceControl : BaseControl<MountAdvanceControl>
{
    public const byte GetOn = 1, GetOff = 2;

    private static MountAdvanceMode Mode => MountAdvanceMode.Instance;

    internal TrackRequests Requests => new(request1, request2, request8, request3, request4, request5, request10, request11);

    [At(RoleEntered.Mount)]
    public void request1() => Send(Module_68.write_68_1());

    public void request2(bool auto) => Send(Module_68.write_68_2(auto));
    public void request3() => Send(Module_68.write_68_3());
    public void request4() => Send(Module_68.write_68_4());
    public void request5(byte skill) => Send(Module_68.write_68_5(skill));
    public void request8(byte lvl) => Send(Module_68.write_68_8(lvl));

    /// <param name="opt"><see cref="GetOn"/> or <see cref="GetOff"/>.</param>
    public void request9(byte lvl, byte opt)
    {
        Log.Info($"上进阶:Cur:{MeVo.instance.MountId} lvl:{lvl}-{opt}");
        Send(Module_68.write_68_9(lvl, opt));
    }

    public void request10(uint goodsid) => Send(Module_68.write_68_10(goodsid));
    public void request11(uint goodsid) => Send(Module_68.write_68_11(goodsid));

    protected override void NetListener()
    {
        base.NetListener();
        Mode.InitConfig();
    }

    private void Fun_68_1(INetData data) => Mode.UpdateWinginfoMsg(Awaited<MountAdvanceInfoMsg_68_1>(data));
    private void Fun_68_2(INetData data) => Mode.TakeReply(Awaited<MountAdvanceAdvanceMsg_68_2>(data));
    private void Fun_68_3(INetData data) => IfGranted(data.Read<MountAdvanceTalentUpMsg_68_3>(), Mode.UpdateZiZhiMsg);
    private void Fun_68_4(INetData data) => IfGranted(data.Read<MountAdvanceGrowUpMsg_68_4>(), Mode.UpdateGrowUpMsg);
    private void Fun_68_5(INetData data) => Refused(data.Read<MountAdvanceSkillUpMsg_68_5>().code);
    private void Fun_68_6(INetData data) => Mode.UpdateSkillUpMsg(data.Read<MountAdvanceSkillUpdateMsg_68_6>());
    private void Fun_68_7(INetData data) => Mode.UpdateZFvMsg();
    private void Fun_68_8(INetData data) => IfGranted(data.Read<MountAdvanceGetAdvanceRewardMsg_68_8>(), _ => Mode.UpdatelqjlMsg());
    private void Fun_68_9(INetData data) => IfGranted(data.Read<MountAdvanceRideMsg_68_9>(), _ => Mode.UpdateImage());
    private void Fun_68_10(INetData data) => IfGranted(data.Read<MountAdvancePutonEquipMsg_68_10>(), _ => Mode.UpdataWingEquip2());
    private void Fun_68_11(INetData data) => IfGranted(data.Read<MountAdvancePutoffEquipMsg_68_11>(), _ => Mode.UpdataWingEquip2());
}
