namespace com.game.module.Copy;

/// <summary>The server is looking for opponents or mates. The feature that asked closes it, also when the player gives up.</summary>
public sealed partial class MatchingView : BaseView<MatchingView>
{
    private const int MostDots = 3;

    [Child("btn_cel")] private Button btnCancel;
    [Child("time")] private Label matchTime;

    private Action? CancelMatchCallBack;

    public override string url => "UI/Public/MatchingView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public string content { get; set; } = Word("MatchingView_100");

    public string cancelText
    {
        get;
        set
        {
            field = value;
            if (isInited) btnCancel.label!.Text = value;
        }
    } = Word("MatchingView_200");

    public void OpenView(Action? callBack)
    {
        CancelMatchCallBack = callBack;
        OpenView();
    }

    public void CancelMatch() => CancelMatchCallBack?.Invoke();

    protected override void Init()
    {
        btnCancel.onClick = _ => CancelMatch();
        btnCancel.label!.Text = cancelText;
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(MapMode.Instance, CloseView, MapMode.CHANGE_MAP);
        WhileOpen.Every(0.5f, ShowDots);
        ShowDots();
    }

    private void ShowDots() => matchTime.Text = content + new string('.', (int)Clock.Time % (MostDots + 1));
}
