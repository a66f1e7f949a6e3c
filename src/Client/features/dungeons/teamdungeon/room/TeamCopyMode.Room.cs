namespace com.game.module.TeamDungeon;

// The team of the room, and whom it may invite. The server has no such teams: the team duel puts an ordinary one here, and scripts may too.
public sealed partial class TeamCopyMode
{
    public const byte CHANNEL_WORLD = 1, CHANNEL_FRIEND = 2, CHANNEL_GUILD = 2;

    private const int SecondsBetweenInvitations = 15, SecondsBetweenLists = 60;

    /// <summary>When each player was last invited; 0 stands for the whole world.</summary>
    private readonly Dictionary<ulong, double> inviteCds = [];

    private double inviteCd;
    private bool bShowTeamNext;

    public List<ulong> friendList { get; private set; } = [];
    public List<ulong> guildMemberList { get; private set; } = [];

    public bool IsLeader => TeamInfo.list.Exists(static member => member.id == MeVo.instance.Id && member.pos == TeamMode.Leader);

    public bool IsDuelTeam => TeamInfo.mapId == MapTypeConst.CROSS_TEAM_DUEL;

    public TeamDungeonTeamInfoMsg_49_5 TeamInfo
    {
        get;
        set
        {
            if (field.teamId == value.teamId)
                foreach (var gone in field.list.ExceptBy(value.list.Select(static member => member.id), static member => member.id))
                    MessageManager.Show(Verbatim(gone.name) + Word("TeamCopyMode_100"));
            field = value;
            DataUpdate(UPDATE_TEAM_INFO);
            bShowTeamNext = true;
            EnterSceneOk();
        }
    } = new();

    [At(EnterCity.TeamDungeon)]
    public void EnterSceneOk()
    {
        if (bShowTeamNext && MapParser.Instance.MapVo?.type == MapTypeConst.CITY_MAP) ShowTeamView();
    }

    public void ShowTeamView()
    {
        bShowTeamNext = false;
        ViewManager.resetAllDepth();
    }

    public void UpdateCanInviteList(List<ulong> list1, List<ulong> list2)
    {
        friendList = list1;
        guildMemberList = list2;
        DataUpdate(UPDATE_CAN_INVITE);
    }

    public List<PRelationInfo> GetCanInviteFriends() => FriendMode.Instance.friendsList.FindAll(friend => friendList.Contains(friend.roleId));

    public List<PGuildMember> GetCanInviteGuildMembers()
    {
        GuildMode.Instance.CheckMemberInfos();
        return GuildMode.Instance.GetGuildMembersList(MeVo.instance.guildId)?.list.FindAll(member => guildMemberList.Contains(member.id)) ?? [];
    }

    public bool CheckCanInvite(ulong roleId) => CheckInviteCd(roleId);

    public bool CheckInviteCd(ulong roleId)
    {
        var waited = Clock.Time - inviteCds.GetValueOrDefault(roleId);
        if (waited <= SecondsBetweenInvitations)
        {
            MessageManager.ShowError((int)(SecondsBetweenInvitations - waited) + Word("TeamCopyMode_300"));
            return false;
        }
        inviteCds[roleId] = Clock.Time;
        return true;
    }

    public void TeamInvite(byte channel, ulong roleId)
    {
        if (IsDuelTeam) TeamControl.Instance.Invite((byte)(channel == CHANNEL_WORLD ? ChatType.World : ChatType.Team), roleId);
        else MessageManager.Show(Word(channel == CHANNEL_WORLD ? "TeamCopyMode_1000" : "TeamCopyMode_1100"));
    }

    public void RequestCanInvite(uint mapId)
    {
        var now = ServerTime.Instance.Timestamp;
        if (inviteCd <= now) inviteCd = now + SecondsBetweenLists;
    }

    // The protocol has no request for these.
    public void CreateTeam(uint mapId) { }
    public void QuitTeam() { }
    public void KickOther(ulong roleId) { }
    public void AgreeInvite(uint teamId, uint mapId) { }
    public void Request49_18(uint mapId) { }
    public void GetTeamCopyList() { }
}
