/*
 * Rolls a new place, Z angle and scale once each time the component is enabled: OnEnable clears
 * the flag, and the next step rolls and sets it.
 */
using System.Numerics;

namespace com.world.bases;

/// <summary>Lets a piece of an effect stand, roll and measure differently each time that it is shown.</summary>
public sealed class EffectRandom : Component
{
    public bool RandomZoom = true, RandomRotate = true, RandomPos;
    public float ZoomMin = 1, ZoomMax = 1, RotateZMin, RotateZMax, MinX = -1, MaxX = 1, MinY = -1, MaxY = 1;

    private Vector3 orgPosition, orgEulerAngles, orgScale;
    private bool used;

    /// <summary>
    /// The first pose is kept as the base of each roll; rolling from the current scale would let
    /// the changes pile up.
    /// </summary>
    protected override void OnStart()
    {
        orgPosition = Transform.LocalPosition;
        orgEulerAngles = Transform.LocalEuler;
        orgScale = Transform.LocalScale;
    }

    protected override void OnEnable() => used = false;

    protected override void OnStep()
    {
        if (used) return;
        used = true;
        if (RandomPos) SortRandomPos();
        if (RandomRotate) SortRandomRotate();
        if (RandomZoom) SortRandomZoom();
    }

    /// <summary>
    /// The rolled X and Y replace the original ones rather than shift them; only Z is kept.
    /// </summary>
    public void SortRandomPos() => Transform.LocalPosition = new(Randomizer.Range(MinX, MaxX), Randomizer.Range(MinY, MaxY), orgPosition.Z);

    public void SortRandomRotate() => Transform.LocalEuler = orgEulerAngles with { Z = Randomizer.Range(RotateZMin, RotateZMax) };

    /// <summary>
    /// One factor serves all three axes, so proportions hold.
    /// </summary>
    public void SortRandomZoom() => Transform.LocalScale = orgScale * Randomizer.Range(ZoomMin, ZoomMax);
}
