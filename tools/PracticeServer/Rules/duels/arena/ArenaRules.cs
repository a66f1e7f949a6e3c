using com.game.module.Arena;

namespace Lanternvale.PracticeServer.Rules;

public sealed class ArenaBout(Hero rival) : ReportedFight(rival.World, MapTypeConst.ARENA_MAP)
{
    /// <summary>Only the first result counts, and no win after the bell.</summary>
    public void Settle(Hero hero, bool isWon)
    {
        if (IsSettled) return;
        IsSettled = true;
        ArenaRules.Settle(hero, rival, isWon && Result == null);
    }
}

/// <summary>One ladder for all. Who beats somebody higher up changes places with them.</summary>
public static class ArenaRules
{
    public static readonly Refusal OutOfBreath = new(1901), LadderMoved = new(1902), TooPoor = new(1913);

    public const int RestSeconds = 300, RevengeSeconds = 90;

    private const string Allowed = "arena";
    private const int
        Best = 10,
        Offered = 3,
        Reach = 8,
        FightsKept = 16,
        CoinsForALoss = 20,
        FameForAWin = 30;
    private const byte Won = 0, Lost = 1, Challenged = 0, WasChallenged = 1;

    public sealed class Ladder
    {
        public List<ulong> Order = [];
    }

    public sealed class Career
    {
        public ushort Wins, BestRank;
        public long RestsUntil;
        public byte Unread;
        public List<PHeroesHistory> Fights = [];

        /// <summary>A challenge has been taken for a bout that is not decided.</summary>
        public bool IsFighting;
    }

    /// <summary>Who is new begins at the bottom.</summary>
    public static ushort RankOf(Hero hero)
    {
        var order = OrderIn(hero.World);
        if (!order.Contains(hero.Id)) order.Add(hero.Id);
        return (ushort)(order.IndexOf(hero.Id) + 1);
    }

