namespace com.game.module.marry;

[Unbuilt]
public sealed partial class MarryLifeView : BaseView<MarryLifeView>
{
    public void OpenDetailView(NAVIGATION_TYPE page) { }
}

[Unbuilt]
public enum NAVIGATION_TYPE { NAV_Ring, NAV_Copy = 4 }
