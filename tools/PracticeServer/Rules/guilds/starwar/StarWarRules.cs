using com.game.module.StarWar;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Each task can be done once a day. The comet comes down a little after somebody has come to watch.</summary>
public static class StarWarRules
{
    public static readonly Refusal NotDone = new(11201);
    public static readonly Timetable Hours = new(hour: 21, minutes: 30);
    public const uint Comet = 710073;
    private const int CometAfter = 20, There = 3;
    private const byte CometTask = 5;
    private static readonly Dictionary<uint, byte> TaskOf = new() { [710071] = 1, [710072] = 2, [Comet] = CometTask };

    public sealed class Board
    {
        public List<PStarWarTask> Tasks = [];

        /// <summary>Those that were done on an earlier day, and still have to be handed in.</summary>
        public List<byte> Late = [];
    }

    public static void On(World world, Started _) => Hours.Keep(world, () => Announce(world), () => Remind(world));

    public static void On(Hero hero, NewDay _)
    {
        var board = hero.Record<Board>();
        board.Tasks.RemoveAll(static task => task.state == StarWarMode.HandedIn);
        board.Late = [.. board.Tasks.Where(static task => task.state == StarWarMode.Done).Select(static task => task.taskId)];
    }

    [State(IsToldAtEntering = true)]
    public static StarWarStateMsg_112_1 Hour(Hero hero) => new() { time = (ushort)Hours.SecondsLeft(hero.World) };

    [State(IsToldAtEntering = true)]
    public static StarWarTaskMsg_112_2 Tasks(Hero hero) => new() { list = hero.Record<Board>().Tasks };

    public static object On(Hero hero, Request_112_3 _) => new StarWarTaskUpdateMsg_112_3 { list = hero.Record<Board>().Tasks };

    public static object On(Hero hero, Request_112_4 request)
    {
        var row = Row<SysStarWarVo>(request.taskId);
        hero.NeedGate(UIGuideConst.UI_STAR_WAR);
        Need(Held(hero, row.id) == null, No.AlreadyYours);
        Need(MayWork(hero, row), No.NotBegun);
        hero.Record<Board>().Tasks.Add(new() { taskId = row.id, max = (byte)row.target });
        return new StarWarTaskAcceptMsg_112_4();
    }

    public static object On(Hero hero, Request_112_5 request)
    {
        if (Held(hero, request.taskId) is not { state: StarWarMode.Done } task) throw NotDone;
        task.state = StarWarMode.HandedIn;
        if (hero.Record<Board>().Late.Remove(task.taskId)) hero.Record<Board>().Tasks.Remove(task); // today's is still to be had
        hero.LetFloat(hero.Give(Items(Row<SysStarWarVo>(task.taskId).reward)));
        hero.Did(new TookPart(UIGuideConst.UI_STAR_WAR));
        return new StarWarTaskCommitMsg_112_5();
    }

    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place.Map == StarWarMode.Field) hero.After(CometAfter, () => BringComet(arrived.Place));
    }

    public static void On(Hero hero, Slain slain)
    {
        if (TaskOf.TryGetValue(slain.Beast.Kind, out var id)) Count(hero, id);
    }

    public static void On(Hero hero, Request_4_6 step)
    {
        if (hero.Map != StarWarMode.Field) return;
        foreach (var row in Rows<SysStarWarVo>().Where(static row => row.type == StarWarMode.Visit))
            if (row.path.Any(point => Beast.Apart(new(point[0], point[1]), new(step.x, step.y)) <= There)) Count(hero, row.id);
    }

    private static void Count(Hero hero, byte id)
    {
        if (Held(hero, id) is not { state: StarWarMode.Doing } task || !MayWork(hero, Row<SysStarWarVo>(id))) return;
        if (++task.num == task.max) task.state = StarWarMode.Done;
    }

    private static void BringComet(Place field)
    {
        if (!Hours.In(field.World).IsOpen || field.Visitors.Count == 0 || field.Beasts.Exists(static beast => beast is { Kind: Comet, IsAlive: true })) return;
        var crater = Row<SysStarWarVo>(CometTask).path[0];
        field.Spawn(Comet, new(crater[0], crater[1]));
        field.Tell(new StarWarBossBornMsg_112_6());
    }

    private static void Announce(World world)
    {
        if (world.Online.FirstOrDefault(static hero => hero.Map == StarWarMode.Field)?.Place is { } field) BringComet(field);
    }

    /// <summary>The board has no button of its own any longer. One letter a day is enough.</summary>
    private static void Remind(World world)
    {
        foreach (var hero in world.Online)
        {
            var letters = hero.Daily("starwar.letters", 1);
            if (letters.Left == 0 || !hero.Record<Board>().Tasks.Exists(static task => task.state == StarWarMode.Done)) continue;
            letters.Use();
            hero.Mail("The stars are down", "What you have earned still lies at the board. "
                + "Open the day's activities, and join the Star War among those \"At set hours\".");
        }
    }

    private static bool MayWork(Hero hero, SysStarWarVo row) => !row.limit || Hours.In(hero.World).IsOpen;

    private static PStarWarTask? Held(Hero hero, byte id) => hero.Record<Board>().Tasks.Find(task => task.taskId == id);
}
