/*
 * Keeps accounts, their characters and the shared Places in memory, and mirrors the accounts to a
 * JSON file if one is given. The constructor loads that file; Create adds a character and calls
 * Save. Each role list is its own lock for reading and adding, while Save locks the whole
 * dictionary. Changes made directly to a Character reach the disk only with the next Save.
 */
using System.Collections.Concurrent;
using System.Text.Json;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.PracticeServer;

/// <summary>
/// What outlives a connection: the accounts with their roles, and the maps with all who live there. With a file, the accounts outlive the
/// server too.
/// </summary>
public sealed class World : IDisposable
{
    private readonly string? _file;
    /// <summary>
    /// The last id given out, not the next: a new world's first character gets 10001.
    /// </summary>
    private ulong _lastRoleId = 10_000;

    public World(string? file = null)
    {
        _file = file;
        // Without a file on disk the world starts with no accounts.
        if (file == null || !File.Exists(file)) return;
        Accounts = new(JsonSerializer.Deserialize<Dictionary<string, List<Character>>>(File.ReadAllText(file))!);
        // Ids go on from the highest saved one, but never below the start: saved ids 10001 and
        // 10007 make the next 10008.
        _lastRoleId = Accounts.Values.SelectMany(roles => roles).Select(role => role.Id).Append(_lastRoleId).Max();
    }

    public ConcurrentDictionary<string, List<Character>> Accounts { get; } = [];

    /// <summary>The account's roles on one of the game servers.</summary>
    public List<Character> RolesOf(string account, uint server)
    {
        // An unknown account gives an empty list and is not added. The result is a new list, but
        // its characters are the stored ones.
        var all = Accounts.GetValueOrDefault(account, []);
        lock (all) return all.FindAll(role => role.Server == server);
    }

    public void Save()
    {
        if (_file == null) return;
        lock (Accounts)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
            // Written beside the old file and then moved over it, so a failed write leaves the
            // last good save in place.
            File.WriteAllText(_file + ".new", JsonSerializer.Serialize(Accounts));
            File.Move(_file + ".new", _file, overwrite: true);
        }
    }

    public Places Places { get; } = new();

    public void Dispose() => Places.Dispose();

    public Character Create(string account, string name, byte job, byte sex, uint server)
    {
        var character = new Character { Id = Interlocked.Increment(ref _lastRoleId), Name = name, Job = job, Sex = sex, Server = server };
        var roles = Accounts.GetOrAdd(account, static _ => []);
        lock (roles) roles.Add(character);
        Save();
        return character;
    }

    public bool IsNameTaken(string name) =>
        Accounts.Values.Any(roles => { lock (roles) return roles.Exists(role => role.Name == name); });

    public static uint Now => (uint)DateTimeOffset.UtcNow.ToUnixTimeSeconds();
}

/// <summary>A player's character.</summary>
public sealed class Character
{
    public ulong Id { get; init; }
    public string Name { get; set; } = "";
    public byte Job { get; init; }
    public byte Sex { get; init; }
    public uint Server { get; init; }
    public ushort Level { get; set; } = 10;
    /// <summary>
    /// Loading a saved character replaces this default with the stored time.
    /// </summary>
    public uint Registered { get; init; } = World.Now;
    public uint LastLogin { get; set; }
    /// <summary>
    /// Follows from Level, so it cannot be set: level 10 gives 500 + 600 = 1100.
    /// </summary>
    public uint Health => 500u + Level * 60u;
    public uint Map { get; set; } = 10000;
    public ushort X { get; set; } = 20;
    public ushort Y { get; set; } = 20;
}
