using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>An offer that can fly out of its button on the main screen, and flies back into it unless the player has touched it.</summary>
public abstract class FlyingView<T> : WindowView<T> where T : FlyingView<T>, new()
{
    private const float Hesitation = 0.4f, Flight = 0.5f, SecondsOffered = 15;

    /// <summary>Not nothing, or a model that arrives on the way could not be fitted to its stage.</summary>
    private static readonly Vector3 Speck = new(0.03f);

    private static readonly Vector3 OutOfSight = new(0, 3000, 0);

    private bool isTween;

    /// <summary>The player has pressed something in it.</summary>
    public bool isOperation { get; set; }

    /// <summary>Its button.</summary>
    protected abstract SceneObject? Nest { get; }

    private Vector3 Middle => new(0, 0, transform!.LocalPosition.Z);
    private Vector3 NestPlace => Nest is { } nest ? transform!.Parent!.InversePoint(nest.Transform.Position) with { Z = Middle.Z } : Middle;

    public void TweenOpenView()
    {
        isTween = !IsOpened;
        OpenView();
    }

    /// <summary>It comes by itself, and goes home unless the player touches it.</summary>
    public void Offer()
    {
        TweenOpenView();
        GoHomeIn(SecondsOffered);
    }

    public void GoHomeIn(float seconds)
    {
        if (IsOpened) WhileOpen.After(seconds, AutoCloseView);
    }

    public void AutoCloseView()
    {
        if (isOperation || !IsOpened || gameObject == null) return;
        ComesByItself = false; // its flight has been seen, and its button can be pressed at once
        TakeOff();
        Fly(Middle, NestPlace, Vector3.One, Speck, CloseView);
    }

    /// <summary>A derived view calls this last, when it has filled itself.</summary>
    protected override void HandleAfterOpenView()
    {
        if (!isTween) return;
        isTween = false;
        if (ComesByItself && ViewManager.IsReadingBeside(this)) // it has loaded for too long
        {
            ComesByItself = false; // nobody has seen it
            CloseView();
            Turns.Await(static () => Instance.Offer(), isOffer: true);
            return;
        }
        TakeOff();
        transform!.LocalPosition = Middle + OutOfSight;
        WhileOpen.After(Hesitation, () => Fly(NestPlace, Middle, Speck, Vector3.One, Land));
    }

    private void Land()
    {
        WhileOpen.Stop(this);
        if (ComesByItself) Turns.LetCome(gameObject!);
    }

    /// <summary>Until it has landed or closes, nothing can be touched and nothing is darkened.</summary>
    private void TakeOff()
    {
        var (root, mask) = (gameObject!, FindChild("mask"));
        WhileOpen.AtEnd(this, () =>
        {
            mask?.SetActive(true);
            TopMaskView.Existing?.CloseView(root);
        });
        mask?.SetActive(false);
        TopMaskView.Instance.OpenView(root);
    }

    private void Fly(Vector3 from, Vector3 to, Vector3 fromScale, Vector3 toScale, Action landed)
    {
        transform!.LocalPosition = from;
        transform.LocalScale = fromScale;
        TweenUtils.AddTweenPositionComponent(gameObject!, from, to, Flight, run: true);
        TweenUtils.AddTweenScaleComponent(gameObject!, fromScale, toScale, Flight, run: true);
        WhileOpen.After(Flight, landed);
    }
}
