/*
 * Shows the player's team and turns its two buttons into team requests. Opening the view
 * subscribes to TeamMode and then draws the present state itself; later updates redraw either the
 * members or the experience rate, depending on their code. UpdateMyTeam notes whether the player
 * leads, and both click handlers go by that stored flag, so a click matches the labels last drawn.
 */
namespace com.game.module.main;

/// <summary>The team in the left block. Its two buttons call and dismiss the followers for the leader; for the others they follow and step aside.</summary>
[InMain(MainPart.Team), InTemplate(MainView.Template, "left/task/panel/team")]
public sealed partial class MainTeam : BaseView<MainTeam>
{
    [Child("members")] private RowList table;
    [Child] private SceneObject none;
    [Child] private Button bg;
    [Child("expAdd")] private Label labExp;
    [Child] private Button btn_cf;
    [Child] private Button btn_rmcf;
    [Child("btn_cf/label")] private Label labCf;
    [Child("btn_rmcf/label")] private Label labRmCf;

    /// <summary>
    /// Written only while there is a team. Without one it keeps its old value, but the buttons that
    /// use it are hidden then.
    /// </summary>
    private bool meIsLeader;

    private static TeamMode Mode => TeamMode.Instance;

    protected override void Init()
    {
        bg.onClick = static _ => TeamView.Instance.OpenView(0);
        btn_cf.onClick = OnCf;
        btn_rmcf.onClick = OnRmcf;
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
        UpdateMyTeam(Mode.MyTeamInfo);
        UpdateExp(Mode.ExpAddRate);
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        // Anything that is not a PTeam becomes null here, and null draws the state without a team.
        if (code == TeamMode.UPDATE_MYTEAM) UpdateMyTeam(param as PTeam);
        else if (code == TeamMode.UPDATE_EXP_RATE) UpdateExp(Convert.ToUInt32(param));
    }

    public void UpdateExp(uint exp) => labExp.Text = $"{exp}%";

    public void UpdateMyTeam(PTeam? info)
    {
        none.SetActive(info == null);
        foreach (var part in new Component[] { table, labExp, btn_cf, btn_rmcf }) part.Object.SetActive(info != null);
        if (info == null) return;
        // With no leader the left side is null, which equals no id, so the player counts as a
        // follower.
        meIsLeader = TeamMode.LeaderOf(info)?.id == MeVo.instance.Id;
        table.Show(info.list, (row, member) =>
        {
            row.Text("name", Verbatim(member.name));
            row.Text("lvl", RoleRebornMode.GetRebornAndLv((int)member.lvl) + Word("MainTeam_700"));
            row.Text("state", StateOf(member, info));
        });
        labCf.Text = Word(meIsLeader ? "MainTeam_100" : "MainTeam_200");
        labRmCf.Text = Word(meIsLeader ? "MainTeam_600" : Mode.MeIsLeave ? "MainTeam_300" : "MainTeam_400");
    }

    public void OnCf(SceneObject? go)
    {
        if (meIsLeader)
        {
            TeamControl.Instance.CallFollow();
            return;
        }
        // Whoever has stepped aside rejoins first, and only then asks to follow. Both requests go
        // out on the one click.
        if (Mode.MeIsLeave) ComeBack();
        if (Mode.MyTeamInfo?.state == TeamMode.InDungeon) TeamCopyMode.Instance.Request49_29();
        else TeamControl.Instance.FollowLeader();
    }

    public void OnRmcf(SceneObject? go)
    {
        if (meIsLeader) TeamControl.Instance.CallOffFollow();
        else if (Mode.MeIsLeave) ComeBack();
        else
        {
            TeamControl.Instance.ExitFollow();
            TeamControl.Instance.OutTeam(TeamMode.Away);
            labRmCf.Text = Word("MainTeam_300");
        }
    }

    /// <summary>
    /// Flag and label change right after the request, without a reply being awaited, so the next
    /// click on the button steps aside again.
    /// </summary>
    private void ComeBack()
    {
        TeamControl.Instance.OutTeam(TeamMode.Back);
        Mode.MeIsLeave = false;
        labRmCf.Text = Word("MainTeam_400");
    }

    /// <summary>
    /// The first match decides: the player's own row stays blank, then a member inside a team
    /// dungeon while the team is in one, and only then does sn choose between away and present.
    /// </summary>
    internal static string StateOf(PTeamMember member, PTeam team)
    {
        if (member.id == MeVo.instance.Id) return "";
        if (team.state == TeamMode.InDungeon && TeamMode.IsTeamDungeon(member.mapId))
            return "[09C600]" + Word("MainTeam_500");
        return member.sn == TeamMode.Away ? "[FF0001]" + Word("MainTeam_400") : "[09C600]" + Word("MainTeam_300");
    }
}
