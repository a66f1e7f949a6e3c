namespace com.game.module.RedPackets;

/// <summary>A page of the room that counts down from ten. Nothing happens at the end: the server keeps the time.</summary>
public abstract partial class SubRedPacketReplayBaseView<T> : BaseSubView<T> where T : SubRedPacketReplayBaseView<T>, new()
{
    private const byte Seconds = 10;

    [Child("countDown")] protected Label labelCd;

    protected byte cdNum = Seconds;

    protected bool IsCounting { get; private set; }
    protected virtual bool CountsDown => true;

    /// <summary>Messages may come for a page that another has taken the place of.</summary>
    protected bool IsShown => Go is { IsDestroyed: false, ActiveSelf: true };

    protected static RedPacketReplayMode Mode => RedPacketReplayMode.Instance;
    protected static RedPacketReplayControl Control => RedPacketReplayControl.Instance;

    protected override void handleAfterShow()
    {
        cdNum = Seconds;
        IsCounting = CountsDown;
        setCdText(false);
        if (IsCounting) WhileOpen.Every(1, cd, count: Seconds);
    }

    /// <summary>The player has done what the page waited for.</summary>
    protected void oprSuccess()
    {
        IsCounting = false;
        setCdText(true);
        WhileOpen.Stop(cd);
    }

    /// <param name="read">The player has acted.</param>
    protected abstract void setCdText(bool read);

    private void cd()
    {
        IsCounting = --cdNum > 0;
        setCdText(false);
    }
}
