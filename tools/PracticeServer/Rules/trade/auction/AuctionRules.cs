namespace Lanternvale.PracticeServer.Rules;

/// <summary>Looking through the offers, watching and buying them.</summary>
public static partial class AuctionRules
{
    public const uint DailyLimit = 5000;
    public static readonly Refusal Gone = new(7101), OwnLot = new(7106), OverLimit = new(7107), WatchListFull = new(7109);
    private const int PageSize = 8;
    private const byte OnSale = 1, OffSale = 2, Ascending = 1, Watch = 1;

    private static readonly (string Name, string[] Below)[] Categories =
    [
        ("Equipment", ["Weapons", "Armour", "Boots", "Jewellery", "Companions"]),
        ("Materials", ["Stones", "Polish", "Lenses"]), ("Gems", ["Rubies", "Sapphires", "Topazes"]),
    ];

    private static readonly (byte Color, string Name)[] Qualities = [(3, "Blue"), (4, "Purple"), (5, "Orange")];

    public sealed class Account
    {
        public uint SpentToday;
        public List<PTradeLog> Sales = [], Purchases = [];
    }

    public static object On(Hero hero, Request_71_20 _) => new AuctionHouseFilterInfoMsg_71_20
    {
        typeInfo = [.. Categories.Select(static (category, i) => new PAuctionHouseType
        {
            type = (byte)(i + 1), name = category.Name,
            subtypes = [.. category.Below.Select(static (name, j) => new PAuctionHouseSubtype { subtype = (byte)(j + 1), name = name })],
        })],
        filter = [.. from type in (byte[])[1, 2] from quality in Qualities select new PAuctionHouseFilter { type = type, filter = quality.Color, name = quality.Name }],
    };

    public static object On(Hero hero, Request_71_21 _) => new AuctionHouseGoodsIdsMsg_71_21 { list = [.. Traded.All.Select(static kind => kind.Id)] };

    public static object On(Hero hero, Request_71_22 _) => new AuctionHouseAmountMsg_71_22 { num = DailyLimit - hero.Record<Account>().SpentToday };

    /// <summary>The client keeps its filter and subcategory when they are no longer on the screen; then they do not count.</summary>
    public static object On(Hero hero, Request_71_1 asked)
    {
        var lots = ForSale(hero).Where(lot => asked.type == 0 || Traded.Of(lot.Goods.goodsId) is { } kind && kind.Type == asked.type
            && (asked.subtype == 0 || kind.SubType == asked.subtype) && (asked.filter == 0 || asked.type > 2 || kind.Color == asked.filter)
            && (asked.job == 0 || kind.Job == 0 || kind.Job == asked.job));
        var pages = (asked.order == Ascending ? lots : lots.Reverse()).Chunk(PageSize).ToList();
        var page = Math.Clamp(asked.page, 1, Math.Max(pages.Count, 1));
        return new AuctionHouseInfoMsg_71_1
        {
            page = (byte)page, pageSum = (byte)Math.Max(pages.Count, 1), items = Describe(hero, pages.ElementAtOrDefault(page - 1) ?? []),
        };
    }

    public static object On(Hero hero, Request_71_11 asked)
    {
        var kind = Traded.Of(asked.goodsId);
        return new AuctionHouseSearchMsg_71_11
        {
            tag = asked.tag, type = kind?.Type ?? 0, subtype = kind?.SubType ?? 0, filter = (byte)(kind?.Color ?? 0),
            items = Describe(hero, ForSale(hero).Where(lot => lot.Goods.goodsId == asked.goodsId)),
        };
    }

    public static object On(Hero hero, Request_71_7 _) =>
        new AuctionHouseAttentionInfoMsg_71_7 { items = Describe(hero, ForSale(hero).Where(lot => lot.Watchers.Contains(hero.Id))) };

    public static object On(Hero hero, Request_71_6 asked)
    {
        var lot = ForSale(hero).Find(lot => lot.Id == asked.itemId) ?? throw Gone;
        if (asked.type != Watch) lot.Watchers.Remove(hero.Id);
        else
        {
            Need(ForSale(hero).Count(other => other.Watchers.Contains(hero.Id)) < PageSize, WatchListFull);
            lot.Watchers.Add(hero.Id);
        }
        return new AuctionHouseAttentionMsg_71_6 { itemId = lot.Id, type = asked.type };
    }

    public static object On(Hero hero, Request_71_5 asked)
    {
        hero.NeedGate(UIGuideConst.AUCTION_BUY_LIMIT);
        TradePassword.Check(hero, asked.passwd);
        var lot = ForSale(hero).Find(lot => lot.Id == asked.itemId) ?? throw Gone;
        var account = hero.Record<Account>();
        Need(lot.Seller != hero.Id, OwnLot);
        Need(lot.Price <= DailyLimit - account.SpentToday, OverLimit);
        Need(hero.Goods.RoomIn(Belongings.HomeOf(lot.Goods.goodsId)) > 0, No.Room);
        hero.Pay(Diamonds(lot.Price));
        hero.Goods.Return(lot.Goods).auctionTime = hero.Clock.Now;
        account.SpentToday += lot.Price;
        account.Purchases.Insert(0, LogOf(lot, hero.Clock.Now));
        hero.World.Record<AuctionHouse>().Close(hero.World, lot);
        hero.Send(On(hero, new Request_71_22()));
        return new AuctionHouseBuyMsg_71_5();
    }

    public static object On(Hero hero, Request_71_8 _)
    {
        AuctionHouse.Of(hero.World);
        return new AuctionHouseTradeLogMsg_71_8 { saleLog = [.. hero.Record<Account>().Sales.Take(50)], buyLog = [.. hero.Record<Account>().Purchases.Take(50)] };
    }

    public static object On(Hero hero, Request_71_9 _)
    {
        hero.Record<Account>().Sales = [];
        hero.Record<Account>().Purchases = [];
        return new AuctionHouseClearLogMsg_71_9();
    }

    public static void On(Hero hero, NewDay _) => hero.Record<Account>().SpentToday = 0;

    internal static PTradeLog LogOf(Lot lot, uint time) => new() { name = Traded.Of(lot.Goods.goodsId)?.Name ?? "", price = lot.Price, time = time };

    /// <summary>The cheapest first.</summary>
    private static List<Lot> ForSale(Hero hero) => [.. AuctionHouse.Of(hero.World).Lots.Where(lot => lot.Ends > hero.Clock.Now).OrderBy(static lot => lot.Price)];

    private static List<PAuctionHouse> Describe(Hero hero, IEnumerable<Lot> lots) => [.. lots.Select(lot =>
    {
        var goods = lot.Goods;
        var gear = lot.Goods.equip.FirstOrDefault() ?? new();
        var left = Math.Max(lot.Ends, hero.Clock.Now) - hero.Clock.Now;
        return new PAuctionHouse
        {
            id = lot.Id, goodsId = goods.goodsId, price = lot.Price, status = left > 0 ? OnSale : OffSale, remainTime = left,
            attentionNum = (uint)lot.Watchers.Count, isAttention = lot.Watchers.Contains(hero.Id), durability = goods.durability, prefix = goods.prefix,
            transLvl = gear.transLvl, transExp = gear.transExp, appraiseAttr = gear.appraiseAttr, elemType = gear.elemType,
        };
    })];
}
