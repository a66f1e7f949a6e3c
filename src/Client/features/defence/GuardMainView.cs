namespace com.game.module.Defence;

[Unbuilt]
public sealed partial class GuardMainView : BaseView<GuardMainView>;
