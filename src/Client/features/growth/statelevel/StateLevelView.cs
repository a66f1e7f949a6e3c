namespace com.game.module.StateLevel;

/// <summary>The hero's standing, its goals with their rewards, and the way into the next trial.</summary>
[InTemplate(StateLevelMenuView.Template, "StateLevelView")]
public sealed partial class StateLevelView : BaseView<StateLevelView>
{
    [Child] private ModelStage stage;
    [Child] private Label standing, trial, story, claimed;
    [Child] private Button btn_trial;
    [Child("goals/grid")] private RowList goals;

    private static StateLevelModel Model => StateLevelModel.Instance;
    private static uint Level => Math.Clamp(Model.stateLevelId, 1, StateGoals.Highest);

    protected override void Init() => btn_trial.onClick = static _ => MapMode.Instance.changeScene(StateGoals.TrialOf(Level), toX: 5, toY: 1.8f);

    protected override void HandleAfterOpenView() => stage.ShowHero(MeVo.instance.WeaponId, MeVo.instance.WingId);

    protected override void Fill()
    {
        var map = Level < StateGoals.Highest ? BaseDataMgr.instance.GetMapVo(StateGoals.TrialOf(Level)) : null;
        standing.Text = Word("StateLevel.Standing", Level, Word($"StateLevel.Name{Level}"));
        trial.Text = map?.name ?? Word("StateLevel.Highest");
        story.Text = map?.desc ?? Word("StateLevel.NoMoreTrials");
        btn_trial.SetActive(map != null);
        claimed.Object.SetActive(map != null && !Model.isAwardAllGet());
        goals.Show(Model.typeInfoList.Where(static entry => Enum.IsDefined((StateGoals.Goal)entry.type)), static (ClaimRow row, PLevelType entry) =>
        {
            var goal = (StateGoals.Goal)entry.type;
            var target = StateGoals.Target(goal, Level);
            row.Text("title", Word($"StateLevel.{goal}", target));
            row.Progress(entry.value, target);
            row.Get<ItemContainer>("reward").Show(StateGoals.Reward(goal, Level));
            row.Show(ClaimRow.StateOf(entry.value >= target, entry.state != 0), () => StateLevelControl.Instance.requestGetReward(entry.type));
        });
    }
}
