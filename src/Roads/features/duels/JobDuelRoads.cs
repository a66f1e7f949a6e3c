using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Spared("JobDuelView/btn_start", "JobDueFinalsView/btn_start", "JobDuelResultView/btn_back", Because = "they leave the map")]
public sealed class JobDuelRoads : MatchRoad
{
    private static JobDuelMode Mode => JobDuelMode.Instance;

    /// <summary>What everybody has put on the chosen finalist.</summary>
    private int AllBets => int.Parse(Find<Label>("allDiam").Text);

    public void A_qualifier_is_won_and_afterwards_a_stand_in_is_hired()
    {
        AsVeteran();
        Click("btn_jobduel");
        Reads("myjf", "720");
        Expect(() => Mode.rankList.Exists(static entry => entry.roleId == Me.Id));
        Station("qualifying");
        Click("job/2");
        Gone("myjf");
        Click("section0");
        Gone("btn_start");
        Click("job/0");
        Click("section1");
        Click("btn_reward");
        Reads("rankItem0/label", "Top 1");
        Station("rewards");
        Click("JobDuelRankView/btn_close");

        Click("btn_start");
        Click("MatchingView/btn_cel");
        Closed<MatchingView>();
        Click("btn_start");
        See("matchOk/headEnemy/name", seconds: 10);
        Arrive(Contest.QualifierMap);
        Opened<JobDuelReadyView>();
        Station("ready");
        Face(Contest.QualifierMap);
        Closed<JobDuelReadyView>();
        Gone("container/btn_exit");
        BeatRobot();
        Reads("jifen", "+25");
        Station("won");
        GoHome();
        Expect(() => Mode.MyInfo!.score, 745u);
        Expect(() => Mode.rankList.Find(static entry => entry.roleId == Me.Id)?.score, 745u);
        Click("MatchingView/btn_cel"); // the next match is sought at once

        To(JobDuelState.rankingEnd);
        Open(UIGuideConst.UI_JOBDUEL);
        Click("btn_mopup");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("Pay 20 "));
        Reads("btn_mopup/label", "PVPDuelView_800");
        Click("btn_mopup");
        Rises(() => Hero.Count(Currency.Diamonds), () => Confirm("JobDuelView_100"));
        Hero.Set(Currency.Diamonds, 0);
        Click("btn_mopup");
        Confirm("Pay 20 ");
        Refused(No.Diamonds);
        Station("stand-in");

