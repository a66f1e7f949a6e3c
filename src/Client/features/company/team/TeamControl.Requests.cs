namespace com.game.module.Team;

// What the player asks for. All is sent whatever is known here: the server decides.
public sealed partial class TeamControl
{
    private const byte OfGuild = 1, Nearby = 2;

    public void CreateTeam(uint mapId) => SendOnce(Module_50.write_50_1(mapId));

    /// <param name="channel">The world's to recruit anybody, the team's for one player.</param>
    public void Invite(byte channel, ulong roleId)
    {
        MessageManager.Show(Word(channel == (byte)ChatType.World ? "TeamCopyMode_1000" : "TeamCopyMode_1100"));
        Send(Module_50.write_50_4(channel, roleId));
    }

    public void QuitTeam() => Send(Module_50.write_50_3());
    public void AgreeInvite(uint teamId, uint mapId) => Send(Module_50.write_50_5(teamId, mapId));
    public void ApplyTeam(uint teamId) => Send(Module_50.write_50_6(teamId));
    public void AnswerApply(ulong roleId, bool agree) => Send(Module_50.write_50_7(roleId, agree));
    public void ClearApplyList() => SendAndWait(Module_50.write_50_8());
    public void GetApplyList() => SendAndWait(Module_50.write_50_9());
    public void KickOther(ulong roleId) => Send(Module_50.write_50_10(roleId));
    public void ChangeMap(uint mapId, ushort minLvl, ushort maxLvl) => SendAndWait(Module_50.write_50_11(mapId, minLvl, maxLvl));
    public void SetAutoJoin(bool autoJoin) => Send(Module_50.write_50_12(autoJoin));
    public void GetAvailInviteFriend() => SendAndWait(Module_50.write_50_13());
    public void GetAvailInviteGuild() => SendAndWait(Module_50.write_50_14(OfGuild));
    public void GetAvailInviteNear() => SendAndWait(Module_50.write_50_14(Nearby));
    public void GetTeamList(uint mapId) => Send(Module_50.write_50_15(mapId));
    public void ViewTeamInfo(uint teamId) => Lifetimes.Map.Ask<TeamViewInfoMsg_50_16>(Module_50.write_50_16(teamId), Mode.OnViewTeamInfo);
    public void TeamUrge() => Send(Module_50.write_50_21());
    public void TeamRejectInvite(uint teamId, ulong roleId) => Send(Module_50.write_50_22(teamId, roleId));
    public void CallFollow() => Send(Module_50.write_50_24());
    public void CallOffFollow() => Send(Module_50.write_50_25());
    public void FollowLeader() => Send(Module_50.write_50_26());
    public void ExitFollow() => Send(Module_50.write_50_27());

    /// <param name="opt"><see cref="TeamMode.Away"/> or <see cref="TeamMode.Back"/>.</param>
    public void OutTeam(byte opt) => Send(Module_50.write_50_30(opt));

    public void IntoMap(uint mapId) => Send(Module_49.write_49_22(mapId));
}
