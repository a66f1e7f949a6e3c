namespace com.game.module.CardFlip;

/// <summary>Cards to turn, one of which is the prize.</summary>
[Unbuilt]
public sealed partial class DrawGiftView : BaseView<DrawGiftView>;
