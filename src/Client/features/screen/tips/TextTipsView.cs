namespace com.game.module.Tips;

/// <summary>A few words at the pressed point.</summary>
public sealed partial class TextTipsView : TipView<TextTipsView>
{
    private const int Margin = 18;

    [Child("content")] private Label lblContent;
    [Child("btn_close")] private Button btnClose;
    [Child] private UIWidgetContainer mask;
    [Child] private Sprite tipsbg;

    private string content = "";

    public override string url => "UI/Tips/TextTips/TextTipsView.assetbundle";
    public override ShowTweenType isShowTween => ShowTweenType.ALPHA;
    protected override Sprite Frame => tipsbg;

    public void openView(string text, PopupRule rule, float clickX, float clickY)
    {
        content = text;
        OpenAt(rule, clickX, clickY);
    }

    /// <summary>A click on the button tells this, beside it.</summary>
    public static void ExplainAt(Button help, string text) =>
        help.onClick = go => Instance.openView(text, PopupRule.B_ManualRule, go.Transform.Position.X, go.Transform.Position.Y);

    protected override void Init() => CloseOn(mask, btnClose);

    protected override void HandleAfterOpenView()
    {
        lblContent.Text = content;
        EndFrameAt(lblContent.Bottom() - Margin);
        btnClose.SetActive(Stays);
        btnClose.Transform.LocalPosition = new(tipsbg.Width / 2 - 13, tipsbg.Height / 2 - 15, 0);
    }
}
