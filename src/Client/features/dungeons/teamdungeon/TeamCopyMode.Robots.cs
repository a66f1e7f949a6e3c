namespace com.game.module.TeamDungeon;

// Robots fill the empty places. The client plays them, so it also tells the server what each has dealt, and when the dungeon is lost.
public sealed partial class TeamCopyMode
{
    private const int RobotsForRecords = 2, DrawsForAName = 20;
    private const byte Failed = 0, WomensCalling = 2;

    private readonly Dictionary<ulong, BaseDisplay> dicRobotDisplay = [];

    /// <summary>What is reported: it keeps the members that it was first filled with.</summary>
    private readonly List<PMemberDamage> list = [];

    /// <summary>Nameless robots keep their names for as long as the team stays the same.</summary>
    private readonly List<string> lastNames = [];
    private PTeam? namedFor;

    private readonly List<PTeamMember> robotMembers = [];

    /// <summary>The map that the robots have gone into; none while they wait for it.</summary>
    private uint? robotsMap;

    /// <summary>Their ids are their places in this list, from 0.</summary>
    public List<PlayerVo> ListTeammate { get; } = [];

    /// <summary>By name, who has fallen.</summary>
    public Dictionary<string, bool> dicRobotDeathState { get; } = [];

    /// <summary>The robots' and the player's own.</summary>
    public List<CacheDamageVo> ListDamages { get; } = [];

    public bool IsTeammateRobot => ListTeammate.Count > 0;

    private bool FightsWithRobots => (IsTeamCopyMap || IsXiaoLingShi) && IsTeammateRobot;

    public void UpdateRobot(List<PRobot> robots)
    {
        DismissRobots();
        var team = TeamMode.Instance.MyTeamInfo;
        if (team == null || team != namedFor) lastNames.Clear();
        namedFor = team;
        string[] known = [.. lastNames];
        foreach (var (index, robot) in robots.Index())
        {
            robot.userid = (ulong)index;
            var mate = VoUtils.ToPlayerVo(robot)!;
            if (string.IsNullOrEmpty(mate.Name)) mate.Name = known.ElementAtOrDefault(index) ?? DrawName(robot.job);
            ListTeammate.Add(mate);
            if (team?.list.Exists(member => member.id == mate.Id) == false) robotMembers.Add(GetTeamMember(mate));
        }
        team?.list.AddRange(robotMembers);
        DataUpdateWithParam(UPDATE_TEAM_INFO, team);
    }

    public PTeamMember GetTeamMember(PlayerVo pr) => new() { id = pr.Id, name = pr.Name ?? "", lvl = (ushort)pr.Level, mapId = TeamTaskMap };

    /// <summary>A robot's model is there.</summary>
    public void SetDamageVo(ulong id, BaseDisplay display)
    {
        dicRobotDisplay[id] = display;
        if (dicRobotDisplay.Count < RobotsForRecords) return;
        ListDamages.Clear();
        foreach (var (robotId, robot) in dicRobotDisplay)
            if (robot.Vo is PlayerVo mate) ListDamages.Add(mate.CacheDamageVo ??= new() { Id = robotId, Name = mate.Name ?? "" });
        var own = DamageInfoView.DamageVos[0];
        own.Id = MeVo.instance.Id;
        own.Name = MeVo.instance.Name ?? "";
        ListDamages.Add(own);
    }

    public void SendDamageList()
    {
        if (!FightsWithRobots) return;
        if (list.Count == 0) list.AddRange(ListDamages.Select(static record => new PMemberDamage { id = record.Id, name = record.Name }));
        foreach (var member in list)
            if (ListDamages.Find(record => record.Id == member.id) is { } dealt) member.damage = (ulong)Math.Clamp(dealt.DamageReal, 0, uint.MaxValue);
        Send(Module_49.write_49_21(list));
    }

    public void PlayerDeath(BaseDisplay baseDisplay)
    {
        dicRobotDeathState[baseDisplay.Vo?.Name ?? ""] = true;
        SendDeath();
    }

    /// <summary>Robots do not go on without the player.</summary>
    public void SendDeath()
    {
        if (FightsWithRobots && AppMap.Instance.me?.Controller?.ACTControler?.State == ActionState.DEATH) robotCopyFail();
    }

    public void robotCopyFail() => Send(Module_49.write_49_20(Failed));

    /// <summary>Robots are announced before their map, and stay behind when it is left.</summary>
    [At(MapChanged.TeamDungeon)]
    private void FollowMap()
    {
        damageList = [];
        if (IsTeammateRobot && (robotsMap ??= MeVo.instance.mapId) != MeVo.instance.mapId) DismissRobots();
    }

    private void DismissRobots()
    {
        if (namedFor?.list.RemoveAll(robotMembers.Contains) > 0) TeamMode.Instance.DataUpdateWithParam(TeamMode.UPDATE_MYTEAM, TeamMode.Instance.MyTeamInfo);
        robotMembers.Clear();
        dicRobotDeathState.Clear();
        ListTeammate.Clear();
        dicRobotDisplay.Clear();
        ListDamages.Clear();
        list.Clear();
        robotsMap = null;
    }

    private string DrawName(byte job)
    {
        var sex = job == WomensCalling ? GameConst.SEX_WUMAN : GameConst.SEX_MAN;
        var drawn = Enumerable.Range(0, DrawsForAName).Select(_ => RoleRandomNameMode.Instance.getRandomName(sex, 0));
        lastNames.Add(drawn.FirstOrDefault(name => name != "" && !lastNames.Contains(name)) ?? Word("TeamCopy.Helper", lastNames.Count + 1));
        return lastNames[^1];
    }
}
