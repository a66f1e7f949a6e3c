using com.game.module.Bottles;
using static Lanternvale.PracticeServer.Rules.GiftRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>What the vale runs beside its fixed gifts: two login activities, a spending return, and a welcome for whoever was long away.</summary>
public static class GiftActivityRules
{
    public const uint LanternDays = 1001, NightWatch = 1002, Welcome = 10001, Spending = 17;
    public const uint WatchSeconds = 8 * WorldClock.Hour;

    private const byte Days = 5, WelcomeDays = 3, Timed = 2, ForLogin = 1;
    private const uint LongAway = 7 * WorldClock.Day, Runs = 7 * WorldClock.Day, Whetstone = 100001;

    private static readonly (uint Cost, uint Count, uint Back, uint BackCount)[] Returns =
        [(Currency.Gold, 10000, Whetstone, 2), (Currency.Diamonds, 100, Currency.BoundDiamonds, 10)];

    public sealed class Activities
    {
        public uint WatchEnds;
        public List<byte> Days = [];
        public long[] Spent = new long[Returns.Length];

        /// <summary>When the hero went away for long, at which level, and the day of coming back.</summary>
        public uint LeftAt;
        public int LeftLevel, BackOn;
        public List<int> PaidOn = [], Welcomed = [];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        ComeBack(hero, hero.Clock.Now - 4 * LongAway);
        hero.Record<Activities>().Spent[0] = 35000;
    }

    public static void On(Hero hero, Came _)
    {
        hero.Clock.Shorten(ref hero.Record<Activities>().WatchEnds, WatchSeconds);
        if (hero.LeftAt != 0 && hero.Clock.Now - hero.LeftAt >= LongAway) ComeBack(hero, hero.LeftAt);
    }

    [State]
    public static GiftLoginActivityMsg_29_43 LoginGifts(Hero hero) => new() { info = [.. LoginActivities(hero), FestivalRules.LoginDays(hero)] };

    public static object On(Hero hero, Request_29_44 request)
    {
        var kept = hero.Record<Activities>();
        var activity = LoginActivities(hero).FirstOrDefault(one => one.id == request.id);
        var day = activity?.status.Find(one => one.day == request.day) ?? throw No.SuchThing;
        Check(day.state);
        hero.Give(day.reward);
        if (activity.type == Timed) kept.WatchEnds = hero.Clock.Now + WatchSeconds;
        else kept.Days.Add(day.day);
        return new GiftGetLoginActivityMsg_29_44 { id = request.id, day = request.day, restTime = hero.Clock.Until(kept.WatchEnds) };
    }

    [State(IsToldAtEntering = true)]
    public static GiftCostReturnGiftMsg_29_56 Change(Hero hero) => new()
    {
        list = [new()
        {
            id = Spending, tag = "Small Change", desc = "Whatever you spend these days, a little of it finds its way back to you.",
            startTime = hero.Clock.Midnight, endTime = hero.Clock.Midnight + Runs,
            list = [.. Returns.Select((rule, i) => new PCostReturnGoods
            {
                pos = (byte)(i + 1), costId = rule.Cost, costNum = rule.Count, returnId = rule.Back, returnNum = rule.BackCount, rewardNum = Owed(hero, i),
            })],
        }],
    };

    public static object On(Hero hero, Request_29_57 request)
    {
        var i = request.pos - 1;
        Need(request.id == Spending && i >= 0 && i < Returns.Length, No.SuchThing);
        Need(Owed(hero, i) > 0, NotEarned);
        hero.Present(Item(Returns[i].Back, Owed(hero, i)));
        hero.Record<Activities>().Spent[i] %= Returns[i].Count;
        return new GiftGetCostReturnGiftMsg_29_57 { id = request.id, pos = request.pos };
    }

    public static void On(Hero hero, Spent spent)
    {
        if (Array.FindIndex(Returns, rule => rule.Cost == spent.Id) is >= 0 and var i) hero.Record<Activities>().Spent[i] += spent.Times;
    }

    [State(IsToldAtEntering = true)]
    public static GiftReturnLandingActivityMsg_29_59 WelcomeBack(Hero hero) => new() { list = Return(hero) is { } welcome ? [welcome] : [] };

