using static com.game.consts.UIGuideConst;

namespace Lanternvale.Roads;

[Excused("Midnight with ExperienceView: ExperienceView/daily/list/grid/", "a new sign-in with ExperienceView: ExperienceView/daily/list/grid/",
    Because = "no row moves while the player looks at the list")]
public sealed class ActivitiesRoads : Road
{
    private const uint Whetstone = 100001, Dungeon = 20011;

    private static ExperienceMode Mode => ExperienceMode.Instance;

    public void What_is_on_when_a_hero_reaches_its_level_begins_for_him()
    {
        int[] events = [UI_GUIDE_QUIZ, UI_STAR_MAZE_CHALLENGE_MMO, UI_CONVOY, UI_REDTOWER];
        AsVeteran(level: 12);
        Wait(1);
        Expect(() => !events.Any(ExperienceMode.CheckIsOpen));
        Hero.SetLevel(50);
        Wait(1);
        Expect(() => string.Join(' ', events.Where(static id => !ExperienceMode.CheckIsOpen(id))), "");
        Click("btn_act_158");
        Opened<StarMazeActivityView>();
    }

    public void The_mayor_counts_the_liveness_of_the_whole_day()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Did(new TookPart(UI_JUQINGFUBEN) { Times = 5 });
            TaskRules.StartAt(hero, 220003);
        });
        Reads("Grid/17/tips", "(15/20)");
        Hero.Did(new TookPart(UI_GUIDE_CLIMB_TOWER));
        Reads("Grid/17/tips", "Mayor Tansy Wick");
    }

    public void A_finished_activity_brings_liveness_which_opens_a_chest()
    {
        AsVeteran(level: 30);
        Click("container/btn_lilian");
        Opened<ExperienceView>();
        Reads("lab_liveness", "Liveness 0");
        Gone("btn_previous");
        Click("btn_next");
        Click("btn_next");
        See("btn_previous");
        Click("items/15");
        Reads("huoyue", "15 liveness");
        Station("preview");
        Click("HuoYueTipsView/btn_close");
        Click("item/0", beside: "Material Dungeons");
        Opened<ActivityTipsView>();
        Click("ActivityTipsView/mask");

        Click("btnUc", beside: "Material Dungeons");
        Opened<CopyMainView>();
        Gone("togRCHD");
        Click("CopyMainView/btn_close");
        See("togRCHD");
        Opened<MoneyView>();

        Hero.Did(new TookPart(UI_JUQINGFUBEN) { Times = 7 }); // two more than count
        Reads("lab_liveness", "Liveness 15");
        See("5/5");
        See("togRCHD/hhhd");
        Station("today");
        Rises(() => Me.livenessCoin, () => Click("items/15"));
        Closed<CommonNewItemsAlertView>();
        Reads("lab_coin", $"{Me.livenessCoin}");
        Gone("togRCHD/hhhd");
        Click("items/15");
        Toast("ExperienceView_700");

        Click("togJJKQ");
        Expect(() => Count("Hard Dungeons"), 1);
        Reads("lvl", "40", beside: "Hard Dungeons");
        Station("coming");
        Click("togWildBoss");
        Station("bosses");
        Click("togGodStone");
        Closed<GodStoneView>();
        Click("togRCHD");
        Click("subtabs/1");
        Gone("Material Dungeons");
        Click("togJJKQ");
        Expect(() => Count("Hard Dungeons"), 1); // whatever hours today's list is about
        Click("togRCHD");
        Click("btn_shop");
        Click("MallShopView/btn_close");
        See("togRCHD");
        Opened<MoneyView>();

        Hero.Record<LivenessRules.Day>().Chests = []; // as if it had stayed shut
        Advance(TimeSpan.FromDays(1));
        Reads("lab_liveness", "Liveness 0");
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Title == "Daily Activities"));
    }

    public void The_stone_is_raised_and_a_finished_activity_has_a_reward()
    {
        AsVeteran(stage: hero => hero.Did(new TookPart(UI_JUQINGFUBEN) { Times = 5 }));
        Click("container/btn_lilian");
        Reads("godstone/name", "Humming Stone");
        See("btn_up/tips");
        Station("stone");
        Rises(() => Me.FightPoint, () => Click("btn_up"));
        Expect(() => Find<Sprite>("stars/2").SpriteName, "star02");
        Dead("btn_up");
        Gone("togGodStone/hhhd");

        for (var level = 0; level < 5; level++) Click("godstone/btn_right");
        Gone("godstone/btn_right");
        Reads("fight", "Power then");
        Reads("proterty/0/add", "300");
        Station("ahead");

        Reads("grid/item0/name", "Material Dungeons");
        Rises(() => Hero.Count(Whetstone), () => Click("grid/item0"));
        Reads("grid/item0/name", "Team Dungeons");

        Hero.Record<GodStoneRules.Stone>().Level = 50;
        Click("togRCHD");
        Click("togGodStone");
        Reads("progress/label", "GodStoneView_300");
        Gone("godstone/btn_right");
        Station("top");
    }

    public void Missed_days_are_found_back_one_by_one_and_all_at_once()
    {
        AsVeteran(stage: hero => hero.Did(new TookPart(UI_GUIDE_TEAMCOPY)));
        Advance(TimeSpan.FromDays(1));
        Expect(() => Mode.isshowFindBackTips && Mode.CurLivenessValue == 0);
        Open(Mode.OpenFindBackView);
        Expect(() => Count("find100"), 3); // not the team dungeons, which were played
        Station("offers");
        var before = Mode.costInfo.Sum(price => price.val);
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("find100", beside: "Purse of the Day"));
        Expect(() => Count("find100"), 2);
        Expect(() => Mode.costInfo.Sum(price => price.val), before - 25);
        Closed<CommonNewItemsAlertView>();

        var (diamonds, bound) = (Hero.Count(Currency.Diamonds), Hero.Count(Currency.BoundDiamonds));
        Hero.Set(Currency.Diamonds, 0);
        Hero.Set(Currency.BoundDiamonds, 0);
        Click("find80", beside: "Lesson of the Day");
        Refused(No.Diamonds);
        Expect(() => Count("find100"), 2);
        Hero.Give(Diamonds((long)diamonds), BoundDiamonds((long)bound));

        Click("findall80");
        Reads("AllGrid/1/num", "4000");
        Station("all");
        Click("findok");
        See("FindBackView.None");
        Gone("findall80");
        Gone("togFindBack/hhhd");

        Advance(TimeSpan.FromDays(1));
        Click("findall100");
        Advance(TimeSpan.FromDays(1));
        Reads("cost/itembg/type/num", $"{FindBackRules.Prices(Hero).costInfo[1].val}"); // a day more is asked for now
    }

    public void An_opening_is_announced_once_and_leads_there_but_not_before_the_hero_is_out_of_a_dungeon()
    {
        WithAdvice();
        AsVeteran();
        PutFirstHintAway();
        Until(() => !IsOpen<ActivityOpenHintView>(), 12); // whatever else was on at the entry
        Open(() => Mode.OpenActivityOpenHintView(UI_JUQINGFUBEN));
        var hint = Opened<ActivityOpenHintView>().gameObject!;
        var spot = ViewTree.uiCamera.WorldToScreen(Find("btn_queding").Transform.Position);
        Expect(() => UIEvents.At(new(spot.X, spot.Y))?.IsUnder(hint) != true); // a press that was meant for something else goes past it
        Reads("title/label", "Material Dungeons");
        Station("hint");
        Click("btn_queding");
        Click("CopyMainView/btn_close");
        Open(() => Mode.OpenActivityOpenHintView(UI_JUQINGFUBEN));
        Closed<ActivityOpenHintView>();

        Open(() => Mode.OpenActivityOpenHintView(UI_GUIDE_TEAMCOPY));
        Opened<ActivityOpenHintView>();
        Wait(10);
        Closed<ActivityOpenHintView>();

        Mode.ActivityDic.Remove(UI_GUIDE_TEAMCOPY);
        Open(() => Mode.OpenActivityOpenHintView(UI_GUIDE_TEAMCOPY));
        Opened<ActivityOpenHintView>();
        EnterDungeon();
        Expect(() => !IsOpen<ActivityOpenHintView>());

        Open(() => Mode.OpenActivityOpenHintView(UI_GUIDE_ELITE_COPY));
        Wait(3);
        Closed<ActivityOpenHintView>();
        Open(static () => CopyMode.Instance.ApplyQuitCopy());
        Arrive(PracticeServer.Hero.Town);
        Click("CopyView/btn_close"); // and until the player has read
        Reads("title/label", "Elite Dungeons");
    }

    public void The_window_makes_way_for_a_feature_and_returns_unless_that_is_the_bosses()
    {
        AsVeteran();
        Open(UI_GUIDE_EXPERIENCE);
        Join<ClimbTowerView>("The Candle Stair");
        Join<CopyMainView>("Lesson of the Day");
        Join<CopyView>("Elite Dungeons", "Elite entries left");
        Click("subtabs/1");
        foreach (var running in new[] { "Quiz", "Dance Party", "The Long Night" }) See("ongoing", beside: running);
        Station("hours");
        Click("btnUc", beside: "The Long Night");
        Opened<DungeonBossView>();
        Closed<ExperienceView>();

        void Join<T>(string activity, string words = "") where T : BaseView<T>, new()
        {
            Click("btnUc", beside: activity);
            Opened<T>();
            if (words != "") See(words);
            Gone("togRCHD");
            Open(static () => BaseView<T>.Instance.CloseView());
            See("togRCHD");
            Opened<MoneyView>();
        }
    }

    public void The_guilds_robbers_announce_themselves_and_want_attention()
    {
        WithAdvice();
        AsVeteran();
        PutFirstHintAway();
        Push(new GuildRobberStateMsg_31_57 { state = 1 });
        Reads("title/label", "Guild Robbers");
        Expect(() => Mode.dailyXianshiLimitHhhds[UI_GUILD_ROBBER] && Mode.IsShowTipsNew);
    }

    public void Scripts_can_bring_a_row_to_the_middle_and_ask_for_the_next_boss()
    {
        var isThere = false;
        AsVeteran();
        Open(UI_GUIDE_EXPERIENCE);
        var row = Find<ExperienceItem>("daily/list/grid/0").Object.Parent!.Get<ExperienceItem>("5")!;
        Open(() => ExperienceView.Instance.CenterOnItem(row, () => isThere = true));
        Expect(() => isThere);
        var window = row.Object.GetAbove<ScrollView>()!.Panel!;
        Expect(() => Math.Abs(window.Transform.InversePoint(row.Transform.Position).Y - window.ClipCenter.Y - window.ClipOffset.Y) < 2);

        var hour = (byte)((ServerTime.Instance.Timestamp / 3600 + 8) % 24);
        Mode.BossRandomNextTime([new() { bornHour = hour }, new() { bornHour = 23, bornMin = 59 }]);
        Expect(() => Mode.NextOpenTime_Random_BOSS, Word("ExperienceMode_500", 23, 59));
        Mode.BossRandomNextTime([new() { bornHour = hour }]);
        Expect(() => Mode.NextOpenTime_Random_BOSS, Word("ExperienceMode_600", hour, 0));
    }

    public void From_an_instance_the_way_to_an_activity_asks_first()
    {
        const uint meadow = 10001;
        AsVeteran();
        EnterDungeon();
        Open(GoToMeadow);
        Cancel();
        NotSent("4_1");
        Open(static () => AutoRoad.moveTo(new RunPathVo(meadow)));
        Cancel();
        NotSent("8_4");
        Open(GoToMeadow);
        Confirm("BattleView_600");
        Arrive(meadow);

        EnterDungeon();
        ConfirmView2.NotTipsList.Add(ConfirmCommands.EXIT_COPY); // the player has been asked often enough
        Open(GoToMeadow);
        Arrive(meadow);

        static void GoToMeadow() => MapMode.Instance.changeScene(meadow);
    }

    public void From_an_instance_no_window_leads_out_unasked()
    {
        AsVeteran(stage: static hero => hero.Vip = 4);
        EnterDungeon();
        foreach (var (feature, button) in ((int, string)[])
            [(UI_GUIDE_TEAMCOPY, "btn_singleEnter"), (UI_GUIDE_GUARD_SHENGZONG, "btn_kaisi"), (UI_GUIDE_PVPDUEL, "btn_start"),
                (UI_BOSSHOME, "btn_button"), (GoldHitMode.Guide, "btn_enter")])
        {
            Open(feature);
            Click(button);
            Cancel("BattleView_600");
            See(button);
        }
        Open(static () => openByUIGuideID(UI_GUIDE_COPY_DETAILS, 20002));
        Click("CopyDetailView/btn_fight");
        Cancel("BattleView_600");
        Stays(static () => Me.mapId, () => Wait(10)); // some would call him only after a while
    }

    public void Where_nothing_is_lost_nobody_is_asked_whether_to_leave()
    {
        AsVeteran();
        foreach (var place in (uint[])[PartyMode.Map, LoveMode.ID_MAP])
        {
            Open(() => Hero.SendTo(new PracticeServer.Map.Spot(place)));
            Arrive(place);
            Open(static () => MapMode.Instance.changeScene(PracticeServer.Hero.Town));
            Arrive(PracticeServer.Hero.Town);
        }
    }

    /// <summary>Among veterans several events are on at the arrival, and whichever is told first is announced.</summary>
    private void PutFirstHintAway()
    {
        Open(static () => ActivityOpenHintView.Existing?.CloseView());
        Mode.ActivityDic.Clear();
    }

    private void Opens(ActivityOpenHintView view)
    {
        WithAdvice();
        view.OpenTheView(Row<SysDailyActivityVo>(UI_JUQINGFUBEN));
    }

    private static void Opens(HuoYueTipsView view) => view.OpenView(Row<SysLivenessVo>(120));

    private void EnterDungeon()
    {
        Open(() => MapMode.Instance.changeScene(Dungeon, toX: 5, toY: 1.8f));
        Arrive(Dungeon);
    }
}
