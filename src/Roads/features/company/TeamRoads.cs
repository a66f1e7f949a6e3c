using Lanternvale.PracticeServer.Map;
using Lanternvale.ProtocolMirror;
using Team = Lanternvale.PracticeServer.Rules.Team;

namespace Lanternvale.Roads;

[Excused("a new sign-in with TeamInfoView", "a new sign-in with TeamInviteView", Because = "whoever signs out leaves the team")]
public sealed class TeamRoads : FightingRoad
{
    private const uint Paddock = 23101, Crossroads = 63000, LampMoth = 1001;

    private static PTeam Mine => TeamMode.Instance.MyTeamInfo!;

    public void A_leader_fills_a_team_and_empties_it_again()
    {
        AsVeteran();
        OpenTeam();
        Click("btn_create");
        Opened<TeamInfoView>();
        Closed<TeamView>();
        Reads("TeamInfoView/target", "Lanternvale");
        See("TeamInfoView_200");
        Station("alone");

        Click("btn_Inv");
        Gone("Goldie"); // she is away
        Station("invite");
        var free = Count("btn_inv");
        Click("btn_inv", beside: "Odette");
        Toast("Odette has joined");
        Expect(() => Count("btn_inv"), free - 1);
        Click("tog_near");
        Click("btn_inv", beside: FriendRules.Loner);
        Toast("TeamControl_400");
        Click("tog_guild");
        See("btn_inv", beside: "Clem");
        Hero.LeaveGuild();
        Click("tog_near");
        Click("tog_guild");
        See("Team.NobodyFree");
        Click("TeamInviteView/btn_close");
        Reads("TeamInfoView/exp", "10%");

        Until(() => IsShown("btn_list/tips"), 12); // somebody asks unbidden
        Cast["Linnet"].Ask(new Request_50_6 { teamId = Mine.teamId });
        Cast["Maeve"].Ask(new Request_50_6 { teamId = Mine.teamId });
        Click("btn_list");
        Station("applicants");
        Click("btn_refuse", beside: "Maeve");
        Gone("Maeve");
        Click("btn_agree", beside: "Linnet");
        Expect(() => Mine.list.Count, 3);
        Click("btn_clear");
        See("Team.NoApplicants");
        Click("TeamAppliedListView/auto");
        Expect(() => Mine.autoJoin);
        Click("TeamAppliedListView/btn_close");
        Expect(() => Find<Toggle>("TeamInfoView/auto").Value);
        Expect(() => Count("Team.PlaceBonus"), 1);
        Station("three");

        Click("btn_Inv2");
        Expect(() => Mine.list.Count, 4);
        Reads("TeamInfoView/exp", "30%");
        Click("btn_Inv2");
        Refused(TeamRules.Full);

        Click("card1/btn_quit");
        Expect(() => !TeamMode.Instance.CheckTeamMember(Cast["Odette"].Id));
        Click("card0/btn_quit");
        Toast("TeamCopyControl_100");
        Opened<TeamView>();
        Expect(() => Cast["Linnet"].Team() == null);
    }

    public void The_levels_can_be_changed_without_losing_the_target()
    {
        AsVeteran();
        Lead();
        OpenTeam();
        Click("btn_change");
        Reads("lvl_hight/use_count/Label", "3000");
        Click("btn_ok");
        NotSent("50_11"); // any level may still join
        Click("btn_change");
        Click("lvl_low/btn_decrease");
        Reads("lvl_low/use_count/Label", "1");
        Click("Material Dungeons");
        Click("The Lower Paddock");
        Station("settings");
        Click("btn_ok");
        var level = (ushort)Verbs.Row<SysMapVo>(Paddock).lvl;
        Expect(() => (Mine.mapId, Mine.minLvl, Mine.maxLvl), (Paddock, level, 3000));
        Gone("btn_into");

        Click("btn_change");
        Click("lvl_hight/btn_decrease");
        Click("btn_ok");
        Expect(() => (Mine.mapId, (int)Mine.maxLvl), (Paddock, 2999));
        Click("btn_change");
        Click("btn_ok");
        NotSent("50_11");

        Click("btn_change");
        Click("Team Dungeons");
        Click("The Moth Ball");
        Click("btn_ok");
        Hero.Team()!.State = TeamMode.Matching;
        Reads("btn_match/label", "TeamInfoView_600");
        Station("matching");
        Click("btn_into");
        Sent("49_22");
    }

