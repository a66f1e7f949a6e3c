using Lanternvale.Engine;

namespace com.game.manager;

/// <summary>Short messages that float over the interface. Until they have a look of their own, they go to the log.</summary>
public static partial class MessageManager
{
    public enum ShowType { NORMAL, FAST }

    public static void Show(string message, ShowType type = ShowType.NORMAL) => Log.Info(message);

    public static void ShowError(string message) => Log.Warning(message);
}
