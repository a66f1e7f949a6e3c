using com.game.module.Team;

namespace Lanternvale.PracticeServer.Rules;

// Finding a team and getting in. The cast leads a few teams of its own, asks to join, invites and answers.
public static partial class TeamRules
{
    private const byte ToWorld = 1, OfGuild = 1;
    private const double Thinks = 1.5, Notices = 8;

    private static readonly (uint Target, string[] Members)[] CastTeams =
    [
        (0, ["Tamsin", "Alder"]), (0, ["Nan", "Osric"]), (42999, ["Barnaby", "Edda", "Wilmot", "Sorrel"]), (42999, ["Juniper", "Fenwick"]), (63000, ["Yarrow"]),
    ];

    private sealed class Founded { public bool IsDone; }

    private sealed class Search { public bool HasBegun; }

    public static object? On(Hero hero, Request_50_4 request)
    {
        var team = Of(hero);
        Need(!team.IsFull, Full);
        var invitation = hero.Sign(new TeamInviteMsg_50_4 { channel = request.channel, mapId = team.Target, teamId = team.Id, fight = hero.Power });
        if (request.channel == ToWorld)
        {
            team.IsRecruiting = true;
            foreach (var other in hero.World.Online.Where(other => other != hero)) other.Send(invitation);
            hero.After(Thinks, () => Attract(team));
            return invitation;
        }
        var guest = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        Need(guest.CanAnswer, NotHere);
        Need(guest.Team() == null, TheyAreInTeam);
        team.Invited.Add(guest);
        guest.Send(invitation);
        if (guest.IsInvented)
            hero.After(Thinks, () => guest.Try(guest.Name == FriendRules.Loner || guest.IsTakenFor(hero)
                ? new Request_50_22 { teamId = team.Id, roleId = hero.Id } : new Request_50_5 { teamId = team.Id, mapId = team.Target }));
        return invitation;
    }

    public static object On(Hero hero, Request_50_5 request)
    {
        var team = Find(hero, request.teamId);
        Need(team.Invited.Contains(hero) || team.IsRecruiting && team.Suits(hero), team.IsRecruiting ? OtherLevels : No.NotNow);
        Admit(team, hero, InTeam);
        return new TeamAgreeInviteMsg_50_5();
    }

    public static void On(Hero hero, Request_50_22 request)
    {
        if (Team.In(hero.World).Find(team => team.Id == request.teamId)?.Invited.Remove(hero) == true)
            hero.World.Find(request.roleId)?.Send(new TeamRejectInviteMsg_50_22 { name = hero.Name });
    }

    public static object On(Hero hero, Request_50_6 request)
    {
        var team = Find(hero, request.teamId);
        Need(hero.Team() == null, InTeam);
        Need(!team.IsFull, Full);
        Need(team.Suits(hero), OtherLevels);
        if (team.LetsAllIn) Admit(team, hero, InTeam);
        else
        {
            if (!team.Applicants.Contains(hero)) team.Applicants.Add(hero);
            team.Leader.Send(new TeamNewApplyMsg_50_20 { newApply = Card(hero) });
            if (team.Leader is { IsInvented: true } leader) hero.After(Thinks, () => leader.Try(new Request_50_7 { roleId = hero.Id, agree = true }));
        }
        return new TeamApplyMsg_50_6 { teamId = team.Id };
    }

    public static object On(Hero hero, Request_50_7 request)
    {
        var team = LedBy(hero);
        var applicant = team.Applicants.Find(one => one.Id == request.roleId);
        if (request.agree) Admit(team, applicant is { IsOnline: true } ? applicant : throw NotHere, TheyAreInTeam);
        else if (applicant != null && team.Applicants.Remove(applicant)) applicant.Send(new TeamRejectJoinMsg_50_19 { leaderName = hero.Name });
        return new TeamAnswerApplyMsg_50_7 { roleId = request.roleId };
    }

    public static object On(Hero hero, Request_50_8 _)
    {
        LedBy(hero).Applicants.Clear();
        return new TeamClearApplyMsg_50_8();
    }

