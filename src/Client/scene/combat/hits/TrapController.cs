namespace com.world.bases;

/// <summary>What a trap does to those who come near.</summary>
public partial class TrapController : Component
{
    private SceneObject? effect;

    public TrapVo? trapVo;

    /// <summary>The controller at the trap's middle.</summary>
    public BaseControler? Center { get; private set; }

    public void SetCenterController(BaseControler? controller) => Center = controller;

    /// <summary>The effect by which the trap is seen.</summary>
    public void SetEffectObject(SceneObject obj) => effect = obj;

    public void Dispose()
    {
        if (effect.Exists) effect.Get<EffectControler>()?.Clear(true);
        effect = null;
    }
}
