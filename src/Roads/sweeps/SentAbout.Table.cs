using com.game.module.Map;
using Lanternvale.ProtocolMirror;
using PracticeSpot = Lanternvale.PracticeServer.Map.Spot;

namespace Lanternvale.Roads;

// What the hero can be about, and what he can be told.
internal sealed partial class SentAbout
{
    private const int Level = 34;
    private const uint Town = 10000, Meadow = 10001, Mothwood = 10002, Candlefrost = 10003;

    /// <summary>Main tasks: on foot and by a flight to Mothwood, to prey on the meadow, and to a dungeon.</summary>
    private const uint Walked = 100026, Flown = 100042, Prey = 100016, InDungeon = 100005;
    private const uint TurnipPatch = 20001;

    private static readonly uint[] World = [10009, Mothwood, 10008, 11111, 10004, Candlefrost, 10010, 10011, 10007, Town, Meadow, 10005];

    private sealed record State(string Name, Action Begin, uint Map = Meadow, uint Task = Flown);

    private sealed record Order(string Name, Action Give);

    private State[] States =>
    [
        new("standing", static () => { }),
        new("hunting", Hunt),
        new("on-the-way-to-his-prey", () => { Hunt(); Until(static () => AppMap.Hero is { IsWalking: true }); }),
        new("hunting-for-a-task", () => { ClickTask(); Until(static () => BattleMode.Instance.IsHalfAutoSystem, 60); }, Task: Prey),
        new("led-to-his-prey", () => { ClickTask(); Until(static () => AppMap.Hero is { IsWalking: true }); }, Task: Prey),
        new("led-on-foot", () => { ClickTask(); Until(static () => IsBound); }, Task: Walked),
        new("on-a-flight", () => { ClickTask(); See("autoFly"); }),
        new("just-landed", () => { ClickTask(); Arrive(Mothwood); }),
        new("flown-from-afar", () => { ClickTask(); Arrive(Mothwood); }, Map: Candlefrost),
        new("behind-a-window", () => Open<GoodsView>()),
        new("hunting-behind-a-window", () => { Hunt(); Open<GoodsView>(); }),
        new("beside-a-tip", () => Open(static () => TextTipsView.Instance.openView("Held words.", PopupRule.B_ManualRule, 0, 0))),
        new("following", () => { FollowLeader(); Until(() => IsWithLeader); }),
        new("back-from-a-dungeon", () => VisitDungeon(TurnipPatch)),
        new("back-from-his-tasks-dungeon", () => VisitDungeon(TurnipPatch), Task: InDungeon),
        new("in-a-dungeon", () => EnterDungeon(TurnipPatch)),
        new("in-a-talk", () => { PressPerson(); Opened<NpcDialogView>(60); }),
        new("after-a-long-talk-on-the-hunt", () => { Hunt(); TalkLong(); }),
        new("sitting", () => { Click("btn_onLineHook"); Expect(static () => Me.isOnlineHook()); }),
        new("risen", () => { Wait(1); Hero.Fall(); Opened<ReviveView>(15); Click("btn_safe"); Closed<ReviveView>(); }),
        new("called-away", () => { Hero.SendTo(new PracticeSpot(Elsewhere)); Arrive(Elsewhere); }),
        new("in-town", static () => { }, Map: Town),
        new("sent-to-a-person", PressPerson),
        new("sent-to-another-map", () => PressWorld(Town)),
        new("in-a-blow", () => Press(Key.J)),
        new("steered", TakeAStep),
        new("stopped", () => { Hunt(); Stop(); }),
    ];

