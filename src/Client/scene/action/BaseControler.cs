namespace com.world.bases;

/// <summary>Moves what is seen of an actor. It sits on the actor's root with the parts that help it, and ends with them.</summary>
public partial class BaseControler : Component
{
    // What floats over the actor
    public SceneObject? GoName, GoTitle, GoNpcNum, GoHealth, GoGTH, GoBossMsg, GoDeath, GoLifeTime, GoHeadInfo, GoNumber;

    // What helps the controller
    public AiControllerBase? AiController;
    public ActionEventController? ActionEventController;
    public AttackControllerBase? AttackController;
    public BeAttackedControllerBase? BeAttackedController;
    public DeathController? DeathController;
    public MoveControllerBase? MoveController;
    public SkillController? SkillController;
    public TrumpTalentSkillController? trumpSkillController;

    /// <summary>Who dealt the last blow.</summary>
    public ActionDisplay? killer;

    public BaseDisplay? Me { get; set; }

    /// <summary>What the actor is doing.</summary>
    public ActionMgr? ACTControler { get => field ??= Object?.GetBelow<ActionMgr>(includeInactive: true); set; }

    /// <summary>How far the actor can be seen, from 0 to 1.</summary>
    public float CurAlpha { get; protected set; } = 1;

    public T? GetMeByType<T>() where T : BaseDisplay => Me as T;

    /// <summary>Shows a buff's effect, or hides it; cleared, it is forgotten. Answers the buff at level 1.</summary>
    public virtual SysBuffVo? SetBuffEffect(uint buffID, bool state, bool clear) => BaseDataMgr.instance.GetSysBuffVo(buffID, 1);

    /// <summary>Shows the effects of all buffs that the actor has.</summary>
    public void ShowBuffEffect()
    {
        foreach (var buff in Me?.GetMeVoByType<BaseRoleVo>()?.Buffer.ToArray() ?? []) SetBuffEffect(buff.id, true, true);
    }

    /// <summary>Where all fight all, nobody but the player has a name.</summary>
    public void SetGoNameVisible(bool val)
    {
        var isNameless = MapParser.Instance.IsLuanDou && Me?.Vo != MeVo.instance;
        GoName?.SetActive(val && !isNameless && Me?.GoBase is { ActiveInWorld: true });
    }

    /// <summary>Begins the actor's death.</summary>
    public virtual void DoDeath() { }

    /// <summary>The actor rests for the next of its kind: all that floats over it is hidden.</summary>
    public virtual void AddMonCacheDispose()
    {
        foreach (var floating in Floating) floating?.SetActive(false);
        killer = null;
    }

    /// <summary>Ends all that the controller has: what floats over the actor and what helped to move it.</summary>
    public virtual void Dispose()
    {
        foreach (var floating in Floating)
            if (floating.Exists) floating.Destroy();
        Component?[] helpers = [AiController, AttackController, BeAttackedController, MoveController, SkillController, trumpSkillController, DeathController, ACTControler];
        foreach (var helper in helpers)
            if (helper.Exists) helper.Destroy();
        (killer, ActionEventController) = (null, null);
    }

    private SceneObject?[] Floating => [GoName, GoTitle, GoNumber, GoBossMsg, GoGTH, GoHealth, GoDeath, GoLifeTime, GoHeadInfo, GoNpcNum];
}

/// <summary>Moves an actor that walks.</summary>
public partial class ActionControler : BaseControler
{
    public BaseRoleVo? GetMeVo => Me?.GetMeVoByType<BaseRoleVo>();

    public virtual void StopWalk(bool callEndBack) { }

    /// <summary>How fast the actor walks, in thousandths of a world unit a second.</summary>
    public virtual void ChangeSpeed(int speed) { }

    /// <summary>Fits the steps of the model to its way.</summary>
    public virtual void SetMoveAvartarSpeed(float ratio) { }

    /// <summary>Lets the actor fade where the ground asks for it.</summary>
    public virtual void CheackAlpha() { }
}

/// <summary>Moves another player.</summary>
public partial class PlayerControler : ActionControler;

/// <summary>Moves the player at this client.</summary>
public partial class MeControler : PlayerControler
{
    /// <summary>Forgets the barrier that the guide was leading to.</summary>
    public void Clear() { }
}
