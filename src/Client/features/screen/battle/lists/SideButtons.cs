namespace com.game.module.Battle;

/// <summary>The small buttons beside the skills that come and go by rules of their own.</summary>
public static class SideButtons
{
    public static SideButton[] On(SceneObject container) =>
    [
        new SpiritButton(container.Get<Button>("jineng/btn_fa")!),
        new LoverButton(container.Get<Button>("btn_callLove")!),
        new BubbleButton(container.Get<Button>("btn_qipao")!),
    ];
}

public abstract class SideButton
{
    protected SideButton(Button button) => (Button = button).onClick = _ => Click();

    protected Button Button { get; }

    /// <summary>Fills up until the button is ready again, where it has to wait.</summary>
    public CooldownDial Gauge => field ??= Button.Get<CooldownDial>()!;

    /// <summary>With every opening of the main screen: shows or hides it, and listens for what may change that.</summary>
    public abstract void Open(Lifetime whileOpen);

    /// <summary>Once a second.</summary>
    public virtual void Tick() { }

    /// <summary>Every frame in which there is a hero.</summary>
    public virtual void Step() { }

    public abstract void Click();

    protected void Glow(bool isOn, ButtonEffect.Look look) => Button.Object.GetOrAdd<ButtonEffect>().Set(isOn, look);
}
