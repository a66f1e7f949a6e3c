namespace Lanternvale.PracticeServer.Rules;

/// <summary>Wave after wave, each monster paying in the dungeon's own coin.</summary>
public sealed class DailyDungeon(World world, uint map, uint coin, int difficulty) : Instance(world, map)
{
    private const int WorthALevel = 40;
    private readonly Dictionary<Hero, uint> _gathered = [];
    private uint _gotAway;

    /// <summary>Who comes back after a lost link is in the middle of it.</summary>
    protected override void OnEntered(Hero hero)
    {
        if (WaveNumber > 0) TellProgress(WaveNumber);
    }

    protected override void OnWave() => TellProgress(WaveNumber);

    protected override void OnSlain(Beast beast, Hero killer)
    {
        if (beast.HasRunOff) _gotAway++;
        else
        {
            var plain = WorthALevel * killer.Level * (1 + difficulty);
            var worth = Item(coin, coin == Currency.Exp ? Learnt(killer, plain) : plain);
            _gathered[killer] = _gathered.GetValueOrDefault(killer) + worth.count;
            SpoilRules.Drop(killer, beast.Tile, worth);
        }
        TellProgress(WaveNumber);
    }

    /// <summary>The result counts the waves before the one that was told last.</summary>
    protected override void OnCleared()
    {
        if (coin == Currency.Exp) TellProgress(WaveNumber + 1);
        Win();
    }

    /// <summary>The gold that has been picked up is the player's already, and counts in the result.</summary>
    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award)
    {
        if (coin == Currency.Gold) award.dropGoods.Add(Gold(_gathered.GetValueOrDefault(hero)));
        base.OnWon(hero, award);
    }

    /// <summary>With all that the panel counts up.</summary>
    private static long Learnt(Hero hero, long plain) => hero.WithVipBonus(hero.WithTeamBonus(UseRules.WithDraught(hero, plain)));

    private void TellProgress(int wave)
    {
        foreach (var hero in Visitors)
            hero.Send(new DungeonProgressDailyMsg_8_50
            {
                type = (byte)Row!.subtype, wave = (ushort)wave, waveSum = (ushort)Waves.Count,
                rewardN = _gathered.GetValueOrDefault(hero), extraParam = _gotAway,
            });
    }
}

/// <summary>The levels of a daily dungeon share its entries. When they are used up, a pass is taken.</summary>
public static class DailyDungeonRules
{
    public const uint Lesson = 44001, Purse = 44002;

    private const int PassPrice = 30;

    private sealed record Kind(uint Activity, uint Coin, uint Pass)
    {
        public uint[] Maps => Row<SysDailyActivityDungeonVo>(Activity).map_id;
        public SysMapVo First => Row<SysMapVo>(Maps[0]);
        public Allowance Entries(Hero hero) => hero.Daily($"dailydungeon.{Activity}", First.enter_count);
    }

    private static readonly Kind[] Kinds =
    [
        new(UIGuideConst.UI_DAILY_DUNGEON_EXP, Currency.Exp, GoodsConst.TREASURE_MAP_EXP),
        new(UIGuideConst.UI_DAILY_DUNGEON_GOLD, Currency.Gold, GoodsConst.TREASURE_MAP_GOLD),
    ];

    /// <summary>Who comes in place of the map's own monsters above the first level.</summary>
    private static readonly uint[][] Seniors = [[1541, 1542], [1543, 1544]];

    public static void On(World _, Shelves shelves)
    {
        foreach (var kind in Kinds) shelves.Sell(kind.Pass, PassPrice, Shelves.Supplies);
    }

    public static object On(Hero hero, Request_8_51 request)
    {
        var kind = Array.Find(Kinds, kind => kind.First.subtype == request.type);
        return new DungeonInfoDailyMsg_8_51
        {
            type = request.type, remain = (ushort)(kind?.Entries(hero).Left ?? 0),
            list = [.. from map in kind?.Maps ?? [] select new PDungeonDailyInfo { mapid = map, grade = (byte)ChapterRules.StarsAt(hero, map) }],
        };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (Array.Find(Kinds, kind => kind.Maps.Contains(journey.Map)) is not { } kind) return;
        journey.Charge(() =>
        {
            if (kind.Entries(hero).Left == 0 && hero.Has(Item(kind.Pass))) hero.Pay(Item(kind.Pass));
            else kind.Entries(hero).Use();
            hero.Did(new TookPart((int)kind.Activity));
            hero.Send(On(hero, new Request_8_51 { type = (uint)kind.First.subtype })); // who is matched or led in does not ask
        });
        var difficulty = Array.IndexOf(kind.Maps, journey.Map);
        var dungeon = new DailyDungeon(hero.World, journey.Map, kind.Coin, difficulty) { IsInEarnest = difficulty > 0 };
        if (Seniors.ElementAtOrDefault(difficulty - 1) is { } seniors)
            dungeon.Waves = [.. dungeon.Waves.Select((wave, i) => new Wave([.. wave.Packs.Select(pack => pack with { Kind = seniors[i % seniors.Length] })]))];
        journey.To = dungeon;
    }
}
