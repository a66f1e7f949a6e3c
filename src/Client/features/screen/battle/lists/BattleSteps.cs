namespace com.game.module.Battle;

/// <summary>Every step of the open screen of a fight, for what is no panel.</summary>
[Order]
public enum BattleStep
{
    SkyDrop,
    Pets,
    ShenMoDian,
}

/// <summary>The screen of a fight is about to close.</summary>
[Order]
public enum BattleClosing
{
    Notices,
    MainScreen,
}

/// <summary>It has closed, with its panels.</summary>
[Order]
public enum BattleClosed
{
    Guide,
}
