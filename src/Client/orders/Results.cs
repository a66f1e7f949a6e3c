namespace com.game;

/// <summary>The server has ended the fight of this map; how, says MapControl.ResultCode. Then come the rules for a victory or a defeat.</summary>
[Order]
public enum Finished
{
    RestHero,
    AutoKill,
}

/// <summary>Rules, of which the first that applies counts.</summary>
[Order]
public enum Victory
{
    GoldHit,
    Tower,
    Tribulation,
    StrengthStones,
    Mirror,
}

/// <summary>Rules, of which the first that applies counts.</summary>
[Order]
public enum Defeat
{
    Ladders,
    WorldBoss,
    GoldHit,
    Defence,
    RefinePlace,
    Tower,
    Dungeon,
}

/// <summary>Rules that follow a defeat on a map of type 2, when the time is up (code 1) or the hero has fallen (code 2).</summary>
[Order]
public enum DungeonDefeat
{
    ToldElsewhere,
    Tower,
    StrengthStones,
    Failure,
}
