/*
 * Offers an Open call that does nothing with its id.
 */
namespace com.game.module.DailyDungeon;

[Unbuilt]
public sealed partial class DailyDungeonEnterGoldView : BaseView<DailyDungeonEnterGoldView>
{
    public void Open(int id) { }
}
