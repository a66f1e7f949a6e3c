using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum BarDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom }

/// <summary>Shows a value from 0 to 1 by how much of its foreground is seen, and where its thumb stands.</summary>
public class ProgressBar : UIWidgetContainer
{
    private float _value = 1;
    private bool _hasReported;

    /// <summary>The bar whose change is being reported.</summary>
    public static ProgressBar? Current { get; private set; }

    [Stored] public BarDirection Direction { get; set => Set(ref field, value); }

    /// <summary>2 or more make the value read as the nearest of so many even steps.</summary>
    [Stored] public int Steps { get; set => Set(ref field, value); }

    [Stored] public Sprite? Foreground { get; set => Set(ref field, value); }

    /// <summary>Moves along the foreground, with its children.</summary>
    [Stored] public Transform? Thumb { get; set => Set(ref field, value); }

    /// <summary>Run when the bar is first shown and at every change, also one made by code.</summary>
    public CallbackList OnChange { get; } = new();

    /// <summary>Kept between 0 and 1; what is no number counts as 0.</summary>
    [Stored]
    public float Value
    {
        get => Steps < 2 ? _value : MathF.Round(_value * (Steps - 1)) / (Steps - 1);
        set
        {
            var before = Value;
            _value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (Value == before) return;
            Show();
            if (_hasReported) Report();
        }
    }

    protected bool IsHorizontal => Direction <= BarDirection.RightToLeft;
    protected bool IsInverted => Direction is BarDirection.RightToLeft or BarDirection.TopToBottom;

    protected override void OnCreate() => Show();

    protected override void OnStart()
    {
        _hasReported = true;
        Report();
    }

    /// <summary>The part of the bar that is filled, as shares of its length.</summary>
    protected virtual (float From, float To) Filled => (0, Value);

    protected void Show()
    {
        if (Foreground == null) return;
        var (from, to) = IsInverted ? (1 - Filled.To, 1 - Filled.From) : Filled;
        Foreground.Enabled = to - from > 0.0001f;
        if (Foreground.Kind == SpriteKind.Filled)
        {
            Foreground.FillAmount = to - from;
            Foreground.Inverted = IsInverted;
        }
        else
            Foreground.DrawRegion = IsHorizontal ? new(from, 0, to, 1) : new(0, from, 1, to);
        if (Thumb != null) PlaceThumb(Thumb, IsInverted ? 1 - Value : Value);
    }

    private void PlaceThumb(Transform thumb, float at)
    {
        var point = Foreground!.LocalArea.Part(IsHorizontal ? new(at, 0.5f, at, 0.5f) : new(0.5f, at, 0.5f, at));
        thumb.Position = Foreground.Transform.Point(new(point.X, point.Y, 0));
    }

    private void Report()
    {
        var before = Current;
        Current = this;
        OnChange.Run();
        Current = before;
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Show();
    }
}
