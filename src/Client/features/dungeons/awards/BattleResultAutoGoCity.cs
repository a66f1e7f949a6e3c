namespace com.game.module.Copy;

/// <summary>Ten seconds and a button, for any result panel: the piece "way-back". When the time is up it calls each second until the panel goes.</summary>
public sealed class BattleResultAutoGoCity : Component
{
    private Label? lab_countdown;
    private double lastUpdateTime;

    public int currTime = 10;
    public Action? callBack;

    protected override void OnCreate()
    {
        lab_countdown = Object.Get<Label>("countdown");
        lastUpdateTime = Clock.Time;
        Object.Get<Button>("btn_back")?.onClick = _ => callBack?.Invoke();
        ShowTime();
    }

    protected override void OnStep()
    {
        if (Clock.Time - lastUpdateTime < 1) return;
        lastUpdateTime = Clock.Time;
        currTime = Math.Max(0, currTime - 1);
        ShowTime();
        if (currTime == 0) callBack?.Invoke();
    }

    private void ShowTime() => lab_countdown?.Text = currTime + Word("BattleResultAutoGoCity_100");
}
