namespace com.game.module.Siege;

[Unbuilt]
public sealed partial class SiegeView : BaseView<SiegeView>;
