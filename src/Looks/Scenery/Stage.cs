using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>The camera that looks down on the ground, and a low evening sun.</summary>
internal static class Stage
{
    /// <summary>Shows a stretch of ground whose height on the screen is twice the size, with a place on the ground in its middle.</summary>
    public static Camera Light(float size, Vector3 middle = default)
    {
        var camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        camera.Size = size;
        camera.Clear = ClearKind.ColorAndDepth;
        camera.ClearColor = Color.Bytes(70, 96, 84);
        camera.Mask = Layers.Mask(Layers.Default);
        camera.Transform.LocalEuler = new(38, 0, 0);
        camera.Transform.Position = middle - camera.Transform.Forward * 30;
        camera.Lighting = new(Vector3.Normalize(new(0.6f, -0.85f, 0.6f)), Color.Bytes(255, 196, 138), Color.Bytes(138, 146, 194), Color.Bytes(104, 92, 92));
        return camera;
    }
}
