using System.Numerics;
using com.game.module.Quiz;
using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The quiz. Its phase follows from the clock: half a minute to gather, and then a question every twenty seconds.</summary>
public static class QuizRules
{
    public const uint Gathering = 30, PerQuestion = 20, ForRight = 1000, ForTrying = 200;
    public static readonly Timetable Hours = new(hour: 18, minutes: 10);
    public static readonly Refusal NotRunning = new(4601);

    private const int
        Resting = -1,
        Preparing = 0,
        ToAnswer = 15,
        ToLookAround = 10,
        Rivals = 4;

    private sealed class Sheet
    {
        public byte Right;
        public int Answered;
        public uint Gold;
        public bool Follows;
    }

    private sealed class Evening
    {
        public (uint Opens, int Phase) Told = (0, Resting);
        public Dictionary<Hero, Sheet> Sheets = [];
    }

    /// <summary>Each evening begins at another place in the list.</summary>
    public static SysQuizVo QuestionOf(World world)
    {
        var (all, (opens, number)) = (Rows<SysQuizVo>().ToList(), world.Note<Evening>().Told);
        return all[(int)((opens / WorldClock.Minute + number) % all.Count)];
    }

    public static void On(World world, Started _)
    {
        Tick(world);
        world.Clock.Every(0.5, () => Tick(world));
    }

