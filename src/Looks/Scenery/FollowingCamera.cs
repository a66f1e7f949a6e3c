/*
 * Sets up the stage camera and moves it after the player.
 */
using System.Numerics;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>Looks down from the corner from which the game looks, and follows the player softly.</summary>
internal sealed class FollowingCamera : Component
{
    private const float Away = 30, Softness = 0.14f;

    private Vector3 seen;

    public static void Start(Vector3 middle)
    {
        var camera = Stage.Light(size: 4.4f, middle);
        camera.Transform.LocalEuler = new(38, -45, 0);
        camera.Object.Add<MyCamera>();
        camera.Object.Add<FollowingCamera>().seen = middle;
    }

    protected override void OnLateStep()
    {
        // Each late step covers 14 percent of the distance left, so 1 becomes 0.86, then 0.74.
        // Without a living hero the last place stays in view.
        if (AppMap.Instance.me is { GoBase: { IsDestroyed: false } hero }) seen = Vector3.Lerp(seen, hero.Transform.Position, Softness);
        Transform.Position = seen + new Vector3(0, 0.6f, 0) - Transform.Forward * Away;
    }
}
