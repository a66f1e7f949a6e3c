namespace Lanternvale.PracticeServer.Rules;

/// <summary>Being matched, and taking a team into any map that is made for one. Its cast comes at once; its players are asked.</summary>
public static class PartyRules
{
    public static readonly Refusal MateTooYoung = new(4901), NotInDungeon = new(4902);

    internal const byte Idle = 0, InDungeon = 2;
    private const byte Alone = 1, Matching = 1;

    /// <summary>Seconds until company or an opponent is found: enough to think better of it.</summary>
    internal const double Searches = 7;

    private sealed class Search
    {
        public Alarm? End;
        public bool IsAlone;
    }

    /// <summary>A search may end while the link is lost.</summary>
    [State(IsToldAtEntering = true)]
    public static TeamDungeonSingleMatchStateMsg_49_26 Solo(Hero hero) => new() { state = hero.Note<Search>() is { End: not null, IsAlone: true } ? Matching : Idle };

    /// <summary>Other features match for maps of their own.</summary>
    [Late]
    public static object On(Hero hero, Request_49_2 request)
    {
        var map = Admit(hero, request.mapId);
        Need(request.type == Alone ? hero.Team() is not { Members.Count: > 1 } : hero.Team() != null, request.type == Alone ? TeamRules.InTeam : TeamRules.NoTeam);
        if (TeamDungeonRules.IsTeamDungeon(map)) TeamDungeonRules.NeedEntry(hero, map);
        StopSearch(hero);
        var search = hero.Note<Search>();
        search.IsAlone = request.type == Alone;
        if (!search.IsAlone) hero.Team()!.State = Matching;
        search.End = hero.After(Searches, () => EndSearch(hero, map.unikey));
        return new TeamDungeonMatchMsg_49_2 { type = request.type, mapId = request.mapId };
    }

    [Late]
    public static object On(Hero hero, Request_49_3 _)
    {
        StopSearch(hero);
        return new TeamDungeonCancelMatchMsg_49_3();
    }

    public static object On(Hero hero, Request_49_22 request)
    {
        LeadIn(hero, request.mapId);
        return new TeamDungeonEnterMapMsg_49_22();
    }

    public static void On(Hero hero, Request_49_28 _)
    {
        if (hero.Team() is not { } team || hero.Place is not { } place) return;
        var isDream = place.Row is { type: MapTypeConst.WILD_BOSS_MAP, subtype: MapTypeConst.RAND_EVEL };
        if (isDream || team.State == InDungeon && place is Instance) Call(team, place, hero);
    }

    public static object On(Hero hero, Request_49_29 _)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        if (hero.Team() is not { State: InDungeon, Leader: var leader }
            || (leader.Destination ?? leader.Place) is not Instance { Result: null } place) throw NotInDungeon;
        Need(hero.Place != place && place is not TeamDungeon { IsSynchronised: false }, No.NotNow);
        Need(hero.Level >= place.Row!.lvl, No.Level);
        var isNew = !place.Misses(hero);
        if (isNew && place is TeamDungeon) TeamDungeonRules.UseEntry(hero, place.Row);
        else if (isNew) hero.Raise(new Journey(place.Row)); // for its fee
        hero.SendTo(place);
        return new TeamDungeonHalfwayEnterMapMsg_49_29();
    }

    /// <summary>When the leader leaves the game, the heir leads the team on if he is in there too. The cast go on with whoever stays.</summary>
    public static void On(Hero hero, Departed left)
    {
        if (left.Place is not Instance || hero.Team() is not { State: InDungeon } team) return;
        if (team.Leader == hero && left.Place.Visitors is [var next, ..]) left.Place.Folk.ForEach(mate => mate.Follow(next));
        var isLedOn = hero.HasLeft && team.Heir?.Place == left.Place;
        if (left.Place.Visitors is [] || team.Leader == hero && !isLedOn) team.State = Idle;
    }

    /// <summary>Whether it is one that a team goes through together.</summary>
    internal static bool IsShared(Instance place) => place is { IsSynchronised: true } and (TeamDungeon or TeamWatch or DailyDungeon);

    public static void LeadIn(Hero hero, uint mapId)
    {
        var place = hero.Raise(new Journey(Admit(hero, mapId))).To ?? throw No.SuchThing;
        StopSearch(hero);
        hero.SendTo(place);
        if (hero.Team() is not { } team) return;
        team.State = InDungeon;
        Call(team, place, hero);
    }

    private static SysMapVo Admit(Hero hero, uint mapId)
    {
        var (map, team) = (Row<SysMapVo>(mapId), hero.Team());
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        Need(map.type == MapTypeConst.CROSS, No.SuchThing);
        Need(hero.Level >= map.lvl, No.Level);
        Need(team == null || team.Leader == hero, TeamRules.OnlyLeader);
        Need(team?.Members.TrueForAll(member => member.Level >= map.lvl) != false, MateTooYoung);
        return map;
    }

    private static void Call(Team team, Place place, Hero leader)
    {
        foreach (var mate in team.Members.FindAll(member => member != leader && member.Place != place))
        {
            mate.Send(new TeamDungeonNotifyEnterMapMsg_49_28 { mapId = place.Map });
            if (!mate.IsInvented) continue;
            BringIn(mate, place, leader);
            team.TellOf(mate, TeamRules.NewMap, place.Map);
        }
    }

    /// <summary>One of the cast comes to a leader's side.</summary>
    internal static void BringIn(Hero mate, Place place, Hero leader)
    {
        mate.SendTo(place);
        place.Folk.Find(one => one.Hero == mate)?.Follow(leader);
    }

    /// <summary>Things may have changed during the search.</summary>
    private static void EndSearch(Hero hero, uint map)
    {
        try { LeadIn(hero, map); }
        catch (Refusal refusal)
        {
            StopSearch(hero);
            hero.Send(new TeamDungeonCancelMatchMsg_49_3());
            hero.Send(new TeamDungeonEnterMapMsg_49_22 { code = refusal.Code });
        }
    }

    internal static void StopSearch(Hero hero)
    {
        if (hero.Note<Search>() is not { End: { } end } search) return;
        end.Cancel();
        search.End = null;
        if (hero.Team() is { State: Matching } team) team.State = Idle;
    }
}
