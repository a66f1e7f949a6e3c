/*
 * Drives two developers' tools that show effects, by pressing their on-screen buttons through the
 * platform's pointer. Press does the clicking for both tests, and each then looks at the object
 * the tool holds at that moment.
 */
using System.Numerics;
using com.game.module.test;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public class TrialTests
{
    [Fact]
    public void Effects_are_shown_one_after_another()
    {
        using var game = Screen.Open();
        var trial = new SceneObject("trial").Add<FXTest>();
        trial.effects = [.. new[] { "a", "b", "c" }.Select(SceneObject.CreateTemplate)];
        trial.Offset = new(1, 2, 3);
        // Select runs the presses in order and reads the name after each. The press at 50 shows a,
        // the first at 250 shows a again, and the second moves on to b.
        Assert.Equal(["a(Clone)", "a(Clone)", "b(Clone)"], new[] { 50, 250, 250 }.Select(x => { Press(game, x); return trial.obj!.Name; }));
        Assert.Equal(new Vector3(1, 2, 3), trial.obj!.Transform.Position);
    }

    [Fact]
    public void Packed_effects_are_loaded_once()
    {
        using var game = Screen.Open();
        var trial = new SceneObject("trial").Add<EffectAssetBundleTest>();
        // One path has backslashes and one has slashes, and both must load.
        trial.FileList = [@"Effect\Main\20001.assetbundle", "Effect/Main/20002.assetbundle"];
        var shown = new List<string>();
        for (var round = 0; round < 3; round++)
        {
            Press(game, 50);
            game.StepUntil(() => trial.curObj.Exists, "the effect");
            shown.Add(trial.curObj!.Name);
        }
        // With two files the third round comes back to the first.
        Assert.Equal(shown[0], shown[2]);
        Assert.NotEqual(shown[0], shown[1]);
    }

    /// <summary>Presses a developers' button near the top of the window.</summary>
    private static void Press(Game game, float x)
    {
        App.Step();
        game.Platform.Input.Pointer = new(x, 630);
        game.Platform.Input.PointerHeld = true;
        App.Step();
        game.Platform.Input.PointerHeld = false;
        // Gives the tool a few frames to act on the release.
        for (var frame = 0; frame < 3; frame++) App.Step();
    }
}
