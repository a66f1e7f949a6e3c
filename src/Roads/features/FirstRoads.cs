using com.game.module.Map;

namespace Lanternvale.Roads;

/// <summary>From the sign-in to the first monsters.</summary>
public sealed class FirstRoads : Road
{
    private const uint Town = 10000, Meadow = 10001, Cellars = 20011, Mossback = 70001, PaperWings = 3001;

    private static AppMap Scene => AppMap.Instance;
    private static bool IsWalking => Scene.me!.Controller is MeControler { IsWalking: true };

    public void New_player()
    {
        SignIn();
        TaskModel.Instance.isAutoTask = false; // this one is not led by the hand
        LookAround();
        LeaveTown();
    }

    public void A_picture_that_comes_late_leaves_the_next_news_alone()
    {
        AsBeginner();
        var file = Files.PersistentFolder + "/mill.png";
        Files.Write(file, PictureFile.EncodePng(new("mill", 2, 2)));
        List<AnnounceEntry> news = [new("", "file://" + file, ""), new("The mill has a new wheel", null, "")];
        Open(() => UpdateAnnounceView.Instance.ShowWindow("News", news));
        Opened<UpdateAnnounceView>();
        Wait(1);
        var next = Find<Button>("btn_get");
        Open(() =>
        {
            UpdateAnnounceView.Instance.ShowWindow("News", news);
            next.onClick!(next.Object);
        });
        Wait(1);
        Reads("announce", "new wheel");
    }

    public void Mount_and_wings()
    {
        AsVeteran();
        Hero.Show(MapTypeConst.ROLE_UPDATE_MOUNT, Mossback, 1, (ulong)Row<SysMount>(Mossback).speed[0], 0);
        Expect(() => Scene.me!.GoMount is { ActiveInWorld: true });
        Station("mounted");
        Hold(Key.A);
        Walks(3, () => Strip("riding", seconds: 1.3f));
        Release();

        Hero.Show(MapTypeConst.ROLE_UPDATE_MOUNT, 0, 0, 0, 0);
        Expect(() => !Scene.me!.GoMount.Exists);
        Hero.Show(MapTypeConst.RoleWingChange, PaperWings, 0);
        Expect(() => Scene.me!.GoWing is { ActiveInWorld: true });
        Station("wings");
    }

    public void Escape_closes_what_is_open_and_asks_before_it_leaves()
    {
        AsBeginner(level: 20);
        Open<FameView>();
        Click("btn_rules");
        Press(Key.Back);
        Expect(() => !RulesView.instance.visible && IsOpen<FameView>());
        Press(Key.Back);
        Closed<FameView>();
        RaiseMenu();
        Press(Key.Back);
        Expect(() => MainBottomRightView.Instance.IsHideIcon);

        Press(Key.Back);
        Station("question");
        See("QuitAlertView.Message");
        Stays(() => Here, () => Hold(Key.D, 0.5f));
        Press(Key.Back);
        Gone("QuitAlertView.Message");
        Expect(() => !App.QuitRequested);

        Press(Key.Back);
        See("QuitAlertView.Message");
        Hero.SendTo(Server.World.Places[Meadow]);
        Gone("QuitAlertView.Message");
        Arrive(Meadow);

        Press(Key.Back);
        Confirm();
        Expect(() => App.QuitRequested);
    }

    public void Escape_turns_the_opening_pictures_and_asks_nobody_in_a_hurry_whether_to_quit()
    {
        AtSignIn();
        Type("Tourist");
        Click("btn_daanniu2");
        See("CartoonView_100");
        while (!IsOpen<RoleCreateView>()) Press(Key.Back);
        Stays(() => Questions.Current, () => Press(Key.Back));
    }

    public void Enter_turns_the_opening_pictures_and_begins_only_with_a_hero_who_has_been_seen()
    {
        AtSignIn();
        Type("Tourist");
        Click("btn_daanniu2");
        See("CartoonView_100");
        Press(Key.Enter);
        Gone("CartoonView_100", seconds: 1);
        Press(Key.Enter);
        Opened<RoleCreateView>();
        Stays(IsOpen<RoleCreateView>, () =>
        {
            for (var times = 0; times < 4; times++)
            {
                Press(Key.Enter);
                Wait(1);
            }
        });

        var proposed = Find<TextInput>("inp_name").Text;
        Click("inp_name");
        Wait(1); // or it would be a double click
        Click("inp_name");
        Press(Key.Backspace);
        Expect(() => Find<TextInput>("inp_name").Text.Length, proposed.Length - 1);

        Click("btn_random");
        Click("inp_name");
        Drag("turn", 60, 0);
        Type("Wren");
        Press(Key.Enter);
        Arrive(Town);
        Expect(() => Me.Name, "Wren");
    }

