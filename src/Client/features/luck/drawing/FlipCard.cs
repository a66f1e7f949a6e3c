using System.Numerics;

namespace com.game.module.Drawing;

/// <summary>A card that turns over by squeezing one side to no width and widening the other. While it turns, its back takes no clicks.</summary>
/// <param name="faceScale">How large the face is when it lies open.</param>
public sealed class FlipCard(SceneObject back, SceneObject face, float faceScale = 1)
{
    private const float HalfTurn = 0.15f;

    public bool IsFaceUp => face.ActiveSelf;

    /// <summary>Lies that way at once.</summary>
    public void Lay(bool faceUp)
    {
        foreach (var side in (SceneObject[])[back, face])
        {
            Tweens.Stop(side);
            side.Transform.LocalScale = SizeOf(side);
            side.SetActive(side == face == faceUp);
        }
        TakeClicks(true);
    }

    /// <param name="halfway">The new side begins to show.</param>
    public void Turn(bool faceUp, Action? halfway = null)
    {
        var (away, toward) = faceUp ? (back, face) : (face, back);
        Lay(!faceUp);
        TakeClicks(false);
        Tweens.Scale(away, SizeOf(away) with { X = 0 }, HalfTurn).Then(() =>
        {
            away.SetActive(false);
            toward.SetActive(true);
            toward.Transform.LocalScale = SizeOf(toward) with { X = 0 };
            Tweens.Scale(toward, SizeOf(toward), HalfTurn).Then(() => TakeClicks(true));
            halfway?.Invoke();
        });
    }

    private Vector3 SizeOf(SceneObject side) => side == face ? new(faceScale, faceScale, 1) : Vector3.One;

    private void TakeClicks(bool takes) => back.Get<BoxCollider>()?.Enabled = takes;
}
