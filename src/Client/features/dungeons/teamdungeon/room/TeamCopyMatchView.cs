namespace com.game.module.TeamDungeon;

/// <summary>The room where three gather before they are matched.</summary>
public sealed partial class TeamCopyMatchView : WindowView<TeamCopyMatchView>
{
    private const int Places = 3, MostDots = 3;

    /// <summary>The guild's list of those who may be invited.</summary>
    internal const byte GuildList = 2;

    [Child("head/btn_close")] private Button btnClose;
    [Child("btn_inviteworld")] private Button btnInviteWorld;
    [Child("btn_fight")] private Button btnFight;
    [Child("btn_quit")] private Button btnQuit;
    [Child] private Button btn_liaotian;
    [Child("btn_liaotian/hhhd")] private SceneObject hhhd_chat;
    [Child("maphead/mapname")] private Label labMapName;
    [Child("main/team{0}", Places, From = 1)] private Button[] teams;
    [Child] private SceneObject matching;
    [Child("matching/time")] private Label matchTime;
    [Child("matching/btn_cel")] private Button btnCancel;

    /// <summary>Whose figure stands in each place; 0 where it is empty.</summary>
    private readonly byte[] shownJobs = new byte[Places];

    public override string url => "UI/TeamCopy/TeamCopyMatchView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static TeamCopyMode Mode => TeamCopyMode.Instance;

    /// <summary>The figures stay hidden while the chat (1), another player's sheet (2) or the flowers (3) lie before the room.</summary>
    /// <param name="unCheckPanel">The one of them that is closing.</param>
    public void ShowModel(bool visible, byte unCheckPanel)
    {
        if (!IsOpened || !isInited) return;
        IView?[] others = [ChatView.Existing, OtherInfoView.Existing, FlowerView.Existing];
        var isCovered = others.Where((_, index) => index + 1 != unCheckPanel)
            .Any(other => other is { IsOpened: true, gameObject: { } root } && root.Transform.Position.Z > transform!.Position.Z);
        foreach (var place in teams) place.Object.Get<ModelStage>("stage")!.Stand.SetActive(visible && !isCovered);
    }

    protected override void Init()
    {
        btnClose.onClick = btnQuit.onClick = _ => WhileOpen.Ask(Word("TeamCopyMatchView_200"), Leave);
        btnFight.onClick = static _ => Mode.Match(TeamCopyMode.MATCH_TYPE_MULTI, Mode.TeamInfo.mapId);
        btnInviteWorld.onClick = static _ =>
        {
            if (Mode.CheckCanInvite(0)) Mode.TeamInvite(TeamCopyMode.CHANNEL_WORLD, 0);
        };
        btn_liaotian.onClick = static _ => ChatView.Instance.OpenTeamChatView();
        btnCancel.onClick = _ =>
        {
            if (Mode.IsLeader) Mode.CancelMatch(); else Mode.QuitTeam();
            ShowMatchView(false);
        };
        InitMenus();
    }

    protected override void AskServer() => Mode.RequestCanInvite(Mode.TeamInfo.mapId);

    protected override void HandleAfterOpenView()
    {
        UpdateTeamList();
        LeaveUsedUpDungeon();
        GuildMode.Instance.ClearMemberList(GuildList);
        WhileOpen.Listen(Mode, LeaveUsedUpDungeon, TeamCopyMode.UPDATE_TEAMCOPY_INFO);
        WhileOpen.Listen(Mode, UpdateTeamList, TeamCopyMode.UPDATE_TEAM_INFO, TeamCopyMode.UPDATE_CHANGECOPY);
        WhileOpen.Listen(Mode, CloseView, TeamCopyMode.UPDATE_QUIT_TEAM);
        WhileOpen.Listen(Mode, () => ShowMatchView(false), TeamCopyMode.UPDATE_MATCH_CANCEL);
        WhileOpen.Listen(Mode, () => { if (Mode.TeamInfo.list.Count < Places) ShowMatchView(true); }, TeamCopyMode.UPDATE_MATCH_MULTI);
        WhileOpen.Every(1, ShowChatDot, first: 0);
    }

    protected override void Fill() => btnChangeCopy.SetActive(dungeonList.Count > 1);

    protected override void HandleBeforeCloseView() => ChatView.Existing?.CloseView();

    private void UpdateTeamList()
    {
        labMapName.Text = TeamMode.MapOf(Mode.TeamInfo.mapId)?.name ?? "";
        btnFight.SetActive(Mode.IsLeader);
        btnQuit.SetActive(!Mode.IsLeader);
        for (var index = 0; index < Places; index++) UpdateTeammate(index);
    }

    private void UpdateTeammate(int index)
    {
        var (place, member) = (teams[index].Object, Mode.TeamInfo.list.ElementAtOrDefault(index));
        place.Find("has")!.SetActive(member != null);
        place.Find("btn_invite")!.SetActive(member == null);
        place.Get<BoxCollider>()!.Enabled = member != null;
        ShowFigure(index, member?.job ?? 0);
        if (member == null) return;
        place.Find("has/leader")!.SetActive(member.pos == TeamMode.Leader);
        place.Get<Label>("has/name")!.Text = Verbatim(member.name);
        var kick = place.Get<Button>("has/btn_kick")!;
        kick.SetActive(Mode.IsLeader && member.pos != TeamMode.Leader);
        kick.onClick = _ => Mode.KickOther(member.id);
        teams[index].onClick = _ => OpenMenu(member.id, place);
    }

    private void ShowFigure(int index, byte job)
    {
        if (shownJobs[index] == job) return;
        shownJobs[index] = job;
        var stage = teams[index].Object.Get<ModelStage>("stage")!;
        teams[index].Get<DragToRotate>()!.Target = stage.Stand.Transform;
        if (job == 0) stage.Clear(); else stage.ShowRole(job);
    }

    private void ShowMatchView(bool value)
    {
        matching.SetActive(value);
        ShowModel(!value, 0);
        btnCancel.label!.Text = Word(Mode.IsLeader ? "TeamCopyMatchView_400" : "TeamCopyMatchView_500");
        if (value) WhileOpen.Every(0.5f, ShowDots, first: 0); else WhileOpen.Stop(ShowDots);
    }

    private void ShowDots() => matchTime.Text = Word("TeamCopyMatchView_300") + new string('.', (int)Clock.Time % (MostDots + 1));

    private void ShowChatDot() => hhhd_chat.SetActive(ChatMode.Instance.TeamTip);

    private void Leave()
    {
        Mode.QuitTeam();
        CloseView();
    }
}
