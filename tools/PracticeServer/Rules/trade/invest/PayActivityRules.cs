namespace Lanternvale.PracticeServer.Rules;

/// <summary>A pay activity of each kind, and one for the festival.</summary>
public static class PayActivityRules
{
    private const uint ShareReward = 100001;
    private const byte Due = 1, Claimed = 2;

    private enum Kind : byte { Total = 1, Single, TotalSpent, DailySpent, DailyTotal, DaysInARow, DailySingle, EachSingle, EachDailySingle }

    /// <param name="Steps">In diamonds or days; for the kinds that repeat, in money.</param>
    /// <param name="Limit">How often a step of those may be claimed; 0 for ever.</param>
    private sealed record Activity(uint Id, Kind Kind, string Tag, string Desc, uint Prize, uint[] Steps, uint Limit = 0)
    {
        public bool IsDaily => Kind is Kind.DailySpent or Kind.DailyTotal or Kind.DailySingle or Kind.EachDailySingle;
        public bool Repeats => Kind is Kind.EachSingle or Kind.EachDailySingle;
    }

    private static readonly Activity[] All =
    [
        new(201, Kind.Total, "Piggy Bank", "Every top-up of the fortnight goes in, and every sum it passes brings a present.", 100003, [60, 500, 1500, 4000, 10000]),
        new(202, Kind.Single, "In One Go", "Each of these top-ups brings a present, the first time you make it.", 100095, [300, 680, 1280, 3280]),
        new(203, Kind.TotalSpent, "Good Customer", "The market thanks those who spend their diamonds there. Bound ones do not count.", 100020, [200, 1000, 3000, 8000]),
        new(200, Kind.DailySpent, "Market Day", "Spend a little every day, and take a little home.", 100012, [100, 500, 1500]),
        new(205, Kind.DailyTotal, "Daily Bread", "Today's top-ups are counted until midnight.", 100002, [60, 300, 980]),
        new(206, Kind.DaysInARow, "Keep It Up", "Top up any amount on days that follow each other.", 100016, [2, 3, 5, 7]),
        new(207, Kind.DailySingle, "Dish of the Day", "Each of these top-ups brings a present, once a day.", 100127, [60, 300]),
        new(208, Kind.EachSingle, "Again, Please", "These top-ups bring their present every time.", 100019, [30, 68, 128]),
        new(209, Kind.EachDailySingle, "Second Helpings", "These top-ups bring their present up to three times a day.", 100055, [6, 30], Limit: 3),
        new(290, Kind.DailyTotal, "Feast Gift", "A present for today's first top-up.", 400042, [10]),
    ];

    [State]
    public static GiftPayActivityInfoMsg_29_14 Season(Hero hero) => new()
    {
        info = [.. All.Select(activity => new PPayActivityInfo
        {
            id = activity.Id, type = (byte)activity.Kind, tag = activity.Tag, desc = activity.Desc, startTime = hero.SeasonStart, endTime = hero.SeasonEnd,
            value = Progress(hero, activity, hero.Clock.Today), data = Steps(hero, activity, hero.Clock.Today),
        })],
    };

    public static object On(Hero hero, Request_29_16 request)
    {
        var activity = Array.Find(All, activity => activity.Id == request.id) ?? throw No.SuchThing;
        var step = Steps(hero, activity, hero.Clock.Today).ElementAtOrDefault(request.index) ?? throw No.SuchThing;
        Need(step.state == Due, step.state == Claimed ? No.AlreadyYours : No.NotNow);
        hero.Ledger.Count(KeyOf(activity, step.index, hero.Clock.Today));
        hero.Give(step.reward);
        if (activity.Repeats)
        {
            hero.ShowReward(step.reward);
            hero.After(0, () => hero.Send(Standing(hero))); // after the reply, which marks the step as claimed for good
        }
        return new GiftGetPayActivityRewardMsg_29_16 { id = request.id, index = request.index };
    }

    public static void On(Hero hero, PaidDayEnded ended) => PostUnclaimed(hero, ended.Day, areDaily: true);

    public static void On(Hero hero, SeasonEnded _) => PostUnclaimed(hero, hero.Clock.Today, areDaily: false);

    public static object On(Hero hero, Request_29_37 request)
    {
        hero.Daily($"share.{request.type}", 1).Use();
        return new GiftFbShareMsg_29_37 { goodsList = hero.Give(Item(ShareReward, 20)) };
    }

    [State]
    public static GiftUpdatePayActivityInfoMsg_29_15 Standing(Hero hero) => new()
    {
        info = [.. All.Select(activity => new PPayActivityUpdate
        {
            id = activity.Id, value = Progress(hero, activity, hero.Clock.Today),
            state = Steps(hero, activity, hero.Clock.Today).ConvertAll(static step => new PPayIndexState { index = step.index, state = step.state, times = step.times }),
        })],
    };

    private static void PostUnclaimed(Hero hero, int day, bool areDaily)
    {
        foreach (var activity in All.Where(activity => activity.IsDaily == areDaily))
        {
            List<PGoodsSimple> left = [];
            foreach (var step in Steps(hero, activity, day).Where(static step => step.state == Due))
            {
                var earned = Earned(hero, activity, step.value, day);
                hero.Ledger.Claims[KeyOf(activity, step.index, day)] = (uint)earned;
                left.AddRange(step.reward.Times(earned - step.times));
            }
            hero.MailUnclaimed(activity.Tag, left);
        }
    }

    private static string KeyOf(Activity activity, int step, int day) => $"activity.{activity.Id}.{step}.{(activity.IsDaily ? day : 0)}";

    private static uint Progress(Hero hero, Activity activity, int day) => activity.Kind switch
    {
        Kind.Total => hero.Ledger.Paid(),
        Kind.TotalSpent => hero.Ledger.Spent(),
        Kind.DailySpent => hero.Ledger.Spending.GetValueOrDefault(day),
        Kind.DailyTotal => hero.Ledger.PaidOn(day),
        // The days of a run all lie equally far from their places in the order.
        Kind.DaysInARow => (uint)hero.Ledger.Payments.Keys.Order().Select(static (day, place) => day - place)
            .CountBy(static run => run).DefaultIfEmpty().Max(static run => run.Value),
        _ => 0,
    };

    /// <summary>How often a step has been earned.</summary>
    private static long Earned(Hero hero, Activity activity, uint step, int day)
    {
        var payments = activity.IsDaily ? hero.Ledger.PaymentsOn(day) : hero.Ledger.AllPayments();
        if (activity.Repeats) return Math.Min(payments.Count(paid => paid == step * PaymentRules.DiamondsPerCoin), activity.Limit == 0 ? long.MaxValue : activity.Limit);
        return (activity.Kind is Kind.Single or Kind.DailySingle ? payments.Contains(step) : Progress(hero, activity, day) >= step) ? 1 : 0;
    }

    private static List<PPayData> Steps(Hero hero, Activity activity, int day) => [.. activity.Steps.Select((step, index) =>
    {
        var times = hero.Ledger.Claimed(KeyOf(activity, index, day));
        return new PPayData
        {
            index = (byte)index, value = step, times = times, limitTimes = activity.Limit,
            state = Earned(hero, activity, step, day) > times ? Due : times > 0 && !activity.Repeats ? Claimed : default,
            reward = [Item(activity.Prize, 2 * (index + 1), bound: true), BoundDiamonds(10 * (index + 1)), Gold(5000 * (index + 1))],
        };
    })];
}
