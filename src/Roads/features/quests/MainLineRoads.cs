namespace Lanternvale.Roads;

/// <summary>
/// The whole main line, by a player who clicks the tracker, answers whoever speaks, wears what is given and does nothing else: nothing is
/// bought, strengthened or raised. If this one gets through without falling, anybody does.
/// </summary>
public sealed class MainLineRoads : TaskRoad
{
    private const float LongestTask = 600, Patience = 2;

    public void A_new_hero_follows_the_tracker_to_the_end()
    {
        AsBeginner();
        Expect(() => Tasks.MainTaskId, TaskModel.FirstMainTaskId);
        while (Tasks.MainTaskId != TaskModel.EndOfTheLine) Finish(Tasks.MainTaskId);
        Station("the end");
        Expect(() => Hero.Done<RoundDone>().Ever > 0); // once the line has waited for a level
    }

    public void A_witch_who_is_left_alone_finds_her_way_through_two_chapters()
    {
        WithAdvice();
        AsBeginner(job: 2);
        Tasks.isAutoTask = true;
        for (var task = TaskModel.FirstMainTaskId; task <= 100024; task++)
        {
            WearGifts();
            Until(() => Tasks.MainTaskId > task || Me.CurHp == 0, LongestTask, $"task {task} is behind her");
            Expect(() => Me.CurHp > 0);
        }
    }

    private void WearGifts()
    {
        foreach (var piece in Hero.Goods.InBag.ToList())
            if (VoUtils.GetEquiptVo(piece) is { } gear && gear.lvl <= Me.Level && (gear.job == 0 || gear.job == Me.job)
                && gear.lvl > (Hero.Goods.WornAt(gear.pos) is { } worn ? VoUtils.GetEquiptVo(worn)!.lvl : 0)) Hero.Goods.Wear(piece);
    }

    private void Finish(uint taskId)
    {
        WearGifts();
        var (deadline, lastBusy) = (Clock.Time + LongestTask, Clock.Time);
        while (Tasks.MainTaskId == taskId)
        {
            if (Clock.Time > deadline || Me.CurHp == 0)
                Fail($"level {Me.Level} {(Me.CurHp == 0 ? "has fallen" : "is stuck")} at {taskId}: {TaskUtil.GetTaskDescribe(Tasks.CurrentMainTaskVo!)}");
            if (IsUnderWay || ViewManager.hasOpen) lastBusy = Clock.Time;
            if (IsOpen<NewTaskView>()) Click(IsShown("btn_task") ? "btn_task" : "NewTaskView/btn_close");
            else if (Clock.Time - lastBusy > Patience)
            {
                Click(Row(Tasks.CurrentMainTaskVo!.CanTake ? TaskType.Main : TaskType.Exp));
                lastBusy = Clock.Time;
            }
            Wait(0.25f);
        }
    }
}
