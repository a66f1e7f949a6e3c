namespace com.game.module.Recharge;

[Unbuilt]
public sealed partial class PayView : BaseView<PayView>
{
    public void ClearTencentOrder(string orderId) { }
    public void GoToPay(int amount, int money, string productNum, string productName, bool IsTouzi) { }
}
