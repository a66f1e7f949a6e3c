using com.game.module.Guild;
using com.game.module.Siege;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The siege by the clock: badges in times of peace, the muster, the storm, and who has the castle afterwards.</summary>
public static class SiegeRules
{
    public static readonly Timetable Hours = new(hour: 20, minutes: 30) { AmongVeterans = (4, 11) };
    public static readonly Refusal NotAtPeace = new(11601), TooFewBadges = new(11602), NotTheHolder = new(11603), FlagIsWhole = new(11604), HoldsIt = new(11605);
    public const int MusterSeconds = 60;

    private const uint BadgesADay = 3, Held = 11601, Taken = 11602;
    private const byte CallToStorm = 1, CallToDefend = 2;

    /// <summary>A player's part in the siege. Who signs out before its end still hears of that.</summary>
    public sealed class Tally
    {
        public bool WasThere;
        public byte Kills, Falls;
    }

    public static void On(World world, Started _)
    {
        Hours.Keep(world, () => Tell(world), () => End(world));
        Castle.In(world).IsMustered &= Hours.In(world, world.KeptUntil).Opens == Hours.In(world).Opens; // or the last game had mustered for a siege that nobody saw
        AwaitMuster(world);
    }

    public static void On(World world, NewDay _)
    {
        foreach (var guild in Guild.In(world)) guild.Record<Badges>().Held += BadgesADay;
    }

    /// <summary>The due is for those who have stood in a siege for the castle.</summary>
    public static void On(Hero hero, NewDay passed)
    {
        if (!hero.IsInvented && hero.Once("siege.stood").Left == 0 && Castle.SideOf(hero) == SiegeMode.Defenders)
            hero.GuildMail("The castle's due", "For keeping the good chair warm.", Items(Row<SysSiegeRewardVo>(1).daily).Times(passed.DaysPaid));
    }

    /// <summary>Whoever comes late is called too.</summary>
    public static void On(Hero hero, Came _)
    {
        if (Hours.In(hero.World).IsOpen) Call(hero);
    }

    public static object On(Hero hero, Request_116_1 _) => State(hero.World);

    public static object On(Hero hero, Request_116_2 _)
    {
        var bids = Castle.Bids(hero.World);
        var own = bids.Find(bid => bid.Who == hero.Guild());
        return new GuildSiegeCommitRankMsg_116_2
        {
            pos = (ushort)own.Place, num = own.Figure,
            list = bids.ConvertAll(static bid => new PGuildSiegeCommitRank { pos = (ushort)bid.Place, guildName = bid.Who.Name, num = bid.Figure }),
        };
    }

    public static object On(Hero hero, Request_116_3 request)
    {
        var guild = hero.NeedGuild();
        Need(guild != Castle.Holder(hero.World), HoldsIt);
        Spend(hero, guild, request.num).Committed += request.num;
        return new GuildSiegeCommitMsg_116_3();
    }

    public static object On(Hero hero, Request_116_4 _) => new GuildSiegeSiegeGuildMsg_116_4
    {
        guildName = Castle.Holder(hero.World)?.Name ?? "", winNum = Castle.In(hero.World).Wins, flagHp = Castle.In(hero.World).FlagHp, flagHpFull = Castle.FullFlag,
    };

    public static object On(Hero hero, Request_116_5 _) => new GuildSiegeBadgeMsg_116_5 { num = hero.Guild()?.Record<Badges>().Held ?? 0 };

    public static object On(Hero hero, Request_116_6 request)
    {
        var (guild, castle) = (hero.NeedGuild(GuildPosition.VicePresident), Castle.In(hero.World));
        Need(guild == Castle.Holder(hero.World), NotTheHolder);
        Need(castle.FlagHp < Castle.FullFlag, FlagIsWhole);
        Spend(hero, guild, request.num);
        castle.MendFlag(request.num);
        return new GuildSiegeFixFlagMsg_116_6();
    }

    public static object On(Hero hero, Request_116_7 _)
    {
        var (world, flag) = (hero.World, SiegeGround.FlagSpot);
        var waiting = Hours.In(world).IsOpen && hero.Place is not SiegeGround ? SiegeGround.Rivals(hero) : [];
        return new GuildSiegeSiegeInfoMsg_116_7
        {
            flagHp = Castle.In(world).FlagHp, flagHpFull = Castle.FullFlag, flagMap = MapTypeConst.SIEGE_BATTLE, flagX = (byte)flag.X, flagY = (byte)flag.Y,
            list = [Side(SiegeMode.Defenders, Castle.Holder(world)), Side(SiegeMode.Attackers, Castle.Stormer(world)), Side(SiegeMode.Onlookers, null)],
        };

