/*
 * Answers false to isExplorationCopy, whichever map id is given.
 */
namespace com.game.module.Exploration;

[Unbuilt]
public sealed partial class ExplorationMode : BaseMode<ExplorationMode>
{
    public bool isExplorationCopy(uint mapId) => false;
}
