namespace com.game.module.TeamDungeon;

/// <summary>The team's tab of the side panel. The leader can call in those who are still outside.</summary>
[InTemplate(BattleView.Template, "BattleView/teamTask/teamTask/panel/team")]
public sealed partial class MainTeamDungeon : BaseView<MainTeamDungeon>
{
    [Child("members")] private RowList table;
    [Child] private SceneObject none;
    [Child("teamExpAdd")] private Label labTeamExp;
    [Child] private Button bg, btn_cf;

    public override bool IsCloseCantrol => false;

    private static TeamMode Mode => TeamMode.Instance;

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code == TeamMode.UPDATE_MYTEAM) UpdateMyTeam(param as PTeam);
        else if (code == TeamMode.UPDATE_EXP_RATE) UpdateExp(Convert.ToUInt32(param));
    }

    public void UpdateExp(uint rate) => labTeamExp.Text = $"{rate}%";

    public void UpdateMyTeam(PTeam? team)
    {
        none.SetActive(team == null);
        table.Object.SetActive(team != null);
        labTeamExp.Object.SetActive(team != null);
        btn_cf.SetActive(team != null && TeamMode.LeaderOf(team)?.id == MeVo.instance.Id);
        if (team == null) return;
        table.Show(team.list, (row, member) =>
        {
            row.Text("name", Verbatim(member.name));
            row.Text("lvl", LanguageManager.WithUnit(RoleRebornMode.GetRebornAndLv((int)member.lvl), "MainTeamDungeon_500"));
            row.Text("state", MainTeam.StateOf(member, team));
        });
    }

    protected override void Init()
    {
        bg.onClick = static _ => TeamView.Instance.OpenView(0);
        btn_cf.onClick = static _ => TeamCopyMode.Instance.CallIntoCopy();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
        UpdateMyTeam(Mode.MyTeamInfo);
        UpdateExp(Mode.ExpAddRate);
    }
}
