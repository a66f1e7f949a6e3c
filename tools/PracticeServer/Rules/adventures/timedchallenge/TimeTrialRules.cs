namespace Lanternvale.PracticeServer.Rules;

/// <summary>A hero's time trial begins when it has the level, lasts three days, and comes again with each week.</summary>
public static class TimeTrialRules
{
    private const uint Lasts = 3 * WorldClock.Day, Bought = 12 * WorldClock.Hour;

    public sealed class Ladder
    {
        public uint Ends;
        public byte Passed, Purchases;

        /// <summary>A week has begun since: the next trial comes when this one is over.</summary>
        public bool IsLastWeeks;
    }

    public static void On(Hero hero, NewWeek _) => hero.Record<Ladder>().IsLastWeeks = true;

    public static void On(Hero hero, NewDay _)
    {
        var ladder = hero.Record<Ladder>();
        hero.Clock.Shorten(ref ladder.Ends, Lasts + ladder.Purchases * Bought);
        if (!ladder.IsLastWeeks || ladder.Ends > hero.Clock.Now) return;
        ladder.IsLastWeeks = false;
        ladder.Ends = 0;
        ladder.Passed = 0;
        ladder.Purchases = 0;
    }

    public static object On(Hero hero, Request_8_67 _)
    {
        var (ladder, prices) = (hero.Record<Ladder>(), Row<SysPriceVo>(PriceConst.TimeTrial).diam);
        Need(ladder.Ends > hero.Clock.Now, No.Over);
        Need(ladder.Purchases < prices.Length, No.TimesLeft);
        hero.Pay(Diamonds(prices[ladder.Purchases]));
        ladder.Purchases++;
        ladder.Ends += Bought;
        hero.Send(Describe(hero));
        return new DungeonUnlimitChallengeBuyTimeMsg_8_67();
    }

    public static void On(Hero hero, Journey journey)
    {
        if (Rows<SysUnlimitedChallenge>().FirstOrDefault(tier => tier.map == journey.Map) is not { } tier) return;
        Need(hero.Record<Ladder>().Ends > hero.Clock.Now, No.Over);
        Need(tier == Next(hero), TrialRules.NotYet);
        journey.To = new Instance(hero.World, tier.map)
        {
            IsInEarnest = true, EndsAtDeath = true, KeepsTheDay = true, Waves = [new(new Pack(tier.monster))], Reward = [hero.ForJob(Items(tier.reward))],
        };
    }

    public static void On(Hero hero, Cleared cleared)
    {
        if (cleared.Instance.Map == Next(hero)?.map) hero.Record<Ladder>().Passed++;
    }

    private static int Gate => Row<SysGuideLimitVo>(UIGuideConst.UI_LIMITTIMECHALLENGE).lvl;

    /// <summary>Told as the purchases so far when no keeper is left to beat: the client then offers no more time.</summary>
    private static byte SoldOut => (byte)Row<SysPriceVo>(PriceConst.TimeTrial).diam.Length;

    private static SysUnlimitedChallenge? Next(Hero hero) => Rows<SysUnlimitedChallenge>().ElementAtOrDefault(hero.Record<Ladder>().Passed);

    [State]
    public static DungeonUnlimitChallengeMsg_8_64 Describe(Hero hero)
    {
        var ladder = hero.Record<Ladder>();
        if (ladder.Ends == 0 && hero.Level >= Gate) ladder.Ends = hero.Clock.Now + Lasts;
        if (ladder.Ends <= hero.Clock.Now) return new() { count = SoldOut };
        var next = Next(hero);
        return new() { group = 1, time = hero.Clock.Until(ladder.Ends), id = (ushort)(next?.id ?? 0), count = next == null ? SoldOut : ladder.Purchases };
    }
}
