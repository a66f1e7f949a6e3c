using System.Numerics;

namespace Lanternvale.Roads;

public sealed class GuideRoads : TaskRoad
{
    private const uint Bram = 100006;

    private static GuideScriptManager Guides => GuideScriptManager.Instance;

    /// <summary>A player who presses only what a guide or a dungeon's door asks for is held up nowhere.</summary>
    public void The_first_chapter_is_played_through_with_all_its_stories_and_guides()
    {
        WithStories();
        WithGuides();
        AsBeginner();
        Tasks.isAutoTask = true;
        Click(Row(TaskType.Main));
        for (var end = Clock.Time + 1200; !LocalVarManager.GetBool("pet2"); Wait(1))
        {
            if (Clock.Time > end) Fail($"the line is stuck at {Tasks.MainTaskId}");
            if (!UIEvents.Enabled) continue;
            if (IsOpen<GuideView>() && Guides.Isforce) Click(GuideView.Instance.GetGuideItemTf()!.Object);
            else if (IsOpen<GuideView>() && Guides.curGuideType == GuideType.GuideBag) Press(Key.Back);
            else if (IsShown("CopyDetailView/btn_fight")) Click("CopyDetailView/btn_fight");
        }
        var unseen = StoryMode.Instance.ScriptEntryList.Select(static story => story.ScriptName).First(static name => !LocalVarManager.GetBool(name));
        Expect(() => unseen, "the_king_is_asked"); // the first of the next chapter
    }

    public void The_elf_introduces_itself_and_presses_the_task_for_who_does_not()
    {
        HandIn(100002, level: 2);
        See("I am Pointer");
        Wait(1);
        Station("bubble");
        PointsAt("btn_renwu", "tracker");
        Arrive(Meadow);
    }

    public void A_reward_begins_a_forced_guide_that_ends_as_a_free_one()
    {
        WithGuides();
        AsBeginner(level: 4);
        var bag = Find("btn_beibao");
        var home = (bag.Parent, bag.SiblingIndex, bag.Layer, bag.Transform.LocalPosition, bag.Parent!.Children.Count);
        Open(static () => Guides.TriggerGuide(100004, 2));
        PointsAt("btn_beibao", "bag");
        Stays(static () => Questions.Current, () => Press(Key.Back));
        Open(static () => AppNet.main!.ShowQuitView(""));
        Station("a question above it");
        Cancel("QuitAlertView.Message");
        Click("GuideParent/Mask");
        Opened<GuideView>();
        if (Trip.Graphics is HeadlessGraphics window) // it follows its corner
        {
            window.Width = 960;
            window.Height = 640;
        }
        Click(bag);
        Expect(() => (bag.Parent, bag.SiblingIndex, bag.Layer, bag.Transform.LocalPosition, bag.Parent!.Children.Count), home);

        PointsAt("btn_close", "free");
        Click("ckb_equip");
        Ends();
        Opened<GoodsView>();
    }

    public void A_lesson_that_has_waited_for_a_window_comes_before_the_next_task()
    {
        WithGuides();
        AtTask(100005, level: 4, Meadow);
        Open<GoodsView>();
        Open(static () => Guides.TriggerGuide(100004, 2));
        Open(static () => TaskUtil.GoOn(Tasks.CurrentMainTaskVo));
        Wait(1);
        Closed<GuideView>();
        Click("BagView/btn_close");
        PointsAt("btn_beibao", "after the window");
    }

    public void Of_two_lessons_that_have_waited_neither_is_lost()
    {
        WithGuides();
        AtTask(100005, level: 4, Meadow);
        Open<GoodsView>();
        Open(static () => Guides.TriggerGuide(100003, 1));
        Open(static () => Guides.TriggerGuide(100004, 2));
        Click("BagView/btn_close");
        Click(PointsAt("btn_beibao", "first"));
        Click(PointsAt("btn_close", "its end"));
        PointsAt("btn_renwu", "second");
    }

