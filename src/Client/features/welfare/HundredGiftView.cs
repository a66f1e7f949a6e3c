namespace com.game.module.Activity;

[Unbuilt]
public sealed partial class HundredGiftView : BaseView<HundredGiftView>;
