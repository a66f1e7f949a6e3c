namespace com.game;

/// <summary>A part of <see cref="EnterScene"/>, as are all in this file. Kinds of map that meet few features call them directly.</summary>
[Order]
public enum EnterCity
{
    TeamDungeon,
    BraveDuel,
    Tasks,
}

/// <summary>Towns and fields.</summary>
[Order]
public enum EnterWild
{
    TransferPoints,
    CloseFightView,
    Roots,
    AfterExitPanel,
    ComeIn,
    DamageNumbers,
    RefinePlace,
    Duel,
    KingWar,
    BraveDuel,
    JobDuel,
    Arena,
    KingWarTopRole,
    Tasks,
    MarriedLife,
}

/// <summary>The lovers' home.</summary>
[Order]
public enum EnterLoveHome
{
    Views,
    Baby,
    BabyAtHome,
}

/// <summary>Dungeons of every kind. A number is the panel for CopyMode.SetAfterExitCopyOpenPanel.</summary>
[Order]
public enum EnterInstance
{
    TransferPoints,
    Views,
    OverMap,
    Speech,
    ComeIn,
    GuildVault,
    Exploration,
    Tribulation,
    StrengthStones,
    GoldHit,
    TeamDungeon,
    RefinePlace,
    AfterExitPanel, // of the king's war, a dungeon for materials or the guild's rift
    Inspire,
}
