namespace com.game.module.RedTower;

[Unbuilt]
public sealed partial class RedTowerView : BaseView<RedTowerView>
{
    public void UpdateNum() { }
}
