using Light = com.game.module.GoddessLight.GoddessLightMode.Type;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>An evening of light has three equal parts: plain and then bright in the quiz hall, and last in the town.</summary>
public static class GoddessRules
{
    /// <summary>For so long the plain light blesses one hero.</summary>
    public const uint PlainSeconds = 150;

    private const int Parts = 3, TicksASecond = 2;

    /// <summary>The first two parts last as long as the quiz, for which the hall is open.</summary>
    private static readonly Timetable Evenings = new(hour: 18, minutes: 15);

    /// <summary>The experience of a whole evening, which is known by its beginning.</summary>
    public sealed class Sum
    {
        public uint Evening, Exp;

        /// <summary>The end of the part that the seconds belong to.</summary>
        public uint Part;
        public uint Seconds;
    }

    private sealed class Blessing
    {
        public bool IsOn, IsWatched, IsForTwo;

        /// <summary>Counts the beginnings, so that only the last one goes on paying.</summary>
        public int Turn;
    }

    /// <summary>The light that shines now, and when it changes.</summary>
    public static (Light Kind, uint Ends) Shining(World world)
    {
        var round = Evenings.In(world);
        if (!round.IsOpen) return (Light.Over, round.Opens);
        var length = (round.Closes - round.Opens) / Parts;
        var part = (world.Clock.Now - round.Opens) / length + 1;
        return ((Light)part, round.Opens + part * length);
    }

    public static void On(Hero hero, Entered _) => hero.Note<Blessing>().IsWatched = false;

    /// <summary>The client begins to listen when it has shown its first map.</summary>
    public static void On(Hero hero, Arrived _)
    {
        if (hero.IsInvented || hero.Note<Blessing>().IsWatched) return;
        hero.Note<Blessing>().IsWatched = true;
        hero.After(1, () => Announce(hero));
    }

    public static void On(Hero hero, Request_75_3 _)
    {
        var (kind, blessing) = (Shining(hero.World).Kind, hero.Note<Blessing>());
        hero.NeedGate(UIGuideConst.UI_GODNESS_LIGHT);
        Need(kind != Light.Over, No.Over);
        Need(IsLit(hero, kind), No.TooFar);
        Need(SecondsLeft(hero) > 0, No.TimesLeft);
        hero.Send(new GoddnessLightStartBlessMsg_75_3());
        if (!blessing.IsOn) PayNextSecond(hero, ++blessing.Turn);
        Tell(hero, isOn: true);
    }

    public static void On(Hero hero, Request_75_4 _)
    {
        hero.Send(new GoddnessLightStopBlessMsg_75_4());
        Tell(hero, isOn: false);
    }

    private static bool IsLit(Hero hero, Light kind) => hero.Map == (kind == Light.MainCity ? Hero.Town : MapTypeConst.Guild_Quiz);

    private static Sum Brought(Hero hero)
    {
        var (sum, evening) = (hero.Record<Sum>(), Evenings.In(hero.World));
        if (!evening.IsOpen || sum.Evening == evening.Opens) return sum;
        sum.Evening = evening.Opens;
        sum.Exp = 0;
        return sum;
    }

    private static Sum OfThisPart(Hero hero)
    {
        var (sum, part) = (hero.Record<Sum>(), Shining(hero.World).Ends);
        if (sum.Part == part) return sum;
        sum.Part = part;
        sum.Seconds = 0;
        return sum;
    }

    private static bool IsWithPartner(Hero hero) => hero.Partner()?.Place is { } place && place == hero.Place;

    private static uint SecondsLeft(Hero hero) =>
        Shining(hero.World) is var (kind, ends) && kind == Light.Normal ? PlainSeconds - OfThisPart(hero).Seconds : ends - hero.Clock.Now;

    private static void Announce(Hero hero)
    {
        if (hero.Clock.Horizon - hero.Clock.Seconds is > WorldClock.Hour and var jump) // news of every light on the way would choke the client
        {
            hero.After(jump, () => Announce(hero));
            return;
        }
        var (kind, ends) = Shining(hero.World);
        hero.Send(new GoddnessLightActivityStateMsg_75_1 { type = (byte)kind, restTime = kind == Light.Over ? 0 : ends - hero.Clock.Now });
        Tell(hero, isOn: false);
        hero.After(ends - hero.Clock.Seconds, () => Announce(hero));
    }

    private static void PayNextSecond(Hero hero, int turn) => hero.After(1, () =>
    {
        var (kind, blessing) = (Shining(hero.World).Kind, hero.Note<Blessing>());
        if (!blessing.IsOn || blessing.Turn != turn || !IsLit(hero, kind)) return;
        var adds = Row<SysPriceVo>(kind == Light.Special ? PriceConst.GODNESS_LIGHT_SPECIAL : PriceConst.GODNESS_LIGHT).gold;
        var tick = adds[0] + (hero.Sheet().mountId != 0 ? adds[1] : 0) + (IsWithPartner(hero) ? adds[3] : 0) + (hero.Level + 9u) / 10;
        var exp = TicksASecond * hero.WithWorldBonus(tick);
        hero.GainExp(exp, silently: true);
        Brought(hero).Exp += (uint)exp;
        OfThisPart(hero).Seconds++;
        if (SecondsLeft(hero) == 0 || blessing.IsForTwo != IsWithPartner(hero)) Tell(hero, isOn: SecondsLeft(hero) > 0);
        if (blessing.IsOn) PayNextSecond(hero, turn);
    });

    private static void Tell(Hero hero, bool isOn)
    {
        var blessing = hero.Note<Blessing>();
        blessing.IsOn = isOn;
        blessing.IsForTwo = IsWithPartner(hero);
        hero.Send(new GoddnessLightInfoMsg_75_2
        {
            type = (byte)Shining(hero.World).Kind, restTime = SecondsLeft(hero), awardExp = Brought(hero).Exp, blessState = Convert.ToByte(isOn),
            coupleAddition = Convert.ToByte(blessing.IsForTwo),
        });
    }
}
