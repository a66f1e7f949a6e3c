using com.game.module.ShenMoDian;

namespace Lanternvale.PracticeServer.Rules;

public sealed class HallFloor(World world) : ReportedFight(world, MapTypeConst.MAP_ID_SHEN_MO_DIAN);

/// <summary>The hall of gods: the cast keeps its floors, the strongest at the top. Each defeat there makes the next attempt easier.</summary>
public static class HallRules
{
    public const int AttemptsADay = 5;

    private const string Tried = "hall";
    private const int BonusOfADefeat = 250, MostBonus = 5000;
    private const byte Won = 0, Lost = 1;

    public sealed class Climb
    {
        public byte Beaten;
        public ushort Bonus;

        /// <summary>Of the next floor's keeper.</summary>
        public ulong Wounds;

        /// <summary>The same as it was before a fight that is not decided; none while there is no such fight.</summary>
        public ulong? WoundsBefore;
    }

    public sealed class Passes
    {
        /// <summary>Who has passed each floor, in their order.</summary>
        public Dictionary<int, List<ulong>> ByFloor = [];
    }

    /// <summary>A fight that ended with its server has no loser: the attempt is there again, and the keeper is as he was.</summary>
    public static void On(Hero hero, Came _)
    {
        var climb = hero.Record<Climb>();
        if (climb.WoundsBefore is { } wounds && hero is { WasCutOff: true, Map: MapTypeConst.MAP_ID_SHEN_MO_DIAN } && hero.TallyOf(Tried) is { Today: > 0 } today)
        {
            today.Add(-1);
            climb.Wounds = wounds;
        }
        climb.WoundsBefore = null;
    }

    public static object On(Hero hero, Request_64_1 request)
    {
        hero.NeedGate(UIGuideConst.UI_SHEN_MO_DIAN);
        var climb = hero.Record<Climb>();
        var floor = Math.Min(request.layer == 0 ? climb.Beaten + 1 : request.layer, ShenMoDianMode.TopFloor);
        var (keeper, passed) = (KeeperOf(hero.World, floor).Defender(), PassersOf(hero.World, floor));
        keeper.attr.hpCur = keeper.attr.hpFull - (floor == climb.Beaten + 1 ? Math.Min(climb.Wounds, keeper.attr.hpFull - 1) : 0);
        return new ChallengeGodInfoMsg_64_1
        {
            layer = (byte)floor, curLayer = (byte)(climb.Beaten + 1), count = (byte)Attempts(hero).Used, countMax = MostAttempts(hero),
            buffAdd = climb.Bonus, passNum = (ushort)passed.Count, defendRole = [new() { serverId = 1, robot = keeper }],
            firstKiller = passed is [var id, ..] && hero.World.Find(id) is { } first
                ? [new() { id = id, name = first.Name, job = first.Job, sex = first.Sex, lvl = first.Level, customIcon = "" }]
                : [],
        };
    }

    /// <summary>Only the first result counts, and no win after the bell.</summary>
    public static void On(Hero hero, Request_64_2 request)
    {
        if (hero.Place is not HallFloor { IsSettled: false } fight) return;
        fight.IsSettled = true;
        var climb = hero.Record<Climb>();
        climb.WoundsBefore = null;
        hero.Did(new TookPart(UIGuideConst.UI_SHEN_MO_DIAN));
        if (request.result != Won || fight.Result != null)
        {
            climb.Bonus = (ushort)Math.Min(climb.Bonus + BonusOfADefeat, MostBonus);
            hero.Send(new ChallengeGodResultMsg_64_2 { result = Lost });
            return;
        }
        climb.Bonus = 0;
        climb.Wounds = 0;
        PassersOf(hero.World, ++climb.Beaten).Add(hero.Id);
        hero.Send(new ChallengeGodResultMsg_64_2 { result = Won, reward = hero.Give(Items(Row<SysChallengeGodVo>(climb.Beaten).goods_reward)) });
    }

    public static object On(Hero hero, Request_64_3 _)
    {
        var purchases = Purchases(hero);
        var bought = purchases.Used;
        purchases.Use(pay: () => hero.Pay(Diamonds(Row<SysPriceVo>(PriceConst.HallAttempt).diam[bought])));
        return new ChallengeGodBuyCountMsg_64_3 { countMax = MostAttempts(hero) };
    }

    public static void On(Hero hero, Request_64_4 request)
    {
        if (hero.Place is not HallFloor { IsSettled: false }) return;
        var climb = hero.Record<Climb>();
        var full = KeeperOf(hero.World, climb.Beaten + 1).Health;
        climb.Wounds = full - Math.Min(request.hp, full);
    }

    /// <summary>A client that has just started knows no keeper, and could not go on with a fight.</summary>
    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != MapTypeConst.MAP_ID_SHEN_MO_DIAN) return;
        var climb = hero.Record<Climb>();
        Need(!journey.IsReturn && climb.Beaten < ShenMoDianMode.TopFloor, No.Over);
        Attempts(hero).Use();
        climb.WoundsBefore = climb.Wounds;
        journey.To = new HallFloor(hero.World);
    }

    public static void On(Hero hero, Attributes sum)
    {
        if (hero.Place is not HallFloor) return;
        sum.Add(PropertyConst.hurt_add_p, hero.Record<Climb>().Bonus);
        sum.Add(PropertyConst.hurt_add_m, hero.Record<Climb>().Bonus);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Climb>().Beaten = 2;
        foreach (var floor in (int[])[1, 2]) PassersOf(hero.World, floor).Add(hero.Id);
    }

    private static Hero KeeperOf(World world, int floor)
    {
        const int lowestLevel = 40;
        List<Hero> keepers = [.. world.Cast.Where(static keeper => keeper.Level >= lowestLevel).OrderBy(static keeper => keeper.Level)];
        return keepers[(floor - 1) * keepers.Count / ShenMoDianMode.TopFloor];
    }

    /// <summary>The lowest floors have been passed by the keepers of the highest.</summary>
    private static List<ulong> PassersOf(World world, int floor)
    {
        const int trodden = 10;
        var all = world.Record<Passes>().ByFloor;
        return all.TryGetValue(floor, out var passed) ? passed : all[floor] = floor <= trodden ? [KeeperOf(world, ShenMoDianMode.TopFloor + 1 - floor).Id] : [];
    }

    private static Allowance Purchases(Hero hero) => hero.Daily("hall.bought", Row<SysPriceVo>(PriceConst.HallAttempt).diam.Length);

    private static byte MostAttempts(Hero hero) => (byte)(AttemptsADay + Purchases(hero).Used);

    private static Allowance Attempts(Hero hero) => hero.Daily(Tried, MostAttempts(hero));
}
