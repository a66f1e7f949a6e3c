using System.Collections;

namespace com.game.module.SystemSetting;

/// <summary>
/// Which news the player wants while the game is closed. A service keeps them as a row of 0 and 1, one for each switch: "ckb1" is the first.
/// </summary>
internal sealed class PushSettings
{
    private const string LastKey = "LastPushSetting", AllOn = "11111111", SwitchName = "ckb";
    private const float Patience = 20;

    private readonly SceneObject group;
    private readonly List<Toggle> pushSets;
    private string pushSetting = "";

    public PushSettings(SceneObject group)
    {
        this.group = group;
        pushSets = [.. group.Children.Where(static child => child.Name.Contains(SwitchName)).Select(static child => child.Get<Toggle>()!)];
        group.SetActive(false);
    }

    /// <summary>A build of the workshop has no device that anybody could write to.</summary>
    public static string DeviceId => AppStart.IsDebug() ? "" : App.Device.Id;

    public void SetPushToggles()
    {
        if (pushSetting == "") CoroutineManager.StartCoroutine(Fetch());
        else ShowSetting();
    }

    /// <summary>Sends what has changed.</summary>
    public void Commit()
    {
        if (DeviceId == "" || !group.ActiveInWorld) return;
        var chosen = string.Concat(pushSets.Select(static toggle => toggle.Value ? '1' : '0'));
        if (chosen == pushSetting) return;
        Log.Warning($"CheckCommitPush:{pushSetting},{chosen}");
        HttpCall.PostForm(GameConst.SET_PUSH_SETTING_URL, [new("setting", chosen), new("imei", DeviceId), new("channel", SDKType.GetValue() ?? "")], Patience);
        App.Settings.SetText(LastKey, chosen);
        pushSetting = chosen;
    }

    private IEnumerator Fetch()
    {
        WaitingView.Instance.Hold(this);
        var call = HttpCall.PostForm(GameConst.GET_PUSH_SETTING_URL, [new("imei", DeviceId)], Patience);
        yield return call;
        WaitingView.Instance.Release(this);
        var answer = Json.TryParse(call.Text);
        pushSetting = answer is { IsObject: true } && answer["code"]?.Text == "1" ? answer["msg"]?.Text ?? "" : App.Settings.GetText(LastKey, AllOn);
        ShowSetting();
    }

    private void ShowSetting()
    {
        foreach (var toggle in pushSets)
            toggle.Value = int.TryParse(toggle.Name.Replace(SwitchName, ""), out var number) && pushSetting.ElementAtOrDefault(number - 1) == '1';
    }
}
