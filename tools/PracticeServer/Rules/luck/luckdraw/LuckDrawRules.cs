namespace Lanternvale.PracticeServer.Rules;

/// <summary>Four pools with free draws, tickets and diamonds, two soul chests, and a shop for the score that every draw brings.</summary>
public static class LuckDrawRules
{
    public const uint
        TrunkTicket = 100237,
        TrunkTenner = 100235,
        StumpTicket = 100236,
        StumpTenner = 100234,
        ScoreADraw = 10;
    public static readonly Refusal NotDue = new(3301), LowScore = new(3302);

    private const byte
        Sundries = 1,
        Armoury = 2,
        Elves = 3,
        Imprints = 4,
        Free = 1,
        Once = 2,
        Ten = 3;
    private const uint
        PetChest = 1,
        SeasonChest = 2,
        Kettleby = 202,
        ChestOnce = 80,
        ChestTen = 720,
        SpecialSeconds = 7200;

    private sealed record Pool(uint OncePrice, uint CoolDown, int FreeADay = 1000, uint Ticket = 0, uint Tenner = 0);

    private static readonly Pool[] Pools =
        [new(3302, 600, FreeADay: 3), new(3300, 86_400, Ticket: TrunkTicket, Tenner: TrunkTenner), new(3304, 600, 3, StumpTicket, StumpTenner), new(3306, 86_400)];

    private static readonly List<uint> ChestGoods = [Kettleby, 430003, 420003, 500182, 500181, 500183, 420002, 420004, 500001];

    private static readonly List<PBetExchangeItem> Shop =
    [
        .. new (uint Goods, ushort Count, uint Price)[]
        {
            (100002, 5, 40), (100161, 2, 60), (TrunkTicket, 1, 100), (StumpTicket, 1, 150),
            (100095, 1, 300), (TrunkTenner, 1, 900), (StumpTenner, 1, 1400), (100165, 1, 2000),
        }.Select(static (offer, i) => new PBetExchangeItem { id = (ushort)(i + 1), goodsId = offer.Goods, num = offer.Count, price = offer.Price }),
    ];

    public sealed class Draws
    {
        public uint[] FreeAt = new uint[4];
        public uint Score, SpecialUntil;
        public bool HasDrawnTen, IsChestShut;
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Draws>().Score = 260;
        hero.Record<Draws>().SpecialUntil = hero.Clock.Now + SpecialSeconds;
        hero.Give(Item(TrunkTicket, 2));
    }

    public static void On(Hero hero, NewDay _) => hero.Record<Draws>().SpecialUntil = hero.Clock.Now + SpecialSeconds;

    public static void On(Hero hero, Came _)
    {
        var draws = hero.Record<Draws>();
        hero.Clock.Shorten(ref draws.SpecialUntil, SpecialSeconds);
        foreach (var (i, pool) in Pools.Index()) hero.Clock.Shorten(ref draws.FreeAt[i], pool.CoolDown);
    }

    [State]
    public static ChoujiangInfoMsg_33_1 Waits(Hero hero) => new()
    {
        goldFreeTimes = (ushort)FreeDraws(hero, Sundries).Left, goldFreeCd = FreeIn(hero, Sundries), diamFreeCd = FreeIn(hero, Armoury),
        elfFreeTimes = (ushort)FreeDraws(hero, Elves).Left, elfFreeCd = FreeIn(hero, Elves), imprintFreeCd = FreeIn(hero, Imprints),
        diamDiscountsDeadline = hero.Record<Draws>().SpecialUntil,
    };

    public static object On(Hero hero, Request_33_2 request)
    {
        Need(request is { type: >= Sundries and <= Imprints, drawType: >= Free and <= Ten }, No.SuchThing);
        hero.NeedGate(request.type == Imprints ? 393 : 11);
        Pay(hero, request.type, request.drawType);
        var pool = request.type == Imprints ? [.. hero.ForJob(Rows<SysChouJiangReward>().First(static row => row.type == 40).show_reward)]
            : Rows<SysTreasurePreview>().Where(row => row.type == request.type && row.subtype == hero.Job).Select(static row => row.id)
                .Where(id => !hero.HasForGood(id)).ToList();
        if (request.drawType == Ten && !hero.Record<Draws>().HasDrawnTen) hero.Send(new ChoujiangFirstTenTimesMsg_33_5 { state = 1 });
        hero.Record<Draws>().HasDrawnTen |= request.drawType == Ten;
        return new ChoujiangDoMsg_33_2 { type = request.type, drawType = request.drawType, reward = Draw(hero, pool, request.drawType == Ten ? 10 : 1) };
    }

    [State]
    public static ChoujiangSoulChestInfoMsg_33_3 Chests(Hero hero) => new()
    {
        list =
        [
            .. new[] { PetChest, SeasonChest }.Select(id => new PSoulChest
            {
                id = id, type = (byte)id, startTime = hero.SeasonStart, endTime = hero.Record<Draws>().IsChestShut ? hero.SeasonStart : hero.SeasonEnd,
                modelType = 4, weekHot = 500001, showAngle = [0, 180, 0], modelHight = "0",
                todayHot = ChestGoods, moneyType = 1, singlePrice = ChestOnce, seqPrice = ChestTen,
            }),
        ],
    };

