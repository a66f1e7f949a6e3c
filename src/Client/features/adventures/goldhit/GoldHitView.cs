namespace com.game.module.GoldHit;

/// <summary>The frame of the money tree's three panels. It shows the one that fits the map.</summary>
public sealed partial class GoldHitView : BaseView<GoldHitView>
{
    public const string Template = "UI/GoldHit/GoldHitView.assetbundle";

    [Child("GoldHitLogView")] private SceneObject entry;
    [Child("GoldHitMainView")] private SceneObject hud;
    [Child("GoldHitJieSuan")] private SceneObject result;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool waiting => false;

    /// <summary>At the tree it outlasts a defeat, which closes all windows.</summary>
    public override bool IsCloseCantrol => !GoldHitMode.IsAtTheTree;

    [Guide(GoldHitMode.Guide)]
    private static void Lead()
    {
        if (OpenLevelLimitManager.CheckOpenState(GoldHitMode.Guide, true)) Instance.OpenGoldHitViewJudge();
    }

    public void OpenGoldHitViewJudge()
    {
        if (IsOpened && gameObject is { ActiveSelf: true }) HandleAfterOpenView();
        else OpenView();
    }

    public void Close() => CloseView();

    protected override void Init() => InitMain();

    public void InitMain()
    {
        GoldHitLogView.Instance.HostIn(entry);
        GoldHitMainView.Instance.HostIn(hud);
        GoldHitJieSuan.Instance.HostIn(result);
    }

    protected override void HandleAfterOpenView()
    {
        if (GoldHitMode.IsAtTheTree) GoldHitLogView.Instance.OpenMainView();
        else GoldHitLogView.Instance.OpenView();
        GoldHitMode.Instance.StopTips();
    }

    protected override void HandleBeforeCloseView()
    {
        if (!IsOpened) return;
        foreach (var part in (ReadOnlySpan<IView?>)[GoldHitLogView.Existing, GoldHitMainView.Existing, GoldHitJieSuan.Existing])
            if (part is { IsOpened: true }) part.CloseView();
        GoldHitMode.Instance.StartTips();
    }
}
