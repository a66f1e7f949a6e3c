namespace com.game.module.TeamDungeon;

/// <summary>The task's tab of the side panel: what is to be done, and what adds to its experience. When all is done it leads out of the map.</summary>
public sealed partial class TeamTaskNavigator : Singleton<TeamTaskNavigator>
{
    private const int ShortText = 36, SecondsToLeave = 15;
    private const uint Collecting = 2;

    private readonly Lifetime listening = new();
    private SceneObject? gameObject;

    private static TeamCopyMode Mode => TeamCopyMode.Instance;

    /// <summary>Which of the day's tasks this is.</summary>
    private static uint TaskNumber => (Mode.teamDungeonTaskCount?.n ?? 0) + 1;

    public void Init(SceneObject obj)
    {
        gameObject = obj;
        obj.Get<Button>("ckb_danxuan_gou")!.onClick = OnStateClick;
    }

    public void OpenView()
    {
        ShowQuitFlag();
        RegisterEvent();
        SetAllTask(false);
    }

    /// <summary>The team's tab is shown in its place.</summary>
    public void SetActive(bool isActive)
    {
        gameObject?.SetActive(isActive);
        MainTeamDungeon.Existing?.gameObject?.SetActive(!isActive);
    }

    public void RegisterEvent()
    {
        listening.Listen(TeamDungeonModel.Instance, () => SetAllTask(false), TeamDungeonModel.UPDATE_TASK_INFO);
        listening.Listen(TeamDungeonModel.Instance, Complete, TeamDungeonModel.COMPLETE_TASK);
        listening.Listen(Mode, ShowQuitFlag, TeamCopyMode.UPDATE_TeamDungeonQuitFlag);
        listening.Listen<uint>(TeamMode.Instance, TeamMode.UPDATE_EXP_RATE, UpdateExp);
        listening.Listen(VIPModel.Instance, ShowVip, VIPModel.UPDATE_VIP_INFO);
    }

    public void RemoveEvent() => listening.End();

    public override void Clear()
    {
        RemoveEvent();
        base.Clear();
    }

    public void OnStateClick(SceneObject? go) => Mode.RequestTeamDungeonQuitFlag();

    public void OnClickTask(SceneObject go) => OnClickTask((TaskType)int.Parse(go.Parent!.Name));

    public void OnClickTask(TaskType type)
    {
        StatisLog.SendNewbieStep(StatisLog.S_10060);
        TaskUtil.DoTask(TaskModel.Instance.GetTaskVoByType(type));
    }

    public void showZhiXianTime(Label? label, TaskVo? taskVo, bool isStop) => TaskNavigator.Instance.showZhiXianTime(label, taskVo, isStop);

    public void SetAllTask(bool resetScrollView)
    {
        if (!gameObject.Exists) return;
        UpdateExp(TeamMode.Instance.ExpAddRate);
        UpdateTaskText(TeamDungeonModel.Instance.taskInfo, gameObject.Find("ScrollView/Grid/0")!);
        if (resetScrollView) gameObject.Get<ScrollView>("ScrollView")?.ResetPosition();
    }

    public void UpdateExp(uint rate)
    {
        Write("teamExpAdd", $"{rate}%");
        ShowVip();
    }

    public static string GetTaskDescribe(TeamDungeonTaskInfoMsg_49_23 task)
    {
        var tables = BaseDataMgr.instance;
        if (tables.Find<SysTeamTaskVo>(task.taskId) is not { } row) return "";
        var collected = row.type == Collecting ? tables.Find<SysKillerCollectionVo>(task.taskId) : null;
        return $"{row.describe}\n" + string.Concat(task.list.Select(target => $"\n{NameOf(target.id)}([9cff00]{target.n}[-]/[f51d00]{target.sum}[-])"));

        string? NameOf(uint id) =>
            id == 0 && collected != null ? Word("TeamTaskNavigator_100", collected.goods_name) : tables.Find<SysMonsterVo>(id)?.name ?? tables.Find<SysItemVo>(id)?.name;
    }

    public void ApplyQuitCopy() => CopyMode.Instance.ApplyQuitCopy();

    /// <summary>The ground grows with the text, and what stands below it makes room.</summary>
    private void UpdateTaskText(TeamDungeonTaskInfoMsg_49_23 task, SceneObject row)
    {
        var aDay = BaseDataMgr.instance.GetDataById<SysDailyTaskVo>(UIGuideConst.UI_TEAMDUNGEON)?.number;
        row.Get<Label>("tips/tips")!.Text = $"{Word("TeamTaskNavigator_200")}({TaskNumber}/{aDay})";
        var tips = row.Get<Label>("tips")!;
        tips.Text = GetTaskDescribe(task);
        var printed = (int)tips.PrintedSize.Y;
        var (height, tickY) = printed > ShortText ? (printed + 125, -131.76f - (printed - ShortText)) : (139, -108.76f);
        gameObject!.Get<Sprite>("bg")!.Height = height;
        Lower("teamExpAdd", tickY + 48);
        Lower("vipExpAdd", tickY + 28);
        Lower("ckb_danxuan_gou", tickY);

        void Lower(string path, float y)
        {
            var part = gameObject.Find(path)!.Transform;
            part.LocalPosition = part.LocalPosition with { Y = y };
        }
    }

    private void Complete() =>
        Lifetimes.Map.Ask(new(Word(TeamMode.Instance.IsLeader && !ConfirmMgr.Instance.isDowtTime ? "TeamTaskNavigator_300" : "TeamTaskNavigator_400", TaskNumber))
        {
            Buttons = ConfirmView.AlertTypeEnum.Ok, Yes = ApplyQuitCopy, Seconds = SecondsToLeave, Late = ApplyQuitCopy,
        });

    private void ShowQuitFlag()
    {
        if (gameObject.Exists) gameObject.Find("ckb_danxuan_gou/checkmark")!.SetActive(Mode.TeamDungeonQuitFlag);
    }

    private void ShowVip() => Write("vipExpAdd", ExpCopyBattleView.VipBonus);

    private void Write(string path, string text)
    {
        if (gameObject.Exists) gameObject.Get<Label>(path)!.Text = text;
    }
}