    public void A_name_may_be_typed_at_once_and_Enter_begins()
    {
        AtSignIn();
        Type("Tou");
        Press(Key.Back);
        See("QuitAlertView.Message");
        Press(Key.Back);
        Type("rist");
        Expect(() => Find<TextInput>("inp_account").Text, "Tourist");
        Click("btn_daanniu2");
        See("CartoonView_100");
        while (!IsOpen<RoleCreateView>()) Press(Key.Back);
        Expect(() => Find<TextInput>("inp_name").Text != "");
        Type("Wr");
        Click("inp_name");
        Type("en");
        Open(static () => Lifetimes.Player.Tell("The world is full."));
        Stays(IsOpen<RoleCreateView>, () => Press(Key.Enter)); // that was for the news above it
        Press(Key.Back);
        Press(Key.Enter);
        Arrive(Town);
        Expect(() => Me.Name, "Wren");
    }

    public void Enter_quits_when_asked_and_a_lesson_is_not_interrupted_by_questions()
    {
        WithGuides();
        AsBeginner(level: 20, map: Cellars);
        Open(static () => GuideScriptManager.Instance.BeginScript(GuideType.GuideFirstFight2));
        Expect(static () => GuideModel.Instance.IsShowGuide);
        Stays(static () => Questions.Current, () => Press(Key.Back));
        Until(static () => !GuideModel.Instance.IsShowGuide, 10);

        Press(Key.Back);
        See("BattleView_600");
        Press(Key.Enter);
        Arrive(Town);
        Press(Key.Back);
        See("QuitAlertView.Message");
        Press(Key.Enter);
        Expect(() => App.QuitRequested);
    }

    private void SignIn()
    {
        AtSignIn();
        Click("btn_daanniu2");
        Toast("LoginView_1900");
        Type("To");
        Click("currentserver");
        Click("ServerListView/btn_close");
        Type("urist");
        Station("sign-in");
        Click("btn_daanniu2");
        See("CartoonView_100");
        Station("comic");
        Click("CartoonView/bg");
        Gone("CartoonView_100", seconds: 1);
        Click("CartoonView/bg");
        Opened<RoleCreateView>();
        Station("new-hero");
        Me.showWelcome = true; // it would send the player off; MainScreenRoads has it
        Click("btn_enter");
        Arrive(Town);
        Expect(() => Named(Scene.playerList) >= 5 && Named(Scene.NpcDisplayList) >= 5);
        Station("town");
    }

    private void LookAround()
    {
        Walks(2, () => Hold(Key.D, 1.3f));
        Station("keys");
        var turn = Here;
        Walks(2, () => Drag("Joystick/Button", 40, 0, seconds: 1.3f));
        Station("joystick");
        Walks(1, () => Tap(Vector3.Lerp(turn, Here, 0.7f)));
        Until(() => !IsWalking);
        Station("tap");

        Open<MapView>();
        Reads("mapElement/title", "Lanternvale ");
        Reads("subType/100001/name", "Mayor");
        Station("map");
        Click("btnClose");
        Closed<MapView>();
    }

    private void LeaveTown()
    {
        var way = Scene.GetMapPointByMapid(Meadow)!;
        var gate = new Vector3(way.x, 0, way.z);
        WalkTo(gate + new Vector3(-2, 0, 2)); // above it on the screen
        Station("gate");
        WalkTo(gate, near: 0);
        Arrive(Meadow);
        Station("meadow");

        WalkTo(Scene.monsterList.Select(static one => one.Controller!.Transform.Position).MinBy(place => Vector3.Distance(place, Here)), near: 3);
        Until(() => Monsters(ActionState.IDLE) > 0 && Monsters(ActionState.RUN) > 0);
        Station("monsters");
    }

    private void Walks(float way, Action by)
    {
        var from = Here;
        by();
        Expect(() => Vector3.Distance(from, Here) > way);
    }

    private static int Named(IEnumerable<BaseDisplay> actors) => actors.Count(static one => one.Controller?.GoName is { ActiveInWorld: true });

    private static int Monsters(int state) => Scene.monsterList.Count(one => one.Controller?.ACTControler?.State == state);
}
