namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpListView : BaseView<TrumpListView>;
