/*
 * Takes the level that is needed and shows nothing for it.
 */
namespace com.game.module.Tasks;

[Unbuilt]
public sealed partial class NeedLevelUpPanel : BaseView<NeedLevelUpPanel>
{
    public void ShowPanel(int needLv) { }
}
