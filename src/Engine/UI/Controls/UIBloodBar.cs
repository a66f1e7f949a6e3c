using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// The health bar of a boss with several layers of health. A loss first shows as a trailing piece that fades out, then the bar
/// drops. Changes that come meanwhile wait their turn.
/// </summary>
public class UIBloodBar : UIWidgetContainer
{
    public enum FillDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom }

    private readonly record struct Change(float Value, float LastValue, string Name, string Percent, string Level);

    private const float ThumbAlphaAfterFade = 1.6f;

    public static readonly Color
        BossHpColor0 = Color.Bytes(100, 100, 100), BossHpColor1 = Color.Bytes(52, 218, 30), BossHpColor2 = Color.Bytes(52, 30, 218),
        BossHpColor3 = Color.Bytes(192, 30, 218), BossHpColor4 = Color.Bytes(216, 100, 25), BossHpColor5 = Color.Bytes(141, 28, 28);

    private readonly Queue<Change> _changes = new();
    private Sprite? mBG, mFG, mSprite;
    private FillDirection mFill;
    private bool mIsDirty;
    private AlphaTween? tween;

    /// <summary>The bar whose change is being reported.</summary>
    public static new UIBloodBar? current { get; private set; }

    public Label? nameLabel, percentLabel, CountLabel, LvlLabel;

    /// <summary>The trailing piece. It is as long as the bar and has its pivot at the bar's start.</summary>
    public Sprite? thumb;

    /// <summary>How many numbers the queue may hold, two for each change.</summary>
    public int MaxQueueLength = 6;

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

    /// <summary>Queues a change. A value above the last one means that a layer was used up and the next one is shown.</summary>
    public void SetValue(string name, string percent, float currentValue, float lastValue, int leftCount, int lvl)
    {
        if (_changes.Count * 2 >= MaxQueueLength) _changes.Dequeue();
        var level = $"Lv {lvl}";
        if (currentValue > lastValue)
        {
            _changes.Enqueue(new(0, lastValue, name, percent, level));
            _changes.Enqueue(new(currentValue, 1, name, percent, level));
        }
        else _changes.Enqueue(new(currentValue, lastValue, name, percent, level));
        CountLabel?.Text = $"x{leftCount}";
        ShowLayers(leftCount);
        mIsDirty = true;
    }

    /// <summary>Shows the next queued change.</summary>
    public virtual void ForceUpdate()
    {
        if (_changes.Count == 0) return;
        GetValue();
        var lost = lastValue - value;
        if (thumb != null && (mFG ?? mBG) is { } bar) SetThumbPosition(PointOn(bar, isInverted ? 1 - value : value));
        ChangeForeground(lastValue);
        SetThumbDrawRegion(lost);
        if (lost <= 0.0001f) return;
        if (thumb == null || tween == null)
        {
            ChangeThumbCallBack(); // nothing can fade, so the bar drops at once
            return;
        }
        thumb.Object.SetActive(true);
        (tween.From, tween.To, tween.Duration, tween.Easing) = (1, endAlpha, duration, Easing.EaseInOut);
        tween.Begin();
    }

    public virtual void Upgrade() { }

    /// <summary>Takes the oldest change out of the queue.</summary>
    public void GetValue()
    {
        mIsDirty = false;
        var change = _changes.Dequeue();
        lastValue = change.LastValue;
        value = change.Value;
        nameLabel?.Text = change.Name;
        percentLabel?.Text = change.Percent;
        LvlLabel?.Text = change.Level;
    }

    public void ChangeForeground(float shown)
    {
        if (mFG == null) return;
        mFG.Object.SetActive(shown >= 0.0001f);
        if (mSprite is { Kind: SpriteKind.Filled } filled) Fill(filled, shown);
        else mFG.DrawRegion = Region(shown);
    }

    /// <summary>Cuts the trailing piece to what was lost.</summary>
    public void SetThumbDrawRegion(float offset)
    {
        if (thumb == null) return;
        if (thumb.Kind == SpriteKind.Filled) Fill(thumb, offset);
        else thumb.DrawRegion = Region(offset);
    }

    public void SetThumbPosition(Vector3 point)
    {
        if (thumb == null) return;
        var transform = thumb.Transform;
        if (transform.Parent is not { } parent)
        {
            if (Vector3.Distance(transform.Position, point) > 0.00001f) transform.Position = point;
            return;
        }
        var local = parent.InversePoint(point);
        local = new(MathF.Round(local.X), MathF.Round(local.Y), 0);
        if (Vector3.Distance(transform.LocalPosition, local) > 0.001f) transform.LocalPosition = local;
    }

    /// <summary>The trailing piece has faded: the bar drops to its new value, and the next change may come.</summary>
    public void ChangeThumbCallBack()
    {
        ChangeForeground(value);
        thumb?.Object.SetActive(false);
        thumb?.Alpha = ThumbAlphaAfterFade;
        if (_changes.Count > 0) mIsDirty = true;
    }

    protected override void OnStart()
    {
        Upgrade();
        if (thumb != null)
        {
            tween = thumb.Object.GetOrAdd<AlphaTween>();
            tween.Enabled = false;
            tween.OnFinished.Add(ChangeThumbCallBack);
            thumb.Object.SetActive(false);
        }
        mSprite = mFG;
        if (mFG == null)
        {
            Enabled = false;
            return;
        }
        if (mBG != null) mBG.ResizesCollider = true;
        Report();
        ForceUpdate();
    }

    protected override void OnStep()
    {
        var isFading = thumb is { Object.ActiveSelf: true };
        if (mIsDirty && !isFading) ForceUpdate();
    }

    private void ShowLayers(int leftCount)
    {
        if (!BossHpSprites.TryGet(leftCount, out var foreground, out var background)) return;
        mFG?.SpriteName = foreground;
        mBG?.Object.SetActive(background != null);
        if (background != null) mBG?.SpriteName = background;
    }

    private void Fill(Sprite sprite, float amount)
    {
        sprite.FillStyle = isHorizontal ? FillStyle.Horizontal : FillStyle.Vertical;
        (sprite.Inverted, sprite.FillAmount) = (isInverted, amount);
    }

    private Vector4 Region(float shown) => mFill switch
    {
        FillDirection.LeftToRight => new(0, 0, shown, 1),
        FillDirection.RightToLeft => new(1 - shown, 0, 1, 1),
        FillDirection.BottomToTop => new(0, 0, 1, shown),
        _ => new(0, 1 - shown, 1, 1),
    };

    /// <summary>The point at a share of the way from the middle of the bar's start edge to that of its end edge.</summary>
    private Vector3 PointOn(Sprite bar, float share)
    {
        var (bottomLeft, topLeft, topRight, bottomRight) = bar.WorldCorners;
        return isHorizontal
            ? Vector3.Lerp((bottomLeft + topLeft) / 2, (bottomRight + topRight) / 2, share)
            : Vector3.Lerp((bottomLeft + bottomRight) / 2, (topLeft + topRight) / 2, share);
    }

    private void Report()
    {
        var before = current;
        current = this;
        onChange.Run();
        current = before;
    }

    private void SetDirty<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        mIsDirty = true;
    }
}
