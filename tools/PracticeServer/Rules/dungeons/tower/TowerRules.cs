using com.game.module.ClimbTower;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>One landing: its keeper comes with whoever lives on the map.</summary>
public sealed class TowerFloor : Instance
{
    public TowerFloor(World world, SysThroughVo floor) : base(world, (uint)floor.map_id)
    {
        Floor = floor;
        EndsAtDeath = true;
        KeepsTheDay = true;
        Waves = [new([.. Wave.Of(Data).SelectMany(static wave => wave.Packs), new((uint)floor.show)])];
    }

    public SysThroughVo Floor { get; }
}

/// <summary>Every day the tower is climbed anew, and what has been cleared before can be swept.</summary>
public static class TowerRules
{
    public static readonly Refusal OneAtATime = new(8020), NothingToSweep = new(8021);

    private const int ResetsADay = 2, ResetPrice = 20;

    /// <summary>Floors by their ids; 0 for none.</summary>
    public sealed class Climb
    {
        public uint Last, Best;
        public int BoxesOpened;
        public ulong Wounds;
    }

    private static List<SysThroughVo> Floors => [.. Rows<SysThroughVo>()];

    public static object On(Hero hero, Request_8_20 _) => Describe(hero);

    /// <summary>All is paid as soon as it is won.</summary>
    public static object On(Hero hero, Request_8_21 _) => throw No.AlreadyYours;

    public static object On(Hero hero, Request_8_22 _)
    {
        Need(hero.Record<Climb>().Last != 0, No.NotNow);
        var price = PriceOfReset(hero);
        Resets(hero).Use(pay: () => hero.Pay(Diamonds(price)));
        Restart(hero);
        hero.Send(Describe(hero));
        return new DungeonTowerResetMsg_8_22 { resetTime = (byte)Resets(hero).Left, price = PriceOfReset(hero) };
    }

    /// <summary>The client counts the gains from where it stood, so the new state follows the reply.</summary>
    public static void On(Hero hero, Request_8_27 _)
    {
        var climb = hero.Record<Climb>();
        Need(climb.Last < climb.Best, NothingToSweep);
        var swept = Floors.FindAll(floor => floor.id > climb.Last && floor.id <= climb.Best);
        var found = swept.SelectMany(floor => Pass(hero, floor)).ToLookup(static goods => goods.id, static goods => goods.count);
        hero.Send(new DungeonTowerMopupMsg_8_27());
        hero.Send(Describe(hero));
        hero.ShowReward([.. found.Select(static kind => Item(kind.Key, kind.Sum(static count => count)))]);
    }

    public static object On(Hero hero, Request_8_29 _)
    {
        Need(IsBoxDue(hero.Record<Climb>()), No.NotNow);
        hero.Present(OpenBox(hero));
        hero.Send(Describe(hero));
        return new DungeonTowerOpenBoxMsg_8_29();
    }

    public static void On(Hero hero, Journey journey)
    {
        if (Floors.Find(floor => floor.map_id == journey.Map) is not { } floor) return;
        Need(Floors.IndexOf(floor) <= Climbed(hero.Record<Climb>()), OneAtATime);
        journey.To = new TowerFloor(hero.World, floor);
    }

    /// <summary>The client moves on by itself, and is not told.</summary>
    public static void On(Hero hero, Cleared cleared)
    {
        var climb = hero.Record<Climb>();
        if (cleared.Instance is not TowerFloor { Floor: var floor } || floor.id <= climb.Last) return;
        climb.Wounds = hero.Health - hero.HealthLeft;
        Pass(hero, floor);
        if (climb.Last <= climb.Best) return;
        climb.Best = climb.Last;
        hero.Send(new MedalInfoMsg_28_1 { medal = (ushort)(MedalOf(hero)?.unikey ?? 0) });
    }

    public static void On(Hero hero, NewDay _)
    {
        Restart(hero);
        hero.Send(Describe(hero));
    }

