using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

[Excused("NewLevel with CopyView: CopyView/CopyPointView1/",
    Because = "it opens at the last chapter that the level has opened, and an open one leaves the player where he is")]
[Excused("before the answer to CopyFailView/window/body/grid/", Because = "what the fallen choose to improve opens once they are out of the dungeon")]
[Excused("DailyDoubleAward opens late", Because = "it shows what has been won")]
public sealed class CopyRoads : DungeonRoad
{
    private const uint Broom = SweepRules.Broom, Whetstone = 100001, SpareWick = 100055, Skills = 162;
    private const uint GreyhornPass = 20023, TheHerald = 1308;

    public void No_bag_opens_in_a_dungeon_after_the_window_that_leads_back_to_it()
    {
        AsVeteran();
        Click("btn_beibao");
        Click("btn_forge");
        Opened<EquipDestroyView>();
        Closed<GoodsView>();
        Enter(Paddock);
        Expect(() => !IsOpen<GoodsView>());
    }

    public void A_chapter_point_is_fought_through_and_opens_the_next()
    {
        AsBeginner(level: 12);
        OpenChapters();
        Click("Trouble at the Hedges");
        Click("The Millpond");
        Reads("task", "Clear The Turnip Patch first.");
        Gone("btn_fight");
        Station("locked");

        Click("The Turnip Patch");
        Dead("btn_saodang1");
        Falls(() => Me.vigour, () => Click("btn_fight"));
        Arrive(TurnipPatch);
        Closed<CopyView>();
        Reads("materialsCopy/time", "Three stars");
        Nearest(1001);
        Station("first-wave");
        ((MeAiController)MyBody.AiController!).SetAi(true);
        Until(() => Me.monWave == 1 && MapParser.Instance.GetCurrentOpenBarrier() != null);
        Until(() => AppMap.Instance.ObjectList.Count(static thing => thing.Type == com.world.bases.consts.DisplayType.SUBTYPE_MONEY) > 2, Soon);
        Station("gate-open");
        Opened<CopyAwardView>(seconds: 150);
        Expect(() => CopyClearManager.Instance.HasOvered);
        Click("btn_double");
        Reads("win/top/title", "CopyAwardView_700"); // first the cards
        See("cards/3/kapai");
        Wait(0.5f);
        Station("won");

        Until(() => IsShown("cards/5/Beimian"));
        Wait(1);
        var drawn = AwardMode.Instance.award!.cardList;
        foreach (var (turn, card) in new[] { 5, 2, 4 }.Index())
        {
            Click($"cards/{card}/Beimian");
            Reads($"cards/{card}/itemName", GoodsNames.Plain(drawn[turn].id));
        }
        Reads("cards/1/Beimian/Label", "CopyAwardView_2100");
        See("btn_double");
        Station("cards");
        Rises(() => InBag(Whetstone), () => Click("CopyAwardView/btn_close"));
        Arrive(Town);

        OpenChapters();
        Click("monsterGrid/1", beside: "The Millpond");
        See("btn_fight");
        Expect(() => CopyPointMode.Instance.GetStarNum(TurnipPatch), 3);
    }

    /// <summary>Every gate leads on, each map is begun whole, and three levels make up for having no gear and no potions.</summary>
    public void All_chapters_can_be_won_in_their_order()
    {
        AsBeginner();
        foreach (var map in DungeonTree.Chapters.SelectMany(static chapter => DungeonTree.Below(DungeonTree.NodeOf(chapter, CopyType.Common))))
        {
            Hero.SetLevel((ushort)Math.Max(Hero.Level, BaseDataMgr.instance.GetMapVo(map)!.lvl + 3));
            Expect(() => Me.Level == Hero.Level);
            Open(() => MapMode.Instance.changeScene(map, toX: 5, toY: 1.8f));
            Arrive(map);
            Expect(() => Me.CurHp == Me.Hp);
            Until(() => Dungeon.Result != null || Hero.IsFallen, 600);
            Expect(() => $"{map}: {Dungeon.Result}", $"{map}: Won");
            Arrive(Town);
        }
    }

    public void The_last_boss_of_the_story_is_felt_by_the_strongest_too()
    {
        AsVeteran();
        EnterEmpty(GreyhornPass);
        if (BattleMode.Instance.IsHalfAutoSystem) Click("btn_daguai");
        Summon(TheHerald);
        Until(() => Me.CurHp < 0.97 * Me.Hp, 20);
    }

