using System.Collections.Concurrent;

namespace Lanternvale.PracticeServer;

/// <summary>What outlives a connection: the accounts with their roles.</summary>
public sealed class World
{
    private ulong _lastRoleId = 10_000;

    public ConcurrentDictionary<string, List<Character>> Accounts { get; } = [];

    public Character Create(string account, string name, byte job, byte sex, uint server)
    {
        var character = new Character { Id = Interlocked.Increment(ref _lastRoleId), Name = name, Job = job, Sex = sex, Server = server };
        var roles = Accounts.GetOrAdd(account, static _ => []);
        lock (roles) roles.Add(character);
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
    public uint Registered { get; init; } = World.Now;
    public uint LastLogin { get; set; }
    public uint Map { get; set; } = 10000;
    public ushort X { get; set; } = 20;
    public ushort Y { get; set; } = 20;
}
