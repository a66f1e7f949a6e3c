using com.game.module.Guild;
using static com.game.module.Guild.GuildPosition;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Founding a guild, and running it.</summary>
public static partial class GuildRules
{
    public static readonly Refusal HasGuild = new(3101), NoGuild = new(3102), Full = new(3103), NotYourPost = new(3104), NoSuchGuild = new(3105),
        NameTaken = new(3106), BadName = new(3107), LongNotice = new(3108), NoFund = new(3109), PostFull = new(3110), HandOverFirst = new(3111),
        TooLow = new(3112), TopLevel = new(3113);

    public const uint HiringCost = 500;
    private const int CallsADay = 3;
    private const uint GrownRumour = 10, FirstFoundedId = 20_000;

    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (hero.Guild() is { } guild)
        {
            sheet.guildId = guild.Id;
            sheet.guildName = guild.Name;
            sheet.guildPosition = (byte)hero.Post()!;
        }
    }

    /// <summary>The first veteran leads the Kettle, and the next ones help.</summary>
    public static void On(Hero hero, NewVeteran _)
    {
        if (Guild.Find(hero.World, OldGuilds.KettleClub) is not { } club) return;
        var member = Member.Of(hero);
        club.Admit(member, club.HasPlaceFor(VicePresident) ? VicePresident : NormalMember);
        if (hero.World.Find(club.President.Id) == null) HandOver(club, member);
    }

    public static void On(World world, NewDay _)
    {
        foreach (var guild in Guild.In(world))
        {
            if (!guild.President.IsPlayer(world)) guild.Fund += guild.Limits.consume_fund; // what its other members earn in a day
            var isPaid = guild.Fund >= guild.Limits.consume_fund;
            if (isPaid) guild.Fund -= guild.Limits.consume_fund;
            guild.Health = (byte)Math.Clamp(guild.Health + (isPaid ? 5 : -10), 0, GuildConst.MAX_HEALTH);
            guild.Write(isPaid ? Guild.Entry.PaidUpkeep : Guild.Entry.MissedUpkeep);
            if (guild.President.IsPlayer(world) || !guild.Members.Exists(member => member.IsPlayer(world))) continue;
            if (FindRow<SysGuildLevelVo>(guild.Level + 1) != null && guild.Fund >= guild.Limits.need_fund) Raise(guild);
            if (guild.Managers is []) TakeOnTrainees(guild);
        }
    }

    public static object On(Hero hero, Request_31_1 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_GUILD);
        Need(hero.Guild() == null, HasGuild);
        NeedFree(hero.World, request.name);
        hero.Pay(Gold(Row<SysPriceVo>(PriceConst.TypeGuild).gold[0]));
        var guild = new Guild { World = hero.World, Id = FirstFoundedId + hero.World.NewId(), Name = request.name, Founder = hero.Name, Fund = 2 * HiringCost };
        Guild.In(hero.World).Add(guild);
        guild.Admit(Member.Of(hero), President);
        InviteTheCast(hero, guild);
        return new GuildCreateMsg_31_1 { guildId = guild.Id };
    }

    public static object On(Hero hero, Request_31_2 _)
    {
        var guild = hero.NeedGuild(President);
        foreach (var member in guild.Members.ToArray())
        {
            guild.Remove(member);
            if (member.Id != hero.Id) TellOfTheEnd(hero, member, $"{hero.Name} has dissolved {guild.Name}. Thank you for the wood.");
        }
        return new GuildDisbandMsg_31_2 { guildId = guild.Id };
    }

    public static object On(Hero hero, Request_31_3 request)
    {
        var guild = hero.NeedGuild(VicePresident);
        var own = hero.Post()!.Value;
        var post = (GuildPosition)request.other;
        var member = guild.MemberOf(request.roleId) ?? throw No.SuchPerson;
        var (rights, name) = (GuildRuleView.RightsOver(own, member.Post), member.Describe(hero.World).name);
        switch (request.operation)
        {
            case GuildConst.MEMBER_OPER_ASSIGN when rights.HasFlag(MemberRights.Assign):
                HandOver(guild, member);
                break;
            case GuildConst.MEMBER_OPER_KICK when rights.HasFlag(MemberRights.Kick):
                guild.Remove(member);
                guild.Write(Guild.Entry.Expelled, hero.Name, name);
                TellOfTheEnd(hero, member, $"{hero.Name} has taken your name off the list of {guild.Name}.");
                return new GuildDealMsg_31_3 { roleId = member.Id };
            case GuildConst.MEMBER_OPER_PROMOTION when (rights & (MemberRights.Promote | MemberRights.Convert)) != 0 && post == member.Post - 1:
            case GuildConst.MEMBER_OPER_REDUCE when rights.HasFlag(MemberRights.Reduce) && post == member.Post + 1:
                Need(member.Post == EliteMember && post == NormalMember || guild.HasPlaceFor(post), PostFull);
                guild.Write(post < member.Post ? Guild.Entry.Promoted : Guild.Entry.Demoted, hero.Name, name, (int)post);
                guild.Appoint(member, post);
                break;
            default: throw NotYourPost;
        }
        return new GuildDealMsg_31_3 { roleId = member.Id, pos = (byte)member.Post };
    }

    public static object On(Hero hero, Request_31_4 _)
    {
        var guild = hero.NeedGuild();
        Need(hero.Post() != President || guild.Members.Count == 1, HandOverFirst);
        guild.Write(Guild.Entry.Left, hero.Name);
        hero.LeaveGuild();
        return new GuildQuitMsg_31_4 { guildId = guild.Id };
    }

    public static object On(Hero hero, Request_31_5 request)
    {
        var guild = hero.NeedGuild(VicePresident);
        Need(request.announcement.Length <= GuildMode.LongestNotice, LongNotice);
        guild.Notice = request.announcement;
        foreach (var other in guild.Heroes)
            if (other.IsOnline && other != hero) other.Send(On(other, new Request_31_6 { guildId = guild.Id }));
        return new GuildModifyAnnouncementMsg_31_5();
    }

    public static object On(Hero hero, Request_31_6 request)
    {
        var guild = Guild.Find(hero.World, request.guildId) ?? throw NoSuchGuild;
        return new GuildBasicInfoMsg_31_6
        {
            info = guild.Describe(hero),
            other = new()
            {
                fund = guild.Fund, health = guild.Health, activeValue = guild.Activity, creatorName = guild.Founder, lvlLimit = guild.LowestLevel,
                secondChairmanNum = (byte)guild.Count(VicePresident), eliteNum = (byte)guild.Count(EliteMember), studentNum = (byte)guild.Count(Trainee),
                onlineNum = (byte)Roll(guild).Count(static member => member.lastLogoutTime == 0), autoAcceptStudent = (byte)(guild.LetsAllIn ? 1 : 0),
            },
        };
    }

    public static object On(Hero hero, Request_31_7 request)
    {
        var (members, pages) = Roll(Guild.Find(hero.World, request.guildId) ?? throw NoSuchGuild).Leaf(request.page);
        return new GuildMemberListMsg_31_7 { guildId = request.guildId, page = request.page, sum = pages, list = members };
    }

    public static object On(Hero hero, Request_31_15 request)
    {
        var (lines, pages) = (hero.Guild()?.Log ?? []).Leaf(request.page);
        return new GuildLogMsg_31_15 { page = request.page, sum = pages, list = lines };
    }

    /// <summary>The reply has no room for a refusal: what may not be changed stays as it is.</summary>
    public static object On(Hero hero, Request_31_17 request)
    {
        if (hero.Post() <= VicePresident && hero.Guild() is { } guild)
        {
            guild.LowestLevel = request.lvlLimit;
            guild.LetsAllIn = request.autoAcceptStudent == 1;
        }
        return new GuildSettingMsg_31_17();
    }

    public static object On(Hero hero, Request_31_49 _)
    {
        var guild = hero.NeedGuild(President);
        Need(FindRow<SysGuildLevelVo>(guild.Level + 1) != null, TopLevel);
        Need(guild.Fund >= guild.Limits.need_fund, NoFund);
        hero.Pay(Gold(guild.Limits.need_gold));
        Raise(guild);
        return new GuildLvlUpMsg_31_49 { newLvl = guild.Level };
    }

    public static object On(Hero hero, Request_31_60 _)
    {
        var (guild, price) = (hero.NeedGuild(), Row<SysPriceVo>(PriceConst.GuildFund).diam);
        hero.Pay(Diamonds(price[0]));
        guild.Write(Guild.Entry.Funded, hero.Name, first: price[1]);
        return new GuildBuyFundMsg_31_60 { fund = guild.Fund += price[1] };
    }

    public static object On(Hero hero, Request_31_66 request)
    {
        var guild = hero.NeedGuild(President);
        NeedFree(hero.World, request.name);
        guild.Name = request.name;
        guild.Write(Guild.Entry.Renamed, hero.Name);
        foreach (var member in guild.Heroes) member.ShowGuild();
        return new GuildChangeNameMsg_31_66();
    }

    /// <summary>All members, the highest first.</summary>
    internal static IEnumerable<PGuildMember> Roll(Guild guild) =>
        guild.Members.Select(member => member.Describe(guild.World)).OrderBy(static member => member.position).ThenByDescending(static member => member.lvl);

    /// <summary>Whoever did not leave by choice, and may be away.</summary>
    private static void TellOfTheEnd(Hero by, Member member, string text) => by.World.Find(member.Id)?.Mail("Your place at the hearth", text);

    /// <summary>To its next level, by its master. One of the cast does it at midnight, once there are players in the guild.</summary>
    private static void Raise(Guild guild)
    {
        guild.Fund -= (uint)guild.Limits.need_fund;
        guild.Write(Guild.Entry.Raised, guild.President.Describe(guild.World).name, first: ++guild.Level);
        guild.World.Tell(ChatRules.Rumour(GrownRumour, [guild.Name], [guild.Level]));
    }

    /// <summary>A master of the cast makes members of the players at midnight.</summary>
    private static void TakeOnTrainees(Guild guild)
    {
        foreach (var member in guild.Members.FindAll(member => member.Post == Trainee && member.IsPlayer(guild.World)))
        {
            if (!guild.HasPlaceFor(NormalMember)) return;
            guild.Write(Guild.Entry.Promoted, guild.President.Describe(guild.World).name, member.Describe(guild.World).name, (int)NormalMember);
            guild.Appoint(member, NormalMember);
        }
    }

    private static void HandOver(Guild guild, Member heir)
    {
        var old = guild.President;
        heir.Post = President;
        guild.Appoint(old, VicePresident);
        guild.Appoint(heir, President);
        guild.Write(Guild.Entry.HandedOver, old.Describe(guild.World).name, heir.Describe(guild.World).name);
    }

    private static void NeedFree(World world, string name)
    {
        Need(name.Length is > 1 and <= GuildNames.Longest && IsLegible(name), BadName);
        Need(!Guild.In(world).Exists(guild => guild.Name.Equals(name, StringComparison.OrdinalIgnoreCase)), NameTaken);
    }
}
