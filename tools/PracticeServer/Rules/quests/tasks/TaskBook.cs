using com.game.module.Tasks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A hero's tasks: one of each type under way, and how far each line has come.</summary>
public sealed class TaskBook
{
    public List<Job> Doing = [];

    /// <summary>By the type of a line that has been begun: the task it has come to, or 0 at its end.</summary>
    public Dictionary<int, uint> Lines = [];

    /// <summary>The gifts of announced features that have been earned and not claimed.</summary>
    public List<byte> Gifts = [];

    /// <summary>The cards of the last loop that was finished, and how many are open.</summary>
    public List<PGoodsSimple> Cards = [];
    public int CardsOpen;

    public uint MainTask => At(TaskType.Main);

    public uint At(TaskType line) => Lines.TryGetValue((int)line, out var task) ? task : TasksOf(line)[0].unikey;

    public Job? Find(uint taskId) => Doing.Find(job => job.Id == taskId);

    public Job? Find(TaskType type) => Doing.Find(job => job.Type() == type);

    public static List<SysTask> TasksOf(TaskType type) => [.. Rows<SysTask>().Where(row => row.type == (int)type).OrderBy(static row => row.unikey)];
}

/// <summary>A task under way.</summary>
public sealed class Job
{
    public uint Id;
    public int Done;
    public byte Star;

    /// <summary>When a task against the clock is lost; 0 for any other.</summary>
    public long Until;

    public SysTask Task() => Row<SysTask>(Id);

    public TaskType Type() => (TaskType)Task().type;

    public TaskSubType Kind() => (TaskSubType)Task().subType;

    public TaskTrace Trace() => new(TaskTrace.Step(Task().trace_uncom, Kind() == TaskSubType.npc ? (uint)Done : 0));

    /// <summary>An errand asks for nothing but to come.</summary>
    public int Needed() => Kind() switch
    {
        0 => 0,
        TaskSubType.npc => Task().trace_uncom.Split(',').Length,
        TaskSubType.gm => (int)Trace()[2],
        TaskSubType.stren => (int)Numbers(Task().req)[0],
        TaskSubType.through => 1,
        _ => Numbers($"{Task().kill_monster} {Task().req}") is [.., var count] ? (int)count : 1,
    };

    public bool IsReady() => Done >= Needed();

    public byte State() => IsReady() ? TaskVoFactory.Ready : (byte)0;

    /// <summary>A round of talks has an entry for each; anything else is one count.</summary>
    public List<PTaskTrack> Track() => Kind() == TaskSubType.npc
        ? [.. Enumerable.Range(0, Needed()).Select(step => new PTaskTrack { n = (ushort)(step < Done ? 1 : 0), sum = 1 })]
        : [new() { n = (ushort)Done, sum = (ushort)Needed() }];
}
