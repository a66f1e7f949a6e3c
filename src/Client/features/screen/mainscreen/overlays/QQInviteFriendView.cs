/*
 * Opens a window with the text and goods of one server message, and sends the player on to a store
 * page by deep link. ShowInfo keeps the message before it opens the window, because
 * HandleAfterOpenView fills text, rows and buttons from that field. InviteButton starts the flow
 * from the bar: it sets the static progress flag, then asks ActivityMode for the invitation info.
 * Both window buttons go through Visit, which refuses when the store application is not installed.
 */
namespace com.game.module.main;

/// <summary>Tells what inviting friends brings, and leads to the pages of the application store through which that is done.</summary>
public sealed partial class QQInviteFriendView : WindowView<QQInviteFriendView>
{
    private const string YYBPackageName = "com.tencent.android.qqdownloader";

    [Child("name")] private Label content;
    [Child] private RowList grid;
    [Child("btn_invite")] private Button goBtn;
    [Child("btn_progress")] private Button btnProgress;

    private GiftQqInviteFriendMsg_29_39 _showData = new();

    /// <summary>The store's two pages and its name for this game. The edition that offers invitations sets them.</summary>
    public static string InviteListPage { get; set; } = "";
    public static string ProgressPage { get; set; } = "";
    public static string StoreAppId { get; set; } = "";

    public static bool bShowProgress { get; set; }

    /// <summary>
    /// Built anew on each read, so pages and id that are set later still count.
    /// </summary>
    public static string InviteLink => Link($"{InviteListPage}?action=getInviteList&pkgname={StoreAppId}");
    public static string ProgressLink => Link($"{ProgressPage}?tpl=1&cmd=invite&pkgname={StoreAppId}&entr=yybgameinvite");

    public override string url => "UI/Main/QQInviteAlert.assetbundle";

    public void ShowInfo(GiftQqInviteFriendMsg_29_39 msg)
    {
        _showData = msg;
        OpenView();
    }

    protected override void Init()
    {
        goBtn.onClick = _ =>
        {
            // A refused visit skips this call, so the stored value that InviteButton checks stays
            // as it was.
            if (Visit(InviteLink, "QQInviteFriendView_100")) MainTopRightView.Instance.SetQQInviteLocalValue();
        };
        btnProgress.onClick = _ => Visit(ProgressLink, "QQInviteFriendView_200");
    }

    protected override void HandleAfterOpenView()
    {
        content.Text = _showData.content;
        btnProgress.SetActive(bShowProgress);
        if (!bShowProgress) goBtn.Transform.LocalPosition = goBtn.Transform.LocalPosition with { X = 0 };
        grid.Show(_showData.goodsList, static (row, reward) => row.Get<ItemContainer>("").Show(reward));
    }

    /// <summary>
    /// The page is escaped whole, so that its own query stays inside the url parameter:
    /// "?a=1&amp;b=2" becomes "%3Fa%3D1%26b%3D2".
    /// </summary>
    private static string Link(string page) => "tmast://webview?url=" + Uri.EscapeDataString(page);

    /// <summary>
    /// Returns false and leaves the window open, with the word for refusal shown, when the store
    /// package is missing.
    /// </summary>
    private bool Visit(string link, string refusal)
    {
        if (!Main.GetInstalledPackages().Contains(YYBPackageName))
        {
            MessageManager.ShowError(Word(refusal));
            return false;
        }
        CloseView();
        AppNet.main.GoQQInvite(link);
        return true;
    }
}

internal sealed class InviteButton() : FeatureButton(BarButton.btn_qqInvite)
{
    protected override bool IsWanted => GameConfig.QQInviteFriend && MainTopRightView.Instance.GetQQInviteLocalValue() != 1;

    protected override void Open()
    {
        QQInviteFriendView.bShowProgress = true;
        ActivityMode.Instance.ApplyQQInviteInfo();
    }
}
