namespace com.game.module.Copy;

/// <summary>The cheers that can be bought on a map, in the card of its fight: what they add so far, and a button that beckons until it is pressed.</summary>
public sealed class MapInspiration
{
    private const int APercent = 100;

    private readonly Label bonus;
    private readonly Button button;
    private readonly SceneObject hint;

    /// <param name="key">Under which the panel that sells them knows this fight.</param>
    public MapInspiration(Label bonus, Button button, SceneObject hint, string key)
    {
        this.bonus = bonus;
        this.button = button;
        this.hint = hint;
        button.onClick = _ =>
        {
            Beckon(button, hint, false);
            GoodsUseView1.Instance.OpenView(vo, key);
        };
    }

    /// <summary>What the server told last.</summary>
    public GuWuVO vo { get; private set; } = new(0, [], false);

    public static void Beckon(Button button, SceneObject hint, bool isOn)
    {
        button.Object.GetOrAdd<ButtonEffect>().Set(isOn, ButtonEffect.Glow);
        hint.SetActive(isOn);
    }

    /// <summary>At each opening of the card.</summary>
    public void Start(Lifetime whileOpen)
    {
        Beckon(button, hint, true);
        vo = new(MapParser.Instance.MapId, [], false);
        bonus.Text = "0%";
        whileOpen.Listen<GuWuVO>(MapMode.Instance, MapMode.UPDATE_GUWU_INFO, Hear);
        MapControl.Instance.RequestGuWuInfo((int)MapParser.Instance.MapId);
    }

    private void Hear(GuWuVO state)
    {
        vo = state;
        var sum = state.list.Sum(static kind => kind.hurtAdd);
        if (state.isUpdate) MessageManager.Show(Word("GoodsUseView_300", Math.Max(0, sum - MapMode.Instance.hurtAdd) / APercent));
        MapMode.Instance.hurtAdd = (uint)sum;
        bonus.Text = $"{sum / APercent}%";
    }
}
