namespace com.world.bases;

/// <summary>
/// Moves what is seen of an actor. It sits on the actor's root, beside the parts that help it, and ends with them. The other parts of the class
/// hold what floats over the actor, the effects of its buffs, and its death.
/// </summary>
public partial class BaseControler : Component
{
    /// <summary>A body in the air is this much farther from its shadow a unit.</summary>
    private const float ShadowShrinks = 0.4f;

    // What helps the controller. Whoever shows the actor gives it those that its kind needs.
    public AiControllerBase? AiController { get; set; }
    public ActionEventController? ActionEventController { get; set; }
    public AttackControllerBase? AttackController { get; set; }
    public BeAttackedControllerBase? BeAttackedController { get; set; }
    public DeathController? DeathController { get; set; }
    public MoveControllerBase? MoveController { get; set; }
    public PassiveSkillController? passiveSkillController { get; set; }
    public SkillController? SkillController { get; set; }
    public TrumpTalentSkillController? trumpSkillController { get; set; }

    /// <summary>What is seen of the actor.</summary>
    public BaseDisplay? Me { get; set; }

    /// <summary>What the body does. It is found below the root, also while the body is hidden.</summary>
    public ActionMgr? ACTControler { get => field.Exists ? field : field = Object?.GetBelow<ActionMgr>(includeInactive: true); set; }

    /// <summary>A hit has made the actor stiff until then, in game time; for a while nothing can do so again.</summary>
    public bool bStiff { get; set; }
    public float StiffEndTime { get; set; }
    public float StiffProtectEndTime { get; set; }

    /// <summary>Who dealt the last blow.</summary>
    public ActionDisplay? killer { get; set; }

    /// <summary>How far the actor can be seen, from 0 to 1.</summary>
    public float CurAlpha { get; protected set; } = 1;

    public bool IsUsing => Me is { IsUsing: true };

    protected bool isDisposed { get; private set; }

    public T? GetMeByType<T>() where T : BaseDisplay => Me as T;

    public void ClearAlpha() => CurAlpha = 1;

    // ---- a frame -----------------------------------------------------------------------------------------------------

    protected override void OnStep()
    {
        if (IsUsing) Execute();
    }

    public virtual void Execute()
    {
        Move();
        Render();
        Logic();
        FitShadow();
    }

    public virtual void MoveTo(float x, float y, MoveEndCallback? callback, bool isLookAt) { }
    public virtual void Move() { }
    public virtual void Render() { }
    public virtual void Logic() { }

    /// <summary>The higher the body, the smaller and fainter its shadow.</summary>
    private void FitShadow()
    {
        if (Me is not { GoCloth: { IsDestroyed: false } body, _footShadowObject: { IsDestroyed: false } shadow }) return;
        var far = body.Transform.LocalPosition.Y * ShadowShrinks + 1;
        shadow.Transform.LocalScale = new(Me._footShadowScaleX / far, Me._footShadowScaleY / far, 1);
        if (shadow.Get<WorldSprite>() is { } dark) dark.Material.Tint = dark.Material.Tint.WithAlpha(1 / far);
    }

    // ---- beginning and end -------------------------------------------------------------------------------------------

    protected override void OnEnable() => Me?.Enable = true;

    protected override void OnDisable() => Me?.Enable = false;

    /// <summary>Whoever takes the controller away ends what it moved.</summary>
    protected override void OnDestroy()
    {
        if (!isDisposed) Me?.Dispose();
    }

    /// <summary>Ends all that the controller has: what floats over the actor, its effects and what helped to move it.</summary>
    public virtual void Dispose()
    {
        isDisposed = true;
        foreach (var floating in Floating)
            if (floating.Exists) floating.Destroy();
        DisposeBuffEffect();
        foreach (var helper in (Component?[])[
            AiController, AttackController, BeAttackedController, MoveController, SkillController, passiveSkillController, trumpSkillController,
            ACTControler, DeathController])
            if (helper.Exists) helper.Destroy();
        ActionEventController = null;
        killer = null;
    }

    /// <summary>The actor rests until another of its kind is needed.</summary>
    public virtual void AddMonCacheDispose()
    {
        foreach (var floating in Floating)
            if (floating.Exists) floating.SetActive(false);
        DisposeBuffEffect();
        killer = null;
    }
}
