namespace Lanternvale.PracticeServer.Rules;

/// <summary>Entries, first clears and praise of the team dungeons.</summary>
public static class TeamDungeonRules
{
    public static readonly Refusal PraisedAlready = new(4903);

    private const int EntriesADay = 6, RobotPlaces = 2, Killers = 3;
    private const double Thanks = 2;

    private static readonly Timetable DoubleRewards = new(hour: 20, minutes: 60);

    public sealed class Praise { public uint Count; }

    public sealed class FirstClears { public Dictionary<uint, TeamDungeonFirstKillerMsg_49_11> ByMap = []; }

    [State(IsToldAtEntering = true)]
    public static TeamDungeonInfoMsg_49_1 EntriesLeft(Hero hero) => new()
    {
        maxTimes = EntriesADay, sumUseTimes = (byte)Entries(hero).Used,
        dungeonList = [.. Rows<SysTeamDungeonVo>().Select(row => new PTeamDungeon
        {
            id = row.unikey, useTimes = (byte)Entries(hero, row.unikey).Used, totalTimes = (byte)Row<SysMapVo>(row.unikey).enter_count,
            star = (byte)ChapterRules.StarsAt(hero, row.unikey),
        })],
    };

    public static object On(Hero hero, Request_49_11 request) =>
        hero.World.Record<FirstClears>().ByMap.GetValueOrDefault(request.mapId) ?? new() { mapId = request.mapId };

    /// <summary>One of the cast says thank you in kind.</summary>
    public static object On(Hero hero, Request_49_15 request)
    {
        if (hero.Place is not TeamDungeon { Result: Outcome.Won } dungeon) throw No.NotNow;
        var mate = request.roleId < (ulong)dungeon.Robots.Count ? dungeon.Robots[(int)request.roleId]
            : dungeon.Party.Concat(dungeon.Fighters).FirstOrDefault(one => one.Id == request.roleId);
        Need(mate != null && mate != hero, No.SuchPerson);
        Need(dungeon.Praises.Add((hero, request.roleId)), PraisedAlready);
        Honour(mate!, by: hero);
        if (mate!.IsInvented) hero.After(Thanks, () => Honour(hero, by: mate));
        return new TeamDungeonPraiseMemberMsg_49_15 { roleId = request.roleId };
    }

    public static object On(Hero hero, Request_49_20 request)
    {
        if (request.result == 0 && hero.Place is TeamDungeon { IsSynchronised: false } dungeon) dungeon.Lose();
        return new TeamDungeonResultMsg_49_20();
    }

    public static object On(Hero hero, Request_49_21 request)
    {
        if (hero.Place is TeamDungeon { IsSynchronised: false } dungeon) dungeon.Report(request.list);
        return new TeamDungeonDamageRankMsg_49_21();
    }

    /// <summary>Who comes alone is told of the robots before the map.</summary>
    public static void On(Hero hero, Journey journey)
    {
        if (!IsTeamDungeon(journey.Row) || FindRow<SysTeamDungeonVo>(journey.Map) is not { } row) return;
        journey.Charge(() => UseEntry(hero, journey.Row));
        var isAwaited = journey.IsReturn && hero.Team() != null;
        var isAlone = !isAwaited && hero.Team() is not { Members.Count: > 1 };
        var dungeon = new TeamDungeon(hero.World, row, isAlone ? hero.World.Cast.Near(hero, RobotPlaces) : []) { Pieces = DoubleRewards.In(hero.World).IsOpen ? 2u : 1 };
        if (isAwaited) StandIn(dungeon, hero);
        var robots = dungeon.Robots.ConvertAll(static mate => mate.Robot());
        var (x, y) = dungeon.Arrival();
        foreach (var (i, robot) in robots.Index())
        {
            robot.x = (ushort)(x - 2 + 4 * i);
            robot.y = y;
        }
        if (robots is not []) hero.Send(new TeamDungeonMirrorMsg_49_19 { list = robots });
        journey.To = dungeon;
    }

    public static void On(Hero hero, Cleared cleared)
    {
        if (cleared.Instance is TeamDungeon dungeon) NoteClear(dungeon, dungeon.Party);
    }

    /// <summary>Among veterans one dungeon has been cleared already.</summary>
    public static void On(Hero hero, NewVeteran _) =>
        hero.World.Record<FirstClears>().ByMap.TryAdd(43002, FirstClear(43002, hero.World, hero.World.Cast.Near(hero, Killers)));

    public static bool IsTeamDungeon(SysMapVo? map) => map is { type: MapTypeConst.CROSS, subtype: MapTypeConst.CROSS_TEAMCOPY };

    public static Allowance Entries(Hero hero, uint map) => hero.Daily($"teamdungeon.{map}", Row<SysMapVo>(map).enter_count);

    public static void NeedEntry(Hero hero, SysMapVo map)
    {
        Need(Numbers(map.pre_mapid ?? "").All(before => ChapterRules.StarsAt(hero, (uint)before) > 0), ChapterRules.Locked);
        Need(Entries(hero).Left > 0 && Entries(hero, map.unikey).Left > 0, No.TimesLeft);
    }

    public static void UseEntry(Hero hero, SysMapVo map)
    {
        NeedEntry(hero, map);
        Entries(hero).Use();
        Entries(hero, map.unikey).Use();
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_TEAMCOPY));
    }

    /// <summary>The first who get through are remembered, and the players among them get a letter.</summary>
    public static void NoteClear(Instance dungeon, IEnumerable<Hero> party)
    {
        if (!dungeon.World.Record<FirstClears>().ByMap.TryAdd(dungeon.Map, FirstClear(dungeon.Map, dungeon.World, party))) return;
        foreach (var player in dungeon.Visitors)
            player.Mail("The first to get through", $"Nobody had cleared {dungeon.Row!.name} before you. Your names go on the door.",
                player.ForJob(ItemsByJob(Row<SysTeamDungeonVo>(dungeon.Map).first_reward)));
    }

    /// <summary>Whose team may yet come back is helped by the cast in person, since nobody can join a fight with robots.</summary>
    private static void StandIn(TeamDungeon dungeon, Hero leader)
    {
        var free = leader.World.Cast.Near(leader, leader.World.Cast.Count).Where(Teams.IsAtLeisure);
        foreach (var helper in free.Take(RobotPlaces)) PartyRules.BringIn(helper, dungeon, leader);
    }

    private static TeamDungeonFirstKillerMsg_49_11 FirstClear(uint map, World world, IEnumerable<Hero> party) => new()
    {
        mapId = map, unixtime = world.Clock.Now,
        killerList = [.. party.Select(static one => new PFirstKiller { id = one.Id, name = one.Name, job = one.Job, sex = one.Sex, lvl = one.Level, fight = one.Power })],
    };

    private static Allowance Entries(Hero hero) => hero.Daily("teamdungeon", EntriesADay);

    [State(IsToldAtEntering = true)]
    public static TeamDungeonActivityStateMsg_49_13 Bonus(Hero hero) => new() { state = (byte)(DoubleRewards.In(hero.World).IsOpen ? 1 : 0) };

    [State(IsToldAtEntering = true)]
    public static TeamDungeonPraiseInfoMsg_49_16 Praised(Hero hero) => new() { num = hero.Record<Praise>().Count };

    private static void Honour(Hero hero, Hero by)
    {
        hero.Record<Praise>().Count++;
        hero.Send(new TeamDungeonRecvPraiseMsg_49_17 { roleId = by.Id, name = by.Name });
    }
}
