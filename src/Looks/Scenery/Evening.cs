/*
 * Makes dusk light out of soft discs and particles, without real light sources. Glow lays two
 * discs made by Shine around a lamp, and Fireflies sets up one emitter for a whole width.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>Lights that make a dusk.</summary>
internal static class Evening
{
    /// <summary>Lamplight: a warm pool on the ground and a haze around the lamp.</summary>
    public static void Glow(Vector3 at)
    {
        // Turned by 90 degrees to lie flat, and raised a little so that it is not in the ground's
        // own plane.
        Shine("pool", at + new Vector3(0, 0.03f, 0), 5, 0.55f).Transform.LocalEuler = new(90, 0, 0);
        Shine("haze", at + new Vector3(0, 1.7f, 0), 2.6f, 0.45f).FacesCamera = true;
    }

    public static void Fireflies(float width)
    {
        var flies = new SceneObject("fireflies").Add<ParticleEmitter>();
        flies.Transform.LocalEuler = new(-90, 0, 0);
        flies.Transform.Position = new(0, 0.3f, 0);
        // Nine a second, each living for 5 seconds, make about 45 in the air at once.
        flies.Rate = 9;
        flies.Lifetime = 5;
        flies.Radius = width / 2;
        flies.StartSize = 0.13f;
        flies.StartSpeed = 0.25f;
        flies.Spread = 70;
        flies.Color = Color.Bytes(255, 240, 150);
        flies.ColorAtEnd = Color.Bytes(200, 255, 120, 0);
    }

    private static WorldSprite Shine(string name, Vector3 at, float size, float strength)
    {
        var light = new SceneObject(name).Add<WorldSprite>();
        light.Texture = BuiltInPictures.SoftDisc;
        // Added to what is behind it, so the disc can only brighten, and overlapping glows grow
        // stronger.
        light.Blend = Blend.Add;
        light.Size = new(size);
        light.Color = Color.Bytes(255, 176, 84).WithAlpha(strength);
        light.Transform.Position = at;
        return light;
    }
}
