namespace com.game.module.Team;

/// <summary>One team, the player's own or another, with what its leader, a member or an outsider may do.</summary>
public sealed partial class TeamInfoView : WindowView<TeamInfoView>
{
    private const int TeamTaskGuide = 4002, FieldType = 4, MusterSubtype = 4;
    private const byte AsTeam = 2;

    [Child] private Grid left;
    [Child] private Label target;
    [Child] private Label lvl;
    [Child] private Label exp;
    [Child] private Button btn_match;
    [Child] private Button btn_into;
    [Child] private Button btn_join;
    [Child] private Button btn_change;
    [Child("left/btn_cf")] private Button btn_cf;
    [Child("left/btn_rmcf")] private Button btn_rmcf;
    [Child("left/btn_Inv")] private Button btn_Inv;
    [Child("left/btn_Inv2")] private Button btn_Inv2;
    [Child("left/btn_list")] private Button btn_list;
    [Child("left/btn_list/tips")] private SceneObject applyTips;
    [Child] private SceneObject social;
    [Child] private Toggle auto;

    public bool isMyCreateTeam;
    private PTeam teamInfo = new();
    private uint expAdd;
    private bool isMyTeam;

    public override string url => "UI/team/TeamInfoView.assetbundle";

    private static TeamMode Mode => TeamMode.Instance;
    private static TeamControl Control => TeamControl.Instance;
    private bool meIsLeader => TeamMode.LeaderOf(teamInfo)?.id == MeVo.instance.Id;

    public override void OpenView()
    {
        if (Mode.MyTeamInfo is { } mine) OpenView(mine, Mode.ExpAddRate, true);
        else TeamView.Instance.OpenView(0);
    }

    public void OpenView(PTeam teamInfo, uint expAdd, bool isMyTeam)
    {
        this.teamInfo = teamInfo;
        this.expAdd = expAdd;
        this.isMyTeam = isMyTeam;
        base.OpenView();
    }

    public void UpdateAuto()
    {
        if (!isInited) return;
        auto.Object.SetActive(Mode.IsLeader);
        if (Mode.IsLeader) auto.Value = Mode.MyTeamInfo!.autoJoin;
    }

    protected override void Init()
    {
        TeamMemberSocialView.Instance.HostIn(social);
        btn_match.onClick = _ => Match();
        btn_into.onClick = _ => Enter();
        btn_join.onClick = _ => Control.ApplyTeam(teamInfo.teamId);
        btn_change.onClick = static _ => TeamSetView.Instance.OpenView();
        btn_list.onClick = static _ => TeamAppliedListView.Instance.OpenView();
        btn_Inv.onClick = static _ => TeamInviteView.Instance.OpenView(TeamInviteView.ToggleType.Friend);
        btn_Inv2.onClick = static _ => Control.Invite((byte)ChatType.World, 0);
        btn_cf.onClick = _ => (meIsLeader ? (Action)Control.CallFollow : Control.FollowLeader)();
        btn_rmcf.onClick = _ => (meIsLeader ? (Action)Control.CallOffFollow : Control.ExitFollow)();
        auto.onClick = _ => Control.SetAutoJoin(auto.Value);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, OnTeamUpdate);
        WhileOpen.Every(1, ShowApplyTips, first: 0);
        UpdateMyTeam(teamInfo);
        exp.Text = $"{expAdd}%";
        if (isMyCreateTeam && MapParser.Instance.MapVo is { type: FieldType, subtype: MusterSubtype })
            TeamInviteView.Instance.OpenView(TeamInviteView.ToggleType.Near);
    }

    protected override void HandleBeforeCloseView()
    {
        isMyCreateTeam = false;
        TeamMemberSocialView.Existing?.CloseView();
    }

    private void ShowApplyTips() => applyTips.SetActive(Mode.IsShowApplyTips);

    private void OnTeamUpdate(object sender, int code, object? param)
    {
        isMyTeam |= param is PTeam mine && mine.teamId == teamInfo.teamId; // the player has joined it
        if (!isMyTeam) return;
        if (code == TeamMode.UPDATE_EXP_RATE) exp.Text = $"{param}%";
        if (code != TeamMode.UPDATE_MYTEAM) return;
        if (param is PTeam team) UpdateMyTeam(team);
        else
        {
            CloseView();
            TeamView.Instance.OpenView(0);
        }
    }

    private void UpdateMyTeam(PTeam team)
    {
        teamInfo = team;
        target.Text = TeamMode.MapOf(team.mapId != 0 ? team.mapId : TeamMode.LeaderOf(team)?.mapId ?? 0)?.name ?? "";
        if (team.mapId == TeamCopyMode.TeamTaskMap && !LocalVarManager.GetBool(LocalVarConst.GUIDE_SNACKS))
        {
            LocalVarManager.SetBool(LocalVarConst.GUIDE_SNACKS, true);
            Timers.After(0.01f, static () => GuideScriptManager.Instance.BeginScript(TeamTaskGuide));
        }
        lvl.Text = team is { minLvl: 0, maxLvl: 0 } ? Word("TeamInfoView_200")
            : Word("TeamInfoView_300", RoleRebornMode.GetRebornAndLv((int)team.minLvl), RoleRebornMode.GetRebornAndLv((int)team.maxLvl));
        UpdateButton();
        UpdateAuto();
        UpdateTeamList();
    }

    private void UpdateButton()
    {
        var tagMap = teamInfo.mapId == 0 ? null : Mode.GetTeampMapList().Find(map => map.mapId == teamInfo.mapId);
        btn_match.SetActive(meIsLeader && tagMap is { is_match: true });
        btn_into.SetActive(isMyTeam && tagMap is { is_inter: true });
        btn_join.SetActive(!isMyTeam);
        foreach (var button in (Button[])[btn_change, btn_list, btn_Inv2]) button.SetActive(meIsLeader);
        foreach (var button in (Button[])[btn_Inv, btn_cf, btn_rmcf]) button.SetActive(isMyTeam);
        btn_match.label!.Text = Word(teamInfo.state == TeamMode.Matching ? "TeamInfoView_600" : "TeamInfoView_700");
        btn_into.label!.Text = Word(meIsLeader ? "TeamInfoView_800" : "TeamInfoView_900");
        btn_cf.label!.Text = Word(meIsLeader ? "TeamInfoView_400" : "TeamInfoView_500");
        left.Reposition();
    }

    private void Match()
    {
        if (teamInfo.state == TeamMode.Matching) TeamCopyMode.Instance.CancelMatch();
        else TeamCopyMode.Instance.Match(AsTeam, teamInfo.mapId);
    }

    private void Enter()
    {
        if (meIsLeader) MapMode.LeaveFor(LeadIn); else Control.TeamUrge();
    }

    private void LeadIn()
    {
        if (teamInfo.mapId == TeamCopyMode.TeamTaskMap) TeamDungeonControl.Instance.SendAcceptTask();
        else Control.IntoMap(teamInfo.mapId);
    }
}
