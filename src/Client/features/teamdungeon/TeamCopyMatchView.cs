namespace com.game.module.TeamDungeon;

/// <summary>The room where a team gathers.</summary>
[Unbuilt]
public sealed partial class TeamCopyMatchView : BaseView<TeamCopyMatchView>
{
    public void ShowModel(bool visible, byte panel) { }
}
