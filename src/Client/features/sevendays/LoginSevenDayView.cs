namespace com.game.module.SevenDays;

/// <summary>Gifts for the first seven days.</summary>
[Unbuilt]
public sealed partial class LoginSevenDayView : BaseView<LoginSevenDayView>;
