namespace Lanternvale.PracticeServer.Rules;

/// <summary>Wave after wave, each monster paying in the dungeon's own coin.</summary>
public sealed class DailyDungeon(World world, uint map, uint coin) : Instance(world, map)
{
    private const int WorthALevel = 40;
    private uint _gathered;

    protected override void OnWave() => TellProgress(WaveNumber);

    protected override void OnSlain(Beast beast, Hero killer)
    {
        var worth = Item(coin, WorthALevel * killer.Level);
        _gathered += worth.count;
        SpoilRules.Drop(killer, beast.Tile, worth);
        TellProgress(WaveNumber);
    }

    /// <summary>The result counts the waves before the one that was told last.</summary>
    protected override void OnCleared()
    {
        if (coin == Currency.Exp) TellProgress(WaveNumber + 1);
        Win();
    }

    private void TellProgress(int wave) =>
        Tell(new DungeonProgressDailyMsg_8_50 { type = (byte)Row!.subtype, wave = (ushort)wave, waveSum = (ushort)Waves.Count, rewardN = _gathered });
}

public static class DailyDungeonRules
{
    public const uint Lesson = 44001, Purse = 44002;

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map is not (Lesson or Purse)) return;
        hero.Daily($"dailydungeon.{journey.Map}", journey.Row.enter_count).Use();
        journey.To = new DailyDungeon(hero.World, journey.Map, journey.Map == Lesson ? Currency.Exp : Currency.Gold);
    }
}
