using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// The health bar of a boss with several layers of health. A loss first shows as a trailing piece that fades out, then the bar
/// drops. Changes that come meanwhile wait their turn.
/// </summary>
public class UIBloodBar : LayeredBar
{
    public static readonly Color
        BossHpColor0 = Color.Bytes(100, 100, 100), BossHpColor1 = Color.Bytes(52, 218, 30), BossHpColor2 = Color.Bytes(52, 30, 218),
        BossHpColor3 = Color.Bytes(192, 30, 218), BossHpColor4 = Color.Bytes(216, 100, 25), BossHpColor5 = Color.Bytes(141, 28, 28);

    private static UIBloodBar? _current;

    public UIBloodBar() => MaxQueueLength = 6;

    /// <summary>The bar whose change is being reported.</summary>
    public static new UIBloodBar? current => _current;

    /// <summary>Queues a change. A value above the last one means that a layer was used up and the next one is shown.</summary>
    public void SetValue(string name, string percent, float currentValue, float lastValue, int leftCount, int lvl)
    {
        if (changes.Count * 2 >= MaxQueueLength) changes.Dequeue();
        var level = $"Lv {lvl}";
        if (currentValue > lastValue)
        {
            changes.Enqueue(new(0, lastValue, name, percent, level));
            changes.Enqueue(new(currentValue, 1, name, percent, level));
        }
        else changes.Enqueue(new(currentValue, lastValue, name, percent, level));
        CountLabel?.Text = $"x{leftCount}";
        ShowLayers(leftCount);
        mIsDirty = true;
    }

    public override void ForceUpdate()
    {
        if (changes.Count == 0) return;
        GetValue();
        var lost = lastValue - value;
        if (thumb != null && (mFG ?? mBG) is { } bar) SetThumbPosition(PointOn(bar, isInverted ? 1 - value : value));
        ChangeForeground(lastValue);
        SetThumbDrawRegion(lost);
        if (lost <= Least) return;
        if (thumb != null && tween != null) Fade(thumb, from: 1);
        else ChangeThumbCallBack(); // nothing can fade, so the bar drops at once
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

    protected override void OnStep()
    {
        var isFading = thumb is { Object.ActiveSelf: true };
        if (mIsDirty && !isFading) ForceUpdate();
    }

    protected override void Report() => Report(ref _current);

    private void ShowLayers(int leftCount)
    {
        if (!BossHpSprites.TryGet(leftCount, out var foreground, out var background)) return;
        mFG?.SpriteName = foreground;
        mBG?.Object.SetActive(background != null);
        if (background != null) mBG?.SpriteName = background;
    }

    /// <summary>The point at a share of the way from the middle of the bar's start edge to that of its end edge.</summary>
    private Vector3 PointOn(Sprite bar, float share)
    {
        var (bottomLeft, topLeft, topRight, bottomRight) = bar.WorldCorners;
        return isHorizontal
            ? Vector3.Lerp((bottomLeft + topLeft) / 2, (bottomRight + topRight) / 2, share)
            : Vector3.Lerp((bottomLeft + bottomRight) / 2, (topLeft + topRight) / 2, share);
    }
}