    private Order[] Orders =>
    [
        new("nothing", static () => { }),
        new("a-tap", () => GoTo(FreeSpot(), Tap)),
        new("two-taps", () => GoTo(FreeSpot(), spot => { Tap(spot); Tap(spot); })),
        new("a-person-on-the-map", () => GoTo(PersonHere.Place, _ => PressPerson())),
        new("a-long-talk", TalkLong),
        new("world-here", () => { PressWorld(Me.mapId); _goal = (Me.mapId, Here); }),
        new("world-elsewhere", () => GoTo(Elsewhere, () => PressWorld(Elsewhere))),
        new("world-far-away", () => GoTo(Candlefrost, () => PressWorld(Candlefrost))),
        new("a-shoe", () => GoTo(Elsewhere, () => PressWorld(Elsewhere, "/fly"))),
        new("his-partners-call", () => { CallFrom(Elsewhere); GoTo(Elsewhere, FollowPartner); }),
        new("his-partners-call-refused", () => { CallFrom(Elsewhere); Cancel(); }),
        new("a-call-away", () => GoTo(Elsewhere, () => Hero.SendTo(new PracticeSpot(Elsewhere)))),
        new("a-leader", () => GoTo(Cast["Tamsin"].Map, FollowLeader)),
        new("auto", Fight),
        new("stop", Stop),
        new("a-step", TakeAStep),
        new("a-blow", () => Press(Key.J)),
        new("a-roll", () => Press(Key.Space)),
        new("his-task", () => { ClickTask(); Wait(2); }),
        new("a-shoe-to-his-task", () => { if (IsShown("panel/task/1/fly")) Click("panel/task/1/fly"); Wait(2); }),
        new("a-dungeon", () => GoTo(TurnipPatch, () => EnterDungeon(TurnipPatch))),
        new("a-dungeon-and-back", () => VisitDungeon(TurnipPatch)),
        new("a-look-into-the-bag", () => { Open<GoodsView>(); Click("BagView/btn_close"); }),
        new("a-long-look-into-the-bag", () => { Open<GoodsView>(); Wait(40); Click("BagView/btn_close"); }),
        new("a-lost-link", LoseLink),
        new("sitting-down", () => { _will = Will.Sits; if (!Me.isOnlineHook()) Click("btn_onLineHook"); }),
        new("midnight", () => Advance(TimeSpan.FromSeconds(Server.World.Clock.Until(Server.World.Clock.Midnight + WorldClock.Day)))),
    ];

    /// <summary>Those that are played with everything else.</summary>
    private static readonly string[] Telling =
    [
        "after-a-long-talk-on-the-hunt/nothing", "back-from-his-tasks-dungeon/nothing", "beside-a-tip/a-step", "flown-from-afar/his-partners-call",
        "following/a-call-away", "following/a-dungeon-and-back", "hunting/a-long-talk", "hunting/a-person-on-the-map", "hunting/a-tap", "hunting/stop",
        "hunting/world-far-away", "hunting-behind-a-window/world-here", "hunting-for-a-task/a-tap", "in-a-blow/world-elsewhere", "in-a-talk/a-person-on-the-map",
        "in-town/auto", "led-on-foot/nothing", "led-on-foot/world-here", "led-to-his-prey/a-call-away", "on-a-flight/world-elsewhere", "sitting/a-call-away",
        "steered/a-tap", "stopped/a-tap", "stopped/his-task",
    ];

    private static uint Elsewhere => Me.mapId == Town ? Meadow : Town;

    private static NpcDisplay PersonHere =>
        AppMap.Instance.GetNpcDisplay(Me.mapId switch { Town => 100001, Mothwood => 100201, _ => 100004 }) ?? throw new RoadFailure("nobody is here");

    private bool IsWithLeader =>
        Hero.Team() is { Leader: var leader } && Hero.Map == leader.Map && Math.Abs(Hero.X - leader.X) + Math.Abs(Hero.Y - leader.Y) < 12;

    private static void Stage(Hero hero, uint task)
    {
        var linnet = hero.World.Cast["Linnet"];
        TaskRules.StartAt(hero, task);
        if (hero.Map == Meadow) (hero.X, hero.Y) = (37, 60);
        hero.Couple(linnet, LoveState.Love);
        linnet.Record<LoveRules.Heart>().Rungs.AddRange([1, 2, 3, 4]);
    }

    private void GoTo(uint map, Action order) => GoTo((map, null), order);

