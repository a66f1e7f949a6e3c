using System.Collections;
using System.Globalization;
using Lanternvale.Engine;

namespace com.game.account;

/// <summary>
/// The shop behind the stand-in for the publisher's kit. No money moves: it reports each order to the shop service, which has it credited
/// once. An order stays on the disk until the service has decided on it, so neither a lost connection nor a restart loses one.
/// </summary>
internal sealed class PracticeShop(Action<Json> answer)
{
    private const string Key = "practice_shop_orders", Undecided = "wait";
    private const float Patience = 10, AskAgainAfter = 0.2f, TryAgainAfter = 5;

    private bool isReporting;

    private static List<Json> Orders
    {
        get => Json.TryParse(App.Settings.GetText(Key, "[]")) is { IsList: true } orders ? [.. orders] : [];
        set
        {
            App.Settings.SetText(Key, Json.List(value).ToString());
            App.Settings.Save();
        }
    }

    /// <summary>
    /// Names the price and asks, as any kit does: what the player pressed may have come up under the pointer. Without an amount there is nothing
    /// to ask.
    /// </summary>
    public void Offer(Json order)
    {
        if (!int.TryParse(order["amount"]?.Text, CultureInfo.InvariantCulture, out var price) || price == 0) Take(order);
        else Lifetimes.Map.Ask(
            LanguageManager.GetWord("PracticeShop.Offer", [order["productName"]?.Text ?? "", StringUtils.showRMB(price)]), () => Take(order),
            LanguageManager.GetWord("PracticeShop.Buy"));
    }

    /// <summary>Only what the service needs is kept: the rest may hold the account's keys.</summary>
    private void Take(Json order)
    {
        Orders = [.. Orders, new() { ["orderId"] = order["orderId"], ["serverId"] = order["serverId"], ["roleId"] = order["roleId"], ["amount"] = order["amount"] }];
        ReportWhatIsLeft();
    }

    public void ReportWhatIsLeft()
    {
        if (!isReporting && Orders.Count > 0) Routines.Start(null, Report());
    }

    private IEnumerator Report()
    {
        isReporting = true;
        while (Orders is [var order, ..])
        {
            var call = HttpCall.PostForm(
                ServiceAddresses.Of(Service.Shop, EditionGroup.Mainland) + "/pay", order.Keys.ToDictionary(static key => key, key => order[key]?.Text ?? ""), Patience);
            yield return call;
            switch (Json.TryParse(call.Text) is { IsObject: true } reply ? reply["retCode"]?.Text : null)
            {
                case null:
                    Log.Warning($"the shop does not answer, and the order is kept: {call.Error}");
                    yield return Wait.Seconds(TryAgainAfter);
                    break;
                case Undecided:
                    yield return Wait.Seconds(AskAgainAfter);
                    break;
                case var code:
                    Orders = Orders[1..];
                    answer(new() { ["retCode"] = code, ["saveNum"] = order["amount"] });
                    break;
            }
        }
        isReporting = false;
    }
}