    /// <summary>Its health has grown with the hero.</summary>
    public static void On(Hero hero, LevelGained gained)
    {
        if (hero.Place is not TowerFloor && gained.Level == hero.Level) hero.Send(Describe(hero));
    }

    public static void On(Hero hero, PRoleAttr sheet) => sheet.medal = (ushort)(MedalOf(hero)?.unikey ?? 0);

    public static void On(Hero hero, Attributes sum)
    {
        if (MedalOf(hero) is { } medal) sum.Add(medal.attr);
    }

    public static void On(Hero hero, RankValue asked)
    {
        if (asked.Type == com.game.module.Ranks.RankMode.BATTLE && !hero.IsInvented) asked.Value = hero.Record<Climb>().Best;
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Climb>().Last = 10002;
        hero.Record<Climb>().Best = 10012;
    }

    /// <summary>Returns what lay on the landing.</summary>
    private static List<PGoodsSimple> Pass(Hero hero, SysThroughVo floor)
    {
        var (climb, found) = (hero.Record<Climb>(), Items(hero.ForJob(floor.show_item)));
        climb.Last = floor.unikey;
        hero.Give([.. found, Item(Currency.SkillPoints, floor.spirit_point), Item(Currency.SpiritDust, floor.soul_point)]);
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_CLIMB_TOWER));
        while (IsAtTop(climb) && IsBoxDue(climb)) hero.Mail("The Candle Stair", "You have reached the top. The porter has carried a box down for you.", OpenBox(hero));
        return found;
    }

    private static List<PGoodsSimple> OpenBox(Hero hero) => hero.ForJob(ItemsByJob(Floors[++hero.Record<Climb>().BoxesOpened * ClimbTowerMode.Layers - 1].goods));

    /// <summary>The client shows the stage after the one that it is told, unless the floor to fight lies in that. So a box that waits holds the count back.</summary>
    private static DungeonTowerInfoMsg_8_20 Describe(Hero hero)
    {
        var climb = hero.Record<Climb>();
        var stage = IsAtTop(climb) ? climb.BoxesOpened - 1 : IsBoxDue(climb) ? climb.BoxesOpened : climb.BoxesOpened + 1;
        return new()
        {
            mapid = climb.Last, maxid = climb.Best, floor = (ushort)stage, isBoxOpen = (byte)(IsAtTop(climb) ? 1 : 0),
            resetTime = (byte)Resets(hero).Left, price = PriceOfReset(hero), hp = hero.Health - Math.Min(climb.Wounds, hero.Health),
        };
    }

    private static int Climbed(Climb climb) => Floors.Count(floor => floor.id <= climb.Last);

    /// <summary>There the window no longer opens, so the boxes that wait go by post.</summary>
    private static bool IsAtTop(Climb climb) => climb.Last == Floors[^1].id;

    private static bool IsBoxDue(Climb climb) => climb.BoxesOpened < Climbed(climb) / ClimbTowerMode.Layers;

    private static void Restart(Hero hero)
    {
        var climb = hero.Record<Climb>();
        while (IsBoxDue(climb)) hero.Mail("The Candle Stair", "You left a box on the stair. The porter has carried it down for you.", OpenBox(hero));
        climb.Last = 0;
        climb.BoxesOpened = 0;
        climb.Wounds = 0;
    }

    private static Allowance Resets(Hero hero) => hero.Daily("tower.reset", ResetsADay);

    private static ushort PriceOfReset(Hero hero) => (ushort)(Resets(hero).Used * ResetPrice);

    private static SysMedal? MedalOf(Hero hero) => hero.Record<Climb>().Best is > 0 and var best ? Rows<SysMedal>().FirstOrDefault(medal => medal.through == best) : null;

    [State(IsToldAtEntering = true)]
    public static DungeonSpiritSoulMsg_8_23 Dust(Hero hero) => new() { spiritSoul = (uint)hero.Count(Currency.SpiritDust) };
}
