using System.Numerics;
using com.game.module.Map;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

[Excused("is lost: TaskDrawView/", Because = "each opening lays out new cards")]
public sealed class TasksRoads : TaskRoad
{
    private const uint Mayor = 100001, Shoes = 100240, FirstLesson = 600001, LampMoth = 1001, Clerk = 100101, Moss = 100004, Tallow = 100202,
        WalkingCask = 1307;

    public void The_tracker_leads_to_a_talk_a_fight_and_on()
    {
        AsBeginner();
        Reads(Row(TaskType.Main, "tips"), "Mayor Tansy Wick");
        See("guide/Arrow");
        Expect(() => AppMap.Instance.GetNpcDisplay(Mayor)!.GoBase.Get<TaskNpcEffect>() is { EffectId: not 0 });
        Station("first steps");
        Click(Row(TaskType.Main));
        Hear("You came!");
        Station("the mayor");
        Rises(() => Me.Level, () => Click("btn_task"));
        Expect(() => Tasks.MainTaskId, 100002u);

        // From here on the hero finds its way, and a talk that is left alone goes on by itself.
        TaskModel.Instance.isAutoTask = true;
        Hear("So you are the somebody");
        Until(() => InBag(61103) == 1, 6);
        Reads(Row(TaskType.Main, "tips"), "Lamp Moth (0/4)");
        Until(() => Tasks.CurrentMainTaskVo is { Num: 2 }, 120);
        Station("moths");
        Hear("both your ears");
        Click("btn_close");
        Expect(() => Tasks.MainTaskId, 100004u);
    }

    public void Too_low_for_the_next_task_the_player_is_shown_how_to_grow()
    {
        AtTask(100037, level: 28);
        Reads(Row(TaskType.Main, "tips"), "Grow a little");
        Station("held up");
        Click(Row(TaskType.Main));
        Opened<NeedLevelUpPanel>();
        Reads("msg", "29");
        Station("advice");
        Until(() => !GuideScriptManager.IsReadyRunScript); // the first opening begins a guide, and tasks wait for that
        Click("btn_go", beside: "Miss Slate's Lessons");
        Hear("Today: the scarecrow");
        Station("offer");
        Click("btn_task");
        Reads(Row(TaskType.Exp, "tips/tips"), "(1/10)");

        Hero.SetLevel(29);
        Expect(() => Tasks.CurrentMainTaskVo is { IsOffered: false });
    }

    public void The_advice_on_growing_names_experience_and_after_the_story_what_else_there_is()
    {
        AtTask(TaskModel.EndOfTheLine, level: 45);
        Open(318);
        Reads("msg", "the most experience");
        Gone("How to Grow");
        Station("experience");
        Click("NeedLevelUpPanel/btn_close");
        Click(Row(TaskType.Main));
        Reads("msg", "plenty left");
        See("How to Grow");
        Station("after the story");
    }

    public void The_fly_shoe_lands_at_the_task_which_goes_on()
    {
        AtTask(100006, level: 5);
        TravelRules.Flights(Hero).Use(TravelRules.FlightsADay);
        Wait(1);
        Click(Row(TaskType.Main, "fly"));
        Cancel("Hurrying Shoes");
        NotSent("4_48");

        Hero.Give(Item(Shoes));
        Wait(2);
        Click(Row(TaskType.Main, "fly"));
        Arrive(Meadow, 10);
        Hear("I saw somebody run by");
        Opened<NpcDialogView>().CloseView();
        Wait(2);
        Stays(() => Hero.Count(Shoes), () => Click(Row(TaskType.Main, "fly"))); // he is there already
        Hear("I saw somebody run by");
    }

