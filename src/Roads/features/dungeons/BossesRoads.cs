using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

public sealed class BossesRoads : Road
{
    private const uint
        Town = 10000,
        Meadow = 10001,
        Thicket = 11010,
        LampCourt = 11001,
        Fen = 11021,
        Brickworks = 11028,
        Hollow = 46011,
        Parlour = 46001,
        BanquetHall = 46003,
        Baths = 46021;
    private const uint
        Thorn = 1601,
        Empress = 1602,
        Baron = 1603,
        Warden = 1604,
        Cinderjaw = 1605,
        Cap = 1609,
        Bloat = 1613,
        Ticket = 100298;

    public void An_evil_boss_is_felled_and_its_row_counts_down()
    {
        AsVeteran(level: 44);
        OpenBosses();
        Reads("lab_num", "5");
        Reads("lab_boss", "Cinderjaw");
        Station("evil");
        Click("upperlayer");
        Reads("lab_boss", "Judge Hoot");
        Click("thislayer");
        Click("btn_button");
        Arrive(Hollow);
        Fight(Cinderjaw);
        See("is not at home until", seconds: 10);
        Click("btn_exit");
        Confirm("BattleView.AllDone");
        Arrive(Town);
        OpenBosses("btn_button");
        Arrive(Hollow);
        See("is not at home until");

        OpenBosses();
        Reads("lab_num", "4");
        var before = Text("item0/lab_time");
        Expect(() => Text("item0/lab_time") != before && before != Word("RandEvelView_200"));
        Station("counting");
        Click("btn_button");
        Toast("RandEvelView_500");
        NotSent("4_1");

        BossMode.Instance.m_RandEvelInfo!.times = 9;
        Open(() => BossMode.Instance.DataUpdate(BossMode.UPDATE_RAND_EVEL_INFO));
        Reads("lab_num", ": 0");
        Open(RandEvelView.Instance.LoadMode);
        Gone("portrait");
        Station("model");

        Hero.SetLevel(45);
        Open(RandEvelView.Instance.DisposeMode);
        Click("DungeonBossView/btn_close");
        OpenBosses();
        Reads("lab_boss", "Judge Hoot");
        Station("second layer");
    }

    public void Who_rises_into_the_upper_layer_sees_it_as_his_own()
    {
        AsVeteran(level: 40);
        Open(static () => DungeonBossView.Instance.OpenView(0));
        Click("upperlayer");
        Hero.SetLevel(75);
        Gone("upperlayer");
        See("lab_title");
    }

    public void The_ranking_comes_also_after_a_lost_link()
    {
        AsVeteran();
        LoseAnswer<WorldBossTopRankMsg_22_3>(static () => DungeonBossView.Instance.OpenView(UIGuideConst.UI_GUIDE_WORLDBOSS));
        See("topList/myNum");
    }

    public void A_followed_field_boss_is_walked_to_logged_and_announced_when_it_is_back()
    {
        AsVeteran();
        OpenBosses("wordboss");
        Reads("lab_num", "10:30");
        Click("ckb_danxuan_gou");
        Confirm("WildBossMode_600");
        See("ckb_danxuan_gou/checkmark");
        Station("field");
        Click("btn_button");
        Arrive(Thicket, seconds: 90);
        See("WildBossBattleView_500");
        Until(() => WildBossMode.Instance.bossTargetName == Me.Name, 20);
        Reads("WildBoss/lab_rewardRate", Hero.Name);
        Fight(Thorn);

        OpenBosses("wordboss");
        Reads("item0/lab_time", "Back at 10:30");
        Click("btn_log");
        Reads("kill0/desc", Hero.Name);
        Expect(() => Count("desc"), 5);
        Station("log");
        Click("kill0/desc");
        Expect(() => IsOpen<GoodsTipsView>() || IsOpen<EquiptTipsView>());
        Open(() => ViewManager.CloseAllView(false));

        OpenBosses("wordboss");
        Advance(TimeSpan.FromSeconds(Hero.Clock.Midnight + 10.5 * 3600 - Hero.Clock.Now));
        Reads("item0/lab_time", "WildBossNewView_200");
        Open(() => ViewManager.CloseAllView(false));
        Reads("WildBossReborn/txt", "Grandmother Thorn");
        MeetBoss(Thorn);
        Click("btn_exit");
        Confirm();
        Arrive(Town);
        Expect(() => !IsOpen<BattleView>());
    }

