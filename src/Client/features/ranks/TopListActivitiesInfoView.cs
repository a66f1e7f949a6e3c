namespace com.game.module.Ranks;

[Unbuilt]
public sealed partial class TopListActivitiesInfoView : BaseView<TopListActivitiesInfoView>
{
    public void OpenView(uint id) { }
}
