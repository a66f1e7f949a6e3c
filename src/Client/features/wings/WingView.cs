namespace com.game.module.Wings;

[Unbuilt]
public sealed partial class WingView : BaseView<WingView>
{
    public void OpenView(WingViewType type) { }
}

public enum WingViewType { Advanced, Awaken, Change }
