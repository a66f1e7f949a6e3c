namespace com.game.module.Mall;

// What the server says of payments, and of the gifts for the first ones.
public sealed partial class MallControl
{
    private const int TreasureBagFrom = 88, WholeMonth = 30;
    private const string OrdersToConfirm = "Tencent_Pay_Need_Confirm";

    /// <summary>The platform has been told of the month card in this run.</summary>
    private bool updateInfo;

    public void OpenView() => MallMainView.Instance.OpenView();

    [At(FirstEntry.FirstPay)]
    public void RequestFirstPayInfo() => Send(Module_29.write_29_9());

    /// <param name="type">The VIP level whose gift it is; 0 for that of the first payment.</param>
    public void GetFirstPayReward(byte type) => SendOnce(Module_29.write_29_10(type));

    [At(FirstEntry.MallGift)]
    public void Send29_76() => Send(Module_29.write_29_76());

    public void Send29_77(byte id) => SendOnce(Module_29.write_29_77(id));

    private void Fun_45_1(INetData data)
    {
        if (GameConst.IsYingYongBao) LocalVarManager.SetBool(OrdersToConfirm, false);
    }

    private void Fun_45_3(INetData data) => Mode.UpdatePayInfo(data.Read<PayPayGoodsInfoMsg_45_3>());
    private void Fun_45_5(INetData data) => Mode.UpdateGoodsCodes(data.Read<PayPayCodeMsg_45_5>());
    private void Fun_45_6(INetData data) => Mode.GetPayOrderInfo(data.Read<PayGioneePayOrderMsg_45_6>());

    private void Fun_45_7(INetData data)
    {
        var order = data.Read<PayTwPayOrderMsg_45_7>().order;
        Log.Info("45_7:" + order);
        if (order != "") PlatformInterface.payFeedback(order);
    }

    private void Fun_45_30(INetData data)
    {
        var reply = data.Read<PayTencentPay2Msg_45_30>();
        if (!Refused(reply.code)) PayView.Instance.ClearTencentOrder(reply.orderId);
    }

    /// <summary>The store hears of the outcome either way.</summary>
    private void Fun_45_31(INetData data)
    {
        var reply = data.Read<PayGpPayMsg_45_31>();
        Refused(reply.code);
        Main.MySDKManager.PayFeedback(new Json { ["productId"] = reply.productId, ["code"] = $"{reply.code}" }.ToString());
    }

    private void Fun_45_32(INetData data)
    {
        var diamonds = data.Read<PayPayResultMsg_45_32>().diam;
        if (diamonds >= TreasureBagFrom && TreasureBagMode.Instance.IsOpen) TreasureBagControl.Instance.write_120_1();
        Lifetimes.Player.Tell(Word("MallControl_300", diamonds));
        Mode.IsPay = true;
        if (GameConst.IsKr && !updateInfo && Mode.mouthCardLeftDay >= WholeMonth)
        {
            updateInfo = true;
            Main.MySDKManager.extFunc("MonthCard", "");
        }
        if (GameConst.IsFantiVer) Main.MySDKManager.PayFeedback(new Json { ["diam"] = diamonds }.ToString());
    }

    private void Fun_29_9(INetData data)
    {
        var message = data.Read<GiftVipPayInfoMsg_29_9>();
        VIPModel.Instance.UpdateVipAwardl(message.vipIds);
        Mode.UpdateFirstPay(message.firstPayState);
    }

    private void Fun_29_10(INetData data) => IfGranted(data.Read<GiftGetVipPayRewardMsg_29_10>(), _ => Mode.GiftClaimed());
    private void Fun_29_76(INetData data) => Mode.UpdateInitalInfo(data.Read<GiftInitalChargeMsg_29_76>());
    private void Fun_29_77(INetData data) => IfGranted(data.Read<GiftInitalChargeRewardMsg_29_77>(), reply => Mode.StageClaimed(reply.id));
}
