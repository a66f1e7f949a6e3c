namespace Lanternvale.PracticeServer.Rules;

/// <summary>An hour a day in a quarry of one's own. The time runs only while the hero is there.</summary>
public static class QuarryRules
{
    private const uint Quarry = MapTypeConst.LEVELING_PLACE;
    private const int ExpALevel = 5, KillsADiamond = 10;

    public sealed class Day
    {
        public uint Used, Exp, Kills;
    }

    private sealed class Stay
    {
        public uint? Since;
        public Alarm? End;
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != Quarry) return;
        Need(Left(hero) > 0, No.TimesLeft);
        journey.To = hero.World.Places.Fresh(Quarry);
    }

    /// <summary>For who comes back after a lost link the time has gone on.</summary>
    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place.Map == Quarry && hero.Note<Stay>().Since == null) Begin(hero);
    }

    /// <summary>The day's list has it as done once the hour is spent.</summary>
    public static void On(Hero hero, Departed _)
    {
        if (hero.Note<Stay>() is not { Since: not null } stay) return;
        hero.Record<Day>().Used = WorldClock.Hour - Left(hero);
        stay.End?.Cancel();
        stay.Since = null;
        if (Left(hero) == 0) hero.Did(new TookPart(UIGuideConst.UI_LEVELINGPLACE));
    }

    public static void On(Hero hero, Slept nap) => nap.MustWait |= hero.Note<Stay>().Since != null;

    public static void On(Hero hero, Slain _)
    {
        if (hero.Note<Stay>().Since == null) return;
        var (day, exp) = (hero.Record<Day>(), (uint)hero.WithVipBonus(hero.Level * ExpALevel));
        day.Exp += exp;
        day.Kills++;
        hero.GainExp(exp);
        if (day.Kills % KillsADiamond == 0) hero.Give(BoundDiamonds(1));
    }

    public static void On(Hero hero, NewDay _)
    {
        var day = hero.Record<Day>();
        day.Used = 0;
        day.Exp = 0;
        day.Kills = 0;
        if (hero.Note<Stay>().Since != null) Begin(hero);
    }

    private static void Begin(Hero hero)
    {
        var stay = hero.Note<Stay>();
        stay.End?.Cancel();
        stay.Since = hero.Clock.Now;
        stay.End = hero.After(Left(hero), hero.SendBack);
    }

    private static uint Left(Hero hero) => (uint)Math.Max(0L, (long)WorldClock.Hour - hero.Record<Day>().Used - (hero.Clock.Now - hero.Note<Stay>().Since ?? 0));

    [State]
    public static DungeonTrainDungeonMsg_8_62 Describe(Hero hero) => new()
    {
        time = (ushort)(hero.Note<Stay>().Since == null ? Left(hero) : hero.Clock.Until(hero.Clock.Now + Left(hero))),
        reward = [new() { key = Currency.Exp, val = hero.Record<Day>().Exp }, new() { key = Currency.BoundDiamonds, val = hero.Record<Day>().Kills / KillsADiamond }],
    };
}
