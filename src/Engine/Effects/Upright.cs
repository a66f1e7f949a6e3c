using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>On an effect that was drawn for the world rather than for the screen: however it was tipped, it stands level when it is shown.</summary>
public sealed class Upright : Component
{
    protected override void OnEnable() => Transform.LocalRotation = Quaternion.Identity;
}
