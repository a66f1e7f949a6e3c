using System.Globalization;

namespace com.game.module.Recharge;

// Two stores leave it to the client to tell the server of a payment.
public sealed partial class PayView
{
    private static readonly string[] WithInventory = ["001001", "001003", "001004", "001007", "001008", "001009"];

    /// <summary>The platform's word on a payment. It may hold a receipt, so it is never logged.</summary>
    public void PayComplete(Json result)
    {
        if (result["retCode"]?.Text != "0" || result["saveNum"] is not { } paid) return;
        if (GameConst.IsYingYongBao)
        {
            PendingOrders.Add(string.Create(CultureInfo.InvariantCulture, $"pay-{MeVo.instance.Id}-{TimeUtil.GetServerDateTime():yyyyMMddHHmmss}"), paid.Text);
            CheckTencentConfirmOrder();
        }
        if (SDKType.Is(WithInventory) && result["channel"]?.Text == "google")
            Send(Module_45.write_45_31([result["extdata"]?.Text ?? "", result["productid"]?.Text ?? "", result["token"]?.Text ?? ""]));
    }

    /// <summary>Sends every order that the server has not acknowledged yet.</summary>
    public void CheckTencentConfirmOrder()
    {
        if (!GameConst.IsYingYongBao) return;
        foreach (var (order, amount) in PendingOrders.All)
        {
            Log.Warning($"CheckTencentConfirmOrder:{order},{amount}");
            if (uint.TryParse(amount, NumberStyles.None, CultureInfo.InvariantCulture, out var money)) Send(Module_45.write_45_30(order, money));
            else Log.Error($"the order {order} cannot be confirmed: its amount '{amount}' is no number");
        }
    }

    public void ClearTencentOrder(string orderId) => PendingOrders.Remove(orderId);

    /// <summary>Purchases that the store has not finished come back as payments.</summary>
    [At(RoleEntered.StoreOrders)]
    public void GetOrderList()
    {
        if (!SDKType.Is(WithInventory) || Main.MySDKManager is not EngAndroidSDKManager store) return;
        store.payCallback = PayComplete;
        store.QueryInventory();
    }

    [At(RoleEntered.UnconfirmedOrders)]
    private void ConfirmOldOrders()
    {
        if (!LoginControl.Instance.IsNewRole) CheckTencentConfirmOrder();
    }
}