    private void GoTo(Vector3 place, Action<Vector3> order) => GoTo((Me.mapId, place), () => order(place));

    private void GoTo((uint, Vector3?) goal, Action order)
    {
        _goal = goal;
        _isOrdered = true; // he may be there before the screen has come to rest
        order();
    }

    private void Hunt()
    {
        Fight();
        Until(static () => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 30);
    }

    private void Fight()
    {
        _will = Will.GoesOn;
        if (!IsLit) Click("btn_daguai");
    }

    private void Stop()
    {
        Fight();
        if (!IsLit) return; // nobody fights in town
        Click("btn_daguai");
        _will = Will.Stays;
    }

    private void ClickTask()
    {
        _will = Will.GoesOn;
        Click("panel/task/1/btn_renwu");
    }

    private void TakeAStep()
    {
        var from = Here;
        Hold(Key.D, 0.5f);
        if (Me.TeamFollowState || Vector3.Distance(from, Here) > Stride) return;
        if (IsOpen<TextTipsView>()) Faults.Add("the keys are dead beside a tip");
        else Fail("a window takes the keys");
    }

    private void PressPerson()
    {
        Click("container/btn_map");
        Click($"subType/{PersonHere.Vo!.Id}");
        if (IsOpen<MapView>() && !IsOpen<NpcDialogView>()) Click("MapView/btnClose");
    }

    private void PressWorld(uint map, string part = "")
    {
        Click("container/btn_map");
        Click("toggleWorld");
        Click($"worldMap/{Array.IndexOf(World, map)}{part}");
        if (Questions.Current != null) Confirm(); // in a dungeon he is asked first
    }

    private void FollowPartner()
    {
        Confirm();
        if (Questions.Current != null) Confirm(); // whether to leave a dungeon
    }

    private void TalkLong()
    {
        PressPerson();
        if (Me.TeamFollowState) return;
        Opened<NpcDialogView>(60);
        Wait(40);
        NpcDialogView.Instance.CloseView();
    }

    private void FollowLeader()
    {
        var leader = Cast["Tamsin"];
        leader.SendTo(new PracticeSpot(Meadow, 47, 81));
        Team.Found(leader, 0).Add(Hero);
        leader.Ask(new Request_50_24());
        Expect(static () => Me.TeamFollowState);
    }

    private void EnterDungeon(uint map)
    {
        Arrive(0);
        Open(() => MapMode.Instance.changeScene(map));
        Arrive(map);
    }

    private void VisitDungeon(uint map)
    {
        EnterDungeon(map);
        Wait(2);
        Click("container/btn_exit");
        Confirm();
        Until(() => Me.mapId != map);
        Arrive(0);
        Wait(2);
        if (Me.mapId == map) Faults.Add("he is back in the dungeon that he has left");
    }

    /// <summary>Who was told to stop waits still. Otherwise the new one knows nothing of what he was about.</summary>
    private void LoseLink()
    {
        if (_will != Will.Stays) _will = Will.GoesOn;
        Hero.Session!.Drop();
        Until(static () => !AppNet.main.connected);
        Until(static () => AppNet.main.connected);
        Arrive(0);
    }

    private void CallFrom(uint map)
    {
        var linnet = Cast["Linnet"];
        linnet.SendTo(new PracticeSpot(map));
        linnet.Ask(new Request_77_14());
        Until(static () => Questions.Current != null);
    }

    /// <summary>Open ground beside him that the player sees.</summary>
    private static Vector3 FreeSpot()
    {
        for (var way = 0; way < 16; way++)
        {
            var (sin, cos) = MathF.SinCos(way * MathF.Tau / 16);
            var spot = Here with { Y = 0 } + 3 * new Vector3(sin, 0, cos);
            if (MapParser.Instance.isCanMove(spot.X, spot.Z) && Hand.Aim(spot, out var pixel) == null && Picking.At(Camera.Main!, pixel) == null) return spot;
        }
        throw new RoadFailure("there is no open ground beside him");
    }
}
