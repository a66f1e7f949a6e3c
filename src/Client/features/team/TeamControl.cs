namespace com.game.module.Team;

[Unbuilt]
public sealed partial class TeamControl : BaseControl<TeamControl>
{
    public void QuitTeam() { }
}
