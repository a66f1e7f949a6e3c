namespace com.game.module.Mall;

/// <summary>A <see cref="CountStepper"/> for purchases. It tells the limit, and where the template has them, there are ten more and a keypad.</summary>
public sealed class QuantityPicker
{
    private const int MostDigits = 5;
    private const string ClearKey = "10", DoneKey = "11";

    private readonly CountStepper stepper;
    private readonly SceneObject? keypad;
    private bool isLimited;
    private string typed = "";

    /// <param name="root">Holds "num", and may hold "InputNumeView".</param>
    public QuantityPicker(SceneObject root, Action changed)
    {
        (stepper, keypad) = (root.Get<CountStepper>("num")!, root.Find("InputNumeView"));
        stepper.Changed = count =>
        {
            root.Get<Label>("num/input")!.Text = isLimited ? $"{count}/{stepper.Max}" : $"{count}";
            changed();
        };
        stepper.Plus!.onClick = _ =>
        {
            if (MayRaise?.Invoke() != false) Value++;
        };
        root.Get<Button>("num/btn_m")?.onClick = _ => Value = TenMore(Value);
        if (keypad == null) return;
        keypad.SetActive(false);
        root.Get<UIWidgetContainer>("num/input/background")!.onClick = _ => ShowKeypad(true);
        keypad.Get<UIWidgetContainer>("mask")!.onClick = _ => ShowKeypad(false);
        foreach (var key in keypad.Find("buttoms")!.Children) key.Get<Button>()!.onClick = OnButton;
    }

    /// <summary>At least one, unless none is left.</summary>
    public int Value { get => stepper.Value; set => stepper.Set(value, stepper.Max, stepper.Min); }

    /// <summary>Asked at a click on plus; it tells the player itself why not.</summary>
    public Func<bool>? MayRaise { get; init; }

    public Action<bool>? KeypadShown { get; init; }

    /// <summary>One, two and three round up to the ten.</summary>
    public static int TenMore(int count) => count % 10 is >= 1 and <= 3 ? count - count % 10 + 10 : count + 10;

    /// <param name="limit">None for as many as the player likes.</param>
    public void Begin(uint? limit)
    {
        var most = (int)Math.Min(limit ?? int.MaxValue, int.MaxValue);
        isLimited = limit != null;
        keypad?.SetActive(false);
        stepper.Set(1, most, Math.Min(1, most));
    }

    private void OnButton(SceneObject key)
    {
        if (key.Name == DoneKey) ShowKeypad(false);
        else if (key.Name == ClearKey) (typed, Value) = ("", 1);
        else if (typed.Length < MostDigits) Value = int.Parse(typed += key.Name);
    }

    private void ShowKeypad(bool isShown)
    {
        typed = "";
        keypad!.SetActive(isShown);
        KeypadShown?.Invoke(isShown);
    }
}
