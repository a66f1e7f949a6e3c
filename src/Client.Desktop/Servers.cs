using com.game.account;
using com.game.consts;
using com.game.start;
using Lanternvale.Engine;
using Lanternvale.PracticeServer;

namespace Lanternvale.Desktop;

/// <summary>
/// A publisher's edition, from the file "servers.txt" beside the program or in the project: a line for each setting, as in
/// "update: https://update.example.org". There are "channel", which selects the edition, the services update, auth, statistics, push,
/// transfer and shop, "patches" for a second host of the server list, "accounts" for the service of own accounts, and whatever keys the
/// publisher needs, such as "word-login" for the word that signs a login. A service that is not named is looked for at the practice server
/// of this machine.
/// </summary>
internal sealed class Servers
{
    private const string FileName = "servers.txt";

    private readonly Dictionary<string, string> _settings = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The edition; nothing for the program's own.</summary>
    public string? Channel => _settings.GetValueOrDefault("channel");

    /// <summary>Somebody keeps accounts. Otherwise players type a name.</summary>
    public bool HasAccounts => _settings.ContainsKey("auth");

    /// <summary>There is such a file.</summary>
    public static bool AreNamed => Find(new(AppContext.BaseDirectory)) != null;

    /// <summary>Without the file this program plays the other side too, unless a practice server runs here already.</summary>
    /// <param name="wait">Hears that another game has the heroes open.</param>
    public static PracticeHost? StartPractice(
        ref int webPort, Action<string> wait, bool isBesideAnother, int ports = PracticeHost.UsualPorts) => AreNamed ? null
        : PracticeHost.StartUnlessRunning(
            PracticeHost.UsualFolder, ref webPort, Log.Info, static what => Log.Warning($"practice server: {what}"), ports, isBesideAnother, wait);

    public static Servers Read()
    {
        var servers = new Servers();
        if (Find(new(AppContext.BaseDirectory)) is not { } file) return servers;
        foreach (var line in File.ReadLines(file))
        {
            if (line.Trim() is "" or ['#', ..]) continue;
            if (line.Split(':', 2, StringSplitOptions.TrimEntries) is not [var name, var value])
                throw new ArgumentException($"{file}: '{line}' is not written as 'name: value'");
            servers._settings[name] = value;
        }
        return servers;
    }

    private static string? Find(DirectoryInfo? folder) =>
        folder == null ? null
        : Path.Combine(folder.FullName, FileName) is var file && File.Exists(file) ? file
        : Find(folder.Parent);

    /// <param name="practice">Where the practice server is.</param>
    /// <param name="isNamed">Somebody has named it; otherwise it was found.</param>
    public void Use(string practice, bool isNamed)
    {
        ClientUpdate.TakesScripts = isNamed || _settings.ContainsKey("update");
        foreach (var (name, value) in _settings) AccountSettings.Set(name, value);
        if (_settings.TryGetValue("accounts", out var accounts)) OwnAccountService.Base = accounts;
        if (_settings.TryGetValue("patches", out var patches)) ServerListInfo.PatchHost = patches.TrimEnd('/') + "/";
        ClientUpdate.ChosenDomain = _settings.GetValueOrDefault("update", practice);
        foreach (var service in Enum.GetValues<Service>())
            foreach (var edition in Enum.GetValues<EditionGroup>())
                ServiceAddresses.Set(service, edition, _settings.GetValueOrDefault(service.ToString(), practice));
    }
}
