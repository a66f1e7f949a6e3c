/*
 * Holds one quest: its conditions, parsed once from the target text, its state and its talk.
 * Progress comes in two ways: update overwrites the state and the values of conditions, while
 * execute adds a game event to the conditions it matches. Both lead to FinishIfDone, which turns a
 * quest that is being done into a finished one and calls Finished. The state also decides which
 * NPC is the current one.
 */
using static com.game.module.OldTask.TaskConst;

namespace com.game.module.OldTask;

/// <summary>A quest of the older kind: who gives it, what is to be done, and what everybody says.</summary>
public sealed class Task(string taskId, int state, string? target)
{
    private readonly List<TaskCondition> vector = [.. Braced(target).Select(TaskCondition.Parse)];

    public string taskId { get; } = taskId;
    public int state { get; private set; } = state;
    public int count { get; private set; }
    public int taskType, exp, copper, prestige, manual, diam, cryle;
    public string taskName = "", tip = "", startNpc = "", endNpc = "", startTalk1 = "", startTalk2 = "", endTalk = "", rewardGoodsDesc = "", desc = "";

    /// <summary>Told when everything is done.</summary>
    public Action<Task>? Finished = TaskExecute.instance.Tell;

    // ---- progress ----------------------------------------------------------------------------------------------------

    /// <param name="c">The progress of conditions, as "1#3@2#0".</param>
    public void update(int state, int count, string? c)
    {
        this.state = state;
        this.count = count;
        // With conditions but no progress text, the new state is kept and nothing is checked.
        // Otherwise values are replaced, not added to: "1#3@2#0" sets condition 1 to 3 and
        // condition 2 to 0.
        if (vector.Count > 0 && string.IsNullOrEmpty(c)) return;
        foreach (var entry in (c ?? "").Split('@', StringSplitOptions.RemoveEmptyEntries))
            if (entry.Split('#') is [var index, var value]) getCondition(int.Parse(index))?.value = int.Parse(value);
        FinishIfDone();
    }

    public void execute(string sort, string? id, int sum, string? mapId, string? backupId, string? goodsId)
    {
        // Events count only while the quest is being done, so once it has finished, later ones
        // change nothing.
        if (state != STATE_DOING) return;
        foreach (var condition in vector) condition.match(sort, id, sum, mapId, backupId, null, goodsId);
        FinishIfDone();
    }

    /// <summary>Everything is done; what is left is to tell whoever gave the quest.</summary>
    public void taskFinishCallback()
    {
        // Set before the call, so that a listener already sees the finished state and endNpc as
        // the current NPC.
        state = STATE_FINISH;
        Finished?.Invoke(this);
    }

    public void dispose() => vector.Clear();

    public string progress() => vector is [{ count: > 0 } first, ..] ? $"{first.value}/{first.count}" : "";

    /// <summary>
    /// Takes the first unfinished one in written order; sorts 7, 8 and 10 are passed over.
    /// </summary>
    public TaskCondition? curCondition() => vector.Find(static condition => !condition.isFinish() && condition.sort is C_3 or C_4 or C_5 or C_6 or C_9);

    /// <summary>
    /// Looks for the number written in the condition, not its place in the list.
    /// </summary>
    public TaskCondition? getCondition(int index) => index <= 0 ? null : vector.Find(condition => condition.index == index);

    public IReadOnlyList<TaskCondition> conditionList() => vector;

    // ---- people ------------------------------------------------------------------------------------------------------

    public string curNpc() => state switch { STATE_FINISH => endNpc, STATE_ACCEPT or STATE_DOING or STATE_UNACCEPT => startNpc, _ => "" };

    public bool npcSayable(string? npcId) => IsCurrent(npcId) && state switch
    {
        STATE_DOING => true,
        STATE_FINISH => endTalk != "",
        _ => startTalk1 != "",
    };

    /// <summary>
    /// STATE_ACCEPT and STATE_UNACCEPT both end in the last case.
    /// </summary>
    public int npcTaskState(string? npcId) => !IsCurrent(npcId) ? NPC_TASK_NO : state switch
    {
        STATE_DOING => NPC_TASK_DOING,
        STATE_FINISH => NPC_TASK_FINISH,
        _ => NPC_TASK_ACCPET,
    };

    /// <summary>
    /// Blank talk gives null, not an empty list. Each braced part loses two characters: "{1,Hi}"
    /// becomes "Hi".
    /// </summary>
    public List<string>? acceptBeforeSay() => Lines(startTalk1);
    public List<string>? acceptAfterSay() => Lines(startTalk2);
    public List<string>? finishSay() => Lines(endTalk);

    public string rewardMoneyDesc => Amount("Task_100", copper) + Amount("Task_200", diam) + Amount("Task_300", exp);

    private static string Amount(string word, int amount) => amount > 0 ? LanguageManager.GetWord(word) + amount + "[-] " : "";

    private bool IsCurrent(string? npcId) => !string.IsNullOrEmpty(npcId) && npcId == curNpc();

    private void FinishIfDone()
    {
        // An empty list passes this test, so a quest without conditions finishes at the first
        // update or event that finds it being done.
        if (state == STATE_DOING && vector.TrueForAll(static condition => condition.isFinish())) taskFinishCallback();
    }

    /// <summary>Each line begins with a number for who says it.</summary>
    private static List<string>? Lines(string talk) => TaskExecute.valid(talk) ? [.. Braced(talk).Select(static line => line[2..])] : null;

    /// <summary>What stands in braces, one after another: "[{...},{...}]".</summary>
    private static IEnumerable<string> Braced(string? text) =>
        (text ?? "").Split('{').Skip(1).Select(static part => part[..Math.Max(0, part.LastIndexOf('}'))]);
}
