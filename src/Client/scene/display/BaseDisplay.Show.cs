namespace com.world.bases;

// In panels actors show what they can do.
public partial class BaseDisplay
{
    private const string Showing = "uishow";

    private Action? callBack;
    private ClipAnimation? animation;

    /// <summary>Plays the body's show once, if it has one. With <paramref name="Cancel"/> nobody else's show comes to its end any more.</summary>
    public virtual void PlayUIShow(Action? callBack, bool Cancel)
    {
        if (GoCloth?.Get<ClipAnimation>() is not { } clips || clips[Showing] is not { } show) return;
        clips.Play(Showing);
        if (!Cancel)
        {
            Timers.After(show.Length, () => End(clips, callBack));
            return;
        }
        animation = clips;
        this.callBack = callBack;
        Timers.Cancel(nameof(SetIdel));
        Timers.After(show.Length, SetIdel);
    }

    public void SetIdel() => End(animation, callBack);

    private static void End(ClipAnimation? clips, Action? callBack)
    {
        if (clips.Exists) clips.Play("idel");
        callBack?.Invoke();
    }
}
