namespace com.game.module.Rules;

/// <summary>The rules of a feature, behind the question mark of its panel. It stands before all panels and is none itself.</summary>
public sealed partial class RulesView : SimpleView
{
    private const int Depth = 60001, Margins = 150, LongText = 280, MostHeight = 450;

    [Child] private Button btn_close;
    [Child("tip/tip")] private Label labTips;
    [Child("title_bg/title")] private Label labTitle;
    [Child] private Sprite bg;
    [Child("tip")] private ScrollView tipScrollview;

    private ClosedCallback? ViewClosedCallback;

    public static RulesView instance { get; } = new();

    public int PanelId { get; set; }
    public string? Title { get; set; }

    /// <summary>Instead of the panel's rules.</summary>
    public string? Text { get; set; }

    public bool visible { get => view is { ActiveSelf: true }; set => view?.SetActive(value); }

    protected override string url => "UI/Rules/RulesView.assetbundle";
    protected override ViewLayer layerType => ViewLayer.TopUILabyer;
    protected override bool isFast => true;

    /// <summary>The rules that design data has for a panel.</summary>
    public void ShowWindow(int panel, ClosedCallback? callback = null) => ShowWindow(Title, panel, callback);

    public void ShowWindow(string? title, int panel, ClosedCallback? callback = null)
    {
        PanelId = panel;
        ShowWindow(title, Text, callback);
    }

    public void ShowWindow(string? title, string? content, ClosedCallback? callback = null)
    {
        Title = title;
        Text = content;
        ViewClosedCallback = callback;
        OpenView();
    }

    public void OpenView()
    {
        Show();
        if (view == null) loadView(ViewTree.go);
    }

    public void CloseView()
    {
        Title = null;
        Text = null;
        Hide();
        var call = ViewClosedCallback;
        ViewClosedCallback = null;
        call?.Invoke();
    }

    /// <summary>They do not outlast their reader.</summary>
    [At(Relogin.Panels)]
    private static void CloseWithPlayer()
    {
        if (instance.visible) instance.CloseView();
    }

    protected override void Init()
    {
        ViewManager.SetDepth(view!, Depth);
        btn_close.onClick = _ => CloseView();
    }

    protected override void OnRegiest()
    {
        if (view == null) return;
        var hasText = !string.IsNullOrEmpty(Text);
        labTips.Text = hasText ? Text! : BaseDataMgr.instance.GetDataById<SysGuideLimitVo>((uint)PanelId)?.rules is { } rules and not "0" ? rules : "";
        labTitle.Text = hasText || !string.IsNullOrEmpty(Title) ? Title ?? "" : LanguageManager.GetWord("RulesView_100");
        bg.Height = labTips.Height < LongText ? labTips.Height + Margins : MostHeight;
        tipScrollview.ResetPosition();
    }
}
