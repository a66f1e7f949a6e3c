using System.Collections;
using System.Numerics;
using com.game;
using com.game.account;
using com.game.manager;
using com.game.module.Map;
using com.game.module.Mount;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks;
using Proto;

namespace Lanternvale.Desktop.Touring;

/// <summary>From the sign-in to the first monsters.</summary>
internal sealed class FirstRoad(Visitor player)
{
    private const uint Town = 10000, Meadow = 10001, Mossback = 1001, PaperWings = 3001;

    private Vector3 _before;

    public IEnumerable<Station> Stations =>
    [
        new("sign-in", "the login panel knows a server", () => LoginView.Existing is { IsOpened: true, Info: not null }),
        new("new-hero", "a hero stands on the stage", () => RoleCreateView.Existing?.gameObject?.Get<Panel>() is { Alpha: > 0.9f }, SignIn()),
        new("town", "people and townsfolk with their names are there", () => IsOn(Town) && People >= 5 && Townsfolk >= 5, Begin()),
        new("keys", "the hero has walked", () => Way > 2, Hold(Key.D, 40)),
        new("joystick", "the hero has walked", () => Way > 2, PushStick(40)),
        new("tap", "the hero has walked to the place, and stands", () => Way > 1 && !Hero!.IsWalking, TapHalfwayBack()),
        new("mounted", "the hero sits on its mount", () => Me?.GoMount is { ActiveInWorld: true }, Ride(1)),
        new("riding", "the hero has ridden", () => Way > 3, Hold(Key.A, 40)),
        new("on-foot", "the mount has gone", () => !Me!.GoMount.Exists, Ride(0)),
        new("wings", "the hero wears wings", () => Me?.GoWing is { ActiveInWorld: true }, PutOnWings()),
        new("map", "the map of the town is open", () => SubCurMapView.Instance.IsOpened, OpenMap()),
        new("gate", "the hero stands before the gate", () => Way > 3 && !Hero!.IsWalking, WalkToTheGate(before: 2.5f)),
        new("meadow", "the way leads through the gate into the meadow", () => IsOn(Meadow), WalkToTheGate()),
        new("monsters", "some monsters rest, others roam", () => !Hero!.IsWalking && Monsters(ActionState.IDLE) > 0 && Monsters(ActionState.RUN) > 0, WalkToMonsters()),
    ];

    private static MeDisplay? Me => AppMap.Instance.me;
    private static MeControler? Hero => Me?.Controller as MeControler;
    private static int People => AppMap.Instance.playerList.Count(static one => one.Controller?.GoName is { ActiveInWorld: true });
    private static int Townsfolk => AppMap.Instance.NpcDisplayList.Count(static one => one.Controller?.GoName is { ActiveInWorld: true });

    /// <summary>How far the hero has come since it set out.</summary>
    private float Way => Vector3.Distance(Hero!.Transform.Position, _before);

    private static bool IsOn(uint map) => MapParser.Instance.MapId == map && !MapMode.IsChangingScene && Hero != null && StartLoadingView.Existing is not { IsOpened: true };

    private static int Monsters(int state) => AppMap.Instance.monsterList.Count(one => one.Controller?.ACTControler?.State == state);

    private IEnumerable SignIn()
    {
        var login = LoginView.Instance;
        yield return player.Click(login.FindInChild<TextInput>("denglu/inp_account")!.Transform.Position);
        yield return player.Type("Tourist");
        yield return player.Click(login.FindInChild<Button>("denglu/btn_daanniu2")!.Transform.Position);
        while (CartoonView.Existing?.gameObject == null) yield return null;
        for (var page = 0; page < 2; page++) CartoonView.Instance.OnClick();
    }

    private IEnumerable Begin()
    {
        yield return player.Click(RoleCreateView.Instance.FindInChild<Button>("anchor/btn_enter")!.Transform.Position);
    }

    private IEnumerable Hold(Key key, int frames)
    {
        SetOut();
        player.Input.Held.Add(key);
        for (var frame = 0; frame < frames; frame++) yield return null;
        player.Input.Held.Clear();
    }

    private IEnumerable PushStick(int frames)
    {
        SetOut();
        var stick = Camera.ForLayer(Layers.UI)!.WorldToScreen(JoystickView.Instance.FindChild("joystick/button")!.Transform.Position);
        for (var frame = 0; frame < frames; frame++)
        {
            (player.Input.Pointer, player.Input.PointerHeld) = (new(stick.X + Math.Min(frame * 5, 40), stick.Y), true);
            yield return null;
        }
        player.Input.PointerHeld = false;
    }

    /// <summary>At a place where the hero has just been.</summary>
    private IEnumerable TapHalfwayBack()
    {
        var place = Vector3.Lerp(_before, Hero!.Transform.Position, 0.5f);
        SetOut();
        var at = Camera.Main!.WorldToScreen(place);
        yield return player.Click(new Vector2(at.X, at.Y));
        for (var frame = 0; frame < 30; frame++) yield return null;
    }

    private static IEnumerable Ride(byte grade)
    {
        MountControl.Instance.MountRide(Mossback, grade);
        yield return null;
    }

    private static IEnumerable PutOnWings()
    {
        AppNet.gameNet.send(Module_72.write_72_2(PaperWings));
        yield return null;
    }

    private static IEnumerable OpenMap()
    {
        MapView.Instance.OpenView();
        yield return null;
    }

    private IEnumerable WalkToTheGate(float before = 0)
    {
        MapView.Instance.CloseView();
        var gate = MapParser.Instance.mapDataVo!.transfers.First(static way => way.tar_Map == Meadow);
        yield return WalkTo(new(gate.x + before, 0, gate.z + before));
    }

    private IEnumerable WalkToMonsters()
    {
        var nearest = AppMap.Instance.monsterList.MinBy(one => Vector3.Distance(one.Controller!.Transform.Position, Hero!.Transform.Position))!;
        yield return WalkTo(nearest.Controller!.Transform.Position);
    }

    private IEnumerable WalkTo(Vector3 place)
    {
        SetOut();
        AutoRoad.moveTo(Hero, place, 0, null, false);
        yield return null;
    }

    private void SetOut() => _before = Hero!.Transform.Position;
}
