namespace com.game.module.main;

[Unbuilt]
public sealed partial class AutoShieldView : BaseView<AutoShieldView>;
