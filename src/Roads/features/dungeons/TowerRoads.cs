using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

public sealed class TowerRoads : DungeonRoad
{
    private const uint Floors = 10000, Maps = 50000;

    private static ClimbTowerMode Mode => ClimbTowerMode.Instance;

    public void Floors_follow_each_other_and_the_ninth_has_a_box()
    {
        AsVeteran(stage: static hero => Stand(hero, 6));
        Click("container/btn_lilian");
        Click("Today");
        Click("btnUc", beside: "The Candle Stair");
        Reads("curLayer/label", "Landing 7");
        Reads("Main/txt", "6/9");
        Wait(1);
        Station("stair");
        Click("Grid/8");
        Reads("curLayer/label", "Landing 8");
        Gone("btn_start");
        Click("Grid/7");
        Click("btn_start");
        Arrive(Maps + 7);
        Reads("tier", "Landing 7");
        Until(() => Dungeon.WaveNumber == 1, 10);
        Station("fight");
        Rises(() => Me.FightPoint, BeatWave);
        Open(Mode.GetTowerInfo); // whoever asks now is told that the landing is passed
        See("On to the next in");
        Wait(2.5f);
        Station("next");
        Arrive(Maps + 8, seconds: 15);
        Beat();
        Confirm("On to the next in");
        Arrive(Maps + 9);
        Beat();
        See("On to the next in");
        Press(Key.Back);
        Arrive(Town);

        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Reads("curLayer/label", "Tin Flight, Landing 9");
        Reads("Main/txt", "9/9");
        Wait(1);
        Station("box");
        var prizes = (InBag(100002) + 5, Me.bindingDiamond + 20, InBag(100012) + 5);
        Click("Grid/10");
        Expect(() => (InBag(100002), Me.bindingDiamond, InBag(100012)), prizes);
        Reads("curLayer/label", "Brass Flight, Landing 1");
    }

    public void Nobody_is_led_on_from_what_he_reads()
    {
        AsVeteran();
        Enter(Maps + 3);
        Open<MailView>();
        BeatWave();
        Wait(10);
        Gone("On to the next in");
        Click("MailView/btn_close");
        See("On to the next in");
        Arrive(Maps + 4, seconds: 15);
        Beat();
        Open<MailView>();
        Wait(10);
        Enter(CandleYard); // unasked: nothing is lost by it
    }

    public void A_beginner_is_not_hurried_and_stops_at_a_floor_above_its_level()
    {
        AsBeginner(level: 15);
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Wait(1);
        Station("ground");
        Click("btn_start");
        Arrive(Maps + 1);
        Beat();
        See("ClimbTowerControl_301");
        Wait(7);
        Confirm("ClimbTowerControl_301");
        Arrive(Maps + 2);
        Beat();
        See("above your level");
        Expect(() => Mode.nextName, "Tin Flight, Landing 3");
        Arrive(Town, seconds: 15);
        Closed<ClimbTowerView>();
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Reads("checkpoint/lvl", "18");
        Gone("btn_start");
    }

    public void The_next_landing_is_named_after_the_one_just_passed()
    {
        AsVeteran(); // who has been higher before
        Enter(Maps + 3);
        Beat();
        Expect(() => Mode.nextName, "Tin Flight, Landing 4");
    }

    public void The_keeper_fights_on_when_his_helpers_have_fallen()
    {
        const uint keeper = 1503;
        AsVeteran();
        Enter(Maps + 3);
        Until(() => AppMap.Instance.GetLiveMonsterNum() == 5, 10);
        foreach (var helper in Dungeon.Beasts.FindAll(static beast => beast.Kind != keeper)) Dungeon.Fell(helper, Hero);
        Expect(() => AppMap.Instance.GetLiveMonsterNum(), 1);
        var health = Me.CurHp;
        Until(() => Me.CurHp < health, 30);
    }

    public void The_notice_names_the_landing_to_which_the_stair_leads()
    {
        AsVeteran(stage: static hero => hero.Record<TowerRules.Climb>().Last = Floors + 3); // who has been higher before
        Click("tips/towerTips");
        Confirm("Tin Flight, Landing 4");
        Reads("curLayer/label", "Tin Flight, Landing 4");
    }

    public void The_mayor_hears_of_a_landing()
    {
        const uint task = 220001;
        AsVeteran(stage: static hero =>
        {
            Stand(hero, 0);
            TaskRules.StartAt(hero, task);
        });
        Reads("Grid/17/tips", "(0/1)");
        Click("Grid/17/btn_renwu");
        Click("btn_start");
        Arrive(Maps + 1);
        Beat();
        Expect(() => TaskModel.Instance.GetTaskVoByType((TaskType)17) is { TaskId: task, IsReady: true });
    }

    public void The_mayor_hears_also_of_landings_climbed_before_he_asked()
    {
        AsVeteran(stage: static hero => TaskRules.StartAt(hero, 220001));
        Reads("Grid/17/tips", "Mayor Tansy Wick");
    }

    public void A_defeat_leads_back_to_the_window()
    {
        AsVeteran();
        Enter(Maps + 3);
        Advance(TimeSpan.FromSeconds(301));
        Arrive(Town, seconds: 15);
        Closed<CopyFailView>();
        Click("btn_start");
        Arrive(Maps + 3);
        Until(() => !Me.IsUnbeatable, 10);
        Me.CurHp = 0;
        Arrive(Town, seconds: 15);
        Expect(() => Me.CurHp > 0);
        Reads("curLayer/label", "Landing 3");
    }

