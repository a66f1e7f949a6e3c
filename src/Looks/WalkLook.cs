using System.Collections;
using System.Numerics;
using com.game.Public.core;
using com.game.vo;
using com.world.bases;
using com.world.path;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>A meadow on which the player walks: by keys, by the joystick in the corner and by taps. Others are about their own business.</summary>
public sealed class WalkLook : Look
{
    private const int Side = 40;
    private const float Middle = Side * TileConstant.TILE_SIZE / 2;
    private static readonly Vector3 Start = new(Middle, 0, Middle);

    /// <summary>What stands in the way, in tiles.</summary>
    private static readonly (string Model, int X, int Z)[] Things =
        [("crate", 15, 24), ("crate", 16, 24), ("crate", 16, 23), ("lamp_post", 24, 25), ("lamp_post", 12, 15), ("crate", 26, 14)];

    private MeControler? Hero => AppMap.Instance.me?.Controller as MeControler;

    public override void Show()
    {
        LiveClient.Start();
        HudView.On(ViewTree.go.Find("hudview")!).StartLoadAsset();
        LayGround();
        FollowingCamera.Start(Start);

        var me = MeVo.instance;
        (me.job, me.ModelID, me.fashionId, me.X, me.Y) = (1, "100001", 0, Start.X, Start.Z);
        DisplayCreater.CreateMe(me);
        Enter(DisplayCreater.CreatePlayer(new() { Id = 2, job = 2, Name = "Ember", X = 8, Y = 15 }));
        Enter(DisplayCreater.CreatePlayer(new() { Id = 3, job = 3, Name = "Sly", X = 16, Y = 9 }));
        Enter(DisplayCreater.CreatePlayer(new() { Id = 4, job = 1, Name = "Bran", X = 17, Y = 16 }));
        foreach (var (kind, x, z) in new[] { (1002u, 9f, 9f), (1001u, 15f, 17f), (1003u, 18f, 12f) })
            Enter(DisplayCreater.CreateMonster(new MonsterVo { Id = kind, monsterId = kind, X = x, Y = z }));
        DisplayCreater.CreateNpc(new NpcVo { Id = 1, X = 11.2f, Y = 15.4f });

        var corner = new SceneObject("corner", ViewTree.go);
        corner.Transform.LocalPosition = new(-480, -320, 0);
        JoystickView.Instance.OpenView(corner.Transform, new(150, 140, 0));
    }

    /// <summary>Walks by keys, by joystick and by a tap.</summary>
    public override IEnumerable Try(Visitor visitor)
    {
        for (var frame = 0; frame < 60 && Hero?.ACTControler is not { isStart: true }; frame++) yield return null;
        visitor.Expect(Hero != null);

        visitor.Input.Held.Add(Key.D);
        for (var frame = 0; frame < 30; frame++) yield return null;
        visitor.Input.Held.Clear();
        yield return null;
        var place = Hero!.Transform.Position;
        visitor.Expect(Vector3.Distance(place, Start) > 3);

        var stick = JoystickView.Instance.FindChild("joystick")!.Transform.Position;
        yield return visitor.Drag(stick, stick + new Vector3(0, 0.1f, 0));
    }

    private static void LayGround()
    {
        Meadow.Lay(60, 9);
        World.Find("ground")!.Transform.Position = World.Find("plants")!.Transform.Position = Start;
        var map = new MapDataVo { map_id = 1, tileRow = Side, tileCol = Side, tiles = new byte[Side, Side] };
        for (var z = 0; z < Side; z++)
            for (var x = 0; x < Side; x++) map.tiles[z, x] = TileConstant.ROAD_TYPE;
        foreach (var (model, x, z) in Things)
        {
            Cast.Enter($"Model/Prop/{model}.assetbundle", new(TileConstant.ToWorld(x), 0, TileConstant.ToWorld(z)), x * 40);
            map.tiles[z, x] = TileConstant.BLOCK_TYPE;
        }
        AutoRoad.GetAstar().Init(map);
    }

    /// <summary>Lets somebody stroll about from now on.</summary>
    private static void Enter(BaseDisplay? display) => Timers.After(Randomizer.Range(1f, 3f), () => Stroll(display));

    private static void Stroll(BaseDisplay? display)
    {
        if (display?.Controller is ActionControler walker && !walker.IsWalking)
            AutoRoad.moveTo(walker, new(Middle + Randomizer.Range(-6f, 6f), 0, Middle + Randomizer.Range(-6f, 6f)), 0, null, false);
        Timers.After(Randomizer.Range(2f, 5f), () => Stroll(display));
    }
}
