namespace com.game.module.TeamDungeon;

[Unbuilt]
public sealed partial class TeamDungeonControl : BaseControl<TeamDungeonControl>
{
    public void SendAcceptTask() { }
}
