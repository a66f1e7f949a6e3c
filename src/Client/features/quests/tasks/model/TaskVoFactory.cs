namespace com.game.module.Tasks;

public static class TaskVoFactory
{
    /// <summary>The server's state of a task that may be handed in.</summary>
    public const byte Ready = 1;

    public static TaskVo CreateTaskVo(uint TaskId, byte state)
    {
        var task = new TaskVo { TaskId = TaskId, CanCommit = state == Ready };
        task.order = OrderOf((uint)task.type);
        task.Statu = task.CanCommit && !task.IsMain ? TaskStatu.StatuFinished : TaskStatu.StatuAccepted;
        return task;
    }

    public static TaskVo CreateTaskVo(PTaskDoing data)
    {
        var task = CreateTaskVo(data.taskId, data.state);
        if (data.track.Count == 0) return task;
        task.Track(data.track);
        task.npcTrace = TaskModel.Instance.GetNpcTrace(data.npcInfo);
        task.RemainTime = data.remainTime;
        task.star = data.star;
        return task;
    }

    public static TaskVo CreateTaskVoUnAccepted(uint TaskId)
    {
        var task = CreateTaskVo(TaskId, 0);
        task.Statu = TaskStatu.StatuUnAccept;
        return task;
    }

    public static TaskVo CreateSpecialTask() =>
        new() { TaskId = TaskModel.SpecialTaskId, Statu = TaskStatu.StatuAccepted, order = OrderOf(TaskModel.SpecialTaskId) };

    public static TaskVo CreateDailyEntry(uint id) => new() { TaskId = id, order = OrderOf(id) };

    /// <summary>What the table does not place comes last.</summary>
    private static uint OrderOf(uint id) => TaskModel.Instance.taskOrderList.Find(row => row.id == id)?.order ?? ushort.MaxValue;
}
