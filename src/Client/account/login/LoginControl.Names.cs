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
}