    public static void On(Hero hero, Entered _) => TellPhase(hero);

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map == QuizMode.Map) Need(PhaseOf(hero.World) != Resting, NotRunning);
    }

    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place.Map != QuizMode.Map || hero.IsInvented) return;
        foreach (var rival in hero.World.Cast.Where(static one => one.Place == null).TakeLast(Rivals - arrived.Place.Folk.Count).ToList()) rival.SendTo(arrived.Place);
        foreach (var rival in arrived.Place.Folk) rival.Stay(PerQuestion + Gathering);
        SheetOf(hero);
        TellPhase(hero);
        if (PhaseOf(hero.World) > Preparing) hero.Send(Question(hero.World));
    }

    public static void On(Hero hero, Departed departed)
    {
        if (departed.Place.Map == QuizMode.Map && SheetOf(hero).Follows) hero.Send(On(hero, new Request_46_5()));
    }

    /// <summary>An answer that comes too late, or twice, gets no reply.</summary>
    public static void On(Hero hero, Request_46_2 request)
    {
        var (sheet, number) = (SheetOf(hero), PhaseOf(hero.World));
        if (hero.Map != QuizMode.Map || number <= sheet.Answered) return;
        if (sheet.Answered == 0) hero.Did(new TookPart(UIGuideConst.UI_GUIDE_QUIZ));
        var isRight = request.answer == QuestionOf(hero.World).bingo;
        var gold = isRight ? ForRight : ForTrying;
        sheet.Answered = number;
        sheet.Right = (byte)(sheet.Right + (isRight ? 1 : 0));
        sheet.Gold += gold;
        hero.Give(Gold(gold));
        hero.Send(new QuizQuizAnswerMsg_46_2 { result = isRight, gold = gold });
        TellRanks(hero.Place!);
    }

    public static object On(Hero hero, Request_46_4 _)
    {
        var ranked = Ranked(hero.World);
        return new QuizRankMsg_46_4
        {
            pos = (uint)(ranked.Contains(hero) ? ranked.IndexOf(hero) : ranked.Count) + 1,
            list = [.. ranked.Take(3).Select(static (one, place) => new PQuizRank { pos = (byte)(place + 1), name = one.Name, score = SheetOf(one).Right })],
        };
    }

    public static object On(Hero hero, Request_46_5 request)
    {
        SheetOf(hero).Follows = request.state == QuizMode.Follows && hero.Place?.Map == QuizMode.Map;
        Lead(hero);
        return new QuizFollowMsg_46_5 { state = (byte)(SheetOf(hero).Follows ? 1 : 0) };
    }

    private static int PhaseOf(World world) => world.Note<Evening>().Told.Phase;

    private static Sheet SheetOf(Hero hero)
    {
        var sheets = hero.World.Note<Evening>().Sheets;
        return sheets.GetValueOrDefault(hero) ?? (sheets[hero] = new());
    }

    private static List<Hero> Ranked(World world) => [.. world.Note<Evening>().Sheets.OrderByDescending(static one => one.Value.Right).Select(static one => one.Key)];

    private static List<Hero> OnTheGreen(World world) => [.. world.Online.Where(static hero => hero.Place?.Map == QuizMode.Map)];

    private static void Tick(World world)
    {
        var evening = world.Note<Evening>();
        var round = Hours.In(world);
        var now = world.Clock.Now;
        var phase = round.IsOpen ? 1 + (int)((now - round.Opens) / PerQuestion) : round.Opens - now <= Gathering ? Preparing : Resting;
        var before = evening.Told;
        if ((round.Opens, phase) == before) return;
        evening.Told = (round.Opens, phase);
        if (before.Phase > Preparing && before.Opens != round.Opens) Close(world);
        if (before.Phase <= Preparing || before.Opens != round.Opens)
            foreach (var hero in world.Online) TellPhase(hero);
        if (phase > Preparing && OnTheGreen(world) is [var first, ..]) Ask(first.Place!);
    }

    private static void TellPhase(Hero hero)
    {
        var round = Hours.In(hero.World);
        if (PhaseOf(hero.World) == Preparing) hero.Send(new QuizQuizPrepareMsg_46_10 { remainTime = (byte)hero.Clock.Until(round.Opens) });
        else if (round.IsOpen) hero.Send(new QuizQuizStartMsg_46_11 { remainTime = (ushort)hero.Clock.Until(round.Closes) });
    }

    private static QuizQuizInfoMsg_46_1 Question(World world) => new()
    {
        index = (byte)PhaseOf(world), id = (ushort)QuestionOf(world).id, remainTime = (byte)world.Clock.Until(Hours.In(world).Opens + PhaseOf(world) * PerQuestion),
    };

    /// <summary>The cast knows two answers in three.</summary>
    private static void Ask(Place green)
    {
        var (world, bingo) = (green.World, QuestionOf(green.World).bingo);
        green.Tell(Question(world));
        foreach (var rival in green.Folk)
        {
            var isRight = world.Chance.Next(3) > 0;
            var zone = green.Data!.elements.First(mark => mark.id == (isRight == (bingo == 1) ? QuizMode.ZoneA : QuizMode.ZoneB));
            rival.GoTo(green.Near(new(zone.tx, zone.ty), 2) ?? new(zone.tx, zone.ty), staysFor: 2 * PerQuestion);
            var sheet = SheetOf(rival.Hero);
            if (isRight) world.Clock.After(ToAnswer, () => sheet.Right++);
        }
        foreach (var hero in green.Visitors) Lead(hero);
        world.Clock.After(ToAnswer + 1, () => TellRanks(green));
    }

    /// <summary>A follower walks to where the best of the others is going.</summary>
    private static void Lead(Hero hero)
    {
        if (!SheetOf(hero).Follows || hero.Place is not { } green || Ranked(hero.World).Find(other => other != hero && other.Place == green) is not { } leader) return;
        if (green.Way(new(hero.X, hero.Y), new Vector2(leader.X, leader.Y)) is { Count: > 0 } way)
            hero.Send(new MapSyncPathMsg_4_18 { id = hero.Id, paths = [.. way.Select(Invented.Point)] });
    }

    private static void TellRanks(Place green)
    {
        foreach (var hero in green.Visitors) hero.Send(On(hero, new Request_46_4()));
    }

    private static void Close(World world)
    {
        foreach (var hero in OnTheGreen(world))
        {
            hero.Send(new QuizQuizResultMsg_46_3 { bingoNum = SheetOf(hero).Right, gold = SheetOf(hero).Gold });
            hero.Send(On(hero, new Request_46_5()));
            hero.After(ToLookAround, () =>
            {
                if (hero.Place?.Map == QuizMode.Map) hero.SendBack();
            });
        }
        foreach (var hero in world.Online) hero.Send(new QuizQuizEndMsg_46_12());
        foreach (var rival in world.Cast.Where(static one => one.Place?.Map == QuizMode.Map).ToList()) rival.SendBack();
        world.Note<Evening>().Sheets.Clear();
    }
}
