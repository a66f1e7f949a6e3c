namespace com.game.module.marry;

/// <summary>The three steps from being single to being married.</summary>
[InTemplate(MarryLifeView.Template, "right/MarryCourse")]
public sealed partial class MarryCourseView : BaseView<MarryCourseView>
{
    private const uint Matchmaker = 100002;

    [Child] private Button btn_1;
    [Child] private Button btn_2;
    [Child] private Button btn_3;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override int panelID => UIGuideConst.UI_MARRYCOURSE;

    protected override void Init()
    {
        btn_1.onClick = static _ => MarryLifeView.Instance.tabMarrySeek.Value = true;
        btn_2.onClick = static _ => MarryLifeView.Instance.tabLovePropose.Value = true;
        btn_3.onClick = static _ => AutoRoad.LeaveForNpc(Matchmaker, static () =>
        {
            AutoRoad.MoveToNpc(Matchmaker, false);
            MarryLifeView.Instance.CloseView();
        });
    }
}
