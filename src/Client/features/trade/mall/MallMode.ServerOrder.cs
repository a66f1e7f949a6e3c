namespace com.game.module.Mall;

// Two channels want an order of the game server's before the platform takes the money.
public sealed partial class MallMode
{
    private SDKPayData? pendingPayment;

    /// <summary>Asks the server for an order; the platform's payment begins when it comes.</summary>
    public void ApplyPayOrderInfo(SDKPayData data)
    {
        pendingPayment = data;
        SendAndWait(Module_45.write_45_6((uint)data.amount));
    }

    /// <summary>A refused order ends the payment: nothing is charged for it.</summary>
    public void GetPayOrderInfo(PayGioneePayOrderMsg_45_6 message)
    {
        var payment = pendingPayment;
        pendingPayment = null;
        if (message.code != 0) ErrorCodeManager.ShowError(message.code);
        else if (payment == null) Log.Error("错误的45_6回调!");
        else
        {
            payment.extInfo = message.order;
            payment.extInfo2 = message.submitTime;
            Main.MySDKManager.SDKPay(payment);
        }
    }
}
