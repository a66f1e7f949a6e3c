using com.game.module.Guild.GuildFight;

namespace Lanternvale.Roads;

[Excused("after every press, NothingLeft with GuildPreBattleView: GuildPreBattleView/", Because = "the hero is in the scrum by then, and scores while one looks")]
public sealed class GuildWarRoads : Road
{
    private const uint Melee = MapTypeConst.GUILD_BATTLE_PRE, Field = MapTypeConst.GUILDPROMOTION;

    private static GuildBattleMode Mode => GuildBattleMode.Instance;

    public void The_melee_brings_points_and_goals_and_ends_with_its_time()
    {
        AsVeteran();
        var home = Hero.Map;
        Click("btn_act_guildBattle");
        Reads("lab_time", "The scrum ends in");
        Reads("MyRankItem/lab_name", "Kettle");
        var firstPage = Mode.ListRankInfo.Count;
        Scroll("rankGrid/item1", 40);
        Expect(() => Mode.ListRankInfo.Count > firstPage);
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("55_6"); // which would begin the list anew
        Click("btn_startFight");
        Click("MatchingView/btn_cel");
        Closed<MatchingView>();
        Click("btn_startFight");
        Arrive(Melee);
        Reads("container/lab_roleNum", "5");
        Expect(() => PlayerMgr.Instance.GetEnemyNum(), 4);
        Station("melee");
        foreach (var rival in Hero.Place!.Folk.ToList()) rival.Hero.Fall(Hero);
        Toast("Points +20");
        Reads("container/lab_kill", "4");
        Reads("container/lab_currCount", "80");
        See("container/lab_guildRank");

        ToNextStage();
        Reads("KillAlert/lab_title", "PVPLuanDouBattleView_700");
        Station("over");
        Click("LuanDouInfoView/revive/btn_quit");
        Arrive(home);
        Reads("lab_time", "GuildPreBattleView_200");
        Dead("btn_startFight");
        Reads("bar_count/lab_num", "80");
        Expect(() => Find("rewardGrid/reward1").Get<PVPLuanDouRewardItem>()!.status, StatusReward.Get);
        Station("goals");
        Rises(() => InBag(100001), () => Click("reward0/goods"));
        Expect(() => Mode.listRewardGet is [20, 50]);
        See("reward1/taken");

        ToNextStage();
        Opened<GuildBattlePromotionView>();
        Closed<GuildPreBattleView>();
    }

    public void On_the_field_one_falls_gets_up_hands_in_and_wins()
    {
        AsVeteran();
        var home = Hero.Map;
        ToNextStage();
        ToNextStage();
        Click("btn_act_guildBattle");
        Reads("turnInfo", "The war ends in");
        Reads("count", "0/30");
        Station("promotion");
        Mode.UpdateRound(2);
        Mode.BattleReady(true);
        Reads("turnInfo", "turn 2, 22:00-22:20");
        Dead("btn_match");
        Mode.BattleReady(false);
        Click("btn_match");
        Arrive(Field);
        See("l/2/name");

        for (var fall = 0; fall < 2; fall++)
        {
            Open(() => Hero.Fall());
            See("4 s until you are back");
            Until(() => Me.CurHp > 0 && !Hero.IsFallen, 8);
            Gone("s until you are back");
            Expect(() => Trip.Requests.Count(static sent => sent == "3_20"), 1);
        }

        Open(() => Hero.Did(new Gathered(CollectType.Trap, 40136)));
        Toast("Handed in! Points +20");
        Expect(() => Me.Collect, 0u);
        See("GuildBattleControl_900", seconds: TotemField.UmpireComesAfter);
        Fell(TotemField.Umpire);
        Reads("GuildPromotion/message", "Kettle has sent the Umpire off");
        Reads("myTitle", "170 points, place 1");
        Station("field");
        Gone("GuildPromotion/message", seconds: 6);

        Fell(TotemField.RivalTotem);
        Reads("GuildBattlelResultView/title", "has won");
        Reads("GuildBattlelResultView/myTitle", "370");
        Station("result");
        Click("GuildBattlelResultView/btn_close");
        Arrive(home);
        Gone("Score: "); // it belongs to the field

        ToNextStage();
        ToNextStage();
        Gone("btn_act_guildBattle");
        PracticeServer.Rules.Guild.Find(Hero.World, 1)!.Record<WarRules.Campaign>().FieldPoints[1] = 100_000; // the totems decide
        Open(UIGuideConst.UI_GUIDE_GUILD_BATTLE);
        Reads("tb/item0/name", "Kettle");
        Station("ranking");
    }

