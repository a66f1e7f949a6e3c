/*
 * Answers that the star war is not on, whatever else happens.
 */
namespace com.game.module.StarWar;

[Unbuilt]
public sealed partial class StarWarMode : BaseMode<StarWarMode>
{
    public bool IsStart => false;
}
