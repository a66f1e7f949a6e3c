namespace com.game.module.ClimbTower;

[Unbuilt]
public sealed partial class ClimbTowerView : BaseView<ClimbTowerView>
{
    public void OpenView(bool isBack) { }
}
