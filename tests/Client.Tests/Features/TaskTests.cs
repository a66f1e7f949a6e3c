/*
 * Checks how TaskModel turns server messages into the tracker list, the next round of a loop and
 * the ward to be escorted, and how targets and rewards are worked out from the task rows. Stage
 * supplies five tasks with the loop and order rows of their types, and Tell passes in the opening
 * list of tasks. TaskModel and the player are shared, so the constructor clears the model and sets
 * level 50 before a test, and Dispose clears the model again.
 */
using com.game.data;
using com.game.module.Activities;
using com.game.module.Tasks;
using com.game.vo;
using Lanternvale.Tests.Model;
using PCustomDataType;
using Proto;

namespace Lanternvale.Tests.Features;

public sealed class TaskTests : IDisposable
{
    /// <summary>
    /// Each id stands for one type of task. Lesson, Poster and Favour are of the types that also
    /// get a Loop row below.
    /// </summary>
    private const uint
        Story = 100001,
        Lesson = 600001,
        Poster = 700001,
        Favour = 300001,
        Talks = 200001;

    private readonly Stage _stage = new(
        Row(Story, TaskType.Main),
        Row(Lesson, TaskType.Exp, static row => (row.exp, row.item_reward) = (100, "[900000,10,7,3]")),
        Row(Poster, TaskType.Reward, static row => (row.ir_pro_limit, row.item_reward) = (true, "[[[21,1]],[[22,1],[9,4]],[[23,1]]]")),
        Row(Favour, TaskType.Week, static row => row.subType = (int)TaskSubType.convoy),
        Row(Talks, TaskType.ZhiXian, static row => (row.subType, row.trace_uncom, row.trace_com) = (5, "n.1.11,n.1.12,n.1.13", "n.1.19")),
        Loop(TaskType.Exp), Loop(TaskType.Reward), Loop(TaskType.Week),
        Order(TaskType.Main, 5), Order(TaskType.ZhiXian, 20), Order(TaskType.Exp, 52), Order(TaskType.Reward, 57), Order(TaskType.Week, 58));

    private static TaskModel Tasks => TaskModel.Instance;

    public TaskTests()
    {
        Tasks.Clear();
        MeVo.instance.Level = 50;
    }

    public void Dispose()
    {
        _stage.Dispose();
        Tasks.Clear();
        ExperienceMode.Instance.Clear();
    }

    /// <summary>
    /// Story is under way in all three cases and the same four tasks are on offer, so Poster and
    /// Lesson come in both lists when they are taken on. The order is compared too.
    /// </summary>
    [Theory]
    [InlineData(new uint[0], new[] { Story, Lesson, Talks })] // of the loops on offer only the first
    [InlineData(new[] { Poster }, new[] { Story, Poster, Talks })] // and none while one is under way
    [InlineData(new[] { Lesson }, new[] { Lesson, Story, Talks })] // the first entry is under way, and listed once
    public void The_tracker_lists(uint[] underWay, uint[] listed)
    {
        Tell([Story, .. underWay], offered: [Lesson, Poster, Favour, Talks]);
        Assert.Equal(listed, Tasks.GetTaskNavigatorList().Select(static task => task.TaskId));
    }

    /// <summary>
    /// The state is the smallest of the three counts, so it becomes 1 once every talk is done. With
    /// [1, 0, 1] the target is the first open one, 12; with all done trace_com takes over and gives
    /// 19.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 0, 0 }, 11)]
    [InlineData(new[] { 1, 0, 1 }, 12)]
    [InlineData(new[] { 1, 1, 1 }, 19)] // ready as it comes in the list, before anything has described it
    public void A_round_of_talks_leads_to(int[] talked, uint npc)
    {
        var task = TaskVoFactory.CreateTaskVo(new PTaskDoing
        {
            taskId = Talks, state = (byte)talked.Min(), track = [.. talked.Select(static done => new PTaskTrack { n = (ushort)done, sum = 1 })],
        });
        Assert.Equal((npc, npc), (TaskUtil.TraceOf(task).Target, task.TargetNpcId));
    }

    /// <summary>
    /// The exp of 100 and the listed 10 both go to id 900000, and growth at level 50 makes them
    /// 115. Two stars add a fifth, 138, while 7 stars count like one. Poster's list is split by
    /// job: job 2 picks 22 and 9, and five stars triple them to 3 and 12.
    /// </summary>
    [Theory]
    [InlineData(Lesson, 1, 1, "900000:115 7:3")] // what is listed twice is added; a loop grows with the level
    [InlineData(Lesson, 2, 1, "900000:138 7:3")]
    [InlineData(Lesson, 7, 1, "900000:115 7:3")]
    [InlineData(Poster, 5, 2, "22:3 9:12")]
    [InlineData(Poster, 1, 3, "23:1")]
    public void A_task_promises(uint taskId, uint stars, byte job, string rewards)
    {
        MeVo.instance.job = job;
        var task = TaskVoFactory.CreateTaskVo(taskId, 0);
        task.star = stars;
        Assert.Equal(rewards, string.Join(' ', TaskRewards.Of(task).Select(static one => $"{one.id}:{one.count}")));
    }

    /// <summary>
    /// Poster is visible too and belongs to another loop, so it is left out of nextTaskIds.
    /// </summary>
    [Fact]
    public void Only_the_next_round_of_the_same_loop_is_taken_on()
    {
        Tell([Story, Lesson]);
        Tasks.UpdateTaskInfo(new TaskCommitMsg_6_4 { taskId = Lesson, visible = [Poster, Lesson] });
        Assert.Equal([Lesson], Tasks.nextTaskIds);
    }

    /// <summary>
    /// Having the task does not create the ward: CreatConvoy is called after the track has reached
    /// state 1. UpdataTaskInfo, spelled with an a, is a different method from the UpdateTaskInfo
    /// used by Tell; here it ends the task and drops the ward with it.
    /// </summary>
    [Fact]
    public void The_ward_of_the_week_comes_when_it_is_found_and_goes_with_the_task()
    {
        Tell([Story, Favour]);
        Assert.Null(Tasks.m_CurrConvoyTaskVo);
        Tasks.UpdateTaskTrack(new() { taskId = Favour, state = 1 });
        Tasks.CreatConvoy(Tasks.GetTaskVoById(Favour));
        Assert.Equal(Favour, Tasks.m_CurrConvoyTaskVo?.TaskID);
        Tasks.UpdataTaskInfo(new() { taskId = Favour });
        Assert.Null(Tasks.m_CurrConvoyTaskVo);
    }

    private static void Tell(uint[] underWay, uint[]? offered = null) =>
        Tasks.UpdateTaskInfo(new TaskInfoMsg_6_1 { taskDoing = [.. underWay.Select(static id => new PTaskDoing { taskId = id })], visible = [.. offered ?? []] });

    /// <summary>
    /// The list columns start as "[]", an empty list in the notation of the rewards above, so a
    /// test fills in just the columns it is about.
    /// </summary>
    private static SysTask Row(uint id, TaskType type, Action<SysTask>? change = null)
    {
        var row = new SysTask { unikey = id, taskId = (int)id, type = (int)type, level = "[]", req = "[]", item_reward = "[]" };
        change?.Invoke(row);
        return row;
    }

    private static SysDailyTaskVo Loop(TaskType type) => new() { unikey = (uint)type, type = 1 };

    private static SysTaskOrderVo Order(TaskType type, uint order) => new() { unikey = (uint)type, id = (uint)type, order = order };
}
