using System.Collections;

namespace com.game.account;

/// <summary>Shows the announcement, entry after entry: closing one brings the next.</summary>
public sealed partial class UpdateAnnounceView : BaseView<UpdateAnnounceView>
{
    private const int LastEntry = 6;

    [Child("btn_close")] private Button btnClose;
    [Child("btn_get")] private Button btnOk;
    [Child("diban/panel/announce")] private Label labAnnounce;
    [Child("diban/panel")] private ScrollView scrollView;
    [Child("labDesc")] private Label labAnnounceDisp;
    [Child("diban/Texture")] private Picture texture;
    [Child("diban/Texture")] private UIWidgetContainer btn_texture;

    private int index;
    private string title = "";
    private IReadOnlyList<AnnounceEntry> announce = [];

    /// <summary>Where the picture shown leads.</summary>
    private string GoUrl = "";

    public override string url => "UI/UpdateAnnounce/UpdateAnnounceView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    public void ShowWindow(string title, IReadOnlyList<AnnounceEntry> announce)
    {
        index = 0;
        this.title = title;
        this.announce = announce;
        Routines.Start(null, OpenWhenFree());
    }

    private IEnumerator OpenWhenFree()
    {
        yield return Wait.Until(static () => DownloadTip.Existing is not { IsOpened: true });
        OpenView();
    }

    protected override void Init()
    {
        btnClose.onClick = btnOk.onClick = _ => Next();
        btn_texture.onClick = _ => { if (GoUrl != "") App.Device.OpenAddress(GoUrl); }; // the device opens web pages only
    }

    protected override void HandleAfterOpenView()
    {
        if (announce.Count == 0) return;
        labAnnounceDisp.Text = title;
        var entry = announce[index];
        GoUrl = entry.Link;
        if (entry.Picture != null) Routines.Start(null, ShowPicture(entry.Picture));
        else ShowText(entry.Text);
    }

    private void ShowText(string text)
    {
        texture.Texture = null;
        texture.Object.SetActive(false);
        labAnnounce.Text = text;
        scrollView.ResetPosition();
    }

    /// <summary>A text that fits stays where it is.</summary>
    public void AdjustAnnounceScroll()
    {
        const int margin = 20;
        scrollView.Enabled = labAnnounce.PrintedSize.Y > scrollView.Panel!.ViewSize.Y - margin;
        scrollView.ResetPosition();
    }

    private IEnumerator ShowPicture(string address)
    {
        var call = HttpCall.Get(address);
        yield return call;
        if (gameObject == null || announce[index].Picture != address || call.Picture is not { } picture) yield break;
        texture.Object.SetActive(true);
        texture.Texture = picture;
        labAnnounce.Text = "";
    }

    private void Next()
    {
        if (index < LastEntry && ++index < announce.Count) HandleAfterOpenView(); else CloseView();
    }
}
