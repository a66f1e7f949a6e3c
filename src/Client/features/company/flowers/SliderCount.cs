namespace com.game.module.Flowers;

/// <summary>How many to give, up to all that there are: by a slider, or step by step. It reads "3/10".</summary>
public sealed class SliderCount
{
    private readonly Label label;
    private readonly Slider slider;
    private int most;

    public SliderCount(Label label, Slider slider, Button fewer, Button more)
    {
        this.label = label;
        this.slider = slider;
        fewer.onClick = _ => Choose(Value - 1);
        more.onClick = _ => Choose(Value + 1);
        slider.OnChange.Add(OnSlid);
    }

    public int Value { get; private set; }
    public int Least { get; init; } = 1;
    public Action? Changed { get; init; }

    public void Offer(int held, int count)
    {
        most = held;
        Choose(count);
    }

    private void Choose(int count)
    {
        Show(Math.Clamp(count, Math.Min(Least, most), most));
        slider.Value = most == 0 ? 0 : (float)Value / most;
    }

    private void OnSlid()
    {
        if (most == 0) return;
        if (slider.Value < (float)Least / most) Choose(Least);
        else Show((int)MathF.Round(slider.Value * most));
    }

    private void Show(int count)
    {
        Value = count;
        label.Text = $"{count}/{most}";
        Changed?.Invoke();
    }
}
