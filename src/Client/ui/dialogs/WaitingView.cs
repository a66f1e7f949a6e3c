using com.game.manager;

namespace com.game.module.Waiting;

/// <summary>The modal sign that something is outstanding. It closes itself when nobody does.</summary>
public sealed class WaitingView : BaseView<WaitingView>, IOpensWhileSceneChanges
{
    public override string url => "UI/Waiting/WaitingView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;

    /// <summary>The load that is being waited for.</summary>
    public AssetBundleLoader? loadProcess;

    public void OpenView(bool autoClose, string? txt) => OpenView();

    public void OpenTip(string? txt) => OpenView();
}
