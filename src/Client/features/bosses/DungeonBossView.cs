/*
 * Accepts a call to open by type; its body does nothing.
 */
namespace com.game.module.WildBoss;

[Unbuilt]
public sealed partial class DungeonBossView : BaseView<DungeonBossView>
{
    public void OpenView(int type) { }
}