    public void Who_leaves_the_guild_takes_the_goals_along_that_he_has_reached()
    {
        AsVeteran();
        Hero.Guild()!.Record<WarRules.Campaign>().Points[Hero.Id] = 50;
        Hero.LeaveGuild();
        Expect(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "Your goals in the guild war"), 1);
    }

    public void The_countdown_to_leaving_the_field_can_be_stopped()
    {
        AsVeteran();
        var home = Hero.Map;
        ToNextStage();
        ToNextStage();
        Hero.Guild()!.Record<WarRules.Campaign>().FieldPoints[Hero.Id] = 40;
        Open(() => MapMode.Instance.changeScene(Field));
        Arrive(Field);
        Expect(() => Me.Score, 40u); // over his head
        GuildWarPromotion.Instance.SetObjects(Find<Button>("btn_beibao"));
        Click("btn_beibao");
        See("3 s until you leave");
        Click("revive/btn_quit");
        Wait(6);
        Gone("s until you leave");
        Expect(() => Hero.Map, Field);
        Click("btn_beibao");
        Arrive(home);
    }

    public void The_record_keeps_large_scores_and_the_activities_hear_who_may_join()
    {
        AsVeteran();
        Push(new GuildWarRecordUpdateMsg_55_9 { info = [new() { type = 1, val = 9 }] });
        Push(new GuildWarRealRecordMsg_55_8());
        Push(new GuildWarRecordUpdateMsg_55_9 { info = [new() { type = 6, val = 70_000 }] });
        Expect(() => Mode.RealRecord is { score: 70_000, kill: 0 });

        bool? told = null;
        ExperienceMode.Instance.AddListenerWithParam((_, _, news) => told = news is ExperienceActBtnUpdateEvent(75, var isOn) ? isOn : told);
        Push(new GuildWarStateMsg_55_1 { state = 1, canJoin = false });
        Expect(() => told == false);
        Push(new GuildWarStateMsg_55_1 { state = 1, canJoin = true });
        Expect(() => told == true);

        Mode.Clear(); // as at signing in again
        Expect(() => !GuildBattleMode.IsOnGuildBattle && !GuildBattleMode.IsPreBattleStart);
    }

    public void A_fighting_group_shows_its_members_and_who_leads()
    {
        AsVeteran();
        PTeamMember own = new() { id = Me.Id, name = Hero.Name, job = Me.job }, other = new() { id = 7, name = "Odette", job = 2 };
        var group = new GuildFTeam(MainView.Instance.gameObject!);
        group.Update([own, other]);
        Reads("btn_q", "GuildFTeam_100");
        Reads("2/name", "GuildFTeam_300");
        See("btn_c");
        Station("group");
        group.Update([other, own]);
        Reads("btn_q", "GuildFTeam_200");
        Gone("btn_c");
    }

    private static void Opens(GuildBattleResultView view) => view.OpenView(new()
    {
        pos = 2, score = 140, reward = [Item(900013, 300), Item(100003, 3)], list = [new() { pos = 1, guildId = 4, guildName = "Kettle", hp = 21_000 }],
    });

    private void ToNextStage() => Advance(TimeSpan.FromSeconds(Hero.Clock.Until(WarRules.StageIn(Hero.World).Ends) + 1));

    private void Fell(uint kind) => Open(() =>
    {
        foreach (var foe in Hero.Place!.Beasts.FindAll(beast => beast.Kind == kind)) foe.Hurt(Hero, foe.Hp);
    });
}
