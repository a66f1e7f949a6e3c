namespace com.game.module.Team;

/// <summary>The player's team, as the server tells it.</summary>
public sealed partial class TeamMode : BaseMode<TeamMode>
{
    public const int Places = 4;
    public const int
        UPDATE_TEAM_LIST = 1,
        UPDATE_TEAM_APPLY_LIST = 3,
        UPDATE_MYTEAM = 4,
        UPDATE_CAN_INVITE = 5,
        UPDATE_EXP_RATE = 6,
        UPDATE_BE_INVITE = 7,
        UPDATE_FOLLOW_STATE = 8;

    /// <summary>A member's pos; a member's sn; a team's state.</summary>
    public const byte
        Leader = 1,
        Back = 0,
        Away = 1,
        Matching = 1,
        InDungeon = 2;

    private const byte
        Quit = 1,
        SentAway = 2,
        Disbanded = 3,
        LinkLost = 4,
        NewMap = 1,
        NewLevel = 2,
        NewName = 3,
        ByLeader = 1;
    private const int FieldType = 4, WildSubtype = 1, TeamDungeonSubtype = 8;

    /// <summary>For scripts: the next team that arrives opens its window. The game's own windows wait for theirs.</summary>
    public bool isJoin, isExit;

    /// <summary>The team that went with the link. Coming back to it is no news.</summary>
    private uint lostTeam;

    public PTeam? MyTeamInfo { get; set; }

    /// <summary>In percent.</summary>
    public uint ExpAddRate { get; set; }

    public bool HasTeam => MyTeamInfo != null;
    public bool IsLeader => MyTeamInfo is { } team && LeaderOf(team)?.id == MeVo.instance.Id;

    /// <summary>The player has stepped away from the team. Only the return is noted here; the server tells the rest.</summary>
    public bool MeIsLeave
    {
        get => Member(MeVo.instance.Id)?.sn == Away;
        set => Member(MeVo.instance.Id)?.sn = Back;
    }

    public static PTeamMember? LeaderOf(PTeam team) => team.list.Find(static member => member.pos == Leader);

    public static bool IsTeamDungeon(uint mapId) => MapOf(mapId) is { type: MapTypeConst.CROSS, subtype: TeamDungeonSubtype };

    public bool CheckTeamMember(ulong id) => Member(id) != null;

    public void UpdateMyTeam(PTeam info)
    {
        if (MyTeamInfo != null)
        {
            if (info.list.Find(member => !CheckTeamMember(member.id)) is { } newcomer) MessageManager.Show(Word("TeamMode_300", Verbatim(newcomer.name)));
        }
        else if (info.teamId != lostTeam && info.list.Count > 1 && LeaderOf(info) is { } leader) MessageManager.Show(Word("TeamMode_200", Verbatim(leader.name)));
        lostTeam = 0;
        InviteList.Clear();
        MyTeamInfo = info;
        TellTeam();
        var opens = isJoin || isExit;
        isJoin = isExit = false;
        if (opens && TeamInfoView.Existing is not { IsOpened: true }) TeamView.Instance.OpenView(0);
    }

    public void OnQuit(byte reason)
    {
        var key = reason switch { Quit => "TeamCopyControl_100", SentAway => "TeamCopyControl_200", Disbanded => "TeamCopyControl_1000", _ => null };
        if (key != null) MessageManager.Show(Word(key));
        if (reason != LinkLost)
        {
            ApplyList = null;
            _ShowIvite = false;
        }
        MyTeamInfo = null;
        MeVo.instance.TeamFollowState = false;
        TellTeam();
    }

    public void OnChangeMap(TeamChangeMapMsg_50_11 message)
    {
        if (MyTeamInfo is not { } team) return;
        team.mapId = message.mapId;
        team.minLvl = message.minLvl;
        team.maxLvl = message.maxLvl;
        TellTeam();
    }

    public void OnAutoJoin(bool autoJoin) => MyTeamInfo?.autoJoin = autoJoin;

    public void TeamUpdateState(byte state)
    {
        if (MyTeamInfo == null) return;
        MyTeamInfo.state = state;
        TellTeam();
    }

