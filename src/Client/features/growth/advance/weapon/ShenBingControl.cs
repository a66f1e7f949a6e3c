namespace com.game.module.Advance;

/// <summary>The divine weapon.</summary>
public sealed partial class ShenBingControl : BaseControl<ShenBingControl>
{
    private static ShenBingMode Mode => ShenBingMode.Instance;

    internal TrackRequests Requests => new(request1, request2, request8, request3, request4, request5, request10, request11);

    [At(RoleEntered.DivineWeapon)]
    public void request1() => Send(Module_69.write_69_1());

    public void request2(bool auto) => Send(Module_69.write_69_2(auto));
    public void request3() => Send(Module_69.write_69_3());
    public void request4() => Send(Module_69.write_69_4());
    public void request5(byte skill) => Send(Module_69.write_69_5(skill));
    public void request8(byte lvl) => Send(Module_69.write_69_8(lvl));

    /// <summary>Shows the look of a stage; 0 takes it off.</summary>
    public void request9(byte lvl) => Send(Module_69.write_69_9(lvl));

    public void request10(uint goodsid) => Send(Module_69.write_69_10(goodsid));
    public void request11(uint goodsid) => Send(Module_69.write_69_11(goodsid));
    public void requestWeaponActive() => Send(Module_69.write_69_12());

    [At(FirstEntry.DivineWeaponTime)]
    public void requestWeaponActiveTime() => Send(Module_69.write_69_13());

    private void Fun_69_1(INetData data) => Mode.UpdateShenBinginfoMsg(data.Read<WeaponInfoMsg_69_1>());
    private void Fun_69_2(INetData data) => Mode.TakeReply(data.Read<WeaponAdvanceMsg_69_2>());
    private void Fun_69_3(INetData data) => IfGranted(data.Read<WeaponTalentUpMsg_69_3>(), Mode.UpdateZiZhiMsg);
    private void Fun_69_4(INetData data) => IfGranted(data.Read<WeaponGrowUpMsg_69_4>(), Mode.UpdateGrowUpMsg);
    private void Fun_69_5(INetData data) => Refused(data.Read<WeaponSkillUpMsg_69_5>().code);
    private void Fun_69_6(INetData data) => Mode.UpdateSkillUpMsg(data.Read<WeaponSkillUpdateMsg_69_6>());
    private void Fun_69_7(INetData data) => Mode.UpdateZFvMsg();
    private void Fun_69_8(INetData data) => IfGranted(data.Read<WeaponGetAdvanceRewardMsg_69_8>(), _ => Mode.UpdatelqjlMsg());
    private void Fun_69_9(INetData data) => IfGranted(data.Read<WeaponChangeFigureMsg_69_9>(), _ => Mode.UpdateImage());
    private void Fun_69_10(INetData data) => IfGranted(data.Read<WeaponPutonEquipMsg_69_10>(), _ => Mode.UpdataShenBingEquip2());
    private void Fun_69_11(INetData data) => IfGranted(data.Read<WeaponPutoffEquipMsg_69_11>(), _ => Mode.UpdataShenBingEquip2());
    private void Fun_69_12(INetData data) => IfGranted(data.Read<WeaponActiveMsg_69_12>(), _ => Mode.UpdateShenBinginfoMsg12());
    private void Fun_69_13(INetData data) => Mode.UpdateWeaponActiveTime(data.Read<WeaponActiveTimeMsg_69_13>().time);
}
