/*
 * Copies the title and content of the current activity notice into two labels when the window is
 * initialised. Without a notice both labels keep the text they already have.
 */
namespace com.game.module.Welfare;

/// <summary>Shows the next activity notice at each opening.</summary>
public sealed partial class ActivityNoticeView : WindowView<ActivityNoticeView>
{
    [Child] private Label titel;
    [Child("scrollview/txt")] private Label txt;

    public override string url => "UI/Activity/ActivityNoticeView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    protected override void Init()
    {
        if (ActivityMode.Instance.GetActivityNotice() is { } notice)
        {
            titel.Text = notice.title;
            txt.Text = notice.content;
        }
    }
}
