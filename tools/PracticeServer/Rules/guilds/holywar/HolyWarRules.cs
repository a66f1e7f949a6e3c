namespace Lanternvale.PracticeServer.Rules;

/// <summary>The twelve houses: how far each hero has come today, the cards that this earns, and the ranking.</summary>
public static class HolyWarRules
{
    public static readonly Timetable Hours = new(hour: 15, minutes: 45);
    public static readonly Refusal NoDraws = new(12901), OutOfOrder = new(12902);

    private const int PerPage = 10;

    private static readonly PGoodsSimple[] Pool =
    [
        BoundDiamonds(100), Gold(5000), Item(100016, 2, true), Item(100002, 3, true), Item(100013, 2, true), BoundDiamonds(20),
        Item(100238, 5, true), Gold(20000), Item(100012, 4, true), Item(Currency.Crystals, 30), Item(100003, 2, true), Item(100095, 1, true),
    ];

    public sealed class Climb
    {
        public byte Lit;
        public ushort Seconds;
        public List<PHolyWarDraw> Drawn = [];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Climb>().Lit = 2;
        hero.Record<Climb>().Seconds = 74;
    }

    /// <summary>Cards that the player has not turned are turned for him.</summary>
    public static void On(World world, NewDay _)
    {
        foreach (var hero in world.Players)
        {
            var climb = hero.Record<Climb>();
            List<PGoodsSimple> left = [];
            while (climb.Drawn.Count < climb.Lit) left.Add(Draw(hero, pos: 0));
            if (left is not []) hero.Mail("Twelve Lamps", "You had cards left to turn. These were under them.", left);
            climb.Lit = 0;
            climb.Seconds = 0;
            climb.Drawn = [];
        }
    }

    [State]
    public static HolyWarStateMsg_129_1 Door(Hero hero) => new() { time = (ushort)Hours.SecondsLeft(hero.World) };

    public static object On(Hero hero, Request_129_3 request)
    {
        var (entries, pages) = Ranking(hero.World).Page(request.page, PerPage);
        return new HolyWarRankMsg_129_3 { page = request.page, pageSum = pages, list = entries };
    }

    public static object On(Hero hero, Request_129_4 _) =>
        new HolyWarDrawInfoMsg_129_4 { list = [.. Pool.Select(static prize => new PKeyValue { key = prize.id, val = prize.count })], log = hero.Record<Climb>().Drawn };

    public static object On(Hero hero, Request_129_5 request)
    {
        var climb = hero.Record<Climb>();
        Need(request.pos >= 1 && request.pos <= Pool.Length, No.SuchThing);
        Need(!climb.Drawn.Exists(draw => draw.pos == request.pos), No.AlreadyYours);
        Need(climb.Drawn.Count < climb.Lit, NoDraws);
        hero.Give(Draw(hero, request.pos));
        return new HolyWarDrawMsg_129_5 { drawCount = (byte)(climb.Lit - climb.Drawn.Count), list = [climb.Drawn[^1]] };
    }

    public static object? On(Hero hero, Request_129_6 _) => (hero.Place as LampHouse)?.Report();

    public static void On(Hero hero, Journey journey)
    {
        if (Rows<SysHolyWarVo>().FirstOrDefault(row => row.map == journey.Map) is not { } house) return;
        Need(Hours.In(hero.World).IsOpen, No.NotNow);
        Need(house.id == hero.Record<Climb>().Lit + 1, OutOfOrder);
        journey.To = new LampHouse(hero.World, house);
    }

    [State]
    public static HolyWarInfoMsg_129_2 Info(Hero hero)
    {
        var climb = hero.Record<Climb>();
        return new()
        {
            layer = climb.Lit, drawNum = climb.Lit, drawCount = (byte)(climb.Lit - climb.Drawn.Count),
            pos = Ranking(hero.World).Find(line => line.name == hero.Name)?.pos ?? 0,
        };
    }

    private static PGoodsSimple Draw(Hero hero, byte pos)
    {
        var drawn = hero.Record<Climb>().Drawn;
        var prize = hero.Chance.Pick([.. Pool.Where(one => !drawn.Exists(draw => (draw.goodsId, draw.num) == (one.id, one.count)))]);
        drawn.Add(new() { pos = pos, goodsId = prize.id, num = prize.count });
        return prize;
    }

    internal static List<PHolyWarRank> Ranking(World world)
    {
        var lines = world.Everybody.Select(Line).Where(static line => line.layer > 0)
            .OrderByDescending(static line => line.layer).ThenBy(static line => line.time).ToList();
        foreach (var (index, line) in lines.Index()) line.pos = (byte)(index + 1);
        return lines;

        static PHolyWarRank Line(Hero hero)
        {
            var lit = hero.IsInvented ? (byte)Math.Clamp((hero.Level - 46) / 9, 0, Pool.Length) : hero.Record<Climb>().Lit;
            return new()
            {
                name = hero.Name, layer = lit, drawNum = lit,
                time = hero.IsInvented ? (ushort)(lit * 40 + Standings.MadeUp(hero.Id, 30)) : hero.Record<Climb>().Seconds,
            };
        }
    }
}
