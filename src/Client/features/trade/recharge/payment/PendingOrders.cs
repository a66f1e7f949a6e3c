namespace com.game.module.Recharge;

/// <summary>A role's paid orders that the server has yet to acknowledge. Each change is on the disk at once: money hangs on it.</summary>
public static class PendingOrders
{
    private const string Orders = "Tencent_Pay_Order_List", Amounts = "Tencent_Pay_Money_List", Unreadable = "?";
    private const char Separator = '#';

    public static List<(string Order, string Amount)> All
    {
        get
        {
            var amounts = Read(Amounts);
            return [.. Read(Orders).Select((order, i) => (order, amounts.ElementAtOrDefault(i) ?? Unreadable))];
        }
    }

    /// <summary>An amount that would not fill exactly one place of the list must not shift those of the other orders.</summary>
    public static void Add(string order, string amount) => Write([.. All, (order, amount == "" || amount.Contains(Separator) ? Unreadable : amount)]);

    /// <summary>Of two orders of the same second, only the first.</summary>
    public static void Remove(string order)
    {
        var all = All;
        if (all.FindIndex(entry => entry.Order == order) is not (>= 0 and var place)) return;
        all.RemoveAt(place);
        Write(all);
    }

    private static string[] Read(string key) => LocalVarManager.GetString(key).Split(Separator, StringSplitOptions.RemoveEmptyEntries);

    private static void Write(List<(string Order, string Amount)> all)
    {
        LocalVarManager.SetString(Orders, string.Join(Separator, all.Select(static entry => entry.Order)));
        LocalVarManager.SetString(Amounts, string.Join(Separator, all.Select(static entry => entry.Amount)));
        App.Settings.Save();
    }
}
