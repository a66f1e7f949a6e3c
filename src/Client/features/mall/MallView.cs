/*
 * Exposes the buying dialog, which stays null until this class sets it.
 */
namespace com.game.module.Mall;

/// <summary>The mall.</summary>
[Unbuilt]
public sealed partial class MallView : BaseView<MallView>
{
    public MallPuyView? buyView { get; private set; }
}
