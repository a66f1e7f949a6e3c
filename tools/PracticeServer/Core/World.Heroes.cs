namespace Lanternvale.PracticeServer;

public sealed partial class World
{
    /// <summary>A device remembers much by a hero's number alone, so the two worlds have none in common.</summary>
    private const ulong BeforeVeterans = 500_000;

    public Dictionary<string, List<Hero>> Accounts => _state.Accounts;

    /// <summary>The heroes of real players, signed in or not.</summary>
    public IEnumerable<Hero> Players => Accounts.Values.SelectMany(static heroes => heroes);

    /// <summary>The players who are signed in. Rules may drop one while they go through the list.</summary>
    public IReadOnlyList<Hero> Online { get; internal set; } = [];

    /// <summary>Players and cast.</summary>
    public IEnumerable<Hero> Everybody => Players.Concat(Cast);

    /// <summary>Which account has heroes on which entry of the server list. The web services read it from their own threads.</summary>
    public (string Account, uint Server)[] Homes { get; private set; }

    public Hero? Find(ulong id) => Everybody.FirstOrDefault(hero => hero.Id == id);

    public Hero? Find(string name) => Everybody.FirstOrDefault(hero => hero.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>The account's heroes on one entry of the server list.</summary>
    public List<Hero> RolesOf(string account, uint server) => Accounts.GetValueOrDefault(account, []).FindAll(hero => hero.Server == server);

    /// <summary>A number that nothing else in this world has had: for goods, letters, lots, guilds.</summary>
    public uint NewId() => ++_state.LastId;

    public Hero Create(string account, string name, byte job, byte sex, uint server)
    {
        _state.LastHeroId = Math.Max(_state.LastHeroId, IsForVeterans ? BeforeVeterans : 0) + 1;
        var hero = new Hero { World = this, Id = _state.LastHeroId, Name = name, Job = job, Sex = sex, Server = server };
        Accounts.TryAdd(account, []);
        Accounts[account].Add(hero);
        Homes = ListHomes();
        if (IsForVeterans) Newcomers.MakeVeteran(hero);
        else Newcomers.MakeBeginner(hero);
        TellOfLoss(hero);
        return hero;
    }

    private (string, uint)[] ListHomes() => [.. from account in Accounts from hero in account.Value select (account.Key, hero.Server)];
}
