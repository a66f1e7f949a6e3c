using System.Collections;

namespace com.game.account;

public sealed class UpdateAnnounceControl : BaseControl<UpdateAnnounceControl>
{
    public void GetAnnounce()
    {
        if (UpdateAnnounceMode.URL is { Length: > 0 } url) Routines.Start(null, RequestServerInfo(url));
    }

    /// <param name="bClick">The player asks for it.</param>
    public void ShowAnnounce(bool bClick)
    {
        var mode = UpdateAnnounceMode.Instance;
        if (bClick || mode.CanShowAnnounce) UpdateAnnounceView.Instance.ShowWindow(mode.Title, mode.Content);
    }

    public IEnumerator RequestServerInfo(string url)
    {
        var call = HttpCall.Get(url);
        yield return call;
        if (call.Error != null) yield break;
        UpdateAnnounceMode.Instance.SaveAnnounce(call.Text);
        ShowAnnounce(false);
    }
}
