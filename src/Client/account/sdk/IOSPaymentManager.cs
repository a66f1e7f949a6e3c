namespace com.game.account;

/// <summary>
/// Keeps the receipts of the phone's store until the game server has seen them: a list of order ids for each role, and a receipt for each
/// order. Receipts are never logged.
/// </summary>
public sealed class IOSPaymentManager : Component
{
    private const char Separator = '|';

    public static IOSPaymentManager? Instance { get; private set; }

    /// <summary>The store has told what it sells.</summary>
    public static bool IsProductionLoaded { get; private set; }

    public static string CurRoleKey => $"{MeVo.instance.serverId}_{MeVo.instance.Id}";

    protected override void OnCreate() => Instance = this;

    /// <summary>The store answers.</summary>
    public void IOSPaymentCallBack(string data)
    {
        if (Json.TryParse(data) is not { IsObject: true } answer) return;
        var (name, receipt) = (answer["event"]?.Text, answer["receipt-data"]?.Text);
        Log.Info("IPhone payment callback :" + name);
        switch (name)
        {
            case "RequestProductsFinish": IsProductionLoaded = true; break;
            case "PE_PAYMENT_FAILED": MessageManager.Show(LanguageManager.GetWord("IOSPaymentManager_100")); break;
            case "PE_PAYMENT_PURCHAED" when !string.IsNullOrEmpty(receipt):
                SaveOrder(answer["roleKey"]?.Text ?? "", answer["identifier"]?.Text ?? "", new Json { ["receipt-data"] = receipt }.ToString());
                SendOrders();
                break;
        }
    }

    public static void SaveOrder(string roleKey, string orderId, string data)
    {
        if (orderId == "") return;
        if (roleKey == "") roleKey = CurRoleKey;
        App.Settings.SetText(roleKey, App.Settings.GetText(roleKey) + Separator + orderId);
        App.Settings.SetText(orderId, data);
        App.Settings.Save();
    }

    /// <summary>Sends every receipt that is kept for the role.</summary>
    public static void SendOrders()
    {
        foreach (var order in Orders()) SendOrder(App.Settings.GetText(order));
    }

    public static void SendOrder(string orderData) => AppNet.gameNet.send(Module_45.write_45_1(orderData));

    public static void RemoveOrder(string orderId)
    {
        App.Settings.Delete(orderId);
        List<string> left = [.. Orders()];
        left.Remove(orderId);
        App.Settings.SetText(CurRoleKey, string.Concat(left.Select(static order => Separator + order)));
    }

    private static string[] Orders() => App.Settings.GetText(CurRoleKey).Split(Separator, StringSplitOptions.RemoveEmptyEntries);
}