    public void A_boss_whom_somebody_else_fells_is_away_in_the_open_list_too()
    {
        AsVeteran();
        OpenBosses("wordboss");
        Reads("item0/lab_time", "WildBossNewView_200");
        Open(() =>
        {
            var (lair, other) = (Hero.World.Places[Thicket], Cast["Odette"]);
            other.SendTo(lair);
            lair.Fell(lair.Spawn(Thorn, Lairs.Middle(Thicket)), other);
        });
        Reads("item0/lab_time", "Back at 10:30");
    }

    public void The_farthest_field_boss_is_reached_through_the_lairs_of_the_others()
    {
        AsVeteran(map: LampCourt);
        MeetBoss(Empress);
        Open(() => Hero.SendTo(Hero.Place!));
        OpenBosses("wordboss", "The Old Brickworks", "btn_button");
        Until(() => WildBossMode.Instance.infoList is [{ maxNum: LairRules.Room }]);
        Arrive(11021);
        Wait(3);
        Station("fen");
        Arrive(Brickworks);
        Fight(Warden);
    }

    public void Who_walks_to_a_boss_does_not_stop_at_the_gate()
    {
        AsVeteran(map: LampCourt);
        Press(Key.J);
        Expect(static () => BattleMode.Instance.FightsByHand);
        OpenBosses("wordboss", "Mudwallow Fen", "btn_button");
        Arrive(Fen, seconds: 60);
        var baron = MeetBoss(Baron);
        Until(() => Vector3.Distance(Here, baron.Place) < 5, 20);
        Station("baron");

        Open(() => Hero.SendTo(new Spot(Meadow)));
        Arrive(Meadow);
        OpenBosses("wordboss", "The Thicket", "btn_button");
        Arrive(Thicket, seconds: 60);
        var thorn = MeetBoss(Thorn);
        Until(() => Vector3.Distance(Here, thorn.Place) < 5, 20);
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void Who_presses_auto_on_the_way_to_a_boss_hunts_where_he_is()
    {
        AsVeteran(map: Meadow);
        OpenBosses("wordboss", "The Lamp Court", "btn_button");
        Until(static () => AppMap.HeroAi is JianShiAiController ai && ai.FindNearestEnemyInMapRange() != null
            && AppMap.HeroAi.FindNearestEnemyInMapRange() == null, 30); // there are some, but nobody is close
        Click("btn_daguai");
        Until(static () => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 30);
        Stays(static () => Me.mapId, () => Wait(10));
        Expect(static () => AutoRoad.rolePaths is []);
    }

    public void Who_presses_auto_where_nobody_is_left_to_fight_goes_on_to_the_boss()
    {
        AsVeteran(map: LampCourt);
        MeetBoss(Empress);
        FellBoss(Empress);
        OpenBosses("wordboss", "Mudwallow Fen", "btn_button");
        Wait(1);
        Click("btn_daguai");
        Arrive(Fen, seconds: 60);
    }

    public void Who_is_sent_to_a_boss_fights_it_and_leaves_when_it_has_fallen()
    {
        AsBeginner(map: Meadow, level: 75);
        OpenBosses("wordboss", "The Lamp Court", "btn_button");
        Arrive(LampCourt, seconds: 60);
        TaskModel.Instance.isAutoTask = true;
        Until(() => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 10);
        FellBoss(Empress);
        Until(static () => !BattleMode.Instance.IsHalfAutoSystem, 12);
        Arrive(Town, seconds: 60); // to his task
    }

    public void Who_was_sent_to_a_boss_is_done_when_it_has_fallen_and_may_wait_for_it()
    {
        AsVeteran(map: Meadow);
        OpenBosses("wordboss", "The Lamp Court", "btn_button");
        Arrive(LampCourt, seconds: 60);
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10);
        FellBoss(Empress);
        Until(static () => !BattleMode.Instance.IsHalfAutoSystem, 12);
        Click("btn_daguai");
        Stays(static () => BattleMode.Instance.IsHalfAutoSystem, () => Wait(12));
    }

