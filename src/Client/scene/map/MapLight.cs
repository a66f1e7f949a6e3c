using System.Numerics;

namespace com.world.bases;

/// <summary>Lights the actors of a map as its picture is lit. It sits on the scene's camera.</summary>
public sealed class MapLight : Component
{
    public Vector3 SunDirection = -Vector3.UnitY;
    public Color Sun = Color.White, Sky = Color.White, Ground = Color.White;

    protected override void OnEnable()
    {
        if (Get<Camera>() is { } camera) camera.Lighting = new(Vector3.Normalize(SunDirection), Sun, Sky, Ground);
    }
}
