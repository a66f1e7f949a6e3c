using System.Numerics;

namespace com.game.module.main;

/// <summary>Lies over everything while the hero is led somewhere. The first press ends that, and still reaches what the player aimed at.</summary>
public sealed partial class AutoShieldView : BaseView<AutoShieldView>
{
    [Child("shield")] private Button btn_shield;

    public override string url => "UI/AutoShield/AutoShield.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool waiting => false;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    protected override void Init() => btn_shield.onPress = (_, isDown) =>
    {
        if (isDown) ShieldSendHelp("OnClick", null);
    };

    /// <summary>A press that is handed on becomes a click or a drag by itself.</summary>
    public void ShieldSendHelp(string fuctionName, object? param)
    {
        CloseView();
        if (UIEvents.PointAgain() is not { } below) return;
        AppMap.Instance.me?.Controller?.Get<ActionControler>()?.StopWalk(true);
        UIEvents.HandOn();
        if (fuctionName == "OnDrag" && param is Vector2 delta) below.Get<IInputEvents>()?.OnDrag(delta);
    }
}
