/*
 * Checks that an order reaches the payment kit only when the server has accepted it and the
 * player's request is still open. A Kit registered with Host takes the place of the real one and
 * keeps the orders that it is told to pay.
 */
using com.game.account;
using com.game.module.Mall;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Account;

public class ServerOrderTests
{
    public sealed class Kit
    {
        public List<string> Orders { get; } = [];
        /// <summary>
        /// Keeps only extInfo, which carries the server's order.
        /// </summary>
        public void pay(string order) => Orders.Add(Json.Parse(order)["extInfo"]!.Text);
    }

    [Fact]
    public void Only_an_order_that_the_server_accepts_is_paid()
    {
        using var visit = new Visit();
        visit.Start().Enter("Wanda").UntilRoles();
        var kit = new Kit();
        Host.Register(HostSDKManager.SDK_JAVA_CLASS, kit);

        MallMode.Instance.ApplyPayOrderInfo(new());
        MallMode.Instance.GetPayOrderInfo(new() { code = 1, order = "refused", submitTime = "" });
        // This answer bears no error, but the refusal has already ended the request, so nothing is
        // paid.
        MallMode.Instance.GetPayOrderInfo(new() { order = "late", submitTime = "" });
        Assert.Empty(kit.Orders);

        // A new request is needed before an answer counts again.
        MallMode.Instance.ApplyPayOrderInfo(new());
        MallMode.Instance.GetPayOrderInfo(new() { order = "accepted", submitTime = "" });
        Assert.Equal(["accepted"], kit.Orders);
    }
}
