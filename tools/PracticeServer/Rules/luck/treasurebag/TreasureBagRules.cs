namespace Lanternvale.PracticeServer.Rules;

/// <summary>A bag of ten chosen prizes. Top-ups bring the draws.</summary>
public static class TreasureBagRules
{
    public const uint DiamondsADraw = 88, ResetPrice = 50;
    public static readonly Refusal BadChoice = new(12001), Empty = new(12002), NoDraws = new(12003);

    private const byte Green = 2, Purple = 4, Orange = 5, Red = 6;
    private const int Resets = 3;

    /// <summary>Each group has one more than is offered.</summary>
    private static readonly List<PTreaBagSelect> Stock =
    [
        Group(Green, "[[100001,5],[100126,10],[100131,10],[100156,3],[100176,3],[100137,5],[100139,5],[500181,3],[100887,3],[101002,1],[100150,10]]"),
        Group(Purple, "[[100163,1],[100055,2],[100018,2],[100080,1],[100092,1],[100246,1],[500182,3],[420003,2],[420004,2],[100710,1],[100164,1]]"),
        Group(Orange, "[[100095,1],[100165,1],[100181,1],[100235,1],[100234,1],[100221,1]]"),
        Group(Red, "[[100168,1],[100184,1],[100224,1],[100094,1],[100169,1],[100185,1]]"),
    ];

    private static readonly (byte Times, uint Goods, byte Count)[] Milestones = [(10, 100237, 2), (30, 100095, 1), (60, 100235, 1), (100, 100165, 1)];

    public sealed class Bag
    {
        public List<PTreaBagSelect> Chosen = [];
        public List<PGoodsSimple> Drawn = [];
        public List<byte> Claimed = [];
        public uint Draws, Left, Emptied;
    }

    public sealed class Log { public List<PTreaBagLog> Lines = []; }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Bag>().Left = 65;

    public static void On(Hero hero, ToppedUp payment) => hero.Record<Bag>().Left += payment.Diamonds / DiamondsADraw;

    /// <summary>Draws that have been paid for keep.</summary>
    public static void On(Hero hero, SeasonEnded _)
    {
        var bag = hero.Record<Bag>();
        var left = Milestones.Where(stone => stone.Times <= bag.Draws && !bag.Claimed.Contains(stone.Times)).ToList();
        if (left is not []) hero.Mail("The treasure bag", "For keeping at it. You had not taken these yet.", left.Select(static stone => Item(stone.Goods, stone.Count)));
        bag.Chosen = [];
        bag.Drawn = [];
        bag.Claimed = [];
        bag.Draws = 0;
        bag.Emptied = 0;
    }

    [State]
    public static TreasureBagInfoMsg_120_1 Inside(Hero hero)
    {
        var bag = hero.Record<Bag>();
        return new()
        {
            expire = hero.SeasonEnd, payDiam = DiamondsADraw, resetDiam = ResetPrice,
            drawTimes = bag.Draws, remainDrawTimes = bag.Left, resetTimes = Resets - bag.Emptied,
            selected = bag.Chosen, myDrawLog = bag.Drawn, globalDrawLog = Lines(hero.World),
            extraReward =
            [
                .. Milestones.Select(stone => new PTreaExtraReward
                {
                    times = stone.Times, goodsId = stone.Goods, num = stone.Count,
                    state = (byte)(bag.Claimed.Contains(stone.Times) ? 2 : bag.Draws >= stone.Times ? 1 : 0),
                }),
            ],
        };
    }

    [State]
    public static TreasureBagSelectInfoMsg_120_2 Choice(Hero hero) => new() { selected = hero.Record<Bag>().Chosen, selectInfo = Candidates(hero) };

    public static object On(Hero hero, Request_120_3 request)
    {
        var bag = hero.Record<Bag>();
        var chosen = Candidates(hero).ConvertAll(group => new PTreaBagSelect
        {
            color = group.color,
            goodsList = group.goodsList.FindAll(goods => request.select.Any(asked => asked.color == group.color && asked.goodsList.Any(one => one.id == goods.id))),
        });
        Need(bag.Chosen is [], No.NotNow);
        Need(chosen.ConvertAll(static group => group.goodsList.Count) is [var green, <= 5 and var purple, 2, 1] && green + purple == 7, BadChoice);
        chosen.Reverse();
        return new TreasureBagSelectMsg_120_3 { selected = bag.Chosen = chosen };
    }

    public static object On(Hero hero, Request_120_4 request)
    {
        var bag = hero.Record<Bag>();
        Need(request.count is 1 or 10 or 50, No.SuchThing);
        Need(bag.Chosen is not [], Empty);
        Need(bag.Left >= request.count, NoDraws);
        bag.Left -= request.count;
        bag.Draws += request.count;
        var inside = bag.Chosen.SelectMany(static group => group.goodsList,
            static (group, goods) => new PTreasureBagDraw { goodsId = goods.id, num = goods.count, color = group.color }).ToList();
        var drawn = Enumerable.Range(0, request.count).Select(_ => hero.Dice().Draw(inside, static prize => prize.goodsId)).ToList();
        var goods = hero.Give(drawn.Select(static prize => Item(prize.goodsId, prize.num)));
        bag.Drawn = [.. Enumerable.Reverse(goods).Concat(bag.Drawn).Take(20)];
        hero.ShowReward([.. goods.GroupBy(static one => one.id, static (id, same) => Item(id, same.Sum(static one => one.count)))]);
        foreach (var rare in drawn.Where(static prize => prize.color >= Orange))
            Lines(hero.World).Enter(new() { name = hero.Name, goodsId = rare.goodsId, num = (byte)rare.num });
        return new TreasureBagDrawMsg_120_4 { list = drawn, count = request.count };
    }

    public static object On(Hero hero, Request_120_5 _)
    {
        var bag = hero.Record<Bag>();
        Need(bag.Chosen is not [], Empty);
        Need(bag.Emptied < Resets, No.TimesLeft);
        hero.Pay(Diamonds(ResetPrice));
        bag.Chosen = [];
        bag.Emptied++;
        return new TreasureBagResetMsg_120_5 { selectInfo = Candidates(hero) };
    }

    public static object On(Hero hero, Request_120_6 request)
    {
        var bag = hero.Record<Bag>();
        var stone = Array.Find(Milestones, stone => stone.Times == request.times);
        Need(stone.Times != 0 && stone.Times <= bag.Draws, No.NotNow);
        Need(!bag.Claimed.Contains(stone.Times), No.AlreadyYours);
        bag.Claimed.Add(stone.Times);
        hero.Present(Item(stone.Goods, stone.Count));
        return new TreasureBagGetExtraRewardMsg_120_6 { times = stone.Times };
    }

    /// <summary>Every emptying of the bag brings one prize of each group back and takes another away.</summary>
    private static List<PTreaBagSelect> Candidates(Hero hero) => Stock.ConvertAll(group => new PTreaBagSelect
    {
        color = group.color, goodsList = [.. group.goodsList.Where((_, i) => i != group.goodsList.Count - 1 - hero.Record<Bag>().Emptied)],
    });

    private static PTreaBagSelect Group(byte color, string goods) => new() { color = color, goodsList = Items(goods) };

    private static List<PTreaBagLog> Lines(World world) => world.Record<Log>().Lines.Begun(world, 8, static other =>
        new() { name = other.Name, goodsId = other.Dice().Pick(Stock[2].goodsList).id, num = 1 });
}
