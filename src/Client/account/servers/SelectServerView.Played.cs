/*
 * Swaps the area's servers for those the account has played on when the logined toggle changes.
 * ShowLoginServer draws from SelectServerMode.loginServerList; while that is null it requests the
 * list from the web, and TakeLoginedServers stores the answer and draws again.
 */
namespace com.game.account;

// The servers on which the account has played.
public sealed partial class SelectServerView
{
    private const int PlayedSlots = 10;

    [Child] private Toggle logined;
    [Child("loginList")] private SceneObject playedServers;
    [Child("loginList/none")] private SceneObject nonePlayed;
    [Child("loginList/{0}", PlayedSlots, From = 1)] private UIWidgetContainer[] loginList;

    private void LoginServerOnClick()
    {
        areaServers.SetActive(!logined.Value);
        playedServers.SetActive(logined.Value);
        if (logined.Value) ShowLoginServer();
    }

    public void ShowLoginServer()
    {
        // The hint shows both for an empty list and for one not yet asked for; only null leads to
        // a request.
        nonePlayed.SetActive(SelectServerMode.Instance.loginServerList is not { Count: > 0 });
        if (SelectServerMode.Instance.loginServerList is not { } played)
        {
            RequestLoginedServerList();
            return;
        }
        // Played servers beyond the tenth are not shown.
        for (var i = 0; i < PlayedSlots; i++)
        {
            loginList[i].SetActive(i < played.Count);
            if (i < played.Count) SetServerInfo(loginList[i], played[i]);
        }
    }

    private void RequestLoginedServerList()
    {
        if (LoginMode.Instance.LoginedServerListUrl is not { Length: > 0 } url) return;
        WaitingView.Instance.Hold(this);
        CoroutineManager.StartCoroutine(LoginControl.RequestCommonAuth(url, TakeLoginedServers));
    }

    private void TakeLoginedServers(string answer)
    {
        // Released before any return, so a failed answer does not leave the waiting view held. The
        // list then stays null, and the next showing asks again.
        WaitingView.Instance.Release(this);
        if (answer == "") MessageManager.Show(LanguageManager.GetWord("SelectServerView_400"));
        if (Json.TryParse(answer) is not { IsObject: true } reply || reply["result"]?.Text != "0") return;
        SelectServerMode.Instance.SetLoginServers(reply["list"] is { IsList: true } list
            ? list.Select(static id => int.TryParse(id.Text, out var number) ? number : -1) : []);
        // The view may have been destroyed while the request was under way.
        if (gameObject != null) ShowLoginServer();
    }
}
