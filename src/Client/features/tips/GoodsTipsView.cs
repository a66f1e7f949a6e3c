namespace com.game.module.Tips;

/// <summary>Tells of an item.</summary>
[Unbuilt]
public sealed partial class GoodsTipsView : BaseView<GoodsTipsView>;
