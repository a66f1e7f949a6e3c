namespace com.game.module.Love;

[Unbuilt]
public sealed partial class LoveView : BaseView<LoveView>;
