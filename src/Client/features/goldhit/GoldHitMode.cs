/*
 * Keeps the Monster vector that callers set; StartTips has no effect.
 */
namespace com.game.module.GoldHit;

[Unbuilt]
public sealed partial class GoldHitMode : BaseMode<GoldHitMode>
{
    public System.Numerics.Vector3 Monster { get; set; }
    public void StartTips() { }
}