    public void The_next_day_is_swept_up_to_the_best_floor()
    {
        AsVeteran(stage: static hero => Stand(hero, 4));
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Gone("btn_yjsd");
        Open(Mode.Mopup);
        Refused(TowerRules.NothingToSweep);
        Wait(1);
        Gone("ClimbTowerMainView_1000");

        Advance(TimeSpan.FromDays(1));
        Reads("curLayer/label", "Landing 1");
        Rises(() => Me.gold, () => Click("btn_yjsd"));
        Toast("Skill points +70");
        Toast("Spirit dust +32");
        Confirm("ClimbTowerMainView_1000");
        Reads("curLayer/label", "Landing 5");
        Gone("btn_yjsd");

        Click("btn_ljjl");
        Dead("btn_ok");
        Station("rewards");
        Click("Reward/btn_close");
        Click("btn_dhjl");
        Opened<MallShopView>();
        Expect(() => Mode.CurSpiritSoul, (uint)Hero.Count(Currency.SpiritDust));
    }

    public void The_pages_without_a_door_work_and_the_top_is_the_end()
    {
        AsVeteran(stage: static hero => Stand(hero, 11, boxes: 1));
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Reads("curLayer/label", "Brass Flight, Landing 3");
        Open(() => ClimbTowerMainView.Instance.OnBaoXiangClick(null));
        See("River Whetstone");
        Station("in-the-box");
        Open(() => Find("Panel").SetActive(false));
        Open(() => ClimbTowerInfoView.Instance.ShowItem(Find<ClimbTowerItem>("Grid/4")));
        Click("Info/btn_fight");
        NotSent("4_1");
        Station("info");
        Click("Info/btn_close");
        Gone("remain");
        Open(() => ClimbTowerMainView.Instance.RestartOnClick(null));
        Confirm("ClimbTowerMainView_400");
        Expect(() => Mode.ResetTimes, 1);
        Open(() => ClimbTowerMainView.Instance.RestartOnClick(null));
        Cancel("for 20 diamonds");
        Open(() => ClimbTowerInfoView.Instance.ShowItem(Find<ClimbTowerItem>("Grid/1")));
        Click("Info/btn_fight");
        Arrive(Maps + 1);

        Push(new DungeonTowerInfoMsg_8_20 { mapid = Floors + 27, maxid = Floors + 27, floor = 3 });
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Toast("ClimbTowerView_100");
        Closed<ClimbTowerView>();
    }

    public void The_last_box_comes_by_post_and_a_sweep_to_the_top_ends_on_the_last_flight()
    {
        AsVeteran(level: 300, stage: static hero => Stand(hero, 25, boxes: 2));
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Click("btn_start");
        Arrive(Maps + 26);
        Beat();
        Confirm("On to the next in");
        Arrive(Maps + 27);
        Beat();
        Toast("ClimbTowerView_100");
        Arrive(Town);
        Expect(Boxes, 1);

        Advance(TimeSpan.FromDays(1));
        Expect(() => Mode.LastMapId, 0u);
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Click("btn_yjsd");
        Confirm("ClimbTowerMainView_1000");
        Expect(Boxes, 4);
        Expect(() => Find<ClimbTowerItem>("Grid/9").IsRole && !Find<ClimbTowerItem>("Grid/10").CanOpenBox);
        Reads("Main/txt", "9/9");
        Station("top");
    }

    public void A_box_that_was_left_on_the_stair_comes_by_post_the_next_day()
    {
        AsVeteran(stage: static hero => Stand(hero, 9));
        Advance(TimeSpan.FromDays(1));
        Expect(() => Mode.LastMapId, 0u);
        Expect(Boxes, 1);
    }

    public void A_day_that_begins_on_a_landing_is_told_on_coming_out()
    {
        AsVeteran(stage: static hero => Stand(hero, 6));
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(Hero.Clock.Midnight + WorldClock.Day - 20)));
        Open(() => MapMode.Instance.changeScene(Maps + 7));
        Arrive(Maps + 7);
        Beat();
        See("On to the next in");
        Advance(TimeSpan.FromSeconds(20));
        Arrive(Maps + 8, seconds: 15);
        Expect(() => Hero.Record<TowerRules.Climb>().Last, Floors + 7);
        Open(() => CopyMode.Instance.ApplyQuitCopy());
        Arrive(Town);
        Expect(() => (Hero.Record<TowerRules.Climb>().Last, Hero.Record<TowerRules.Climb>().Best), (0u, Floors + 7));
        Open<ClimbTowerView>();
        Reads("curLayer/label", "Landing 1");
    }

    private int Boxes() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "The Candle Stair");

    private static void Stand(Hero hero, uint floor, int boxes = 0)
    {
        var climb = hero.Record<TowerRules.Climb>();
        climb.Last = Floors + floor;
        climb.Best = Floors + floor;
        climb.BoxesOpened = boxes;
    }

    private void Beat()
    {
        Until(() => Dungeon.WaveNumber == 1, 10);
        BeatWave();
    }

    private void Opens(ClimbTowerMainView _) => Open<ClimbTowerView>();

    private void Opens(ClimbTowerRewardView _)
    {
        Open<ClimbTowerView>();
        Click("btn_ljjl");
    }

    private void Opens(ClimbTowerInfoView _)
    {
        Open<ClimbTowerView>();
        ClimbTowerInfoView.Instance.ShowItem(Find<ClimbTowerItem>("Grid/3"));
    }
}
