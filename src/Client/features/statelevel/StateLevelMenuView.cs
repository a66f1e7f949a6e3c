/*
 * Takes the call for the state level menu and does nothing on it.
 */
namespace com.game.module.StateLevel;

[Unbuilt]
public sealed partial class StateLevelMenuView : BaseView<StateLevelMenuView>
{
    public void OpenViewStateLevel() { }
}
