namespace com.game.module.KingWar;

/// <summary>The player has risen at court.</summary>
public sealed partial class KingWarPhaseUp : BaseView<KingWarPhaseUp>
{
    [Child] private UIWidgetContainer mask;
    [Child("info/name")] private Label phaseName;

    public override string url => "UI/KingWar/KingWarPhaseUp.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewType viewType => ViewType.CityView;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;

    private static KingWarMode Mode => KingWarMode.Instance;

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView() => phaseName.Text = Word("KingWarPhaseUp_100", Mode.NameOfPhase(Mode.PhaseChangeInfo.phase));

    protected override void HandleBeforeCloseView() => Mode.PhaseChangeInfo = new();
}
