namespace com.game.module.Contracts;

[Unbuilt]
public sealed partial class ContractControl : BaseControl<ContractControl>
{
    public void ReqComposite(List<POneKeyGemUpgrade> list) { }
}
