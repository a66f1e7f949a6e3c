/*
 * Takes a map id for the team window and does nothing with it.
 */
namespace com.game.module.Team;

[Unbuilt]
public sealed partial class TeamView : BaseView<TeamView>
{
    public void OpenView(uint mapId) { }
}
