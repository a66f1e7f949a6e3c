using com.game.module.TeamDuel;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Three against three, until one side is down. When the time is up the side with more on their feet has won.</summary>
public sealed class TeamBout(List<Hero> home, List<Hero> away) : Contest(home[0], MapTypeConst.CROSS_TEAM_DUEL)
{
    private readonly List<Hero> _killers = [];

    public static void On(Hero hero, Fallen fall)
    {
        if (hero.Place is not TeamBout bout) return;
        if (fall.Killer != null) bout._killers.Add(fall.Killer);
        bout.Count();
    }

    protected override void OnBegun()
    {
        foreach (var mate in home.Skip(1)) Call(mate, Home);
        foreach (var foe in away) Call(foe, Away);
        CountIn(static seconds => new MultiDuelStartFightMsg_93_7 { time = seconds }, 6);
    }

    /// <summary>Nobody moves before the count is over: a mate whose map took longer than that would stand there to the end.</summary>
    protected override void OnEntered(Hero hero)
    {
        if (IsFought) After(1, () => hero.Send(new MultiDuelStartFightMsg_93_7()));
    }

    protected override void OnTimeUp() => Settle();

    protected override void OnLeft(Hero hero)
    {
        if (Visitors.Count > 0) Count();
        base.OnLeft(hero);
    }

    private int Standing(List<Hero> side) => side.Count(one => one.Place == this && !one.IsFallen);

    private void Count()
    {
        if (Standing(home) == 0 || Standing(away) == 0) Settle();
    }

    private void Settle()
    {
        if (!Finish()) return;
        var isWon = Standing(home) > Standing(away);
        var (winners, losers) = isWon ? (home, away) : (away, home);
        Tell(new MultiDuelBattleResultMsg_93_8 { result = (byte)(isWon ? 1 : 0), up = Book(winners, true), down = Book(losers, false) });
    }

    private List<PMdResult> Book(List<Hero> side, bool isWon) =>
        [.. side.Where(one => one.Place == this).Select(one => TeamDuelRules.Book(one, isWon, (byte)_killers.Count(killer => killer == one)))];
}

/// <summary>The team duel: its hours, its match, and coins that are doubled for the first ten fights of a day.</summary>
public static class TeamDuelRules
{
    public static readonly Timetable Hours = new(hour: 20.5, minutes: 30);
    public static readonly Refusal TooMany = new(9301);

    public const uint CoinsForAWin = 20, CoinsForALoss = 8;

    private const int Feature = UIGuideConst.UI_GUIDE_CROSS_TEAM_DUEL;
    private const byte Doubled = 10, Alone = 1;

    public sealed class Evening { public MultiDuelStatResultMsg_93_9 Sums = new(); }

    public static void On(World world, Started _) => new Stages(Hours, 1).Keep(world, _ =>
    {
        foreach (var hero in world.Online)
        {
            Matchmaker<TeamBout>.Cancel(hero);
            ShowHours(hero);
            if (Hours.In(world).IsOpen || hero.Record<Evening>() is not { Sums.totalTimes: > 0 } evening) continue;
            hero.Send(evening.Sums);
            evening.Sums = new();
        }
    });

    /// <summary>The duel has no request of its own, and a client only hears of it once it is in the world. This is what it asks then.</summary>
    public static void On(Hero hero, Request_59_1 _)
    {
        ShowHours(hero);
        ShowTimes(hero);
        ShowCoins(hero);
    }

    public static void On(Hero hero, Deed deed)
    {
        if (deed is Gained { Id: Currency.TeamDuelCoins } or Spent { Id: Currency.TeamDuelCoins }) ShowCoins(hero);
    }

    /// <summary>The cast fills both sides, and the places of team mates who are away or in a dungeon.</summary>
    public static object? On(Hero hero, Request_49_2 request)
    {
        if (request.mapId != MapTypeConst.CROSS_TEAM_DUEL) return null;
        hero.NeedGate(Feature);
        Need(Hours.In(hero.World).IsOpen, No.NotBegun);
        var team = request.type == Alone ? null : hero.Team() ?? throw TeamRules.NoTeam;
        Need(team == null || team.Leader == hero, TeamRules.OnlyLeader);
        Need(team is not { Members.Count: > CrossTeamDuelMode.TeamSize }, TooMany);
        Matchmaker<TeamBout>.Seek(hero, () =>
        {
            var others = Contest.RivalsFor(hero, 2 * CrossTeamDuelMode.TeamSize);
            var mates = team?.Members.FindAll(static mate => mate.CanAnswer && Contest.MayCall(mate)) ?? [];
            List<Hero> away = others[..CrossTeamDuelMode.TeamSize],
                home = [.. mates.Prepend(hero).Distinct().Concat(others[CrossTeamDuelMode.TeamSize..]).Take(CrossTeamDuelMode.TeamSize)];
            home.ForEach(mate => mate.Send(new MultiDuelMatchResultMsg_93_6 { left = Describe(home), right = Describe(away) }));
            return new(home, away);
        });
        return new TeamDungeonMatchMsg_49_2 { type = request.type, mapId = request.mapId };
    }

    public static void On(Hero hero, Request_49_3 _) => Matchmaker<TeamBout>.Cancel(hero);

    /// <summary>Who had left before the end of an evening was not told its sums.</summary>
    public static void On(Hero hero, NewDay _) => hero.Record<Evening>().Sums = new();

    public static void On(Hero hero, NewVeteran _) => hero.Set(Currency.TeamDuelCoins, 180);

    internal static PMdResult Book(Hero hero, bool isWon, byte kills)
    {
        var line = new PMdResult
        {
            roleId = hero.Id, name = hero.Name, job = hero.Job, lvl = hero.Level, kill = kills,
            die = (byte)(hero.IsFallen ? 1 : 0), crossCoin = isWon ? CoinsForAWin : CoinsForALoss,
        };
        if (hero.IsInvented) return line;
        if (Bonus(hero).Left > 0)
        {
            Bonus(hero).Use();
            line.coinTimes = 2;
        }
        var sums = hero.Record<Evening>().Sums;
        sums.reward += hero.Give(Item(Currency.TeamDuelCoins, line.crossCoin * Math.Max(1u, line.coinTimes)))[0].count;
        sums.totalTimes = (ushort)(sums.totalTimes + 1);
        sums.killTimes = (ushort)(sums.killTimes + kills);
        sums.dieTimes = (ushort)(sums.dieTimes + line.die);
        if (isWon) sums.winTimes++;
        hero.Did(new TookPart(Feature));
        ShowTimes(hero);
        return line;
    }

    private static Allowance Bonus(Hero hero) => hero.Daily("teamduel", Doubled);

    private static List<PMdMatchPlayer> Describe(List<Hero> side) =>
        [.. side.Select(static (one, i) => new PMdMatchPlayer { pos = (byte)(i + 1), roleId = one.Id, name = one.Name, job = one.Job })];

    private static void ShowTimes(Hero hero) => hero.Send(new MultiDuelInfoMsg_93_1 { tenTimes = (byte)Bonus(hero).Used, maxTenTimes = Doubled });

    private static void ShowCoins(Hero hero) => hero.Send(new MultiDuelCrossCoinMsg_93_2 { num = (uint)hero.Count(Currency.TeamDuelCoins) });

    private static void ShowHours(Hero hero) => hero.Send(new MultiDuelStateMsg_93_3 { state = (byte)(Hours.In(hero.World).IsOpen ? 1 : 0) });
}
