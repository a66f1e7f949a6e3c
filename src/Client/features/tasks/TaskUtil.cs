namespace com.game.module.Tasks;

/// <summary>Does what a task asks for.</summary>
[Unbuilt]
public static partial class TaskUtil
{
    public static void DoTask(TaskVo? task) { }

    /// <summary>The main task is to escort somebody.</summary>
    public static bool IsProtectTask() => false;
}
