namespace com.game.module.main;

/// <summary>The piece "team-pane". Its two buttons call and dismiss the followers for the leader; for the others they follow and step aside.</summary>
public sealed class TeamPane
{
    private readonly SceneObject root;
    private readonly Button btn_cf, btn_rmcf;
    private readonly string levelKey;
    private readonly Action call;
    private bool meIsLeader;

    /// <param name="levelKey">The unit of a member's level.</param>
    /// <param name="call">How the leader calls the others.</param>
    public TeamPane(SceneObject root, string levelKey, Action openWindow, Action call)
    {
        this.root = root;
        this.levelKey = levelKey;
        this.call = call;
        btn_cf = root.Get<Button>("btn_cf")!;
        btn_rmcf = root.Get<Button>("btn_rmcf")!;
        root.Get<Button>("bg")!.onClick = _ => openWindow();
        btn_cf.onClick = OnCf;
        btn_rmcf.onClick = OnRmcf;
    }

    private static TeamMode Mode => TeamMode.Instance;

    public void Show(PTeam? info)
    {
        var table = root.Get<RowList>("members")!;
        root.Find("none")!.SetActive(info == null);
        foreach (var part in new Component[] { table, btn_cf, btn_rmcf }) part.Object.SetActive(info != null);
        if (info == null) return;
        meIsLeader = TeamMode.LeaderOf(info)?.id == MeVo.instance.Id;
        table.Show(info.list, (row, member) =>
        {
            row.Text("name", Verbatim(member.name));
            row.Text("lvl", LanguageManager.WithUnit(RoleRebornMode.GetRebornAndLv((int)member.lvl), levelKey));
            row.Text("state", MainTeam.StateOf(member, info));
        });
        btn_cf.label!.Text = Word(meIsLeader ? "MainTeam_100" : "MainTeam_200");
        btn_rmcf.label!.Text = Word(meIsLeader ? "MainTeam_600" : Mode.MeIsLeave ? "MainTeam_300" : "MainTeam_400");
    }

    public void OnCf(SceneObject? go)
    {
        if (meIsLeader)
        {
            call();
            return;
        }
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
            btn_rmcf.label!.Text = Word("MainTeam_300");
        }
    }

    private void ComeBack()
    {
        TeamControl.Instance.OutTeam(TeamMode.Back);
        Mode.MeIsLeave = false;
        btn_rmcf.label!.Text = Word("MainTeam_400");
    }
}
