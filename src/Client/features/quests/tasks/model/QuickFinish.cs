namespace com.game.module.Tasks;

/// <summary>Having rounds of a loop done for one: each takes a broom, or diamonds when there is none.</summary>
public readonly record struct QuickFinish(TaskVo Task)
{
    public const byte Once = 1, All = 2;

    public static uint DiamondsARound => BaseDataMgr.instance.GetSysPriceVos(PriceConst.TASK_GOLD_AND_EXP_UPDATE_PRICE_ID)?.diam is [var price, ..] ? price : 0;

    /// <summary>With the one that is under way.</summary>
    public int RoundsLeft => Task.taskCountInfo is { } count ? count.total - count.accept + 1 : 1;

    public bool BroomsSuffice => RoundsLeft <= Brooms.Held;
    public string LoopName => TaskUtil.GetTaskTypeDesc(Task.type, AddSuffix: true, addDesc: false);

    public void Send(byte howMany) => TaskModel.Instance.RequsetFinishTaskQuickly((byte)Task.type, howMany);

    /// <summary>Asks whether diamonds shall pay for the rounds that the brooms do not cover.</summary>
    public void AskToPayForAll()
    {
        var finish = this;
        var question = Word("TaskView_1000", DiamondsARound * (RoundsLeft - Brooms.Held), LoopName);
        Lifetimes.Map.Ask(question, () => finish.Send(All), tick: "TaskQuickFinishAllUseDiam").While(IsThisRound());
    }

    /// <summary>For a question about it: who finishes the round by hand meanwhile does not pay for the next one.</summary>
    public Func<bool> IsThisRound()
    {
        var type = Task.type;
        var id = Task.TaskId;
        var left = RoundsLeft;
        return () => TaskModel.Instance.GetTaskVoByType(type) is { } now && now.TaskId == id && new QuickFinish(now).RoundsLeft == left;
    }
}
