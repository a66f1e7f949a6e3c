namespace com.game.module.DaysGift;

[Unbuilt]
public sealed partial class DaysGiftView : BaseView<DaysGiftView>;
