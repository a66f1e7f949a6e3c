namespace Lanternvale.PracticeServer.Rules;

/// <summary>A prize, or what a sweep has brought, waits for the choice between once and twice. Who has not chosen gets it once.</summary>
public static class PrizeRules
{
    /// <summary>What still waited is paid first.</summary>
    public static void Award(this Hero hero, Prize prize)
    {
        hero.Collect();
        hero.Record<Winnings>().Unpaid = prize;
    }

    public static List<PGoodsSimple> Collect(this Hero hero, bool isDoubled = false)
    {
        var winnings = hero.Record<Winnings>();
        if (winnings.Unpaid is not { } prize) return [];
        if (isDoubled) hero.Pay(prize.PriceOfDouble ?? throw No.NotNow);
        winnings.Unpaid = null;
        return hero.Give([.. prize.Usual.Times(isDoubled ? 2 : 1), .. prize.Once]);
    }

    /// <summary>The player has chosen.</summary>
    public static List<PGoodsSimple> Collect(this Hero hero, uint map, bool isDoubled)
    {
        Need(hero.Record<Winnings>().Unpaid?.Map == map, No.AlreadyYours);
        return hero.Collect(isDoubled);
    }

    public static void On(Hero hero, Left _) => hero.Collect();

    /// <summary>The client forgets the offer when the link is lost, and a game may have ended all at once. Earlier ones kept sweeps and trials apart.</summary>
    public static void On(Hero hero, Entered _)
    {
        var (sweeps, trials) = (hero.Record<SweepRules.Waiting>(), hero.Record<TrialRules.Trials>());
        hero.Collect();
        hero.Give([.. trials.Owed, .. sweeps.Runs.SelectMany(static run => run.goods.Append(Exp(run.exp)).Append(Gold(run.gold)))]);
        sweeps.Runs = [];
        trials.Owed = [];
    }

    /// <summary>It closes the offer at the gate of a dungeon, too.</summary>
    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place is Instance) hero.Collect();
    }
}
