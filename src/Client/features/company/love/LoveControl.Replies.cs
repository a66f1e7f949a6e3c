namespace com.game.module.Love;

public sealed partial class LoveControl
{
    private const uint Housekeeper = 104001;

    private void Fun_77_10(INetData data) => Mode.UpdateLoveLog(data.Read<LoveLoveLogMsg_77_10>().list);

    private void Fun_77_12(INetData data) => Mode.UpdateIntimateReward(data.Read<LoveLoveIntimateMsg_77_12>().list);

    private void Fun_77_13(INetData data) => IfGranted(data.Read<LoveGetLoveIntimateMsg_77_13>(), reply => Mode.IntimateRewardSucced(reply.id));
    private void Fun_77_17(INetData data) => Mode.UpdateCallCount(data.Read<LoveCallTimeMsg_77_17>().time);
    private void Fun_77_18(INetData data) => Mode.UpdateMountInfo(data.Read<LoveMountInfoMsg_77_18>().ids);

    private void Fun_77_19(INetData data)
    {
        var reply = data.Read<LoveBuyMountMsg_77_19>();
        if (!Refused(reply.code)) Mode.UpdateMountInfo(new PKeyValue { key = reply.id, val = reply.expire });
    }

    private void Fun_77_23(INetData data)
    {
        if (data.Read<LoveDungeonInfoMsg_77_23>().isPass == No) NpcMgr.Instance.CreateNpc(Housekeeper, 7.7f, 8.4f);
    }

    private void Fun_77_24(INetData data) => Mode.updatePartnerSkills(data.Read<LoveSkillInfoMsg_77_24>().list);

    private void Fun_77_25(INetData data)
    {
        var reply = data.Read<LoveSkillFeedMsg_77_25>();
        if (!Refused(reply.code)) Mode.updatePartnerSkillProgress(reply.id, reply.sum);
    }

    private void Fun_77_26(INetData data)
    {
        var reply = data.Read<LoveSkillUpgradeMsg_77_26>();
        if (Refused(reply.code)) return;
        Mode.updatePartnerSkill(reply.list);
        MessageManager.Show(Word("LoveControl_2800"));
    }

    private void Fun_77_27(INetData data) => Mode.updateShowSkill(data.Read<LoveSkillShowMsg_77_27>().skillids);
    private void Fun_77_30(INetData data) => Mode.UpdateLoveFaith(data.Read<LoveFaithInfoMsg_77_30>());

    private void Fun_77_31(INetData data)
    {
        var reply = data.Read<LoveDonateMsg_77_31>();
        if (Refused(reply.code)) Mode.DataUpdate(LoveMode.UPDATE_LoveDonateRefused);
        else Mode.UpdateLoveDonate(reply);
    }

    private void Fun_77_32(INetData data) => Refused(data.Read<LoveEnterLoveDungeonMsg_77_32>().code);
    private void Fun_77_33(INetData data) => Mode.UpdateCopyInfo(data.Read<LoveLoveDungeonInfoMsg_77_33>());
    private void Fun_77_34(INetData data) => Mode.UpdateCopyRank(data.Read<LoveLoveDungeonRankMsg_77_34>());
    private void Fun_77_36(INetData data) => Mode.UpdateFightInfo(data.Read<LoveLoveDungeonScoreMsg_77_36>());

    /// <summary>A ride changes the buttons of the mounts for two. The mounts' own control tells of a refusal.</summary>
    private void Fun_66_3(INetData data)
    {
        if (data.Read<MountRideMsg_66_3>().code == 0) Mode.UpdateMountInfo();
    }
}
