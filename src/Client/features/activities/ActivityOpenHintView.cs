namespace com.game.module.Activities;

[Unbuilt]
public sealed partial class ActivityOpenHintView : BaseView<ActivityOpenHintView>
{
    public void OpenTheView(SysDailyActivityVo vo) { }
}