        To(JobDuelState.finalsing);
        Cancel("JobDuelMode_100");
        To(JobDuelState.finalsEnd);
        Toast("last eight");
        Gone("btn_jdFinals");
        To(JobDuelState.ranking);
        Click("btn_start");
        Opened<MatchingView>();
    }

    public void A_bet_is_placed_on_the_finalist_who_is_shown()
    {
        AsVeteran();
        To(JobDuelState.finalsShow);
        Click("btn_jdbet");
        Click("list/31");
        Dead("btn_bet");
        Open(() => JobDuelControl.Instance.Bet(1, 2, 3, 1, 1));
        Refused(JobDuelRules.BettingClosed);

        To(JobDuelState.finalsBet);
        Click("btnRight");
        Click("btnRight");
        Reads("diam", "50");
        Click("job/1");
        Expect(() => Mode.VsTable.ContainsKey(202));
        Until(() => AllBets > 0, 5);
        Click("btn_bet");
        Rises(() => AllBets, () => Falls(() => Hero.Count(Currency.Diamonds), () => Confirm(Mode.VsTable[202][0].name)));
        Reads("31/bet", "5");
        Station("bet");
        Click("job/0");
        Gone("31/bet");

        To(JobDuelState.finalsEnd);
        Expect(() => Text("list/1/name") != "");
        Expect(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "Contest of Callings"), 1);
        Station("decided");
    }

    public void The_call_to_the_finals_is_followed_and_two_bouts_win_the_match()
    {
        AsVeteran(stage: static hero => hero.Record<JobDuelRules.Entry>().HasFought = true);
        To(JobDuelState.finalsCallIn);
        Reads("btn_jdFinals/value", "In 00:");
        Click("btn_jdFinals");
        Dead("btn_start");
        Wait(1);
        Station("next");
        To(JobDuelState.finalsing);
        Confirm("JobDuelMode_100");
        Face(JobDuelControl.FinalsMap);
        Reads("dzfc&fyb_touxiang/score", "0:0");
        Open(() => Hero.Fall());
        Reads("dzfc&fyb_touxiang/score", "0:1");
        for (var bout = 1; bout <= 2; bout++)
        {
            Until(() => Contest.IsFought && Me.CurHp > 0, 10);
            if (bout == 2) Station("bout");
            Floor(Contest.Folk[0].Hero);
            Reads("dzfc&fyb_touxiang/score", $"{bout}:1");
        }
        Reads("desc", "semi-final");
        Station("through");
        GoHome();
        Until(() => Mode.MyVsData != null, 20);
    }

    public void Who_is_called_out_of_the_Muddle_keeps_his_points()
    {
        AsVeteran(stage: static hero => hero.Record<JobDuelRules.Entry>().HasFought = true);
        Click("btn_act_daluandou");
        Click("btn_startFight");
        Face(Contest.MeleeMap);
        Floor(Contest.Folk.First(static one => !one.Hero.IsFallen).Hero);
        var points = Hero.Record<MeleeRules.Day>().Record.score;
        To(JobDuelState.finalsing);
        Confirm("JobDuelMode_100");
        Confirm("BattleView_600");
        Face(JobDuelControl.FinalsMap);
        Expect(() => Hero.Record<MeleeRules.Day>().Record.score, points);
    }

    public void Who_leaves_a_fight_or_loses_the_link_in_one_reads_no_more_of_it()
    {
        AsVeteran(stage: static hero => hero.Record<JobDuelRules.Entry>().HasFought = true);
        Click("btn_jobduel");
        Click("btn_start");
        Arrive(Contest.QualifierMap, seconds: 15);
        Open(static () => CopyMode.Instance.ApplyQuitCopy());
        Arrive(Town);
        Gone("matchOk/headEnemy/name");

        To(JobDuelState.finalsing);
        Confirm("JobDuelMode_100");
        Face(JobDuelControl.FinalsMap);
        Open(() => Hero.Session!.Drop());
        Arrive(Town, seconds: 20);
        Gone("btn_jdFinals");
    }

    public void A_fight_that_outlasts_the_qualifying_brings_no_second_prize()
    {
        AsVeteran(stage: static hero => hero.Record<JobDuelRules.Entry>().IsOwedPrize = true);
        Click("btn_jobduel");
        Click("btn_start");
        Face(Contest.QualifierMap);
        To(JobDuelState.rankingEnd);
        Open(() => ((CallingBout)Contest).Report(isWon: true));
        GoHome();
        Expect(() => !Hero.Record<JobDuelRules.Entry>().IsOwedPrize);
    }

    public void A_stand_in_qualifies_and_the_champion_is_paid()
    {
        AsVeteran();
        To(JobDuelState.rankingEnd);
        Open(UIGuideConst.UI_JOBDUEL);
        Click("btn_mopup");
        Confirm("Pay 20 ");
        Reads("btn_mopup/label", "PVPDuelView_800");
        To(JobDuelState.ranking);
        Gone("btn_start");
        To(JobDuelState.rankingEnd);
        Reads("myjf", $"{720 + JobDuelRules.PointsForAMopUp}");
        Reads("btn_mopup/label", "PVPDuelView_700");
        Click("JobDuelView/btn_close");

        Hero.Record<JobDuelRules.Entry>().Reached = 1;
        To(JobDuelState.finalsing);
        Confirm("JobDuelMode_100");
        Face(JobDuelControl.FinalsMap);
        var letters = Hero.Record<Mailbox>().Letters.Count;
        for (var bout = 0; bout < 2; bout++)
        {
            Until(() => Contest.IsFought, 10);
            Floor(Contest.Folk[0].Hero);
        }
        Reads("desc", "JobDuelMode_200");
        Expect(() => Hero.Record<Mailbox>().Letters.Count, letters + 1);
    }

    private void To(JobDuelState phase)
    {
        while (JobDuelRules.PhaseIn(Hero.World) != phase) AdvanceTo(JobDuelRules.Phases.In(Hero.World).Ends);
        Expect(() => Mode.state, phase);
    }

    private static void Opens(JobDueFinalsView view)
    {
        Mode.OnMyVs(new() { state = JobDuelMode.Announced, countdown = 30, name = "Corin", job = 1, lvl = 127, fightPoint = 41200, serverId = 3 });
        view.OpenView();
    }

    private static void Opens(JobDuelResultView view) => view.OpenView(1, "You go on to the final!");
}
