namespace com.game;

// One frame of the running client.
public sealed partial class Main
{
    /// <summary>Start-up has come far enough for the frame to do something.</summary>
    private bool isMainInit;

    protected override void OnStep()
    {
        if (!isMainInit) return;

        ClientLog.UploadLog();
        if (connected && !isInit) initApp();
        else StepGame();
        Moments.Run<EveryFrame>();
    }

    private void StepGame()
    {
        AppNet.gameNet?.Update();
        if (connected)
        {
            if (Clock.Frame % targetFrame == 0)
            {
                CheckHeartbeat();
                Moments.Run(Moment.Second);
            }
            doHandler();
        }
        if (Clock.Frame % frameGap == 0) Moments.Run<EveryTick>();
    }

    protected override void OnPause(bool paused)
    {
        Log.Info($"OnApplicationPause: {paused}, isInit: {isInit}");
        if (isInit) Moments.Run(paused ? Moment.Paused : Moment.Resumed);
    }

    protected override void OnDestroy() => QueueStop();

    /// <summary>In the first frame after the first connection every feature's control is made; nothing is read meanwhile.</summary>
    private void initApp()
    {
        isInit = true;
        AppFacde.instance.Init();
        DevelopHelper.Init();
    }
}
