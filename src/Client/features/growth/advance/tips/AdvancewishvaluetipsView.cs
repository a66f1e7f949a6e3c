namespace com.game.module.Advance;

/// <summary>Tells a player who leaves a track's panel how long the wish value will last, and offers the way back.</summary>
public sealed partial class AdvancewishvaluetipsView : BaseView<AdvancewishvaluetipsView>
{
    [Child] private UIWidgetContainer mask;
    [Child] private Button use, wait;
    [Child("value/time")] private Label time;
    [Child("value/zhi")] private ProgressBar slider;
    [Child("value/zhi/txt")] private Label txt;

    private int wish, cap;
    private Deadline lapse;
    private Action? goBack;

    public override string url => "UI/Tips/WingTips/advancewishvaluetip.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    /// <summary>All the hours, also beyond a day's. Nothing for no time at all.</summary>
    public static string TimeLeft(int seconds) => seconds <= 0 ? "" : TimeUtil.GetTimeHhmmss(seconds).Replace(':', '：') + "[-]";

    /// <param name="index1">The wish value.</param>
    /// <param name="index2">Where the star would rise.</param>
    public void OpenView(int index1, int index2, long blessExpire, AdvancetipsView.Tipstype t) =>
        OpenView(index1, index2, blessExpire, () => AdvanceTracks.Of(t)?.OpenPanel());

    /// <summary>For a track that is none of the kinds.</summary>
    public void OpenView(int wish, int cap, long blessExpire, Action goBack)
    {
        this.wish = wish;
        this.cap = cap;
        lapse = Deadline.At(blessExpire);
        this.goBack = goBack;
        OpenView();
    }

    public string GetDownCountStr() => TimeLeft(lapse.SecondsLeft);

    public void OnUseClick(SceneObject obj)
    {
        CloseView();
        goBack?.Invoke();
    }

    protected override void Init()
    {
        mask.onClick = wait.onClick = _ => CloseView();
        use.onClick = OnUseClick;
    }

    protected override void HandleAfterOpenView()
    {
        slider.Value = (float)wish / Math.Max(cap, 1);
        txt.Text = $"{wish}";
        WhileOpen.CountDown(time, lapse, TimeLeft, over: CloseView);
    }
}
