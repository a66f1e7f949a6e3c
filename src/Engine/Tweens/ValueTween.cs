namespace Lanternvale.Engine;

/// <summary>A motion that takes one value of its object from here to there.</summary>
public abstract class ValueTween<T> : TweenComponent where T : struct
{
    [Stored] public T From { get; set; }
    [Stored] public T To { get; set; }

    /// <summary>Where the object's value stands now.</summary>
    public abstract T Value { get; set; }

    public override void SetStartToCurrentValue() => From = Value;
    public override void SetEndToCurrentValue() => To = Value;

    /// <summary>Plays once from the present value, with the motion of this kind on the object or a new one.</summary>
    protected static TTween Begin<TTween>(SceneObject target, float duration, T to) where TTween : ValueTween<T>, new()
    {
        var tween = Prepare<TTween>(target, duration);
        tween.From = tween.Value;
        tween.To = to;
        tween.Begin();
        return tween;
    }
}
