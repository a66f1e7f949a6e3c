using com.game.module.StarMaze;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>One floor. Its doors open when it is cleared; the right one is shown to who has gone wrong here before.</summary>
public sealed class MazeFloor(World world, int floor, byte[] doors, bool[] known) : Instance(world, MazeRules.FirstFloor + (uint)floor)
{
    public int Floor => floor;
    public byte RightDoor => doors[floor];
    public bool IsOpen { get; private set; }

    /// <summary>Where a door leads; none for the way out at the top.</summary>
    public MazeFloor? Behind(byte door)
    {
        known[floor] = true;
        var next = door == RightDoor ? floor + 1 : Math.Max(floor - 1, 0);
        return next == doors.Length ? null : new(World, next, doors, known);
    }

    /// <summary>Who comes back after a lost link finds the doors as they were.</summary>
    protected override void OnEntered(Hero hero)
    {
        if (IsOpen) ShowDoors(); else hero.Send(new StarMazeIsPassMsg_74_6());
    }

    protected override void OnCleared()
    {
        IsOpen = true;
        ShowDoors();
    }

    private void ShowDoors()
    {
        Tell(new StarMazeIsPassMsg_74_6 { info = 1 });
        if (known[floor]) Tell(new StarMazeRightPosMsg_74_11 { pos = RightDoor });
    }
}

/// <summary>The maze is free while it is open, and costs a thread at other hours.</summary>
public static class MazeRules
{
    public static readonly Refusal Shut = new(7401), NotPassed = new(7402);
    public static readonly Timetable Hours = new(hour: 18, minutes: 60);
    public const uint FirstFloor = 94001;
    private const int Floors = 3, Doors = 3, StonesAPass = 12, StonesATrade = 10;

    /// <summary>How many tiles beside its keeper an entrance lies, so that nobody lands inside her.</summary>
    private const uint Aside = 2;

    private static readonly PMapNpc[] Keepers = [new() { id = 7401, npcId = 100186, x = 86, y = 105 }, new() { id = 7402, npcId = 100187, x = 30, y = 26 }];
    private static readonly (uint Id, uint Count)[] Wares = [(100002, 6), (100003, 2), (100012, 5), (100013, 4), (100095, 1), (100238, 5), (100240, 5), (100079, 2)];

