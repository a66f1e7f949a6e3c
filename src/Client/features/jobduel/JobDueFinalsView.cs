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

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, (_, _, _) => ShowDoor());

    protected override void Init() => btn_start.onClick = static _ => JobDuelControl.Instance.IntoMyVs();

    protected override void HandleAfterOpenView()
    {
        ShowDoor();
        var (me, other) = (MeVo.instance, Mode.MyVsData!);
        Introduce(sides[0], me.Level, me.Name, $"{me.FightPoint}", me.serverId).ShowHero();
        Introduce(sides[1], other.lvl, other.name, StringUtils.formatFight(other.fightPoint), other.serverId).ShowRole(other.job, other.weapon, other.fashion, other.wing);
    }

    private void ShowDoor() => btn_start.isEnabled = Mode.MyVsData?.state == JobDuelMode.CalledIn;

    private static ModelStage Introduce(SceneObject side, int level, string? name, string power, uint server)
    {
        side.Get<Label>("lab_title")!.Text = $"{RoleRebornMode.GetRebornAndLv(level)} {Verbatim(name)}";
        side.Get<Label>("lab_fight")!.Text = power;
        side.Get<Label>("lab_winNum")!.Text = $"S{server}";
        return side.Get<ModelStage>("modelContianer")!;
    }
}
