namespace com.game.module.ResourceFight;

[Unbuilt]
public sealed partial class TreasureRobView : BaseView<TreasureRobView>
{
    public void OpenView(int panelId, Action goBack) { }
}
