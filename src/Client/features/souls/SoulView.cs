namespace com.game.module.Souls;

[Unbuilt]
public sealed partial class SoulView : BaseView<SoulView>;