    public static void On(Hero hero, Request_19_0 _)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_ARENA);
        TellStanding(hero);
        Offer(hero);
    }

    public static object On(Hero hero, Request_19_1 _) => new HeroesTop10Msg_19_1 { list = Describe(hero.World, Enumerable.Range(1, Best)) };

    public static object On(Hero hero, Request_19_3 _)
    {
        Need(RestLeft(hero) > 0, No.NotNow);
        var prices = Row<SysPriceVo>(ArenaMainView.CLEAR_ARENA_CD).diam;
        hero.Pay(Diamonds(prices[1] * (RestLeft(hero) / (prices[0] * 60) + 1)));
        hero.Record<Career>().RestsUntil = 0;
        return new HeroesClearCdMsg_19_3();
    }

    public static object On(Hero hero, Request_19_4 _)
    {
        var purchases = Purchases(hero);
        Need(purchases.Left > 0, No.TimesLeft);
        var price = Diamonds(Row<SysPriceVo>(ArenaMainView.ADD_ARENA_TIMES).diam[purchases.Used]);
        Need(hero.Has(price), TooPoor);
        purchases.Use(pay: () => hero.Pay(price));
        return new HeroesAddTimesMsg_19_4 { restTimes = (ushort)Challenges(hero).Left, buyTimes = (ushort)Purchases(hero).Used };
    }

    public static void On(Hero hero, Request_19_5 request) => (hero.Place as ArenaBout)?.Settle(hero, request.result == Won);

    public static object On(Hero hero, Request_19_8 _)
    {
        hero.Record<Career>().Unread = 0;
        return new HeroesHistoryPeronalMsg_19_8 { history = hero.Record<Career>().Fights };
    }

    public static void On(Hero hero, Request_19_10 request)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        hero.NeedGate(UIGuideConst.UI_GUIDE_ARENA);
        Need(hero.Place is not ArenaBout { IsSettled: false }, No.NotNow);
        Need(RestLeft(hero) == 0, OutOfBreath);
        var rival = At(hero.World, request.pos) is { } found && found.Id == request.id && found != hero ? found : throw LadderMoved;
        Challenges(hero).Use();
        hero.Send(new HeroesChallengeBeginMsg_19_10 { vsInfo = rival.Defender() });
        if (request.isSkip == 0)
        {
            hero.Record<Career>().IsFighting = true;
            hero.SendTo(new ArenaBout(rival));
            return;
        }
        Settle(hero, rival, PowerOf(hero) >= PowerOf(rival));
        Offer(hero); // the window is still open, and the hero may stand where the rival did
    }

    public static object On(Hero hero, Request_19_12 request) =>
        new HeroesGetPosInfoMsg_19_12 { list = Describe(hero.World, request.pos.Take(Offered).Select(static rank => (int)rank)) };

    /// <summary>The ring is entered by a challenge only.</summary>
    public static void On(Hero hero, Journey journey) => Need(journey.Map != MapTypeConst.ARENA_MAP, No.NotNow);

    /// <summary>A bout that ended with its server has no loser: the challenge is there again.</summary>
    public static void On(Hero hero, Came _)
    {
        var career = hero.Record<Career>();
        if (career.IsFighting && hero is { WasCutOff: true, Map: MapTypeConst.ARENA_MAP } && hero.TallyOf(Allowed) is { Today: > 0 } today) today.Add(-1);
        career.IsFighting = false;
        career.RestsUntil = Math.Min(career.RestsUntil, hero.Clock.Now + RestSeconds); // the device's clock may have been ahead
    }

    [State(IsToldAtEntering = true)]
    public static HeroesNewBeChallengedMsg_19_11 News(Hero hero) => new() { count = hero.Record<Career>().Unread };

    public static void On(Hero hero, NewDay passed)
    {
        if (hero.IsInvented || hero.Record<Career>().Fights.Count == 0) return;
        var band = BandOf(RankOf(hero));
        List<PGoodsSimple> wages = [Item(Currency.Arena, band.arena_reward), BoundDiamonds(band.diam_reward), Gold(band.gold_reward)];
        hero.Mail("The arena", $"Your wages for holding rank {RankOf(hero)}.", wages.Times(passed.DaysPaid));
    }

    private static void TellStanding(Hero hero)
    {
        var (career, rank) = (hero.Record<Career>(), RankOf(hero));
        if (career.BestRank == 0) career.BestRank = rank;
        hero.Send(new HeroesPanelMsg_19_0
        {
            pos = rank, restTimes = (ushort)Challenges(hero).Left, cd = RestLeft(hero),
            win = career.Wins, best = career.BestRank, buyTimes = (ushort)Purchases(hero).Used,
        });
    }

    private static void Offer(Hero hero)
    {
        var rank = RankOf(hero);
        var near = Enumerable.Range(Math.Max(1, rank - Reach), Reach).Where(other => other != rank);
        hero.Send(new HeroesNearMsg_19_2 { list = Describe(hero.World, near.OrderBy(_ => hero.Chance.Next(1000)).Take(Offered)) });
    }

    internal static void Settle(Hero hero, Hero rival, bool isWon)
    {
        var (career, coins) = (hero.Record<Career>(), isWon ? PrizeFor(RankOf(rival)) : CoinsForALoss);
        Fight(hero, rival, isWon);
        career.IsFighting = false;
        career.RestsUntil = hero.Clock.Now + RestSeconds;
        hero.Give(Item(Currency.Arena, coins));
        if (isWon) hero.Give(Item(FameRules.Points, FameForAWin));
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_ARENA));
        hero.Send(new HeroesChallengeMsg_19_5 { pos = RankOf(hero), cd = RestSeconds, result = isWon ? Won : Lost, challengeReward = coins });
        if (isWon && rival.IsInvented) hero.After(RevengeSeconds, () => Fight(rival, hero, PowerOf(rival) > PowerOf(hero)));
    }

    private static void Fight(Hero attacker, Hero defender, bool isWon)
    {
        var order = OrderIn(attacker.World);
        var low = RankOf(attacker);
        var high = RankOf(defender);
        if (isWon && high < low)
        {
            order[high - 1] = attacker.Id;
            order[low - 1] = defender.Id;
        }
        Remember(attacker, defender, Challenged, isWon);
        Remember(defender, attacker, WasChallenged, !isWon);
        var career = defender.Record<Career>();
        career.Unread = (byte)Math.Min(career.Unread + 1, FightsKept);
        if (!defender.IsInvented) TellStanding(defender); // whose window may be open
    }

    private static void Remember(Hero hero, Hero other, byte type, bool isWon)
    {
        var (career, rank) = (hero.Record<Career>(), RankOf(hero));
        if (isWon) career.Wins++;
        if (career.BestRank == 0 || rank < career.BestRank) career.BestRank = rank;
        PHeroesHistory fight = new()
        {
            type = type, id = other.Id, sex = other.Sex, name = other.Name, time = (uint)hero.Clock.Now, result = isWon ? Won : Lost, pos = rank,
        };
        career.Fights = [fight, .. career.Fights.Take(FightsKept - 1)];
    }

    private static List<ulong> OrderIn(World world)
    {
        var order = world.Record<Ladder>().Order;
        if (order.Count == 0) order.AddRange(world.Cast.OrderByDescending(PowerOf).Select(static invented => invented.Id));
        return order;
    }

    private static Hero? At(World world, int rank) => OrderIn(world).ElementAtOrDefault(rank - 1) is not 0 and var id ? world.Find(id) : null;

    private static List<PHeroes> Describe(World world, IEnumerable<int> ranks) =>
    [
        .. from rank in ranks
           let holder = At(world, rank)?.Robot()
           where holder != null
           select new PHeroes
           {
               pos = (ushort)rank, userid = holder.userid, name = holder.name, job = holder.job, lvl = holder.lvl, sex = holder.sex, fightpoint = holder.fightpoint,
               weapon = holder.weapon, fashion = holder.fashion, wing = holder.wing, weaponStar = holder.weaponStar, winReward = PrizeFor(rank),
           },
    ];

    private static SysFightReward BandOf(int rank) => Rows<SysFightReward>().FirstOrDefault(band => band.unikey >= rank) ?? Rows<SysFightReward>().Last();

    private static uint PrizeFor(int rank) => (uint)BandOf(rank).arena_reward / 5;

    private static ulong PowerOf(Hero hero) => hero.Sheet().attr.fightPoint;

    private static uint RestLeft(Hero hero) => (uint)Math.Max(0, hero.Record<Career>().RestsUntil - hero.Clock.Now);

    private static Allowance Purchases(Hero hero) => hero.Daily("arena.bought", Row<SysPriceVo>(ArenaMainView.ADD_ARENA_TIMES).diam.Length);

    private static Allowance Challenges(Hero hero) => hero.Daily(Allowed, ArenaConstVo.CHALLENGE_TIMES_MAX + Purchases(hero).Used);
}
