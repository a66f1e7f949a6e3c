using System.Numerics;

namespace com.game.module.Tasks;

[Unbuilt]
public enum TaskType { Main = 1, CampTask = 12 }

/// <summary>A task as the player has it.</summary>
[Unbuilt]
public partial class TaskVo
{
    public SysTask? SysTaskVo { get; set; }
}

/// <summary>Whom the hero is to hunt for a task, and at which tile.</summary>
public sealed record TaskMonsterVo(uint TaskId, uint monsterId, Vector3 monsterPos);
