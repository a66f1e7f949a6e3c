namespace com.game;

// Controls and modes, and the clean slate for signing in again.
public sealed partial class Main
{
    /// <summary>For scripts: what they make themselves ends with the player too.</summary>
    public void RegisterControl(IClear control) => Singletons.Add(control);

    public void RegisterMode(IClear mode) => Singletons.Add(mode);

    /// <summary>Forgets the last player. What one player did ends here, unless it is marked <see cref="ISurvivesRelogin"/>.</summary>
    public void ClearData() => Moments.Run<Relogin>();

    /// <summary>For scripts, which may want only this half.</summary>
    public void ClearControl() => Singletons.EndFeatures(static one => one is not (IMode or IView));

    /// <inheritdoc cref="ClearControl"/>
    public void ClearMode() => Singletons.EndFeatures(static one => one is IMode);

    [At(Relogin.NewSocket)]
    private static void Disconnect()
    {
        AppNet.main.whileLost.End();
        AppNet.main.connected = isReConnect = false;
        AppNet.main.MakeSocket();
    }

    [At(Relogin.Handlers)]
    private static void ForgetMessages()
    {
        AppNet.main.handlerList.Clear();
        AppNet.main.netDataList.Clear();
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
}
