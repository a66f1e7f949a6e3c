namespace com.game.module.ResourceFight;

/// <summary>A card of a fight that goes as a whole, arrow and all, and fades on its way.</summary>
public abstract class FadingCard<T> : FoldingPanel<T> where T : FadingCard<T>, new()
{
    private const float Seconds = 0.5f, Distance = 595 - 293.2f;

    private float home;

    protected override (string Card, string Arrow) Fold => ("container", "btnLeft");

    /// <summary>It hangs on the edge of the window, so its distance from there is what moves.</summary>
    public override void SetActive(bool active)
    {
        if (gameObject?.Get<Anchor>() is not { } anchor) return;
        var (from, to) = active ? (0f, 1f) : (1f, 0f);
        TweenUtils.AddTweenAlphaComponent(gameObject, from, to, Seconds, true);
        Tweens.Value(gameObject, from, to, Seconds, shown => anchor.Offset = anchor.Offset with { X = home - (1 - shown) * Distance });
    }

    protected override void Init()
    {
        base.Init();
        home = gameObject!.Get<Anchor>()!.Offset.X;
    }
}
