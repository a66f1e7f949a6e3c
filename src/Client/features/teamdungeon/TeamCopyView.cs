namespace com.game.module.TeamDungeon;

[Unbuilt]
public sealed partial class TeamCopyView : BaseView<TeamCopyView>;
