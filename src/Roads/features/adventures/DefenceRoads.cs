namespace Lanternvale.Roads;

[Excused("a new sign-in with GuardSelectView", Because = "the helpers are fetched with the window that leads there")]
public sealed class DefenceRoads : AdventuringRoad
{
    private const uint Lanes = 40002;

    private static GuardMode Mode => GuardMode.Instance;

    public void Helpers_are_chosen_and_the_hearth_is_held()
    {
        AsVeteran();
        Join("Guard the Hearth");
        Reads("all/time", "0/3");
        Click("item1/button");
        Hold("grid/item0/frame/item1");
        Reads("TrumpTipsView/name", Row<SysTrumpVo>(Mode.allTeammates[0].trumpList[0].trumpId).name);
        Station("treasure");
        Release();
        Closed<TrumpTipsView>();
        Station("picker");
        Drag("scrollView/grid/item3", 0, 250);
        Until(() => Mode.allTeammates.Count >= 12, 5);
        Click("item8/btn_fight");
        Click("item3/button");
        Click("item0/btn_fight");
        Click("item3/button");
        See("item0/summoning");
        Click("GuardSelectView/btn_close");
        var helper = Mode.selectTeammates[0]!;
        Reads("boss1/name", helper.name);
        Wait(1);
        Station("helpers");
        Click("btn_kaisi");
        Confirm("GuardMainView_200");
        Arrive(Lanes);
        Expect(() => AppMap.Instance.GetPlayer(helper.roleId) != null && Mode.baseTeammateAttrs.Count == 2);
        Reads("hpInfo", "20/20");
        Until(() => Mode.enemyNum == 6, 20);
        Until(() => Dungeon.Kills > 0, 30);
        Station("fight");
        for (var wave = Dungeon.WaveNumber; wave < 3; wave++) Beat(wave);
        Until(() => Mode.bBoss, 20);
        Reads("waveNum", "3/3");
        Beat(3);
        Until(IsOpen<CopyAwardView>, 20);
        Expect(() => !Mode.bGuarding);
        Open(AwardControl.Instance.AwardEnd);
        Arrive(Town);
        Reads("all/time", "1/3");
        Click("item1/button");
        Until(() => Mode.allTeammates.Exists(static mate => mate.flag == GuardMode.Summoned), 5);
        See("Defence.Spent");
    }

    public void Those_who_get_through_put_the_hearth_out()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG);
        Click("btn_kaisi");
        Confirm();
        Arrive(Lanes);
        if (BattleMode.Instance.IsHalfAutoSystem) Click("btn_daguai");
        Until(() => Mode.guardBoss?.CurHp == 14, 60);
        Reads("hpInfo", "14/20");
        Until(() => Mode.guardBoss!.CurHp == 5, 60);
        Until(() => Dungeon.Result == PracticeServer.Map.Outcome.Lost, 60);
        Wait(0.3f);
        Closed<CopyFailView>();
        Wait(0.7f);
        Station("out");
        Until(IsOpen<CopyFailView>, 10);
        Click("bottom/btn_ok");
        Arrive(Town);
        Opened<GuardMainView>();
    }

    public void Brooms_use_up_the_tries()
    {
        AsVeteran(stage: static hero => DefenceRules.Tries(hero).Use());
        Open(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG);
        Rises(() => InBag(100013), () => Click("btn_sweep"));
        PutRewardAway();
        Reads("sweep/info", "GuardMainView_400");
        Click("btn_sweep");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("diamonds instead"));
        PutRewardAway();
        Reads("all/time", "3/3");
        Click("btn_kaisi");
        Toast("GuardMode_100");
        NotSent("8_35");
    }

    public void Yesterdays_helpers_may_help_again()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG);
        Until(() => Mode.allTeammates.Count > 0, Soon);
        Open(() => Mode.allTeammates.ForEach(static mate => mate.flag = GuardMode.Summoned));
        Click("item1/button");
        See("Defence.Spent");
        Advance(TimeSpan.FromDays(1));
        See("item0/btn_fight");
    }

    public void The_broom_is_shown_before_it_works()
    {
        AsBeginner(level: 48);
        Open(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG);
        Click("btn_sweep");
        Toast("GuardMainView_600");
    }

    private static void Opens(GuardSelectView view)
    {
        Mode.ApplyTeammateInfo();
        view.OpenView(0);
    }
}
