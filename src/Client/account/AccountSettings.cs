namespace com.game.account;

/// <summary>
/// What a publisher's edition keeps to itself: application keys, signing words, addresses of its pages. They come from the settings file
/// of the machine by name, and are "" where it says nothing.
/// </summary>
public static class AccountSettings
{
    private static readonly Dictionary<string, string> Known = new(StringComparer.OrdinalIgnoreCase);

    public static void Set(string name, string value) => Known[name] = value;

    public static string Of(string name) => Known.GetValueOrDefault(name, "");
}
