namespace Lanternvale.Engine;

/// <summary>Fades all that its object shows.</summary>
public class AlphaTween : ValueTween<float>
{
    private Fade? _shown;

    public AlphaTween() => From = To = 1;

    public override float Value { get => Shown.Alpha; set => Shown.Alpha = value; }

    private Fade Shown => _shown ??= new(Object);

    public static AlphaTween Begin(SceneObject target, float duration, float alpha) => Begin<AlphaTween>(target, duration, alpha);

    protected override void OnEnable()
    {
        _shown = null; // what the object holds may have changed since it was last shown
        base.OnEnable();
    }

    protected override void OnUpdate(float factor, bool isFinished) => Value = float.Lerp(From, To, factor);
}
