namespace com.game;

/// <summary>The player sets out for another map: what only made sense here closes.</summary>
[Order]
public enum LeavingScene
{
    CloseLuckDraw,
    HideOtherHead,
}

/// <summary>The server has placed the player for the first time after a login; <see cref="FirstEntry"/> follows.</summary>
[Order]
public enum FirstScene
{
    LoginTime,
    MallLevelTime,
    TaskGuide,
    NameColors,
}

/// <summary>The server has placed the player, and the map is loading.</summary>
[Order]
public enum MapChanged
{
    TeamDungeon,
    Love,
}
