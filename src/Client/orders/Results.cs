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
    [Unbuilt] GoldHit, // map 0: its success panel
    Tower,
    Tribulation,
    [Unbuilt] StrengthStones, // FiveRefineTipsView.Over(3); with a resultMessage all views close and FiveRefineRewardView opens, else the dungeon is left
    Mirror,
}

/// <summary>Rules, of which the first that applies counts.</summary>
[Order]
public enum Defeat
{
    Ladders,
    WorldBoss,
    [Unbuilt] GoldHit, // map 0, unless its fail panel shows: GoldHitMainView.OpenFailPannel(true)
    [Unbuilt] Defence, // GuardMode.bGuardMap: GuardMode.GuardFail
    [Unbuilt] RefinePlace, // map 96102: ZiFuFightHelpClass.fightResult(false)
    Tower,
    Dungeon,
}

/// <summary>Rules that follow a defeat on a map of type 2, when the time is up (code 1) or the hero has fallen (code 2).</summary>
[Order]
public enum DungeonDefeat
{
    ToldElsewhere,
    Tower,
    [Unbuilt] StrengthStones, // FiveRefineTipsView.Over(code); with a resultMessage both screens close and FiveRefineRewardView opens, else this rule does not apply
    Failure,
}
