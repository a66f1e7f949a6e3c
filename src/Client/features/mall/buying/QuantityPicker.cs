namespace com.game.module.Mall;

/// <summary>How many to buy: minus and plus, and where the template has them, ten more and a keypad.</summary>
public sealed class QuantityPicker
{
    private const float RepeatAfter = 0.5f, RepeatEvery = 0.065f;
    private const int MostDigits = 5;
    private const string ClearKey = "10", DoneKey = "11";

    private readonly Label shown;
    private readonly SceneObject? keypad;
    private readonly Action changed;
    private uint? limit;
    private string typed = "";
    private int held;
    private double nextTime;

    /// <param name="root">Holds "num", and may hold "InputNumeView".</param>
    public QuantityPicker(SceneObject root, Action changed)
    {
        (this.changed, shown, keypad) = (changed, root.Get<Label>("num/input")!, root.Find("InputNumeView"));
        Wire(root.Get<Button>("num/btn_d")!, -1);
        Wire(root.Get<Button>("num/btn_a")!, 1);
        root.Get<Button>("num/btn_m")?.onClick = _ => Value = TenMore(Value);
        if (keypad == null) return;
        keypad.SetActive(false);
        root.Get<UIWidgetContainer>("num/input/background")!.onClick = _ => ShowKeypad(true);
        keypad.Get<UIWidgetContainer>("mask")!.onClick = _ => ShowKeypad(false);
        foreach (var key in keypad.Find("buttoms")!.Children) key.Get<Button>()!.onClick = OnButton;
    }

    /// <summary>At least one, unless none is left.</summary>
    public int Value
    {
        get;
        set
        {
            field = (int)Math.Min(Math.Max(value, 1), limit ?? int.MaxValue);
            shown.Text = limit == null ? $"{field}" : $"{field}/{limit}";
            changed();
        }
    }

    /// <summary>Asked at a click on plus; it tells the player itself why not.</summary>
    public Func<bool>? MayRaise { get; init; }

    public Action<bool>? KeypadShown { get; init; }

    /// <summary>The digits that the keypad's clear key leaves, for the next ones to follow.</summary>
    public string LeftByClearing { get; init; } = "";

    /// <summary>One, two and three round up to the ten.</summary>
    public static int TenMore(int count) => count % 10 is >= 1 and <= 3 ? count - count % 10 + 10 : count + 10;

    /// <param name="limit">None for as many as the player likes.</param>
    public void Begin(uint? limit)
    {
        (this.limit, held) = (limit, 0);
        keypad?.SetActive(false);
        Value = 1;
    }

    /// <summary>A held button repeats where the owner calls this at its steps.</summary>
    public void UpdateNum()
    {
        if (held == 0 || Clock.Time <= nextTime) return;
        Value += held;
        nextTime = Clock.Time + RepeatEvery;
    }

    public void Hold(int step, bool isDown) => (held, nextTime) = isDown ? (step, Clock.Time + RepeatAfter) : (0, nextTime);

    public void OnButton(SceneObject key)
    {
        if (key.Name == DoneKey) ShowKeypad(false);
        else if (key.Name == ClearKey) (typed, Value) = (LeftByClearing, 1);
        else if (typed.Length < MostDigits) Value = int.Parse(typed += key.Name);
    }

    private void Wire(Button button, int step)
    {
        button.onPress = (_, isDown) => Hold(step, isDown);
        button.onClick = _ =>
        {
            if (step < 0 || MayRaise?.Invoke() != false) Value += step;
        };
    }

    private void ShowKeypad(bool isShown)
    {
        typed = "";
        keypad!.SetActive(isShown);
        KeypadShown?.Invoke(isShown);
    }
}