    public void A_lesson_that_has_waited_lets_one_end_that_has_not()
    {
        WithGuides();
        AtTask(100005, level: 4, Meadow);
        Open<GoodsView>();
        Open(static () => Guides.TriggerGuide(100003, 1));
        Open(static () =>
        {
            GoodsView.Instance.CloseView();
            Guides.TriggerGuide(100004, 2);
        });
        Click(PointsAt("btn_beibao", "first"));
        Click(PointsAt("btn_close", "its end"));
        PointsAt("btn_renwu", "second");
    }

    public void A_lesson_that_waits_for_the_map_ends_no_talk()
    {
        WithGuides();
        AsBeginner(level: 12);
        Open<com.game.module.Map.MapView>();
        Open(static () => Guides.TriggerGuide(100004, 2));
        NpcDialogModel.Instance.CurrentNpcId = Bram;
        Open<NpcDialogView>();
        Wait(1);
        Opened<NpcDialogView>();
    }

    public void Who_reaches_thirty_nine_with_a_story_book_is_led_to_it()
    {
        WithGuides();
        AsBeginner(level: 38, stage: static hero => hero.Give(Item(GoodsConst.LEVEL_UP_GOODS)));
        Open(() => Hero.SetLevel(39));
        See("You have been carrying a Story Book");
        Click(PointsAt("btn_beibao", "bag"));
        Ends();
        Opened<GoodsView>();
    }

    public void A_hand_in_leads_to_the_companion_and_into_its_story()
    {
        WithStories();
        HandIn(100012, level: 10);
        Closed<StoryView>(40); // the mayor's speech
        Click(PointsAt("chapter", "chapters"));
        Click(PointsAt("btn_call", "call"));
        Strip("called", 5);
        Opened<StoryView>();
        Strip("pet", 18, 8);
        Closed<StoryView>(20);
        See("btn_head");
        Ends();
    }

    public void The_first_lesson_shows_the_broom_once()
    {
        WithGuides();
        AtTask(100022, level: 20);
        Open(() => AppNet.gameNet.send(Module_6.write_6_2(600001, 100204)));
        Click(PointsAt("6", "lessons"));
        PointsAt("btn_one", "broom");
        Click("TaskView/btn_close");
        Ends();
        Expect(() => SystemSettingMode.Instance.AllSeting.ContainsKey(6));
    }

    public void Panels_explain_themselves_at_the_first_visit()
    {
        WithGuides();
        AtTask(100005, level: 20);
        Open(42);
        Click(PointsAt("2btn_menu_bind", "mall"));
        Click("MallShopView/btn_close");
        Open<WarehouseView>();
        Click(PointsAt("btn_sort", "warehouse"));
        Click("WarehouseView/btn_close");
        CopyPointView1.Instance.needGuide = true;
        Open(() => CopyControl.Instance.RunAndOpenCopy(20001, openDetails: true, showArrow: false));
        Click(PointsAt("btn_fight", "dungeon"));
        Arrive(20001);
        foreach (var (guide, widget) in ((int, string)[])
            [(101, "btn_bigjineng"), (103, "btn_jineng2"), (104, "btn_jineng3"), (105, "btn_jineng4"), (107, "btn_jineng3"), (108, "btn_jineng4"),
                (996, "btn_exit")])
        {
            Open(() => Guides.BeginScript(guide));
            PointsAt(widget, widget);
        }
    }

    public void The_second_errand_shows_the_stick()
    {
        HandIn(100003, level: 2);
        PointsAt("Button", "stick");
        See("ArrowJoy");
        Click(PointsAt("btn_renwu", "back to the task"));
        Ends();
        Expect(() => ViewTree.go.Transform.LocalPosition == Vector3.Zero); // the lifted knob has not taken the screen for its base
    }

    public void A_pull_at_the_stick_ends_its_lesson()
    {
        HandIn(100003, level: 2);
        PointsAt("Button", "stick");
        var start = Here;
        Drag("GuideParent/Button", -130, 0, seconds: 1);
        Expect(() => Here != start && GuideView.Instance.GetGuideItemTf()?.Object.Name != "Button");
        See("Joystick/Button");
    }

    public void The_advice_on_growing_points_at_its_best_way()
    {
        WithGuides();
        AtTask(100037, level: 28);
        Click(Row(TaskType.Main));
        Click(PointsAt("btn_go", "advice"));
        Ends();
    }

