namespace com.game.module.Tasks;

// The broom on a row of a loop. Here brooms are spent without a further question; diamonds are not.
public sealed partial class TaskNavigator
{
    public void OnQuicklyFinishClick(TaskVo taskVo) => Lifetimes.Map.Ask(new(Word("TaskNavigator_1700", new QuickFinish(taskVo).RoundsLeft, QuickFinish.DiamondsARound))
    {
        Yes = () => OnOnceClick((byte)taskVo.type), YesWord = Word("TaskNavigator_1900"), Other = () => OnAllClick(taskVo), NoWord = Word("TaskNavigator_2000"),
    }).While(new QuickFinish(taskVo).IsThisRound());

    public void OnOnceClick(byte type)
    {
        if (Brooms.Held > 0)
        {
            Finish();
            return;
        }
        var question = Lifetimes.Map.Ask(Word("TaskNavigator_1600", QuickFinish.DiamondsARound), Finish, tick: ConfirmCommands.TaskQuickFinishUseDiam);
        if (Tasks.GetTaskVoByType((TaskType)type) is { } task) question.While(new QuickFinish(task).IsThisRound());

        void Finish() => Tasks.RequsetFinishTaskQuickly(type, QuickFinish.Once);
    }

    public void OnAllClick(TaskVo selectTask)
    {
        var finish = new QuickFinish(selectTask);
        if (finish.BroomsSuffice) finish.Send(QuickFinish.All);
        else finish.AskToPayForAll();
    }
}
