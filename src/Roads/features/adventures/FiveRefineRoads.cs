namespace Lanternvale.Roads;

public sealed class FiveRefineRoads : AdventuringRoad
{
    private const uint Grit = 93001, Water = 93003;

    public void A_trial_is_doubled_and_opens_the_next_and_one_is_swept()
    {
        AsVeteran(job: 1);
        Join("Five Trials");
        Reads("jingli", "100/100");
        Reads("Grid/item1/lab_name", "Water");
        Reads("Grid/item3/lab_desc", "Trial of Moss");
        Station("list");
        Click("Grid/item1/btn_enter1");
        Arrive(Water);
        Beat(1);
        Reads("wave/wave", "2/5");
        Reads("vigor/vigor", "87/100");
        Station("fight");
        for (var wave = 2; wave <= 5; wave++) Beat(wave);
        Reads("top/txt1", "25");
        Reads("top/txt2", "5/5");
        Station("result");
        var (stones, diamonds) = (InBag(100002), Hero.Count(Currency.Diamonds));
        Click("btn_duobei");
        Arrive(Town);
        Expect(() => (InBag(100002) - stones, diamonds - Hero.Count(Currency.Diamonds)), (10, 2L));
        Reads("Grid/item1/sldWave/wave", "FiveRefineItem_100");
        Dead("Grid/item1/btn_enter");
        See("Grid/item3/btn_enter1");

        Click("Grid/item0/btn_sd");
        Falls(() => Brooms.Held, () => Confirm("5 brooms"));
        Opened<DailyDoubleAward>();
        Reads("jingli", "50/100");
    }

    public void A_fall_pays_the_waves_so_far_and_the_poor_cannot_double()
    {
        AsVeteran(stage: static hero => hero.Set(Currency.Diamonds, 0));
        Open(UIGuideConst.UI_GUIDE_WUXINGSHILIAN);
        Click("Grid/item0/btn_enter");
        Arrive(Grit);
        for (var wave = 1; wave <= 3; wave++) Beat(wave);
        Until(() => !Me.IsUnbeatable, 10);
        Me.CurHp = 0;
        Until(IsOpen<FiveRefineRewardView>, 10);
        Reads("top/txt2", "3/5");
        Click("btn_duobei");
        Cancel("CopyAwardView_1600");
        NotSent("8_43");
        Rises(() => InBag(100001), () => Click("btn_danbei"));
        Arrive(Town);
        Expect(() => Me.CurHp > 0);
        Reads("Grid/item0/sldWave/wave", "3/5");
    }

    public void Who_leaves_after_two_waves_is_told_of_the_pay()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_WUXINGSHILIAN);
        Click("Grid/item0/btn_enter");
        Arrive(Grit);
        for (var wave = 1; wave <= 2; wave++) Beat(wave);
        Rises(() => InBag(100001), () => LeaveWithPay());
    }

    public void Who_enters_a_trial_before_choosing_gets_a_sweep_once()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_WUXINGSHILIAN);
        Click("Grid/item0/btn_sd");
        Confirm("5 brooms");
        Opened<DailyDoubleAward>();
        Rises(() => InBag(100001), () => Enter(Grit + 1));
    }

    public void Whom_a_duel_fetches_from_a_finished_trial_stays_there()
    {
        AsVeteran();
        Enter(Grit);
        Dungeon.Lose();
        Opened<FiveRefineRewardView>();
        EnterEmpty(Paddock);
        Closed<FiveRefineRewardView>();
        Stays(() => Me.mapId, () => Wait(3));
    }

    public void What_only_scripts_ask_for_works_too()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_WUXINGSHILIAN);
        Open(() => Find<FiveRefineItem>("Items/Grid/item0").InitMonster(FiveRefineMode.RefineMonsterIds[0]));
        Expect(() => Find<ModelStage>("item0/juesebg").Model != null);
        Click("Grid/item0/btn_enter");
        Arrive(Grit);
        Open(() => BattleView.Instance.AddNode(FivereFineBattleView.Instance, FivereFineBattleView.Place));
        Open(BattleView.Instance.OpenView);
        Reads("FiveRefine/container/energy", "90/100");
        Dungeon.Lose();
        Opened<FiveRefineRewardView>();
        See("FiveRefine.Nothing");
        Open(() => FiveRefineRewardView.Instance.ShowStars(2));
        See("winHead/stars/2");
        Gone("winHead/stars/3");
    }

    private static void Opens(FiveRefineView _) => UIGuideConst.openByUIGuideID2(UIGuideConst.UI_GUIDE_WUXINGSHILIAN);

    private static void Opens(FiveRefineRewardView view) => view.OpenView(new() { info = new() { wave = 3, waveSum = 5 }, goods = [Item(100001, 6), Gold(9000)] });
}
