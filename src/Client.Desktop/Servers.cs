using com.game.consts;
using com.game.start;

namespace Lanternvale.Desktop;

/// <summary>
/// The servers that the game talks to, from the file "servers.txt" beside the program or in the project: a line for each, as in
/// "update: https://update.example.org", for update, auth, statistics, push and transfer. What is not named there is looked for
/// at the practice server of this machine.
/// </summary>
internal sealed class Servers
{
    private const string File = "servers.txt", Practice = "http://127.0.0.1:8901";

    private readonly Dictionary<string, string> _addresses = new(StringComparer.OrdinalIgnoreCase);

    public static Servers Read()
    {
        var servers = new Servers();
        if (Find(new(AppContext.BaseDirectory)) is not { } file) return servers;
        foreach (var line in System.IO.File.ReadLines(file))
        {
            if (line.Trim() is "" or ['#', ..]) continue;
            if (line.Split(':', 2, StringSplitOptions.TrimEntries) is not [var name, var address])
                throw new ArgumentException($"{file}: '{line}' is not written as 'name: address'");
            servers._addresses[name] = address;
        }
        return servers;
    }

    private static string? Find(DirectoryInfo? folder) =>
        folder == null ? null
        : Path.Combine(folder.FullName, File) is var file && System.IO.File.Exists(file) ? file
        : Find(folder.Parent);

    public void Use()
    {
        ClientUpdate.ChosenDomain = _addresses.GetValueOrDefault("update");
        foreach (var service in Enum.GetValues<Service>())
            foreach (var edition in Enum.GetValues<EditionGroup>())
                ServiceAddresses.Set(service, edition, _addresses.GetValueOrDefault(service.ToString(), Practice));
    }
}
