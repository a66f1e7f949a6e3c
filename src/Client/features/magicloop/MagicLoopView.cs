namespace com.game.module.MagicLoop;

[Unbuilt]
public sealed partial class MagicLoopView : BaseView<MagicLoopView>;
