namespace com.world.bases;

/// <summary>Something that an actor is to do next: a blow, or its own death.</summary>
public partial class ActionVo
{
    public const string ATTACK = "attack", DEATH = "death";

    public string ActionType { get; set; } = "";
}

public partial class AttackControllerBase
{
    public virtual void AddAttackList(ActionVo vo, bool isPush) { }
}

public partial class PlayerBeAttackedController
{
    /// <summary>Throws the player to another place within a time.</summary>
    public void MoveTo(float x, float z, float time) { }
}

public partial class TrapController
{
    /// <summary>Slows the player down if it stands in the trap.</summary>
    public bool CheckAndReduceSpeed() => false;
}
