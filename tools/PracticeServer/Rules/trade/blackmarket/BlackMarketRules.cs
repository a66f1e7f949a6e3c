namespace Lanternvale.PracticeServer.Rules;

/// <summary>Six slots, drawn anew every few hours or for a price. The offer is never pushed: it would open the panel.</summary>
public static class BlackMarketRules
{
    public const uint Coins = GoodsConst.BLACK_COIN;
    public const int Slots = 6, Period = 4 * 3600, Refreshes = 5;
    public static readonly Refusal TooFewCoins = new(7001);
    private const byte WithItem = 1;

    private static readonly (uint Goods, ushort Count, uint Price)[] Wares =
    [
        (100002, 5, 40), (100003, 2, 60), (100013, 3, 45), (100016, 3, 45), (100019, 4, 30), (100020, 2, 50), (100095, 1, 120), (100162, 1, 70),
        (100178, 1, 70), (100218, 1, 70), (100238, 5, 25), (100246, 1, 90), (22005, 1, 150), (22006, 1, 150), (22014, 1, 220),
    ];

    public sealed class Offer
    {
        public uint Until;
        public List<PBlackMarket> Slots = [];
    }

    [State(IsToldAtEntering = true)]
    public static BlackMarketBlackCoinMsg_70_1 Purse(Hero hero) => new() { coin = (uint)hero.Count(Coins) };

    public static object On(Hero hero, Request_70_2 _)
    {
        var offer = hero.Record<Offer>();
        hero.Clock.Shorten(ref offer.Until, Period);
        if (offer.Until <= hero.Clock.Now)
        {
            offer.Until = hero.Clock.Now + Period;
            offer.Slots = Draw(hero);
        }
        return new BlackMarketInfoMsg_70_2
        {
            nextTimeRe = (ushort)(offer.Until - hero.Clock.Now), diamRefreshCount = PaidRefreshes(hero), diamRefreshMaxCount = Refreshes, posInfo = offer.Slots,
        };
    }

    public static object On(Hero hero, Request_70_3 asked)
    {
        var slot = hero.Record<Offer>().Slots.Find(slot => slot.pos == asked.pos && slot.canBuy) ?? throw No.Over;
        Need(hero.Count(Coins) >= slot.price, TooFewCoins);
        hero.Trade(Item(Coins, slot.price), Item(slot.goodsId, slot.num));
        slot.canBuy = false;
        return new BlackMarketBuyMsg_70_3 { pos = slot.pos };
    }

    public static object On(Hero hero, Request_70_4 asked)
    {
        var prices = Row<SysPriceVo>(PriceConst.BlackMartketRefresh).diam;
        var price = Diamonds(prices[Math.Min(PaidRefreshes(hero), prices.Length - 1)]);
        if (asked.type == WithItem) hero.Pay(Item(GoodsConst.BLACK_REFRESH_ID));
        else hero.Daily("blackmarket", Refreshes).Use(pay: () => hero.Pay(price));
        return new BlackMarketRefreshMsg_70_4
        {
            diamRefreshCount = PaidRefreshes(hero), diamRefreshMaxCount = Refreshes, posInfo = hero.Record<Offer>().Slots = Draw(hero),
        };
    }

    public static void On(Hero hero, NewVeteran _) => hero.Set(Coins, 600);

    private static ushort PaidRefreshes(Hero hero) => (ushort)hero.Daily("blackmarket", Refreshes).Used;

    private static List<PBlackMarket> Draw(Hero hero) => [.. Wares.OrderBy(_ => hero.Chance.Next()).Take(Slots).Select(static (ware, i) =>
        new PBlackMarket { pos = (byte)(i + 1), goodsId = ware.Goods, num = ware.Count, price = ware.Price, canBuy = true })];
}
