namespace com.game;

// Controls and modes, and the clean slate for signing in again.
public sealed partial class Main
{
    private readonly List<IClear> controls = [];
    private readonly List<IClear> modes = [];

    public void RegisterControl(IClear control) => controls.Add(control);

    public void RegisterMode(IClear mode) => modes.Add(mode);

    /// <summary>
    /// Forgets the last player: panels, connection, scene, controls and modes. What is marked <see cref="ISurvivesRelogin"/> stays.
    /// </summary>
    public void ClearData() => Moments.Run<Relogin>();

    [At(Relogin.CloseWaiting)]
    private static void CloseWaiting()
    {
        WaitingView.Existing?.CloseView();
        StartLoadingView.Existing?.CloseView();
    }

    [At(Relogin.CloseAllViews)]
    private static void CloseAllViews() => ViewManager.CloseAllView(force: true);

    [At(Relogin.NewSocket)]
    private static void Disconnect()
    {
        AppNet.main.connected = isReConnect = false;
        AppNet.main.MakeSocket();
    }

    [At(Relogin.ControlsAndModes)]
    private static void ClearFeatures()
    {
        var main = AppNet.main;
        main.handlerList.Clear();
        main.netDataList.Clear();
        main.ClearControl();
        main.ClearMode();
    }

    [At(Relogin.MakeControls)]
    private static void MakeControls() => AppFacde.instance.Init();

    /// <summary>Closes the old connection without a word and makes a fresh one.</summary>
    public void MakeSocket()
    {
        if (AppNet.gameNet is NetSocket old) old.QueueClose();
        AppNet.gameNet = NetFactory.newSocket();
        AppNet.gameNet.msgListenner(receiveNetMsg);
        AppNet.gameNet.statusListener(receiveNetStatus);
    }

    public void ClearControl() => Clear(controls);

    public void ClearMode() => Clear(modes);

    private static void Clear(List<IClear> registered)
    {
        var all = registered.ToArray();
        registered.Clear();
        foreach (var one in all)
            if (one is not ISurvivesRelogin) one.Clear();
    }
}

/// <summary>A control or mode that signing in again leaves as it is.</summary>
public interface ISurvivesRelogin;
