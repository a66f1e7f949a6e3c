using com.game.module.Team;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Founding a team, running it and leaving it.</summary>
public static partial class TeamRules
{
    public static readonly Refusal InTeam = new(5001), Full = new(5002), OnlyLeader = new(5003), NoTeam = new(5004), Gone = new(5005), OtherLevels = new(5006),
        TheyAreInTeam = new(5007), NotHere = new(5008), Leads = new(5009);

    public const byte NewMap = 1, NewLevel = 2, NewName = 3;
    private const double Beckons = 1.5;
    private const int CloseEnough = 5;

    public static object On(Hero hero, Request_50_1 request)
    {
        Need(hero.Team() == null, InTeam);
        var team = Team.Found(hero, request.mapId);
        hero.After(Notices, () => Attract(team));
        return new TeamCreateMsg_50_1 { mapId = request.mapId };
    }

    public static void On(Hero hero, Request_50_3 _) => hero.Team()?.Remove(hero, Team.Quit);

    public static object On(Hero hero, Request_50_10 request)
    {
        var team = LedBy(hero);
        team.Remove(team.Members.Find(member => member.Id == request.roleId && member != hero) ?? throw No.SuchPerson, Team.SentAway);
        return new TeamKickOtherMsg_50_10 { roleId = request.roleId };
    }

    public static object On(Hero hero, Request_50_11 request)
    {
        var team = LedBy(hero);
        Need(request.minLvl <= request.maxLvl && (request.mapId == 0 || FindRow<SysMapVo>(request.mapId) != null), No.SuchThing);
        team.Target = request.mapId;
        team.Lowest = request.minLvl;
        team.Highest = request.maxLvl;
        return ToAll(team, new TeamChangeMapMsg_50_11 { mapId = team.Target, minLvl = team.Lowest, maxLvl = team.Highest });
    }

    public static object On(Hero hero, Request_50_12 request)
    {
        var team = LedBy(hero);
        return ToAll(team, new TeamAutoJoinMsg_50_12 { autoJoin = team.LetsAllIn = request.autoJoin });
    }

    public static object On(Hero hero, Request_50_21 _)
    {
        Of(hero).Leader.Send(new TeamUrgeMsg_50_21 { name = hero.Name });
        return new TeamUrgeMsg_50_21();
    }

    /// <summary>The reply names those who do not come.</summary>
    public static object On(Hero hero, Request_50_24 _)
    {
        var team = LedBy(hero);
        var isAway = team.Members.Skip(1).ToLookup(team.Away.ContainsKey);
        foreach (var member in isAway[false]) team.Follow(member, true, Team.ByLeader);
        return new TeamCallFollowMsg_50_24 { nameList = [.. isAway[true].Select(static member => member.Name)] };
    }

    public static object On(Hero hero, Request_50_25 _)
    {
        var team = LedBy(hero);
        foreach (var member in team.Members) team.Follow(member, false, Team.ByLeader);
        return new TeamCallOffFollowMsg_50_25();
    }

    public static object On(Hero hero, Request_50_26 _)
    {
        var team = Of(hero);
        Need(team.Leader != hero, Leads);
        team.Follow(hero, true, Team.ByOneself);
        return new TeamFollowLeaderMsg_50_26();
    }

    public static object On(Hero hero, Request_50_27 _)
    {
        Of(hero).Follow(hero, false, Team.ByOneself);
        return new TeamExitFollowMsg_50_27();
    }

    /// <summary>Clients report this after every map, in a team or not.</summary>
    public static object On(Hero hero, Request_50_30 request)
    {
        if (hero.Team() is { } team)
        {
            if (request.opt == TeamMode.Back) team.Away.Remove(hero);
            else team.Away.TryAdd(hero, hero.Place is { } next && !hero.IsInvented && !next.Visitors.Contains(hero));
            team.Tell(new TeamUpdateMemberSnMsg_50_31 { roleId = hero.Id, sn = request.opt });
        }
        return new TeamTempOutMsg_50_30();
    }

    public static void On(Hero hero, Arrived arrived)
    {
        if (hero.Team() is not { } team) return;
        team.TellOf(hero, NewMap, arrived.Place.Map);
        if (TravelRules.IsOpenWorld(arrived.Place.Row) && team.Away.GetValueOrDefault(hero, true)) // clients take whoever is in a dungeon for away
            On(hero, new Request_50_30 { opt = TeamMode.Back });
        if (team.Leader != hero) return;
        foreach (var mate in team.Followers.Where(static follower => follower.IsInvented)) team.Fetch(mate);
    }

    public static void On(Hero hero, LevelGained _) => hero.Team()?.TellOf(hero, NewLevel, hero.Level);

    /// <summary>Should the server end before the visit does, the team finds together again.</summary>
    public sealed class LastTeam { public uint Id, Target; }

    public static void On(Hero hero, Left _)
    {
        var (last, team) = (hero.Record<LastTeam>(), hero.Team());
        last.Id = team?.Id ?? 0;
        last.Target = team?.Target ?? 0;
        team?.Remove(hero, Team.Quit);
    }

    /// <summary>
    /// A player who follows hears where the leader is, whenever that is far off and somewhere new. Where nobody can follow, the leader has let go:
    /// else the player could not take a step.
    /// </summary>
    public static void On(Hero hero, Entered _)
    {
        var last = hero.Record<LastTeam>();
        if (hero.WasCutOff && hero.Team() == null && last.Id != 0) Team.Reunite(hero, last.Id, last.Target);
        else hero.Team()?.TellAgain(hero);
        last.Id = 0; // who quits it later, and then loses the link, is not put back
        (Spot, uint)? told = null; // where the leader was, and on which map the follower heard it
        hero.Every(Beckons, () =>
        {
            var team = hero.Team();
            if (team?.Leader.Place is { } place && !IsWithinReach(place, hero)) team.Follow(hero, false, Team.ByLeader);
            if (team is not { Leader: { Place: not null } leader } || !team.Followers.Contains(hero) || !IsOutdoors(hero))
            {
                told = null;
                return;
            }
            var spot = new Spot(leader.Map, leader.X, leader.Y);
            var isNear = leader.Map == hero.Map && Math.Max(Math.Abs(leader.X - hero.X), Math.Abs(leader.Y - hero.Y)) <= CloseEnough;
            if (isNear || (spot, hero.Map) == told) return;
            told = (spot, hero.Map);
            hero.Send(new TeamFollowPosMsg_50_28 { mapId = spot.Map, x = spot.X, y = spot.Y });
        });
    }

    /// <summary>Whoever is on his way between two maps hears nothing, and nobody is called out of a dungeon.</summary>
    private static bool IsOutdoors(Hero hero) => hero.Place is { } place and not Instance && place.Visitors.Contains(hero);

    private static bool IsWithinReach(Place place, Hero follower) =>
        place is not Instance && (place == follower.Place || TravelRules.IsOpenWorld(place.Row) && follower.Level >= place.Row!.lvl);

    private static Team Of(Hero hero) => hero.Team() ?? throw NoTeam;

    private static Team LedBy(Hero hero) => Of(hero) is var team && team.Leader == hero ? team : throw OnlyLeader;

    /// <summary>The leader's reply is news to the others too.</summary>
    private static object ToAll(Team team, object reply)
    {
        foreach (var member in team.Members.Skip(1)) member.Send(reply);
        return reply;
    }
}
