namespace com.game.module.JobDuel;

/// <summary>The player and the next opponent of the finals, side by side.</summary>
[Guide(UIGuideConst.UI_JOBDUEL_FINALS)]
public sealed partial class JobDueFinalsView : WindowView<JobDueFinalsView>
{
    [Child] private Button btn_start;
    [Child("grid/{0}", 2)] private SceneObject[] sides;

    public override string url => "UI/JobDuel/JobDueFinalsView.assetbundle";
    public override int panelID => UIGuideConst.UI_JOBDUEL_FINALS;

    private static JobDuelMode Mode => JobDuelMode.Instance;

    public override void OpenView()
    {
        if (Mode.MyVsData != null) base.OpenView();
    }

    protected override void Init() => btn_start.onClick = static _ => JobDuelControl.Instance.IntoMyVs();

    protected override void HandleAfterOpenView()
    {
        var other = Mode.MyVsData!;
        StageOf(sides[0]).ShowHero();
        StageOf(sides[1]).ShowRole(other.job, other.weapon, other.fashion, other.wing);
    }

    protected override void Fill()
    {
        var me = MeVo.instance;
        btn_start.isEnabled = Mode.MyVsData?.state == JobDuelMode.CalledIn;
        Introduce(sides[0], me.Level, me.Name, $"{me.FightPoint}", me.serverId);
        if (Mode.MyVsData is { } other) Introduce(sides[1], other.lvl, other.name, StringUtils.formatFight(other.fightPoint), other.serverId);
    }

    private static ModelStage StageOf(SceneObject side) => side.Get<ModelStage>("modelContianer")!;

    private static void Introduce(SceneObject side, int level, string? name, string power, uint server)
    {
        side.Get<Label>("lab_title")!.Text = $"{RoleRebornMode.GetRebornAndLv(level)} {Verbatim(name)}";
        side.Get<Label>("lab_fight")!.Text = power;
        side.Get<Label>("lab_winNum")!.Text = $"S{server}";
    }
}
