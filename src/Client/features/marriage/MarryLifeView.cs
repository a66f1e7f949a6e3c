namespace com.game.module.marry;

/// <summary>The couple's window. Of its pages only the ring's stands so far; it has no tabs yet.</summary>
[Unbuilt]
public sealed partial class MarryLifeView : BaseView<MarryLifeView>
{
    public const string Template = "UI/MarryLifeView/MarryLifeView.assetbundle";

    [Child] private Button btnClose;
    [Child("right/ring")] private SceneObject ring;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;

    public void OpenDetailView(NAVIGATION_TYPE page)
    {
        if (page == NAVIGATION_TYPE.NAV_Ring && LoveRingView.Instance.CheckOpen()) OpenView();
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        LoveRingView.Instance.HostIn(ring);
    }

    protected override void HandleAfterOpenView() => LoveRingView.Instance.OpenView();

    protected override void HandleBeforeCloseView() => LoveRingView.Instance.CloseView();
}

[Unbuilt]
public enum NAVIGATION_TYPE { NAV_Copy = 4, NAV_Ring }
