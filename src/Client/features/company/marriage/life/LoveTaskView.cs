namespace com.game.module.marry;

/// <summary>The couple's tasks of the day, and what the chosen one brings.</summary>
[InTemplate(MarryLifeView.Template, "right/task")]
public sealed partial class LoveTaskView : SimpleView
{
    [Child("left/Scroll View/Grid")] private RowList grid;
    [Child("left/btn_up")] private Button btn_send;
    [Child("right/name")] private Label chosen;
    [Child("right/jingLi")] private RewardStrip jiangli;
    [Child("right/btn_go")] private Button btn_go;

    private static List<SysLoveTaskVo> Tasks => LoveMissionMode.Instance.Tasks;

    public void UpdateInfo()
    {
        btn_send.isEnabled = !MeVo.instance.IsSingleDog;
        grid.Show(Tasks, ShowTask);
        Select(Math.Max(grid.Selected, 0));
    }

    protected override void Init()
    {
        btn_send.onClick = static _ => FriendView.Instance.OpenView();
        btn_go.onClick = static _ => PersonalZoneView.Instance.OpenView();
    }

    protected override void AskServer() => LoveMissionControl.Instance.GetLoveTaskInfo();

    protected override void Fill() => UpdateInfo();

    private void ShowTask(ListRow row, SysLoveTaskVo task)
    {
        var isDone = LoveMissionMode.Instance.FinishersOf(task).Contains(MeVo.instance.Id);
        row.Text("name", task.desc);
        row.Icon("bg", task.unikey % 2 == 1 ? "L_suk1" : "L_suk");
        row.Show("over", isDone);
        row.Text("progress", isDone ? "" : Word("LoveTaskView_100"));
        row.OnClick(() => Select(row.Index));
    }

    private void Select(int index)
    {
        if (Tasks.ElementAtOrDefault(index) is not { } task) return;
        grid.Selected = index;
        chosen.Text = task.desc;
        jiangli.Show(task.goods_reward);
        btn_go.SetActive(LoveMissionMode.IsAtHome(task) && !MeVo.instance.IsSingleDog);
    }
}
