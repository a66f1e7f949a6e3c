/*
 * Checks passing effects on the camera, the map and a model, above all that each one leaves things
 * as it found them. The effects are started through static managers and advance with the game's
 * frames, so the tests step the game and read the camera size, map position or material in
 * between. Static settings such as MyCamera.MainCameraSize outlive a test.
 */
using com.game.manager;
using com.game.module.SystemSetting;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public class EffectTests
{
    /// <summary>
    /// To 0.8 of size 10 the way is 2, and the middle frames stand at 0.7 of it: 10 - 1.4 = 8.6,
    /// then 8, back over 8 + 1.4 = 9.4 to 10. To 1.2 it is at 12 in one frame and back in the next.
    /// </summary>
    [Theory]
    [InlineData(0.8f, new[] { 8.6f, 8, 9.4f, 10, 10 })]
    [InlineData(1.2f, new[] { 12f, 10, 10 })]
    public void A_zoom_goes_in_and_out_within_a_few_frames(float to, float[] sizes)
    {
        using var game = new Game();
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Size = 10;
        camera.Object.Add<MyCamera>();
        MyCamera.MainCameraSize = 10 / 0.875f; // the size to which the camera eases by itself
        var seen = new List<float>();
        CameraEffectManager.ScaleInOutCamera(0, 0.7f, to);
        CameraEffectManager.ScaleInOutCamera(0, 0.7f, 0.1f); // one at a time
        for (var i = 0; i < sizes.Length; i++)
        {
            // Read before the step, so the first size is the one that the call itself has set.
            seen.Add(MathF.Round(camera.Size, 3));
            App.Step();
        }
        // Changed before the assertion, which may throw and would then leave the large size to
        // later tests.
        MyCamera.MainCameraSize = 4;
        Assert.Equal(sizes, seen);
    }

    [Fact]
    public void The_map_shakes_and_comes_to_rest_unless_the_player_minds()
    {
        using var game = new Game();
        var map = MapParser.Instance.MapObject = new SceneObject("map");
        // With the setting off, the call must not even hold the camera; with it on, stopMove stays
        // true until the map is back at zero.
        SystemSettingMode.Instance.CritShake = false;
        CameraEffectManager.ShakeCamera(0, 0.5f);
        Assert.False(MyCamera.stopMove);
        SystemSettingMode.Instance.CritShake = true;
        CameraEffectManager.ShakeCamera(0.1f, 0.5f);
        game.Pass(0.2f);
        Assert.True(MyCamera.stopMove);
        Assert.NotEqual(default, map.Transform.Position);
        game.Pass(0.6f);
        Assert.Equal((false, default), (MyCamera.stopMove, map.Transform.Position));
    }

    [Fact]
    public void A_faded_model_gets_its_own_looks_back()
    {
        Headless.Start();
        var mesh = new SceneObject("model").Add<SkinnedMesh>();
        var glowing = new SceneObject("aura", mesh.Object).Add<MeshRenderer>();
        glowing.Blend = Blend.Add;

        ModelEffectManager.ChangeAlpha(mesh.Object, 0.3f);
        // The tint takes the red but keeps the alpha of 0.3 from the fade, although the colour
        // given has an alpha of 0. The additive child keeps its own shader throughout.
        ModelEffectManager.ShowSpriteColorEffect(mesh.Object, new(1, 0, 0, 0));
        Assert.Equal((Shader.Faded, new Color(1, 0, 0, 0.3f)), (mesh.Material.Shader, mesh.Tint));
        Assert.Equal(Shader.Add, glowing.Material.Shader);

        // 0.99 already counts as opaque and brings the solid shader back. Clear does the same for
        // a model that is still half faded.
        ModelEffectManager.ChangeAlpha(mesh.Object, 0.99f);
        Assert.Equal(Shader.Solid, mesh.Material.Shader);
        ModelEffectManager.ChangeAlpha(mesh.Object, 0.5f);
        ModelEffectManager.Clear();
        Assert.Equal(Shader.Solid, mesh.Material.Shader);
    }
}
