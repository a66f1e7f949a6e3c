namespace com.game.module.Advance;

/// <summary>The keys of the line that tells whether the wish value will last.</summary>
/// <param name="Countdown">With the time left.</param>
public sealed record WishWords(string Expiring, string Lasting, string Countdown);

/// <summary>Where a track is advanced: the wish value's bar and its expiry, what an attempt takes, and the buttons.</summary>
[InTemplate(ShenBingView.Template, "advanced/new/advance")]
public partial class AdvanceBox
{
    private const int Day = 86_400;

    [Child("zhi")] private ProgressBar bar;
    [Child("zhi/txt")] private Label wish;
    [Child("Label")] private Label expiry;
    [Child("use/Label")] protected Label count;
    [Child("use/icon")] private Sprite icon;

    private readonly SceneObject root;
    private readonly WishWords words;

    public AdvanceBox(SceneObject root, IAdvanceTrack track, WishWords words)
    {
        this.root = root;
        Track = track;
        this.words = words;
        BindWidgets();
        Wire();
    }

    protected IAdvanceTrack Track { get; }

    /// <summary>None until it has been shown.</summary>
    protected TrackStage? Stage { get; private set; }

    protected SceneObject? FindChild(string path) => root.Find(path);

    protected C? FindInChild<C>(string path) where C : class => root.Get<C>(path);

    public void Show(TrackStage stage)
    {
        var now = Track.Now;
        Stage = stage;
        bar.Value = (float)now.Wish / stage.WishCap(now.Star);
        wish.Text = $"{now.Wish}";
        btn_up.isEnabled = btn_upauto.isEnabled = now.Stage != 0;
        ShowExpiry();
        if (stage.Goods is []) return;
        dot.SetActive(Track.checkAdvancedQiPqoTips());
        WriteItems(stage, Holdings.Count(stage.Item));
    }

    /// <summary>Once a second.</summary>
    public void ShowExpiry()
    {
        if (Stage != null) expiry.Text = ExpiryLine(Stage, Deadline.At(Track.Now.WishEnds).SecondsLeft);
    }

    protected virtual void WriteItems(TrackStage stage, int held)
    {
        icon.SetItemIcon(BaseDataMgr.instance.getGoodsVo(stage.Item)?.icon ?? 0);
        count.Text = held < stage.Need ? ColorConst.RedText($"{held}/{stage.Need}") : ColorConst.Color1Text($"{held}/{stage.Need}");
    }

    protected virtual string ExpiryLine(TrackStage stage, int secondsLeft) =>
        !stage.Expires ? $"[9D7354]{Word(words.Lasting)}[-]"
        : Track.Now.Wish == 0 || secondsLeft is < 1 or > Day ? $"[f51d00]{Word(words.Expiring)}[-]"
        : Word(words.Countdown, TimeUtil.GetTimeHhmmss(secondsLeft));
}
