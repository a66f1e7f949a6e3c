namespace com.game.module.Recharge;

[Unbuilt]
public sealed partial class InitalChargeView : BaseView<InitalChargeView>
{
    public void TweenOpenView() { }
    public void AutoCloseView() { }
}
