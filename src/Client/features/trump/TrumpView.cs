/*
 * Gives the height offset of a treasure's model, 0 for every id.
 */
namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpView : BaseView<TrumpView>
{
    public static float ModelDisplayYOffset(uint id) => 0;
}
