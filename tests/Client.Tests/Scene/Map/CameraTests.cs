/*
 * Checks how MyCamera follows a point, stops at the edges of the background picture and picks its
 * size. The constructor enters map 10000, builds a far layer and an eye and calls InitMap; the
 * tests then call Move directly instead of running frames. Dispose resets the static and shared
 * state that the tests change.
 */
using System.Numerics;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public sealed class CameraTests : IDisposable
{
    private readonly SmallWorld _world = new();
    private readonly MyCamera _camera;

    public CameraTests()
    {
        SmallWorld.Enter(10000);
        var far = new SceneObject("far");
        MapParser.Instance.FarLayer1 = far.Transform;
        var eye = new SceneObject("eye") { Tag = "MainCamera" };
        eye.Transform.LocalEuler = new(38, -45, 0);
        // An orthographic size is half the view's height, so 3.2 gives the 6.4 units that
        // EdgesAfter reckons with.
        eye.Add<Camera>().Size = 3.2f;
        _camera = eye.Add<MyCamera>();
        _camera.InitMap();
    }

    private static com.game.module.Npc.NpcDialogView Dialog => com.game.module.Npc.NpcDialogView.Instance;

    public void Dispose()
    {
        MapParser.Instance.FarLayer1 = null;
        Dialog.npcDisPlayTf = null;
        Dialog.npcDisPlay = default;
        MyCamera.stopMove = false;
        _world.Dispose();
    }

    /// <summary>The picture's middle is the world's origin here: 20 by 10 units, and the view is 6.4 high.</summary>
    private Vector2 EdgesAfter(Vector3 followed)
    {
        // Move returns true once the camera rests. The clock advances between calls so that a
        // smoothed move gets on, and 400 rounds bound the loop.
        for (var i = 0; i < 400 && !_camera.Move(followed, true, false, false, 0); i++) Clock.Advance();
        var seen = _camera.MainCamera.WorldToScreen(MapParser.Instance.FarLayer1!.Position);
        var unit = _camera.MainCamera.PixelHeight / 6.4f;
        // Pixels become units, then half of the 20 by 10 picture is taken off, which leaves its
        // left and lower edge as seen from the screen's corner. Zero means the edges meet.
        return new(seen.X / unit - 10, seen.Y / unit - 5);
    }

    [Fact]
    public void Up_on_the_screen_is_yaw_minus_45_and_right_is_45()
    {
        _camera.Move(Vector3.Zero, false, true, true, 0);
        var middle = See(default);
        // With a yaw of -45 an equal step along X and Z goes purely sideways on the screen, and
        // -1, 1 goes purely upwards.
        var right = See(new(1, 0, 1));
        var up = See(new(-1, 0, 1));
        Assert.True(right.X > middle.X && MathF.Abs(right.Y - middle.Y) < 0.01f);
        Assert.True(up.Y > middle.Y && MathF.Abs(up.X - middle.X) < 0.01f);

        Vector3 See(Vector3 at) => _camera.MainCamera.WorldToScreen(at);
    }

    [Fact]
    public void The_picture_covers_the_screen_to_its_edge_and_the_camera_comes_to_rest()
    {
        var left = EdgesAfter(new Vector3(-20, 0, -20));
        Assert.Equal(0, left.X, 0.02f);
        Assert.True(_camera.Move(new(-20, 0, -20), true, false, false, 0));
        var view = _camera.MainCamera.Aspect * 6.4f;
        // At the right end the picture's right edge meets the screen's, so its left edge lies at
        // the view's width less 20: a view 11 wide would give -9.
        Assert.Equal(view - 20, EdgesAfter(new Vector3(20, 0, 20)).X, 0.02f);
        // A point far down the screen, so here the lower edge must meet the screen's.
        Assert.Equal(0, EdgesAfter(new Vector3(30, 0, -30)).Y, 0.02f);
    }

    [Fact]
    public void It_holds_still_while_the_scene_shakes_unless_it_must_go()
    {
        var before = _camera.Transform.Position;
        MyCamera.stopMove = true;
        Assert.False(_camera.Move(new(3, 0, 3), true, false, false, 0));
        Assert.Equal(before, _camera.Transform.Position);
        // The two added flags make Move act in spite of stopMove. The eye then stands 100 units
        // back along its own view from the followed point, raised by the last argument, 2.
        _camera.Move(new(3, 0, 3), true, true, true, 2);
        Assert.Equal(new Vector3(3, 2, 3) - _camera.Transform.Forward * 100, _camera.Transform.Position);
    }

    [Fact]
    public void Its_size_follows_the_kind_of_map_and_who_is_spoken_to()
    {
        Assert.Equal(3.2f, MyCamera.MainCameraSize, 0.001f);
        SmallWorld.Enter(20011);
        Assert.Equal(3.5f, MyCamera.MainCameraSize, 0.001f);
        Dialog.npcDisPlayTf = new SceneObject("npc").Transform;
        Dialog.npcDisPlay = Vector3.One;
        // The map still asks for 3.5 here, so a dialog partner with a display setting goes before
        // the kind of map.
        Assert.Equal(2, MyCamera.MainCameraSize);
    }
}
