using com.game.module.OldTask;

namespace Lanternvale.Tests.OldTasks;

public class OldTaskTests
{
    private const string Rats = "[{1,2,0,0,100,0,5},{2,7,0,0,0,0,1}]";

    [Fact]
    public void A_quest_is_done_when_all_its_conditions_are()
    {
        var (tasks, done) = (new TaskExecute(), new List<string>());
        tasks.addTaskFinishCallback(task => done.Add(task.taskId));
        var rats = tasks.add("rats", TaskConst.STATE_DOING, 0, Rats)!;
        Assert.Same(rats, tasks.add("rats", TaskConst.STATE_ACCEPT, 0, null));
        rats.startNpc = "moss";
        rats.endNpc = "orla";
        rats.endTalk = "[{1,Well done},{2,Squeak}]";

        tasks.update("rats", TaskConst.STATE_DOING, 0, "1#3@2#0");
        tasks.execute("2", "101", 9, null, null, null); // other vermin
        Assert.Equal(("3/5", TaskConst.NPC_TASK_DOING), (rats.progress(), tasks.npcTaskState("moss")));
        tasks.execute("7", "anything", 1, null, null, null);
        Assert.Empty(done);
        tasks.execute("2", "100", 2, null, null, null);

        Assert.Equal(["rats"], done);
        Assert.Equal((TaskConst.NPC_TASK_NO, TaskConst.NPC_TASK_FINISH), (tasks.npcTaskState("moss"), tasks.npcTaskState("orla")));
        Assert.Equal(["Well done", "Squeak"], rats.finishSay());
        Assert.Null(rats.acceptBeforeSay());
    }

    [Fact]
    public void A_quest_that_nobody_has_registered_tells_the_game_all_the_same()
    {
        List<string> done = [];
        TaskExecute.instance.addTaskFinishCallback(task => done.Add(task.taskId));
        new com.game.module.OldTask.Task("errand", TaskConst.STATE_DOING, null).update(TaskConst.STATE_DOING, 0, "");
        TaskExecute.instance.addTaskFinishCallback(null);
        Assert.Equal(["errand"], done);
    }
}