    public sealed class Shelf
    {
        public List<PKeyValue> Offer = [];
    }

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(GoodsConst.StarMazeEnter, 20, Shelves.Supplies);
        shelves.Sell(StarMazeControl.StarChart, 15, Shelves.Supplies);
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(StarMazeMode.Stone, 12));

    public static void On(World world, Started _) => Hours.Keep(world, () => Announce(world), () => Announce(world));

    public static void On(Hero hero, Arrived _)
    {
        if (Hours.In(hero.World).IsOpen) ShowKeepers(hero);
    }

    /// <summary>The only way in is by the keepers. Who comes back to a floor goes on from there.</summary>
    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map is < FirstFloor or >= FirstFloor + Floors) return;
        Need(journey.IsReturn, No.NotNow);
        journey.To = Build(hero, (int)(journey.Map - FirstFloor));
    }

    [State]
    public static StarMazeActivityInfoMsg_74_8 Way(Hero hero) => new()
    {
        remainTime = Hours.SecondsLeft(hero.World),
        list = !Hours.In(hero.World).IsOpen ? [] : [.. Keepers.Select(keeper => new PStarMazeInfo
        {
            id = keeper.id, npcid = keeper.npcId, mapid = MapOf(keeper), x = keeper.x + Aside, y = keeper.y, reward = [StarMazeMode.Stone, Currency.Exp],
            curNum = (byte)Climbed(hero).Used, maxNum = Floors, isPass = HasPassed(hero),
        })],
    };

    public static void On(Hero hero, Request_74_1 _)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        hero.NeedGate(UIGuideConst.UI_STAR_MAZE_CHALLENGE_MMO);
        Need(hero.Place is not Instance, No.NotNow);
        if (!Hours.In(hero.World).IsOpen) hero.Pay(Item(GoodsConst.StarMazeEnter));
        hero.Send(new StarMazeEnterMsg_74_1());
        hero.SendTo(Build(hero, floor: 0));
    }

    public static void On(Hero hero, Request_74_2 request)
    {
        if (hero.Place is not MazeFloor { IsOpen: true } floor || hero.Destination != null) throw Shut;
        hero.Send(new StarMazeEnterPortalMsg_74_2());
        var climbed = Climbed(hero);
        var isNew = request.pos == floor.RightDoor && climbed.Used <= floor.Floor;
        if (isNew) climbed.Use(floor.Floor + 1 - climbed.Used); // past midnight the floors below count for the new day
        if (floor.Behind(request.pos) is { } next)
        {
            hero.SendTo(next);
            return;
        }
        hero.ShowOnArrival(hero.Give(isNew ? Prize(hero) : [Item(StarMazeMode.Stone)]));
        hero.Did(new TookPart(UIGuideConst.UI_STAR_MAZE_CHALLENGE_MMO));
        hero.SendBack();
    }

    public static object On(Hero hero, Request_74_10 request)
    {
        Need(HasPassed(hero), NotPassed);
        Need(request.times > 0, No.Goods);
        hero.Pay(Item(StarMazeControl.StarChart, request.times));
        hero.Present(Prize(hero).Times(request.times));
        return new StarMazeMopUpMsg_74_10 { times = request.times };
    }

    public static object On(Hero hero, Request_74_4 _) => new StarMazeExchangeInfoMsg_74_4 { info = Offer(hero) };

    public static object On(Hero hero, Request_74_5 _)
    {
        hero.Pay(Item(StarMazeMode.Stone));
        return new StarMazeRefreshExchangeMsg_74_5 { info = Restock(hero) };
    }

    public static object On(Hero hero, Request_74_3 _)
    {
        var goods = Offer(hero).ConvertAll(static ware => Item(ware.key, ware.val));
        hero.Trade([Item(StarMazeMode.Stone, StonesATrade)], goods);
        hero.Send(new StarMazeExchangeInfoMsg_74_4 { info = Restock(hero) });
        return new StarMazeExchangeMsg_74_3 { reward = goods };
    }

    /// <summary>The floors that have been left by the right door today.</summary>
    public static Allowance Climbed(Hero hero) => hero.Daily("maze.floors", Floors);

    private static MazeFloor Build(Hero hero, int floor) =>
        new(hero.World, floor, [.. Enumerable.Range(0, Floors).Select(_ => (byte)hero.Chance.Next(1, Doors + 1))], new bool[Floors]);

    private static bool HasPassed(Hero hero) => Climbed(hero).Left == 0;

    private static List<PGoodsSimple> Prize(Hero hero) => [Item(StarMazeMode.Stone, StonesAPass), Exp(100 * hero.Level)];

    private static List<PKeyValue> Offer(Hero hero) => hero.Record<Shelf>().Offer is [_, ..] offer ? offer : Restock(hero);

    private static List<PKeyValue> Restock(Hero hero) => hero.Record<Shelf>().Offer =
        [.. Wares.OrderBy(_ => hero.Chance.Next(0, 1000)).Take(3).Select(static ware => new PKeyValue { key = ware.Id, val = ware.Count })];

    private static uint MapOf(PMapNpc keeper) => Row<SysNpcVo>(keeper.npcId).mapid;

    [State(IsToldAtEntering = true)]
    public static StarMazeTodayPassMsg_74_9 Pass(Hero hero) => new() { state = (byte)(HasPassed(hero) ? 1 : 0) };

    [State(IsToldAtEntering = true)]
    public static StarMazeIsInActivityMsg_74_7 Gate(Hero hero) => new() { info = (byte)(Hours.In(hero.World).IsOpen ? 1 : 0) };

    private static void Announce(World world)
    {
        foreach (var hero in world.Online.Where(static hero => hero.Place?.Visitors.Contains(hero) == true)) ShowKeepers(hero);
    }

    private static void ShowKeepers(Hero hero)
    {
        if (Array.Find(Keepers, keeper => MapOf(keeper) == hero.Map) is not { } keeper) return;
        hero.Send(Hours.In(hero.World).IsOpen ? new MapNpcEnterMsg_4_36 { npcs = [keeper] } : new MapNpcLeaveMsg_4_37 { ids = [keeper.id] });
    }
}
