namespace com.game.module.Identify;

[Unbuilt]
public sealed partial class IdentifyView : BaseView<IdentifyView>;
