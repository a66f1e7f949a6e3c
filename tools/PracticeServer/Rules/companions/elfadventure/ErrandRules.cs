using com.game.module.ElfAdventure;
using static com.game.module.ElfAdventure.ElfAdventureMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The board of errands that a hero's elves are sent on. It is renewed at midnight, but for those whose elves are still out.</summary>
public static class ErrandRules
{
    public static readonly Refusal TooWeak = new(11031), NoTeamFree = new(11032), AllStay = new(11035);

    private const int Hour = 3600;

    public sealed class Errand
    {
        public PElfAdventureTask Task = new();
        public List<uint> Elves = [];
    }

    public sealed class Board
    {
        public ushort Level = 1;
        public uint Exp;
        public List<Errand> Errands = [];
    }

    public static void On(Hero hero, Came _)
    {
        var longest = (uint)Rows<SysAdventureElfVo>().Max(static row => row.time);
        foreach (var errand in hero.Record<Board>().Errands) hero.Clock.Shorten(ref errand.Task.time, longest);
    }

    public static object On(Hero hero, Request_110_30 _) => Renown(hero);

    public static object On(Hero hero, Request_110_31 _) => List(hero);

    public static object On(Hero hero, Request_110_32 request)
    {
        hero.NeedGate(UIGuideConst.UI_ELFADVENTURE);
        var errand = ErrandOf(hero, request.id);
        var row = Row<SysAdventureElfVo>(errand.Task.taskId);
        Need(errand.Task.time == 0, No.NotNow);
        Need(hero.Record<Board>().Errands.Count(other => IsOut(hero, other)) < Allowed(hero, TeamCount), NoTeamFree);
        var party = PartyOf(hero, request.elfList, row.request);
        Need(row.type == 0 || party.TrueForAll(elf => elf.Kind().type == row.type), Flocks.Unfit);
        errand.Task.time = hero.Clock.Now + (uint)row.time;
        errand.Elves = request.elfList;
        SetAway(hero, party, 1);
        return new ElfAdventureMsg_110_32 { id = request.id, time = (uint)row.time };
    }

    public static object On(Hero hero, Request_110_33 _)
    {
        var errands = hero.Record<Board>().Errands;
        Need(errands.Exists(MayGo) || errands.Count < Allowed(hero, TaskCount), AllStay);
        hero.Pay(hero.BoundFirst(Row<SysPriceVo>(PriceConst.ErrandRenewal).diam[0]));
        Renew(hero);
        hero.Send(new ElfAdventureTaskRefreshMsg_110_33());
        return List(hero);
    }

    public static object On(Hero hero, Request_110_34 request)
    {
        var errand = Running(hero, request.id);
        errand.Task.time = 0;
        BringHome(hero, errand);
        return new ElfAdventureCancelMsg_110_34 { id = request.id };
    }

    public static object On(Hero hero, Request_110_35 request)
    {
        var errand = Running(hero, request.id);
        hero.Pay(hero.BoundFirst(Row<SysPriceVo>(PriceConst.ErrandHour).diam[0] * ((errand.Task.time - hero.Clock.Now) / Hour + 1)));
        errand.Task.time = 1; // long ago, by any clock
        BringHome(hero, errand);
        return new ElfAdventureFinishMsg_110_35 { id = request.id };
    }

    public static object On(Hero hero, Request_110_39 request)
    {
        var (errand, board, robberies) = (ErrandOf(hero, request.id), hero.Record<Board>(), Allowed(hero, RobCount));
        Need(errand.Task is { time: not 0, isReward: 0 } && !IsOut(hero, errand), No.NotNow);
        var row = Row<SysAdventureElfVo>(errand.Task.taskId);
        hero.LetFloat(hero.Give(Items(row.reward)));
        errand.Task.isReward = 1;
        BringHome(hero, errand);
        board.Exp += (uint)row.exp;
        for (; Row<SysAdventureBuildVo>(board.Level).exp is var need && board.Exp >= need && FindRow<SysAdventureBuildVo>(board.Level + 1) != null; board.Level++)
            board.Exp -= (uint)need;
        board.Exp = Math.Min(board.Exp, (uint)Row<SysAdventureBuildVo>(board.Level).exp);
        hero.Did(new TookPart(UIGuideConst.UI_ELFADVENTURE));
        hero.Send(Renown(hero));
        if (Allowed(hero, RobCount) != robberies) hero.Send(RobberyRules.On(hero, new Request_110_36()));
        return new ElfAdventureRewardMsg_110_39 { id = request.id };
    }

