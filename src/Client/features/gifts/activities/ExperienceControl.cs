namespace com.game.module.Activities;

/// <summary>Liveness with its chests and rewards, the god stone, and finding back what was missed.</summary>
public sealed partial class ExperienceControl : BaseControl<ExperienceControl>
{
    private const ushort NotDoneYet = 5301;

    private static ExperienceMode Mode => ExperienceMode.Instance;

    [At(RoleEntered.Experience)]
    public void GetInfo() => Send(Module_53.write_53_1());

    /// <param name="id">The liveness at which the chest opens.</param>
    public void GetReward(ushort id)
    {
        if (GameConst.IsKr) Main.MySDKManager.extFunc("Daily", new Json { ["daily"] = (int)id }.ToString());
        SendOnce(Module_53.write_53_3(id));
    }

    public void GetGodStoneInfo() => Send(Module_53.write_53_4());

    public void UpgradeStone() => SendOnce(Module_53.write_53_5());

    /// <summary>Claims the reward of a finished activity.</summary>
    public void Send_53_6(uint id) => SendOnce(Module_53.write_53_6(id));

    [At(FirstEntry.FindBack)]
    public void RewardFindInfoMsgs() => Send(Module_118.write_118_1());

    public void RewardFindSingle(byte id, byte moneyType) => SendAndWait(Module_118.write_118_2(id, moneyType));

    public void RewardFindOneKeyInfoMsgs() => Send(Module_118.write_118_3());

    public void RewardFindOneKeyAll(byte moneyType) => SendAndWait(Module_118.write_118_4(moneyType));

    /// <summary>Not heard unless a script registers it.</summary>
    public void SummonBossNextTime(INetData data) => Mode.SummonBossNextTime(data.Read<SummonBossNextTimeMsg_47_9>().list);

    private void Fun_53_1(INetData data) => Mode.LivenessInfo(data.Read<LivenessInfoMsg_53_1>());
    private void Fun_53_2(INetData data) => Mode.UpdateLivenessInfo(data.Read<LivenessInfoUpdateMsg_53_2>());
    private void Fun_53_3(INetData data) => IfGranted(data.Read<LivenessGetRewardMsg_53_3>(), message => Mode.RewardCallback(message.id));
    private void Fun_53_4(INetData data) => Mode.UpdateStoneInfo(data.Read<LivenessGodStoneMsg_53_4>());
    private void Fun_53_5(INetData data) => IfGranted(data.Read<LivenessGodStoneUpgradeMsg_53_5>(), _ => GetGodStoneInfo());

    private void Fun_53_6(INetData data)
    {
        var code = data.Read<LivenessDailyRewardMsg_53_6>().code;
        if (!Refused(code)) Mode.UpdateDailyRewardMsgs();
        else if (code == NotDoneYet) Mode.UpdateError();
    }

    private void Fun_118_1(INetData data) => IfGranted(data.Read<RewardFindInfoMsg_118_1>(), message => Mode.RewardFindAllInfoMsgsMode(message.list));
    private void Fun_118_2(INetData data) => IfGranted(data.Read<RewardFindSingleFindMsg_118_2>(), Mode.RewardFindOneInfoMsgsMode);
    private void Fun_118_3(INetData data) => Mode.RewardFindOneKeyAllPriceInfoMsgsMode(data.Read<RewardFindOneKeyInfoMsg_118_3>().costInfo);

    private void Fun_118_4(INetData data) => IfGranted(data.Read<RewardFindOneKeyFindMsg_118_4>(), message => Mode.RewardFindOneKeyAllInfoMsgs(message.reward));
}
