using com.game.module.ResourceFight;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The fight for ores with its wheel, and the chase for the strongboxes.</summary>
public static class RobRules
{
    public const uint Mothwood = 10002, LampCourt = 11001, Strongbox = 40406;

    public static readonly Refusal OreMissing = new(8051);
    public static readonly uint[] Ores = [40401, 40402, 40403, 40404];

    public static readonly Scatter OreFight = new(new(hour: 14, minutes: 30) { AmongVeterans = (3, 11) }, UIGuideConst.UI_RESOURCE_FIGHT, Mothwood, Ores);

    public static readonly Scatter Chase =
        new(new(hour: 16, minutes: 20) { AmongVeterans = (3, 11) }, UIGuideConst.UI_TREASURE_ROB, LampCourt, [.. Enumerable.Repeat(Strongbox, Boxes)]);

    private const byte
        ForOres = 1,
        ForTreasure = 2,
        WithOres = 1,
        Boxes = 6,
        TurnsADay = 3,
        PriceOfAnOre = 20;

    private static readonly PGoodsSimple[] Ring =
    [
        BoundDiamonds(100), Gold(5000), Item(100002, 3, true), Item(100013, 2, true), Item(100238, 5, true), Item(100016, 1, true), Gold(12000),
        Item(100095, 1, true), Item(100012, 4, true), BoundDiamonds(20), Item(100003, 2, true),
        Item(Currency.Crystals, 20), Item(100240, 5, true), Item(100001, 10, true),
    ];

    public sealed class Satchel
    {
        public Dictionary<uint, byte> Ores = [];
    }

    public static void On(World world, Started _)
    {
        OreFight.Keep(world, static hero => News(hero, OreFight, ForOres), ShowOres);
        Chase.Keep(world, static hero => News(hero, Chase, ForTreasure), ShowBoxes);
    }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Satchel>().Ores = Ores.ToDictionary(static ore => ore, static _ => (byte)1);

    public static void On(Hero hero, Entered _)
    {
        if (OreFight.Hours.In(hero.World).IsOpen) hero.Send(News(hero, OreFight, ForOres));
        if (Chase.Hours.In(hero.World).IsOpen) hero.Send(News(hero, Chase, ForTreasure));
    }

    public static void On(Hero hero, Arrived _) => Lay(hero);

    public static void On(Hero hero, LevelGained gained)
    {
        if (gained.Level == OreFight.Level || gained.Level == Chase.Level) Lay(hero);
    }

    public static void On(Hero hero, Request_62_1 request)
    {
        if (CollectRules.TrapOf(hero, request) == Strongbox) Need(BoxesOf(hero).Left > 0, No.TimesLeft);
    }

    public static void On(Hero hero, Gathered gathered)
    {
        if (gathered.Row == Strongbox)
        {
            BoxesOf(hero).Use();
            gathered.Loot.Clear();
            gathered.Loot.AddRange([Gold(3000), BoundDiamonds(5)]);
            hero.Did(new TookPart(Chase.Feature));
            ShowBoxes(hero);
        }
        else if (Ores.Contains(gathered.Row))
        {
            gathered.Loot.Clear();
            gathered.Loot.Add(Gold(200));
            gathered.Shares.Add(Item(gathered.Row));
            hero.Record<Satchel>().Ores[gathered.Row] = (byte)Math.Min(Held(hero, gathered.Row) + 1, byte.MaxValue);
            ShowOres(hero);
        }
    }

    public static object On(Hero hero, Request_80_1 _) => new ResourceRobInfoMsg_80_1
    {
        list = [new()
        {
            id = ForOres, count = (byte)Turns(hero).Left, reward = [.. Ring],
            needResource = [.. Ores.Select(ore => new PResourceRobItem { id = ore, num = Held(hero, ore), list = [Mothwood] })],
        }],
    };

    /// <summary>Who pays for what is missing keeps the ores.</summary>
    public static object On(Hero hero, Request_80_2 request)
    {
        var missing = Ores.Count(ore => Held(hero, ore) == 0);
        Need(request.type != WithOres || missing == 0, OreMissing);
        Need(request.type == WithOres || hero.Vip >= ResourceFightMode.VipWhoMayPay, No.Vip);
        Turns(hero).Use(pay: () => hero.Pay(request.type == WithOres ? [] : [Diamonds(Math.Max(missing, 1) * PriceOfAnOre)]));
        if (request.type == WithOres)
            foreach (var ore in Ores) hero.Record<Satchel>().Ores[ore]--;
        hero.Did(new TookPart(OreFight.Feature));
        return new ResourceRobDrawMsg_80_2 { id = request.id, count = (byte)Turns(hero).Left, reward = hero.Give(hero.Chance.Pick(Ring)) };
    }

    /// <summary>The prize was paid when it was drawn.</summary>
    public static void On(Hero hero, Request_80_3 _) { }

    public static object On(Hero hero, Request_80_5 request) => new ResourceRobMapInfoMsg_80_5 { id = request.id, mapid = Chase.IsOnFor(hero) ? Chase.Map : 0 };

    private static void Lay(Hero hero)
    {
        if (OreFight.Lay(hero)) ShowOres(hero);
        if (Chase.Lay(hero)) ShowBoxes(hero);
    }

    private static byte Held(Hero hero, uint ore) => hero.Record<Satchel>().Ores.GetValueOrDefault(ore);

    private static Allowance Turns(Hero hero) => hero.Daily("rob.turns", TurnsADay);

    private static Allowance BoxesOf(Hero hero) => hero.Daily("rob.boxes", Boxes);

    private static object News(Hero hero, Scatter scatter, byte type) => scatter.SecondsLeft(hero.World) is > 0 and var left
        ? new ResourceRobStartMsg_80_10 { id = type, type = type, remainTime = (ushort)left }
        : new ResourceRobStopMsg_80_11 { id = type, type = type };

    private static void ShowOres(Hero hero) => Show(hero, ForOres, [.. Ores.Select(ore => new PResourceRobItemStateInfo { id = ore, cur = Held(hero, ore), sum = 1 })]);

    private static void ShowBoxes(Hero hero) => Show(hero, ForTreasure, [new() { id = Strongbox, cur = (byte)BoxesOf(hero).Used, sum = Boxes }]);

    private static void Show(Hero hero, byte type, List<PResourceRobItemStateInfo> counts) =>
        hero.Send(new ResourceRobItemStateMsg_80_4 { state = [new() { id = type, type = type, state = counts }] });
}
