using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

public sealed class StoryRoads : TaskRoad
{
    private const string FirstStory = "a_moth_at_the_lamp";

    private static StoryControl Stories => StoryControl.Instance;

    private static BaseAction? Playing => StoryActionMgr.Instance.CurAction;

    private Instance Dungeon => (Instance)Hero.Place!;

    public void An_accepted_task_has_its_story_once()
    {
        HandIn(100001, level: 1);
        Sent("3_58");
        Gone("btn_beibao");
        Gone("btn_skip");
        See("That one is Gerald");
        Reads("right/name", "Mayor Tansy Wick");
        Station("the mayor");
        var before = Here;
        Hold(Key.D, 0.5f);
        Expect(() => Here, before);
        Open(static () => AppNet.main.ShowQuitView(""));
        Expect(() => Clock.IsStopped); // nobody misses a line over the question whether to leave
        Press(Key.Back);
        Expect(() => !Clock.IsStopped);
        Click("btn_full");
        Gone("That one is Gerald", 0.2f);
        Strip("the moth", 9, 12);
        See("Does that happen often?", seconds: 20);
        Wait(1);
        Station("the hero");
        Press(Key.Back);
        Gone("Does that happen often?", 0.2f);
        Ends();
        Stays(() => Questions.Current, () => Press(Key.Back)); // it was meant for the story
        Click("ChatSmallView/background2"); // and so was this
        Closed<ChatView>();
        Expect(() => !Stories.PlayReceiveTaskStory(100002, null));
        Click(Row(TaskType.Main));
        Hear("So you are the somebody");
    }

    public void A_thief_runs_from_the_first_dungeon_and_a_guide_follows()
    {
        WithGuides();
        EnterFor(100005, level: 3);
        Watch("turnips", 13);
        See("This one hits things");
        Station("guide");
        Closed<GuideView>(); // by itself
        Expect(() => Dungeon.WaveNumber, 1);
        Until(() => Dungeon.WaveNumber == 2, 90);
    }

    public void A_boss_is_born_and_the_fight_waits()
    {
        WithGuides();
        EnterFor(100011, level: 12, 20001, 20002);
        Until(() => MapMode.InStory, 180);
        Stays(() => Me.CurHp, () => Strip("tusk", 6, 8));
        Ends();
        Expect(() => MonsterMgr.CanSetAi && BattleMode.Instance.IsHalfAutoSystem);
        Opened<CopyAwardView>(120);
    }

    public void The_lamp_takes_the_hero_home()
    {
        HandIn(100011, level: 9);
        Strip("lamp", 8, 8);
        Arrive(Town);
        Ends();
    }

    public void The_mayor_speaks() => WatchHandIn(100012, level: 10, seconds: 18);

    public void The_river_arrives() => WatchHandIn(100036, level: 24, seconds: 14);

    public void Moss_proposes() => WatchHandIn(100055, level: 35, seconds: 20);

    public void The_long_night_comes() => WatchHandIn(100057, level: 36, seconds: 9);

    public void The_king_is_asked()
    {
        WinFor(100023, level: 17, 20011, 20012);
        Watch("king", 25);
        Expect(() => !Me.ChangedBody);
        Opened<CopyAwardView>(15);
    }

    public void The_nursery_is_found()
    {
        WinFor(100045, level: 30, 20022);
        Watch("nursery", 20);
        Opened<CopyAwardView>(15);
    }

    public void The_sexton_shows_the_hero_out()
    {
        WinFor(100030, level: 21, 20013);
        Opened<StoryView>(15);
        Strip("yard", 7);
        Arrive(Town);
        Ends();
        Closed<CopyAwardView>();
        Expect(() => Hero.Record<TaskBook>().Find(100030)!.IsReady());
    }

    public void The_story_of_the_pet_may_be_skipped()
    {
        WithStories();
        AsBeginner();
        Open(() => Stories.PlayFirstPetStory());
        See("Something small");
        Station("aside");
        Click("btn_full");
        See("Are you here to eat the light");
        Click("btn_skip");
        Ends(seconds: 0.1f);
        Expect(() => !Stories.PlayFirstPetStory() && Stories.PlayStory("pet2")); // by its name it plays again
        See("Something small");
    }

