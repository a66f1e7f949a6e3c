using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// What the health bars with several layers have in common: changes wait in a queue, each shows as the new length of the foreground and
/// a trailing piece that fades, and the value is told to whoever listens.
/// </summary>
public abstract class LayeredBar : UIWidgetContainer
{
    public enum FillDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom }

    protected readonly record struct Change(float Value, float LastValue, string Name, string Percent, string Level);

    protected const float Least = 0.0001f;
    private const float ThumbAlphaAfterFade = 1.6f;

    protected readonly Queue<Change> changes = new();
    protected Sprite? mBG, mFG;
    protected bool mIsDirty;
    protected AlphaTween? tween;
    private FillDirection mFill;

    public Label? nameLabel, percentLabel, CountLabel, LvlLabel;

    /// <summary>The trailing piece. It is as long as the bar and has its pivot at the bar's start.</summary>
    public Sprite? thumb;

    /// <summary>How many numbers the queue may hold, two for each change.</summary>
    public int MaxQueueLength;

    /// <summary>2 or more make the value read as the nearest of so many even steps.</summary>
    public int numberOfSteps;

    public CallbackList onChange { get; } = new();

    [Stored] public Sprite? foregroundWidget { get => mFG; set => SetDirty(ref mFG, value); }
    [Stored] public Sprite? backgroundWidget { get => mBG; set => SetDirty(ref mBG, value); }
    [Stored] public FillDirection fillDirection { get => mFill; set => SetDirty(ref mFill, value); }
    [Stored] public float endAlpha { get; set => field = Math.Clamp(value, 0, 1); } = 0.3f;
    [Stored] public float duration { get; set => field = Math.Clamp(value, 0, 1); } = 0.25f;
    [Stored] public float lastValue { get; set => field = Math.Clamp(value, 0, 1); }

    [Stored]
    public float value
    {
        get => numberOfSteps < 2 ? field : MathF.Round(field * (numberOfSteps - 1)) / (numberOfSteps - 1);
        set
        {
            var clamped = Math.Clamp(value, 0, 1);
            if (field == clamped) return;
            field = clamped;
            Report();
        }
    } = 1;

    public bool isHorizontal => mFill is FillDirection.LeftToRight or FillDirection.RightToLeft;
    public bool isInverted => mFill is FillDirection.RightToLeft or FillDirection.TopToBottom;

    public float alpha
    {
        get => mFG?.Alpha ?? mBG?.Alpha ?? 1;
        set
        {
            foreach (var part in (ReadOnlySpan<Sprite?>)[mFG, mBG, thumb])
            {
                part?.Alpha = value;
                part?.Get<BoxCollider>()?.Enabled = value > 0.001f;
            }
        }
    }

    /// <summary>Shows the next queued change.</summary>
    public abstract void ForceUpdate();

    public virtual void Upgrade() { }

    /// <summary>Takes the oldest change out of the queue.</summary>
    public void GetValue()
    {
        mIsDirty = false;
        var change = changes.Dequeue();
        lastValue = change.LastValue;
        value = change.Value;
        nameLabel?.Text = change.Name;
        percentLabel?.Text = change.Percent;
        LvlLabel?.Text = change.Level;
    }

    public void ChangeForeground(float shown)
    {
        if (mFG == null) return;
        mFG.Object.SetActive(shown >= Least);
        Show(mFG, shown);
    }

    /// <summary>Cuts the trailing piece to a length.</summary>
    public virtual void SetThumbDrawRegion(float offset)
    {
        if (thumb != null) Show(thumb, offset);
    }

    /// <summary>The trailing piece has faded: the bar drops to its new value, and the next change may come.</summary>
    public void ChangeThumbCallBack()
    {
        ChangeForeground(value);
        thumb?.Object.SetActive(false);
        thumb?.Alpha = ThumbAlphaAfterFade;
        if (changes.Count > 0) mIsDirty = true;
    }

    protected virtual bool HasTrail => true;

    protected override void OnStart()
    {
        Upgrade();
        if (thumb != null && HasTrail) PrepareFading(thumb);
        thumb?.Object.SetActive(false);
        if (mFG == null)
        {
            Enabled = false;
            return;
        }
        mBG?.ResizesCollider = true;
        Report();
        ForceUpdate();
    }

    /// <summary>Tells of the value, with the bar as the present one of its kind.</summary>
    protected abstract void Report();

    protected void Report<T>(ref T? current) where T : LayeredBar
    {
        var before = current;
        current = (T)this;
        onChange.Run();
        current = before;
    }

    protected void Fade(Sprite trail, float from)
    {
        trail.Object.SetActive(true);
        tween!.From = from;
        tween.To = endAlpha;
        tween.Duration = duration;
        tween.Easing = Easing.EaseInOut;
        tween.Begin();
    }

    private void Show(Sprite sprite, float length)
    {
        if (sprite.Kind != SpriteKind.Filled)
        {
            sprite.DrawRegion = Region(length);
            return;
        }
        sprite.FillStyle = isHorizontal ? FillStyle.Horizontal : FillStyle.Vertical;
        sprite.Inverted = isInverted;
        sprite.FillAmount = length;
    }

    private Vector4 Region(float shown) => mFill switch
    {
        FillDirection.LeftToRight => new(0, 0, shown, 1),
        FillDirection.RightToLeft => new(1 - shown, 0, 1, 1),
        FillDirection.BottomToTop => new(0, 0, 1, shown),
        _ => new(0, 1 - shown, 1, 1),
    };

    private void PrepareFading(Sprite trail)
    {
        tween = trail.Object.GetOrAdd<AlphaTween>();
        tween.Enabled = false;
        tween.OnFinished.Add(ChangeThumbCallBack);
    }

    private void SetDirty<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        mIsDirty = true;
    }
}
