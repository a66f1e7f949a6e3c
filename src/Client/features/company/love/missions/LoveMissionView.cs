namespace com.game.module.Love;

/// <summary>Today's tasks for two. Each has a heart, of which either partner fills one half.</summary>
public sealed partial class LoveMissionView : LoveTab<LoveMissionView>
{
    [Child("list/Grid")] private RowList grid;
    [Child("xin")] private Sprite spXin;
    [Child("reward")] private Label labReward;
    [Child] private Label lab_finishNum;
    [Child] private Button btn_lovezy;
    [Child] private ProgressBar slider;
    [Child("slider/background")] private Sprite bar;
    [Child("slider/items/0")] private SceneObject prizePattern;

    private LoveMissionRewardItem[] rewardItemList = [];

    public override string url => "UI/Love/LoveMission.assetbundle";

    private static LoveMissionMode Mode => LoveMissionMode.Instance;

    protected override void Init()
    {
        Embed();
        btn_lovezy.onClick = static _ =>
        {
            if (MeVo.instance.loveId != 0) CommunityView.Instance.OpenView(MeVo.instance.loveId, false);
        };
        rewardItemList = Array.ConvertAll(Mode.GetLoveMissionReward(), MakePrize);
        prizePattern.SetActive(false);
    }

    protected override void AskServer() => LoveMissionControl.Instance.GetLoveTaskInfo();

    private LoveMissionRewardItem MakePrize(uint[] reward)
    {
        var prize = SceneObject.Copy(prizePattern, prizePattern.Parent).Add<LoveMissionRewardItem>();
        prize.Name = $"prize{reward[0]}";
        prize.SetInfo(reward);
        prize.Transform.LocalPosition = prizePattern.Transform.LocalPosition with { X = (float)reward[0] / Mode.Tasks.Count * bar.Width - bar.Width / 2 };
        return prize;
    }

    protected override void Fill()
    {
        grid.Show(Mode.Tasks, ShowTask);
        var earned = Mode.Tasks.Where(Mode.IsDone).Sum(static task => task.reward);
        var total = Mode.Tasks.Sum(static task => task.reward);
        spXin.FillAmount = (float)earned / Math.Max(1, total);
        labReward.Text = $"{earned}";
        slider.Value = (float)Mode.DoneByBoth / Math.Max(1, Mode.Tasks.Count);
        lab_finishNum.Text = Word("LoveMissionView_100") + Mode.DoneByBoth;
        foreach (var prize in rewardItemList) prize.status = Mode.StatusOf(prize.needFinishNum);
    }

    private static void ShowTask(ListRow row, SysLoveTaskVo task)
    {
        var heart = row.Get<Sprite>("xin");
        var words = row.Get<Label>("label");
        var finishers = Mode.FinishersOf(task);
        words.Text = task.desc;
        words.Color = Mode.IsDone(task) ? ColorConst.Color2_color : ColorConst.Color3_color;
        heart.FillAmount = finishers.Count / 2f;
        heart.Inverted = finishers is [var only] && only != MeVo.instance.Id;
    }
}
