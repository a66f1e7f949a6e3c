/*
 * Accepts the damage passed to Attack without acting on it.
 */
namespace com.game.module.GoldHit;

[Unbuilt]
public sealed partial class GoldHitControl : BaseControl<GoldHitControl>
{
    public void Attack(ulong hurt) { }
}
