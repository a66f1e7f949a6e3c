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

    // ---- editions by their platform -------------------------------------------------------------------------------

    public static bool IsFantiSDKManager => Lies(401, 499) || Lies(290401, 290499);
    public static bool IsAndroidFanSDKManager => Lies(401, 499);
    public static bool IsFanti_3 => Lies(403, 404);
    public static bool IsFanti_4 => Lies(405, 406);
    public static bool IsFanti_5 => Lies(407, 408);

    /// <summary>Players have accounts of the game's own service.</summary>
    public static bool IsAndroidEnSDKManager =>
        Is("001003", "001004", "001007", "001008", "001009", "001001", "001012", "001013", "001010");

    public static bool Isrwpm => Is("000200");
    public static bool Iszorf => Is("010002");
    public static bool Istobm => Lies(210002, 210002) || Lies(210006, 210007) || Lies(210140, 210143) || Is("210261", "210300", "210320");
    public static bool IsYorvek => Lies(210220, 210220);
    public static bool IsYorvek_hawid => IsYorvek;
    public static bool IsYorvek_fomalek => Lies(210221, 210221);
    public static bool IsYorvek_jeruv => Lies(210222, 210222);
    public static bool IsYorvek_vokat => Lies(210223, 210223);
    public static bool IsYorvek_melib => Lies(210224, 210224);
    public static bool Isusko => Lies(10212, 10212);
    public static bool Isgruf_dinx => Lies(290801, 290801);
}
