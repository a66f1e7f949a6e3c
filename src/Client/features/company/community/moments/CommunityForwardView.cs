namespace com.game.module.Community;

/// <summary>Passes a moment on, with a word of the player's own. Of one that was passed on itself, the source is shown.</summary>
public sealed partial class CommunityForwardView : WindowView<CommunityForwardView>
{
    [Child] private Button btn_cancel, btn_send, btn_biaoqing;
    [Child] private SceneObject quote;
    [Child("desc")] private TextInput input;
    [Child("bq")] private SceneObject emotionPkgView;

    private PZoneMoment zone = new();

    public override string url => "UI/Community/CommunityForwardView.assetbundle";

    public void OpenView(PZoneMoment zone)
    {
        this.zone = zone;
        OpenView();
    }

    protected override void Init()
    {
        CommunityView.Instance.initEmotions(emotionPkgView);
        btn_cancel.onClick = _ => CloseView();
        btn_biaoqing.onClick = _ => CommunityView.Instance.OpenEmotions(input, emotionPkgView);
        btn_send.onClick = _ =>
        {
            CommunityControl.Instance.Forward(zone.id, input.Text);
            CloseView();
        };
    }

    protected override void HandleAfterOpenView() =>
        new QuoteItem(quote).SetData((zone.forwardMoment is [var source, ..] ? Posting.Of(source) : Posting.Of(zone)) with { Pictures = [] }, offersMenu: false);
}
