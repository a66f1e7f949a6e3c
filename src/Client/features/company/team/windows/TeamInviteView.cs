namespace com.game.module.Team;

/// <summary>Friends, guild mates and passers-by who are free to be invited.</summary>
public sealed partial class TeamInviteView : WindowView<TeamInviteView>
{
    public enum ToggleType { Friend, Guild, Near }

    [Child("teamlist/grid")] private RowList players;
    [Child("function/tog_friend")] private Toggle tog_friend;
    [Child("function/tog_guild")] private Toggle tog_guild;
    [Child("function/tog_near")] private Toggle tog_near;

    private TabHost tabs = null!;
    private ToggleType type;
    private List<PTeamApply> free = [];

    public override string url => "UI/team/TeamInviteView.assetbundle";

    private static TeamControl Control => TeamControl.Instance;

    public void OpenView(ToggleType type)
    {
        this.type = type;
        OpenView();
    }

    protected override void Init()
    {
        tabs = new(WhileOpen, null, new(tog_friend, new(AskForPlayers)), new(tog_guild, new(AskForPlayers)), new(tog_near, new(AskForPlayers)));
    }

    /// <summary>At the opening, the first tab asks.</summary>
    protected override void AskServer()
    {
        if (tabs.Open != null) AskForPlayers();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen<List<PTeamApply>>(TeamMode.Instance, TeamMode.UPDATE_CAN_INVITE, ShowPlayers);
        if (Enum.IsDefined(type)) tabs.Show((int)type);
    }

    protected override void Fill()
    {
        var team = TeamMode.Instance; // also while nobody is listed, or its news would not come here
        players.Show(free.FindAll(player => !team.CheckTeamMember(player.id)), static (row, player) =>
        {
            row.Player(player.name, player.job, TeamRows.Level(player.lvl, "TeamInviteView_100"));
            row.OnClick("btn_inv", () => Control.Invite((byte)ChatType.Team, player.id));
        });
    }

    private void AskForPlayers()
    {
        switch ((ToggleType)tabs.Current)
        {
            case ToggleType.Friend: Control.GetAvailInviteFriend(); break;
            case ToggleType.Guild: Control.GetAvailInviteGuild(); break;
            default: Control.GetAvailInviteNear(); break;
        }
    }

    private void ShowPlayers(List<PTeamApply> list)
    {
        free = list;
        Fill();
        players.ScrollToStartIfNew();
    }
}
