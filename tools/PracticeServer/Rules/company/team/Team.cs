using com.game.module.Team;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Up to four heroes, the first of whom leads. Teams are not saved.</summary>
public sealed class Team(uint id, uint target)
{
    /// <summary>Why somebody is no longer in the team, and who has changed whether somebody follows.</summary>
    public const byte Quit = 1, SentAway = 2, ByLeader = 1, ByOneself = 2;

    private const uint BonusEach = 1000;

    public uint Id => id;
    public uint Target { get; set; } = target;
    public ushort Lowest { get; set; }
    public ushort Highest { get; set; }
    public bool LetsAllIn { get; set; }

    /// <summary>1 while it is being matched, 2 in its dungeon.</summary>
    public byte State
    {
        get;
        set => Tell(new TeamUpdateStateMsg_50_29 { state = field = value });
    }

    public List<Hero> Members { get; } = [];
    public List<Hero> Applicants { get; } = [];
    public HashSet<Hero> Invited { get; } = [];

    /// <summary>Who has stepped aside, and whether only a place took them there.</summary>
    public Dictionary<Hero, bool> Away { get; } = [];

    public HashSet<Hero> Followers { get; } = [];
    public Hero Leader => Members[0];

    /// <summary>The player who leads when the leader goes.</summary>
    public Hero? Heir => Members.Skip(1).FirstOrDefault(static member => !member.IsInvented);

    public bool IsFull => Members.Count >= TeamMode.Places;

    /// <summary>Extra experience, in ten-thousandths.</summary>
    public uint Bonus => BonusEach * (uint)(Members.Count - 1);

    /// <summary>Has been called to the whole world: anybody may take it up.</summary>
    public bool IsRecruiting { get; set; }

    public static List<Team> In(World world) => world.Note<List<Team>>();

    public static Team Found(Hero leader, uint target)
    {
        var team = new Team(leader.World.NewId(), target);
        In(leader.World).Add(team);
        team.Add(leader);
        return team;
    }

    /// <summary>The first to come back leads.</summary>
    public static void Reunite(Hero hero, uint id, uint target)
    {
        var team = In(hero.World).Find(other => other.Id == id);
        if (team == null) In(hero.World).Add(team = new(id, target));
        if (!team.IsFull) team.Add(hero);
    }

    public bool Suits(Hero hero) => (Lowest, Highest) == (0, 0) || hero.Level >= Lowest && hero.Level <= Highest;

    public void Add(Hero hero)
    {
        Members.Add(hero);
        Applicants.Remove(hero);
        Invited.Remove(hero);
        TellAll();
    }

    /// <summary>The cast does not stay together for long without its own leader.</summary>
    public void Remove(Hero hero, byte reason)
    {
        var hasLed = hero == Leader;
        var heir = Heir;
        if (hasLed && State == TeamMode.Matching) PartyRules.StopSearch(hero); // nobody else could call it off
        foreach (var follower in hasLed ? [.. Followers] : (Hero[])[hero]) Follow(follower, false, ByLeader, isSilent: follower == hero);
        Members.Remove(hero);
        Away.Remove(hero);
        hero.Send(new TeamQuitMsg_50_3 { reason = reason });
        hero.Send(new TeamExpAddRateMsg_50_17());
        if (hasLed && heir != null)
        {
            Members.Remove(heir);
            Members.Insert(0, heir);
        }
        else if (hasLed) Members.Clear();
        if (hasLed && State == TeamMode.InDungeon && (heir?.Destination ?? heir?.Place) is not Instance { Row.type: MapTypeConst.CROSS })
            State = PartyRules.Idle; // the heir is outside, or in a dungeon of his own
        if (Members is []) In(hero.World).Remove(this);
        else TellAll();
        if (hasLed && heir != null) TeamRules.TellOfApplicants(this);
    }

    /// <summary>One of the cast comes at once, and goes home when let go; out of a dungeon, when it is over.</summary>
    public void Follow(Hero member, bool follows, byte actor, bool isSilent = false)
    {
        if (!(follows ? Followers.Add(member) : Followers.Remove(member))) return;
        if (!isSilent) member.Send(new TeamFollowStateMsg_50_23 { actor = actor, state = (byte)(follows ? 1 : 0) });
        if (!member.IsInvented) return;
        if (follows) Fetch(member);
        else if (member.Place is not Instance) member.SendBack();
    }

    /// <summary>Brings one of the cast to the leader's side, unless the leader is in a place for one, or the mate is in a fight with somebody else.</summary>
    public void Fetch(Hero mate)
    {
        if (Leader.Place is not { } place || place is Instance || mate.Place is Instance) return;
        if (mate.Place != place) mate.SendTo(place, Leader.X, Leader.Y);
        place.Folk.Find(one => one.Hero == mate)?.Follow(Leader);
        TellOf(mate, TeamRules.NewMap, place.Map);
    }

    public void Tell(object message) => Members.ForEach(member => member.Send(message));

    public void TellOf(Hero member, byte what, object value) => Tell(new TeamMemberUpdateMsg_50_18 { type = what, roleId = member.Id, value = $"{value}" });

    public PTeam Describe() => new()
    {
        teamId = Id, mapId = Target, minLvl = Lowest, maxLvl = Highest, autoJoin = LetsAllIn, state = State,
        list = [.. Members.Select((member, index) => new PTeamMember
        {
            pos = (byte)(index + 1), id = member.Id, name = member.Name, mapId = member.Map, sex = member.Sex, job = member.Job, lvl = member.Level,
            sn = (byte)(Away.ContainsKey(member) ? 1 : 0),
        })],
    };

    /// <summary>A client forgets its team when the link is lost.</summary>
    public void TellAgain(Hero hero)
    {
        hero.Send(new TeamExpAddRateMsg_50_17 { value = Bonus });
        hero.Send(new TeamInfoMsg_50_2 { info = Describe() });
        if (Followers.Contains(hero)) hero.Send(new TeamFollowStateMsg_50_23 { actor = ByOneself, state = 1 });
    }

    private void TellAll() => Members.ForEach(TellAgain);
}

public static class Teams
{
    public static Team? Team(this Hero hero) => Rules.Team.In(hero.World).Find(team => team.Members.Contains(hero));

    /// <summary>One of the cast who is in no dungeon, with no player's team and at no wedding: nobody else may have them.</summary>
    public static bool IsAtLeisure(this Hero one) =>
        one.Place is not Instance && one.Team()?.Members.Exists(static mate => !mate.IsInvented) != true && Wedding.In(one.World)?.Admits(one) != true;

    /// <summary>One of the cast whom another player has in his team, or at his wedding, goes nowhere with whoever asks.</summary>
    public static bool IsTakenFor(this Hero one, Hero asking) =>
        one.Team()?.Members is { } mates && !mates.Contains(asking) && mates.Exists(static mate => !mate.IsInvented)
        || Wedding.In(one.World) is { } wedding && wedding.Admits(one) && !wedding.Admits(asking) && Array.Exists(wedding.Couple, static spouse => !spouse.IsInvented);

    public static long WithTeamBonus(this Hero hero, long exp) => exp + exp * (hero.Team()?.Bonus ?? 0) / 10_000;
}
