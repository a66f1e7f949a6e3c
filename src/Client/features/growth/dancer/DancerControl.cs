namespace com.game.module.Dancer;

/// <summary>The dancer.</summary>
public sealed partial class DancerControl : BaseControl<DancerControl>
{
    private static DancerMode Mode => DancerMode.Instance;

    internal TrackRequests Requests => new(Send_124_1, Send_124_3, Send_124_7, Send_124_4, Send_124_5, Send_124_11, Send_124_8, Send_124_9);

    [At(RoleEntered.Dancer)]
    public void Send_124_1() => Send(Module_124.write_124_1());

    /// <summary>Sends out the figure of a stage; 0 calls her back.</summary>
    public void Send_124_2(uint lvl) => SendAndWait(Module_124.write_124_2(lvl));

    public void Send_124_3(bool isAutoBuy) => Send(Module_124.write_124_3(isAutoBuy));
    public void Send_124_4() => Send(Module_124.write_124_4());
    public void Send_124_5() => Send(Module_124.write_124_5());
    public void Send_124_7(byte lvl) => Send(Module_124.write_124_7(lvl));
    public void Send_124_8(uint id) => Send(Module_124.write_124_8(id));
    public void Send_124_9(uint id) => Send(Module_124.write_124_9(id));

    /// <summary>Claims her.</summary>
    public void Send_124_10() => Send(Module_124.write_124_10());

    public void Send_124_11(byte pos) => Send(Module_124.write_124_11(pos));

    /// <summary>Asks when she was first offered.</summary>
    [At(FirstEntry.Dancer)]
    public void Send_124_12() => Send(Module_124.write_124_12());

    public void Send_124_13(byte lvl, string name) => SendOnce(Module_124.write_124_13(lvl, name));

    private void Fun_124_1(INetData data) => Mode.UpdateDancerAdvanceInfo(Awaited<DancerAdvanceInfoMsg_124_1>(data));

    private void Fun_124_2(INetData data)
    {
        if (Refused(data.Read<DancerActiveMsg_124_2>().code)) Mode.UndoRecall();
        else Mode.UpdateDancerOut();
    }

    private void Fun_124_3(INetData data)
    {
        var message = data.Read<DancerAdvanceMsg_124_3>();
        Mode.UpdateDancerAdvance(isstop: Refused(message.code));
        TrackEffects.Doubled(message.isDouble);
    }

    private void Fun_124_4(INetData data) => IfGranted(data.Read<DancerTalentUpMsg_124_4>(), Mode.UpdateDancerAdvanceTalent);
    private void Fun_124_5(INetData data) => IfGranted(data.Read<DancerGrowUpMsg_124_5>(), Mode.UpdateDancerAdvanceGrowUp);
    private void Fun_124_7(INetData data) => IfGranted(Awaited<DancerGetAdvanceRewardMsg_124_7>(data), _ => Mode.UpdateGetAdvanceReward());
    private void Fun_124_8(INetData data) => IfGranted(Awaited<DancerPutonEquipMsg_124_8>(data), _ => Mode.UpdateDancerEquip());
    private void Fun_124_9(INetData data) => IfGranted(Awaited<DancerPutoffEquipMsg_124_9>(data), _ => Mode.UpdateDancerEquip());

    private void Fun_124_10(INetData data)
    {
        if (!Refused(data.Read<DancerGetDancerMsg_124_10>().code)) Mode.NeedReCheckTips = true;
    }

    private void Fun_124_11(INetData data) => IfGranted(data.Read<DancerSkillUpMsg_124_11>(), Mode.UpdateNormalSkill);
    private void Fun_124_12(INetData data) => Mode.UpdateActiveTime(data.Read<DancerActiveTimeMsg_124_12>().time);

    /// <summary>Anybody in sight has named a dancer, and she is the one who follows now.</summary>
    private void Fun_124_13(INetData data)
    {
        var message = data.Read<DancerChangeNameMsg_124_13>();
        if (Refused(message.code)) return;
        var isMine = message.id == MeVo.instance.Id;
        if ((isMine ? MeVo.instance : PlayerMgr.Instance.getPlayer(message.id)) is not { } master) return;
        master.dancerVo = message.lvl == 0 ? null : new() { dancerId = message.lvl, Name = message.name, MasterVo = master };
        master.DataUpdate(PlayerVo.MSG_Change_Dancer);
        if (isMine) Mode.UpdateName(message);
    }
}
