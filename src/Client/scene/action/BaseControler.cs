namespace com.world.bases;

/// <summary>Moves what is seen of an actor. Records and rules ask this much of it.</summary>
public abstract partial class BaseControler : Component
{
    public BaseDisplay? Me { get; set; }

    /// <summary>What the actor is doing.</summary>
    public ActionMgr? ACTControler { get; set; }

    public T? GetMeByType<T>() where T : BaseDisplay => Me as T;

    /// <summary>Shows a buff's effect, or hides it; cleared, it is forgotten. Answers the buff at level 1.</summary>
    public abstract SysBuffVo? SetBuffEffect(uint buffID, bool state, bool clear);
}

public abstract partial class ActionControler : BaseControler
{
    public TrumpTalentSkillController? trumpSkillController;

    public BaseRoleVo? GetMeVo => Me?.GetMeVoByType<BaseRoleVo>();

    public abstract void StopWalk(bool callEndBack);
}
