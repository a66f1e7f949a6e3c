namespace Lanternvale.PracticeServer.Rules;

/// <summary>The trades of the crystal exchange and those of the season.</summary>
public static class ExchangeRules
{
    public const uint Lantern = 100024;
    private const byte
        Always = 0,
        Daily = 1,
        InAll = 2,
        ArenaPoints = 1,
        TowerPoints = 2;
    private const ushort Plenty = 999;

    private sealed record Trade(ushort Id, PGoodsSimple Goods, PGoodsSimple[] Cost, byte Kind = Always, ushort Most = 0)
    {
        public string Name { get; init; } = "";
        public ushort Level { get; init; }

        /// <summary>It belongs to the feast of the week, and can be made anew in the next.</summary>
        public bool IsFestive { get; init; }
    }

    private static readonly Trade[] OfTheSeason =
    [
        new(1, Item(100002, 3), [Item(Lantern, 2)], Daily, 5) { Name = "Lanterns for the smithy", IsFestive = true },
        new(2, Item(100095), [Item(Lantern, 10), BoundDiamonds(40)], InAll, 1) { Name = "A piece of the sun" },
        new(3, Item(100129, 2), [Item(100125, 2), Item(100126), Item(100127), Item(100128), Gold(500)], Daily, 3) { Name = "Everything in one pot" },
        new(4, Item(100003), [Item(100001, 5), Item(100002), Gold(1000)]) { Name = "Old stones for new" },
        new(5, Item(100021), [Item(Lantern, 3)], Daily, 3) { Name = "A light to read maps by", IsFestive = true },
        new(6, Item(400002), [Item(Lantern, 8)], InAll, 2) { Name = "A night light", IsFestive = true },
        new(7, Item(400003), [Item(Lantern, 30)], InAll, 1) { Name = "Illuminations", IsFestive = true },
    ];

    public static object On(Hero hero, Request_17_1 asked) => new DailyExchangeInfoMsg_17_1
    {
        type = asked.type,
        list = [.. ForCrystals(hero).Where(trade => trade.Id / 100 == asked.type).Select(trade => new PDailyExchange
        {
            id = trade.Id, goodsId = trade.Goods.id, num = (ushort)trade.Goods.count, lvlLimit = trade.Level, type = trade.Kind, sum = trade.Most,
            count = Left(hero, trade), costList = [.. trade.Cost],
        })],
    };

    public static object On(Hero hero, Request_17_2 asked)
    {
        Make(hero, ForCrystals(hero), asked.id, asked.num);
        return new DailyExchangeDoMsg_17_2 { id = asked.id, num = asked.num };
    }

    /// <summary>The client hears of points from when it first asks for this list.</summary>
    public static object On(Hero hero, Request_16_1 _)
    {
        foreach (var kind in (byte[])[ArenaPoints, TowerPoints]) hero.Send(On(hero, new Request_3_51 { type = kind }));
        var feastLeft = hero.Clock.Until(hero.Clock.WeekEnd());
        return new ExchangeInfoMsg_16_1
        {
            list = [.. OfTheSeason.Select(trade => new PExchange
            {
                id = trade.Id, name = trade.Name, countdown = trade.IsFestive ? feastLeft : 0, goodsId = trade.Goods.id, num = (ushort)trade.Goods.count,
                type = trade.Kind, sum = trade.Most, count = Left(hero, trade), costList = [.. trade.Cost],
            })],
        };
    }

    public static object On(Hero hero, Request_16_2 asked)
    {
        Make(hero, OfTheSeason, asked.id, asked.num);
        return new ExchangeDoMsg_16_2 { id = asked.id, num = asked.num };
    }

    public static object On(Hero hero, Request_3_51 asked) =>
        new RolePointMsg_3_51 { type = asked.type, point = (uint)hero.Count(asked.type == ArenaPoints ? Currency.Arena : Currency.SpiritDust) };

    public static void On(Hero hero, NewVeteran _) => hero.Set(Lantern, Math.Max(hero.Count(Lantern), 16));

    private static PGoodsSimple Crystals(long count) => Item(Currency.Crystals, count);

    /// <summary>The hundreds of an id are its type.</summary>
    private static Trade[] ForCrystals(Hero hero) =>
    [
        new(101, Item(22014), [Item(21014), Crystals(60)]),
        .. GearFor(hero),
        new(111, Item(23014), [Item(22014), Crystals(400)], InAll, 1) { Level = 40 },
        new(201, Item(100095), [Crystals(150)], Daily, 1), new(202, Item(100002, 5), [Crystals(20)]), new(203, Item(100003), [Crystals(30)], Daily, 5),
        new(204, Item(100013, 2), [Crystals(25), Gold(2000)], Daily, 3), new(205, Item(100246), [Crystals(90)], InAll, 10) { Level = 80 },
        new(206, Item(BlackMarketRules.Coins, 50), [Crystals(20)]),
        new(301, Item(100218), [Crystals(45)], Daily, 3), new(302, Item(100178), [Crystals(45)], Daily, 3), new(303, Item(100162), [Crystals(45)], Daily, 3),
    ];

    /// <summary>What the hero's calling wears at his level, for each place but the weapon's.</summary>
    private static IEnumerable<Trade> GearFor(Hero hero)
    {
        const int series = 37, firstStep = 14, crystalsALevel = 6;
        return Rows<SysEquipVo>()
            .Where(gear => gear.id / 1000 == series && gear.job == hero.Job && gear.pos > GoodsConst.POS_WEAPON)
            .Where(gear => gear.lvl <= firstStep || gear.lvl <= hero.Level)
            .GroupBy(static gear => gear.pos, static (_, steps) => steps.MaxBy(static gear => gear.lvl)!)
            .Select(static gear => new Trade((ushort)(100 + gear.pos), Item(gear.unikey), [Crystals(crystalsALevel * gear.lvl)], Daily, 2));
    }

    private static Allowance? LimitOf(Hero hero, Trade trade) => trade switch
    {
        { Kind: Daily } => hero.Daily($"exchange.{trade.Id}", trade.Most),
        { Kind: InAll, IsFestive: true } => hero.Weekly($"exchange.{trade.Id}", trade.Most),
        { Kind: InAll } => hero.Once($"exchange.{trade.Id}", trade.Most),
        _ => null,
    };

    private static ushort Left(Hero hero, Trade trade) => (ushort)(LimitOf(hero, trade)?.Left ?? Plenty);

    private static void Make(Hero hero, Trade[] among, ushort id, ushort times)
    {
        var trade = Array.Find(among, trade => trade.Id == id && times > 0) ?? throw No.SuchThing;
        Need(hero.Level >= trade.Level, No.Level);
        Need(times <= Left(hero, trade), No.TimesLeft);
        var cost = trade.Cost.Times(times).SelectMany(part => part.id == Currency.BoundDiamonds ? hero.BoundFirst(part.count) : [InOwnCut(hero, part)]);
        hero.Trade(cost, Item(trade.Goods.id, (long)trade.Goods.count * times));
        for (var i = 0; i < times; i++) LimitOf(hero, trade)?.Use();
    }

    /// <summary>The story gives its gear in a cut for each calling, under the same name.</summary>
    private static PGoodsSimple InOwnCut(Hero hero, PGoodsSimple part) =>
        !hero.Has(part) && FindRow<SysEquipVo>(part.id) is { } piece && Rows<SysEquipVo>().FirstOrDefault(cut => cut.job == hero.Job && cut.name == piece.name) is { } own
            ? Item(own.unikey, part.count) : part;
}
