namespace com.game.module.KingWar;

[Unbuilt]
public sealed partial class KingWarTop3View : BaseView<KingWarTop3View>
{
    public void SetModeVisible(bool isVisible) { }
}
