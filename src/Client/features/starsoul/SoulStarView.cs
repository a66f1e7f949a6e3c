/*
 * Keeps which star soul window is wanted; clicks on souls and items change nothing.
 */
namespace com.game.module.StarSoul;

[Unbuilt]
public sealed partial class SoulStarView : BaseView<SoulStarView>
{
    /// <summary>
    /// Holds 0 until it is set, which is neither of the named window types.
    /// </summary>
    public WindowType winType { get; set; }
    public void onSoulClick(uint soulId) { }
    public void onItemClick(ItemContainer? slot) { }
}

[Unbuilt]
public enum WindowType { soulStar = 1, soulStarRefine = 2 }
