namespace com.game.module.Adventure;

[Unbuilt]
public sealed partial class AdventureView : BaseView<AdventureView>;
