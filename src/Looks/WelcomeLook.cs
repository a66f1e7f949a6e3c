/*
 * Shows one effect at the origin before a small camera ten units back that draws only the default
 * layer, so the effect has to be on that layer.
 */
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>What stands behind the sign-in, by itself.</summary>
public sealed class WelcomeLook : Look
{
    public override void Show()
    {
        var camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        camera.Size = 1;
        camera.Clear = ClearKind.ColorAndDepth;
        camera.Mask = Layers.Mask(Layers.Default);
        camera.Transform.Position = new(0, 0, -10);
        Cast.Effect("UI/30015", default);
    }
}
