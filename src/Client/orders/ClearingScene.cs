namespace com.game;

/// <summary>A map is about to load: spawners stop, and what belongs to the old scene is let go.</summary>
[Order]
public enum ClearingScene
{
    PanelsOfMap,
    MapEnds,
    Jump,
    Players,
    Sounds,
    Monsters,
    Npcs,
    Traps,
    MapElements,
    HeadUpWidgets,
    Elves,
    MarriageCruise,
    BuffEffects,
    CommonEffects,
    Effects,
    Panels,
    Clicks,
}

/// <summary>The old bundles are released, and the new map loads next.</summary>
[Order]
public enum LoadingMap
{
    PreloadWelcome,
}
