namespace com.game.module.Team;

/// <summary>What the server says about teams.</summary>
public sealed partial class TeamControl : BaseControl<TeamControl>
{
    private static TeamMode Mode => TeamMode.Instance;

    private void Fun_50_1(INetData data) => Refused(data.Read<TeamCreateMsg_50_1>().code);
    private void Fun_50_2(INetData data) => Mode.UpdateMyTeam(data.Read<TeamInfoMsg_50_2>().info);
    private void Fun_50_3(INetData data) => Mode.OnQuit(data.Read<TeamQuitMsg_50_3>().reason);
    private void Fun_50_4(INetData data) => IfGranted(data.Read<TeamInviteMsg_50_4>(), Mode.OnInvite);
    private void Fun_50_5(INetData data) => Refused(data.Read<TeamAgreeInviteMsg_50_5>().code);
    private void Fun_50_6(INetData data) => Refused(data.Read<TeamApplyMsg_50_6>().code);
    private void Fun_50_7(INetData data) => IfGranted(data.Read<TeamAnswerApplyMsg_50_7>(), message => Mode.OnAnswerApply(message.roleId));
    private void Fun_50_8(INetData data) => IfGranted(data.Read<TeamClearApplyMsg_50_8>(), _ => Mode.OnApplyList([]));
    private void Fun_50_9(INetData data) => IfGranted(data.Read<TeamApplyListMsg_50_9>(), message => Mode.OnApplyList(message.list));
    private void Fun_50_10(INetData data) => Refused(data.Read<TeamKickOtherMsg_50_10>().code);
    private void Fun_50_11(INetData data) => IfGranted(data.Read<TeamChangeMapMsg_50_11>(), Mode.OnChangeMap);
    private void Fun_50_12(INetData data) => IfGranted(data.Read<TeamAutoJoinMsg_50_12>(), message => Mode.OnAutoJoin(message.autoJoin));
    private void Fun_50_13(INetData data) => Mode.UpdateCanInviteFriend(data.Read<TeamAvailInviteRelaMsg_50_13>().idList);
    private void Fun_50_14(INetData data) => Mode.UpdateCanInviteOther(data.Read<TeamAvailInviteOtherMsg_50_14>().list);
    private void Fun_50_15(INetData data) => Mode.OnTeamList(data.Read<TeamViewListMsg_50_15>());
    private void Fun_50_16(INetData data) => Refused(data.Read<TeamViewInfoMsg_50_16>().code);
    private void Fun_50_17(INetData data) => Mode.UpdateExpAddRate(data.Read<TeamExpAddRateMsg_50_17>().value);
    private void Fun_50_18(INetData data) => Mode.UpdateMember(data.Read<TeamMemberUpdateMsg_50_18>());
    private void Fun_50_19(INetData data) => TellOf(data.Read<TeamRejectJoinMsg_50_19>().leaderName, "TeamControl_600");
    private void Fun_50_20(INetData data) => Mode.OnNewApply(data.Read<TeamNewApplyMsg_50_20>().newApply);

    private void Fun_50_21(INetData data)
    {
        var message = data.Read<TeamUrgeMsg_50_21>();
        if (!Refused(message.code) && message.name != "") TellOf(message.name, "TeamControl_500");
    }

    private void Fun_50_22(INetData data) => TellOf(data.Read<TeamRejectInviteMsg_50_22>().name, "TeamControl_400");

    private void Fun_50_23(INetData data)
    {
        var message = data.Read<TeamFollowStateMsg_50_23>();
        Mode.UpdateTeamFollowState(message.state != 0, message.actor);
    }

    private void Fun_50_24(INetData data)
    {
        var message = data.Read<TeamCallFollowMsg_50_24>();
        if (Refused(message.code)) return;
        foreach (var name in message.nameList) TellOf(name, "TeamControl_200");
        if (message.nameList is []) MessageManager.Show(Word("TeamControl_300"));
    }

    private void Fun_50_25(INetData data) => IfGranted(data.Read<TeamCallOffFollowMsg_50_25>(), _ => MessageManager.Show(Word("TeamControl_100")));
    private void Fun_50_26(INetData data) => Refused(data.Read<TeamFollowLeaderMsg_50_26>().code);
    private void Fun_50_27(INetData data) => Refused(data.Read<TeamExitFollowMsg_50_27>().code);

    /// <summary>
    /// Where the leader is: the hero walks there. Who would rather stay in an instance follows no longer, or he would be asked again at each of the
    /// leader's steps.
    /// </summary>
    private void Fun_50_28(INetData data)
    {
        var leader = data.Read<TeamFollowPosMsg_50_28>();
        AutoRoad.LeaveFor(leader.mapId, () => WalkTo(leader), StayBehind);
    }

    private void StayBehind()
    {
        if (MeVo.instance.TeamFollowState) ExitFollow(); // the team may have parted meanwhile
    }

    private static void WalkTo(TeamFollowPosMsg_50_28 leader)
    {
        if (BattleMode.Instance.IsHalfAutoSystem) AppMap.HeroAi?.SetHalfAi(false);
        AutoRoad.moveTo(new RunPathVo(leader.mapId, leader.x, leader.y));
        MainBottomView.Instance.ShowAutoRoad(leader.mapId, leader.x, leader.y, needRandom: false, taskVo: null);
    }

    private void Fun_50_29(INetData data) => Mode.TeamUpdateState(data.Read<TeamUpdateStateMsg_50_29>().state);
    private void Fun_50_30(INetData data) => data.Read<TeamTempOutMsg_50_30>();
    private void Fun_50_31(INetData data) => Mode.UpdateMemberSn(data.Read<TeamUpdateMemberSnMsg_50_31>());

    private static void TellOf(string name, string key) => MessageManager.Show(Verbatim(name) + Word(key));
}
