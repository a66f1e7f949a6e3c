namespace com.game.module.Bottles;

/// <summary>The bottles of health and mana.</summary>
[Unbuilt]
public sealed partial class HpMpFlowMode : BaseMode<HpMpFlowMode>
{
    public List<PBottle> RoleUseBottlelist { get; set; } = [];

    /// <summary>The share of a full bar that one sip restores.</summary>
    public float Hprecover => 0.01f;

    public float Mprecover => 0.01f;

    public PBottle? GetRecoverInfo(byte type) => RoleUseBottlelist.Find(bottle => bottle.type == type);
}
