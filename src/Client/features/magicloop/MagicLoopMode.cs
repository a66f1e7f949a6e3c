namespace com.game.module.MagicLoop;

[Unbuilt]
public sealed partial class MagicLoopMode : BaseMode<MagicLoopMode>;
