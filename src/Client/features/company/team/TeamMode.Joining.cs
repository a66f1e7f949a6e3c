namespace com.game.module.Team;

// Invitations, applications and other people's teams.
public sealed partial class TeamMode
{
    private bool _ShowIvite;

    /// <summary>None until the server has first been asked.</summary>
    public List<PTeamApply>? ApplyList { get; private set; }

    /// <summary>Personal invitations that have not been answered.</summary>
    public List<TeamInviteMsg_50_4> InviteList { get; } = [];

    public bool ShowIvite => HasTeam ? _ShowIvite : InviteList.Count > 0;
    public bool IsShowApplyTips => IsLeader && (_ShowIvite || ApplyList is { Count: > 0 });

    public void OnInvite(TeamInviteMsg_50_4 message)
    {
        if (message.roleId == MeVo.instance.Id && message.channel != (byte)ChatType.World) return;
        var isPersonal = message.channel == (byte)ChatType.Team;
        if (isPersonal)
        {
            InviteList.RemoveAll(earlier => earlier.roleId == message.roleId);
            InviteList.Add(message);
            DataUpdateWithParam(UPDATE_BE_INVITE, InviteList);
            MessageManager.Show(Word("TeamCopyControl_300"));
        }
        var line = Word(isPersonal ? "TeamCopyControl_400" : "TeamCopyControl_500", message.teamId, message.mapId, MapOf(message.mapId)?.name, message.fight);
        ChatMode.Instance.AddMsg(message.roleId, message.name, message.sex, message.job, message.lvl, message.vip, line, message.channel,
            message.customIcon, true, message.chatBeautify, message.photoFrame, message.chatBubble);
    }

    public void OnNewApply(PTeamApply apply)
    {
        MessageManager.Show(Verbatim(apply.name) + Word("TeamMode_400"));
        _ShowIvite = true;
        if (ApplyList != null) DataUpdateWithParam(UPDATE_TEAM_APPLY_LIST, ApplyList = [.. ApplyList.Where(earlier => earlier.id != apply.id), apply]);
    }

    public void OnApplyList(List<PTeamApply> list)
    {
        DataUpdateWithParam(UPDATE_TEAM_APPLY_LIST, ApplyList = list);
        _ShowIvite = false;
    }

    public void OnAnswerApply(ulong roleId)
    {
        if (ApplyList == null) return;
        ApplyList.RemoveAll(apply => apply.id == roleId);
        _ShowIvite &= ApplyList.Count > 0;
        DataUpdateWithParam(UPDATE_TEAM_APPLY_LIST, ApplyList);
    }

    public void UpdateCanInviteFriend(List<ulong> ids) => UpdateCanInviteOther([.. from friend in FriendMode.Instance.friendsList
        where ids.Contains(friend.roleId)
        select new PTeamApply { id = friend.roleId, job = friend.job, lvl = friend.lvl, name = friend.name, sex = friend.sex }]);

    public void UpdateCanInviteOther(List<PTeamApply> list) => DataUpdateWithParam(UPDATE_CAN_INVITE, list);

    public void OnTeamList(TeamViewListMsg_50_15 message) => DataUpdateWithParam(UPDATE_TEAM_LIST, message);

    [At(MainDot.TeamRequests)]
    private bool HasApplicants() => IsShowApplyTips;
}
