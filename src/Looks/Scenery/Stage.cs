using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>The camera that looks down on the ground, and a low evening sun.</summary>
internal static class Stage
{
    public static Camera Light(float size)
    {
        var camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        (camera.Size, camera.Clear, camera.ClearColor, camera.Mask) = (size, ClearKind.ColorAndDepth, Color.Bytes(70, 96, 84), Layers.Mask(Layers.Default));
        camera.Transform.LocalEuler = new(38, 0, 0);
        camera.Transform.Position = camera.Transform.Forward * -30;
        camera.Lighting = new(Vector3.Normalize(new(0.5f, -1, 0.55f)), Color.Bytes(255, 214, 160), Color.Bytes(150, 160, 196), Color.Bytes(104, 96, 84));
        return camera;
    }
}