    public void The_free_flight_to_a_task_lands_there_and_it_goes_on_at_once()
    {
        AtTask(100042, level: 34, Meadow);
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Main, "fly"));
        Arrive(Mothwood, 10);
        Until(static () => AppMap.Hero is { IsWalking: true }, 2);
    }

    public void The_free_flight_to_a_weekly_favour_goes_on_with_it_and_not_with_the_main_task()
    {
        AtTask(300001, level: 34, stage: static hero =>
        {
            TaskRules.StartAt(hero, 100042);
            hero.Vip = 4;
        });
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Week, "fly"));
        Arrive(Meadow, 10);
        Hear("loaded and fed");
    }

    public void Whoever_flies_on_the_way_to_a_favour_goes_on_with_it() => FlyToFavour(from: Mothwood);

    public void Whoever_flies_on_the_way_from_a_further_map_goes_on_too() => FlyToFavour(from: Town);

    /// <param name="from">He walks from Mothwood, through town.</param>
    private void FlyToFavour(uint from)
    {
        AtTask(300001, level: 25, Mothwood, stage: static hero =>
        {
            TaskRules.StartAt(hero, 100027);
            hero.Give(Item(Shoes));
        });
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Week));
        Arrive(from, 60);
        Click("autoRoad/fly");
        Arrive(Meadow, 10);
        Hear("loaded and fed");
    }

    public void Whoever_flies_on_the_way_to_an_errand_beside_the_main_line_goes_on_with_it()
    {
        AtTask(200002, level: 12, Mothwood, stage: static hero => hero.Give(Item(Shoes)));
        Click(Row(TaskType.ZhiXian));
        Click("autoRoad/fly");
        Arrive(Town, 10);
        Hear("Still warm");
    }

    public void Whoever_looks_into_another_task_on_the_way_flies_for_the_first()
    {
        AtTask(300001, level: 25, Mothwood, stage: static hero =>
        {
            TaskRules.StartAt(hero, 210001); // leads to the skills
            TaskRules.StartAt(hero, 100027);
            hero.Give(Item(Shoes));
        });
        Click(Row(TaskType.Week));
        Arrive(Town, 60);
        Click(Row(TaskType.ZhiXian1));
        Click("btn_close");
        Click("autoRoad/fly");
        Arrive(Meadow, 10);
        Hear("loaded and fed");
    }

    public void Who_is_sent_to_a_boss_is_not_offered_the_flight_to_his_task_any_more()
    {
        AtTask(700001, level: 52);
        Click(Row(TaskType.Reward));
        OpenBosses("wordboss");
        Click("btn_button");
        Expect(() => Me.mapId == Town && AutoRoad.IsOnErrand && !IsShown("autoRoad/fly"));
    }

    public void Who_brings_somebody_along_is_not_offered_the_flight_to_the_task_before()
    {
        AtTask(200002, level: 34, Mothwood, static hero => TaskRules.StartAt(hero, 100046));
        Click(Row(TaskType.ZhiXian));
        See("autoRoad/fly");
        Click(Row(TaskType.Main));
        Arrive(Town, 60);
        Expect(() => AppMap.Hero is { IsWalking: true } && !IsShown("autoRoad/fly"));
    }

    public void Who_does_not_wait_for_his_free_flight_has_it_at_once_for_nothing()
    {
        AtTask(300001, level: 85, Mothwood, static hero => hero.Vip = 4);
        Click(Row(TaskType.Week));
        Stays(() => TravelRules.Flights(Hero).Left, () =>
        {
            Trip.Practice.IsStalled = true;
            Click("autoRoad/fly");
            Click("autoRoad/fly"); // he is still there
            Trip.Practice.IsStalled = false;
            Arrive(Meadow, 2);
        });
        Opened<NewTaskView>(1); // he lands beside him, and not where he took his last step
        Reads("anchor/desc", "loaded and fed");
    }

    public void Who_comes_out_of_a_dungeon_beside_a_gate_is_offered_the_flight_behind_it()
    {
        AtTask(300001, level: 25, Mothwood);
        var gate = AppMap.Instance.GetMapPointByMapid(Town)!;
        var place = new Vector3(gate.x, 0, gate.z);
        WalkTo(place + Vector3.Normalize(Here - place) * 2.6f, near: 0.3f);
        EnterDungeon();
        Open(static () => TaskUtil.ChooseTask(Held(TaskType.Week)));
        Confirm();
        Arrive(Mothwood);
        Arrive(Town, 10);
        See("autoRoad/fly");
    }

    public void Who_chooses_the_town_on_the_way_to_a_task_stays_there()
    {
        AtTask(100026, level: 34, Meadow);
        Click(Row(TaskType.Main));
        Until(static () => AutoRoad.rolePaths.Count > 0);
        Open<GodnessLightMainCityView>();
        Click("btn_go");
        Arrive(Town);
        Stays(static () => Here, () => Wait(2));
    }

    public void Who_chooses_the_town_on_the_way_to_somebody_there_still_speaks_to_him()
    {
        AtTask(200002, level: 34, Mothwood);
        Click(Row(TaskType.ZhiXian));
        Open<GodnessLightMainCityView>();
        Click("btn_go");
        Arrive(Town);
        Hear("Still warm");
    }

    public void Who_is_sent_on_before_he_has_come_to_the_chosen_town_goes_on()
    {
        AtTask(100026, level: 34, Meadow);
        Open(static () =>
        {
            MapMode.Instance.changeScene(Town);
            AutoRoad.moveTo(new RunPathVo(Mothwood));
        });
        Arrive(Town);
        Arrive(Mothwood, 60);
    }

    public void Who_is_sent_to_town_in_a_blow_and_flies_there_stays()
    {
        AtTask(100042, level: 85, Meadow);
        Click(Row(TaskType.Main));
        Until(static () => AppMap.Hero is { IsWalking: true });
        Open(() => Hero.SendTo(new PracticeServer.Map.Spot(Meadow, 23, 9))); // among its creatures
        Arrive(Meadow);
        Click("btn_daguai");
        Click("container/btn_map");
        Click("MapView.World");
        Until(static () => AppMap.Hero!.isCanMove());
        Until(static () => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State) && !AppMap.Hero!.isCanMove(), 30);
        Click("worldMap/9");
        Click("autoRoad/fly");
        Arrive(Town, 10);
        Stays(static () => Here, () => Wait(5));
    }

    public void The_shoe_beside_his_goal_takes_nobody_away_from_where_he_goes_next()
    {
        AtTask(100042, level: 34, Mothwood);
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Main));
        Opened<NpcDialogView>(30).CloseView();
        Click(Row(TaskType.Main, "fly"));
        Open(static () => AutoRoad.moveTo(new RunPathVo(Town)));
        Arrive(Town, 30);
        Wait(1);
        Expect(static () => Me.mapId, Town);
    }

    public void A_flight_that_is_due_takes_nobody_out_of_a_dungeon()
    {
        const uint Paddock = 23101;
        SetOutToFly();
        Open(() => Hero.SendTo(new PracticeServer.Map.Instance(Hero.World, Paddock) { Waves = [] }));
        Arrive(Paddock);
        AutoRoad.isRoading = true; // as while he fights by himself
        Wait(4);
        Expect(() => Me.mapId, Paddock);
    }

    public void A_flight_that_is_due_goes_on_behind_a_gate_and_waits_while_a_window_is_read()
    {
        AtTask(100042, level: 34, Meadow);
        var gate = AppMap.Instance.GetMapPointByMapid(Town)! is var point ? new Vector3(point.x, 0, point.z) : default;
        WalkTo(gate + Vector3.Normalize(Here - gate) * 5);
        Click(Row(TaskType.Main));
        Arrive(Town, 3);
        See("autoFly");
        Open<GoodsView>();
        Stays(() => Me.mapId, () => Wait(4));
        Click("BagView/btn_close");
        Arrive(Mothwood, 3);
    }

    public void A_flight_that_is_due_takes_nobody_away_from_another_errand()
    {
        SetOutToFly();
        Open(static () => AutoRoad.moveTo(AppMap.Instance.GetNpcDisplay(Mayor)));
        Wait(4);
        Expect(() => Me.mapId, Town);
        Click(Row(TaskType.Main));
        Arrive(Mothwood, 5);
    }

    public void A_deed_on_the_spot()
    {
        AtTask(100012, level: 9);
        Click(Row(TaskType.Main));
        Opened<TaskSpecialView>(30);
        Station("the hook");
        Click("Hang the lamp");
        Station("hung");
        Click(Row(TaskType.Main));
        Closed<TaskSpecialView>(); // he is at it
        Sent("6_26");
        Hear("four hundred and twelve");
    }

    public void Whoever_steps_aside_by_the_keys_before_a_deed_is_not_led_on_after_it()
    {
        AtTask(100012, level: 9);
        Tasks.isAutoTask = true;
        Opened<TaskSpecialView>(30);
        Hold(Key.S, 0.2f);
        Until(static () => Tasks.CurrentMainTaskVo is { IsReady: true }, 10);
        Stays(static () => Here, () => Wait(4));
        See("task/guide");
    }

    public void A_dungeon_that_was_left_waits_for_a_click()
    {
        const uint Patch = 20001;
        AtTask(100005, level: 5);
        Tasks.isAutoTask = true; // he goes in by himself
        Arrive(Patch, 60);
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 30);
        Hold(Key.D, 0.3f);
        Click("container/btn_exit");
        Confirm();
        Arrive(Town);
        Stays(() => Me.vigour, () => Wait(15));
        Expect(() => MapParser.Instance.MapId == Town && !BattleMode.Instance.IsHalfAutoSystem);
        Click(Row(TaskType.Main));
        Arrive(Patch);
    }

    public void Whoever_has_done_a_dungeon_and_goes_elsewhere_is_not_led_off_at_once()
    {
        AtTask(100005, level: 12, stage: static hero => hero.Record<TaskBook>().Find(100005)!.Done = 1);
        TaskControl.Instance.autoTaskId = 100005; // as its dungeon leaves it
        Tasks.isAutoTask = true;
        Open(static () => AutoRoad.moveTo(new RunPathVo(Mothwood)));
        Arrive(Mothwood, 30);
        Wait(1);
        Stays(static () => Here, () => Wait(2));
    }

    public void A_talk_that_was_left_waits_for_a_click()
    {
        AtTask(300002, level: 25);
        Tasks.isAutoTask = true;
        Hear("Stand and be challenged");
        Click("NewTaskView/btn_close");
        Closed<NewTaskView>();
        Stays(() => IsOpen<NewTaskView>(), () => Wait(15));
        Click(Row(TaskType.Week));
        Hear("Stand and be challenged");
    }

    public void A_task_that_is_done_leads_nobody_off_who_steers_by_the_keys()
    {
        AtTask(100003, level: 3, Meadow);
        Tasks.isAutoTask = true;
        Hold(Key.A, 0.3f);
        Slay(LampMoth, 4);
        Expect(() => Tasks.CurrentMainTaskVo is { IsReady: true });
        Stays(() => Here, () => Wait(12));
        See("task/guide");
    }

    public void Who_steers_by_the_keys_is_led_through_the_task_that_he_clicks_and_no_further()
    {
        AtTask(100004, level: 5, Meadow, stage: static hero => hero.Record<TaskBook>().Find(100004)!.Done = 4);
        Tasks.isAutoTask = true;
        Hold(Key.A, 0.3f);
        Click(Row(TaskType.Main));
        Opened<NewTaskView>(30);
        Closed<NewTaskView>(10); // the talk ends by itself, and the next task is a dungeon
        Expect(() => Tasks.MainTaskId, 100005u);
        Stays(() => (Me.mapId, Here), () => Wait(12));
        See("task/guide");
    }

    public void Whoever_is_used_to_the_keys_is_led_no_further_by_two_clicks_in_a_row()
    {
        ClickTwoTasks(steersFor: 20);
        Stays(() => (Me.mapId, Here), () => Wait(12));
        See("task/guide");
    }

    public void Whoever_has_only_tried_the_keys_is_led_on_after_two_clicks_in_a_row()
    {
        const uint Patch = 20001;
        ClickTwoTasks(steersFor: 0);
        Arrive(Patch, 60);
    }

    public void Whoever_has_only_tried_the_keys_is_led_on_also_the_next_time()
    {
        const uint Patch = 20001;
        ClickTwoTasks(steersFor: 0, comesBack: true);
        Arrive(Patch, 60);
    }

    public void The_next_lesson_waits_while_a_window_is_read_and_while_the_hero_is_sent_elsewhere()
    {
        const uint scarecrow = 1005, thicket = 11010;
        AtTask(FirstLesson, level: 52, Meadow);
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Exp));
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 60);
        OpenBosses("wordboss");
        Slay(scarecrow, 4);
        Expect(() => Held(TaskType.Exp)!.IsReady);
        Stays(() => (Me.mapId, IsOpen<DungeonBossView>()), () => Wait(8));
        Click("btn_button");
        Arrive(thicket, 90);
    }

    public void The_end_of_a_hunt_takes_back_no_walk_ordered_on_the_map() => IsSentAwayFromAHunt(() =>
    {
        Click("container/btn_map");
        Click($"subType/{Clerk}");
        Click("MapView/btnClose");
        return AppMap.Instance.GetNpcDisplay(Clerk)!.Place;
    });

    public void The_end_of_a_hunt_takes_back_no_walk_ordered_by_a_tap() => IsSentAwayFromAHunt(() =>
    {
        var goal = Here + new Vector3(2, 0, 2);
        Tap(goal);
        return goal;
    });

    public void Who_leaves_a_dungeon_for_a_hunt_hunts()
    {
        AtTask(100003, level: 5, Meadow);
        EnterDungeon();
        Open(static () => TaskUtil.ChooseTask(Tasks.CurrentMainTaskVo));
        Confirm();
        Arrive(Meadow);
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 30);
    }

    public void A_task_chosen_in_a_dungeon_is_flown_to_from_outside()
    {
        AsVeteran(map: Town, level: 52);
        EnterDungeon();
        TaskControl.Instance.autoTaskId = Held(TaskType.ZhiXian)!.TaskId; // it has moved here last
        Open(static () => TaskUtil.ChooseTask(Held(TaskType.Reward)));
        Confirm();
        Arrive(Mothwood, seconds: 12);
    }

    public void Whoever_leaves_a_dungeon_to_shop_for_a_task_is_asked_first()
    {
        AtTask(200004, level: 20);
        EnterDungeon();
        Open(static () => TaskUtil.ChooseTask(Held(TaskType.ZhiXian)));
        Confirm();
        Opened<ShopView>(30);
    }

    public void A_patron_who_flies_behind_a_gate_still_speaks_to_whom_he_was_sent()
    {
        AtTask(200002, level: 90, Meadow, static hero => hero.Vip = 6);
        Open(static () => TaskUtil.ChooseTask(Held(TaskType.ZhiXian)));
        Opened<NpcDialogView>(30);
    }

    public void A_task_chosen_beside_a_boss_leads_nobody_off_after_a_later_dungeon()
    {
        const uint parlour = 46001;
        AsVeteran(map: Town, level: 60);
        Open(() => Hero.SendTo(Server.World.Places[parlour]));
        Arrive(parlour);
        Open(static () => TaskUtil.ChooseTask(Held(TaskType.Reward)));
        Confirm();
        Arrive(Town);
        Wait(1);
        EnterDungeon();
        Open(() => Hero.SendTo(new PracticeServer.Map.Spot(Town)));
        Arrive(Town);
        Stays(static () => Here, () => Wait(2));
    }

    public void Who_looks_into_another_task_in_a_dungeon_goes_on_outside_with_what_has_moved_there()
    {
        AtTask(210003, level: 60, stage: static hero => TaskRules.StartAt(hero, 700001));
        EnterDungeon();
        TaskControl.Instance.autoTaskId = 700001;
        Open(static () => TaskUtil.ChooseTask(Held(TaskType.ZhiXian1)));
        Opened<AlchemyView>().CloseView();
        Open(() => Hero.SendTo(new PracticeServer.Map.Spot(Town)));
        Arrive(Town);
        Until(static () => AppMap.Hero is { IsWalking: true }, 3);
    }

    public void What_has_moved_in_a_dungeon_also_goes_on_after_the_next_one()
    {
        AtTask(210003, level: 90, stage: static hero => TaskRules.StartAt(hero, 700001));
        EnterDungeon();
        TaskControl.Instance.autoTaskId = 700001;
        Open(() => Hero.SendTo(new PracticeServer.Map.Spot(Town)));
        Arrive(Town);
        Wait(1);
        Opened<CopyView>(); // he would go on after reading, and enters the next from here
        EnterDungeon();
        Open(() => Hero.SendTo(new PracticeServer.Map.Spot(Town)));
        Arrive(Town);
        Opened<CopyView>().CloseView();
        Until(static () => AppMap.Hero is { IsWalking: true }, 3);
    }

    public void Whoever_looks_into_the_bag_on_the_way_from_a_dungeon_to_his_task_gets_there()
    {
        AtTask(700001, level: 30);
        EnterDungeon();
        Open(static () => TaskUtil.ChooseTask(Held(TaskType.Reward)));
        Confirm();
        Arrive(Town);
        Wait(1);
        Open<GoodsView>();
        Arrive(Mothwood, 60);
    }

    public void A_hunt_for_a_task_is_still_for_its_prey_after_a_tap()
    {
        AtTask(100003, level: 5, Meadow);
        Click(Row(TaskType.Main));
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 30);
        Tap(Here + new Vector3(2, 0, 2));
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 30);
        Expect(static () => AppMap.HeroAi!.taskMonster?.monsterId, LampMoth);
    }

    public void Who_strikes_by_the_keys_is_led_on_in_town_while_parcels_fall()
    {
        AtTask(100042, level: 60, Meadow);
        Press(Key.J);
        Expect(static () => BattleMode.Instance.FightsByHand);
        AdvanceToOpening(SkyDropRules.Drop.Hours);
        Hero.SendTo(new PracticeServer.Map.Spot(Town));
        Arrive(Town);
        Opened<BattleView>();
        Tasks.isAutoTask = true;
        Until(static () => AppMap.Hero is { IsWalking: true }, 10);
    }

    public void Who_strikes_on_the_way_somewhere_goes_on_with_his_task()
    {
        AtTask(100003, level: 3, Meadow);
        var gate = AppMap.Instance.GetMapPointByMapid(Town)!;
        var goal = (Here + new Vector3(gate.x, 0, gate.z)) / 2 * TileConstant.TILE_SIZE3D;
        Open(() => AutoRoad.moveTo(new RunPathVo(Meadow, (int)goal.X, (int)goal.Z, "", "", 0, false)));
        Expect(static () => AppMap.Hero is { IsWalking: true });
        Press(Key.J);
        Expect(static () => AppMap.Hero is { IsWalking: false });
        Tasks.isAutoTask = true;
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 30);
    }

    public void A_walk_across_maps_ends_in_a_lair_also_for_who_strikes_by_the_keys()
    {
        const uint thicket = 11010;
        AtTask(100042, level: 34, Meadow);
        Press(Key.J);
        Expect(static () => BattleMode.Instance.FightsByHand);
        Open(static () => AutoRoad.MoveToNpc(Mayor, isTask: false));
        Expect(static () => AutoRoad.rolePaths is not []);
        Open(() => Hero.SendTo(Server.World.Places[thicket]));
        Arrive(thicket);
        Expect(static () => AutoRoad.rolePaths is []);
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void A_task_that_waits_for_the_end_of_a_blow_gives_way_to_a_later_order() =>
        IsSentAwayInABlow(before: static () => TaskUtil.DoTask(Tasks.CurrentMainTaskVo));

    public void A_task_that_goes_on_by_itself_in_a_blow_gives_way_to_an_earlier_order() =>
        IsSentAwayInABlow(after: static () => TaskUtil.GoOn(Tasks.CurrentMainTaskVo));

    public void A_task_that_goes_on_by_itself_after_a_blow_leaves_alone_who_steers_meanwhile()
    {
        AtTask(100008, level: 5, Meadow);
        Press(Key.J);
        Open(static () => TaskUtil.GoOn(Tasks.CurrentMainTaskVo));
        Hold(Key.A, 0.05f);
        Stays(static () => Here, () => Wait(4));
        See("task/guide");
    }

    public void Where_the_player_has_sent_him_he_stays_for_a_while_after_a_window_too()
    {
        AtTask(100042, level: 34, Mothwood);
        Open(static () => AutoRoad.moveTo(new RunPathVo(Meadow, 30, 9, "", "", 0, false)));
        Arrive(Meadow, 60);
        Until(static () => !AutoRoad.IsOnErrand, 60);
        Tasks.isAutoTask = true;
        Open<GoodsView>();
        Wait(25); // and does not sit down for it
        Click("BagView/btn_close");
        Stays(static () => Here, () => Wait(4));
        Until(static () => AppMap.Hero is { IsWalking: true }, 3);
    }

    public void Whoever_has_sat_down_behind_a_window_gets_up_when_it_closes_and_goes_on()
    {
        AtTask(100042, level: 34, Meadow);
        Tasks.isAutoTask = true;
        Open<GoodsView>();
        Until(static () => Me.isOnlineHook(), 40);
        Click("BagView/btn_close");
        Until(static () => AppMap.Hero is { IsWalking: true }, 10);
    }

    public void Whoever_has_sat_down_behind_the_map_and_walked_by_it_rests_again_at_the_first_press()
    {
        AtTask(100042, level: 34, Meadow);
        Click("container/btn_map");
        Until(static () => Me.isOnlineHook(), 40);
        Click($"subType/{Moss}");
        Opened<NpcDialogView>(60).CloseView();
        if (IsOpen<MapView>()) Click("MapView/btnClose");
        Click("btn_onLineHook");
        Until(static () => Me.isOnlineHook(), 3);
        Stays(static () => Me.isOnlineHook(), () => Wait(2));
    }

    public void Whoever_walks_by_the_keys_is_shown_the_way_also_after_stop()
    {
        AtTask(100042, level: 34, Meadow);
        Tasks.isAutoTask = true;
        Hold(Key.A, 0.3f);
        Click("btn_daguai");
        Click("btn_daguai");
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
        See("task/guide", seconds: 12);
        Stays(static () => Here, () => Wait(8));
    }

    public void Whoever_walks_by_the_keys_and_stops_a_hunt_that_he_has_clicked_is_left_alone()
    {
        AtTask(300004, level: 28, Mothwood, stage: static hero => TaskRules.StartAt(hero, 100037)); // which waits for a level
        Tasks.isAutoTask = true;
        Tasks.curTaskType = TaskType.Week; // as after an earlier favour
        Hold(Key.A, 0.3f);
        Click(Row(TaskType.Week));
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 60);
        Click("btn_daguai");
        Until(static () => AppMap.Hero!.isCanMove());
        Stays(static () => (Here, BattleMode.Instance.IsHalfAutoSystem), () => Wait(12));
    }

    public void A_gate_waits_until_the_player_has_read_and_written()
    {
        AtTask(100006, level: 5);
        Click(Row(TaskType.Main));
        Expect(() => AutoRoad.isRoading);
        Open(() => ChatView.Instance.OpenView());
        Type("inp_msg", "Has anybody seen");
        Until(() => !AutoRoad.isRoading, 90);
        Wait(2);
        Expect(() => MapParser.Instance.MapId, Town);
        Click("ChatView/btn_close");
        Arrive(Meadow);
        Open(() => ChatView.Instance.OpenView());
        Expect(() => Find<TextInput>("inp_msg").Text, "Has anybody seen");
    }

    public void A_gate_waits_for_who_looks_into_the_bag_only_when_the_hero_goes_by_himself()
    {
        AtTask(100006, level: 5);
        Open(static () => TaskUtil.GoOn(Tasks.CurrentMainTaskVo));
        Expect(() => AutoRoad.isRoading);
        Open<GoodsView>();
        Until(() => !AutoRoad.isRoading, 90);
        Stays(() => MapParser.Instance.MapId, () => Wait(2));
        Click("BagView/btn_close");
        Arrive(Meadow);

        Hero.SendTo(Server.World.Places[Town]);
        Arrive(Town);
        Click(Row(TaskType.Main));
        Expect(() => AutoRoad.isRoading);
        Open<GoodsView>();
        Arrive(Meadow, 90);
    }

    public void A_gate_and_a_talk_wait_also_while_one_window_leads_to_the_next()
    {
        AtTask(300002, level: 25);
        Open(static () => TaskUtil.GoOn(Held(TaskType.Week)));
        ReadOn(() => IsOpen<NewTaskView>());
        Opened<NewTaskView>();
        Click("NewTaskView/btn_close");
        Open(static () => TaskUtil.CrossMapMove(new("n.10001.100101"), Meadow, null));
        ReadOn(() => Me.mapId != Town);
        Arrive(Meadow);

        void ReadOn(Func<bool> isDisturbed)
        {
            Expect(() => AutoRoad.isRoading);
            Open<GoodsView>();
            Until(() => !AutoRoad.isRoading, 90);
            Open(static () =>
            {
                GoodsView.Instance.CloseView();
                ViewManager.doLoadingView(MailView.Instance, true);
            });
            Stays(isDisturbed, () => Wait(2));
            Open(static () =>
            {
                ViewManager.doLoadingView(MailView.Instance, false);
                MailView.Instance.OpenView();
            });
            Stays(isDisturbed, () => Wait(2));
            Click("MailView/btn_close");
        }
    }

    public void Somebody_is_escorted()
    {
        AtTask(100018, level: 13);
        Click(Row(TaskType.Main));
        Expect(() => AppMap.Instance.GetMonster($"{TaskUtil.EscortId}") != null);
        Wait(2);
        Station("Quill follows");
        Hear("You have brought Quill");
        Expect(() => AppMap.Instance.GetMonster($"{TaskUtil.EscortId}") is { } quill && Vector3.Distance(quill.Place, Here) < 3);
    }

    public void A_disguise_lasts_until_the_task_is_handed_in()
    {
        AtTask(100022, level: 16);
        Click(Row(TaskType.Main));
        Hear("Madam Mayor");
        Expect(() => Me.ChangedBody);
        Gone("rewardtitle");
        Station("disguised");
        Click("btn_task");
        Hear("a very good hat");
        Click("btn_task");
        Expect(() => !Me.ChangedBody);
    }

    public void A_disguise_that_cannot_roll_lets_the_hero_walk_on()
    {
        AtTask(100043, level: 34, Mothwood);
        Click(Row(TaskType.Main));
        Until(static () => Me.ChangedBody, 60);
        Wait(0.5f);
        Press(Key.Space);
        var from = Here;
        Hold(Key.D, 1);
        Expect(() => Vector3.Distance(from, Here) > 1);
    }

    public void A_ward_walks_along_until_it_is_delivered()
    {
        AtTask(100032, level: 22, Meadow);
        Expect(() => Tasks.m_CurrConvoyTaskVo?.Name, "Little Brook");
        Click(Row(TaskType.Main));
        Wait(3);
        Station("the brook");
        Hear("Hello, little one");
        Click("btn_task");
        Hear("It licked my boat");
        Click("btn_task");
        Expect(() => Tasks.m_CurrConvoyTaskVo == null);
    }

    public void Three_talks_and_then_a_race_against_the_clock()
    {
        AtTask(200002, level: 12);
        foreach (var who in new[] { "Mayor Tansy Wick", "Captain Orla Flint", "Bram Thimble", "Nettie Crumb" })
        {
            Reads(Row(TaskType.ZhiXian, "tips"), who);
            Click(Row(TaskType.ZhiXian));
            Opened<NewTaskView>(60);
            Reads("speaker", who);
            Click("btn_task");
        }
        Closed<CommonNewItemsAlertView>();
        Reads(Row(TaskType.ZhiXian, "tips/tips"), "00:09:5");
        Station("timed");
        Falls(() => Held(TaskType.ZhiXian)!.RemainTime, () => Wait(2));

        Advance(TimeSpan.FromMinutes(10));
        Expect(() => Held(TaskType.ZhiXian) is { IsOffered: true });
        Reads(Row(TaskType.ZhiXian, "tips/tips"), "TaskNavigator_1400");
    }

    public void The_lesson_in_skills_can_be_done_when_it_is_given()
    {
        AtTask(210001, level: 6);
        Click(Row(TaskType.ZhiXian1));
        Opened<SkillNewView>();
        Click("Lamplighter Sweep");
        Click("btn_upgrade");
        Expect(() => Held(TaskType.ZhiXian1)!.Statu, TaskStatu.StatuFinished);
    }

    public void Whoever_has_improved_a_skill_before_the_lesson_has_done_it()
    {
        AsBeginner(level: 8);
        Open<SkillNewView>();
        Click("Lamplighter Sweep");
        Click("btn_upgrade");
        Click("SkillView/btn_close");
        Click(Row(TaskType.ZhiXian1));
        Hear("raise another");
        Click("btn_task");
        Reads(Row(TaskType.ZhiXian1, "tips"), "Report to");
    }

    public void A_beginner_who_is_sent_shopping_can_pay_with_what_he_was_given()
    {
        AtTask(210002, level: 8, stage: static hero => hero.Set(Currency.BoundDiamonds, 20));
        Click(Row(TaskType.ZhiXian1));
        Falls(() => Me.bindingDiamond, () => Click("buyMall/btn_buy"));
        Expect(() => Held(TaskType.ZhiXian1)!.Statu, TaskStatu.StatuFinished);
    }

    public void A_task_leads_to_the_workshop_and_counts_what_is_strengthened()
    {
        AtTask(210003, level: 12);
        Reads(Row(TaskType.ZhiXian1, "tips"), "(0/1)");
        Click(Row(TaskType.ZhiXian1));
        Opened<AlchemyView>();
        Hero.Pay(Gold(1));
        Hero.Record<PlaceRules.Places>().All[0].stren = 2;
        Expect(() => Held(TaskType.ZhiXian1)!.Statu, TaskStatu.StatuFinished);
    }

    public void A_dungeon_that_a_task_wants_once_more_is_the_one_that_opens()
    {
        AtTask(210004, level: 11);
        Click(Row(TaskType.ZhiXian1));
        Click("btn_fight");
        Arrive(20001);
        ((Instance)Hero.Place!).Win();
        Until(static () => Held(TaskType.ZhiXian1)!.Statu == TaskStatu.StatuFinished, 10);
    }

    public void A_task_leads_to_the_list_of_dungeons()
    {
        AtTask(210006, level: 20);
        Reads(Row(TaskType.ZhiXian1, "tips"), "Once more. Clear The Millpond");
        Click(Row(TaskType.ZhiXian1));
        Opened<CopyView>();
    }

    public void The_elite_dungeon_that_a_task_asks_for_is_open()
    {
        const uint cellars = 20011, eliteCellars = 21011;
        AtTask(210007, level: 20, stage: static hero => hero.Record<Grades>().ByMap[cellars] = 1);
        Reads(Row(TaskType.ZhiXian1, "tips"), "Elite: Clear The Quiet Cellars");
        Click(Row(TaskType.ZhiXian1));
        Opened<CopyView>();
        Wait(1);
        Station("elite list");
        Click("The Quiet Cellars");
        Click("btn_fight");
        Arrive(eliteCellars);
    }

    public void The_shopping_for_the_mayor_takes_no_real_diamonds()
    {
        AtTask(220004, level: 30, stage: static hero => hero.Set(Currency.BoundDiamonds, 20));
        Click(Row(TaskType.ZhiXian4));
        Station("offers");
        Falls(() => Me.bindingDiamond, () => Click("buyMall/btn_buy"));
        Expect(() => Held(TaskType.ZhiXian4)!.Statu, TaskStatu.StatuFinished);
    }

    public void Any_lucky_draw_pays_for_the_lamp_oil()
    {
        AtTask(220005, level: 30);
        Click(Row(TaskType.ZhiXian4));
        Click("function/2");
        Click("btn_one"); // the first of a day is free
        Expect(() => Held(TaskType.ZhiXian4)!.Statu, TaskStatu.StatuFinished);
    }

    public void Each_task_names_once_whom_to_speak_to_and_whom_to_report_to()
    {
        AsBeginner();
        foreach (var row in BaseDataMgr.instance.GetDataListByType<SysTask>().Where(static row => row.type != (int)TaskType.Main))
            foreach (var task in (TaskVo[])[TaskVoFactory.CreateTaskVoUnAccepted(row.unikey), TaskVoFactory.CreateTaskVo(row.unikey, TaskVoFactory.Ready)])
            {
                if (TaskUtil.TraceOf(task) is not { Kind: TaskAction.Npc } talk || task is { SubType: TaskSubType.cj, IsReady: true }) continue;
                var text = TaskUtil.GetTaskDescribe(task);
                if (text.Split(TaskUtil.NpcName(talk.Target)).Length != 2) Fail($"{row.name}: {text}");
            }
    }

    public void What_a_task_asks_to_have_is_counted_as_it_comes_and_goes()
    {
        const uint Soup = 100128;
        AtTask(200004, level: 12);
        Reads(Row(TaskType.ZhiXian, "tips"), "Feast in a Jar (0/2)");
        Hero.Give(Item(Soup, 3));
        Reads(Row(TaskType.ZhiXian, "tips"), "Nettie Crumb");
        Hero.Pay(Item(Soup, 2));
        Reads(Row(TaskType.ZhiXian, "tips"), "(1/2)");
        Hero.Give(Item(Soup));
        Reads(Row(TaskType.ZhiXian, "tips"), "Nettie Crumb");
        Click(Row(TaskType.ZhiXian));
        Hear("my own soup");
        Click("btn_task");
        Expect(() => InBag(Soup), 0);
    }

    public void The_week_has_a_ward_to_fetch()
    {
        AtTask(300001, level: 25, Meadow);
        Expect(() => Tasks.m_CurrConvoyTaskVo == null);
        Click(Row(TaskType.Week));
        Hear("loaded and fed");
        Click("btn_task");
        Expect(() => Tasks.m_CurrConvoyTaskVo?.Name, "The Turnip Post");
        Hear("three weeks behind");
        Click("btn_task");
        Reads(Row(TaskType.Week, "tips"), "Sir Snuff");
    }

    public void Whoever_is_led_somewhere_by_a_task_speaks_of_that_one()
    {
        AtTask(300001, level: 25, Meadow, stage: static hero => TaskRules.StartAt(hero, 100026));
        Click(Row(TaskType.Week));
        Hear("loaded and fed");
        Click("btn_task");
        Hear("three weeks behind");
    }

    public void A_monster_is_caught()
    {
        AtTask(300003, level: 25, Meadow);
        Click(Row(TaskType.Week));
        Until(() => Held(TaskType.Week)!.IsReady);
    }

    public void The_tower_and_the_day_have_rows_of_their_own()
    {
        AsVeteran();
        ExperienceMode.Instance.Infos[TaskModel.SnacksId] = new() { id = TaskModel.SnacksId, count = 4 };
        Open(() => ExperienceMode.Instance.DataUpdate(ExperienceMode.UPDATE_LIVENESS));
        Reads("task/tower/slider", "2/9");
        Station("tower");
        Reads("xiaolingshidazuozhan/tips", "(4/10)");
        See("Grid/136");
        Gone("Grid/137");
        Reads("meiribiwan/tips", "TaskNavigator_1200");
    }

    public void Whoever_takes_a_task_back_is_marked_at_once_and_also_for_who_comes_from_afar()
    {
        AtTask(100044, level: 30, Mothwood);
        Slay(WalkingCask, 4);
        Expect(IsMarked);
        foreach (var map in new[] { Town, Mothwood })
        {
            Open(() => Hero.SendTo(Server.World.Places[map]));
            Arrive(map);
        }
        Expect(IsMarked);

        static bool IsMarked() => AppMap.Instance.GetNpcDisplay(Tallow)?.GoBase.Get<TaskNpcEffect>() is { EffectId: not 0 };
    }

    public void The_quest_log_lists_gives_up_and_leads()
    {
        AsVeteran(level: 25);
        Station("tracker");
        Click("btnTask");
        Opened<TaskView>();
        Click("Buns for Three");
        Gone("btn_giveup");
        Click("TaskUtil_3200");
        Reads("txt1", "Rain Moth (0/5)");
        Station("under way");
        Click("btn_giveup");
        Confirm("TaskView_1200");
        Gone("left/7");

        Click("cantake");
        Click("TaskUtil_3100");
        Reads("txt1", "Miss Slate");
        Station("on offer");
        Click("Crossroads Watch");
        Reads("txt1", "Milk");
        Click("TaskUtil_3200");
        Click("btn_go");
        Closed<TaskView>();
        Hear("Wings, two");
    }

    public void The_open_quest_log_counts_along()
    {
        AtTask(100044, level: 30, Mothwood);
        Open<TaskView>();
        Reads("right/txt1", "(0/4)");
        Slay(WalkingCask, 1);
        Reads("right/txt1", "(1/4)");
    }

    public void Brooms_finish_a_loop_and_the_cards_are_drawn()
    {
        AtTask(FirstLesson, level: 20, stage: hero => hero.Give(Item(Brooms.Item, 3)));
        Click(Row(TaskType.Exp, "quickly_finish"));
        Station("question");
        Falls(() => InBag(Brooms.Item), () => Click("TaskNavigator_1900"));
        Station("reward");
        Reads(Row(TaskType.Exp, "tips/tips"), "(2/10)");
        Closed<CommonNewItemsAlertView>();

        Open(UIGuideConst.UI_TASKVIEW_TAKEN);
        Click("left/6");
        Click("btn_QuickFinish");
        Stays(() => InBag(Brooms.Item), () => Confirm("35 diamonds")); // nine rounds, and two brooms
        Refused(No.Diamonds);
        Hero.Give(Diamonds(35));
        Open(UIGuideConst.UI_TASKVIEW_TAKEN);
        Click("left/6");
        Click("btn_QuickFinish");
        Confirm();

        Opened<TaskDrawView>();
        Closed<CommonNewItemsAlertView>();
        See("btn_turnover");
        Station("cards");
        Click("btn_turnover");
        Wait(1.2f);
        Gone("TaskDrawView/btn_close");
        Hero.Goods.BagCells = (byte)Hero.Goods[GoodsConst.REPOS_BAG].Count; // what finds no room comes by mail
        Click("cards/3/Beimian");
        Sent("6_21");
        Expect(() => Hero.Record<TaskBook>().CardsOpen, 1);
        Reads("cards/3/itemName", GoodsNames.Plain(Hero.Record<TaskBook>().Cards[0].id));
        Reads("cards/1/price/txt", "20");
        Wait(0.5f);
        Station("one open");
        Click("cards/1/Beimian");
        Toast("TaskDrawView_100");

        Hero.Give(Diamonds(20));
        Expect(() => Me.diamond == 20);
        Click("cards/1/Beimian");
        Falls(() => Me.diamond, () => Confirm("20"));
        Reads("cards/2/price/txt", "50");
        Click("TaskDrawView/btn_close");
        Expect(() => Held(TaskType.Exp) == null);
    }

    public void Cards_to_draw_wait_for_a_player_at_the_auction()
    {
        AsVeteran();
        Open<AuctionView>();
        Push(new TaskDrawRewardMsg_6_20 { type = 2, list = [Rewards.One(100001, 3), Rewards.One(100002, 5), Rewards.One(100003, 2)] });
        Open(TaskControl.Instance.FinishTaskAfter);
        Wait(2);
        Opened<AuctionView>();
        Closed<TaskDrawView>();
        Click("AuctionView/btn_close");
        Opened<TaskDrawView>();
    }

    public void A_challenger_waits_on_the_meadow()
    {
        AtTask(300002, level: 25);
        Click(Row(TaskType.Week));
        Hear("Stand and be challenged");
        Station("Sir Snuff");
        Click("Take the challenge");
        Arrive(ChallengeRules.Field);
        ((PracticeServer.Map.Instance)Hero.Place!).Win();
        Expect(() => Held(TaskType.Week)!.Statu, TaskStatu.StatuFinished);
    }

    public void Each_favour_of_the_week_is_done_by_a_click_on_it()
    {
        AtTask(300001, level: 40, Mothwood);
        Tasks.isAutoTask = true;
        foreach (var favour in TaskBook.TasksOf(TaskType.Week))
        {
            Until(() => Held(TaskType.Week) is { IsOffered: false } held && held.TaskId == favour.unikey, 20, $"{favour.name} is begun");
            Click(Row(TaskType.Week));
            if (favour.subType == (int)TaskSubType.tznpc)
            {
                Hear("Stand and be challenged");
                Click("Take the challenge");
                Opened<CopyAwardView>(60);
                See("Only the glory");
                Station("won");
            }
            Until(() => Held(TaskType.Week)?.TaskId != favour.unikey, 120, $"{favour.name} is done");
        }
    }

    public void What_a_task_wants_caught_always_waits_where_it_leads()
    {
        AsBeginner();
        foreach (var task in BaseDataMgr.instance.GetDataListByType<SysTask>().Where(static task => task.subType == (int)TaskSubType.tmon))
            for (var times = 0; times < 20; times++)
            {
                var goal = new TaskTrace(task.trace_uncom);
                var beasts = Hero.World.Places.Fresh(goal.Map).Beasts;
                Expect(() => beasts.Exists(beast => beast.Kind == goal.Target && beast.Tile == goal.Tile));
            }
    }

    public void The_matchmaker_has_a_gift()
    {
        AtTask(100055, level: 35, stage: hero => hero.Record<TaskBook>().Find(100055)!.Done = 1);
        Click(Row(TaskType.Main));
        Hear("look over there");
        Click("btn_task");
        Opened<TaskLoveView>();
        Wait(0.6f);
        Station("gift");
        Rises(() => InBag(100044), () => Click("btn_get"));
        Closed<TaskLoveView>();
        Expect(() => Tasks.rewardsId.Count, 0);
    }

    public void A_gift_that_is_refused_is_still_owed()
    {
        AsVeteran(stage: static hero => hero.Record<TaskBook>().Gifts.Add(TaskModel.MatchmakersGift));
        Push(new TaskFunctionTrailerRewardMsg_6_31 { code = No.Room.Code, id = TaskModel.MatchmakersGift });
        Refused(No.Room);
        Expect(() => Tasks.rewardsId.Contains(TaskModel.MatchmakersGift));

        Click("container/btn_lilian");
        Opened<ExperienceView>().CloseView();
        Opened<TaskLoveView>();
        Wait(0.6f);
        Rises(() => InBag(100044), () => Click("btn_get"));
        Expect(() => Tasks.rewardsId.Count, 0);
    }

    private static void Opens(NewTaskView view) => view.OpenView(BaseDataMgr.instance.GetNpcVoById(Mayor));

    private static void Opens(TaskSpecialView view) => view.OpenView(BaseDataMgr.instance.GetDataById<SysSpecialTaskVo>(100012)!);

    private void Opens(TaskDrawView _)
    {
        Hero.Record<TaskBook>().Cards = [Item(100001, 3), Item(100002, 5), Item(100003, 2)];
        Open(TaskControl.Instance.TestDrawAward);
        Find<Button>("btn_turnover").OnClick(); // other panels may lie over it
        Wait(1.5f);
    }

    private void EnterDungeon()
    {
        const uint patch = 20001;
        Open(() => Hero.SendTo(new Instance(Hero.World, patch) { Waves = [] }));
        Arrive(patch);
    }

    private void IsSentAwayInABlow(Action? before = null, Action? after = null)
    {
        const uint otherWay = 100004;
        AtTask(100008, level: 5, Meadow);
        Press(Key.J);
        if (before != null) Open(before);
        Open(static () => AutoRoad.MoveToNpc(otherWay, isTask: false));
        if (after != null) Open(after);
        Until(static () => Vector3.Distance(Here, AppMap.Instance.GetNpcDisplay(otherWay)!.Place) < 2, 10);
    }

    /// <summary>His task is done while he is on his way: he gets there.</summary>
    private void IsSentAwayFromAHunt(Func<Vector3> order)
    {
        AtTask(100003, level: 5, Meadow);
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Main));
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 30);
        var goal = order();
        Until(static () => AppMap.Hero is { IsWalking: true });
        Slay(LampMoth, 4);
        Expect(static () => Tasks.CurrentMainTaskVo is { IsReady: true });
        Until(static () => AppMap.Hero is { IsWalking: false }, 20);
        Expect(() => Vector3.Distance(Here, goal) < 2);
    }

    private void Slay(uint kind, int count)
    {
        for (var i = 0; i < count; i++) Open(() => Hero.Did(new Slain(Hero.Place!.Spawn(kind, new(Hero.X, Hero.Y + 3)))));
    }

    /// <summary>Steers by the keys on and off, and then only clicks until the next task is a dungeon.</summary>
    private void ClickTwoTasks(float steersFor, bool comesBack = false)
    {
        AtTask(100003, level: 5, Meadow);
        Slay(LampMoth, 4);
        Hold(Key.A, 0.3f);
        Wait(steersFor);
        Hold(Key.D, 0.3f);
        if (comesBack) SignInAgain();
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Main));
        Until(() => Tasks.MainTaskId == 100004, 30);
        Click(Row(TaskType.Main));
        Until(() => Tasks.MainTaskId == 100005, 120);
    }

    /// <summary>To another map, which the hero would reach by air in three seconds.</summary>
    private void SetOutToFly()
    {
        AtTask(100042, level: 34);
        Click(Row(TaskType.Main));
        See("autoFly");
    }
}
