using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

/// <summary>Roads along tasks: where to begin, and how a player gets on who does nothing but follow the tracker.</summary>
public abstract class TaskRoad : Road
{
    protected const uint Town = 10000, Meadow = 10001, Mothwood = 10002;

    protected static TaskModel Tasks => TaskModel.Instance;

    /// <summary>The hero is doing something that needs no click.</summary>
    protected static bool IsUnderWay => MapMode.IsChangingScene || MapMode.InStory || !MapParser.Instance.IsWildMap || CollectMode.Instance.IsCollecting()
        || AppMap.HeroAi is not { isHalfAi: false, MeController.IsWalking: false };

    /// <summary>A beginner who has come as far as this task, of whatever line or loop.</summary>
    protected void AtTask(uint taskId, int level, uint map = 0, Action<Hero>? stage = null) => AsBeginner(map: map, level: level, stage: hero =>
    {
        if (taskId > TaskModel.EndOfTheLine) TaskRules.StartAt(hero, TaskModel.EndOfTheLine);
        TaskRules.StartAt(hero, taskId);
        stage?.Invoke(hero);
    });

    /// <summary>Begins with this main task done, walks to its NPC and hands it in.</summary>
    protected void HandInAt(uint taskId, int level)
    {
        AtTask(taskId, level, stage: hero =>
        {
            var job = hero.Record<TaskBook>().Find(taskId)!;
            job.Done = job.Needed();
        });
        Click(Row(TaskType.Main));
        Opened<NewTaskView>(120);
        Click("btn_task");
    }

    /// <summary>A widget in the tracker's row of this type.</summary>
    protected static string Row(TaskType type, string widget = "btn_renwu") => $"panel/task/{(int)type}/{widget}";

    protected static TaskVo? Held(TaskType type) => Tasks.GetTaskVoByType(type);

    /// <summary>Waits until the hero has walked to an NPC and that has begun to speak.</summary>
    protected void Hear(string words)
    {
        Opened<NewTaskView>(90);
        Reads("anchor/desc", words);
    }
}