    public static object On(Hero hero, Request_50_9 _) => new TeamApplyListMsg_50_9 { list = [.. Of(hero).Applicants.Where(IsFree).Select(Card)] };

    public static object On(Hero hero, Request_50_13 _) =>
        new TeamAvailInviteRelaMsg_50_13 { idList = [.. hero.Friends().Where(IsFree).Select(static friend => friend.Id)] };

    public static object On(Hero hero, Request_50_14 request)
    {
        var guild = hero.Sheet().guildId;
        var others = hero.World.Everybody.Where(other => other != hero && IsFree(other)
            && (request.type == OfGuild ? guild != 0 && other.Sheet().guildId == guild : other.Place != null && other.Place == hero.Place));
        return new TeamAvailInviteOtherMsg_50_14 { type = request.type, list = [.. others.Select(Card)] };
    }

    /// <summary>Whoever looks for long without finding is invited.</summary>
    public static object On(Hero hero, Request_50_15 request)
    {
        var teams = WithCast(hero.World).FindAll(team => team.Target == request.mapId);
        if (!hero.Note<Search>().HasBegun && teams.Find(static team => team.Leader.IsInvented && !team.IsFull) is { Leader: var leader })
        {
            hero.Note<Search>().HasBegun = true;
            hero.After(Notices, () => leader.Try(new Request_50_4 { channel = 4, roleId = hero.Id }));
        }
        return new TeamViewListMsg_50_15
        {
            mapId = request.mapId,
            list = teams.ConvertAll(static team => new PTeamSnapshot
            {
                id = team.Id, name = team.Leader.Name, job = team.Leader.Job, lvl = team.Leader.Level, memberNum = (byte)team.Members.Count, memberSum = TeamMode.Places,
            }),
        };
    }

    public static object On(Hero hero, Request_50_16 request)
    {
        var team = Find(hero, request.teamId);
        return new TeamViewInfoMsg_50_16 { info = team.Describe(), expAddRate = team.Bonus / 100 };
    }

    /// <summary>All teams; the cast's are founded when somebody first looks, of those who are free then.</summary>
    public static List<Team> WithCast(World world)
    {
        if (world.Note<Founded>().IsDone) return Team.In(world);
        world.Note<Founded>().IsDone = true;
        foreach (var (target, names) in CastTeams)
        {
            if (names.Select(name => world.Cast[name]).Where(IsFree).ToList() is not [var leader, .. var others]) continue;
            others.ForEach(Team.Found(leader, target).Add);
        }
        return Team.In(world);
    }

    /// <summary>The new leader has not heard of them.</summary>
    internal static void TellOfApplicants(Team team)
    {
        foreach (var applicant in team.Applicants.Where(IsFree)) team.Leader.Send(new TeamNewApplyMsg_50_20 { newApply = Card(applicant) });
    }

    private static Team Find(Hero hero, uint id) => Team.In(hero.World).Find(team => team.Id == id) ?? throw Gone;

    private static bool IsFree(Hero hero) => hero.IsOnline && hero.Team() == null;

    private static PTeamApply Card(Hero hero) => new() { id = hero.Id, name = hero.Name, sex = hero.Sex, job = hero.Job, lvl = hero.Level };

    /// <summary>A leader of the cast who is nowhere goes out to the meadow, so that a player has somebody to follow.</summary>
    private static void Admit(Team team, Hero hero, Refusal ifTaken)
    {
        const uint meadow = 10001;
        Need(hero.Team() == null, ifTaken);
        Need(!team.IsFull, Full);
        if (team.Leader is { IsInvented: true } leader && hero.World.Places[meadow] is var field && leader.Place == null) leader.SendTo(field);
        team.Add(hero);
    }

    private static void Attract(Team team)
    {
        if (team.Members is not [var leader, ..]) return;
        var willing = leader.World.Cast.Near(leader, leader.World.Cast.Count)
            .Find(other => IsFree(other) && !other.IsTakenFor(leader) && other.Name != FriendRules.Loner && team.Suits(other) && !team.Applicants.Contains(other));
        willing?.Try(new Request_50_6 { teamId = team.Id });
    }
}
