using com.game.module.RedTower;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Three halls. However it ends, the score is paid.</summary>
public sealed class RedHalls(Hero guest) : Instance(guest.World, RedTowerMode.towerMapId)
{
    private const uint ForBeingFirst = 50, ExpAPoint = 100, GoldAPoint = 50;
    private int _felled;

    public uint Score { get; private set; }

    public CastleTaskMsg_88_3 Task => Waves[Math.Max(WaveNumber, 1) - 1].Packs is var packs
        ? new() { phase = (byte)WaveNumber, monId = packs[0].Kind, cur = (ushort)_felled, num = (ushort)packs.Length } : new();

    private List<PGoodsSimple> Earned => Score == 0 ? [] : [Exp(Score * ExpAPoint), Gold(Score * GoldAPoint)];

    public override List<PGoodsSimple> PriceOfDouble(Hero hero)
    {
        return [Diamonds(Worth(Score * ExpAPoint, PriceConst.REDTOWER_EXP) + Worth(Score * GoldAPoint, PriceConst.REDTOWER_GOLD))];

        static long Worth(uint count, uint prices) => (long)Math.Round((double)count / Point.Price(prices, 0));
    }

    /// <summary>Who comes back after a lost link is in the middle of it.</summary>
    protected override void OnEntered(Hero hero)
    {
        hero.Send(new CastleRoleNumMsg_88_2 { num = (byte)Visitors.Count });
        hero.Send(new CastleScoreMsg_88_4 { score = Score });
        if (WaveNumber > 0) hero.Send(Task);
    }

    protected override void OnWave()
    {
        _felled = 0;
        Tell(Task);
    }

    protected override void OnSlain(Beast beast, Hero killer)
    {
        _felled++;
        Tell(Task);
        Add(10 * (uint)Math.Pow(Row<SysMonsterVo>(beast.Kind).quality, 2));
    }

    /// <summary>The first of the day through a hall gets more.</summary>
    protected override void OnWavePassed()
    {
        var firsts = World.Record<RedTowerRules.Firsts>().Days;
        if (firsts.GetValueOrDefault(WaveNumber) == World.Clock.Today) return;
        firsts[WaveNumber] = World.Clock.Today;
        Tell(new CastleFirstFinishHookMsg_88_7 { roleId = guest.Id, name = guest.Name, hook = (byte)WaveNumber, score = ForBeingFirst });
        Add(ForBeingFirst);
    }

    protected override void OnCleared()
    {
        OnWavePassed();
        Win();
    }

    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => OnLost(hero);

    protected override void OnLost(Hero hero)
    {
        hero.Award(new(Map, Earned, PriceOfDouble(hero)));
        hero.Send(new CastleRewardMsg_88_5 { reward = Earned });
    }

    protected override void OnLeft(Hero hero)
    {
        if (Result == null) hero.ShowOnArrival(hero.Give(Earned));
    }

    private void Add(uint points) => Tell(new CastleScoreMsg_88_4 { score = Score += points });
}

/// <summary>After the gate has shut, those inside may finish.</summary>
public static class RedTowerRules
{
    public static readonly Timetable Hours = new(hour: 19, minutes: 30);

    /// <summary>When somebody was last the first of a day, by hall.</summary>
    public sealed class Firsts
    {
        public Dictionary<int, int> Days = [];
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(GoodsConst.TiaoZhanLing, 30, Shelves.Companions);

    public static object On(Hero hero, Request_88_2 _) => new CastleRoleNumMsg_88_2 { num = (byte)((hero.Place as RedHalls)?.Visitors.Count ?? 0) };

    public static object On(Hero hero, Request_88_3 _) => (hero.Place as RedHalls)?.Task ?? new();

    public static object On(Hero hero, Request_88_4 _) => new CastleScoreMsg_88_4 { score = (hero.Place as RedHalls)?.Score ?? 0 };

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != RedTowerMode.towerMapId) return;
        Need(Hours.In(hero.World).IsOpen, No.NotBegun);
        journey.Charge(() =>
        {
            hero.Daily("redtower", 3).Use(pay: () => hero.Pay(Item(GoodsConst.TiaoZhanLing)));
            hero.Did(new TookPart(UIGuideConst.UI_REDTOWER));
        });
        journey.To = new RedHalls(hero);
    }

    public static object On(Hero hero, Request_88_6 request)
    {
        hero.Collect(hero.Map, isDoubled: request.type == RedTowerMode.Doubled);
        return new CastleGetRewardMsg_88_6();
    }

    [State(IsToldAtEntering = true)]
    public static CastleStateMsg_88_1 Gate(Hero hero)
    {
        var round = Hours.In(hero.World);
        var state = round.IsOpen ? TowerState.open : hero.World.Everybody.Any(static one => one.Place is RedHalls) ? TowerState.going : TowerState.over;
        return new() { state = (byte)state, time = hero.Clock.Until(round.IsOpen ? round.Closes : round.Opens) };
    }
}
