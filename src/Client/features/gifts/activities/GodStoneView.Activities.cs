namespace com.game.module.Activities;

// The activities that feed the stone, each with a reward for finishing it.
public sealed partial class GodStoneView
{
    private const float ClaimPause = 1;
    private const int Apart = 100;
    private static readonly ButtonEffect.Look Glow = new(EffectId.UI_MAINVIEW_TASK, Name: "30076", Width: 1.41f);

    [Child("right/scrollView/grid")] private RowList activities;
    [Child] private SceneObject guide;

    private double buttonTime = double.MinValue;

    private static bool IsLocked(SysDailyActivityVo vo) => MeVo.instance.Level < vo.level;

    private static bool IsFinished(SysDailyActivityVo vo) => !IsLocked(vo) && ExperienceMode.CheckIsOver((uint)vo.id);

    private static bool CanClaim(SysDailyActivityVo vo) => IsFinished(vo) && Mode.ProgressOf(vo)!.isReward == 0;

    /// <summary>Rewards that wait stand first, those that were taken last.</summary>
    private static int Check(SysDailyActivityVo vo) => vo.order + (CanClaim(vo) ? -Apart : IsFinished(vo) ? Apart : 0);

    private void UpdateActivities()
    {
        var feeding = Mode.GetActList().FindAll(static vo => vo.each != 0);
        activities.Show(feeding.OrderBy(static vo => IsLocked(vo) ? int.MaxValue : Check(vo)), FillActivity);
        guide.SetActive(feeding.Exists(static vo => !IsLocked(vo) && !IsFinished(vo)));
    }

    private void FillActivity(ListRow row, SysDailyActivityVo vo)
    {
        var (color, points) = IsFinished(vo) ? ("[09C600]", vo.max) : ("[9d7354]", IsLocked(vo) ? 0 : Mode.ProgressOf(vo)?.value ?? 0);
        row.Text("name", vo.name);
        row.Text("num", $"{color}{points}/{vo.max}");
        row.Text("reward", vo.max_reward is [_, var count, ..] ? color + count : "");
        row.Show("reward/uiReward", vo.max_reward is [_, ..]);
        if (vo.max_reward is [var icon, ..]) row.Get<Sprite>("reward/uiReward").SetItemIcon(icon);
        row.Show("weikaiqi", IsLocked(vo));
        row.Object.GetOrAdd<ButtonEffect>().Set(CanClaim(vo), Glow);
        row.Show("selected", CanClaim(vo));
        row.OnClick(IsLocked(vo) ? null : CanClaim(vo) ? () => Claim(vo) : () => Mode.OpenExperieItem(vo.id));
    }

    private void Claim(SysDailyActivityVo vo)
    {
        if (Clock.Time <= buttonTime + ClaimPause) return;
        buttonTime = Clock.Time;
        ExperienceControl.Instance.Send_53_6((uint)vo.id);
    }
}