    public void Other_teams_are_listed_by_target_and_take_the_player_in()
    {
        AsVeteran();
        Open(UIGuideConst.UI_TEAM);
        See("Yarrow");
        Click("Team Dungeons");
        Click("The Moth Ball");
        See("btn_match");
        Station("list");
        Click("btn_join", beside: "Barnaby");
        Refused(TeamRules.Full);

        Click("Juniper");
        Reads("TeamInfoView/exp", "10%");
        Gone("btn_quit");
        Gone("btn_Inv");
        Station("theirs");
        Click("TeamInfoView/btn_join");
        Toast("the team of Juniper");
        Closed<TeamView>();
        Expect(() => Count("btn_quit"), 1);
        Click("btn_into");
        Sent("50_21");

        Click("card0/item");
        Station("menu");
        Click("social/btn_siliao"); // the talk begins over the team's window
        Reads("FriendView/right/name", "Juniper");
        Click("FriendView/btn_close");
        Click("card0/item");
        Click("social/btn_add");
        Closed<TeamMemberSocialView>();
        Expect(() => FriendMode.Instance.findFriend(Cast["Juniper"].Id) != null);

        Cast["Juniper"].Ask(new Request_50_10 { roleId = Hero.Id });
        Toast("TeamCopyControl_200");
        Opened<TeamView>();
    }

    public void An_invited_player_follows_the_leader_to_another_map()
    {
        AsVeteran();
        OpenTeam();
        Click("TeamView/btn_close");
        Until(() => TeamMode.Instance.InviteList.Count == 1, 12);
        Invite(Cast["Juniper"]);
        Invite(Cast["Juniper"]);
        Expect(() => TeamMode.Instance.InviteList.Count, 2);
        Click("teamTips");
        Station("invitations");
        Click("btn_refuse", beside: "Juniper");
        Expect(() => Count("btn_refuse"), 1);
        Invite(Cast["Juniper"]);
        Cast["Juniper"].Ask(new Request_50_3());
        Click("btn_agree", beside: "Juniper");
        Refused(TeamRules.Gone);
        Invite(Cast["Yarrow"]);
        Click("btn_agree", beside: "Tamsin"); // that one is still open
        Toast("the team of Tamsin");
        Closed<TeamBeInviteView>();

        var leader = Cast["Tamsin"];
        Click("btn_cf");
        Toast("TeamMode_600");
        Until(() => Hero.Map == Meadow && Math.Abs(Hero.X - leader.X) + Math.Abs(Hero.Y - leader.Y) < 10, 90);
        Wait(4);
        Until(() => Math.Abs(Hero.X - leader.X) + Math.Abs(Hero.Y - leader.Y) <= 6, 30);
        Station("following");
        Tap(Here - 2 * Right);
        Toast("MeVo_100");
        Hold(Key.D, 0.5f);
        Toast("MeVo_100");

        leader.Ask(new Request_50_25());
        Toast("TeamMode_700");
        Click("btn_rmcf");
        Expect(() => TeamMode.Instance.MeIsLeave);
        Click("btn_rmcf");
        Expect(() => !TeamMode.Instance.MeIsLeave);

        Hero.SendTo(new Instance(Hero.World, Paddock));
        Arrive(Paddock);
        Expect(() => TeamMode.Instance.MeIsLeave);
        Hero.SendBack();
        Arrive(Meadow);
        Expect(() => !TeamMode.Instance.MeIsLeave);
        leader.Ask(new Request_50_24());
        Toast("TeamMode_500");
    }

