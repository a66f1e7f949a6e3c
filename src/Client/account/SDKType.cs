using System.Globalization;

namespace com.game.manager;

/// <summary>The channel id, such as "000401": under which publisher this program runs. It never changes during a run.</summary>
public static partial class SDKType
{
    private static string? channel;

    public static void init(string sdkType) => channel = sdkType;

    public static string? GetValue() => channel;

    public static bool IsInited() => channel != null;

    public static bool Is(params ReadOnlySpan<string> ids) => channel != null && ids.Contains(channel);

    /// <summary>Whether the id, read as a number, lies between both, either end included.</summary>
    public static bool Lies(int from, int to) =>
        int.TryParse(channel, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) && number >= from && number <= to;
}
