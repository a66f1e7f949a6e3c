namespace com.game.module.MarrySeek;

/// <summary>The words of a new notice.</summary>
public sealed partial class MarrySeekIssueView : WindowView<MarrySeekIssueView>
{
    [Child("desc")] private TextInput inputDesc;
    [Child] private Button btn_quxiao;
    [Child] private Button btn_queding;

    public override string url => "UI/MarrySeek/MarrySeekIssueView.assetbundle";

    protected override void Init()
    {
        inputDesc.MaxLength = MarrySeekMode.LongestNote;
        inputDesc.Text = Word("MarrySeekIssueView_100");
        btn_quxiao.onClick = _ => CloseView();
        btn_queding.onClick = _ =>
        {
            MarrySeekControl.Instance.Issue(inputDesc.Text);
            CloseView();
        };
    }
}
