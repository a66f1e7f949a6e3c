namespace com.game.module.Activities;

[Unbuilt]
public sealed partial class HuoYueTipsView : BaseView<HuoYueTipsView>
{
    public void OpenView(PDailyGiftItem vo) { }
}
