using com.game.module.Map;
using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

public sealed class OtherAccountRoads : Road
{
    private const string Secret = "a word between veterans";
    private const uint FirstMap = 10000, FarMap = 10004, UnknownCoat = 23003;

    private static IEnumerable<Widget> Shown => Screen.Panels.SelectMany(static panel => panel.GetAllBelow<Widget>()).Where(Screen.IsShown);

    /// <summary>Two beginners must find the same game, though a veteran has played between them.</summary>
    public void Nothing_of_one_player_is_left_to_the_next()
    {
        AsBeginner();
        var fresh = WhatThereIs();

        SignInAs("Mirabel", Newcomers.MakeVeteran);
        Click("ChatSmallView/background2");
        Type("inp_msg", Secret);
        Click("bottom/btn_send");
        See(Secret);
        Click("btn_close");
        Click("btn_beibao");
        Click("BagView/btn_close");
        ClickInMenu("btn_wing");
        Click("btn_upauto");

        SignInAs("Tansy");
        Station("the next beginner");
        Expect(() => string.Join(", ", WhatThereIs().Except(fresh)), "");
        Click("ChatSmallView/background2");
        Gone(Secret);
        Gone("Mirabel");
    }

    public void Rules_do_not_outlast_their_reader()
    {
        AsBeginner();
        Open(static () => RulesView.instance.ShowWindow("Rules", "Wipe your boots.", null));
        See("Wipe your boots.");
        SignInAgain();
        Expect(static () => !RulesView.instance.visible);
    }

    /// <summary>News of a sweetheart, a tick, a line that was not sent, and a walk over several maps.</summary>
    public void Nobody_goes_on_where_another_player_has_stopped()
    {
        WithAdvice();
        AsBeginner(map: FirstMap, stage: Grown);
        Me.loveOnline = true;
        Me.loveName = "Odette";
        Me.loveId = Cast["Odette"].Id;
        Me.loveState = LoveState.Love;
        Open(() => MarryMode.Instance.DataUpdate(MarryMode.UPDATE_LOVE_ONLINE));
        See("loveOnline");
        Hero.Give(Item(UnknownCoat));
        Click("ckb_danxuan_gou");
        Click("EquipIdentifyView/btn_close");
        Click("ChatSmallView/background2");
        Type("inp_msg", Secret);
        Click("btn_close");
        Open<MapView>();
        Click("MapView.World");
        Click(BaseDataMgr.instance.GetMapVo(FarMap)!.name);
        Expect(() => AutoRoad.rolePaths.Contains(FarMap));

        SignInAs("Tansy", Grown);
        var arrival = Here;
        Gone("loveOnline");
        Hero.Give(Item(UnknownCoat));
        Opened<EquipIdentifyView>();
        Station("the next player");
        Wait(5);
        Expect(() => Here, arrival);
        Click("ChatSmallView/background2");
        Reads("inp_msg", "");
    }

    public void The_next_player_hears_the_game_though_a_clip_was_playing()
    {
        AsVeteran();
        SystemSettingMode.Instance.WorldVoice = true;
        var clip = Hero.World.Voices!.Keep(new byte[15 * 2 * SoundMgr.SOUND_SAMPLE]);
        Push(Cast["Nan"].Line(ChatRules.ToWorld, "......", clip, 15));
        Expect(() => SoundMgr.Instance.Mute);
        SignInAgain();
        Expect(() => !SoundMgr.Instance.Mute);
    }

    private static void Grown(Hero hero)
    {
        hero.Map = FirstMap;
        hero.SetLevel(50);
    }

    /// <summary>The widgets of the main screen, those of the bag, and the timers that run.</summary>
    private HashSet<string> WhatThereIs()
    {
        Wait(20); // greetings and fanfares are over
        var timers = Timers.Callbacks.Select(static call => call.Method).Where(static method => method.DeclaringType != typeof(PlayerControler)); // passers-by
        HashSet<string> found = [.. timers.Select(static method => $"timer {method.DeclaringType}.{method.Name}"), .. Paths()];
        Click("btn_beibao");
        Wait(1);
        found.UnionWith(Paths());
        Click("BagView/btn_close");
        return found;

        static IEnumerable<string> Paths() => Shown.Select(static widget => Screen.PathOf(widget.Object))
            .Where(static path => !path.StartsWith("hudview", StringComparison.Ordinal) && !path.Contains("ChatSmallView", StringComparison.Ordinal));
    }

    private void SignInAs(string name, Action<Hero>? stage = null)
    {
        var last = Hero;
        Open(() => AppNet.main.ShowSDKLoginView(true));
        Opened<LoginView>(20);
        Expect(() => !last.IsOnline); // nobody invites who has said goodbye
        var hero = Server.World.Create(name, name, job: 1, sex: 1, server: 1);
        stage?.Invoke(hero);
        Trip.SignIn(name, world: 1, new(IsVeteran: false));
    }
}
