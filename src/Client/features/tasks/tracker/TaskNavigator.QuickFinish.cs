/*
 * Finishes rounds of a loop task at once, for brooms or diamonds. OnQuicklyFinishClick offers one
 * round or all of them, and its two buttons lead to OnOnceClick and OnAllClick.
 */
namespace com.game.module.Tasks;

// The broom on a row of a loop. Here brooms are spent without a further question; diamonds are not.
public sealed partial class TaskNavigator
{
    public void OnQuicklyFinishClick(TaskVo taskVo) => ConfirmMgr.Instance.ShowCommonAlert(
        Word("TaskNavigator_1700", new QuickFinish(taskVo).RoundsLeft, QuickFinish.DiamondsARound), ConfirmCommands.MAIN_QUICK_FINISH,
        () => OnOnceClick((byte)taskVo.type), Word("TaskNavigator_1900"), () => OnAllClick(taskVo), Word("TaskNavigator_2000"));

    public void OnOnceClick(byte type)
    {
        // One broom covers the one round, so a held broom skips the question about diamonds.
        if (Brooms.Held > 0) Finish();
        else ConfirmMgr.Instance.ShowOkCancelAlert2(Word("TaskNavigator_1600", QuickFinish.DiamondsARound), ConfirmCommands.TaskQuickFinishUseDiam, Finish);

        void Finish() => Tasks.RequsetFinishTaskQuickly(type, QuickFinish.Once);
    }

    public void OnAllClick(TaskVo selectTask)
    {
        var finish = new QuickFinish(selectTask);
        // Brooms must cover all the rounds to be spent at once; if they fall short, the player is
        // asked to pay first.
        if (finish.BroomsSuffice) finish.Send(QuickFinish.All);
        else finish.AskToPayForAll();
    }
}
