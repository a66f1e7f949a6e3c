using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>Roads through dungeons.</summary>
public abstract class DungeonRoad : FightingRoad
{
    protected const uint
        Town = 10000,
        TurnipPatch = 20001,
        Millpond = 20002,
        Pantry = 20013,
        CandleYard = 20021,
        Paddock = 23101;

    protected Instance Dungeon => Hero.Place as Instance ?? throw new RoadFailure("the hero is in no instance");

    /// <summary>Asks for the map as a button would, and waits for its first wave. The hero does not fight by itself.</summary>
    protected void Enter(uint map)
    {
        Open(() => MapMode.Instance.changeScene(map, toX: 5, toY: 1.8f));
        Arrive(map);
        Until(() => Dungeon.WaveNumber == 1, 10);
        if (BattleMode.Instance.IsHalfAutoSystem) Click("btn_daguai");
    }

    /// <summary>The map without its monsters.</summary>
    protected void EnterEmpty(uint map)
    {
        Open(() => Hero.SendTo(new Instance(Hero.World, map) { Waves = [] }));
        Arrive(map);
    }

    /// <summary>The server strikes down the present wave.</summary>
    protected void BeatWave()
    {
        var dungeon = Dungeon;
        foreach (var beast in dungeon.Beasts.FindAll(static beast => beast.IsAlive)) dungeon.Fell(beast, Hero);
    }

    /// <summary>Enters, and has won after so many seconds.</summary>
    protected void Win(uint map, int seconds = 0)
    {
        Enter(map);
        if (seconds > 0) Advance(TimeSpan.FromSeconds(seconds));
        Dungeon.Win();
        Opened<CopyAwardView>();
    }
}
