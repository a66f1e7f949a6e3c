namespace com.game.account;

// The heartbeat: it keeps the server's clock, measures the delay and tells when the other side has gone silent.
public sealed partial class LoginControl
{
    public const short HEART_GAP_CONST = 5, MAX_DELAY_CONST = 20;

    private uint sendCount, reciveCount;
    private float lastSendTime, lastReceiveTime, lastDelayTime;

    /// <summary>Least seconds between two heartbeats.</summary>
    public short heartGap { get => field == 0 ? HEART_GAP_CONST : field; set; }

    /// <summary>Seconds of silence after which the link counts as lost.</summary>
    public short maxdelay { get => field == 0 ? MAX_DELAY_CONST : field; set; }

    private static float Now => (float)Clock.RealTime;

    /// <summary>One heartbeat is under way at most.</summary>
    public void SendHeartMsg()
    {
        if (sendCount == reciveCount && Now - lastSendTime >= heartGap) SendHeartMsgDirect();
    }

    public void SendHeartMsgDirect()
    {
        AppNet.gameNet.send(Module_1.write_1_0());
        lastSendTime = Now;
        sendCount++;
    }

    public bool CheckTimeOut()
    {
        var silence = Now - AppNet.gameNet.GetLastReceiveDataTime();
        if (silence <= maxdelay) return false;
        Log.Error($"心跳超时信息：{sendCount} {reciveCount} {silence}");
        return true;
    }

    /// <summary>The delay in seconds; an unanswered heartbeat counts as old as it is.</summary>
    public float getLastDelayTime() => sendCount == reciveCount ? lastDelayTime : Math.Max(lastDelayTime, Now - lastSendTime);

    public void ResetHeartBeatState()
    {
        sendCount = 0;
        reciveCount = 0;
        lastSendTime = 0;
        lastReceiveTime = 0;
        lastDelayTime = 0;
    }

    [At(Reconnecting.Heartbeats)]
    private static void ForgetHeartbeats() => Existing?.ResetHeartBeatState();

    private void Fun_1_0(INetData data)
    {
        var message = data.Read<LoginHeartMsg_1_0>();
        ServerTime.Instance.Timestamp = (int)message.serverTime;
        lastReceiveTime = Now;
        if (reciveCount >= sendCount) return;
        reciveCount++;
        lastDelayTime = lastReceiveTime - lastSendTime;
    }
}
