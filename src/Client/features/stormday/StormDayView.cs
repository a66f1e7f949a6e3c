namespace com.game.module.StormDay;

[Unbuilt]
public sealed partial class StormDayView : BaseView<StormDayView>;
