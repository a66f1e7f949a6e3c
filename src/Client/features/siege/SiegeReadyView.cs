namespace com.game.module.Siege;

[Unbuilt]
public sealed partial class SiegeReadyView : BaseView<SiegeReadyView>;
