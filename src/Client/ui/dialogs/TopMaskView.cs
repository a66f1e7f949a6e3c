namespace com.game.module.Waiting;

/// <summary>Takes all touches while a panel is on its way in or out. It belongs to the panel that opened it last.</summary>
public sealed class TopMaskView : BaseView<TopMaskView>
{
    private const float LongestMotion = 10;
    private SceneObject? maskPanel;
    private Timer? limit;

    public override string url => "UI/Waiting/TopMaskView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool waiting => false;

    public void OpenView(SceneObject? go)
    {
        maskPanel = go;
        OpenView();
    }

    public void CloseView(SceneObject? go)
    {
        if (go != null && maskPanel == go) CloseView();
    }

    protected override void HandleAfterOpenView() => Timers.Replace(ref limit, LongestMotion, CloseView);

    protected override void HandleBeforeCloseView()
    {
        maskPanel = null;
        limit?.Cancel();
    }
}
