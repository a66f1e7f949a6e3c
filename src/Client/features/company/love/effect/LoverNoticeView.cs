namespace com.game.module.Love;

/// <summary>The words at the end of a new couple's scene. Its mask covers the cut back to the game.</summary>
public sealed partial class LoverNoticeView : BaseView<LoverNoticeView>
{
    [Child] private Sprite mask;
    [Child] private Label lab_content;

    public override string url => "UI/Love/LoverNotice.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override bool waiting => false;

    public void Hide()
    {
        if (!isInited)
        {
            CloseView();
            return;
        }
        mask.Object.SetActive(true);
        mask.Alpha = 0;
        Tweens.Alpha(mask.Object, 1, 1.5f).Then(() =>
        {
            lab_content.Object.SetActive(false);
            Tweens.Alpha(gameObject!, 0, 1).Then(CloseView);
        });
    }

    protected override void Init()
    {
        lab_content.Text = Word("LoverNoticeView_100", LoveMode.Instance.GetStateName(MeVo.instance.loveState));
        mask.Object.SetActive(false);
    }
}
