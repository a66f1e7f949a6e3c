using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

[Spared("PVPLuanDouView/btn_startFight", Because = "it leaves the town")]
public sealed class MeleeRoads : MatchRoad
{
    private static PVPLuanDouMode Mode => PVPLuanDouMode.Instance;

    public void One_kills_falls_gets_up_and_is_counted_out()
    {
        AsVeteran();
        Click("btn_act_daluandou");
        Click("btn_startFight");
        Click("MatchingView/btn_cel");
        Sent("59_11");
        Click("btn_startFight");
        Face(Contest.MeleeMap);
        Reads("container/lab_roleNum", "6");
        Until(() => AppMap.Instance.playerList.Count == 6, 10);
        Floor(Contest.Folk.First(static one => !one.Hero.IsFallen).Hero);
        Toast("Points +20");
        Reads("KillAlert/lab_title", "Pardon Me!");
        Reads("container/lab_kill", "3");
        Expect(BearsTitleOfMelee);
        Wait(0.5f);
        Station("kill");
        Push(new PvpLdRecordUpdateMsg_59_6 { info = [new() { type = 6, val = 1 }] });
        Reads("container/lab_currCount", "Points: 1");
        Gone("Points +4294");
        Click("LuanDouInfoView/btnLeft");
        Expect(() => Find("LuanDouInfoView/container").Transform.LocalPosition.X, -381f);
        Click("LuanDouInfoView/btnLeft");

        Open(() => Hero.Fall());
        Toast("10% harder");
        See("4 s until you are back");
        Station("fallen");
        Until(() => Me.CurHp > 0 && !Hero.IsFallen, 8);
        Expect(() => TimesSent("3_20"), 1);
        Click("container/btn_exit");
        Confirm("BattleView_600");
        Arrive(Town);
        Expect(() => !BearsTitleOfMelee());
        Click("btn_startFight");
        Toast("PVPLuanDouControl_400");

        Advance(TimeSpan.FromSeconds(MeleeRules.RestSeconds));
        Click("btn_startFight");
        Face(Contest.MeleeMap);
        Contest.Folk.ForEach(static one => one.Foes = static () => []);
        AdvanceTo(MeleeRules.Hours.In(Hero.World).Closes);
        Reads("KillAlert/lab_title", "PVPLuanDouBattleView_700");
        See("You leave in 9");
        Station("over");
        Arrive(Town, seconds: 15);
        Dead("btn_startFight");
        Reads("lab_time", "PVPLuanDouView_200");
        Advance(TimeSpan.FromDays(1));
        Expect(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "The Great Muddle"), 1);
    }

    public void A_goal_pays_its_whole_bar_and_the_lists_open()
    {
        AsVeteran(stage: static hero => hero.Record<MeleeRules.Day>().Record.score = 260);
        Open(UIGuideConst.UI_GUIDE_DALUANDOU);
        Reads("bar_count2/lab_num", "260");
        Expect(() => Mode.rankList?.Count, 12);
        Station("lobby");
        Push(new PvpLdStateMsg_59_1 { state = 1, time = 3959 });
        Reads("lab_time", "65:5");
        Scroll("rankGrid/item1", 40);
        Expect(() => Mode.rankList?.Count > 12);
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("59_2"); // which would begin the list anew
        Rises(() => InBag(100013), () => Click("reward3/goods"));
        Expect(() => Mode.selfInfo!.rewardState is [120, 240]);
        See("reward4/taken");
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 10);

        Click("btn_log");
        See("and earned the name");
        See("floored you");
        Station("record");
        Click("PvpLdRecordView/btn_close");
        Click("btn_rankReward");
        See("rankItem4/select");
        Station("rewards");
        Advance(TimeSpan.FromDays(1));
        var posted = Hero.Record<Mailbox>().Letters.Where(static letter => letter.Title == "Your goals in the Muddle").SelectMany(static letter => letter.Goods);
        Expect(() => posted.Count(), 3); // for the first bar, which nobody has claimed
    }

    public void The_little_melee_ends_with_the_fifth_kill()
    {
        AsVeteran(stage: static hero => hero.Record<LittleMuddle.Practice>().IsDone = false);
        Click("btn_act_daluandou");
        Click("btn_startFight");
        Arrive(LittleMuddle.Id);
        Closed<MatchingView>();
        Reads("container/lab_roleNum", "6");
        var robots = LuanDouMiniMode.Instance.playerVoMap.Values.ToList();
        Expect(() => robots.Select(static robot => (int)robot.fightCamp).SequenceEqual(Enumerable.Range(16, 5)));
        Expect(() => robots.TrueForAll(static robot => robot.Hp >= Me.Hp * 0.099 && robot.Hp <= Me.Hp * 0.301));
        StrikeUntil(() => Mode.battleInfo!.kill > 0, 60);
        Opened<PVPLuanDouKillAlert>();
        Station("little");
        StrikeUntil(() => ((Instance)Hero.Place!).Result != null, 120);
        Until(() => IsOpen<CopyAwardView>(), 15);
        Expect(() => Mode.battleInfo == null && PlayerMgr.Instance.getOnePlayer() == null);
        Expect(() => Hero.Record<LittleMuddle.Practice>().IsDone);
    }

    private static bool BearsTitleOfMelee() => Me.titleList.Exists(static title => Row<SysTitleVo>(title).type == TitleConst.TYPE_LUANDOU);

    private static void Opens(PvpLdRecordView _) => PVPLuanDouControl.Instance.RequestTodayLog();

    private static void Opens(PVPLuanDouKillAlert view) => view.OpenView(20414);
}
