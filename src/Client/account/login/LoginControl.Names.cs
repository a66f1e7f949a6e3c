namespace com.game.account;

// What scripts look for here and other classes do.
public sealed partial class LoginControl
{
    /// <summary>The making of a hero has been opened since the player signed in.</summary>
    public bool openCreateView { get; private set; }

    public static bool NeedRandomRun { get => PlayerMgr.NeedRandomRun; set => PlayerMgr.NeedRandomRun = value; }

    public void setUnOpenRoleCreateView() => openCreateView = false;

    /// <summary>On a new connection nothing has been heard yet.</summary>
    public void ResetLastServerTime() => lastReceiveTime = 0;

    public static void SortLoginInfoByLoginTime(PLoginInfo[] infos) => Array.Sort(infos, LoginMode.SortByTime);

    public static void QuitGame() => App.Quit();

    /// <summary>An opening film before the first hero: the game has a comic in its place.</summary>
    public void MovieStart1PlayStart() =>
        EffectMgr.Instance.CreateUIEffect(EffectId.UI_MovieStart1, default, OpenRoleCreateView, createdCallBack: static _ => WaitingView.Instance.CloseView());

    public static void PreloadStartMovieResource()
    {
        foreach (var effect in (string[])[EffectId.UI_MovieStart1, "30034", "30035"]) EffectMgr.Instance.PreloadUIEffect(effect);
    }
}
