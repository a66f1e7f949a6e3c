/*
 * Shows and steers the download of the remaining game content, and lets its gift be claimed.
 * DownloadGiftView keeps no progress of its own: UpdateState reads it afresh from
 * GameDownLoadingManager and LoginAwardMode on opening, every 0.3 seconds after that and after
 * each click on btn_down. Its Update passes control to the manager's DownLoad. DownloadTip starts
 * the same download or just closes, and DownloadButton writes the progress on the bar and opens
 * the main view.
 */
namespace com.game.module.Welfare;

/// <summary>Shows how far the rest of the game has been fetched, and the gift for letting that finish.</summary>
public sealed partial class DownloadGiftView : WindowView<DownloadGiftView>
{
    private const float RefreshSeconds = 0.3f;

    [Child("body/grid")] private RewardStrip m_Grid;
    [Child("body/slider")] private ProgressBar sli_slider;
    [Child("body/lab_name")] private Label lab_name;
    [Child("body/lab_txt")] private Label lab_txt;
    [Child("body/lab_gettxt")] private Label lab_gettxt;
    [Child("body/btn_down")] private Button btn_down;
    [Child("body/btn_get")] private Button btn_get;

    public override string url => "UI/DownloadGift/DownloadGiftView.assetbundle";
    public override int panelID => UIGuideConst.UI_DOWNLOAD;

    private static GameDownLoadingManager Download => GameDownLoadingManager.Instance;

    /// <summary>It counts as running until the player stops it.</summary>
    public bool IsDownLoading() => Download.IsDownloading() || !Download.clickStop;

    public override void Update() => Download.DownLoad();

    public void UpdateState()
    {
        // These two flags pick the layout. Unfinished shows btn_down, finished shows btn_get in
        // its place, and claimed leaves btn_get visible but disabled.
        var (isDone, isClaimed) = (Download.GetDownloadFinish(), LoginAwardMode.Instance.SplitStatus);
        btn_down.Object.SetActive(!isDone);
        // The caption asks IsDownLoading, as the click handler does, so the word on the button
        // matches what a click will do.
        btn_down.label!.Text = Word(IsDownLoading() ? "DownloadGiftView_700" : "DownloadGiftView_800");
        btn_get.Object.SetActive(isDone);
        btn_get.isEnabled = !isClaimed;
        btn_get.label!.Text = Word(isClaimed ? "DownloadGiftView_1000" : "DownloadGiftView_900");
        if (isClaimed) btn_get.label.EffectColor = ColorConst.BLACK_COLOR;
        lab_gettxt.Object.SetActive(isClaimed);

        // A total of 0 gives 0 instead of a division by zero. With 30 of 120 fetched the share is
        // 0.25, which lab_txt receives as 25.
        var share = Download.totalCount == 0 ? 0 : (float)Download.DownCount() / Download.totalCount;
        // Only the text after the last slash is shown: "a/b/c" becomes "c".
        lab_name.Text = isDone ? Word("DownloadGiftView_400") : Word("DownloadGiftView_500", Download.GetCurrentItemUrl().Split('/')[^1]);
        lab_txt.Text = Word("DownloadGiftView_600", Download.totalCount, Download.DownCount(), share * 100, Download.ErrorCount());
        // A finished download fills the bar whatever the counts say, even when the total is 0.
        sli_slider.Value = isDone ? 1 : share;
    }

    protected override void Init()
    {
        btn_get.onClick = static _ => LoginAwardMode.Instance.ApplyDownloadGift(ActivityConstant.GIFT_DOWNLOAD);
        btn_down.onClick = _ =>
        {
            // The state is read before it is changed, and the redraw follows at once so that the
            // caption does not lag until the next refresh.
            if (IsDownLoading()) Download.StopDownload();
            else Download.StartDownload();
            UpdateState();
        };
        // Needs at least one row with at least one entry in goods; otherwise the strip is left
        // unfilled. Just the first entry of the first row is shown.
        if (ActivityConstant.Group(ActivityConstant.GIFT_DOWNLOAD) is [{ goods: [var goods, ..] }, ..]) m_Grid.Show(goods);
    }

    protected override void HandleAfterOpenView()
    {
        UpdateState();
        WhileOpen.Every(RefreshSeconds, UpdateState);
    }
}

/// <summary>Offers to fetch the rest of the game now.</summary>
public sealed partial class DownloadTip : WindowView<DownloadTip>
{
    [Child("body/btn_go")] private Button btn_go;
    [Child("body/btn_down")] private Button btn_download;

    public override string url => "UI/DownloadGift/DownloadTip.assetbundle";
    public override bool IsCloseCantrol => false;

    protected override void Init()
    {
        btn_go.onClick = _ => CloseView();
        btn_download.onClick = _ =>
        {
            GameDownLoadingManager.Instance.StartDownload();
            CloseView();
        };
    }
}

internal sealed class DownloadButton() : FeatureButton(BarButton.btn_download)
{
    private const double StepSeconds = 0.2;

    private double nextStep;

    /// <summary>
    /// The button goes only when the gift is claimed and the download is done; either one alone
    /// keeps it. Outside a sub-package it is not wanted at all.
    /// </summary>
    protected override bool IsWanted => AppStart.isSubPackage && !(LoginAwardMode.Instance.SplitStatus && IsDone);

    private static bool IsDone => GameDownLoadingManager.Instance.GetDownloadFinish();

    protected internal override void Step()
    {
        if (Clock.Time <= nextStep) return;
        // Counted from now and not from the last due time, so a long pause is followed by one
        // write and not by a burst.
        nextStep = Clock.Time + StepSeconds;
        if (IsWanted) Write("value", DownloadShare());
    }

    protected internal override void Appeared()
    {
        if (!IsDone) GameDownLoadingManager.Instance.ShowDownLoadTip();
    }

    protected override void Open() => DownloadGiftView.Instance.OpenView();
}
