using static com.game.module.OldTask.TaskConst;

namespace com.game.module.OldTask;

/// <summary>An item that a quest gives.</summary>
public sealed record TaskGoodsVo(string goodsId, int goodsSum, string carser);

/// <summary>All quests of the older kind. Events of the game are reported here.</summary>
public sealed class TaskExecute
{
    private readonly OrderedDictionary<string, Task> taskList = [];
    private Action<Task>? callback;

    public static TaskExecute instance { get; } = new();

    public IEnumerable<Task> allTask => taskList.Values;

    /// <summary>A quest that is known already stays as it is. What has been counted so far comes with its first update.</summary>
    public Task? add(string? taskId, int state, int count, string? target)
    {
        if (!valid(taskId) || !IsState(state)) return null;
        if (!taskList.TryGetValue(taskId!, out var task))
            taskList[taskId!] = task = new(taskId!, state, target) { Finished = Tell };
        return task;
    }

    public Task? get(string taskId) => taskList.GetValueOrDefault(taskId);

    public void remove(string taskId) => taskList.Remove(taskId);

    public void update(string taskId, int state, int count, string? c)
    {
        if (IsState(state)) get(taskId)?.update(state, count, c);
    }

    public void execute(string sort, string? id, int sum, string? mapId, string? backupId, string? goodsId)
    {
        foreach (var task in taskList.Values.ToArray()) task.execute(sort, id, sum, mapId, backupId, goodsId);
    }

    public string getCurNpc(string taskId) => get(taskId)?.curNpc() ?? "";

    public string getStartNpc(string taskId) => get(taskId)?.startNpc ?? "";

    /// <summary>What an NPC has for the player: a new quest before a finished one before one that is on its way.</summary>
    public int npcTaskState(string npcId)
    {
        var states = allTask.Select(task => task.npcTaskState(npcId)).ToHashSet();
        return ((int[])[NPC_TASK_ACCPET, NPC_TASK_FINISH, NPC_TASK_DOING]).FirstOrDefault(states.Contains);
    }

    public List<Task> npcTask(string npcId) => [.. allTask.Where(task => task.npcSayable(npcId))];

    public Task? getMainTask() => allTask.FirstOrDefault(static task => task.taskType == MAIN_TASK);

    public void addTaskFinishCallback(Action<Task>? callback) => this.callback = callback;

    internal void Tell(Task done) => callback?.Invoke(done);

    public static bool valid(string? text) => !string.IsNullOrWhiteSpace(text);

    private static bool IsState(int state) => state is >= STATE_ACCEPT and <= STATE_UNACCEPT;
}
