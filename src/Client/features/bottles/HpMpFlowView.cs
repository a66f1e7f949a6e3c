/*
 * Holds four goods ids, two named for hp and two for mp.
 */
namespace com.game.module.Bottles;

/// <summary>Refills the bottles.</summary>
[Unbuilt]
public sealed partial class HpMpFlowView : BaseView<HpMpFlowView>
{
    public const uint hpgoods1 = 100137, hpgoods2 = 100138, mpgoods1 = 100139, mpgoods2 = 100140;
}
