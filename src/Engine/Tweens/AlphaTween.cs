namespace Lanternvale.Engine;

/// <summary>Fades all that its object shows.</summary>
public sealed class AlphaTween : TweenComponent
{
    private Fade? _shown;

    [Stored] public float From { get; set; } = 1;
    [Stored] public float To { get; set; } = 1;

    public static AlphaTween Begin(SceneObject target, float duration, float alpha)
    {
        var tween = Prepare<AlphaTween>(target, duration);
        (tween.From, tween.To) = (tween.Value, alpha);
        tween.Begin();
        return tween;
    }

    public float Value { get => Shown.Alpha; set => Shown.Alpha = value; }

    private Fade Shown => _shown ??= new(Object);

    public override void SetStartToCurrentValue() => From = Value;

    public override void SetEndToCurrentValue() => To = Value;

    protected override void OnEnable()
    {
        _shown = null; // what the object holds may have changed since it was last shown
        base.OnEnable();
    }

    protected override void OnUpdate(float factor, bool isFinished) => Value = float.Lerp(From, To, factor);
}