    public void An_old_hand_is_shown_the_wardrobe_the_spade_and_what_came_into_the_bag()
    {
        WithGuides();
        AsVeteran();
        Open<RoleView>();
        Open(() => Guides.BeginScript(GuideType.GuideSoul));
        Click(PointsAt("ckb_soul", "wardrobe"));
        Expect(static () => !GuideModel.Instance.IsShowGuide);
        Expect(() => Find<Toggle>("ckb_soul").Value);
        Click("RoleView/btn_close");
        DiggerModle.Instance.ShowTips = true;
        Click(PointsAt("WabaoTips", "spade"));
        foreach (var guide in (int[])[GuideType.GuideUseLevelUp, GuideType.GuideCangBaoTu])
        {
            Open(() => Guides.BeginScript(guide));
            Click(PointsAt("btn_beibao", $"bag {guide}"));
            Click("BagView/btn_close");
        }
        Open<TeamView>();
        Click("btn_create");
        Opened<TeamInfoView>();
        Open(() => Guides.BeginScript(GuideType.GuideSnacks));
        PointsAt("btn_Inv2", "team");
    }

    public void A_new_button_flies_to_its_place_while_its_neighbour_makes_room()
    {
        AsBeginner();
        var view = GuideView.Instance;
        var bag = Find("btn_beibao");
        var neighbour = Find("container/chapter");
        var home = bag.Transform.Position;
        var size = bag.Transform.LocalScale;
        var aside = neighbour.Transform.LocalPosition - Vector3.UnitX * 80;
        foreach (var isPointedAt in (bool[])[true, false])
        {
            view._isFlyButton = true;
            view._needGuideOpen = isPointedAt;
            view._targetPosition = home;
            view.moveButtons[neighbour] = aside;
            Open(() => view.OpenGuide(bag.Transform, "A bag of your own."));
            Expect(() => bag.Transform.Position == Vector3.Zero && bag.Transform.LocalScale.X > size.X);
            Strip($"flight {isPointedAt}", 3, 6);
            Expect(() => bag.Transform.Position.IsNear(home) && neighbour.Transform.LocalPosition.IsNear(aside));
            if (isPointedAt)
            {
                See("A bag of your own.");
                Click("btn_daguai");
            }
            Ends();
        }
    }

    public void The_award_of_the_cellars_points_the_way_out()
    {
        WithGuides();
        AsBeginner(level: 20);
        Open(() => MapMode.Instance.changeScene(MapTypeConst.FirstCopy));
        Arrive(MapTypeConst.FirstCopy);
        var cellars = (PracticeServer.Map.Instance)Hero.Place!;
        Until(() => cellars.WaveNumber == 1, 10);
        cellars.Win();
        foreach (var beast in cellars.Beasts.FindAll(static beast => beast.IsAlive)) cellars.Fell(beast, Hero);
        See("CopyAwardView/btn_close", seconds: 30);
        Open(CopyAwardView.Instance.CheckGuide);
        Click(PointsAt("btn_close", "award"));
        Arrive(Town);
        Ends();
    }

    public void A_skill_that_is_still_locked_is_pointed_at()
    {
        WithGuides();
        AsBeginner(level: 7);
        Open(() => CopyControl.Instance.RunAndOpenCopy(GuideSkillOpen.skill2OpenMapId, openDetails: true, showArrow: false));
        Click("CopyDetailView/btn_fight");
        Arrive(GuideSkillOpen.skill2OpenMapId);
        PointsAt("btn_jineng2", "locked");
        Click("btn_daguai");
        Ends();
    }

    public void A_lesson_can_lead_the_hero_within_reach_of_the_nearest_enemy()
    {
        const uint Moth = 1001;
        var lessons = GuideSkillOpen.Instance;
        AsBeginner(level: 3);
        Open(() => Hero.SendTo(new PracticeServer.Map.Instance(Server.World, 20001) { Waves = [] }));
        Arrive(20001);
        Expect(() => lessons.FindNearestEnemyInMapRange() == null);
        Open(() => Hero.Place!.Spawn(Moth, new(Hero.X, Hero.Y + 9)));
        Until(() => lessons.FindNearestEnemyInMapRange() != null);
        var moth = lessons.FindNearestEnemyInMapRange()!;
        Expect(() => !lessons.IsSkillCover(moth, 0));
        Open(() => lessons.MoveToAttackRange(moth));
        Until(() => lessons.IsSkillCover(moth, 0), 5);
    }

