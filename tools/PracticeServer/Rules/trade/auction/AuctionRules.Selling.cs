using com.game.module.Auction;

namespace Lanternvale.PracticeServer.Rules;

// The stall. A lot that is taken off stays in it; taken off once more, it goes back into the bag.
public static partial class AuctionRules
{
    public const uint RiverWhetstone = 100003, SunStone = 100095;
    public static readonly Refusal NotTraded = new(7103), TooCheap = new(7104), StallFull = new(7105), TooFresh = new(7108);
    private const uint KeptForDays = 15, Day = 24 * 3600;

    public static object On(Hero hero, Request_71_2 _) => new AuctionHouseBoothMsg_71_2 { items = Describe(hero, StallOf(hero)) };

    public static object On(Hero hero, Request_71_3 asked)
    {
        var prices = ForSale(hero).Where(lot => lot.Goods.goodsId == asked.goodsId).Select(static lot => lot.Price).ToList();
        return new AuctionHouseSaleInfoMsg_71_3
        {
            num = (ushort)prices.Count, minPrice = prices.FirstOrDefault(), maxPrice = prices.LastOrDefault(),
            avePrice = (uint)prices.DefaultIfEmpty().Average(static price => price), priceLimit = Traded.Of(asked.goodsId)?.Floor ?? 0,
        };
    }

    /// <summary>The device's clock may have been ahead when they were bought. What may be sold again is like any other.</summary>
    public static void On(Hero hero, Came _)
    {
        foreach (var goods in hero.Goods.InBag)
        {
            hero.Clock.Shorten(ref goods.auctionTime, 0);
            if (goods.auctionTime + KeptForDays * Day <= hero.Clock.Now) goods.auctionTime = 0;
        }
    }

    /// <summary>What has found a buyer while the seller was away is paid for without a visit to the house.</summary>
    public static void On(Hero hero, Entered _) =>
        hero.Every(AuctionHouse.BargainGoesAfter + 1, () => hero.World.Record<AuctionHouse>().SellBargains(hero.World));

    public static object On(Hero hero, Request_71_4 asked)
    {
        hero.NeedGate(UIGuideConst.AUCTION_BUY_LIMIT);
        TradePassword.Check(hero, asked.passwd);
        var goods = hero.Goods.Carried(asked.id);
        Need(goods.bind == 0, NotTraded);
        Need(goods.auctionTime + KeptForDays * Day <= hero.Clock.Now, TooFresh);
        Need(StallOf(hero).Count < Numbers(Row<SysVipDroitVo>(hero.Vip * 100 + AuctionMode.StallPrivilege).value)[0], StallFull);
        PayForPlace(hero, goods, asked.price);
        AuctionHouse.Of(hero.World).Add(hero, TakeOne(hero, goods), asked.price);
        return new AuctionHouseSaleMsg_71_4();
    }

    public static object On(Hero hero, Request_71_12 asked)
    {
        TradePassword.Check(hero, asked.passwd);
        var lot = StallOf(hero).Find(lot => lot.Id == asked.itemId) ?? throw Gone;
        Need(lot.Ends <= hero.Clock.Now, No.NotNow);
        PayForPlace(hero, lot.Goods, asked.price);
        lot.Price = asked.price;
        lot.Began = hero.Clock.Now;
        lot.Ends = hero.Clock.Now + AuctionHouse.Lasts;
        return new AuctionHouseSaleAgainMsg_71_12();
    }

    public static object On(Hero hero, Request_71_10 asked)
    {
        var lot = StallOf(hero).Find(lot => lot.Id == asked.itemId) ?? throw Gone;
        if (lot.Ends > hero.Clock.Now) lot.Ends = hero.Clock.Now;
        else
        {
            hero.Goods.Return(lot.Goods);
            hero.World.Record<AuctionHouse>().Lots.Remove(lot);
        }
        return new AuctionHouseSaleOffMsg_71_10();
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var (house, now) = (hero.World.Record<AuctionHouse>(), hero.Clock.Now);
        house.Add(hero, hero.Goods.Make(SunStone), 240).Watchers = [Cast.FirstId, Cast.FirstId + 1, Cast.FirstId + 2];
        house.Add(hero, hero.Goods.Make(RiverWhetstone), 95, seconds: 0);
        hero.Record<Account>().Sales = [Log(RiverWhetstone, 38, 1), Log(SunStone, 120, 3)];
        hero.Record<Account>().Purchases = [Log(RiverWhetstone, 24, 20)];

        PTradeLog Log(uint kind, uint price, uint daysAgo) => new() { name = Row<SysItemVo>(kind).name, price = price, time = now - daysAgo * Day };
    }

    private static List<Lot> StallOf(Hero hero) => AuctionHouse.Of(hero.World).Lots.FindAll(lot => lot.Seller == hero.Id);

    private static PGoods TakeOne(Hero hero, PGoods stack)
    {
        if (stack.count == 1)
        {
            hero.Goods.Remove(stack);
            return stack;
        }
        stack.count--;
        return hero.Goods.Make(stack.goodsId);
    }

    private static void PayForPlace(Hero hero, PGoods goods, uint price)
    {
        Need(price >= (Traded.Of(goods.goodsId) ?? throw NotTraded).Floor, TooCheap);
        hero.Pay(Gold(Math.Min(10L * price + 990, 100_000)));
        hero.After(AuctionHouse.NoticedAfter(hero.World, hero.Id) + 1, () => AuctionHouse.Of(hero.World));
    }
}
