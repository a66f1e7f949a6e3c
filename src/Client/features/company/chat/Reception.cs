/*
 * Keeps a switch for the world, the guild and the team in the local variables, where 2 means off
 * and any other value on.
 */
namespace com.game.module.Chat;

/// <summary>The channels that the player can switch off.</summary>
public static class Reception
{
    private const int Off = 2;

    /// <summary>
    /// A channel without a key counts as on, and Switch leaves it alone.
    /// </summary>
    public static bool IsOn(ChatType channel) => KeyOf(channel) is not { } key || LocalVarManager.GetInt(key) != Off;

    public static void Switch(ChatType channel, bool isOn)
    {
        if (KeyOf(channel) is { } key && IsOn(channel) != isOn) LocalVarManager.SetInt(key, isOn ? 0 : Off);
    }

    private static string? KeyOf(ChatType channel) => channel switch
    {
        ChatType.World => LocalVarConst.CHAT_REC_ZH_CHANNEL,
        ChatType.Guild => LocalVarConst.CHAT_REC_ZY_CHANNEL,
        ChatType.Team => LocalVarConst.CHAT_REC_DW_CHANNEL,
        _ => null,
    };
}
