namespace com.game.module.Guild;

// Finding a guild, applying, and the call for recruits.
public sealed partial class GuildControl
{
    private const string NameColor = "[009CED]", LinkColor = "[09C600]";

    private void Fun_31_8(INetData data) => IfGranted(data.Read<GuildOtherListMsg_31_8>(), Mode.SetOtherList);

    // No panel searches by name or by owner.
    private void Fun_31_9(INetData data) => data.Read<GuildSearchByNameMsg_31_9>();
    private void Fun_31_10(INetData data) => data.Read<GuildSearchByOwenerMsg_31_10>();

    private void Fun_31_20(INetData data)
    {
        var found = data.Read<GuildSearchByIdMsg_31_20>();
        Mode.SetFindGuild(Refused(found.code) ? null : found.guildInfo);
    }

    private void Fun_31_11(INetData data)
    {
        var applied = data.Read<GuildApproveMsg_31_11>();
        if (Refused(applied.code)) return;
        Mode.GuildApplySucc(applied.guildId);
        StatisLog.SendNewbieStep(StatisLog.S_10430);
        MessageManager.Show(Word("GuildControl_600"));
    }

    private void Fun_31_44(INetData data)
    {
        var applied = data.Read<GuildOneKeyApplyMsg_31_44>();
        if (Refused(applied.code)) return;
        MessageManager.Show(Word("GuildControl_1800"));
        Mode.UpdateOnekeyApply(applied.appliedIds);
    }

    private void Fun_31_67(INetData data) => Mode.NewApply(true);
    private void Fun_31_12(INetData data) => IfGranted(data.Read<GuildApproveListMsg_31_12>(), applicants => Mode.SetVerifyList(applicants.list));

    private void Fun_31_13(INetData data)
    {
        var verdict = data.Read<GuildHandleApproveMsg_31_13>();
        if (Refused(verdict.code)) return;
        Mode.VerifyFinish(verdict.roleId, verdict.result);
        MessageManager.Show(Word("GuildControl_700"));
    }

    private void Fun_31_54(INetData data) => IfGranted(data.Read<GuildClearApplyListMsg_31_54>(), _ => Mode.UpdateClearVerifyList());

    private void Fun_31_21(INetData data)
    {
        var call = data.Read<GuildCallJoinMsg_31_21>();
        if (Refused(call.code)) return;
        var text = Word("GuildControl_1400", ColorUtils.GetColorText(NameColor, Verbatim(call.guildName)), ChatConstant.LINK_TAG_GUILD_HIRING, call.guildId, LinkColor);
        ChatMode.Instance.AddMsg(
            call.roleId, call.name, call.sex, call.job, call.lvl, call.vip, text, (byte)ChatType.World, call.customIcon, true, call.chatBeautify,
            call.photoFrame, call.chatBubble);
        if (call.roleId != Me.Id) return;
        Mode.UpdateHiringSuccess();
        MessageManager.Show(Word("GuildControl_1500"));
    }

    private void Fun_31_22(INetData data)
    {
        var hiring = data.Read<GuildCallJoinInfoMsg_31_22>();
        Mode.UpdateHiringInfo(hiring.fundCost, hiring.remainTime);
    }
}
