namespace Lanternvale.Engine.UI;

/// <summary>Shows which part of a list is in view; dragging it scrolls. The foreground is the handle.</summary>
public sealed class ScrollBar : Slider
{
    private const float SmallestHandle = 0.08f;
    private float _grabbedAt;

    public ScrollBar() => Value = 0;

    /// <summary>The share of the content that is in view.</summary>
    [Stored] public float Size { get; set; } = 1;

    /// <summary>Hides the bar while everything is in view.</summary>
    [Stored] public bool HidesWhenFull { get; set; } = true;

    private float Handle => Math.Clamp(Size, SmallestHandle, 1);

    internal void Show(float position, float size)
    {
        Size = size;
        Value = position;
        Show();
        if (HidesWhenFull) Object.SetActive(size < 0.999f);
    }

    protected override (float From, float To) Filled => (Value * (1 - Handle), Value * (1 - Handle) + Handle);

    protected override void Grab(float share)
    {
        var (from, to) = Filled;
        var isOnHandle = share >= from && share <= to;
        _grabbedAt = isOnHandle ? share - from : Handle / 2;
        if (!isOnHandle) Drag(share);
    }

    protected override void Drag(float share)
    {
        if (Handle < 1) Value = (share - _grabbedAt) / (1 - Handle);
    }
}
