namespace com.game.module.TeamDungeon;

/// <summary>The task that a team runs together, in cycles; and whether the player is being matched alone.</summary>
public sealed partial class TeamDungeonModel : BaseMode<TeamDungeonModel>
{
    public const int UPDATE_TASK_INFO = 1, COMPLETE_TASK = 2, OVER_CYCLE_TASK = 3, UPDATE_MATCH_STATE = 4;

    /// <summary>Its id is 0 until the first one has come.</summary>
    public TeamDungeonTaskInfoMsg_49_23 taskInfo { get; private set; } = new();

    public bool isMatch { get; private set; }

    private bool AreTargetsDone => taskInfo.list.TrueForAll(static target => target.n >= target.sum);

    public bool IsFinished() => taskInfo.cycle == taskInfo.sumCycle && AreTargetsDone;

    public bool IsOverCycle() => taskInfo.cycle < taskInfo.sumCycle && AreTargetsDone;

    public void UpdateTaskInfo(TeamDungeonTaskInfoMsg_49_23 info)
    {
        taskInfo = info;
        DataUpdate(UPDATE_TASK_INFO);
    }

    public void UpdateTaskInfo(TeamDungeonUpdateTaskTrackMsg_49_25 update)
    {
        foreach (var target in update.updateList)
        {
            if (taskInfo.list.FindIndex(known => known.id == target.id) is >= 0 and var place) taskInfo.list[place] = target;
            else taskInfo.list.Add(target);
        }
        DataUpdate(UPDATE_TASK_INFO);
        if (taskInfo.taskId != 0 && IsFinished()) DataUpdate(COMPLETE_TASK);
    }

    public void UpdateMatchState(byte state)
    {
        isMatch = state == 1;
        DataUpdate(UPDATE_MATCH_STATE);
    }
}
