namespace com.game.module.Tasks;

public sealed partial class TaskModel
{
    [At(RoleEntered.Tasks, AskAgain.Tasks)]
    public void GetTaskInfo() => Send(Module_6.write_6_1());

    public void AccetpTask(uint taskId, uint npcId) => SendOnce(Module_6.write_6_2(taskId, npcId));

    public void AccpetNext()
    {
        foreach (var id in nextTaskIds) AccetpTask(id, 0);
        nextTaskIds.Clear();
    }

    public void GiveUpTask(uint taskId) => Send(Module_6.write_6_3(taskId));

    public void CommitTask(uint taskId, uint npcId)
    {
        SendOnce(Module_6.write_6_4(taskId, npcId));
        TaskSteps.Run(taskId, HandIn.Sent);
    }

    /// <param name="type">One of <see cref="QuickFinish.Once"/> and <see cref="QuickFinish.All"/>.</param>
    public void RequsetFinishTaskQuickly(byte taskType, byte type) => SendOnce(Module_6.write_6_8(taskType, type));

    public void RequestNPCtalk(uint taskId, uint npcId) => Send(Module_6.write_6_10(taskId, npcId));

    /// <param name="n">How many cards are open with this one.</param>
    public void RequestGetDrawAward(byte type, byte n) => SendOnce(Module_6.write_6_21(type, n));

    public void SendUpdateStar(uint taskId) => SendOnce(Module_6.write_6_24(taskId));

    public void PlayAction(uint taskId) => Send(Module_6.write_6_26(taskId, 0));

    public void GetTaskChapter(uint id) => Send(Module_6.write_6_29(id));

    [At(FirstEntry.TaskAwards)]
    public void GetAwardList()
    {
        rewardsId.Clear();
        Send(Module_6.write_6_30());
    }

    public void GetAward(byte id) => Send(Module_6.write_6_31(id));

    [At(MapLoaded.TaskDungeon)]
    private void NameTaskDungeon() => MapControl.Instance.CurTaskCopyMapId = TaskCopyMapId;
}
