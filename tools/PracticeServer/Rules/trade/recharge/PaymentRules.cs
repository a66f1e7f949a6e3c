namespace Lanternvale.PracticeServer.Rules;

/// <summary>A payment has come in, whatever it bought.</summary>
/// <param name="Diamonds">What it is worth without any bonus: ten for each coin.</param>
public sealed record ToppedUp(uint Diamonds) : Deed;

/// <summary>An order names only its amount. A feature that sells something at that price takes it; what nobody takes becomes diamonds.</summary>
public sealed class Purchase(uint amount)
{
    public bool IsTaken { get; private set; }

    /// <summary>True if the purchase is at this price and now the asker's to deliver.</summary>
    public bool Take(long price) => !IsTaken && (IsTaken = amount == price);
}

/// <summary>Orders, and the diamonds that they bring. Each is credited once.</summary>
public static class PaymentRules
{
    public const uint DiamondsPerCoin = 10;
    private const uint LargestAmount = 10_000;
    private const int MonthCard = 2;

    public sealed class Payments
    {
        /// <summary>The prices that have brought diamonds.</summary>
        public List<uint> Amounts = [];

        public uint Diamonds;

        /// <summary>The amount of each order that has been credited.</summary>
        public Dictionary<string, uint> Orders = [];

        /// <summary>The VIP gifts and the gifts for the first amounts that have been taken.</summary>
        public List<byte> Gifts = [], Stages = [];

        /// <summary>Gear that is to come appraised, and may wait in the mail until then.</summary>
        public List<uint> PromisedGear = [];
    }

    public static void On(World world, Started _) => world.Clock.Every(0.1, () => world.Till.Empty(order =>
    {
        if (world.Find(order.HeroId) is not { IsInvented: false } hero || order.Amount is 0 or > LargestAmount) return false;
        if (hero.Record<Payments>().Orders.TryAdd(order.Id, order.Amount)) world.Guard(() => Settle(hero, order.Amount));
        return world.Save() ? true : null;
    }));

    /// <summary>Delivers what an amount buys.</summary>
    public static void Settle(Hero hero, uint amount) => Credit(hero, amount, hero.Raise(new Purchase(amount)).IsTaken ? 0 : DiamondsFor(hero, amount));

    /// <summary>Books a payment that brings so many diamonds.</summary>
    public static void Credit(Hero hero, uint amount, uint diamonds)
    {
        var paid = hero.Record<Payments>();
        if (diamonds > 0 && !paid.Amounts.Contains(amount)) paid.Amounts.Add(amount);
        if (FindRow<SysPay>(amount) is { type: MonthCard }) MonthCardRules.Renew(hero);
        paid.Diamonds += amount * DiamondsPerCoin;
        hero.Give(Diamonds(diamonds));
        if (diamonds > 0) hero.Send(new PayPayResultMsg_45_32 { diam = diamonds });
        hero.Did(new ToppedUp(amount * DiamondsPerCoin));
    }

    [State]
    public static PayPayGoodsInfoMsg_45_3 Paid(Hero hero) =>
        new() { moneyList = hero.Record<Payments>().Amounts, monthCardDays = (byte)Math.Min(MonthCardRules.DaysLeft(hero), byte.MaxValue) };

    public static object On(Hero _, Request_45_5 __) =>
        new PayPayCodeMsg_45_5 { info1 = [.. Rows<SysPay>().Select(static row => new PKeyString { key = (uint)row.money, val = $"diamonds.{row.money}" })] };

    public static object On(Hero hero, Request_45_6 request)
    {
        Need(request.pay > 0, No.SuchThing);
        return new PayGioneePayOrderMsg_45_6 { order = $"{hero.World.NewId()}", submitTime = $"{hero.Clock.Now}" };
    }

    /// <summary>A client's word brings no diamonds: this only acknowledges what the shop has reported.</summary>
    public static object On(Hero hero, Request_45_30 request)
    {
        Need(hero.Record<Payments>().Orders.ContainsValue(request.money), No.SuchThing);
        return new PayTencentPay2Msg_45_30 { orderId = request.orderId };
    }

    /// <summary>The same for a store whose receipt is the order's id.</summary>
    public static object On(Hero hero, Request_45_31 request) =>
        request.orderInfo is [_, var product, var receipt] && hero.Record<Payments>().Orders.ContainsKey(receipt)
            ? new PayGpPayMsg_45_31 { productId = product }
            : throw No.SuchThing;

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Payments>().Amounts = [6, 68];
        hero.Record<Payments>().Diamonds = 740;
        hero.Record<Payments>().Stages = [1];
    }

    private static uint DiamondsFor(Hero hero, uint amount)
    {
        var price = FindRow<SysPay>(amount) ?? new() { diamond = (int)(amount * DiamondsPerCoin) };
        var paid = hero.Record<Payments>().Amounts;
        if (price.type == MonthCard) return (uint)price.diamond;
        var isFirst = paid.TrueForAll(static earlier => FindRow<SysPay>(earlier) is { type: MonthCard });
        var extra = isFirst ? price.diamond : !paid.Contains(amount) && price.doublebonus > 0 ? price.doublebonus : price.bonus;
        return (uint)(price.diamond + extra + Math.Round(price.diamond * (decimal)Row<SysVipInfoVo>(hero.Vip).diam_bonus / 10_000, MidpointRounding.ToEven));
    }
}
