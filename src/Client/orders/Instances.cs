namespace com.game;

/// <summary>The player is about to ask the server to leave an instance.</summary>
[Order]
public enum LeavingInstance
{
    FightSpirit,
    Drops,
}

/// <summary>Rules, of which the first that applies counts: what becomes of CopyMode.AfterExitCopyOpenPanelStruct back in the open world.</summary>
[Order]
public enum AfterExit
{
    Adventure,
    GoldDungeon,
    Guide,
}

/// <summary>The reward of a won instance has come, and the fight is put away. The last stories follow.</summary>
[Order]
public enum InstanceWon
{
    Cleared,
    OfflineMelee,
    SkillEffects,
}

/// <summary>Rules, of which the first that applies counts: the moment of a win with three stars. Who ends it leads on to the award.</summary>
[Order]
public enum WinMoment
{
    FallenAmongOthers,
    Defence,
    LeftMeanwhile,
    FightSpirit,
    PetShape,
    OtherShape,
    Cheer,
}

/// <summary>Rules, of which the first that applies counts: how the award of a won instance is shown.</summary>
[Order]
public enum ShowAward
{
    Beginners,
    ExpDungeon,
    Panel,
}

/// <summary>Rules, of which the first that applies counts: who shows CopyControl.SweepReply.</summary>
[Order]
public enum SweepResult
{
    Defence,
    Exploration,
    DailyOrStones,
    Chapter,
    Plain,
}

/// <summary>Rules, of which any lights the hint of the dungeon button.</summary>
[Order]
public enum DungeonsWaiting
{
    StarBoxes,
    DailyDungeons,
    TeamDungeon,
}