    public void The_first_wound_tells_of_the_talent_of_the_pet()
    {
        WithGuides();
        AsBeginner(level: 9);
        Open(() => MapMode.Instance.changeScene(20001));
        Arrive(20001);
        Me.CurHp -= 5;
        Open(() => Me.DataUpdate(MeVo.DataHpUpdate));
        Expect(() => Guides.curGuideType == GuideType.GuidePetTalentSkill && Guides.GetGuideFlag(GuideType.GuidePetTalentSkill));
        BattleView.Instance.PetView.Show(); // as with a pet
        BattleView.Instance.FindChild("BattlePetView/group1/item1/trump")!.SetActive(true);
        PointsAt("trump", "talent");
    }

    public void Steps_that_were_left_show_nothing_and_give_the_input_back()
    {
        const string bag = "city/MainView(Clone)/topright/container/btn_beibao";
        AsBeginner();
        Guides.ReadScripts($"""
            <guide>
              <script name="1" isforce="1"><action type="BTN" path="{bag}" delay="2000" tip="Too late"/></script>
              <script name="2"/>
              <script name="3" isforce="1"><action type="btn" path="{bag}" tip="{LanguageManager.GetWord("GuideScriptAction_300")}"/></script>
              <script name="4" isforce="1"><action type="0" path="{bag}"/></script>
            </guide>
            """);
        Open(() => Guides.BeginScript(1));
        Expect(() => !UIEvents.Enabled);
        Open(() => Guides.BeginScript(2));
        Wait(2.5f);
        Ends();

        Open(() => Guides.BeginScript(3));
        Click("btn_beibao"); // before the hint comes
        Wait(2);
        Ends();
        Click("BagView/btn_close");

        Open(() => Guides.BeginScript(4));
        Opened<GuideView>().GetGuideItemTf()!.Object.SetActive(false);
        Click("GuideParent/Mask"); // nothing is left to press
        Ends();
    }

    public void What_is_said_makes_room_for_a_card_that_waits_for_an_answer()
    {
        WithAdvice();
        AsBeginner(level: 9);
        Hero.SetLevel(20);
        See("RoleUpgradeTip/btn_know");
        Open(() => Opens(GuideView.Instance));
        Station("beside the card");
        Expect(() => !Overlap(Find("npcTalk/msg"), Find("RoleUpgradeTip/anchor")));
        var aside = Find("npcTalk/msg").Transform.Position;
        while (IsOpen<RoleUpgradeTip>()) Open(RoleUpgradeTip.Instance.CloseView);
        Expect(() => Find("npcTalk/msg").Transform.Position != aside);
    }

    private static void Opens(GuideView view) => view.OpenGuide(null, "Hello! I am Pointer.");

    private void HandIn(uint task, int level)
    {
        WithGuides();
        HandInAt(task, level);
    }

    private SceneObject PointsAt(string widget, string picture)
    {
        Expect(() => IsOpen<GuideView>() ? GuideView.Instance.GetGuideItemTf()?.Object.Name : "no guide", widget);
        Wait(0.7f);
        Station(picture);
        var target = GuideView.Instance.GetGuideItemTf()!.Object;
        if (IsShown("npcTalk/msg")) Expect(() => !Overlap(Find("npcTalk/msg"), target));
        return target;
    }

    private static bool Overlap(SceneObject one, SceneObject other)
    {
        var a = WidgetBounds.Of(one, ViewTree.go.Transform);
        var b = WidgetBounds.Of(other, ViewTree.go.Transform);
        return a.Max.X > b.Min.X && b.Max.X > a.Min.X && a.Max.Y > b.Min.Y && b.Max.Y > a.Min.Y;
    }

    private void Ends()
    {
        Closed<GuideView>();
        Expect(() => !GuideModel.Instance.IsShowGuide && UIEvents.Enabled && !MapMode.DisableInput);
    }
}
