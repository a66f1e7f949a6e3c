namespace com.game.module.WeekCalendar;

[Unbuilt]
public sealed partial class WeekView : BaseView<WeekView>;
