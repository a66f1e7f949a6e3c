namespace Lanternvale.PracticeServer.Rules;

/// <summary>Two lotteries of two hundred numbers a round. The cast buys while somebody looks on. A round that is sold out is drawn soon after, whoever looks.</summary>
public static class GiftLotteryRules
{
    public const int Numbers = 200, PageSize = 10, SecondsToDraw = 6;
    public static readonly Refusal SoldOut = new(2951);

    private const int SecondsBetweenBuyers = 20;

    public sealed class Round
    {
        /// <summary>Who has each number that is sold, from 1.</summary>
        public List<ulong> Owners = [];
        public List<PLotteryHistoryLog> History = [];
        public uint LastSale;
    }

    public sealed class Rounds { public Dictionary<uint, Round> ById = []; }

    public static void On(World world, Started _) => world.Clock.Every(1, () =>
    {
        foreach (var (id, round) in world.Record<Rounds>().ById)
            if (round.Owners.Count >= Numbers && world.Clock.Now - round.LastSale >= SecondsToDraw) Draw(world, id, round);
    });

    [State]
    public static GiftLotteryBasicInfoMsg_29_96 Offers(Hero hero) => new() { list = Lotteries(hero) };

    public static object On(Hero hero, Request_29_97 request)
    {
        if (!Lotteries(hero).Exists(one => one.id == request.id)) return new GiftLotteryDrawInfoMsg_29_97 { id = request.id };
        var round = RoundOf(hero.World, request.id);
        LetTheCastBuy(hero.World, round);
        var mine = round.Owners.Index().Where(sold => sold.Item == hero.Id).Select(static sold => (uint)sold.Index + 1).ToList();
        return new GiftLotteryDrawInfoMsg_29_97
        {
            id = request.id, remainDrawTimes = (uint)(Numbers - round.Owners.Count), drawTimes = (uint)round.Owners.Count, myDrawTimes = (uint)mine.Count,
            myNumList = mine, historyLog = round.History, drawLog = [.. Buyers(hero.World, round).Take(PageSize)],
        };
    }

    public static object On(Hero hero, Request_29_98 request)
    {
        var lottery = Lotteries(hero).Find(one => one.id == request.id && request.times is 1 or 10) ?? throw No.SuchThing;
        var round = RoundOf(hero.World, request.id);
        hero.NeedGate(335);
        Need(round.Owners.Count + request.times <= Numbers, SoldOut);
        hero.ShowReward(hero.Trade(Diamonds(lottery.cost.val * request.times), lottery.drawReward.Select(gift => Item(gift.key, gift.val * request.times))));
        Sell(round, hero, request.times);
        return new GiftLotteryDrawMsg_29_98();
    }

    public static object On(Hero hero, Request_29_99 request)
    {
        Need(Lotteries(hero).Exists(one => one.id == request.id), No.SuchThing);
        var pages = Buyers(hero.World, RoundOf(hero.World, request.id)).Chunk(PageSize).ToList();
        return new GiftLotteryJoinInfoMsg_29_99
        {
            id = request.id, page = request.page, maxPage = (byte)pages.Count, drawLog = [.. pages.ElementAtOrDefault(request.page - 1) ?? []],
        };
    }

    public static Round RoundOf(World world, uint id)
    {
        var rounds = world.Record<Rounds>().ById;
        if (rounds.TryGetValue(id, out var round)) return round;
        round = rounds[id] = new();
        foreach (var period in Enumerable.Range(1, 7))
            round.History.Insert(0, new() { id = (uint)period, name = world.Chance.Pick(world.Cast).Name, luckyNum = (uint)world.Chance.Next(Numbers) + 1 });
        foreach (var buyer in world.Cast.Skip((int)id * 8).Take(16)) Sell(round, buyer, world.Chance.Next(1, 9));
        return round;
    }

    private static List<PLottery> Lotteries(Hero hero) =>
    [
        new()
        {
            id = 1, type = 0, expire = hero.SeasonEnd, cost = Pair(1, 10), drawReward = [Pair(100001, 1), Pair(Currency.Gold, 2000)],
            finalReward = [Pair(430004, 1)], model = [new() { type = 3, list = [70001] }],
        },
        new()
        {
            id = 2, type = 1, expire = hero.SeasonEnd, cost = Pair(1, 20), drawReward = [Pair(100002, 1), Pair(500003, 1), Pair(Currency.Gold, 3000)],
            finalReward = [Pair(hero.ForJob<uint>([433021, 433022, 433023]), 1)], model = [new() { type = 1, list = [3021, 3022, 3023] }],
        },
    ];

    private static void LetTheCastBuy(World world, Round round)
    {
        if (round.Owners.Count >= Numbers || world.Clock.Now - round.LastSale < SecondsBetweenBuyers) return;
        Sell(round, world.Chance.Pick(world.Cast), Math.Min(world.Chance.Next(1, 11), Numbers - round.Owners.Count));
    }

    private static void Draw(World world, uint id, Round round)
    {
        var lucky = world.Chance.Next(Numbers);
        if (world.Find(round.Owners[lucky]) is not { } winner) return; // who has left the world wins nothing, and another number is drawn
        var prize = Lotteries(winner).First(one => one.id == id).finalReward[0];
        winner.Mail("Your number was drawn", $"Number {lucky + 1} has won the gift lottery.", Item(prize.key, prize.val));
        round.History.Enter(new() { id = round.History[0].id + 1, name = winner.Name, luckyNum = (uint)lucky + 1 });
        round.Owners = [];
        round.LastSale = world.Clock.Now;
    }

    private static void Sell(Round round, Hero buyer, int count)
    {
        round.Owners.AddRange(Enumerable.Repeat(buyer.Id, count));
        round.LastSale = buyer.Clock.Now;
    }

    private static IEnumerable<PLotteryDrawLog> Buyers(World world, Round round) =>
        from bought in Enumerable.Reverse(round.Owners).CountBy(static id => id)
        let buyer = world.Find(bought.Key)
        where buyer != null
        select new PLotteryDrawLog { id = buyer.Id, name = buyer.Name, job = buyer.Job, servId = buyer.Server, num = (uint)bought.Value };

    private static PKeyValue Pair(uint key, uint value) => new() { key = key, val = value };
}