    public static object On(Hero hero, Request_29_60 request)
    {
        var day = Return(hero)?.list.Find(one => one.day == request.day) ?? throw No.SuchThing;
        var isLogin = request.type == ForLogin;
        Check(isLogin ? day.landStatus : day.payStatus);
        hero.Present(isLogin ? day.landingReward : day.payReward);
        hero.Record<Activities>().Welcomed.Add(isLogin ? day.day : -day.day);
        return new GiftGetReturnLandingActivityRewardMsg_29_60 { id = request.id, day = request.day, type = request.type };
    }

    public static void On(Hero hero, ToppedUp _)
    {
        if (Return(hero) == null) return;
        hero.Record<Activities>().PaidOn.Add(hero.Clock.Today);
        hero.Send(new GiftReturnLandingActivityUpdateMsg_29_61
        {
            list = Return(hero)!.list.ConvertAll(static day =>
                new PReturnLandingActivityUpdate { id = (ushort)Welcome, day = day.day, landStatus = day.landStatus, payStatus = day.payStatus }),
        });
    }

    /// <summary>What top-ups have earned in the first days, and nobody has claimed by the end of the run, comes by mail.</summary>
    public static void On(Hero hero, NewDay _)
    {
        var kept = hero.Record<Activities>();
        if (kept.LeftAt == 0 || Return(hero) != null) return;
        var left = Enumerable.Range(1, WelcomeDays).Where(day => kept.PaidOn.Contains(kept.BackOn + day - 1) && !kept.Welcomed.Contains(-day)).ToList();
        kept.Welcomed.AddRange(left.Select(static day => -day));
        hero.MailUnclaimed("Home Again", left.SelectMany(ForTopUp));
    }

    private static List<PGoodsSimple> ForTopUp(int day) => [BoundDiamonds(50 * day), Item(410001)];

    private static uint Owed(Hero hero, int i) => (uint)(hero.Record<Activities>().Spent[i] / Returns[i].Count) * Returns[i].BackCount;

    private static void ComeBack(Hero hero, uint leftAt)
    {
        var kept = hero.Record<Activities>();
        kept.LeftAt = leftAt;
        kept.LeftLevel = hero.Level;
        kept.BackOn = hero.Clock.Today;
        kept.Welcomed = [];
    }

    private static IEnumerable<PLoginActivity> LoginActivities(Hero hero)
    {
        var kept = hero.Record<Activities>();
        var from = hero.Clock.Midnight - WorldClock.Day;
        var to = hero.Clock.Midnight + Runs;
        yield return new()
        {
            id = LanternDays, title = "Lantern Days", desc = "Five lanterns hang at the gate. Light one on each day that you come by.",
            startTime = from, endTime = to,
            status = [.. Enumerable.Range(1, Days).Select(day => new PLoginActivityState
            {
                day = (byte)day, state = StateOf(hero.Record<Gifts>().Days >= day, kept.Days.Contains((byte)day)),
                reward = [Item(100024, day), Gold(5000 * day)],
            })],
        };
        var left = hero.Clock.Until(kept.WatchEnds);
        yield return new()
        {
            id = NightWatch, title = "Night Watch", desc = "The watch changes every eight hours, and shares its supper with whoever is about.",
            startTime = from, endTime = to, type = Timed, restTime = left,
            status = [new() { day = 1, state = StateOf(left == 0, false), reward = [Item(100126, 5), Item(HpMpFlowMode.mpgoods1, 5), BoundDiamonds(5)] }],
        };
    }

    private static PReturnLandingActivity? Return(Hero hero)
    {
        var kept = hero.Record<Activities>();
        var start = hero.Clock.BeginOf(kept.BackOn);
        return kept.LeftAt == 0 || hero.Clock.Now >= start + Runs ? null : new()
        {
            id = Welcome, title = "Home Again", desc = "We kept your lamp lit.", startTime = start, endTime = start + Runs,
            leaveTime = kept.LeftAt, leaveLvl = (ushort)kept.LeftLevel,
            list = [.. Enumerable.Range(1, WelcomeDays).Select(day => new PReturnLandingActivityReward
            {
                day = (byte)day,
                landStatus = StateOf(hero.Clock.Today - kept.BackOn + 1 >= day, kept.Welcomed.Contains(day)),
                payStatus = StateOf(kept.PaidOn.Contains(kept.BackOn + day - 1), kept.Welcomed.Contains(-day)),
                landingReward = [Gold(20000 * day), Item(100240, 5)], payReward = ForTopUp(day),
            })],
        };
    }
}
