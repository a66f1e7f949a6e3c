namespace com.game.module.TeamDungeon;

[Unbuilt]
public sealed partial class TeamDungeonModel : BaseMode<TeamDungeonModel>
{
    public const int UPDATE_MATCH = 4;
    public bool isMatch { get; set; }
}
