namespace com.game.module.Team;

/// <summary>For a player without a team: the teams that are bound for a target. Who has one is shown that instead.</summary>
public sealed partial class TeamView : WindowView<TeamView>
{
    private const byte Alone = 1;

    [Child("maplist/grid")] private RowList mapList;
    [Child("teamlist/grid")] private RowList teamList;
    [Child] private Button btn_flash;
    [Child] private Button btn_create;
    [Child] private Button btn_match;

    private TargetTree targets = null!;
    private TeampMap? target;
    private uint initMapId;

    public override string url => "UI/team/TeamView.assetbundle";

    private uint selectMapID => target?.Target ?? 0;
    private static TeamControl Control => TeamControl.Instance;

    /// <param name="mapId">The target to start with; 0 for the player's surroundings.</param>
    public void OpenView(uint mapId)
    {
        if (!TeamMode.Instance.HasTeam)
        {
            initMapId = mapId;
            OpenView();
            return;
        }
        if (IsOpened) CloseView();
        TeamInfoView.Instance.OpenView();
    }

    public override void DataUpdated(object sender, int code)
    {
        if (code == TeamDungeonModel.UPDATE_MATCH_STATE) ShowMatching();
    }

    protected override void Init()
    {
        targets = new(mapList, Choose);
        btn_flash.onClick = _ => Control.GetTeamList(selectMapID);
        btn_create.onClick = _ =>
        {
            TeamInfoView.Instance.isMyCreateTeam = true;
            Control.CreateTeam(selectMapID);
        };
        btn_match.onClick = _ =>
        {
            if (TeamDungeonModel.Instance.isMatch) TeamCopyMode.Instance.CancelMatch();
            else TeamCopyMode.Instance.Match(Alone, selectMapID);
        };
    }

    /// <summary>At the opening, choosing a target asks.</summary>
    protected override void AskServer()
    {
        if (target != null) Control.GetTeamList(selectMapID);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(TeamMode.Instance, OnTeamUpdate);
        WhileOpen.Listen(TeamDungeonModel.Instance, DataUpdated);
        targets.Build();
        targets.Choose(MapParser.Instance.MapId);
        if (initMapId != 0) WhileOpen.After(0, () => targets.Choose(initMapId));
        ShowMatching();
        if (TeamMode.Instance.HasTeam) WhileOpen.After(0, () => OpenView(0)); // it was founded while the window was loading
    }

    protected override void Fill() => targets.Refresh();

    [Guide(UIGuideConst.UI_TEAM)]
    private static void OpenOnTeamTask() =>
        Instance.OpenView(BaseDataMgr.instance.Find<SysDailyActivityVo>(UIGuideConst.UI_TEAMDUNGEON)?.map.FirstOrDefault() ?? 0);

    private void Choose(TeampMap map)
    {
        target = map;
        Control.GetTeamList(selectMapID);
        btn_match.SetActive(map.is_match);
    }

    private void ShowMatching() => btn_match.label!.Text = Word(TeamDungeonModel.Instance.isMatch ? "TeamView_100" : "TeamView_200");

    private void OnTeamUpdate(object sender, int code, object? param)
    {
        if (code == TeamMode.UPDATE_MYTEAM && TeamMode.Instance.HasTeam) OpenView(0);
        if (code != TeamMode.UPDATE_TEAM_LIST || param is not TeamViewListMsg_50_15 message) return;
        teamList.Show(message.list, (row, team) =>
        {
            row.Stripe();
            row.Player(team.name, team.job, TeamRows.Level(team.lvl, "TeamView_300"));
            row.Text("num", team.memberNum);
            row.Text("num/num", $"/{team.memberSum}");
            row.OnClick(() => WhileOpen.Ask<TeamViewInfoMsg_50_16>(Module_50.write_50_16(team.id), TeamMode.Instance.OnViewTeamInfo));
            row.OnClick("btn_join", () => Control.ApplyTeam(team.id));
        });
        teamList.ScrollToStartIfNew();
    }
}
