namespace com.game;

/// <summary>A map is about to load: spawners stop, and what belongs to the old scene is let go.</summary>
[Order]
public enum ClearingScene
{
    Players,
    Sounds,
    Monsters,
    Npcs,
    [Unbuilt] Traps, // TrapSpawnMgr.stop
    MapElements,
    HeadUpWidgets,
    Elves,
    [Unbuilt] MarriageCruise, // MarryMode.MarryCruiseEnd
    Effects,
    Panels,
    Clicks,
    CloseRevive,
}
