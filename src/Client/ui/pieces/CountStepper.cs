namespace com.game.Public.UICommon;

/// <summary>A count between two limits, chosen with buttons that repeat while they are held, or typed. Each of its widgets may be left out.</summary>
public sealed class CountStepper : Component
{
    private const float RepeatAfter = 0.5f, RepeatEvery = 0.065f;
    private const int Leap = 10;
    private double nextRepeat = double.MaxValue;
    private bool isWriting;

    [Stored] public UIWidgetContainer? Minus { get; set; }
    [Stored] public UIWidgetContainer? Plus { get; set; }
    [Stored] public UIWidgetContainer? MinusTen { get; set; }
    [Stored] public UIWidgetContainer? PlusTen { get; set; }

    /// <summary>Goes to the upper limit.</summary>
    [Stored] public UIWidgetContainer? Most { get; set; }

    /// <summary>Shows the count: a text input, or a label where it cannot be typed.</summary>
    [Stored] public SceneObject? Field { get; set; }

    public int Min { get; private set; } = 1;
    public int Max { get; private set; } = 1;
    public int Value { get; private set; } = 1;

    /// <summary>What plus adds. Minus takes as much away, but from this count down only one at a time.</summary>
    public int Stride { get; set; } = 1;

    /// <summary>Hears the count after <see cref="Set"/> and after each change.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>The player has asked for more than the upper limit.</summary>
    public Action? TooMany { get; set; }

    /// <summary>An upper limit below the lower one, as for goods that the player cannot afford, leaves the count at the lower one.</summary>
    public void Set(int value, int max, int min = 1)
    {
        Min = min;
        Max = Math.Max(min, max);
        Value = Math.Clamp(value, Min, Max);
        Write();
        Changed?.Invoke(Value);
    }

    protected override void OnCreate()
    {
        foreach (var button in (UIWidgetContainer?[])[Minus, Plus, MinusTen, PlusTen]) button?.onClick = pressed => Step(StepOf(pressed));
        Most?.onClick = _ => Step(Max - Value);
        if (Field?.Get<TextInput>() is not { } input) return;
        input.OnChange.Add(() => Typed(input.Text));
        input.onSelect = (_, _) => Write();
    }

    protected override void OnStep()
    {
        if (UIEvents.CurrentTouch is not { Pressed: { } pressed } touch || StepOf(pressed) == 0) nextRepeat = double.MaxValue;
        else if (nextRepeat == double.MaxValue) nextRepeat = Clock.RealTime + RepeatAfter;
        else if (Clock.RealTime >= nextRepeat)
        {
            touch.CancelClick();
            var before = Value;
            Step(StepOf(pressed));
            nextRepeat = Clock.RealTime + (Value == before ? float.MaxValue : RepeatEvery); // a limit is told once
        }
    }

    private int StepOf(SceneObject button) =>
        button == Plus?.Object ? Stride
        : button == Minus?.Object ? (Value > Stride ? -Stride : -1)
        : button == PlusTen?.Object ? Leap : button == MinusTen?.Object ? -Leap : 0;

    private void Step(int by)
    {
        Take((long)Value + by);
        Write();
    }

    /// <summary>Too small a number may be the beginning of a good one: it stays in the field until that is left.</summary>
    private void Typed(string text)
    {
        if (isWriting) return;
        var typed = long.TryParse(text, out var number) ? number : Min;
        Take(typed);
        if (typed > Max) Write();
    }

    private void Take(long wanted)
    {
        var before = Value;
        Value = (int)Math.Clamp(wanted, Min, Max);
        if (Value != before) Changed?.Invoke(Value);
        if (wanted > Max) TooMany?.Invoke();
    }

    private void Write()
    {
        isWriting = true;
        if (Field?.Get<TextInput>() is { } input) input.Text = $"{Value}";
        else Field?.Get<Label>()?.Text = $"{Value}";
        isWriting = false;
    }
}
