/*
 * Sets up a small tile map with obstacles, a player and some wandering others, and checks three
 * ways of walking. Show loads the data, lays the ground, starts the camera and opens the joystick,
 * and a timer calls Populate later. Until then Hero is null, so Try waits before it touches the
 * player. Each of the others goes through Enter into Stroll, which sends it to a random spot near
 * the middle and books its own next turn.
 */
using System.Collections;
using System.Numerics;
using com.game.manager;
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
    private const int Side = 80;
    /// <summary>
    /// The centre of the square map in world units; the player, the others and the strolling
    /// targets are all placed relative to it.
    /// </summary>
    private const float Middle = Side * TileConstant.TILE_SIZE / 2;
    private static readonly Vector3 Start = new(Middle, 0, Middle);

    /// <summary>What stands in the way, in tiles.</summary>
    private static readonly (string Model, int X, int Z)[] Things =
        [("crate", 35, 44), ("crate", 36, 44), ("crate", 36, 43), ("lamp_post", 44, 45), ("lamp_post", 32, 35), ("crate", 46, 34)];

    /// <summary>
    /// Null until Populate has made the player, and also when the controller is of another type.
    /// </summary>
    private MeControler? Hero => AppMap.Instance.me?.Controller as MeControler;

    public override void Show()
    {
        // The ground and its path data are laid here, well before Populate adds anyone who walks
        // on them.
        GameData.Load();
        LayGround();
        FollowingCamera.Start(Start);
        Timers.After(1, Populate); // by then shadows and names are there
        var corner = new SceneObject("corner", ViewTree.go);
        corner.Add<Anchor>().Side = Pivot.BottomLeft;
        JoystickView.Instance.OpenView(corner.Transform, new(150, 140, 0));
    }

    private static void Populate()
    {
        GameData.Me(job: 1, "Rowan", Start);
        // The first letter's character code serves as the Id, 69 for "Ember" and 83 for "Sly", so
        // a further name must begin with a letter not yet taken. The records' Y holds the offset
        // along the ground's z axis.
        foreach (var (job, name, x, z) in new[] { ((byte)2, "Ember", -4f, 3f), ((byte)3, "Sly", 4f, -3f), ((byte)1, "Bran", 5f, 4f) })
            Enter(DisplayCreater.CreatePlayer(new() { Id = name[0], job = job, Name = name, Hp = 100, CurHp = 100, X = Middle + x, Y = Middle + z }));
        // The kind doubles as the Id, so each kind can appear only once in this list.
        foreach (var (kind, x, z) in new[] { (1002u, -3f, -3f), (1001u, 3f, 5f), (1003u, 6f, 0f) })
            Enter(DisplayCreater.CreateMonster(new MonsterVo { Id = kind, monsterId = kind, Hp = 100, CurHp = 100, X = Middle + x, Y = Middle + z }));
    }

    /// <summary>Walks by keys, by the joystick and by a tap.</summary>
    public override IEnumerable Try(Visitor visitor)
    {
        // These frames must outlast the timer that Show sets for Populate, or there is no hero
        // yet.
        foreach (var _ in Wait(80)) yield return null;
        visitor.Expect(Hero != null);
        var place = Place;

        visitor.Input.Held.Add(Key.D);
        foreach (var _ in Wait(30)) yield return null;
        visitor.Input.Held.Clear();
        yield return null;
        visitor.Expect(Vector3.Distance(Place, place) is > 3 and < 5);
        place = Place;

        // The button's place is read once, before the drag, so the pointer's targets stay put even
        // if the button follows the pointer.
        var stick = JoystickView.Instance.FindChild("joystick/button")!.Transform.Position;
        var camera = Camera.ForLayer(Layers.UI)!;
        // The pointer goes down on the button itself and then moves up in two steps of 30 pixels,
        // as a finger would, with ten frames at each place.
        foreach (var up in new[] { 0, 30, 60 })
        {
            var at = camera.WorldToScreen(stick);
            visitor.Input.Pointer = new(at.X, at.Y + up);
            visitor.Input.PointerHeld = true;
            foreach (var _ in Wait(10)) yield return null;
        }
        visitor.Expect(PadJoystick.IsPressed && Vector3.Distance(Place, place) > 1);
        visitor.Input.PointerHeld = false;
        foreach (var _ in Wait(20)) yield return null;
        visitor.Expect(!Hero!.IsWalking);
        // The place is taken again only after the hero has come to rest, so the distance below
        // comes from the tap alone.
        place = Place;

        // At 70 percent of the width and height the tap lies away from the middle of the screen,
        // which gives the hero some way to go.
        yield return visitor.Click(new Vector2(App.Graphics.Width * 0.7f, App.Graphics.Height * 0.7f));
        foreach (var _ in Wait(20)) yield return null;
        visitor.Expect(Vector3.Distance(Place, place) > 1);
    }

    private Vector3 Place => Hero!.Transform.Position;

    /// <summary>
    /// This yields numbers, not frames; time passes only because each caller's loop has its own
    /// yield return null.
    /// </summary>
    private static IEnumerable<int> Wait(int frames) => Enumerable.Range(0, frames);

    /// <summary>
    /// Draws the ground and fills the tile map to match it. The path finder gets the map last, when
    /// the obstacles are already marked.
    /// </summary>
    private static void LayGround()
    {
        Meadow.Lay(70, 9);
        World.Find("ground")!.Transform.Position = World.Find("plants")!.Transform.Position = Start;
        // Tiles are indexed by row and then column, [z, x], so the crate at X 35 and Z 44 blocks
        // tiles[44, 35].
        var map = new MapDataVo { map_id = 1, tileRow = Side, tileCol = Side, tiles = new byte[Side, Side] };
        for (var z = 0; z < Side; z++)
            for (var x = 0; x < Side; x++) map.tiles[z, x] = TileConstant.ROAD_TYPE;
        foreach (var (model, x, z) in Things)
        {
            // The model and the blocked tile come from the same entry, so what one sees and what
            // the path finder avoids agree.
            Cast.Enter($"Model/Prop/{model}.assetbundle", new(TileConstant.ToWorld(x), 0, TileConstant.ToWorld(z)), x * 40);
            map.tiles[z, x] = TileConstant.BLOCK_TYPE;
        }
        MapParser.Instance.mapDataVo = map;
        AutoRoad.GetAstar().Init(map);
    }

    /// <summary>Lets somebody stroll about from now on.</summary>
    private static void Enter(BaseDisplay? display) => Timers.After(Randomizer.Range(1f, 3f), () => Stroll(display));

    /// <summary>
    /// A turn is skipped while the figure has no fitting controller or is still walking. The next
    /// turn is booked either way, 2 to 5 later, so a figure that gets its controller late still
    /// starts to stroll.
    /// </summary>
    private static void Stroll(BaseDisplay? display)
    {
        if (display?.Controller is ActionControler walker && !walker.IsWalking)
            AutoRoad.moveTo(walker, new(Middle + Randomizer.Range(-6f, 6f), 0, Middle + Randomizer.Range(-6f, 6f)));
        Timers.After(Randomizer.Range(2f, 5f), () => Stroll(display));
    }
}
