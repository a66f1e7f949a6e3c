/*
 * Offers an Open call that does nothing with its id.
 */
namespace com.game.module.DailyDungeon;

[Unbuilt]
public sealed partial class DailyDungeonEnterView : BaseView<DailyDungeonEnterView>
{
    public void Open(int id) { }
}
