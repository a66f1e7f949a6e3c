namespace com.game.module.FiveRefine;

[Unbuilt]
public sealed partial class FiveRefineView : BaseView<FiveRefineView>;