    public static object On(Hero hero, Request_33_4 request)
    {
        Need(request.id is PetChest or SeasonChest, No.SuchThing);
        Need(!hero.Record<Draws>().IsChestShut, No.Over);
        hero.Pay(request.id == PetChest ? hero.BoundFirst(PriceOf(PriceConst.LuckDrawHunXiaPrice)) : [Diamonds(request.singleDraw ? ChestOnce : ChestTen)]);
        var prizes = request.id == PetChest ? 5 : request.singleDraw ? 1 : 10;
        return new ChoujiangSoulChestMsg_33_4 { id = request.id, singleDraw = request.singleDraw, reward = Draw(hero, ChestGoods, prizes) };
    }

    public static object On(Hero hero, Request_33_7 _)
    {
        AddScore(hero, 0);
        return new ChoujiangShopMsg_33_7 { list = Shop };
    }

    public static object On(Hero hero, Request_33_8 request)
    {
        var offer = Shop.Find(offer => offer.id == request.id && offer.goodsId == request.goodsId) ?? throw No.SuchThing;
        Need(hero.Record<Draws>().Score >= offer.price, LowScore);
        hero.NeedRoom(Item(offer.goodsId, offer.num));
        hero.Give(Item(offer.goodsId, offer.num));
        AddScore(hero, -offer.price);
        return new ChoujiangExchangeMsg_33_8 { goodsId = offer.goodsId, num = offer.num };
    }

    private static Allowance FreeDraws(Hero hero, byte pool) => hero.Daily($"luckdraw.{pool}", Pools[pool - 1].FreeADay);

    private static uint FreeIn(Hero hero, byte pool) => hero.Clock.Until(hero.Record<Draws>().FreeAt[pool - 1]);

    private static uint PriceOf(uint key) => Row<SysPriceVo>(key).diam[0];

    /// <summary>A ticket goes before diamonds. The special price holds for one draw.</summary>
    private static void Pay(Hero hero, byte type, byte kind)
    {
        var (pool, draws) = (Pools[type - 1], hero.Record<Draws>());
        var (ticket, price) = kind == Once ? (pool.Ticket, PriceOf(pool.OncePrice)) : (pool.Tenner, PriceOf(pool.OncePrice + 1));
        if (kind == Free)
        {
            Need(FreeIn(hero, type) == 0, NotDue);
            FreeDraws(hero, type).Use();
            draws.FreeAt[type - 1] = hero.Clock.Now + pool.CoolDown;
        }
        else if (ticket != 0 && hero.Has(Item(ticket))) hero.Pay(Item(ticket));
        else if (type == Armoury && kind == Ten && hero.Clock.Now < draws.SpecialUntil)
        {
            hero.Pay(Diamonds(price / 5));
            draws.SpecialUntil = 0;
        }
        else hero.Pay(Diamonds(price));
    }

    /// <summary>The first of ten prizes is purple or better.</summary>
    private static List<PGift> Draw(Hero hero, List<uint> pool, int count)
    {
        var fine = pool.FindAll(static id => Luck.QualityOf(id) >= Luck.Purple);
        AddScore(hero, ScoreADraw * count);
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_SHOP) { Times = count });
        return [.. Enumerable.Range(0, count).Select(i => Grant(hero, hero.Chance.Draw(i == 0 && count == 10 ? fine : pool, static id => id)))];
    }

    /// <summary>A pet that the hero has already comes as its soul stones. An elf comes in person, without its bell.</summary>
    private static PGift Grant(Hero hero, uint id)
    {
        var pet = FindRow<SysTrumpVo>(id);
        if (pet != null && !hero.Record<Treasures>().Owned.Exists(owned => owned.trumpId == id))
            return new() { type = 2, id = id, num = 1, trumpId = Treasures.Give(hero, id).trumpId };
        if (Rows<SysElfVo>().FirstOrDefault(kind => ElfRules.FirstBell + kind.id == id) is { } elf)
        {
            hero.Did(new Obtained(Obtained.Elf, elf.id));
            return new() { type = 1, id = id, num = 1 };
        }
        var goods = pet != null ? Item(pet.soul_id, 5) : Item(id, Luck.QualityOf(id) < 3 ? 3 : 1);
        if (FindRow<SysImprinting>(goods.id) != null) ImprintRules.Stow(hero, goods.id, count: (int)goods.count);
        else hero.Give(goods);
        return new() { type = 1, id = goods.id, num = goods.count };
    }

    private static void AddScore(Hero hero, long score) =>
        hero.Send(new ChoujiangScoreMsg_33_6 { score = hero.Record<Draws>().Score = (uint)(hero.Record<Draws>().Score + score) });
}
