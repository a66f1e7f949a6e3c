using System.Globalization;

namespace com.world.bases;

/// <summary>
/// The health bar of a boss. It has several layers, one for each bar of health that is left. A loss leaves a pale piece that flashes over
/// the part just lost. Changes are shown one a frame; of those that come too fast only the newest are.
/// </summary>
public class UIBloodBarNew : UIWidgetContainer
{
    public enum FillDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom }

    private readonly record struct Change(float Value, float LastValue, string Name, string Percent, string Level);

    private const float Least = 0.0001f, FlashAlpha = 0.3f, RestingAlpha = 1.6f;

    private readonly Queue<Change> changes = new();
    private Sprite? mFG, mBG;
    private FillDirection mFill;
    private bool mIsDirty;
    private AlphaTween? tween;
    private ProgressBar? shieldBar;
    private SceneObject? flashShieldBar;

    /// <summary>The bar whose change is being reported.</summary>
    public static new UIBloodBarNew? current { get; private set; }

    public Label? nameLabel, percentLabel, CountLabel, LvlLabel;
    public Sprite? thumb;
    public bool ShowTrailFlash = true;

    /// <summary>How many numbers may wait, two for each change.</summary>
    public int MaxQueueLength = 1;

    /// <summary>The colours of the layers come again after so many.</summary>
    public int hpPicCount = 6;

    /// <summary>2 or more make the value read as the nearest of so many even steps.</summary>
    public int numberOfSteps;

    public CallbackList onChange { get; } = new();

    [Stored] public Sprite? foregroundWidget { get => mFG; set => SetDirty(ref mFG, value); }
    [Stored] public Sprite? backgroundWidget { get => mBG; set => SetDirty(ref mBG, value); }
    [Stored] public FillDirection fillDirection { get => mFill; set => SetDirty(ref mFill, value); }
    [Stored] public float endAlpha { get; set => field = Math.Clamp(value, 0, 1); } = FlashAlpha;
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

    /// <summary>Takes the parts of the older bar over.</summary>
    public void init(UIBloodBar paret)
    {
        (nameLabel, percentLabel, CountLabel, LvlLabel) = (paret.nameLabel, paret.percentLabel, paret.CountLabel, paret.LvlLabel);
        (thumb, mBG, mFG) = (paret.thumb, paret.backgroundWidget, paret.foregroundWidget);
        (MaxQueueLength, numberOfSteps) = (paret.MaxQueueLength, paret.numberOfSteps);
    }

    /// <summary>Queues a change. A value above the last one means that the next layer has begun: that shows at once.</summary>
    public void SetValue(string name, string percent, float currentValue, float lastValue, int leftCount, int lvl, int CurShielDef, int MaxShielDef)
    {
        SetShieldBarValue(CurShielDef, MaxShielDef);
        if (changes.Count > 0 && changes.Count * 2 >= MaxQueueLength) changes.Dequeue();
        var isRefill = currentValue > lastValue;
        if (isRefill) changes.Clear();
        changes.Enqueue(new(currentValue, lastValue, name, percent, $"Lv {lvl}"));
        CountLabel?.Text = $"x{leftCount}";
        ShowLayers(leftCount);
        mIsDirty = true;
        if (isRefill) ForceUpdate();
    }

    public void SetShieldBarValue(int CurShielDef, int MaxShielDef)
    {
        if (shieldBar == null) return;
        flashShieldBar?.SetActive(MaxShielDef != 0 && CurShielDef == 0);
        shieldBar.Object.SetActive(MaxShielDef > 0);
        if (MaxShielDef != 0) shieldBar.Value = CurShielDef / (float)MaxShielDef;
    }

    public void Clear() => changes.Clear();

    public virtual void Upgrade() { }

    protected virtual void OnBarStart() { }

    /// <summary>Takes the oldest change into the bar.</summary>
    public void GetValue()
    {
        mIsDirty = false;
        var change = changes.Dequeue();
        (lastValue, value) = (change.LastValue, change.Value);
        nameLabel?.Text = change.Name;
        percentLabel?.Text = change.Percent;
        LvlLabel?.Text = change.Level;
    }

    /// <summary>Shows the oldest change.</summary>
    public virtual void ForceUpdate()
    {
        if (changes.Count == 0) return;
        GetValue();
        if (thumb == null || (mFG ?? mBG) == null) return;
        ChangeForeground(value);
        if (ShowTrailFlash) Flash(thumb);
        mIsDirty = changes.Count > 0;
    }

    private void Flash(Sprite thumb)
    {
        SetThumbDrawRegion(lastValue);
        if (lastValue - value <= Least || thumb.Object.ActiveSelf || tween == null) return;
        thumb.Object.SetActive(true);
        (tween.From, tween.To, tween.Duration, tween.Easing) = (FlashAlpha, endAlpha, duration, Easing.EaseInOut);
        tween.Begin();
    }

    public void ChangeForeground(float value)
    {
        if (mFG == null) return;
        mFG.Object.SetActive(value >= Least);
        if (mFG.Kind == SpriteKind.Filled) Fill(mFG, value);
        else mFG.DrawRegion = mFill switch
        {
            FillDirection.LeftToRight => new(0, 0, value, 1),
            FillDirection.RightToLeft => new(1 - value, 0, 1, 1),
            FillDirection.BottomToTop => new(0, 0, 1, value),
            _ => new(0, 1 - value, 1, 1),
        };
    }

    public void SetThumbDrawRegion(float offset)
    {
        if (thumb == null) return;
        if (thumb.Kind == SpriteKind.Filled) Fill(thumb, offset);
        thumb.DrawRegion = new(0, 0, offset, 1);
    }

    /// <summary>The flash is over.</summary>
    public void ChangeThumbCallBack()
    {
        ChangeForeground(value);
        thumb?.Object.SetActive(false);
        thumb?.Alpha = RestingAlpha;
        if (changes.Count > 0) mIsDirty = true;
    }

    protected override void OnCreate()
    {
        shieldBar = Object.Get<ProgressBar>("sld_hp2");
        flashShieldBar = Object.Find("sld_hp2/flash");
    }

    protected override void OnStart()
    {
        Upgrade();
        if (thumb != null && ShowTrailFlash)
        {
            tween = thumb.Object.GetOrAdd<AlphaTween>();
            tween.Enabled = false;
            tween.OnFinished.Add(ChangeThumbCallBack);
        }
        thumb?.Object.SetActive(false);
        if (mFG == null)
        {
            Enabled = false;
            return;
        }
        mBG?.ResizesCollider = true;
        OnBarStart();
        Report();
        ForceUpdate();
    }

    protected override void OnStep()
    {
        if (mIsDirty) ForceUpdate();
    }

    /// <summary>The present layer lies over the next one. The second colour is that of "hp8".</summary>
    private void ShowLayers(int leftCount)
    {
        var layer = leftCount % hpPicCount;
        var next = layer <= 1 && leftCount >= 2 ? layer + hpPicCount : layer;
        mFG?.SpriteName = PictureOf(layer + 1);
        mBG?.SpriteName = PictureOf(next);
        mBG?.Enabled = leftCount > 1;

        static string PictureOf(int number) => "hp" + (number == 2 ? 8 : number).ToString(CultureInfo.InvariantCulture);
    }

    private void Fill(Sprite sprite, float amount)
    {
        sprite.FillStyle = isHorizontal ? FillStyle.Horizontal : FillStyle.Vertical;
        (sprite.Inverted, sprite.FillAmount) = (isInverted, amount);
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
