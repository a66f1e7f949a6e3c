using com.game.module.Party;
using static com.game.module.Party.PartyMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The dance party. Its state follows from the clock: fifteen rounds of equal length, each half dressing and half dancing.</summary>
public static class DanceRules
{
    public const byte Fireworks = 3;
    public static readonly Timetable Hours = new(hour: 21, minutes: 30);
    public static readonly Refusal NotRunning = new(9401), NoTicket = new(9402);
    private const int Guide = UIGuideConst.UI_GUIDE_PARTY, Warning = 5;
    private const uint Mount = 10001, Pet = 201;

    private static readonly string[] Dancers = ["Nan", "Osric", "Yarrow"];

    /// <summary>A card holds for the whole evening: whoever was put out by a lost link comes back with it.</summary>
    public sealed class Admission { public uint Evening; }

    public static BallStateMsg_94_1 StateOf(World world)
    {
        var (evening, now) = (Hours.In(world), world.Clock.Now);
        if (!evening.IsOpen) return new();
        var length = (evening.Closes - evening.Opens) / (2 * LastRound);
        var (phase, gone) = Math.DivRem(now - evening.Opens, length);
        return new() { state = phase % 2 == 0 ? Dressing : Dancing, round = (byte)(phase / 2 + 1), countdown = length - gone };
    }

    public static void On(World world, Started _)
    {
        Hours.Keep(world, () => Play(world), () => Close(world));
        if (Hours.In(world).Opens < world.KeptUntil) Play(world); // it began before this game
    }

    /// <summary>It may have ended while the link was lost.</summary>
    public static void On(Hero hero, Entered _)
    {
        if (IsOldEnough(hero)) hero.Send(StateOf(hero.World));
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != PartyMode.Map) return;
        var (evening, admission) = (Hours.In(hero.World), hero.Record<Admission>());
        Need(evening.IsOpen, NotRunning);
        if (admission.Evening == evening.Opens) return;
        Need(hero.Has(Item(PartyMode.Ticket)), NoTicket);
        hero.Pay(Item(PartyMode.Ticket));
        admission.Evening = evening.Opens;
        hero.Did(new TookPart(Guide));
    }

    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place.Map != PartyMode.Map || hero.IsInvented) return;
        foreach (var name in Dancers)
            if (hero.World.Cast[name] is { Place: null } dancer) dancer.SendTo(arrived.Place);
        hero.Send(StateOf(hero.World));
        TellFireworks(hero);
    }

    public static object On(Hero hero, Request_94_4 _)
    {
        Need(hero.Map == PartyMode.Map && Hours.In(hero.World).IsOpen, NotRunning);
        FireworksOf(hero).Use(pay: () => hero.Pay(hero.BoundFirst(Row<SysPriceVo>(PartyMainUI.PriceOfFireworks).diam[0])));
        hero.Give(Exp(hero.Level * 20));
        hero.Place?.Tell(new BallFireworksEffectMsg_94_5 { x = hero.X, y = hero.Y });
        TellFireworks(hero);
        return new BallUseFireworksMsg_94_4();
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(PartyMode.Ticket, 3));

    public static void On(World _, Shelves shelves) => shelves.Sell(PartyMode.Ticket, 20);

    private static bool IsOldEnough(Hero hero) => hero.Level >= Row<SysMapVo>(PartyMode.Map).lvl;

    private static Allowance FireworksOf(Hero hero) => hero.Daily("party.fireworks", Fireworks);

    private static void TellFireworks(Hero hero) => hero.Send(new BallFireworksInfoMsg_94_3 { totalTimes = Fireworks, useTimes = (byte)FireworksOf(hero).Used });

    private static List<Hero> OnTheFloor(World world) => [.. world.Online.Where(static hero => hero.Place?.Map == PartyMode.Map)];

    /// <summary>Those who are elsewhere only hear of each new round.</summary>
    private static void Play(World world)
    {
        var state = StateOf(world);
        if (state.state == Closed) return;
        foreach (var hero in state.state == Dressing ? world.Online.Where(IsOldEnough) : OnTheFloor(world)) hero.Send(state);
        if (state is { state: Dressing, countdown: > Warning })
            world.Clock.After(state.countdown - Warning,
                () => OnTheFloor(world).ForEach(static hero => hero.Send(new BallRoundBeginCountdownMsg_94_6 { time = Warning })));
        world.Clock.After(state.countdown, () =>
        {
            if (state.state == Dancing) Judge(world, state.round);
            if (state is not { state: Dancing, round: LastRound }) Play(world);
        });
    }

    /// <summary>The judges look at clothes, mounts and pets in turn, and are fickle.</summary>
    private static void Judge(World world, byte round)
    {
        if (OnTheFloor(world) is not [var first, ..] players) return;
        var best = world.Chance.Pick([.. players, .. first.Place!.Folk.Select(static one => one.Hero)]);
        foreach (var hero in players)
        {
            hero.Give(Exp(hero.Level * 50), Gold(hero == best ? 5000 : 500));
            hero.Send(new BallBestImageMsg_94_2 { round = round, isBest = hero == best, list = best.IsInvented ? Costume(hero, round) : Look(best, round, hero) });
        }
    }

    /// <summary>The cast have dressed for the evening.</summary>
    private static List<PKeyValue> Costume(Hero seenBy, byte round) => (round % 3) switch
    {
        1 => [Part(PartyWinView.Fashion, seenBy.ForJob(PartyView.fashionIds)), Part(PartyWinView.Wing, seenBy.ForJob(PartyView.WingIds))],
        2 => [Part(PartyWinView.Mount, Mount)],
        _ => [Part(PartyWinView.Pet, Pet)],
    };

    /// <summary>
    /// A player is shown as he came. Who has no mount or pet with him wins by his clothes; plain ones would look like the viewer's own on one of
    /// another calling.
    /// </summary>
    private static List<PKeyValue> Look(Hero player, byte round, Hero seenBy)
    {
        var (sheet, pet) = (player.Sheet(), player.Record<Treasures>().Out);
        return (round % 3) switch
        {
            2 when sheet.mountId != 0 => [Part(PartyWinView.Mount, sheet.mountId)],
            0 when FindRow<SysTrumpVo>(pet) != null => [Part(PartyWinView.Pet, pet)],
            _ when sheet.fashion == 0 && player.Job != seenBy.Job => Costume(seenBy, 1),
            _ => [Part(PartyWinView.Fashion, sheet.fashion), Part(PartyWinView.Wing, sheet.wing)],
        };
    }

    private static PKeyValue Part(uint kind, uint id) => new() { key = kind, val = id };

    private static void Close(World world)
    {
        foreach (var hero in world.Online.Where(IsOldEnough)) hero.Send(new BallStateMsg_94_1());
    }
}
