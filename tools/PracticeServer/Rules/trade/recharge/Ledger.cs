namespace Lanternvale.PracticeServer.Rules;

/// <summary>The last look at a ledger before it is wiped.</summary>
public sealed record SeasonEnded;

/// <summary>A day with payments is over. It is told anew each day until the season ends.</summary>
public sealed record PaidDayEnded(int Day);

/// <summary>What a hero has topped up, spent and claimed in this season, in diamonds. All the paid events run for a season and then begin anew.</summary>
public sealed class Ledger
{
    public int Season;

    /// <summary>The season before, without its claims.</summary>
    public Ledger? Last;

    /// <summary>By day.</summary>
    public Dictionary<int, List<uint>> Payments = [];
    public Dictionary<int, uint> Spending = [];

    /// <summary>How often each reward has been taken.</summary>
    public Dictionary<string, uint> Claims = [];

    public IEnumerable<uint> AllPayments() => Payments.Values.SelectMany(static day => day);
    public List<uint> PaymentsOn(int day) => Payments.GetValueOrDefault(day) ?? [];
    public uint Paid() => Sum(AllPayments());
    public uint PaidOn(int day) => Sum(PaymentsOn(day));
    public uint Spent() => Sum(Spending.Values);
    public uint Claimed(string key) => Claims.GetValueOrDefault(key);

    /// <summary>As the protocol tells it, of a reward that is taken once.</summary>
    public byte StateOf(string key, bool isReached) => Claimed(key) > 0 ? (byte)2 : isReached ? (byte)1 : (byte)0;

    public void Count(string key) => Claims[key] = Claimed(key) + 1;

    /// <summary>Refuses a reward that is not reached, or has been taken.</summary>
    public void ClaimOnce(string key, bool isReached)
    {
        Need(Claimed(key) == 0, No.AlreadyYours);
        Need(isReached, No.NotNow);
        Count(key);
    }

    private static uint Sum(IEnumerable<uint> amounts) => (uint)Math.Min(amounts.Sum(static amount => amount), uint.MaxValue);
}

public static class LedgerRules
{
    /// <summary>Said of what was earned and never claimed; it comes by mail.</summary>
    public const string LeftBehind = "You have earned this, and left it on the counter.";

    private const int SeasonDays = 14;

    extension(Hero hero)
    {
        public Ledger Ledger => hero.Record<Ledger>();
        public uint SeasonStart => hero.Clock.BeginOf(hero.Clock.DayOf(hero.World.Founded) + SeasonOf(hero.World) * SeasonDays);
        public uint SeasonEnd => hero.SeasonStart + SeasonDays * WorldClock.Day;

        public void MailUnclaimed(string title, IEnumerable<PGoodsSimple> goods)
        {
            var sums = goods.GroupBy(static one => (one.id, one.bind), static one => (long)one.count).ToList();
            if (sums.Count > 0) hero.Mail(title, LeftBehind, sums.Select(static sum => Item(sum.Key.id, sum.Sum(), sum.Key.bind != 0)));
        }
    }

    public static void On(Hero hero, NewHero _) => hero.Ledger.Season = SeasonOf(hero.World);

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Ledger.Payments[hero.Clock.Today] = [60, 680];
        hero.Ledger.Spending[hero.Clock.Today] = 500;
    }

    public static void On(Hero hero, ToppedUp payment)
    {
        TurnSeason(hero); // an order may come in while its hero is away
        hero.Ledger.Payments[hero.Clock.Today] = [.. hero.Ledger.PaymentsOn(hero.Clock.Today), payment.Diamonds];
    }

    public static void On(Hero hero, Spent spent)
    {
        if (spent.Id != Currency.Diamonds || hero.IsInvented) return;
        hero.Ledger.Spending[hero.Clock.Today] = hero.Ledger.Spending.GetValueOrDefault(hero.Clock.Today) + (uint)spent.Times;
    }

    public static void On(Hero hero, NewDay _) => TurnSeason(hero);

    private static int SeasonOf(World world) => (world.Clock.Today - world.Clock.DayOf(world.Founded)) / SeasonDays;

    private static void TurnSeason(Hero hero)
    {
        var (ledger, season) = (hero.Ledger, SeasonOf(hero.World));
        foreach (var day in ledger.Payments.Keys.Union(ledger.Spending.Keys).Where(day => day < hero.Clock.Today)) hero.Raise(new PaidDayEnded(day));
        if (ledger.Season == season) return;
        hero.Raise(new SeasonEnded());
        ledger.Last = new() { Season = ledger.Season, Payments = ledger.Payments, Spending = ledger.Spending };
        ledger.Season = season;
        ledger.Payments = [];
        ledger.Spending = [];
        ledger.Claims = [];
    }
}