    public void Star_boxes_are_claimed_and_entries_bought()
    {
        AsVeteran(stage: static hero => hero.Record<Grades>().ByMap[21012] = 1);
        OpenChapters();
        Station("chapter-map");
        Click("Under the Turnips");
        Click("jiangli/box");
        Dead("btn_get", nth: 2);
        Rises(() => InBag(Broom), () => Click("btn_get", nth: 1));
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 10);
        See("geted");
        Station("star-boxes");
        Open(() => CopyMode.Instance.ApplyGetAllstarsReward(1101, 3));
        Refused(ChapterRules.TooFewStars);
        Click("StarRewardView/btn_close");

        Click("btn_jy");
        Gone("Trouble at the Hedges");
        Reads("times", "Elite entries left: 10");
        Click("remain/btn_add");
        Falls(() => Me.diamond, () => Confirm("number 1"));
        Reads("times", "11");
        Station("elite");
        Open(static () => CopyPointMode.Instance.AddCopyTimes(3));
        Refused(ChapterRules.NoUse);
        Hero.Set(Currency.Diamonds, 0);
        Click("remain/btn_add");
        Confirm("number 2");
        Refused(No.Diamonds);
        Reads("times", "11");
        Open(static () => CopyPointView1.Instance.show(CopyType.Common, false));
        See("Trouble at the Hedges");
    }

    public void No_point_is_reset_for_diamonds_once_the_day_has_no_entries_left()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Record<ChapterRules.Today>().Entries[Millpond] = 5;
            hero.Record<ChapterRules.Today>().Used[0] = 20;
        });
        Stays(() => Hero.Count(Currency.Diamonds), static () => CopyPointMode.Instance.ResetCopyCount(Millpond));
        Refused(No.TimesLeft);
    }

    public void The_details_step_through_a_chapter_and_reset_a_spent_point()
    {
        AsVeteran(stage: static hero => hero.Set(Broom, 3));
        Open(() => UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_COPY_DETAILS, TurnipPatch));
        Reads("section/name", "The Turnip Patch");
        Gone("arrowBtn/left");
        Click("arrowBtn/right");
        Reads("section/name", "The Millpond");
        Station("details");

        Click("btn_saodang2");
        Falls(() => Me.diamond, () => Confirm("Pay 10 diamonds"));
        Click("DailyDoubleAward/btn_quxiao");
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 10);
        Reads("sd_count", "0/5");
        Dead("btn_saodang1");
        Station("spent");
        Click("btn_resetCount");
        Falls(() => Me.diamond, () => Confirm("20"));
        Reads("sd_count", "5/5");

        var vigour = Hero.Vigour;
        Click("btn_UpdateGroup");
        See("left_2/btnFight");
        Station("with-pets");
        Click("TrumpView/btn_close");
        Reads("section/name", "The Millpond");
        Hero.PayVigour(vigour - 1);
        Expect(() => Me.vigour == 1);
        Click("btn_fight");
        Confirm("vigour");
        NotSent("4_1");
        Expect(() => Me.vigour > 5);
        Click("btn_fight");
        Arrive(Millpond);
        Toast("Put out everything that bites");
        Open(() => CopyMode.Instance.ApplyQuitCopy());
        Arrive(Town);
        See("btn_fight", beside: "The Millpond");
        Station("back");
        Wait(1);
        Expect(() => !Trip.Toasts.Exists(static toast => toast.Contains("You have arrived"))); // it would lie across the window

        Click("btn_fight");
        Arrive(Millpond);
        Toast("Put out everything that bites"); // each time anew
    }

    public void A_sweep_is_taken_once_or_twice()
    {
        AsVeteran(stage: static hero => hero.Set(Broom, 3));
        Open(() => CopyControl.Instance.OpenCopyById(CandleYard));
        Falls(() => InBag(Broom), () => Click("btn_saodang1"));
        Opened<DailyDoubleAward>();
        Station("offer");
        var (diamonds, stones) = (Me.diamond, InBag(Whetstone));
        Click("DailyDoubleAward/btn_queding");
        Expect(() => Me.diamond == diamonds - 10 && InBag(Whetstone) == stones + 2 * 7);
        Opened<CommonNewItemsAlertView>();
        Station("swept");
        Closed<CommonNewItemsAlertView>(seconds: 10);
        Reads("sd_count", "4/5", beside: "Candle Yard");

        Click("btn_saodang2");
        Falls(() => Me.diamond, () => Confirm("Pay 10 diamonds"));
        Click("DailyDoubleAward/btn_quxiao");
        Expect(() => InBag(Whetstone) == stones + 6 * 7 && InBag(Broom) == 0);
        Closed<CommonNewItemsAlertView>(seconds: 10);
        Dead("btn_fight");
    }

    public void Who_enters_a_dungeon_before_choosing_gets_a_sweep_once()
    {
        AsVeteran();
        Open(() => CopyControl.Instance.OpenCopyById(CandleYard));
        Click("btn_saodang1");
        Opened<DailyDoubleAward>();
        var stones = InBag(Whetstone);
        EnterEmpty(Paddock);
        Expect(() => InBag(Whetstone) == stones + 7);
    }

    public void A_single_sweep_is_for_guests_of_honour()
    {
        AsVeteran(stage: static hero => hero.Vip = 0);
        Open(() => CopyControl.Instance.OpenCopyById(CandleYard));
        Click("btn_saodang1");
        NotSent("8_15");
    }

    public void A_script_plays_the_runs_of_a_sweep()
    {
        AsVeteran();
        Opens(FastFightView.Instance);
        See("Swept clean!");
        Expect(() => Count("txtTitle"), 3);
        Station("runs");
        Click("btn_continue");
        Sent("8_15");
    }

    public void The_level_that_opens_a_material_dungeon_lights_the_button()
    {
        AsBeginner(level: 9);
        Expect(() => !IsShown("btn_copyMain/hhhd"));
        Hero.SetLevel(10);
        Expect(() => IsShown("btn_copyMain/hhhd"));
    }

    public void Material_dungeons_lose_stars_with_time_and_are_reset()
    {
        AsVeteran();
        Click("btn_copyMain");
        Opened<CopyPointView>();
        Station("hub");
        Click("btn_reset");
        Toast("CopyPointView_3500");

        Click("301");
        Click("btn", beside: "The Stubble Field");
        Arrive(23301);
        Until(() => Dungeon.WaveNumber == 1);
        Hero.GiveBuff(BuffMode.BUFFID_UNBEAT);
        Advance(TimeSpan.FromSeconds(200));
        Reads("materialsCopy/time", "Two stars");
        Open(() => MaterialsCopyBattleView.Instance.UpdateTime(Dungeon.Seconds));
        Expect(() => Find<Sprite>("materialsCopy/stars/0").SpriteName, "star01");
        Station("a-star-lost");
        Click("materialsCopy/btnLeft");
        Expect(() => Find("materialsCopy/container/container").Transform.LocalPosition.X, -263);
        Dungeon.Win();
        Opened<CopyAwardView>();
        Expect(() => AwardMode.Instance.award!.grade, 2);
        Arrive(Town);

        Opened<CopyMainView>();
        Reads("sd_count", "3/4");
        Sweep("The Stubble Field");
        Dead("btn", beside: "The Stubble Field");
        ChapterRules.UseEntries(Hero, Point.Of(23302)!, 2);
        Dead("btn", beside: "The Eyrie");
        Click("btn_reset");
        Falls(() => Hero.Count(ChapterRules.ResetTicket), () => Confirm("CopyPointView_3300"));
        Reads("sd_count", "4/4");
    }

    public void The_fallen_get_up_by_wick_and_by_diamonds_until_time_runs_out()
    {
        AsVeteran(stage: static hero => hero.Set(SpareWick, 1));
        Enter(CandleYard);
        Die();
        Reads("lab_num", "1");
        Until(() => IsShown("Back to town (27)"));
        var elapsed = Dungeon.Elapsed;
        Station("fallen");
        Wait(2);
        Expect(() => Dungeon.Elapsed, elapsed);
        Falls(() => InBag(SpareWick), () => Click("btn_relive"));
        Closed<CopyFailView>();
        Expect(() => Dungeon.Elapsed > elapsed && TimesSent("8_7") == 1);

        Die();
        Reads("lab_num", "20");
        var diamonds = Hero.Count(Currency.BoundDiamonds);
        Click("btn_relive");
        Confirm("20");
        Closed<CopyFailView>();
        Expect(() => Hero.Count(Currency.BoundDiamonds), diamonds - 20);

        Advance(TimeSpan.FromMinutes(10));
        See("CopyFailView.Lost");
        Gone("btn_relive");
        Station("lost");
        var owed = false;
        MapMode.Instance.AddListener((_, _) => owed |= CopyMode.Instance.AfterExitCopyOpenPanelStruct.PanelId == Skills);
        Click("btn_jineng");
        Arrive(Town);
        Closed<CopyFailView>();
        Expect(() => owed && !IsOpen<CopyMainView>());
    }

    public void Whoever_leaves_for_somewhere_else_finds_no_window_on_his_way()
    {
        AsVeteran();
        Enter(23301);
        Open(static () => AutoRoad.moveTo(new RunPathVo(Town)));
        Confirm("BattleView_600");
        Arrive(Town);
        Wait(2);
        Closed<CopyMainView>();
    }

    public void Who_stays_down_wakes_in_town()
    {
        AsVeteran();
        Enter(TurnipPatch);
        Die();
        Arrive(Town);
        Closed<CopyFailView>();
        Expect(() => Me.CurHp > 0);
    }

    public void In_a_chapter_nobody_is_revived_unasked()
    {
        AsVeteran();
        SystemSettingMode.Instance.sysAutoRevive = true;
        Enter(TurnipPatch);
        Die();
        Until(() => IsShown("Back to town (23)"), 8);
        NotSent("3_20");
    }

    public void In_the_star_war_the_fallen_get_up_by_themselves()
    {
        AsVeteran(stage: static hero => hero.Set(SpareWick, 0));
        EnterAs(MapTypeConst.CROSS, subtype: 7);
        foreach (var (isSet, seconds) in new[] { (true, SystemSettingMode.Auto_REVIVE_TIME), (false, 30) })
        {
            SystemSettingMode.Instance.sysAutoRevive = isSet;
            Die();
            Wait(seconds - 1);
            Opened<CopyFailView>();
            Falls(() => Hero.Count(Currency.BoundDiamonds), () => Closed<CopyFailView>(seconds: 3));
            Expect(() => Me.CurHp > 0 && Me.mapId == Paddock);
        }
    }

    public void In_the_war_of_the_camps_there_is_only_the_free_way_back()
    {
        AsVeteran();
        EnterAs(MapTypeConst.WILD_BOSS_MAP, subtype: 5);
        Hero.Fall();
        Open(() => CopyControl.Instance.OpenCopyFailView(CopyFailView.Fallen, 0));
        See("CopyFailView/btn_reliveFree");
        Gone("CopyFailView/btn_ok");
        Click("CopyFailView/btn_reliveFree");
        Closed<CopyFailView>();
    }

    public void A_weak_hero_is_asked_before_it_goes_in()
    {
        AsBeginner(level: 3);
        Open(() => Opens(CopyDetailView.Instance));
        Click("arrowBtn/left");
        BaseDataMgr.instance.GetMapVo(TurnipPatch)!.fight_capacity = (int)Me.FightPoint + 1;
        Click("btn_fight");
        NotSent("4_1");
        Confirm("CopyDetailView_300");
        Arrive(TurnipPatch);
    }

    public void The_experience_dungeon_counts_waves_and_cheers()
    {
        AsVeteran();
        Enter(DailyDungeonRules.Lesson);
        Reads("VipExpAdd/label", "130%");
        Click("btnguwu");
        Rises(() => Me.HurtAddPerP, () => Click("btn_guwu"));
        Toast("harder");
        Click("GoodsUseView1/btn_close");
        Expect(() => Text("guwu/label") != "0%");
        Hero.GiveBuff(400100);
        Reads("expadd/label", "50%");
        BeatWave();
        Reads("expCopy/wave/label", "2");
        Expect(() => Text("expCopy/money") != "X0");
        Station("experience");
        for (var wave = 2; wave <= 4; wave++) BeatWave();
        Reads("top/count", "4");
        Station("lesson-over");
        Arrive(Town, seconds: 15);
        NotSent("8_24");
    }

    public void The_gold_dungeon_counts_its_gold_and_shows_no_stars()
    {
        AsVeteran();
        Enter(DailyDungeonRules.Purse);
        Reads("goldCopy/wave/wave", "1/4");
        BeatWave();
        Reads("goldCopy/wave/wave", "2/4");
        Until(() => Text("goldCopy/money") != "X0", 20);
        Station("gold");
        Dungeon.Win();
        Opened<CopyAwardView>();
        Gone("top/stars");
        Rises(() => Me.gold, () => Click("CopyAwardView/btn_close"));
        Arrive(Town);
    }

    public void A_story_dungeon_tells_its_name_and_a_trial_its_energy()
    {
        AsVeteran();
        Enter(29002);
        Reads("MainCopy/name", "Behind the Mill");
        Station("story");

        MainCopyBattleView.Instance.CloseView();
        FiveRefineMode.Instance.refineList = [new() { mapid = 29002, energyCost = 20 }];
        var trial = Open<StrengthCopyBattleView>();
        foreach (var (energy, words) in new[] { (80, "20 of 30"), (39, "MaterialsCopyBattleView_200"), (45, "55 of 60") })
        {
            trial.ShowEnergy(energy);
            Reads("strengthCopy/time", words);
        }
        trial.UpdateInfo(1, 7);
        Reads("middle/middle", "X7");
        Station("trial");
    }

    public void Traps_come_by_chance_but_never_more_than_fifteen()
    {
        AsVeteran();
        Enter(Pantry);
        Hero.GiveBuff(BuffMode.BUFFID_UNBEAT);
        var traps = AppMap.Instance.trapList;
        Until(() => traps.Count == TrapSpawnMgr.MAX_TRAP_NUM);
        Wait(10);
        Expect(() => traps.Count <= TrapSpawnMgr.MAX_TRAP_NUM && traps.DistinctBy(static trap => (trap.Vo!.X, trap.Vo.Y)).Count() == traps.Count);
        Station("traps");
    }

    public void Matching_is_cancelled_and_a_duel_counts_down_for_its_robot()
    {
        AsVeteran();
        Open(() => Opens(MatchingView.Instance));
        Until(() => Text("MatchingView/time").EndsWith("..", StringComparison.Ordinal));
        Station("matching");
        Click("btn_cel");
        Closed<MatchingView>();

        Open(() => MatchingView.Instance.OpenView(null));
        var robot = Cast["Odette"].Robot();
        robot.name = "";
        robot.x = (ushort)TileConstant.ToTile(OnMeadow(25, 12).X);
        robot.y = (ushort)TileConstant.ToTile(OnMeadow(25, 12).Z);
        BaseDisplay? made = null;
        PlayerRobotMgr.Instance.SetRobot([robot], display => made = display);
        Hero.SendTo(new Instance(Server.World, Meadow) { Waves = [] });
        Arrive(Meadow);
        Closed<MatchingView>();
        Expect(() => PlayerRobotMgr.Instance.IsPVPRobot && made != null && made.Vo is PlayerVo { isMachine: true, Name.Length: > 0 });

        var hasBegun = false;
        PkStartCountdownControl.StartCountdown(10, () => hasBegun = true);
        Stays(() => Here.X, () => Hold(Key.D, 1));
        Until(() => hasBegun, 3);
        Rises(() => Here.X, () => Hold(Key.D, 1));
    }

    private void OpenChapters()
    {
        Click("btn_copyMain");
        Click("btn_chapters");
        Opened<CopyPointView1>();
    }

    private void Sweep(string point)
    {
        Falls(() => InBag(Broom), () => Click("btn_quick", beside: point));
        Click("DailyDoubleAward/btn_quxiao");
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 10);
    }

    /// <summary>An empty dungeon that the client takes for a map of another kind.</summary>
    private void EnterAs(int type, int subtype)
    {
        var row = BaseDataMgr.instance.GetMapVo(Paddock)!;
        row.type = type;
        row.subtype = subtype;
        EnterEmpty(Paddock);
    }

    private void Die()
    {
        Until(() => !Me.IsUnbeatable, 10);
        Me.CurHp = 0;
        Opened<CopyFailView>();
    }

    private static void Opens(MatchingView view) => view.OpenView(view.CloseView);

    private static void Opens(CopyFailView view) => view.show(CopyFailView.Lost, 0);

    private static void Opens(CopyPointView1 _) => CopyControl.Instance.RunAndOpenCopy(CopyType.Common);

    private static void Opens(CopyDetailView _) => CopyControl.Instance.OpenCopyDetailsView(Millpond);

    private static void Opens(CopyPointView _) => CopyControl.Instance.OpenCopyById(Paddock);

    private void Opens(StarRewardView view)
    {
        Open<CopyView>();
        view.OpenView(1101);
    }

    private void Opens(FastFightView view)
    {
        Open(() => CopyControl.Instance.OpenCopyById(TurnipPatch));
        Opened<CopyPointView1>();
        PDungeonReward run = new() { exp = 101, gold = 200, goods = [Item(Whetstone, 2), Item(Broom), Item(Whetstone)] };
        CopyPointMode.Instance.fightNum = 3;
        view.oldPrayCount = 2;
        FastFightView.lockItemId = Broom;
        Push(new DungeonMopUpMsg_8_15 { mapid = 50001, reward = [run, run, run], extraReward = [Item(SpareWick)] });
        Opened<CommonNewItemsAlertView>().CloseView();
        view.OpenView();
    }
}