    public void Who_waits_where_no_task_leads_him_on_fights_the_boss_when_it_is_back()
    {
        AsBeginner(map: Meadow, level: 75);
        OpenBosses("wordboss", "The Thicket", "btn_button");
        Arrive(Thicket, seconds: 60);
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10);
        MeetBoss(Thorn);
        FellBoss(Thorn);
        Wait(12);
        Advance(TimeSpan.FromMinutes(30));
        MeetBoss(Thorn);
        Until(static () => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 20);
    }

    public void Who_flies_to_a_boss_fights_it()
    {
        AsBeginner(map: Meadow, level: 33);
        TaskModel.Instance.isAutoTask = true;
        OpenBosses("wordboss", "The Lamp Court");
        Click("fly", beside: "The Lamp Court");
        Arrive(LampCourt, seconds: 10);
        Until(static () => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 10);
        Stays(static () => Me.mapId, () => Wait(10));
    }

    public void Who_takes_the_shoe_to_a_boss_whose_gate_he_stands_at_walks_up_to_it()
    {
        AsVeteran(map: LampCourt);
        OpenBosses("wordboss", "The Lamp Court");
        Click("fly", beside: "The Lamp Court");
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10);
    }

    public void Who_comes_to_a_lair_for_no_boss_begins_no_fight()
    {
        AsVeteran(map: Meadow);
        Open(static () => AutoRoad.moveTo(new RunPathVo(LampCourt)));
        Arrive(LampCourt, seconds: 60);
        MeetBoss(Empress);
        Stays(static () => BattleMode.Instance.IsHalfAutoSystem, () => Wait(8));
        Tap(Here + new Vector3(2, 0, 0));
        Stays(static () => BattleMode.Instance.IsHalfAutoSystem, () => Wait(8));
    }

    public void Who_falls_before_a_boss_goes_back_to_it_only_from_where_he_fell()
    {
        AsBeginner(map: Meadow, level: 33, stage: static hero => hero.Set(Currency.Diamonds, 5000));
        OpenBosses("wordboss", "The Lamp Court", "btn_button");
        Arrive(LampCourt, seconds: 60);
        Until(() => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 10);
        Hero.Fall();
        Opened<ReviveView>(15);
        Click("btn_queding");
        Confirm();
        Closed<ReviveView>();
        Until(() => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 10);

        Hero.Fall();
        Opened<ReviveView>(15);
        Click("btn_safe");
        Closed<ReviveView>(31);
        Wait(8);
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void Who_falls_on_the_way_to_a_boss_is_done_with_it_where_he_is_safe()
    {
        AsBeginner(map: Meadow, level: 33);
        OpenBosses("wordboss", "The Lamp Court", "btn_button");
        Arrive(LampCourt, seconds: 60);
        Until(static () => AppMap.Hero!.IsWalking);
        Hero.Fall();
        Opened<ReviveView>(15);
        Click("btn_safe");
        Closed<ReviveView>();
        Open(static () => AppMap.Hero!.StopWalk(true)); // as many a window does
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void Who_is_sent_to_a_boss_that_is_away_waits_for_it()
    {
        AsVeteran(map: LampCourt);
        MeetBoss(Empress);
        FellBoss(Empress);
        Open(() => Hero.SendTo(new Spot(Meadow)));
        Arrive(Meadow);
        OpenBosses("wordboss", "The Lamp Court", "btn_button");
        Arrive(LampCourt, seconds: 60);
        Wait(12);
        Advance(TimeSpan.FromMinutes(30));
        MeetBoss(Empress);
        Until(() => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 20);
    }

    public void Who_hunts_in_a_lair_waits_for_its_boss()
    {
        AsBeginner(map: LampCourt, level: 75);
        TaskModel.Instance.isAutoTask = true;
        MeetBoss(Empress);
        Click("btn_daguai");
        FellBoss(Empress);
        Stays(static () => (Me.mapId, BattleMode.Instance.IsHalfAutoSystem), () => Wait(20));
    }

    public void Whoever_is_called_to_a_boss_ends_his_blow_or_roll_and_goes()
    {
        AsVeteran(map: Meadow);
        foreach (var (key, map) in new[] { (Key.J, Thicket), (Key.Space, Meadow) })
        {
            Press(key);
            Expect(static () => AppMap.Hero?.isCanMove() == false);
            Open(() => BossWays.Walk(map));
            Arrive(map, seconds: 60);
        }
    }

    public void A_full_lair_offers_another_try()
    {
        AsVeteran();
        var crowd = Cast.Near(Hero, LairRules.Room).ToList();
        Open(() => crowd.ForEach(other => other.SendTo(new Spot(LampCourt))));
        OpenBosses("wordboss");
        Click("item1/fly");
        See("WildBossRetryView_300");
        Station("full");
        Push(new MapSwitchMsg_4_1 { code = 5801, mapid = LampCourt });
        Refused(5801);
        Open(crowd[0].SendBack);
        Click("btn_queding");
        Arrive(LampCourt);
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10); // he has flown there for the boss
        MeetBoss(Empress);
        Wait(2);
        Station("court");
    }

    public void Who_has_walked_to_a_full_lair_and_tries_again_walks_up_to_its_boss()
    {
        AsVeteran(map: Meadow);
        var crowd = Cast.Near(Hero, LairRules.Room).ToList();
        Open(() => crowd.ForEach(other => other.SendTo(new Spot(LampCourt))));
        Open(static () => BossWays.Walk(LampCourt));
        See("WildBossRetryView_300", seconds: 60);
        Open(crowd[0].SendBack);
        Click("btn_queding");
        Arrive(LampCourt);
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10);
    }

    public void Dots_warn_of_a_return_until_the_player_has_looked()
    {
        AsBeginner(level: 20);
        Expect(() => !WildBossMode.Instance.ShowTips);
        Advance(TimeSpan.FromMinutes(27.5));
        See("btn_dungeonBoss/hhhd", seconds: 70);
        OpenBosses();
        See("wordboss/tips");
        Click("wordboss");
        Gone("wordboss/tips");
        Click("item3/fly");
        Toast("WildBossNewView_500");

        foreach (var locked in (string[])["left/my", "left/crossServer", "WorldBoss", "randboss"]) Click(locked);
        Opened<WildBossNewView>();
        Expect(() => Find<Toggle>("wordboss").Value && Find<Toggle>("left/server").Value);
        Click("DungeonBossView/btn_close");
        Gone("btn_dungeonBoss/hhhd");
    }

    public void A_vip_pays_tickets_for_a_boss_of_its_own()
    {
        AsVeteran(stage: static hero => hero.Set(Ticket, 1));
        OpenBosses("left/my");
        Reads("lab_num", "3/3");
        Station("vip");
        Me.vip = 3;
        Click("btn_button");
        Toast("HellBossView_200");
        Me.vip = 4;
        Click("The Ice Box");
        Click("btn_button");
        Cancel("Pay 30 diamonds for 1");
        Click("Duchess Bloat");
        Click("btn_button");
        Falls(() => Hero.Count(Ticket), () => Confirm("You have 1"));
        Arrive(Baths);
        Expect(() => HellBossMode.Instance.remainTimes == 2);
        Fight(Bloat);
        Wait(3);
        Opened<CommonNewItemsAlertView>();
        Station("won");
        Closed<CommonNewItemsAlertView>();
        Wait(0.5f); // until then the key is meant for what has closed by itself
        Press(Key.Back);
        Cancel("BattleView.AllDone");
        Expect(() => MapMode.expire <= 15);
        Arrive(Town);

        Open(UIGuideConst.UI_HELL_BOSS);
        Opened<HellBossView>();
        Click("left/server");
        Opened<RandEvelView>();
    }

    public void The_house_admits_by_vip_level_and_one_short_for_a_fee()
    {
        AsVeteran(stage: static hero => hero.Vip = 4);
        OpenBosses("bossHome");
        Reads("btn_button", "VIP 4");
        Gone("btn_paygo");
        Click("btn_button");
        Arrive(Parlour);
        Fight(Cap);

        Open(UIGuideConst.UI_BOSSHOME);
        Reads("item0/lab_time", "Back at 11:00");
        Expect(() => !IsShown("bottom/ScrolView/grid/3"));
        Click("bottom/ScrolView/grid/2");
        Click("btn_button");
        Toast("BossHomeView_100");
        Station("second floor");
        Click("btn_paygo");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("BossHomeView_200"));
        Arrive(BanquetHall);
        OpenBosses("bossHome");
        Reads("lab_boss", "Sir Crackling");
    }

    public void The_world_boss_is_cheered_fought_and_ranked()
    {
        AsVeteran();
        OpenBosses("WorldBoss");
        Reads("leftTime", "3");
        Click("btn_guwu");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm($"{WorldBossRules.CheerPrice}"));
        See("fNum");
        Station("world");
        Click("btn_start");
        Arrive(MapTypeConst.WORLD_BOSS);
        MeetBoss(MapTypeConst.WORLD_BOSS_MONSTER_ID);
        Reads("my/rank", "BossTipsView_600");
        Open(() => BossHere(MapTypeConst.WORLD_BOSS_MONSTER_ID).Hurt(Hero, 5_000_000));
        Reads("list/1/name", Hero.Name);
        Station("fight");

        Open(() => Hero.Hurt(Hero.Health));
        See("5" + Word("BossTipsView_700"), seconds: 10);
        Until(() => Me.CurHp > 0, 7);
        Gone("MainView/revive");

        Rises(() => Hero.Count(BossMode.RewardItem), () => FellBoss(MapTypeConst.WORLD_BOSS_MONSTER_ID));
        Reads("over", "BossTipsView_800");
        Station("over");
        Reads("RemainTime/Value", "2");
        Station("result");
        Click("WorldBossRewardView/mask");
        Arrive(Town);
        OpenBosses("WorldBoss");
        Reads("myNum", "1");
        Click("rank1/btn_name");
        Opened<OtherInfoView>();
    }

    public void A_watch_shows_only_its_own_result_and_may_be_given_up()
    {
        AsVeteran();
        Push(new WorldBossRewardMsg_22_5 { myTotalDamge = 111 });
        OpenBosses("WorldBoss", "btn_start");
        Arrive(MapTypeConst.WORLD_BOSS);
        Push(new WorldBossEndTypeMsg_22_6 { type = BossMode.TimeUp });
        Wait(4);
        Closed<BossRewardView>();
        Push(new WorldBossRewardMsg_22_5 { myTotalDamge = 222 });
        Reads("Damage/Value", "222");
        Open(BossRewardView.Instance.CloseView);

        Click("btn_exit");
        See("BossTipsView_200");
        Press(Key.Enter);
        Opened<BossRewardView>();
        Click("WorldBossRewardView/mask");
        Arrive(Town);
    }

    public void Who_lies_fallen_at_the_end_gets_up_in_town_and_is_paid_by_post()
    {
        AsVeteran();
        Watch();
        Open(() => BossHere(MapTypeConst.WORLD_BOSS_MONSTER_ID).Hurt(Hero, 5_000_000));
        FellBoss(MapTypeConst.WORLD_BOSS_MONSTER_ID);
        See("over");
        Open(() => Hero.Hurt(Hero.Health));
        Opened<BossRewardView>();
        Wait(6);
        Expect(() => Me.CurHp == 0 && !IsShown("MainView/revive"));
        Click("WorldBossRewardView/mask");
        Sent("3_20");
        Arrive(Town);
        Expect(() => Me.CurHp > 0);

        Advance(TimeSpan.FromMinutes(31));
        Expect(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "The Long Night"), 1);
    }

    public void A_script_takes_the_living_out_of_a_watch_and_raises_the_fallen()
    {
        AsVeteran();
        Watch();
        Open(BossControl.Instance.QuitBossScene);
        Sent("8_4");
        Arrive(Town);
        Watch();
        Open(() => Hero.Hurt(Hero.Health));
        See("MainView/revive", seconds: 10);
        Open(BossControl.Instance.QuitBossScene);
        Until(() => Me.CurHp > 0, 2);
        Expect(() => Me.mapId, MapTypeConst.WORLD_BOSS);
    }

    public void A_script_shows_the_tip_of_wing_gear_that_it_has_put_among_the_drops()
    {
        const uint DownLining = 41001;
        AsVeteran(stage: static hero => hero.Give(Item(DownLining)));
        OpenBosses();
        Reads("lab_boss", "Judge Hoot");
        var slot = Find<ItemContainer>("right/grid/0");
        Open(() => slot.Show(GoodsMode.Instance.GetEquipListInBag().Find(static goods => goods.goodsId == DownLining)));
        Open(() => RandEvelView.Instance.ShowRightTips(slot));
        Opened<WingEquipView>();
        Open(() => RandEvelView.Instance.ShowRightTips(Find<ItemContainer>("right/grid/1")));
        Closed<WingEquipView>();
    }

    public void A_script_chooses_the_boss_of_a_map()
    {
        AsVeteran();
        OpenBosses("wordboss");
        foreach (var map in new[] { Fen, Town }) // nobody lives in the town
        {
            Open(() => WildBossNewView.Instance.UpdateMapInfo(map));
            Reads("info/lab_name", "Mudwallow Fen");
        }
    }

    public void Outside_its_hours_the_world_boss_only_counts_down()
    {
        AsBeginner(level: 30);
        OpenBosses("WorldBoss");
        Dead("btn_start");
        Dead("btn_guwu");
        Reads("bossTime", "629:");
        Reads("updateTime", "21:00");
        Station("closed");
        Push(new WorldBossTopRankMsg_22_3 { rankList = [new() { id = 1, name = "Wren", totalDamage = 5 }] });
        Expect(() => Count("btn_name"), 1);
        Click("rule");
        See("three watches");
        Open(RulesView.instance.CloseView);
        Advance(TimeSpan.FromHours(10.5));
        Gone("bossTime");
        Click("btn_start");
        Arrive(MapTypeConst.WORLD_BOSS);
    }

    public void The_card_of_a_lair_counts_resources_too()
    {
        AsVeteran(map: Thicket);
        Opened<WildBossBattleView>();
        Tell(new() { type = 1, state = [new() { id = 201, cur = 2, sum = 5 }] });
        Reads("resources/0", "2/5");
        Tell(new() { type = 2, state = [new() { cur = 2, sum = 5 }] });
        Reads("resources/title", ": 3");

        void Tell(PResourceRobItemState state) => Open(() => ResourceFightMode.Instance.DataUpdateWithParam(ResourceFightMode.UPDATE_STATE, state));
    }

    public void A_line_that_a_template_carries_tells_of_a_boss_and_leads_there()
    {
        AsVeteran(map: 10001);
        OpenBosses();
        var (label, line) = (Find("lab_boss"), SceneObject.Copy(Find("right/lair"), Find("right")));
        foreach (var name in (string[])["lab_lv", "lab_name", "lab_map", "sp_dead"]) SceneObject.Copy(label, line).Name = name;
        SceneObject.Copy(Find("right/grid/0"), new("gr_items", line)).Name = "item";
        var item = line.GetOrAdd<WildBossItem>();
        Open(() => item.setInfo(BossLair.On(Thicket)!.Boss, 1));
        Reads("lair/lab_name", "Grandmother Thorn");
        Expect(() => line.Get<RowList>("gr_items")!.Count == 8 && !IsShown("sp_dead"));
        Open(() => item.SetState(2));
        See("sp_dead");
        Open(() => line.Get<UIWidgetContainer>("lab_map")!.onClick!(line));
        Open(DungeonBossView.Instance.CloseView); // a gate waits for that
        Arrive(Thicket);
    }

    private static void Opens(WildBossRetryView view) => view.OpenView(5800, Thicket);

    private static void Opens(BossRewardView view) => view.OpenView(new() { expReward = 120, myTotalDamge = 482_113 });

    private void Watch()
    {
        OpenBosses("WorldBoss", "btn_start");
        Arrive(MapTypeConst.WORLD_BOSS);
        MeetBoss(MapTypeConst.WORLD_BOSS_MONSTER_ID);
        Until(() => !Me.IsUnbeatable, 10);
    }

    private void Fight(uint kind)
    {
        MeetBoss(kind);
        Wait(2.5f);
        Station($"boss {kind}");
        FellBoss(kind);
    }
}
