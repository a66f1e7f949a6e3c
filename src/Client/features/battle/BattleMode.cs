namespace com.game.module.Battle;

/// <summary>How the player fights.</summary>
public sealed partial class BattleMode : BaseMode<BattleMode>
{
    /// <summary>The player fights by itself.</summary>
    public bool IsAutoSystem { get; set; }

    /// <summary>The player walks itself, the rest goes by itself.</summary>
    public bool IsHalfAutoSystem { get; set; }

    /// <summary>A boss has left the scene.</summary>
    [Unbuilt]
    public void DoMonsterDeath() { }
    [Unbuilt] public void SetCurrentHp(ulong previousHp, MonsterVo monster) { }
}
