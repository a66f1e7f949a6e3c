/*
 * Answers that the player is in no survival dungeon, whatever the map.
 */
namespace com.game.module.Survive;

[Unbuilt]
public sealed partial class SurviveDungeonMode : BaseMode<SurviveDungeonMode>
{
    public bool IsInDungeon => false;
}
