namespace com.game.module.RedPackets;

/// <summary>A number between two buttons. Each button bounds only its own direction, so what was typed is judged when it is used.</summary>
internal sealed class StepField(Func<string> read, Action<string> write)
{
    public StepField(TextInput input) : this(() => input.Text, text => input.Text = text) { }

    public StepField(Label label) : this(() => label.Text, text => label.Text = text) { }

    public Action? Changed { get; init; }

    /// <summary>None while the field holds no whole number.</summary>
    public long? Value
    {
        get => long.TryParse(read(), out var number) ? number : null;
        set
        {
            write($"{value}");
            Changed?.Invoke();
        }
    }

    public void StepBy(int stride, Button less, Func<long> least, Button more, Func<long> most)
    {
        less.onClick = _ => Value = Math.Max((Value ?? 0) - stride, least());
        more.onClick = _ => Value = Math.Min((Value ?? 0) + stride, most());
    }
}
