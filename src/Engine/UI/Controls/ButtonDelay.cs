namespace Lanternvale.Engine.UI;

/// <summary>A button that can only be used some seconds after it appeared; its caption counts them down.</summary>
public sealed class ButtonDelay : Button
{
    private double lasttime;
    private string initLabel = "";

    /// <summary>Seconds left, at least 1 at the start.</summary>
    public uint delayNum = 3;

    /// <summary>The countdown has ended.</summary>
    public bool isDelay { get; private set; }

    protected override void OnStart()
    {
        isEnabled = false;
        lasttime = Clock.RealTime;
        initLabel = label?.Text ?? "";
        ShowSeconds();
    }

    protected override void OnStep()
    {
        if (isDelay || Clock.RealTime - lasttime <= 1) return;
        lasttime = Clock.RealTime;
        if (delayNum > 0) delayNum--;
        if (delayNum > 0) { ShowSeconds(); return; }
        label?.Text = initLabel;
        isEnabled = true;
        isDelay = true;
    }

    private void ShowSeconds() => label?.Text = $"{initLabel}({delayNum})";
}