    public void Mates_come_when_called_keep_up_and_fight()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(20, 20)));
        var (team, mate) = (Lead(), Cast["Corin"]);
        team.Add(mate);
        team.Add(Cast["Maeve"]);
        Cast["Maeve"].Ask(new Request_50_30 { opt = TeamMode.Away });
        Click("btnTeam");
        Click("btn_cf");
        Toast("Maeve is away");
        Expect(() => mate.Place == Hero.Place && Cast["Maeve"].Place != Hero.Place);

        WalkTo(Here + Right * 5);
        Until(() => Math.Abs(Hero.X - mate.X) + Math.Abs(Hero.Y - mate.Y) <= 6, 10);
        var moth = Hero.Place!.Spawn(LampMoth, new(Hero.X, Hero.Y));
        var kills = Hero.Done<Slain>().Ever;
        moth.Hurt(Hero, 1);
        Wait(1.5f);
        Station("fighting");
        Until(() => !moth.IsAlive && Hero.Done<Slain>().Ever > kills, 20);

        Click("btn_rmcf");
        Toast("TeamControl_100");
        Expect(() => mate.Map, PracticeServer.Hero.Town);
    }

    public void The_notice_goes_with_the_last_applicant()
    {
        AsVeteran();
        Lead();
        Open<TeamAppliedListView>();
        Cast["Linnet"].Ask(new Request_50_6 { teamId = Mine.teamId });
        Click("btn_agree", beside: "Linnet");
        Expect(() => Mine.list.Count == 2 && !TeamMode.Instance.ShowIvite);
    }

    public void Who_leaves_the_team_while_it_is_matched_goes_into_no_dungeon()
    {
        AsVeteran();
        Lead().Add(Cast["Corin"]);
        Hero.Ask(new Request_49_2 { type = 2, mapId = Crossroads });
        Expect(() => Mine.state, TeamMode.Matching);
        Hero.Ask(new Request_50_3());
        Advance(TimeSpan.FromSeconds(10));
        Wait(2);
        Expect(() => Hero.Map, PracticeServer.Hero.Town);
    }

    public void A_member_who_moves_counts_as_away_unless_it_is_into_the_wild()
    {
        AsVeteran();
        var mate = Cast["Corin"];
        Lead().Add(mate);
        foreach (var (map, sn) in ((uint, byte)[])[(Meadow, 0), (99, 0), (Paddock, 1), (Meadow, 1)])
        {
            Push(new TeamMemberUpdateMsg_50_18 { type = TeamRules.NewMap, roleId = mate.Id, value = $"{map}" });
            Expect(() => Mine.list is [_, var member] && (member.mapId, member.sn) == (map, sn));
        }
    }

    public void Who_comes_home_from_the_teams_dungeon_is_with_the_team()
    {
        AsVeteran();
        Team.Found(Cast["Tamsin"], 0).Add(Hero);
        foreach (var map in (uint[])[Crossroads, Paddock, Crossroads])
        {
            Hero.SendTo(new Instance(Hero.World, map));
            Arrive(map);
            Hero.SendBack();
            Arrive(PracticeServer.Hero.Town);
            Wait(1);
            Expect(() => !TeamMode.Instance.MeIsLeave);
        }
    }

    public void Who_stays_where_the_leader_leaves_an_event_follows_no_longer()
    {
        IsCalledOutOfAnEvent();
        Cancel("BattleView_600");
        Sent("50_27");
        Expect(() => !Me.TeamFollowState);
    }

    public void Who_stays_there_after_the_team_has_parted_has_nobody_to_leave()
    {
        IsCalledOutOfAnEvent();
        Open(() => Hero.Team()!.Remove(Hero, Team.Quit));
        Expect(() => !Me.TeamFollowState);
        Cancel("BattleView_600");
        NotSent("50_27");
    }

    public void Who_follows_to_the_keep_is_not_asked_whether_he_leaves_the_siege()
    {
        AsVeteran();
        AdvanceToOpening(SiegeRules.Hours);
        Open(static () => MapMode.Instance.changeScene(MapTypeConst.SIEGE_BATTLE));
        Arrive(MapTypeConst.SIEGE_BATTLE);
        Push(new TeamFollowPosMsg_50_28 { mapId = MapTypeConst.SIEGE_KING, x = 10, y = 10 });
        Arrive(MapTypeConst.SIEGE_KING, seconds: 60);
    }

    public void Who_fights_on_the_way_to_his_leader_still_follows()
    {
        AsVeteran(map: Meadow, stage: At(new(21, 0, 36)));
        var leader = Cast["Tamsin"];
        leader.SendTo(new Spot(PracticeServer.Hero.Town));
        Team.Found(leader, 0).Add(Hero);
        leader.Ask(new Request_50_24());
        Until(static () => AppMap.Hero is { IsWalking: true }, 20);
        Click("btn_daguai");
        Expect(static () => BattleMode.Instance.IsHalfAutoSystem && AutoRoad.rolePaths is not []);
    }

    private void IsCalledOutOfAnEvent()
    {
        const uint crystals = 15001;
        AsVeteran(map: crystals);
        var leader = Cast["Tamsin"];
        leader.SendTo(Hero.Place!);
        Team.Found(leader, 0).Add(Hero);
        leader.Ask(new Request_50_24());
        Expect(() => Me.TeamFollowState);
        Open(() => leader.SendTo(new Spot(Meadow, 47, 81)));
        See("BattleView_600");
    }

    private void OpenTeam()
    {
        Click("btnTeam");
        Click("btnTeam");
    }

    private Team Lead()
    {
        var team = Hero.Team() ?? Team.Found(Hero, 0);
        Push(new TeamInfoMsg_50_2 { info = team.Describe() }); // a sweep may have told the client otherwise
        Expect(() => TeamMode.Instance.IsLeader);
        return team;
    }

    private void Invite(Hero leader)
    {
        TeamRules.WithCast(Server.World);
        leader.Ask(new Request_50_4 { channel = (byte)ChatType.Team, roleId = Hero.Id });
        Toast("TeamCopyControl_300");
    }

    private static void Opens(TeamView view) => view.OpenView(0);

    private void Opens(TeamInfoView view)
    {
        if (Lead() is { Members.Count: 1 } team) team.Add(Cast["Corin"]);
        view.OpenView();
    }

    private void Opens(TeamSetView view)
    {
        Lead();
        view.OpenView();
    }

    private void Opens(TeamInviteView view)
    {
        Lead();
        view.OpenView(TeamInviteView.ToggleType.Near);
    }

    private void Opens(TeamAppliedListView view)
    {
        Cast["Linnet"].Try(new Request_50_6 { teamId = Lead().Id });
        view.OpenView();
    }

    private void Opens(TeamBeInviteView view)
    {
        if (Hero.Team() == null) Invite(Cast["Juniper"]);
        view.OpenView();
    }
}
