namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpView : BaseView<TrumpView>;
