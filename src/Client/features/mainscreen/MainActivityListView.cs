namespace com.game.module.main;

[Unbuilt]
public sealed partial class MainActivityListView : BaseView<MainActivityListView>
{
    public void openActivityView() { }
    public void openBenefitView() { }
}
