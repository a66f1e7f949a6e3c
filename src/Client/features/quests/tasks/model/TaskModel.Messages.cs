using com.world.bases.consts;

namespace com.game.module.Tasks;

// The whole list builds the table anew; every other message patches it.
public sealed partial class TaskModel
{
    /// <summary>In the whole list, the state of an escort of the week whose ward has been found.</summary>
    private const byte WardFound = 3;

    private const int LessonsUntilUsedToThem = 3;

    public void UpdateTaskInfo(TaskInfoMsg_6_1 message)
    {
        NextMainTaskId = message.nextId == 0 ? EndOfTheLine : message.nextId;
        List<TaskVo> dungeonsLeft =
            [.. TaskList.Values.Where(static task => task.IsLeftToPlayer && TaskUtil.TraceOf(task).Kind is TaskAction.MapEnter or TaskAction.FBT)];
        TaskList.Clear();
        ConvoyTaskVo? ward = null;
        foreach (var doing in message.taskDoing) ward = WardOf(Hold(TaskVoFactory.CreateTaskVo(doing)), doing.state is TaskVoFactory.Ready or WardFound) ?? ward;
        foreach (var before in dungeonsLeft) GetTaskVoById(before.TaskId)?.IsLeftToPlayer = true; // a lost link is no reason to go back in
        Escort(ward);
        if (CurrentMainTaskVo == null)
        {
            if (BaseDataMgr.instance.GetSysTaskVo(NextMainTaskId) is not { } next) return;
            if (next.type == (int)TaskType.Main) Offer(NextMainTaskId);
        }
        foreach (var id in message.visible) OfferIfFree(id);
        if (!SilkRoadMode.Instance.IsCD) OfferIfFree(SilkRoadTaskId);
        DataUpdate(UpdateAllTask);
        DataUpdate(EventMainTaskStatuUpdate);
    }

    /// <summary>The player's caravan has left, or the next one may be loaded. At the sign-in this is known only after the whole list.</summary>
    public void FollowCaravan()
    {
        var held = GetTaskVoByType(TaskType.SilkRoad);
        if (SilkRoadMode.Instance.IsCD && held is { IsOffered: true }) RemoveTaskByType(TaskType.SilkRoad);
        else if (!SilkRoadMode.Instance.IsCD && held == null) Offer(SilkRoadTaskId);
        else return;
        DataUpdate(UpdateAllTask);
    }

    public void UpdateTaskInfo(TaskAcceptMsg_6_2 message)
    {
        if (GetTaskVoById(message.taskId) is { } task)
        {
            curTaskType = task.type;
            task.Statu = TaskStatu.StatuAccepted;
            task.CanCommit = message.state == TaskVoFactory.Ready;
        }
        else task = Hold(TaskVoFactory.CreateTaskVo(message.taskId, message.state));
        task.star = message.star;
        task.npcTrace = GetNpcTrace(message.npcInfo);
        task.RemainTime = message.remainTime;
        CreatConvoy(task);
        DataUpdate(UpdateAddTask);
        if (task.IsMain) DataUpdate(EventMainTaskStatuUpdate);
    }

    public void UpdataTaskInfo(TaskGiveUpMsg_6_3 message)
    {
        RemoveTask(message.taskId);
        if (m_CurrConvoyTaskVo?.TaskID == message.taskId) Escort(null);
        if (GetTaskVoByType(TypeOf(message.taskId)) is { } other) AccetpTask(other.TaskId, other.TargetNpcId);
        DataUpdate(UpdateGiveUp);
    }

    public void UpdateTaskInfo(TaskCommitMsg_6_4 message)
    {
        if (GetTaskVoById(message.taskId) is not { } task) return;
        RemoveTaskByType(curTaskType = task.type);
        if (m_CurrConvoyTaskVo?.TaskID == task.TaskId) Escort(null);
        if (task.IsMain) Offer(message.nextId = message.nextId == 0 ? EndOfTheLine : message.nextId);
        else
        {
            task.RemainTime = 0;
            nextTaskIds.AddRange(message.visible.Where(id => TypeOf(id) == task.type).Take(1));
        }
        DataUpdate(UpdateAllTask);
    }

