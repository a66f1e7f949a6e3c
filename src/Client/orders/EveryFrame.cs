namespace com.game;

/// <summary>Every second frame.</summary>
[Order]
public enum EveryTick
{
    Players,
    Monsters,
    Traps,
    Npcs,
    Fillings, // of panels, from modes that have changed
    Panels,
    Buffs,
    Clicks,
    MapElements,
    HeadUpWidgets,
    Elves,
}

/// <summary>Every frame, after the messages and the tick.</summary>
[Order]
public enum EveryFrame
{
    Effects,
    QuitKey,
    Scripts,
}
