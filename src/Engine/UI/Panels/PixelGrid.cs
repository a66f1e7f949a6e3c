using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Whole pixels of the window: what lies on them is drawn without blur.</summary>
internal static class PixelGrid
{
    /// <summary>Moves an upright, unscaled panel to the nearest whole pixel of its camera; others stay as they are.</summary>
    public static Matrix4x4 Align(in Matrix4x4 world, Camera camera)
    {
        var unit = UIRoot.UnitSize;
        if (!camera.Orthographic || world.M12 != 0 || world.M21 != 0 || Math.Abs(world.M11 - unit) > unit * 1e-4f) return world;
        var pixelsPerWorld = camera.PixelHeight / (2 * camera.Size);
        var eye = camera.Transform.Position;
        var aligned = world;
        aligned.M41 = eye.X + Align((world.M41 - eye.X) * pixelsPerWorld, camera.PixelWidth / 2) / pixelsPerWorld;
        aligned.M42 = eye.Y + Align((world.M42 - eye.Y) * pixelsPerWorld, camera.PixelHeight / 2) / pixelsPerWorld;
        return aligned;
    }

    /// <summary>The nearest whole pixel; halves always go up, also when they are a hair below, so that both edges of a glyph move alike.</summary>
    public static float Round(float pixels) => MathF.Floor(pixels + 0.51f);

    private static float Align(float fromMiddle, float middle) => Round(fromMiddle + middle) - middle;
}
