/*
 * Runs the callback at once, without opening a list first.
 */
namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpListView : BaseView<TrumpListView>
{
    public void OpenToSelectPet(TRUMP_GROUP_TYPE type, Action callBack) => callBack();
}