    public void UpdateTaskTrack(TaskTrackInfoMsg_6_5 message)
    {
        if (GetTaskVoById(message.taskId) is not { } task) return;
        task.CanCommit = message.state == TaskVoFactory.Ready;
        task.Track(message.track);
        task.Statu = task is { CanCommit: true, IsMain: false } ? TaskStatu.StatuFinished : TaskStatu.StatuAccepted;
        if (task.CanCommit) task.NpcTalkNum = task.RemainTime = 0;
        DataUpdateWithParam(UpdateTaskProgress, task);
        if (!task.IsMain) return;
        if (task.CanCommit) AutoGuideMainTask(checkLv: true);
        ChapterMode.Instance.UpdateTips();
    }

    public void UpdateCanTakeList(TaskVisibleMsg_6_6 message)
    {
        foreach (var id in message.visible)
        {
            if (GetTaskVoById(id) is { } task) task.Statu = TaskStatu.StatuUnAccept;
            else Offer(id);
        }
        DataUpdate(UpdateAllTask);
    }

    /// <summary>If the next round has been offered already, it is taken on after the reward.</summary>
    public void OnQuicklyFinishTask(TaskFinishMsg_6_8 message)
    {
        var type = (TaskType)message.taskType;
        if (GetTaskVoByType(type) is { IsOffered: true } next) nextTaskIds.Add(next.TaskId);
        else RemoveTaskByType(type);
        if (m_CurrConvoyTaskVo is { } ward && TypeOf(ward.TaskID) == type) Escort(null);
        DataUpdate(UpdateAllTask);
    }

    public void UpdateTaskLoopInfo(List<PTaskCount> counts)
    {
        foreach (var count in counts)
        {
            TaskLoopInfo.RemoveAll(held => held.type == count.type);
            TaskLoopInfo.Add(count);
            if (count is { type: (int)TaskType.Exp, accept: LessonsUntilUsedToThem }) LocalVarManager.SetBool(LocalVarConst.FIRST_EXP_TASK, true);
        }
        DataUpdate(UpdateAllTask);
    }

    public void UpdateTaskStar(TaskRefreshStarMsg_6_24 message)
    {
        GetTaskVoById(message.taskId)?.star = message.star;
        DataUpdate(UpdateTaskStarInfo);
    }

    public void UpdateTaskTimes(TaskFreeRefreshTimesMsg_6_25 message)
    {
        foreach (var (type, task) in TaskList)
            if (message.times.Find(pair => pair.key == (uint)type) is { } free) task.times = (int)free.val;
        ExpTimes = GetTaskVoByType(TaskType.Exp)?.times ?? ExpTimes;
        GoldTimes = GetTaskVoByType(TaskType.Reward)?.times ?? GoldTimes;
        DataUpdate(updateTaskTimes);
    }

    public void UpdateTaskChapter(List<uint> claimed)
    {
        taskChapters = claimed;
        DataUpdateWithParam(UpdateTChapter, taskChapters);
        ChapterMode.Instance.UpdateTips();
    }

    public void UpdateTaskChapter(uint id)
    {
        if (!taskChapters.Contains(id)) UpdateTaskChapter([.. taskChapters, id]);
    }

    public void UpdateAwardsId(List<byte> ids) => rewardsId.AddRange(ids);

    /// <summary>Puts the ward of an escort task beside the player; that of the week's escort has to be found first.</summary>
    public void CreatConvoy(TaskVo? task)
    {
        if (WardOf(task, task?.Statu == TaskStatu.StatuFinished) is { } ward) Escort(ward);
    }

    private static ConvoyTaskVo? WardOf(TaskVo? task, bool isFound)
    {
        if (task is not { SubType: TaskSubType.convoy, SysTaskVo: { } row } || task.type == TaskType.Week && !isFound) return null;
        var ward = new ConvoyTaskVo { TaskID = (uint)row.taskId, Type = DisplayType.CONVOY_TASK };
        ward.Name = ward.SysTaskConveyVo?.name;
        return ward;
    }

    private void Escort(ConvoyTaskVo? ward)
    {
        m_CurrConvoyTaskVo = ward;
        AppMap.Instance.me?.CreateConvoyMode(ward);
    }

    private static TaskType TypeOf(uint taskId) => (TaskType)(BaseDataMgr.instance.GetSysTaskVo(taskId)?.type ?? 0);

    private void Offer(uint taskId) => Hold(TaskVoFactory.CreateTaskVoUnAccepted(taskId));

    private void OfferIfFree(uint taskId)
    {
        if (!TaskList.ContainsKey(TypeOf(taskId))) Offer(taskId);
    }

    private TaskVo Hold(TaskVo task)
    {
        if (task.SysTaskVo == null) Log.Warning($"task {task.TaskId} has no row and is left out");
        else TaskList[task.type] = task;
        return task;
    }
}