    /// <summary>Shows another team.</summary>
    public void OnViewTeamInfo(TeamViewInfoMsg_50_16 message) => TeamInfoView.Instance.OpenView(message.info, message.expAddRate, false);

    public void UpdateExpAddRate(uint value) => DataUpdateWithParam(UPDATE_EXP_RATE, ExpAddRate = value / 100);

    public void UpdateMember(TeamMemberUpdateMsg_50_18 message)
    {
        if (Member(message.roleId) is not { } member) return;
        if (message.type == NewMap && uint.TryParse(message.value, out var mapId)) Move(member, mapId);
        else if (message.type == NewLevel && ushort.TryParse(message.value, out var level)) member.lvl = level;
        else if (message.type == NewName) member.name = message.value;
        TellTeam();
    }

    public void UpdateMemberSn(TeamUpdateMemberSnMsg_50_31 message)
    {
        if (Member(message.roleId) is not { } member) return;
        member.sn = message.sn;
        TellTeam();
    }

    /// <summary>After every map load: anywhere but in the wild and in the team's dungeon, the player counts as away.</summary>
    public void UpdateSn()
    {
        var mapId = MapParser.Instance.MapId;
        if (MapOf(mapId) is { type: FieldType, subtype: WildSubtype })
        {
            if (IsLeader) TeamControl.Instance.OutTeam(Back);
        }
        else if (!IsTeamDungeon(mapId)) TeamControl.Instance.OutTeam(Away);
    }

    public void UpdateTeamFollowState(bool state, byte actor)
    {
        if (state == MeVo.instance.TeamFollowState) return;
        MeVo.instance.TeamFollowState = state;
        DataUpdateWithParam(UPDATE_FOLLOW_STATE, state);
        MessageManager.Show(Word(actor == ByLeader ? state ? "TeamMode_500" : "TeamMode_700" : state ? "TeamMode_600" : "TeamMode_800"));
    }

    /// <summary>The player's surroundings, then the maps of every open activity.</summary>
    public List<TeampMap> GetTeampMapList()
    {
        List<TeampMap> list = [new() { mapName = Word("TeamMode_100"), mapId = MapParser.Instance.MapId }];
        foreach (var activity in BaseDataMgr.instance.GetDataListByType<SysDailyActivityVo>())
        {
            if (activity.map is not [var first, .. var others] || !ExperienceMode.CheckIsOpen(activity)) continue;
            if (others is [])
            {
                if (MapOf(first) is { } only) Add(activity.name, only);
                continue;
            }
            var heading = Add(activity.name);
            foreach (var mapId in activity.map)
                if (MapOf(mapId) is { } map && TeamCopyMode.Instance.IsOpendCopy(mapId)) Add(map.name, map).superMap = heading;

            TeampMap Add(string name, SysMapVo? map = null)
            {
                list.Add(new() { mapName = name, mapId = map?.unikey ?? 0, lvl = map?.lvl ?? 0, is_match = activity.is_match, is_inter = activity.is_inter });
                return list[^1];
            }
        }
        return list;
    }

    internal static SysMapVo? MapOf(uint mapId) => mapId == 0 ? null : BaseDataMgr.instance.Find<SysMapVo>(mapId);

    [At(Reconnecting.Team)]
    private void Forget()
    {
        lostTeam = MyTeamInfo?.teamId ?? lostTeam;
        OnQuit(LinkLost);
    }

    private PTeamMember? Member(ulong id) => MyTeamInfo?.list.Find(member => member.id == id);

    private void TellTeam()
    {
        DataUpdateWithParam(UPDATE_MYTEAM, MyTeamInfo);
        CrossTeamDuelMode.Instance.FollowTeam(MyTeamInfo);
    }

    private void Move(PTeamMember member, uint mapId)
    {
        member.mapId = mapId;
        if (MapOf(mapId) is not { } map) return;
        if (map.type != FieldType || map.subtype != WildSubtype && mapId != MyTeamInfo!.list[0].mapId) member.sn = Away;
    }
}
