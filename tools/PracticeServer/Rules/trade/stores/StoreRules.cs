using static com.game.consts.StoreShopConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Each store draws one good for each cell of its row, four times a day or when the hero pays for it.</summary>
public static class StoreRules
{
    public const int Refreshes = 3, RefreshPrice = 20;
    private static readonly int[] Hours = [9, 12, 18, 21];

    public sealed class Stock
    {
        public long Period = -1;
        public List<PShopItem> Goods = [];
    }

    public sealed class Stores { public Dictionary<byte, Stock> ByType = []; }

    /// <summary>Counts the restockings since the beginning of time.</summary>
    public static long PeriodOf(Hero hero) => hero.Clock.Date.Ticks / TimeSpan.TicksPerDay * Hours.Length + Hours.Count(hour => hour <= hero.Clock.Date.Hour);

    public static object On(Hero hero, Request_5_9 request) => Describe(hero, request.type);

    public static object On(Hero hero, Request_5_10 request)
    {
        var good = StockOf(hero, request.type).Goods.ElementAtOrDefault(request.pos - 1);
        Need(good?.goodsId == request.goodsId, No.Over);
        Need(good!.count > 0, No.TimesLeft);
        var goods = Item(good.goodsId, good.num, true);
        hero.NeedRoom(goods);
        hero.Pay((MoneyType)good.priceType, good.price);
        good.count--;
        hero.Give(goods);
        return new GoodsBuyShopGoodsMsg_5_10 { type = request.type, pos = request.pos };
    }

    public static object On(Hero hero, Request_5_11 request)
    {
        var stock = StockOf(hero, request.type);
        hero.Daily($"store.{request.type}", Refreshes).Use(pay: () => hero.Pay(Diamonds(RefreshPrice)));
        stock.Goods = Draw(hero, request.type);
        hero.Send(Describe(hero, request.type));
        return new GoodsRefreshShopMsg_5_11 { type = request.type };
    }

    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var purse in Money.Purses.Values.Where(purse => hero.Count(purse) == 0)) hero.Set(purse, 5000);
    }

    [State(IsToldAtEntering = true)]
    public static LivenessCoinMsg_53_0 Liveliness(Hero hero) => new() { value = (uint)hero.Count(Currency.Liveliness) };

    private static GoodsShopInfoMsg_5_9 Describe(Hero hero, byte type)
    {
        var refreshes = hero.Daily($"store.{type}", Refreshes);
        return new()
        {
            type = type, items = StockOf(hero, type).Goods, refreshCount = (ushort)refreshes.Used, money = RefreshPrice,
            moneyType = refreshes.Left > 0 ? (byte)MoneyType.Diamond : default,
        };
    }

    private static Stock StockOf(Hero hero, byte type)
    {
        var stores = hero.Record<Stores>().ByType;
        if (stores.GetValueOrDefault(type)?.Period != PeriodOf(hero)) stores[type] = new() { Period = PeriodOf(hero), Goods = Draw(hero, type) };
        return stores[type];
    }

    /// <summary>A cell lists what it may hold, each as item and count, money and price, and how often it can be bought.</summary>
    private static List<PShopItem> Draw(Hero hero, byte type)
    {
        if (Rows<SysStoresVo>().LastOrDefault(row => row.type == type && row.lvl <= hero.Level) is not { } row) return [];
        uint[][][][] cells = [row.cell_1, row.cell_2, row.cell_3, row.cell_4, row.cell_5,
            row.cell_6, row.cell_7, row.cell_8, row.cell_9, row.cell_10, row.cell_11, row.cell_12];
        return [.. cells.Take(row.cell_number).Select(cell => hero.Chance.Pick(cell)).Select(static (good, index) => new PShopItem
        {
            pos = (byte)(index + 1), goodsId = good[0][0], num = (ushort)good[0][1], priceType = (byte)good[1][0], price = good[1][1],
            count = (ushort)good[2][0], countLimit = (ushort)good[2][0], type = (byte)(good[2][0] > 1 ? 2 : 1),
        })];
    }
}
