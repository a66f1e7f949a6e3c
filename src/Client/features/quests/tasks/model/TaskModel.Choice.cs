namespace com.game.module.Tasks;

// What the tracker lists, and what the hero takes up next by itself.
public sealed partial class TaskModel
{
    private const int MostEntries = 15, LeftToChooseFrom = 75, Loop = 1;

    /// <summary>The two daily entries that share a row, as they were last listed.</summary>
    public TaskVo? GoldVo { get; private set; }
    public TaskVo? ExpVo { get; private set; }

    /// <summary>The faction's tasks count on its own maps, and nothing else does there.</summary>
    public List<TaskVo> FilterTask(List<TaskVo> tasks) => tasks.FindAll(static task => task.type == TaskType.CampTask == MapParser.Instance.IsCampWarMap);

    /// <summary>All that is in progress, one offered loop unless another is under way, and the rest as far as there is room.</summary>
    public List<TaskVo> GetTaskNavigatorList()
    {
        var all = FilterTask([.. GetDoingTaskListAndMain(), .. GetCanTakeReallyTaskList()]);
        if (MapParser.Instance.IsCampWarMap) return all;
        all.AddRange(dailyTaskIdList.Where(IsDailyLeft).Select(DailyEntry));
        if (MeVo.instance.Level >= ShowSpecialTaskLv) all.Add(TaskVoFactory.CreateSpecialTask());
        all = TaskUtil.Sorted(all);

        var begun = all.FindAll(TaskUtil.IsUnderWay);
        var offer = all.Where(static task => IsLoop(task) && task.IsOffered).Take(begun.Exists(IsLoop) ? 0 : 1);
        List<TaskVo> listed = [.. all.Take(1).Union(begun).Union(offer)];
        return [.. listed, .. all.Skip(begun.Count).Where(task => !listed.Contains(task) && !IsLoop(task)).Take(MostEntries - listed.Count)];
    }

    public TaskVo? FindTaskByTypeAndLevel(TaskType type, int roleLv, List<TaskVo> list) =>
        list.Find(task => task.type == type && MayBeChosen(task, roleLv) && task.CanTake);

    public TaskVo? FindTaskByLevelButType(TaskType type, int roleLv, List<TaskVo> list) => list.Find(task => task.type != type && MayBeChosen(task, roleLv));

    /// <summary>Goes on with the main line, or with what the player did last. A hero who has stood idle also tries anything else.</summary>
    public void AutoFindTask(bool fromAi)
    {
        if (!SystemSettingMode.Instance.sysAutoTaskAI || MapMode.IsChangingScene || !isAutoTask) return;
        if (MapParser.Instance is { IsWildMap: false, IsCityMap: false, IsCampWarMap: false }) return;
        var list = TaskUtil.Sorted(GetTaskNavigatorList());
        if (list.Count == 0) return;

        var level = MeVo.instance.Level;
        var (isLed, wasOnMainLine) = (level < AutoTaskLevel, curTaskType == TaskType.Main);
        var task = FindTaskByTypeAndLevel(isLed ? TaskType.Main : curTaskType, level, list);
        if (isLed && !wasOnMainLine) task ??= FindTaskByTypeAndLevel(curTaskType, level, list);

        if (task != null)
        {
            if (!wasOnMainLine || !task.IsOffered) TaskUtil.GoOn(task);
        }
        else if (isLed && level >= LeftToChooseFrom) TaskNavigator.Instance.ShowGuide(true);
        else if (!isLed && !wasOnMainLine) return;
        else if (fromAi) TaskUtil.GoOn(FindTaskByLevelButType(TaskType.Main, level, list));
        else AppMap.HeroAi?.ResetAutoTaskTime(0);
    }

    /// <summary>An NPC has had a word with the player. For a task that leads here, the hero does not come again by himself.</summary>
    public void LeaveToPlayer(SysNpcVo? npc)
    {
        foreach (var task in TaskList.Values)
            if (npc != null && (task.TargetNpcId == npc.unikey || TaskUtil.MiddleNpc(task) == npc.unikey)) task.IsLeftToPlayer = true;
    }

    private static bool MayBeChosen(TaskVo task, int level) =>
        task is { SysTaskVo: not null, type: not (TaskType.ZhiXian or TaskType.ZhiXian1 or TaskType.ZhiXian4) } && task.OwnLevel <= level;

    private static bool IsLoop(TaskVo task) => task.SysDailyTask?.type == Loop;

    private static bool IsDailyLeft(uint id) =>
        !ExperienceMode.CheckIsOver(id) && MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel((int)id)
        && (id != ExperienceInSiteId || LevelingPlaceMode.Instance.Levelmsg is { time: not 0 });

    private TaskVo DailyEntry(uint id)
    {
        var entry = TaskVoFactory.CreateDailyEntry(id);
        if (id == ExpId) ExpVo = entry;
        if (id == GoldId) GoldVo = entry;
        return entry;
    }
}
