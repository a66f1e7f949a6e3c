namespace com.game.module.Bottles;

/// <summary>Tells the server what was drunk from the bottles.</summary>
[Unbuilt]
public sealed partial class HpMpFlowControl : BaseControl<HpMpFlowControl>
{
    public void RoleUseBottle(List<PKeyValue64> list) { }
}
