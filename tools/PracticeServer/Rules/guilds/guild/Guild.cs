using System.Text.Json.Serialization;
using com.game.module.Guild;

namespace Lanternvale.PracticeServer.Rules;

public sealed record JoinedGuild(Guild Guild) : Deed;

public sealed record LeftGuild(Guild Guild) : Deed;

/// <summary>A hero, or one of the extras who fill the lists and are known by these few figures only.</summary>
public sealed class Member
{
    /// <summary>So often an extra who is not here looks in.</summary>
    private const uint LooksInEvery = 3 * WorldClock.Day;

    public ulong Id;
    public GuildPosition Post = GuildPosition.Trainee;
    public string Name = "";
    public byte Job, Vip;
    public ushort Level;
    public uint Devotion, AwaySince;

    public static Member Of(Hero hero) => new() { Id = hero.Id, Name = hero.Name, Level = hero.Level };

    public PGuildMember Describe(World world) => world.Find(Id) is { } hero
        ? new()
        {
            id = Id, name = hero.Name, lvl = hero.Level, job = hero.Job, vip = hero.Vip, position = (byte)Post, lastLogoutTime = hero.IsOnline ? 0 : hero.LastSeen,
            devotion = (uint)hero.Count(DevotionRules.Devotion), totalDevotion = hero.Record<DevotionRules.Earned>().Ever,
            silkRoadsForHelp = (byte)(CaravanRules.WantsHelp(hero) ? 1 : 0),
        }
        : new()
        {
            id = Id, name = Name, lvl = Level, job = Job, vip = Vip, position = (byte)Post, devotion = Devotion / 3, totalDevotion = Devotion,
            lastLogoutTime = AwaySince == 0 ? 0 : world.Clock.Now - (world.Clock.Now - AwaySince) % LooksInEvery,
        };
}

/// <summary>One guild. It is saved with the world.</summary>
public sealed class Guild
{
    private const int LongestLog = 100;

    [JsonInclude] private Records _records = new();

    public uint Id, Fund, Activity;
    public string Name = "", Founder = "", Notice = "";
    public byte Level = 1, Health = GuildConst.MAX_HEALTH, LowestLevel = GuildConst.MIN_AUTO_CHANGE_LEVEL;
    public bool LetsAllIn;
    public List<Member> Members = [], Applicants = [];

    /// <summary>The newest line first.</summary>
    public List<PGuildLog> Log = [];

    private sealed class Register
    {
        public List<Guild>? All;
    }

    [JsonIgnore] public World World { get; internal set; } = null!;
    [JsonIgnore] public Member President => Members.Find(static member => member.Post == GuildPosition.President)!;
    [JsonIgnore] public SysGuildLevelVo Limits => Row<SysGuildLevelVo>(Level);

    /// <summary>The players and those of the cast among the members, signed in or not.</summary>
    [JsonIgnore] public IEnumerable<Hero> Heroes => Members.Select(member => World.Find(member.Id)).OfType<Hero>();

    /// <summary>The players among its master and deputies. Without any, the guild sees to its affairs by itself.</summary>
    [JsonIgnore] public List<Hero> Managers => [.. World.Players.Where(player => MemberOf(player.Id)?.Post <= GuildPosition.VicePresident)];

    public static List<Guild> In(World world)
    {
        var all = world.Record<Register>().All ??= OldGuilds.Make(world);
        foreach (var guild in all) guild.World = world;
        return all;
    }

    public static Guild? Find(World world, uint id) => In(world).Find(guild => guild.Id == id);

    /// <summary>What a feature keeps of this guild: a class with public fields.</summary>
    public T Record<T>() where T : class, new() => _records.Get<T>(World);

    public Member? MemberOf(ulong id) => Members.Find(member => member.Id == id);

    public int Count(GuildPosition post) => Members.Count(member => member.Post == post);

    /// <summary>Without the trainees, who have places of their own beside those of the level.</summary>
    public int FullMembers => Members.Count - Count(GuildPosition.Trainee);

    public bool HasPlaceFor(GuildPosition post) => post switch
    {
        GuildPosition.VicePresident => Count(post) < GuildConst.MAX_VICE_PRESIDENT_NUM,
        GuildPosition.EliteMember => Count(post) < Limits.max_elite,
        GuildPosition.Trainee => Count(post) < GuildConst.MAX_TRAINEE_NUM,
        _ => FullMembers < Limits.max_member,
    };