    public static void On(Hero hero, NewDay _)
    {
        if (hero.Record<Board>().Errands is not []) Renew(hero);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var board = hero.Record<Board>();
        board.Level = 2;
        board.Exp = 120;
        for (byte slot = 1; slot <= Allowed(hero, TaskCount); slot++) board.Errands.Add(new() { Task = new() { id = slot, taskId = slot } });
    }

    internal static int Allowed(Hero hero, int what) => Row<SysAdventureBuildVo>(hero.Record<Board>().Level).function_all.First(pair => pair[0] == what)[1];

    /// <summary>Up to three elves that are at home, and strong enough together.</summary>
    internal static List<PElf> PartyOf(Hero hero, List<uint> ids, long power)
    {
        var party = hero.Elves(ids);
        Need(party.Count is > 0 and <= ElfAdventureMode.ElvesInAParty, Flocks.Unfit);
        Need(party.TrueForAll(static elf => elf.isAdventure == 0), Flocks.Busy);
        Need(party.Sum(elf => ElfPower.Of(hero, elf)) >= power, TooWeak);
        return party;
    }

    private static Errand ErrandOf(Hero hero, byte slot) => hero.Record<Board>().Errands.Find(errand => errand.Task.id == slot) ?? throw No.SuchThing;

    private static Errand Running(Hero hero, byte slot) => ErrandOf(hero, slot) is var errand && IsOut(hero, errand) ? errand : throw No.NotNow;

    private static bool IsOut(Hero hero, Errand errand) => errand.Task.time > hero.Clock.Now;

    private static ElfAdventureLvlMsg_110_30 Renown(Hero hero) => new() { lvl = hero.Record<Board>().Level, exp = hero.Record<Board>().Exp };

    private static ElfAdventureTaskMsg_110_31 List(Hero hero)
    {
        var errands = hero.Record<Board>().Errands;
        if (errands is []) Renew(hero);
        foreach (var errand in errands.Where(errand => !IsOut(hero, errand))) BringHome(hero, errand);
        return new() { refreshTime = hero.Clock.Midnight + WorldClock.Day - hero.Clock.Now, list = errands.ConvertAll(static errand => errand.Task) };
    }

    /// <summary>Those under way stay, and so do those whose reward waits.</summary>
    private static bool MayGo(Errand errand) => errand.Task is { time: 0 } or { isReward: 1 };

    private static void Renew(Hero hero)
    {
        var errands = hero.Record<Board>().Errands;
        errands.RemoveAll(MayGo);
        for (byte slot = 1; slot <= Allowed(hero, TaskCount); slot++)
        {
            if (errands.Exists(errand => errand.Task.id == slot)) continue;
            var open = Rows<SysAdventureElfVo>().Where(row => row.qlty <= Allowed(hero, TaskGrade) && !errands.Exists(errand => errand.Task.taskId == row.id));
            errands.Add(new() { Task = new() { id = slot, taskId = hero.Chance.Pick(open.ToList()).id } });
        }
        errands.Sort(static (a, b) => a.Task.id - b.Task.id);
    }

    private static void BringHome(Hero hero, Errand errand)
    {
        if (errand.Elves is not []) SetAway(hero, hero.Elves(errand.Elves), 0);
        errand.Elves = [];
    }

    private static void SetAway(Hero hero, List<PElf> party, byte isAway)
    {
        foreach (var elf in party) elf.isAdventure = isAway;
        hero.TellElves(party);
    }
}
