namespace com.game.module.GuardSprite;

/// <summary>The guardian sprite.</summary>
public sealed partial class GuardSpriteControl : BaseControl<GuardSpriteControl>
{
    private const ushort DoesNotFit = 6314;

    private static GuardSpriteMode Mode => GuardSpriteMode.Instance;

    internal TrackRequests Requests => new(request1, request2, request8, request3, request4, request5, request10, request11);

    [At(RoleEntered.GuardianSprite)]
    public void request1() => Send(Module_63.write_63_1());

    public void request2(bool auto) => Send(Module_63.write_63_2(auto));
    public void request3() => Send(Module_63.write_63_3());
    public void request4() => Send(Module_63.write_63_4());
    public void request5(byte skill) => Send(Module_63.write_63_5(skill));
    public void request8(byte lvl) => Send(Module_63.write_63_8(lvl));

    /// <summary>Shows the look of a stage.</summary>
    public void request9(byte lvl) => Send(Module_63.write_63_9(lvl));

    public void request10(uint goodsid) => Send(Module_63.write_63_10(goodsid));
    public void request11(uint goodsid) => Send(Module_63.write_63_11(goodsid));

    private void Fun_63_1(INetData data) => Mode.UpdateGuardinfoMsg(data.Read<GuardInfoMsg_63_1>());

    private void Fun_63_2(INetData data)
    {
        var message = data.Read<GuardAdvanceMsg_63_2>();
        if (!Mode.RefusesAttempt(message.code)) Mode.UpdateJinjieMsg(message);
    }

    private void Fun_63_3(INetData data) => IfGranted(data.Read<GuardTalentUpMsg_63_3>(), Mode.UpdateZiZhiMsg);
    private void Fun_63_4(INetData data) => IfGranted(data.Read<GuardGrowUpMsg_63_4>(), Mode.UpdateGrowUpMsg);
    private void Fun_63_5(INetData data) => Refused(data.Read<GuardSkillUpMsg_63_5>().code);
    private void Fun_63_6(INetData data) => Mode.UpdateSkillUpMsg(data.Read<GuardSkillUpdateMsg_63_6>());
    private void Fun_63_7(INetData data) => Mode.UpdateZFvMsg();
    private void Fun_63_8(INetData data) => IfGranted(data.Read<GuardGetAdvanceRewardMsg_63_8>(), _ => Mode.UpdatelqjlMsg());
    private void Fun_63_9(INetData data) => IfGranted(data.Read<GuardChangeFigureMsg_63_9>(), _ => Mode.UpdateImage());

    private void Fun_63_10(INetData data)
    {
        var code = data.Read<GuardPutonEquipMsg_63_10>().code;
        if (code == DoesNotFit) MessageManager.Show(Word("GuardSpriteControl_100"));
        else if (!Refused(code)) Mode.UpdataGuardEquip2();
    }

    private void Fun_63_11(INetData data) => IfGranted(data.Read<GuardPutoffEquipMsg_63_11>(), _ => Mode.UpdataGuardEquip2());
}
