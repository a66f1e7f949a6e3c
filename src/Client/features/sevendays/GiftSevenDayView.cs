namespace com.game.module.SevenDays;

[Unbuilt]
public sealed partial class GiftSevenDayView : BaseView<GiftSevenDayView>;