    public void Tell(object message)
    {
        foreach (var hero in World.Online.Where(hero => MemberOf(hero.Id) != null)) hero.Send(message);
    }

    public void Write(Entry what, string who = "", string whom = "", long first = 0, long second = 0)
    {
        Log.Insert(0, new() { type = (byte)what, time = World.Clock.Now, name1 = who, name2 = whom, param1 = (uint)first, param2 = (uint)second });
        if (Log.Count > LongestLog) Log.RemoveAt(LongestLog);
    }

    public void Admit(Member member, GuildPosition post = GuildPosition.Trainee)
    {
        foreach (var guild in In(World)) guild.Applicants.RemoveAll(applicant => applicant.Id == member.Id);
        Members.Add(member);
        Write(post == GuildPosition.President ? Entry.Founded : Entry.Joined, member.Name);
        Appoint(member, post);
        World.Find(member.Id)?.Did(new JoinedGuild(this));
    }

    public void Appoint(Member member, GuildPosition post)
    {
        member.Post = post;
        World.Find(member.Id)?.ShowGuild();
    }

    /// <summary>The guild ends with its last member.</summary>
    public void Remove(Member member)
    {
        Members.Remove(member);
        if (Members is []) In(World).Remove(this);
        if (World.Find(member.Id) is not { } hero) return;
        hero.ShowGuild(left: this);
        hero.Did(new LeftGuild(this));
    }

    public PGuildBase Describe(Hero reader) => new()
    {
        id = Id, name = Name, notice = Notice, lvl = Level, ownerId = President.Id, ownerName = President.Describe(World).name, memberNum = (byte)FullMembers,
        isApply = Applicants.Exists(applicant => applicant.Id == reader.Id),
    };

    /// <summary>The kinds of line in the log.</summary>
    public enum Entry : byte
    {
        Founded = 1, Funded, GaveBox, Joined, Left, Expelled, Promoted, Demoted, HandedOver, PaidUpkeep, MissedUpkeep, Restocked, Renamed, Raised, Won, ThrewOut,
    }
}

public static class Guilds
{
    public static Guild? Guild(this Hero hero) => Rules.Guild.In(hero.World).Find(guild => guild.MemberOf(hero.Id) != null);

    public static GuildPosition? Post(this Hero hero) => hero.Guild()?.MemberOf(hero.Id)!.Post;

    /// <summary>Refuses one who has no guild, or a lower post than this.</summary>
    public static Guild NeedGuild(this Hero hero, GuildPosition post = GuildPosition.Trainee)
    {
        var guild = hero.Guild() ?? throw GuildRules.NoGuild;
        Need(hero.Post() <= post, GuildRules.NotYourPost);
        return guild;
    }

    /// <summary>Past all rules; the highest of the others takes over from a president.</summary>
    public static void LeaveGuild(this Hero hero)
    {
        if (hero.Guild() is not { } guild) return;
        guild.Remove(guild.MemberOf(hero.Id)!);
        if (guild.Members.MinBy(static member => member.Post) is { Post: not GuildPosition.President } heir) guild.Appoint(heir, GuildPosition.President);
    }

    /// <summary>To who sees the hero, and to the guild wherever it is.</summary>
    internal static void ShowGuild(this Hero hero, Guild? left = null)
    {
        var guild = hero.Guild();
        var news = new MapGuildChangeMsg_4_34 { roleId = hero.Id, guildId = guild?.Id ?? 0, guildName = guild?.Name ?? "", guildPosition = (byte)(hero.Post() ?? 0) };
        hero.Send(news);
        hero.Place?.Tell(news, except: hero);
        foreach (var mate in (guild ?? left)?.Heroes ?? [])
            if (mate.IsOnline && mate.Place != hero.Place) mate.Send(news);
    }

    /// <summary>One page of a list, counted from 1, and how many there are.</summary>
    internal static (List<T> Page, byte Pages) Leaf<T>(this IEnumerable<T> all, int page)
    {
        var pages = all.Chunk(GuildConst.PER_PAGE_NUM).ToList();
        return ([.. pages.ElementAtOrDefault(page - 1) ?? []], (byte)Math.Max(pages.Count, 1));
    }
}
