namespace com.game.module.Tasks;

// How tasks stand in lists: their order and their headings.
public static partial class TaskUtil
{
    private const int HeadStart = 50, WhileAccepted = 2;

    /// <summary>Buttons that a task unlocks name it as ten times its id, plus this.</summary>
    public static int GetTaskTriggerType(TaskVo? taskVo) => taskVo?.Statu == TaskStatu.StatuAccepted ? WhileAccepted : 0;

    public static int TaskListSort(TaskVo vo, TaskVo vo2) => GetTaskWeight(vo) - GetTaskWeight(vo2);

    public static List<TaskVo> Sorted(List<TaskVo> tasks) => [.. tasks.Order(Comparer<TaskVo>.Create(TaskListSort))];

    /// <summary>The lighter comes first.</summary>
    public static int GetTaskWeight(TaskVo vo) => (int)vo.order - (IsUnderWay(vo) ? HeadStart : 0);

    /// <summary>A loop or an activity that the player has begun.</summary>
    public static bool IsUnderWay(TaskVo vo) => vo.TaskId != TaskModel.SpecialTaskId && (TaskModel.Instance.dailyTaskIdList.Contains(vo.TaskId)
        ? ExperienceMode.Instance.Infos.ContainsKey(vo.TaskId)
        : vo is { IsOfALine: false, Statu: TaskStatu.StatuAccepted or TaskStatu.StatuFinished });

    /// <param name="addDesc">With what the type is good for.</param>
    public static string GetTaskTypeDesc(TaskType type, bool AddSuffix, bool addDesc)
    {
        var key = type switch
        {
            TaskType.Main => "TaskUtil_2600",
            TaskType.Week => addDesc ? "TaskUtil_2700" : "TaskUtil_4100",
            TaskType.Guild => addDesc ? "TaskUtil_2800" : "TaskUtil_4200",
            TaskType.Map => addDesc ? "TaskUtil_2900" : "TaskUtil_4300",
            TaskType.Practice => "TaskUtil_3000",
            TaskType.Exp => addDesc ? "TaskUtil_3100" : "TaskUtil_4400",
            TaskType.Reward => addDesc ? "TaskUtil_3200" : "TaskUtil_4500",
            TaskType.SilkRoad => addDesc ? "TaskUtil_3300" : "TaskUtil_4600",
            _ when TaskVo.CheckIsZhiXian(type) => addDesc ? "TaskUtil_3600" : "TaskUtil_4700",
            _ => null,
        };
        return (key == null ? "" : Word(key)) + (AddSuffix ? Word("TaskUtil_3400") : "");
    }

    public static string GetTaskTypeDesc(TaskVo vo, bool AddSuffix, bool addDesc)
    {
        if (vo is { IsOfALine: true, SysTaskVo.name: var name }) return name;
        if (vo.type == TaskType.SilkRoad || vo.taskCountInfo is not { } rounds) return GetTaskTypeDesc(vo.type, AddSuffix, addDesc);
        return vo.type == TaskType.CampTask
            ? Word("TaskUtil_4000", vo.SysTaskVo?.name)
            : $"{GetTaskTypeDesc(vo.type, AddSuffix, addDesc)}({rounds.accept}/{rounds.total})";
    }
}
