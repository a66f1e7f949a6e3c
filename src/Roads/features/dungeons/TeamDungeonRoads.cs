using Lanternvale.PracticeServer;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed class TeamDungeonRoads : DungeonRoad
{
    private const uint MothBall = 42999, DryDock = 43003, Crossroads = 63000, KingAtHome = 1555;

    private static TeamCopyMode Mode => TeamCopyMode.Instance;

    public void The_way_to_the_team_task_founds_a_team_or_asks_its_leader()
    {
        AsVeteran();
        Open(UIGuideConst.UI_TEAMDUNGEON);
        Expect(() => TeamMode.Instance.MyTeamInfo?.mapId, Crossroads);
        Click("TeamInfoView/btn_close");

        TeamMode.Instance.MyTeamInfo!.mapId = MothBall;
        Open(UIGuideConst.UI_TEAMDUNGEON);
        Confirm("other plans");
        Opened<TeamInfoView>();
    }

    public void A_match_brings_two_robots_who_are_ranked_and_praised()
    {
        AsVeteran();
        OpenList();
        Reads("TeamCopyView/num", "6/6");
        Station("list");
        Click("Too Many Cooks");
        Toast("The Moth Ball");
        Click("Far Afield");
        Click("The Unlit Court");
        Toast("TeamCopyMode_500");
        Station("far");
        Click("Near Home");
        Click("The Moth Ball");
        Click("btn_SingleMatch");
        Click("btn_cel");
        Wait(4);
        Expect(() => Me.mapId, Town);

        MatchForMothBall();
        Until(() => Mode.ListDamages.Count == 3, 10);
        var giant = Dungeon.Spawn(KingAtHome, new(Hero.X, Hero.Y + 4)); // moths fall before everybody has had a turn
        Until(() => Mode.ListDamages.Count(static record => record.Id != Me.Id && record.DamageReal > 0) == 2, 60);
        Reads("TeamCopyTips/time", "Stars at stake: 2");
        Expect(() => Mode.ListDamages.TrueForAll(record => IsShown(record.Name)));
        Station("robots");
        Click("container/btn_exit");
        See("BattleView_700");
        Dungeon.Fell(giant, Hero);
        Until(() => IsOpen<CopyAwardView>(), 120);
        Gone("BattleView_700"); // nobody goes on without him
        Expect(() => Count("zan"), 2);
        Station("result");
        Click("zan");
        Toast("You have praised");
        Toast("praises you");
        Click("CopyAwardView/btn_close");
        Arrive(Town);
        Expect(() => !Mode.IsTeammateRobot && Mode.ListDamages.Count == 0);

        if (!IsOpen<TeamCopyView>()) OpenList();
        Reads("TeamCopyView/num", "5/6");
        Reads("time", "2/3", beside: "The Moth Ball");
        Reads("time", "3/3", beside: "Too Many Cooks");
        Reads("TeamCopyView/zan", "1 × praised");
        Click("firstkill", beside: "The Moth Ball");
        See(Me.Name!);
        Expect(() => Count("juese"), 3);
        Station("first-killers");
    }

    public void A_new_level_is_seen_by_the_open_list()
    {
        AsVeteran();
        OpenList();
        Click("Far Afield");
        Hero.SetLevel(200);
        Until(() => Me.Level == 200);
        Wait(3);
        Click("The Unlit Court");
        Toast("The Dry Dock");
    }

    public void Each_team_dungeon_is_fought_to_its_end()
    {
        AsVeteran(level: 160, stage: static hero => hero.GiveBuff(BuffMode.BUFFID_UNBEAT));
        foreach (var map in (uint[])[MothBall, 43001, 43002, DryDock, 43004])
        {
            Open(() => TeamEntry.MatchAlone(map));
            Arrive(map, seconds: 15);
            Until(() => IsOpen<CopyAwardView>(), 300);
            Click("CopyAwardView/btn_close");
            Arrive(Town);
        }
    }

    public void Robots_do_not_go_on_without_the_player()
    {
        AsVeteran();
        OpenList();
        Click("firstkill", beside: "The Moth Ball");
        See("TeamCopy.NobodyYet");
        Station("first-reward");
        Click("TeamCopyFirstKillView/btn_close");
        Click("btn_singleEnter");
        Confirm("TeamCopyView_1100");
        Arrive(MothBall);
        Expect(() => TeamMode.Instance.MyTeamInfo!.list.Count, 3);
        Until(() => !Me.IsUnbeatable, 10);
        Me.CurHp = 0;
        Sent("49_20");
        Opened<CopyFailView>();
        Click("CopyFailView/btn_ok");
        Arrive(Town);
        Expect(() => TeamMode.Instance.MyTeamInfo!.list.Count, 1);
    }

    public void Only_the_leader_takes_a_team_in_and_the_others_are_called()
    {
        AsVeteran();
        var leader = Cast["Odette"];
        Team.Found(leader, MothBall).Add(Hero);
        EnterEmpty(Paddock);
        Open(UIGuideConst.UI_GUIDE_TEAMCOPY);
        Click("btn_singleEnter");
        Toast("TeamCopyView_1000");
        NotSent("49_22");
        leader.Ask(new Request_49_22 { mapId = MothBall });
        Confirm("going into The Moth Ball");
        Confirm("BattleView_600");
        Arrive(MothBall);
        Until(() => Dungeon.Beasts.Count > 0);
        Dungeon.Beasts[0].Hurt(Hero, 100);
        Dungeon.Beasts[0].Hurt(leader, 300);
        Reads("list/1/num", "300  S");
        Reads("list/2/num", "100  B");
        Advance(TimeSpan.FromSeconds(301));
        Reads("TeamCopyTips/time", "Stars at stake: 1");
        Station("team");
    }

    public void Too_little_power_is_asked_about_and_an_instance_is_left_for_the_match()
    {
        AsVeteran();
        BaseDataMgr.instance.GetMapVo(MothBall)!.fight_capacity = int.MaxValue;
        OpenList();
        Click("btn_MultiMatch");
        Confirm("TeamCopyView_200");
        Opened<TeamView>().CloseView();
        Push(new TeamDungeonInfoMsg_49_1 { maxTimes = 2, sumUseTimes = 5, dungeonList = [new() { id = MothBall, useTimes = 4, totalTimes = 3 }] });
        Reads("TeamCopyView/num", "0/2");
        Reads("item0/time", "0/3");

        EnterEmpty(Paddock);
        Open(() => TeamEntry.MatchAlone(MothBall));
        Arrive(Town);
        Arrive(MothBall, seconds: 15);
    }

    public void The_team_task_counts_two_cycles_and_leads_home()
    {
        AsVeteran();
        Team.Found(Hero, 0).Add(Cast["Odette"]);
        AcceptTask();
        Arrive(Crossroads);
        Reads("teamTask/tips/tips", "(1/10)");
        Reads("teamTask/Grid/0/tips", "Gloam Wolf(");
        Reads("task/teamExpAdd", "10%");
        Gone("btn_exit/time");
        Slay(3);
        Expect(() => TeamDungeonModel.Instance.taskInfo.list[0].n >= 3);
        Click("ckb_danxuan_gou");
        See("ckb_danxuan_gou/checkmark");
        Station("task");
        Click("teamTask/btnTeam");
        Gone("ckb_danxuan_gou");
        Reads("teamTask/state", "MainTeam_500", beside: "Odette");
        Click("teamTask/btn_cf");
        Sent("49_28");
        Station("members");
        Click("teamTask/btnTeam");
        Opened<TeamInfoView>().CloseView();
        Click("teamTask/btnTask");

        while (TeamDungeonModel.Instance.taskInfo.cycle == 1) Slay(1);
        Reads("teamTask/Grid/0/tips", "Bottle of Milk");
        FinishTask();
        See("Lead your team home");
        Station("done");
        Wait(5);
        Expect(() => Me.mapId, Crossroads);
        Arrive(Town, seconds: 15);
        Expect(() => !TeamMode.Instance.HasTeam);
    }

    public void Who_leaves_a_finished_task_early_is_not_taken_out_of_the_next_map()
    {
        AsVeteran();
        var team = Team.Found(Hero, 0);
        var junior = Cast.First(static one => one.Level < 20);
        team.Add(junior);
        AcceptTask();
        Refused(PartyRules.MateTooYoung);
        Opened<TeamInfoView>().CloseView();
        Push(new TeamDungeonUpdateTaskTrackMsg_49_25 { updateList = [new() { id = 1006, n = 1, sum = 1 }] });
        Expect(() => Questions.Current == null);

        team.Remove(junior, Team.Quit);
        Open(TeamDungeonControl.Instance.SendAcceptTask);
        Arrive(Crossroads);
        FinishTask();
        See("Lead your team home");
        EnterEmpty(Paddock);
        Wait(16);
        NotSent("8_4");
    }

    public void Into_a_dream_one_follows_the_leader_unless_one_says_no()
    {
        const uint Hollow = 46011;
        AsVeteran();
        var leader = Cast["Odette"];
        Team.Found(leader, 0).Add(Hero);
        Open(() => leader.SendTo(new PracticeServer.Map.Spot(Hollow)));
        leader.Ask(new Request_49_28());
        Cancel("Scorched Hollow");
        Wait(7);
        NotSent("4_1");
        leader.Ask(new Request_49_28());
        See("Scorched Hollow");
        Station("called");
        Arrive(Hollow, seconds: 10);
        See("teamTask/members");
        Gone("teamTask/btnTask");
        Gone("teamTask/btn_cf");
        Station("dream");
    }

    public void The_room_shows_its_team_and_offers_whom_to_invite()
    {
        AsVeteran();
        Opens(TeamCopyMatchView.Instance);
        Reads("maphead/mapname", "The Moth Ball");
        Station("room");
        Click("team2");
        Station("menu");
        Click("btn_xiangxi");
        Opened<OtherInfoView>().CloseView();
        Click("team2");
        Click("btn_siliao");
        Opened<FriendView>();
        Station("whisper");
        Click("FriendView/btn_close");
        Click("btn_change_copy");
        Click("changecopy/item0");
        Toast("TeamCopyMatchView_800");
        Station("change");
        Click("btn_change_copy");

        Wait(16);
        Click("team3/btn_invite");
        Click("TeamCopySelectView/btn_invite");
        Toast("TeamCopyMode_1100");
        Click("TeamCopySelectView/btn_invite");
        Toast("TeamCopyMode_300");
        Station("invite");
        Click("1btn_guild");
        Sent("31_53");
        See("guild/btn_invite");
        Station("guild");
        Click("0btn_friend");
        BaseDataMgr.instance.GetMapVo(MothBall)!.lvl = 256 + 15;
        Open(() => Mode.DataUpdate(TeamCopyMode.UPDATE_CAN_INVITE));
        See("TeamCopy.NobodyToInvite");
        Click("TeamCopySelectView/btn_close");

        Push(new TeamDungeonMatchMsg_49_2 { type = 3, mapId = MothBall });
        Reads("btn_cel", "TeamCopyMatchView_400");
        Push(new TeamDungeonCancelMatchMsg_49_3 { code = No.NotNow.Code });
        Station("matching");
        Click("btn_cel");
        Gone("matching");
        Click("head/btn_close");
        Confirm("TeamCopyMatchView_200");
        Closed<TeamCopyMatchView>();
    }

    private void OpenList()
    {
        Click("btn_copyMain");
        Click("ckb_TeamCopy");
        See("The Moth Ball");
    }

    private void MatchForMothBall()
    {
        Click("btn_SingleMatch");
        Reads("MatchingView/time", "TeamCopyView_700");
        Arrive(MothBall, seconds: 15);
    }

    private void AcceptTask()
    {
        OpenList();
        Click("arrow/btn_right");
        Wait(1);
        Click("Crossroads Watch");
        Click("btn_singleEnter");
        Confirm("go here?\nCrossroads Watch");
    }

    private void Slay(int count)
    {
        for (var i = 0; i < count; i++) Dungeon.Fell(Dungeon.Beasts.Find(static beast => beast.IsAlive)!, Hero);
        Wait(0.1f);
    }

    private void FinishTask()
    {
        while (Hero.Place is TeamWatch { IsDone: false }) Slay(1);
    }

    private static void Opens(TeamCopyView _) => UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_TEAMCOPY);

    private static void Opens(TeamCopyFirstKillView _) => Mode.FirstKillerInfo(43002);

    private void Opens(TeamCopyMatchView view)
    {
        var mate = Cast["Odette"];
        Mode.UpdateTeamCopyInfo([.. from id in (uint[])[MothBall, 43002, Crossroads] select new PTeamDungeon { id = id, totalTimes = 3 }], 6, 0);
        Mode.UpdateCanInviteList([.. FriendMode.Instance.friendsList.Select(static friend => friend.roleId)], []);
        Mode.TeamInfo = new()
        {
            teamId = 1, mapId = MothBall,
            list = [new() { pos = 1, id = Me.Id, name = Me.Name!, job = Hero.Job }, new() { pos = 2, id = mate.Id, name = mate.Name, job = mate.Job }],
        };
        Open(view.OpenView);
    }

    private static void Opens(TeamCopySelectView view)
    {
        Mode.UpdateCanInviteList([.. FriendMode.Instance.friendsList.Select(static friend => friend.roleId)], []);
        view.OpenView(LanguageManager.GetWord("TeamCopyMatchView_900"));
    }
}
