namespace com.game.module.main;

/// <summary>The team in the left block.</summary>
[InMain(MainPart.Team), InTemplate(MainView.Template, "left/task/panel/team")]
public sealed partial class MainTeam : BaseView<MainTeam>
{
    [Child("expAdd")] private Label labExp;

    private TeamPane pane = null!;

    private static TeamMode Mode => TeamMode.Instance;

    protected override void Init() =>
        pane = new(gameObject!, "MainTeam_700", static () => TeamView.Instance.OpenView(0), static () => TeamControl.Instance.CallFollow());

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
        UpdateMyTeam(Mode.MyTeamInfo);
        UpdateExp(Mode.ExpAddRate);
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code == TeamMode.UPDATE_MYTEAM) UpdateMyTeam(param as PTeam);
        else if (code == TeamMode.UPDATE_EXP_RATE) UpdateExp(Convert.ToUInt32(param));
    }

    public void UpdateExp(uint exp) => labExp.Text = $"{exp}%";

    public void UpdateMyTeam(PTeam? info)
    {
        labExp.Object.SetActive(info != null);
        pane.Show(info);
    }

    public void OnCf(SceneObject? go) => pane.OnCf(go);

    public void OnRmcf(SceneObject? go) => pane.OnRmcf(go);

    internal static string StateOf(PTeamMember member, PTeam team)
    {
        if (member.id == MeVo.instance.Id) return "";
        if (team.state == TeamMode.InDungeon && TeamMode.IsTeamDungeon(member.mapId))
            return "[09C600]" + Word("MainTeam_500");
        return member.sn == TeamMode.Away ? "[FF0001]" + Word("MainTeam_400") : "[09C600]" + Word("MainTeam_300");
    }
}
