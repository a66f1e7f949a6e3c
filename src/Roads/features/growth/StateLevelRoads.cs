namespace Lanternvale.Roads;

public sealed class StateLevelRoads : FightingRoad
{
    private static StateLevelModel Model => StateLevelModel.Instance;

    public void Goals_are_claimed_and_the_shadow_is_beaten()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_gongNeng");
        Click("btn_standing");
        Station("opened");
        Rises(() => Me.gold, () => Click("btn_get", beside: "50 monsters"));
        Dead("btn_get", beside: "any track");
        Expect(() => !Model.ShowTips);

        Click("btn_trial");
        Arrive(StateGoals.ShadowTrial);
        Expect(() => Model.DevilMeVo?.Controller != null);
        var shadow = Model.DevilMeVo!;
        Expect(() => shadow.Hp < Me.Hp && shadow.Hp > Me.Hp * 0.89 && shadow.fightCamp == 2);
        Station("shadow");
        Until(() => Me.CurHp < Me.Hp, 20);
        StrikeUntil(() => shadow.CurHp < shadow.Hp);
        shadow.CurHp = 1;
        StrikeUntil(IsOpen<StateLevelBattleView>);
        Model.devilMeHpChange(0);
        Wait(0.5f);
        Station("passed");
        Expect(() => TimesSent("43_4"), 1);

        Opened<StateLevelMenuView>(seconds: 30);
        Reads("standing", "Match");
        Reads("trial", "Thunder Ring");
    }

    public void The_thunder_trial_has_no_shadow()
    {
        AsVeteran(stage: static hero => hero.Record<StateLevelRules.Rank>().Level = 2);
        Open(UIGuideConst.UI_GUIDE_LEVEL_INFO);
        Click("btn_trial");
        Arrive(StateGoals.ThunderTrial);
        Expect(() => Model.DevilMeVo == null && AppMap.Instance.monsterList.Count > 0);
        ((Trial)Hero.Place!).Win();
        Opened<StateLevelBattleView>();
        Opened<StateLevelMenuView>(seconds: 30);
        Expect(() => Model is { stateLevelId: 3, needOpenUpView: true });
    }

    public void A_standing_that_rose_as_the_link_broke_is_known()
    {
        AsVeteran(stage: static hero => hero.Record<StateLevelRules.Rank>().Level = 2);
        Open(UIGuideConst.UI_GUIDE_LEVEL_INFO);
        Click("btn_trial");
        Arrive(StateGoals.ThunderTrial);
        LoseAnswer<LevelInfoMsg_43_1>(() => ((Trial)Hero.Place!).Win());
        Expect(() => Model.stateLevelId, 3u);
    }

    private static void Opens(StateLevelView _) => StateLevelMenuView.Instance.OpenViewStateLevel();
}
