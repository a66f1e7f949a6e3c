using com.game.module.Defence;
using System.Numerics;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The client walks the monsters down their lanes and tells which of them got through.</summary>
public sealed class HearthDefence : Instance
{
    private const uint
        Hearth = MapTypeConst.GUARD_BOSS_MONSTER_ID,
        Wick = 710092,
        Thief = 710001,
        Blanket = 710002,
        Hound = 710003;

    private Beast _hearth = null!;

    public HearthDefence(World world) : base(world, MapTypeConst.GuardGuild_MAP) => Waves =
    [
        Down(Thief), Down(Blanket, Hound), Down(Thief, Hound, GuardMode.LAST_BOSS_TYPEID),
    ];

    /// <summary>A star for each third of the hearth that is left.</summary>
    public override int Grade => (int)Math.Ceiling(3.0 * _hearth.Hp / Row<SysMonsterVo>(Hearth).hp);

    private DungeonWaveMsg_8_36 Progress => new() { wave = (ushort)WaveNumber, waveSum = (ushort)Waves.Count };

    /// <summary>Nobody is paid for the hearth.</summary>
    public override void Fell(Beast beast, Hero killer)
    {
        if (beast.Kind == Hearth) Lose();
        else base.Fell(beast, killer);
    }

    protected override void OnBegun()
    {
        _hearth = Spawn(Hearth, new(GuardMode.DEST_CENTER_X, GuardMode.DEST_CENTER_Y));
        Spawn(Wick, new(GuardMode.DEST_CENTER_X - 2, GuardMode.DEST_CENTER_Y - 2));
    }

    /// <summary>Who comes back after a lost link is in the middle of it.</summary>
    protected override void OnEntered(Hero hero)
    {
        if (WaveNumber > 0) hero.Send(Progress);
    }

    protected override void OnWave() => Tell(Progress);

    protected override void OnWavePassed() { }

    protected override void OnSlain(Beast beast, Hero killer)
    {
        if (beast.HasRunOff) _hearth.Wane((ulong)GuardMode.HarmOf((int)beast.Kind, Row<SysMonsterVo>(beast.Kind).quality));
        if (_hearth.Hp == 0) Lose();
    }

    private static Vector2 StartOf(int lane) => new(GuardMode.refreshGridPath[lane][0].X, GuardMode.refreshGridPath[lane][0].Y);

    /// <summary>Two of a kind on each lane, and the bosses on the first ones.</summary>
    private static Wave Down(uint kind, params uint[] bosses) => new(
    [
        .. Enumerable.Range(0, GuardMode.refreshGridPath.Length).Select(lane => new Pack(kind, 2, StartOf(lane))),
        .. bosses.Select(static (boss, lane) => new Pack(boss, At: StartOf(lane))),
    ]) { Rest = 4 };
}

/// <summary>Three tries a day, with helpers from the cast.</summary>
public static class DefenceRules
{
    public static readonly Refusal HasHelped = new(8030);
    private const uint Map = MapTypeConst.GuardGuild_MAP;
    private const int Candidates = 14;
    private static readonly (ushort X, ushort Y)[] Posts = [(34, 57), (36, 51), (34, 47)];

    public static Allowance Tries(Hero hero) => hero.Daily("defence", 3);

    public static object On(Hero hero, Request_8_33 _) => Describe(hero);

    public static object On(Hero hero, Request_8_34 request)
    {
        var pages = hero.World.Cast.Near(hero, Candidates).Chunk(GuardMode.NUM_PER_PAGE).ToList();
        var page = pages.ElementAtOrDefault(request.page - 1) ?? throw No.SuchThing;
        return new DungeonDefendGuildTeammateListMsg_8_34 { page = request.page, pageSum = (byte)pages.Count, list = [.. page.Select(other => Offer(hero, other))] };
    }

    /// <summary>The helpers are told before the map.</summary>
    public static void On(Hero hero, Request_8_35 request)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        hero.NeedGate(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG);
        var mates = request.teammateIds.Zip(Posts).Where(static slot => slot.First != 0).DistinctBy(static slot => slot.First)
            .Select(slot => (Hero: hero.World.Find(slot.First) ?? throw No.SuchPerson, Post: slot.Second)).ToList();
        Need(mates.TrueForAll(mate => Help(hero, mate.Hero).Left > 0), HasHelped);
        UseTry(hero);
        hero.Send(new DungeonDefendGuildEnterMsg_8_35
        {
            list = mates.ConvertAll(mate =>
            {
                Help(hero, mate.Hero).Use();
                var robot = mate.Hero.Robot();
                (robot.x, robot.y) = mate.Post;
                return robot;
            }),
        });
        hero.SendTo(new HearthDefence(hero.World));
    }

    public static void On(Hero hero, Journey journey) => Need(journey.Map != Map, No.NotNow);

    public static object? On(Hero hero, Request_8_15 request)
    {
        if (request.mapid != Map) return null;
        Need(hero.Level >= GuardMode.SweepsFrom, No.Level);
        UseTry(hero, SweepRules.Brooms(hero, GuardMode.BroomsASweep));
        hero.Send(Describe(hero));
        return SweepRules.PaidAtOnce(hero, Map);
    }

    private static void UseTry(Hero hero, params PGoodsSimple[] cost)
    {
        Tries(hero).Use(pay: () => hero.Pay(cost));
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG));
    }

    private static Allowance Help(Hero hero, Hero mate) => hero.Daily($"defence.{mate.Id}", 1);

    private static DungeonDefendGuildInfoMsg_8_33 Describe(Hero hero) =>
        new() { useTimes = (byte)Tries(hero).Used, totalTimes = (byte)(Tries(hero).Used + Tries(hero).Left) };

    private static PDefendTeammate Offer(Hero hero, Hero other)
    {
        var robot = other.Defender();
        return new()
        {
            roleId = other.Id, name = other.Name, level = robot.lvl, job = robot.job, sex = robot.sex, vip = robot.vip, fightPoint = robot.fightpoint,
            weapon = robot.weapon, weaponStar = robot.weaponStar, fashion = robot.fashion, wing = robot.wing, flag = (byte)Help(hero, other).Used,
            trumpList = robot.trumpList.ConvertAll(static pet => new PTrumpSnapshot { trumpId = pet.trumpId, grade = pet.grade, fightPoint = pet.fightPoint }),
        };
    }
}