    public void A_hunt_that_gave_way_as_a_story_began_goes_on_for_the_same_prey()
    {
        WithStories();
        AtTask(100003, level: 5, Meadow);
        Click(Row(TaskType.Main));
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 30);
        var prey = AppMap.HeroAi!.taskMonster!.monsterId;
        Tap(Here + new Vector3(2, 0, 2));
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
        Open(static () => Stories.PlayStory("pet2"));
        See("Something small");
        Click("btn_skip");
        Ends();
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 10);
        Expect(static () => AppMap.HeroAi!.taskMonster?.monsterId, prey);
    }

    public void A_wedding_guest_is_greeted()
    {
        WithStories();
        AsVeteran();
        Open(() => Hero.SendTo(Server.World.Places[41000]));
        Watch("guest", 9, 4);
        Ends();
    }

    public void A_pair_is_married_three_ways()
    {
        WithStories();
        AsVeteran();
        LocalVarManager.SetBool("Wedding-NPC", true);
        Open(() => Hero.SendTo(Server.World.Places[MarryMode.WeddingMap], 44, 44));
        Arrive(MarryMode.WeddingMap);
        var wedding = MarryMode.Instance;
        var partner = Cast["Odette"];
        var ended = 0;
        wedding.MarryIdA = Me.Id;
        wedding.MarryIdB = 0;
        Open(() => Stories.MarryStart(() => ended++));
        Toast("StoryControl_100");
        Expect(() => ended, 1);

        Meet(partner, stays: 600);
        wedding.MarryIdB = partner.Id;
        for (byte kind = 1; kind <= 3; kind++)
        {
            wedding.MarryWeddingStateMsg = new() { orderType = kind };
            StoryMode.Instance.SetSpecialRole("A", Me.Id);
            StoryMode.Instance.SetSpecialRole("B", partner.Id);
            Open(() => Stories.MarryStart(() => ended++));
            Watch($"wedding {kind}", 21);
        }
        Expect(() => ended, 4);
    }

    public void Stories_that_are_asked_for_at_once_take_turns()
    {
        WithStories();
        AsBeginner();
        List<int> ended = [];
        Open(() => Expect(() => Stories.PlayReceiveTaskStory(100002, () => ended.Add(1)) & Stories.PlayReceiveTaskStory(100058, () => ended.Add(2))));
        Until(() => ended is [1, 2]);
        Ends();
    }

    public void An_unreadable_story_calls_back_and_does_not_count_as_seen()
    {
        Allow("nowhere");
        WithStories();
        AsBeginner();
        StoryMode.Instance.ReadTable("""<triggerTable><trigger type="level_up" scriptName="nowhere"/></triggerTable>""");
        var ended = 0;
        Expect(() => Stories.PlayLevelUpStory(() => ended++) && ended == 0);
        Expect(() => ended == 1 && !MapMode.InStory && !LocalVarManager.GetBool("nowhere"));
    }

    public void Actions_that_lack_something_are_passed_over()
    {
        Allow("Story, ");
        AsBeginner();
        Play("""
            <action type="jump" id="nobody"/><action type="move" id="nobody"/><action type="spell" id="-2"/><action type="lookat" id="-1" target="nobody"/>
            <action type="model_zoom" id="nobody"/><action type="talk_head" id="-1" text="No delay"/><action type="find_monster" id="m" monsterId="1001"/>
            <action type="effectOn" targetId="m"/><action type="cam_move" followId="m"/><action type="change" targetType="teapot" att="1"/>
            <action type="create" id="c" resourceType="monsterAI" resourceId="1001" targetX="57" targetY="55" follow="true"/>
            <action type="create" id="j" resourceType="monster" resourceId="1002" targetX="57" targetY="57"/>
            <action type="group"><action type="jump" id="j" targetX="90" targetY="57" speed="100"/><action type="remove" id="j"/></action>
            <action type="visible" id="-1"/>
            <action type="group"><action type="talk" id="-1" text="Waits for a tap"/></action>
            """);
        See("Waits for a tap");
        Wait(1);
        Click("btn_full");
        Ends(seconds: 1);
        Expect(() => AppMap.Instance.me!.GoBase.ActiveSelf);
        Expect(() => AppMap.Instance.monsterList is [{ MonsterVo.id: 1001 }]); // one with AI stays
    }

    public void The_hero_takes_other_shapes_and_its_bust_goes_when_another_speaks()
    {
        AsVeteran(map: Town);
        Play("""
            <action type="change" targetType="npc" id="100001" att="1"/><action type="aside" text="As the mayor" duration="60"/>
            <action type="change" targetType="me" att="1"/><action type="change" targetType="awake" id="1" att="1"/>
            <action type="find_npc" id="n" npcId="100001"/>
            <action type="talk" id="-1" text="Better?" delay="1"/><action type="talk" id="n" text="Much better."/>
            """);
        See("As the mayor");
        Expect(() => Me.ChangedBody);
        Click("btn_full");
        See("Much better.");
        Wait(1.5f);
        Station("another speaks");
        Expect(() => !Me.ChangedBody && Me.FightSpirit!.lvl == 1 && !ViewTree.go.Find("BustRoot/my_bust")!.ActiveSelf);
        Click("btn_full");
        Ends();
    }

    public void An_npc_that_a_script_makes_runs_straight_to_its_place()
    {
        AsBeginner();
        Expect(() => NPCBustMgr.CreateNpc(new() { Id = 1 }) == null);
        var mayor = NPCBustMgr.CreateNpc(new() { Id = 100001 })!;
        Until(() => mayor.GoCloth.Exists);
        var (body, start) = (mayor.GoBase.Transform, mayor.GoBase.Transform.Position);
        var goal = mayor.GoBase.Add<StoryRoleMove>().TargetPos = start with { X = start.X + 3.888f };
        Wait(0.5f);
        Expect(() => Math.Abs(body.Position.X - start.X - 1.944f) < 0.3f);
        Until(() => body.Position == goal, 1);
    }

    public void A_reconnect_ends_the_story_without_a_call_back()
    {
        WithStories();
        AsBeginner();
        var ended = 0;
        Open(() => Stories.PlayReceiveTaskStory(100002, () => ended++));
        See("That one is Gerald");
        Open(ViewManager.ReConnect);
        Ends(seconds: 0.1f);
        Expect(() => ended == 0 && LocalVarManager.GetBool(FirstStory));
    }

    private static void Opens(StoryView _)
    {
        var story = new ScriptBaseEntry { ScriptName = "pet2" };
        StoryMode.Instance.LoadActionData(story, () => Stories.LoadDataCallback(story, null));
    }

    /// <summary>Plays these actions in place of those of a story.</summary>
    private void Play(string actions) => Open(() =>
    {
        StoryMode.Instance.ReadScript($"<script>{actions}</script>");
        StoryView.Instance.OpenView(new ScriptBaseEntry { ScriptName = "trial" });
    });

    private void HandIn(uint task, int level)
    {
        WithStories();
        HandInAt(task, level);
        Opened<StoryView>();
    }

    private void WatchHandIn(uint task, int level, float seconds)
    {
        HandIn(task, level);
        Watch("story", seconds);
        Ends();
        Closed<CopyAwardView>();
    }

    /// <summary>Goes into the dungeon of a task, with a star in those before it.</summary>
    private void EnterFor(uint task, int level, params uint[] before)
    {
        WithStories();
        AtTask(task, level, stage: hero => Array.ForEach(before, map => hero.Record<Grades>().ByMap[map] = 1));
        var dungeon = Tasks.TaskCopyMapId;
        Open(() => MapMode.Instance.changeScene(dungeon));
        Arrive(dungeon);
    }

    private void WinFor(uint task, int level, params uint[] before)
    {
        EnterFor(task, level, before);
        Until(() => Dungeon.WaveNumber == 1, 10);
        Wait(1);
        Dungeon.Win();
        foreach (var beast in Dungeon.Beasts.FindAll(static beast => beast.IsAlive)) Dungeon.Fell(beast, Hero);
    }

    private void Watch(string name, float seconds, int pictures = 12)
    {
        Opened<StoryView>(15);
        Strip(name, seconds, pictures);
        Closed<StoryView>(30);
    }

    /// <summary>The player has the hero, the camera and the screen back.</summary>
    private void Ends(float seconds = 30)
    {
        Closed<StoryView>(seconds);
        Expect(() => !MapMode.InStory && Playing == null && MyCamera.Instance!.Enabled && Camera.Main!.Get<StoryCameraMove>() == null && UIEvents.Enabled);
        See("btn_head");
    }
}
