namespace com.game.module.Welfare;

/// <summary>Shows the next activity notice at each opening.</summary>
public sealed partial class ActivityNoticeView : BaseView<ActivityNoticeView>
{
    [Child] private Label titel;
    [Child("scrollview/txt")] private Label txt;

    public override string url => "UI/Activity/ActivityNoticeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    protected override void Init()
    {
        if (ActivityMode.Instance.GetActivityNotice() is { } notice) (titel.Text, txt.Text) = (notice.title, notice.content);
    }
}
