namespace com.game.module.Tasks;

/// <summary>The player's tasks, one of each type.</summary>
public sealed partial class TaskModel : BaseMode<TaskModel>
{
    public const int CardsInADraw = 3;
    public const uint TaskOfTheMatchmaker = 100055;
    public const byte MatchmakersGift = 6;
    public const int
        EventMainTaskStatuUpdate = 6,
        EventMainTaskAutoGuide = 7,
        UpdateAllTask = 10,
        UpdateAddTask = 11,
        UpdateTaskProgress = 12,
        UpdateGiveUp = 13,
        UpdateTaskStarInfo = 14,
        updateTaskTimes = 16,
        UpdateTChapter = 99;

    /// <summary>Entries of the tracker that are no tasks; each is also the guide id of its activity.</summary>
    public const uint
        SpecialTaskId = UIGuideConst.UI_GODSTONE,
        ExpId = UIGuideConst.UI_DAILY_DUNGEON_EXP,
        GoldId = UIGuideConst.UI_DAILY_DUNGEON_GOLD,
        ExperienceInSiteId = UIGuideConst.UI_LEVELINGPLACE,
        SnacksId = UIGuideConst.UI_TEAMDUNGEON;

    public const uint FirstMainTaskId = 100001, EndOfTheLine = 110000, SilkRoadTaskId = 800000;
    public const int ShowSpecialTaskLv = 69, showMainViewGuideTaskLv = 15, AutoTaskLevel = 82, TASK_MAX_STAR = 5;

    /// <summary>The gate of a task type is this plus the type.</summary>
    public const int TypeGates = UIGuideConst.UI_TaskTypeBase;

    private const int LastLoopKey = 99;

    public readonly Dictionary<TaskType, TaskVo> TaskList = [];

    /// <summary>The type that was last accepted or handed in.</summary>
    public TaskType curTaskType = TaskType.Main;

    public readonly List<PTaskCount> TaskLoopInfo = [];

    /// <summary>To be accepted once the reward of the last round has been shown.</summary>
    public readonly List<uint> nextTaskIds = [];

    /// <summary>The chapters whose companion has been claimed.</summary>
    public List<uint> taskChapters = [];

    /// <summary>The gifts of announced features that have not been claimed.</summary>
    public readonly List<byte> rewardsId = [];

    public bool isAutoTask = true;

    /// <summary>The tracker shows a round of the experience loop.</summary>
    public bool HaveExeTask;

    /// <summary>The tracker's main row.</summary>
    public TaskVo? MainTask;

    public List<SysDailyTaskVo> dailyTaskList =>
        field ??= BaseDataMgr.instance.GetDataListByType<SysDailyTaskVo>().FindAll(static row => row.unikey > LastLoopKey);

    public List<SysTaskOrderVo> taskOrderList => field ??= BaseDataMgr.instance.GetDataListByType<SysTaskOrderVo>();

    public uint NextMainTaskId { get; set; }
    public ConvoyTaskVo? m_CurrConvoyTaskVo { get; set; }
    public int GoldTimes { get; set; }
    public int ExpTimes { get; set; }

    public TaskVo? CurrentMainTaskVo => GetTaskVoByType(TaskType.Main);

    /// <summary>How far the player has come along the main line; 0 while that is not known.</summary>
    public uint MainTaskId => CurrentMainTaskVo?.TaskId ?? 0;

    public List<uint> dailyTaskIdList => field ??= dailyTaskList.ConvertAll(static row => row.unikey);
    public int taskGuildCount => AcceptsOf(TaskType.Guild);

    /// <summary>The dungeon that the main task is played in, or 0.</summary>
    public uint TaskCopyMapId => CurrentMainTaskVo?.SysTaskVo?.ins_req is [var map, ..] ? map : TaskUtil.TraceOf(CurrentMainTaskVo) switch
    {
        { Kind: TaskAction.FB } dungeon => dungeon[2],
        { Kind: TaskAction.FBT or TaskAction.MapEnter } entry => entry.Map,
        _ => 0,
    };

    public static SysDailyTaskVo? DailyRow(uint key) => BaseDataMgr.instance.Find<SysDailyTaskVo>(key);

    public TaskVo? GetTaskVoByType(TaskType type) => TaskList.GetValueOrDefault(type);

    public TaskVo? GetTaskVoById(uint taskId) => TaskList.Values.FirstOrDefault(task => task.TaskId == taskId);

    public void RemoveTask(uint taskId)
    {
        if (GetTaskVoById(taskId) is { } task) RemoveTaskByType(task.type);
    }

    public void RemoveTaskByType(TaskType type) => TaskList.Remove(type);

    public int GetTaskTypeOpenLv(TaskType type) =>
        type == TaskType.Main ? 0 : OpenLevelLimitManager.GetOpenLevel(type == TaskType.SilkRoad ? UIGuideConst.UI_SILK_ROAD : TypeGates + (int)type);

    /// <summary>The rounds of a loop that have been taken on so far.</summary>
    public int AcceptsOf(TaskType type) => TaskLoopInfo.Find(count => count.type == (int)type)?.accept ?? 0;

    public string? GetNpcTrace(List<PTaskNpc> npcs) => npcs is [var npc, ..] ? $"{TaskAction.TzNpc}.{npc.mapId}.{npc.id}.{npc.x}.{npc.y}" : null;

    public uint GetCurrentPlanId(List<PTaskTrack> track) => (uint)track.TakeWhile(static step => step.n == step.sum).Count();

    /// <summary>A task wants this trap gathered.</summary>
    public bool IsCollection(int id)
    {
        foreach (var task in TaskList.Values)
            if (IsCollection(task, id) || IsCollection(MainTask, id)) return true;
        return false;
    }

    public bool IsCollectionMonster(int id) => TaskList.Values.Any(task => IsCollectionMonster(task, id));

    public bool IsCollection(TaskVo? task, int id) => Gathers(task, TaskSubType.t, id);

    public bool IsCollectionMonster(TaskVo? task, int id) => Gathers(task, TaskSubType.tmon, id);

    public List<TaskVo> GetDoingTaskList() => Those(static task => !task.IsOffered);

    public List<TaskVo> GetDoingTaskListAndMain() => Those(static task => task.IsMain || !task.IsOffered);

    public List<TaskVo> GetDoingTaskTZNPC() => Those(static task => task is { SubType: TaskSubType.tznpc, Statu: TaskStatu.StatuAccepted });

    public List<TaskVo> GetCanTakeTaskList() => Those(static task => task is { IsMain: false, IsOffered: true });

    public List<TaskVo> GetCanTakeReallyTaskList() => Those(static task => task is { IsMain: false, IsOffered: true, CanTake: true });

    public List<TaskVo> GetTaskSilkRoad() => Those(static task => task.type == TaskType.SilkRoad);

    public bool HasCanTakeTask() => GetCanTakeReallyTaskList().Count > 0;

    /// <summary>Has the main screen lead on with the main task; with the check, only for a newcomer.</summary>
    public void AutoGuideMainTask(bool checkLv)
    {
        if (!checkLv || MeVo.instance.Level <= showMainViewGuideTaskLv) DataUpdate(EventMainTaskAutoGuide);
    }

    private static bool Gathers(TaskVo? task, TaskSubType kind, int id) =>
        task is { Statu: TaskStatu.StatuAccepted, CanCommit: false } && task.SubType == kind && task.ItemId == id;

    private List<TaskVo> Those(Func<TaskVo, bool> keep) => [.. TaskList.Values.Where(keep).OrderBy(task => GetTaskTypeOpenLv(task.type))];
}
