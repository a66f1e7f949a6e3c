namespace com.game.module.Contracts;

/// <summary>Contracts that strengthen equipment.</summary>
[Unbuilt]
public sealed partial class ContractMode : BaseMode<ContractMode>
{
    public bool IsNeedUpdateTips { get; set; }
}
