namespace com.game.module.ZeroGift;

[Unbuilt]
public sealed partial class ZeroGiftView : BaseView<ZeroGiftView>;
