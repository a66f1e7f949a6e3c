using static com.game.module.Guild.GuildPosition;

namespace Lanternvale.PracticeServer.Rules;

// Looking for a guild. Where no player manages it, an application is accepted after a moment.
public static partial class GuildRules
{
    public const int SecondsToAnswer = 3;
    private const int ManyAtOnce = 5;

    /// <summary>Somebody has applied since the hero last looked at the guild's applications.</summary>
    private sealed class Knocking { public bool IsUnheard; }

    public static object On(Hero hero, Request_31_8 request)
    {
        var (guilds, pages) = Guild.In(hero.World).Leaf(request.page);
        return new GuildOtherListMsg_31_8 { page = request.page, sum = pages, list = guilds.ConvertAll(guild => guild.Describe(hero)) };
    }

    public static object On(Hero hero, Request_31_20 request) =>
        new GuildSearchByIdMsg_31_20 { guildInfo = (Guild.Find(hero.World, request.guildId) ?? throw NoSuchGuild).Describe(hero) };

    public static object On(Hero hero, Request_31_11 request)
    {
        var guild = Guild.Find(hero.World, request.guildId) ?? throw NoSuchGuild;
        Need(hero.Guild() == null, HasGuild);
        Need(hero.Level >= guild.LowestLevel, TooLow);
        Need(guild.HasPlaceFor(Trainee), Full);
        Apply(hero, guild);
        return new GuildApproveMsg_31_11 { guildId = guild.Id };
    }

    public static object On(Hero hero, Request_31_44 _)
    {
        Need(hero.Guild() == null, HasGuild);
        var fitting = Guild.In(hero.World).Where(guild => hero.Level >= guild.LowestLevel && guild.HasPlaceFor(Trainee)).Take(ManyAtOnce).ToList();
        Need(fitting.Count > 0, TooLow);
        foreach (var guild in fitting.TakeWhile(_ => hero.Guild() == null)) Apply(hero, guild);
        return new GuildOneKeyApplyMsg_31_44 { appliedIds = fitting.ConvertAll(static guild => guild.Id) };
    }

    /// <summary>A client forgets between two visits that somebody has applied, or was not there to hear it.</summary>
    public static void On(Hero hero, Listening _)
    {
        if (hero.Record<Knocking>().IsUnheard && hero.Post() <= VicePresident && hero.Guild()!.Applicants is not []) hero.Send(new GuildNewApplyMsg_31_67());
    }

    public static object On(Hero hero, Request_31_12 _)
    {
        hero.Record<Knocking>().IsUnheard = false;
        return new GuildApproveListMsg_31_12
        {
            list = [.. from applicant in hero.NeedGuild().Applicants
                let who = applicant.Describe(hero.World)
                select new PGuildApplyMember { id = who.id, name = who.name, lvl = who.lvl, job = who.job, vip = who.vip }],
        };
    }

    public static object On(Hero hero, Request_31_13 request)
    {
        var guild = hero.NeedGuild(VicePresident);
        var applicant = guild.Applicants.Find(one => one.Id == request.roleId) ?? throw No.SuchPerson;
        Need(!request.result || guild.HasPlaceFor(Trainee), Full);
        if (request.result) guild.Admit(applicant);
        else guild.Applicants.Remove(applicant);
        return new GuildHandleApproveMsg_31_13 { roleId = request.roleId, result = request.result };
    }

    public static object On(Hero hero, Request_31_54 _)
    {
        hero.NeedGuild(VicePresident).Applicants.Clear();
        return new GuildClearApplyListMsg_31_54();
    }

    public static object On(Hero hero, Request_31_22 _) => Calls(hero);

    public static object On(Hero hero, Request_31_21 _)
    {
        var guild = hero.NeedGuild(VicePresident);
        Need(guild.Fund >= HiringCost, NoFund);
        hero.Daily("guild.calls", CallsADay).Use();
        guild.Fund -= HiringCost;
        hero.Send(Calls(hero));
        InviteTheCast(hero, guild);
        return hero.TellOthers(hero.Audience(ChatRules.ToWorld), hero.Sign(new GuildCallJoinMsg_31_21 { guildId = guild.Id, guildName = guild.Name }));
    }

    private static GuildCallJoinInfoMsg_31_22 Calls(Hero hero) => new() { fundCost = HiringCost, remainTime = (byte)hero.Daily("guild.calls", CallsADay).Left };

    /// <summary>Who asks again may be answered otherwise: whoever managed the guild has left, or it lets all in now.</summary>
    private static void Apply(Hero hero, Guild guild)
    {
        var applicant = guild.Applicants.Find(one => one.Id == hero.Id) ?? Member.Of(hero);
        var managers = guild.Managers;
        if (guild.LetsAllIn)
        {
            guild.Admit(applicant);
            return;
        }
        if (!guild.Applicants.Contains(applicant))
        {
            guild.Applicants.Add(applicant);
            foreach (var manager in managers)
            {
                manager.Record<Knocking>().IsUnheard = true;
                manager.Send(new GuildNewApplyMsg_31_67());
            }
        }
        if (managers is [])
            hero.Clock.After(SecondsToAnswer, () =>
            {
                if (guild.Applicants.Contains(applicant) && guild.Members is not [] && guild.HasPlaceFor(Trainee)) guild.Admit(applicant);
            });
    }

    /// <summary>Those who are seldom here come too: hardly anybody else is free.</summary>
    private static void InviteTheCast(Hero caller, Guild guild) => caller.After(SecondsToAnswer, () => caller.World.Cast
        .FirstOrDefault(one => one.Level >= guild.LowestLevel && one.Guild() == null && !guild.Applicants.Exists(other => other.Id == one.Id))
        ?.Try(new Request_31_11 { guildId = guild.Id }));
}
