namespace com.world.bases;

/// <summary>Decides what an actor does by itself.</summary>
public partial class AiControllerBase : Component
{
    public ActionControler? MeController;

    /// <summary>The actor thinks for itself.</summary>
    public bool IsAi { get; private set; }

    public virtual void SetAi(bool value) => IsAi = value;

    /// <summary>Begins anew, as for another actor of its kind.</summary>
    public virtual void Reset() { }
}

public partial class MeAiController : AiControllerBase
{
    /// <summary>Lets the player aim while the rest goes by itself; the stored wish may stay as it is.</summary>
    public void SetHalfAi2(bool value, bool updateValue) { }
}

public partial class JianShiAiController : AiControllerBase;

public partial class FollowAIController : AiControllerBase;

public partial class MonsterAiController : AiControllerBase;

public partial class PetAiController : AiControllerBase
{
    public ActionDisplay? _currentTarget;

    /// <summary>Brings the pet to its master, or to a place that the server has named.</summary>
    public void ReturnToMaster(bool sync, float x, float y) { }
}

/// <summary>Leads a convoy's elf.</summary>
public partial class ElfAiController : AiControllerBase
{
    public ElfVo? ElfVo;
    public ActionControler? ActionController;
}

/// <summary>Leads whoever a task sends along.</summary>
public partial class ConvoyAiController : AiControllerBase
{
    public ActionControler? ActionController;

    public void SetMoveSpeed(uint speed) { }
}
