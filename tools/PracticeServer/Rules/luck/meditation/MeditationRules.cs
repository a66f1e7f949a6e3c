using com.game.module.Meditation;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Counts the time that a player sits in a city, and pays for each minute of it. A veteran has sat for all twelve hours.</summary>
public static class MeditationRules
{
    public static readonly Refusal TooNoisy = new(8301), Full = new(8302), Nothing = new(8303);

    private const int FirstLevel = 24, MinutesForASpirit = 6;

    public sealed class Calm { public uint Seconds; }

    private sealed class Sitting
    {
        public Alarm? Beat;
        public uint Counted;
    }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Calm>().Seconds = MeditationMode.Longest;

    public static void On(Hero hero, Departed _) => Rise(hero);

    public static void On(Hero hero, Request_83_1 _) => Count(hero);

    public static object On(Hero hero, Request_83_2 _)
    {
        Need(hero.Level >= FirstLevel, No.Level);
        Need(hero.Place?.Row?.type == MapTypeConst.CITY_MAP, TooNoisy);
        Need(hero.Record<Calm>().Seconds < MeditationMode.Longest, Full);
        var sitting = hero.Note<Sitting>();
        sitting.Counted = hero.Clock.Now;
        sitting.Beat ??= hero.Every(WorldClock.Minute, () =>
        {
            Count(hero);
            if (hero.Record<Calm>().Seconds == MeditationMode.Longest) Rise(hero);
        });
        hero.ShowState();
        return new MeditationStartMsg_83_2();
    }

    public static void On(Hero hero, BuffUpdateStateMsg_35_5 word)
    {
        if (hero.Note<Sitting>().Beat != null) word.state |= 1u << GameConst.STATE_POS_MEDITATION;
    }

    public static object On(Hero hero, Request_83_3 _)
    {
        Rise(hero);
        return new MeditationStopMsg_83_3();
    }

    public static object On(Hero hero, Request_83_4 request)
    {
        Count(hero);
        var (gathered, times) = (Info(hero), request.type == MeditationControl.ForGold ? 2u : 1u);
        Need(gathered.exp > 0, Nothing);
        if (times > 1) hero.Pay(Gold(MeditationMode.PriceOf(gathered.time)));
        hero.Record<Calm>().Seconds = 0;
        hero.Give(Exp(gathered.exp * times), Item(Currency.SpiritDust, gathered.spirit * times));
        return new MeditationGetRewardMsg_83_4 { exp = gathered.exp * times, spirit = gathered.spirit * times };
    }

    [State(IsToldAtEntering = true)]
    public static MeditationInfoMsg_83_1 Info(Hero hero)
    {
        var seconds = hero.Record<Calm>().Seconds;
        var minutes = hero.Record<Calm>().Seconds / WorldClock.Minute;
        return new() { time = seconds, exp = minutes * hero.Level / 2, spirit = minutes / MinutesForASpirit };
    }

    /// <summary>Who has been away for long has got up meanwhile, and his client still takes him for sitting.</summary>
    [State(IsToldAtEntering = true)]
    public static MeditationStateMsg_83_5 Posture(Hero hero) => new() { state = (byte)(hero.Note<Sitting>().Beat == null ? 0 : 1) };

    /// <summary>Adds the time since it was last done.</summary>
    private static void Count(Hero hero)
    {
        var (calm, sitting) = (hero.Record<Calm>(), hero.Note<Sitting>());
        if (sitting.Beat != null)
        {
            calm.Seconds = Math.Min(MeditationMode.Longest, calm.Seconds + hero.Clock.Now - sitting.Counted);
            sitting.Counted = hero.Clock.Now;
        }
    }

    private static void Rise(Hero hero)
    {
        if (hero.Note<Sitting>().Beat is not { } beat) return;
        Count(hero);
        beat.Cancel();
        hero.Note<Sitting>().Beat = null;
        hero.ShowState();
    }
}
