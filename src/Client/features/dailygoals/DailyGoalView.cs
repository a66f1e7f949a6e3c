namespace com.game.module.DailyGoals;

[Unbuilt]
public sealed partial class DailyGoalView : BaseView<DailyGoalView>;
