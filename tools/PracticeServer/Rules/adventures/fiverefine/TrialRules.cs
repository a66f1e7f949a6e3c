using com.game.module.FiveRefine;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The waves of a trial that are left for today. However it ends, those that were beaten are paid.</summary>
public sealed class StoneTrial : Instance
{
    private readonly Hero _hero;
    private readonly PTrialInfo _trial;
    private readonly int _firstWave;

    public StoneTrial(Hero hero, PTrialInfo trial) : base(hero.World, trial.mapid)
    {
        _hero = hero;
        _trial = trial;
        _firstWave = trial.wave;
        IsInEarnest = true;
        EndsAtDeath = true;
        KeepsTheDay = true;
        var imps = Wave.Of(Data)[0];
        Wave last = new([.. imps.Packs, new(FiveRefineMode.RefineMonsterIds[FiveRefineMode.RefineMapIds.IndexOf(Map)])]);
        Waves = [.. Enumerable.Repeat(imps, TrialRules.Waves - 1).Append(last).Skip(_firstWave).Select(static wave => wave with { Rest = 1 })];
    }

    public override int Grade => _trial.energyCost switch { < 30 => 3, <= 60 => 2, _ => 1 };

    private int WavesBeaten => _trial.wave - _firstWave;

    /// <summary>Dawdling costs energy too.</summary>
    protected override void OnBegun() => Every(30, () => Spend(1));

    /// <summary>Who comes back after a lost link is in the middle of it.</summary>
    protected override void OnEntered(Hero hero)
    {
        if (WaveNumber > 0) OnWave();
    }

    protected override void OnWave() => Tell(new DungeonWaveMsg_8_36 { wave = (ushort)(_trial.wave + 1), waveSum = _trial.waveSum });

    protected override void OnWavePassed()
    {
        _trial.wave++;
        SpoilRules.Drop(_hero, (_hero.X, _hero.Y), Item(GoodsConst.LOW_STREN_GOODS_ID));
        Spend(TrialRules.EnergyAWave);
    }

    protected override void OnCleared()
    {
        OnWavePassed();
        _trial.grade = (byte)Math.Max(_trial.grade, Grade);
        _hero.Did(new TookPart(UIGuideConst.UI_GUIDE_WUXINGSHILIAN));
        Win();
    }

    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => OnLost(hero);

    protected override void OnLost(Hero hero)
    {
        hero.Send(new DungeonTrialRewardMsg_8_42 { info = _trial, goods = TrialRules.Award(hero, Map, WavesBeaten) });
        base.OnLost(hero);
    }

    protected override void OnLeft(Hero hero)
    {
        if (Result == null) hero.ShowOnArrival(hero.Give(TrialRules.PayFor(Map, WavesBeaten)));
    }

    private void Spend(int energy) => _trial.energyCost += (ushort)TrialRules.Spend(_hero, energy);
}

/// <summary>Energy and waves begin anew each day; the stars stay.</summary>
public static class TrialRules
{
    public static readonly Refusal Weary = new(8031), NotYet = new(8032);
    public const int Waves = 5, EnergyAWave = 3;
    private const int EnergyToEnter = 10;
    private static readonly int[][] Before = [[], [0], [0], [1, 2], [3]];

    public sealed class Trials
    {
        public int Energy = FiveRefineMode.MaxEnergy;
        public List<PTrialInfo> All = [.. FiveRefineMode.RefineMapIds.Select(static map => new PTrialInfo { mapid = map, waveSum = Waves })];

        /// <summary>What earlier games may have left.</summary>
        public List<PGoodsSimple> Owed = [];
    }

    [State(IsToldAtEntering = true)]
    public static DungeonEnergyInfoMsg_8_40 Energy(Hero hero) => new() { energy = (ushort)hero.Record<Trials>().Energy };

    [State(IsToldAtEntering = true)]
    public static DungeonTrialInfoMsg_8_41 Standing(Hero hero) => new() { info = hero.Record<Trials>().All };

    public static void On(Hero hero, Journey journey)
    {
        if (Admit(hero, journey.Map, journey.IsReturn ? 0 : EnergyToEnter) is not { } trial) return;
        journey.Charge(() => trial.energyCost = (ushort)Spend(hero, EnergyToEnter));
        journey.To = new StoneTrial(hero, trial);
    }

    public static object On(Hero hero, Request_8_43 request)
    {
        hero.Collect(hero.Map, isDoubled: request.type == FiveRefineMode.REWARD_DOUBLE);
        return new DungeonGetTrialRewardMsg_8_43();
    }

    public static object? On(Hero hero, Request_8_15 request)
    {
        const int energy = EnergyToEnter + Waves * EnergyAWave;
        if (Admit(hero, request.mapid, energy) is not { } trial) return null;
        Need(hero.Level >= FiveRefineMode.SweepsFrom, No.Level);
        Need(trial.grade == FiveRefineMode.MAX_GRADE, ChapterRules.TooFewStars);
        hero.Pay(SweepRules.Brooms(hero, (int)Point.Price(PriceConst.TrialBrooms, 0)));
        Spend(hero, energy);
        var goods = Award(hero, trial.mapid, Waves - trial.wave);
        trial.wave = Waves;
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_WUXINGSHILIAN));
        return new DungeonMopUpMsg_8_15 { mapid = trial.mapid, reward = [new() { goods = goods }] };
    }

    public static void On(Hero hero, NewDay _)
    {
        var trials = hero.Record<Trials>();
        trials.Energy = FiveRefineMode.MaxEnergy;
        trials.All.ForEach(static trial => trial.wave = 0);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Trials>().All[0].grade = 3;
        hero.Record<Trials>().All[1].grade = 2;
    }

    /// <summary>Takes as much of it as there is.</summary>
    internal static int Spend(Hero hero, int energy)
    {
        var trials = hero.Record<Trials>();
        var taken = Math.Min(energy, trials.Energy);
        trials.Energy -= taken;
        return taken;
    }

    internal static List<PGoodsSimple> PayFor(uint map, int waves) => waves == 0 ? []
        : [.. Items(Row<SysStoneHouseVo>((uint)FiveRefineMode.RefineMapIds.IndexOf(map) + 1).item).Select(goods => Item(goods.id, goods.count * waves / Waves))];

    internal static List<PGoodsSimple> Award(Hero hero, uint map, int waves)
    {
        var goods = PayFor(map, waves);
        var priceOfDouble = Math.Round((double)goods.Sum(static one => one.count) / Point.Price(PriceConst.GOLD_DOUBLE_COST, 0), MidpointRounding.AwayFromZero);
        hero.Award(new(map, goods, [Diamonds((long)priceOfDouble)]));
        return goods;
    }

    private static PTrialInfo? Admit(Hero hero, uint map, int energy)
    {
        var (trials, index) = (hero.Record<Trials>(), FiveRefineMode.RefineMapIds.IndexOf(map));
        if (index < 0) return null;
        Need(Before[index].All(earlier => trials.All[earlier].grade > 0), NotYet);
        Need(trials.All[index].wave < Waves, No.TimesLeft);
        Need(trials.Energy >= energy, Weary);
        return trials.All[index];
    }
}
