using System.Globalization;

namespace com.world.bases;

/// <summary>
/// The health bar of a boss. It has several layers, one for each bar of health that is left. A loss leaves a pale piece that flashes over
/// the part just lost. Changes are shown one a frame; of those that come too fast only the newest are.
/// </summary>
public class UIBloodBarNew : LayeredBar
{
    private const float FlashAlpha = 0.3f;

    private static UIBloodBarNew? _current;
    private ProgressBar? shieldBar;
    private SceneObject? flashShieldBar;

    public bool ShowTrailFlash = true;

    /// <summary>The colours of the layers come again after so many.</summary>
    public int hpPicCount = 6;

    public UIBloodBarNew() => MaxQueueLength = 1;

    protected override bool HasTrail => ShowTrailFlash;

    /// <summary>The bar whose change is being reported.</summary>
    public static new UIBloodBarNew? current => _current;

    /// <summary>Takes the parts of the older bar over.</summary>
    public void init(UIBloodBar paret)
    {
        nameLabel = paret.nameLabel;
        percentLabel = paret.percentLabel;
        CountLabel = paret.CountLabel;
        LvlLabel = paret.LvlLabel;
        thumb = paret.thumb;
        mBG = paret.backgroundWidget;
        mFG = paret.foregroundWidget;
        MaxQueueLength = paret.MaxQueueLength;
        numberOfSteps = paret.numberOfSteps;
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

    public override void ForceUpdate()
    {
        if (changes.Count == 0) return;
        GetValue();
        if (thumb == null || (mFG ?? mBG) == null) return;
        ChangeForeground(value);
        if (ShowTrailFlash) Flash(thumb);
        mIsDirty = changes.Count > 0;
    }

    private void Flash(Sprite trail)
    {
        SetThumbDrawRegion(lastValue);
        if (lastValue - value > Least && !trail.Object.ActiveSelf && tween != null) Fade(trail, FlashAlpha);
    }

    public override void SetThumbDrawRegion(float offset)
    {
        base.SetThumbDrawRegion(offset);
        thumb?.DrawRegion = new(0, 0, offset, 1);
    }

    protected override void OnCreate()
    {
        shieldBar = Object.Get<ProgressBar>("sld_hp2");
        flashShieldBar = Object.Find("sld_hp2/flash");
    }

    protected override void OnStep()
    {
        if (mIsDirty) ForceUpdate();
    }

    protected override void Report() => Report(ref _current);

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
}
