namespace com.game.Public.UICommon;

/// <summary>Steps that follow each other at the pace of the server's replies. While they do, "stop" stands in the place of the other two buttons.</summary>
public sealed class AutoRun
{
    private readonly Button once, auto, stop;
    private readonly Func<bool, bool> step;

    /// <param name="step">Is told whether it is the run's first. It sends a request, or answers false and so ends the run.</param>
    public AutoRun(Button once, Button auto, Button stop, Func<bool, bool> step)
    {
        this.once = once;
        this.auto = auto;
        this.stop = stop;
        this.step = step;
        auto.onClick = _ => Switch(step(true));
        stop.onClick = _ => Stop();
        Stop();
    }

    public bool IsOn { get; private set; }

    /// <summary>The last step has been answered.</summary>
    public void GoOn()
    {
        if (IsOn) Switch(step(false));
    }

    public void Stop() => Switch(false);

    private void Switch(bool isOn)
    {
        IsOn = isOn;
        if (!stop.Exists) return;
        stop.SetActive(isOn);
        once.SetActive(!isOn);
        auto.SetActive(!isOn);
    }
}
