namespace com.game.module.Tasks;

/// <summary>The player's tasks.</summary>
[Unbuilt]
public sealed partial class TaskModel : BaseMode<TaskModel>
{
    public ConvoyTaskVo? m_CurrConvoyTaskVo { get; set; }
}
