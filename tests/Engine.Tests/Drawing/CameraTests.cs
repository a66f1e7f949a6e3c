/*
 * Checks that projecting to the screen and back agrees for both kinds of camera, and which camera
 * a layer gets, on a headless screen whose middle is (480, 320).
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Drawing;

public class CameraTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Sees_plus_x_on_the_right_and_finds_the_way_back(bool orthographic)
    {
        Headless.Start();
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Orthographic = orthographic;
        camera.Size = 5;
        camera.Transform.Position = new(0, 10, -10);
        camera.Transform.LookAt(Vector3.Zero);

        var right = camera.WorldToScreen(new(1, 0, 0));
        var ahead = camera.WorldToScreen(new(0, 0, 1));

        Assert.True(right.X > 480 && MathF.Abs(right.Y - 320) < 0.01f);
        // Screen Y grows upwards, so for a camera looking down, a point farther off on the ground
        // lies higher.
        Assert.True(ahead.Y > 320 && MathF.Abs(ahead.X - 480) < 0.01f);
        Assert.True(Vector3.Distance(new(1, 0, 0), camera.ScreenToWorld(right)) < 1e-3f);
        var ray = camera.ScreenRay(new(right.X, right.Y));
        // The factor is the way along the ray to height zero, so the ray must meet the ground at
        // the projected point.
        Assert.True(Vector3.Distance(new(1, 0, 0), ray.At(-ray.From.Y / ray.Way.Y)) < 1e-3f);
    }

    [Fact]
    public void The_camera_of_a_layer_is_the_one_on_the_screen()
    {
        Headless.Start();
        var mirror = new SceneObject("mirror").Add<Camera>();
        mirror.Target = new("mirror", 8, 8);
        Assert.Same(mirror, Camera.ForLayer(Layers.Default));

        var main = new SceneObject("main").Add<Camera>();
        // A camera without a target goes before the mirror, though the mirror was there first.
        Assert.Same(main, Camera.ForLayer(Layers.Default));
        Assert.Null(Camera.ForLayer(Layers.Transparent));
    }
}
