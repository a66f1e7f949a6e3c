/*
 * Checks keys, pointer and picking by way of a headless input source. A test changes what the
 * source holds, and Input shows it after the next frame has passed. The picking test needs no
 * frame: it places boxes before a camera and asks which one a screen point hits.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class InputTests
{
    private readonly HeadlessInput _source = Headless.Start().Input;

    [Fact]
    public void Edges_last_one_frame()
    {
        _source.Held.Add(Key.Back);
        _source.PointerHeld = true;
        _source.Pointer = new(5, 6);
        Frames.Pass();
        Assert.True(Input.WentDown(Key.Back) && Input.PointerWentDown && Input.LastTouch == new Vector2(5, 6));

        Frames.Pass();
        Assert.True(Input.IsHeld(Key.Back) && !Input.WentDown(Key.Back) && Input.IsPointerHeld && !Input.PointerWentDown);

        _source.Held.Clear();
        _source.PointerHeld = false;
        _source.Pointer = new(7, 7);
        Frames.Pass();
        // The release at (7, 7) does not move LastTouch, which keeps the last place where the
        // pointer was held.
        Assert.True(!Input.IsHeld(Key.Back) && Input.PointerWentUp && Input.LastTouch == new Vector2(5, 6));
    }

    [Fact]
    public void Opposite_keys_cancel_out()
    {
        _source.Held.UnionWith([Key.D, Key.Up]);
        Frames.Pass();
        Assert.Equal((1f, 1f), (Input.Horizontal, Input.Vertical));
        _source.Held.Add(Key.Left);
        Frames.Pass();
        Assert.Equal(0, Input.Horizontal);
    }

    [Fact]
    public void The_pointer_finds_the_nearest_box_of_the_seen_layers()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new(0, 0, -10);
        camera.Size = 5;
        var far = Box("far", new(0, 0, 8), new(4, 4, 1));
        // Lying down it would span x from -2 to 2; turned, it spans y instead and is 0.2 wide.
        var turned = Box("turned", new(0, 0, 3), new(4, 0.2f, 0.2f));
        turned.Transform.LocalEuler = new(0, 0, 90); // now it stands upright
        // It is nearest and wide enough for the three points picked below, so it would win them if
        // its layer were not left out.
        var hidden = Box("hidden", Vector3.Zero, new(9));
        hidden.Layer = Layers.Transparent;

        Assert.Equal("turned", Pick(0, 1.5f));
        Assert.Equal("far", Pick(1.5f, 0));
        Assert.Null(Pick(3, 0));
        turned.SetActive(false);
        Assert.Equal("far", Pick(0, 1.5f));
        // The front of "far" is at 8 - 0.5 = 7.5, and the ray starts at -10.
        Assert.Equal(17.5f, Picking.First(new(new(0, 0, -10), Vector3.UnitZ), 1u)!.Value.Distance, 3);

        // 640 pixels show 10 units, so a unit is 64 pixels: (0, 1.5) becomes (480, 416).
        string? Pick(float x, float y) => Picking.At(camera, new Vector2(480 + x * 64, 320 + y * 64))?.Object.Name;
    }

    private static SceneObject Box(string name, Vector3 at, Vector3 size)
    {
        var made = new SceneObject(name);
        made.Transform.Position = at;
        made.Add<BoxCollider>().Size = size;
        return made;
    }
}
