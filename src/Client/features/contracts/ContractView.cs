namespace com.game.module.Contracts;

[Unbuilt]
public sealed partial class ContractView : BaseView<ContractView>;
