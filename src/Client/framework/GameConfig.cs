namespace com.game.Public.core;

public enum FUNCTION_MODE { NORMAL, TW_CHECK }

/// <summary>Settings that the game server pushes after login.</summary>
public static partial class GameConfig
{
    public static FUNCTION_MODE FuncMode { get; set; }
}
