namespace com.game.module.Tasks;

/// <summary>The player's tasks.</summary>
[Unbuilt]
public sealed partial class TaskModel : BaseMode<TaskModel>
{
    public ConvoyTaskVo? m_CurrConvoyTaskVo { get; set; }

    public List<TaskVo> GetTaskNavigatorList() => [];

    public TaskVo? GetTaskVoByType(TaskType type) => null;

    /// <summary>Walks to the next task.</summary>
    public void AutoFindTask(bool isAuto) { }

    /// <summary>A task wants this trap, or this monster, gathered.</summary>
    public bool IsCollection(int id) => false;

    public bool IsCollectionMonster(int id) => false;
}
