namespace com.game.module.Mall;

/// <summary>A <see cref="CountStepper"/> for purchases. It tells the limit, and where the template has them, there are ten more and a keypad, which
/// hears the keyboard too.</summary>
public sealed class QuantityPicker
{
    private const int MostDigits = 5;
    private const string ClearKey = "10", DoneKey = "11";

    private readonly CountStepper stepper;
    private readonly SceneObject? keypad;
    private readonly UIWidgetContainer? field;
    private bool isLimited;
    private string typed = "";

    /// <param name="root">Holds "num", and may hold "InputNumeView".</param>
    public QuantityPicker(SceneObject root, Action changed)
    {
        stepper = root.Get<CountStepper>("num")!;
        keypad = root.Find("InputNumeView");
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
        field = root.Get<UIWidgetContainer>("num/input/background")!;
        field.onClick = _ => ShowKeypad(true);
        field.onSubmit = _ => ShowKeypad(false);
        field.onInput = (_, text) => text.Where(char.IsAsciiDigit).ToList().ForEach(digit => Press($"{digit}"));
        field.onKey = (_, key) =>
        {
            if (key == Key.Backspace && typed != "") Value = int.TryParse(typed = typed[..^1], out var left) ? left : 1;
        };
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

    private void OnButton(SceneObject key) => Press(key.Name);

    private void Press(string key)
    {
        UIEvents.Selected = field!.Object; // for the keyboard, also after a click on the keypad
        if (key == DoneKey) ShowKeypad(false);
        else if (key == ClearKey)
        {
            typed = "";
            Value = 1;
        }
        else if (typed.Length < MostDigits) Value = int.Parse(typed += key);
    }

    private void ShowKeypad(bool isShown)
    {
        typed = "";
        keypad!.SetActive(isShown);
        UIEvents.Selected = isShown ? field!.Object : null;
        KeypadShown?.Invoke(isShown);
    }
}
