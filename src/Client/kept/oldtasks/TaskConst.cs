/*
 * Names the numbers and texts that quests and their conditions are compared with, and turns states
 * and types into words by computing a language key from the number.
 */
namespace com.game.module.OldTask;

/// <summary>What the older quests are called, and how they stand.</summary>
public static class TaskConst
{
    public const string ZERO = "0";
    public const int
        MAIN_TASK = 1,
        SUB_TASK = 2,
        DAY_TASK = 3,
        FOR_TASK = 4,
        NEW_TAKS = 5;
    /// <summary>
    /// Range checks and key arithmetic rely on these running from 0 to 3 without a gap.
    /// </summary>
    public const int STATE_ACCEPT = 0, STATE_DOING = 1, STATE_FINISH = 2, STATE_UNACCEPT = 3;
    public const int NPC_TASK_NO = 0, NPC_TASK_ACCPET = 1, NPC_TASK_DOING = 2, NPC_TASK_FINISH = 3;
    public const string
        C_3 = "3",
        C_4 = "4",
        C_5 = "5",
        C_6 = "6",
        C_7 = "7",
        C_8 = "8",
        C_9 = "9",
        C_10 = "10";
    public const int ID_SILK_ROAD = 800000, PROTECT_TASK_NPCID = 999999;

    /// <summary>
    /// States 0, 1 and 2 give keys 200, 300 and 400; state 3 wraps to 100.
    /// </summary>
    public static string getTaskState(int state) => state is >= STATE_ACCEPT and <= STATE_UNACCEPT
        ? LanguageManager.GetWord($"TaskConst_{(state == STATE_UNACCEPT ? 1 : state + 2)}00") : "";

    public static string getTaskType(int type) => type is >= MAIN_TASK and <= FOR_TASK ? LanguageManager.GetWord($"TaskConst_{type + 4}00") : "";

    public static string getNpcTaskState(int state) => LanguageManager.GetWord($"TaskConst_{(state is >= 1 and <= 3 ? state + 9 : 9)}00");
}
