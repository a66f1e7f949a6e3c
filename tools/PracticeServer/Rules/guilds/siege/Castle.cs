using com.game.module.Siege;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Who holds the castle, and how its flag has fared.</summary>
public sealed class Castle : IBody
{
    /// <summary>None before anybody has asked; then the veterans' guild has had it for a while.</summary>
    public uint? HolderId;
    public uint Wins = 2, FlagHp = 65_000;

    /// <summary>The stormers of the siege that is on have won.</summary>
    public bool HasFallen;

    /// <summary>The bids are in, and the siege is not decided yet.</summary>
    public bool IsMustered;

    public static uint FullFlag => (uint)Row<SysMonsterVo>(SiegeMode.FlagMonster).hp;

    ulong IBody.Lost => FullFlag - FlagHp;

    public static Castle In(World world) => world.Record<Castle>();

    public static Guild? Holder(World world) =>
        Guild.Find(world, In(world).HolderId ??= OldGuilds.KettleClub);

    /// <summary>The others who have anybody to send, by their bids. The first of them storms.</summary>
    public static List<(int Place, Guild Who, uint Figure)> Bids(World world) => Standings.Of(
        Guild.In(world).Where(guild => guild != Holder(world) && guild.Heroes.Any()),
        static guild => guild.Record<Badges>().Committed + Standings.MadeUp(guild.Id, 12) + 1);

    public static Guild? Stormer(World world) => Bids(world).Select(static bid => bid.Who).FirstOrDefault();

    public static byte SideOf(Hero hero) => hero.Guild() is not { } guild ? SiegeMode.Onlookers
        : guild == Holder(hero.World) ? SiegeMode.Defenders : guild == Stormer(hero.World) ? SiegeMode.Attackers : SiegeMode.Onlookers;

    /// <summary>Between two sieges nobody harms the flag.</summary>
    void IBody.Lose(ulong amount)
    {
        if (!IsMustered) return;
        FlagHp -= (uint)amount;
        HasFallen |= FlagHp == 0;
    }

    public void MendFlag(uint badges) => FlagHp = Math.Min(FullFlag, FlagHp + badges * (FullFlag / SiegeMode.BadgesAFlag));
}

/// <summary>A guild's badges: those that it has, and those bid for the next siege.</summary>
public sealed class Badges
{
    public uint Held = 9, Committed;
}