        PGuildSiegeSiegeInfo Side(byte side, Guild? guild) => new()
        {
            camp = side, guildId = guild?.Id ?? 0, guildName = guild?.Name ?? "",
            outerNum = (ushort)(Count(world, side, MapTypeConst.SIEGE_BATTLE) + waiting.Count(one => Castle.SideOf(one) == side)),
            innerNum = Count(world, side, MapTypeConst.SIEGE_KING),
        };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map is not (MapTypeConst.SIEGE_BATTLE or MapTypeConst.SIEGE_KING)) return;
        Need(Hours.In(hero.World).IsOpen, No.NotNow);
        journey.To = new SiegeGround(hero, journey.Map);
    }

    /// <summary>Who of a side stands on one of the two maps.</summary>
    internal static byte Count(World world, byte side, uint map) =>
        (byte)world.Everybody.Count(one => one is { Place: SiegeGround ground, IsFallen: false } && ground.Map == map && Castle.SideOf(one) == side);

    private static Badges Spend(Hero hero, Guild guild, uint count)
    {
        var badges = guild.Record<Badges>();
        Need(State(hero.World).state == SiegeMode.Peace, NotAtPeace);
        Need(count > 0 && count <= badges.Held, TooFewBadges);
        badges.Held -= count;
        return badges;
    }

    private static GuildSiegeStateMsg_116_1 State(World world)
    {
        var round = Hours.In(world);
        var left = world.Clock.Until(round.IsOpen ? round.Closes : round.Opens);
        return new()
        {
            state = round.IsOpen ? SiegeMode.Storm : left <= MusterSeconds ? SiegeMode.Muster : SiegeMode.Peace,
            time = (ushort)Math.Min(left, ushort.MaxValue),
        };
    }

    /// <summary>At the muster, what the challengers have not bid yet is bid for them. A server that starts during a siege makes up for it.</summary>
    private static void AwaitMuster(World world) => world.Clock.After(Hours.In(world).Opens - MusterSeconds - world.Clock.Seconds, () =>
    {
        if (Castle.In(world).IsMustered) return;
        foreach (var badges in Castle.Bids(world).Select(static bid => bid.Who.Record<Badges>()))
        {
            badges.Committed += badges.Held;
            badges.Held = 0;
        }
        MendFlag(world);
        Castle.In(world).IsMustered = true;
        Tell(world);
    });

    /// <summary>Officers of the cast see to it for the players whom they lead, and who may not do it themselves.</summary>
    private static void MendFlag(World world)
    {
        if (Castle.Holder(world) is not { Managers: [] } holder || holder.Heroes.All(static one => one.IsInvented)) return;
        var (castle, badges) = (Castle.In(world), holder.Record<Badges>());
        for (; badges.Held > 0 && castle.FlagHp < Castle.FullFlag; badges.Held--) castle.MendFlag(1);
    }

    private static void Tell(World world)
    {
        if (world.Clock.IsSkippingDays) return;
        var state = State(world);
        world.Tell(state);
        if (state.state != SiegeMode.Storm) return;
        foreach (var hero in world.Online) Call(hero);
    }

    private static void Call(Hero hero)
    {
        if (Castle.SideOf(hero) is not SiegeMode.Onlookers and var side)
            hero.Send(new GuildSiegeTipsMsg_116_9 { type = side == SiegeMode.Attackers ? CallToStorm : CallToDefend });
    }

    private static void End(World world)
    {
        Decide(world);
        Tell(world);
        AwaitMuster(world);
    }

    private static void Decide(World world)
    {
        var (castle, stormer) = (Castle.In(world), Castle.Stormer(world));
        var (winner, prizes) = castle.HasFallen ? (stormer, Row<SysSiegeRewardVo>(2)) : (Castle.Holder(world), Row<SysSiegeRewardVo>(1));
        if (winner != null && !world.Clock.IsSkippingDays) world.Tell(ChatRules.Rumour(castle.HasFallen ? Taken : Held, [winner.Name]));
        if (castle.HasFallen)
        {
            castle.HolderId = winner?.Id;
            castle.Wins = 0;
            castle.FlagHp = Castle.FullFlag;
            castle.HasFallen = false;
        }
        castle.IsMustered = false;
        castle.Wins++;
        foreach (var hero in winner?.Heroes.Where(static hero => hero.Record<Tally>().WasThere) ?? [])
        {
            var honour = TitleRules.Grant(hero, prizes.title[Math.Min((int)castle.Wins, prizes.title.Length) - 1]);
            hero.GuildMail("The castle is ours", $"Somebody put the kettle on. {honour}", Items(prizes.win));
        }
        foreach (var hero in world.Players.Where(hero => hero.Record<Tally>().WasThere && hero.Guild() != winner))
        {
            var tally = hero.Record<Tally>();
            hero.GuildMail("The castle is not ours", $"{winner?.Name ?? "Nobody"} has it until the next siege, and the prizes with it.\n\n"
                + $"Brought down by you: {tally.Kills}\nFalls of your own: {tally.Falls}");
        }
        foreach (var guild in Guild.In(world))
        {
            var badges = guild.Record<Badges>();
            if (guild != stormer) badges.Held += badges.Committed; // who was outbid has a better chance next time
            badges.Committed = 0;
        }
        foreach (var tally in world.Players.Select(static hero => hero.Record<Tally>()))
        {
            tally.WasThere = false;
            tally.Kills = 0;
            tally.Falls = 0;
        }
    }
}
