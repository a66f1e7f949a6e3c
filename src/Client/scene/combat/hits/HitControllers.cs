namespace com.world.bases;

/// <summary>Carries out an actor's attacks one after the other.</summary>
public partial class AttackControllerBase : Component
{
    public ActionControler? MeController;
}

public partial class PlayerAttackController : AttackControllerBase;

public partial class MonsterAttackController : AttackControllerBase;

public partial class PetAttackController : AttackControllerBase;

/// <summary>How an actor takes a hit.</summary>
public partial class BeAttackedControllerBase : Component
{
    public ActionControler? meController;
}

public partial class PlayerBeAttackedController : BeAttackedControllerBase;

public partial class MonsterBeAttackedController : BeAttackedControllerBase;

/// <summary>Notices that an actor has no health left.</summary>
public partial class DeathController : Component
{
    public ActionControler? MeController;
}

public partial class PlayerDeathController : DeathController;

public partial class MonsterDeathController : DeathController;
