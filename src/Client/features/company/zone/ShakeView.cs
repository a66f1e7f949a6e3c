using System.Numerics;

namespace com.game.module.Zone;

/// <summary>Shake the device, or press the button, and the server names some people to meet.</summary>
public sealed partial class ShakeView : BaseView<ShakeView>
{
    /// <summary>Gravity alone is 1.</summary>
    private const float Jolt = 2;

    private const float ShakeSeconds = 0.6f;

    [Child] private Button btnShake;
    [Child("shakePic")] private PositionTween tween;

    private Vector3 pos;

    public override string url => "UI/Love/ShakeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    protected override void Init()
    {
        btnShake.onClick = _ => onShakeClick();
        pos = tween.Transform.LocalPosition;
        tween.From = pos - 14 * Vector3.UnitX;
        tween.To = pos + 14 * Vector3.UnitX;
        tween.Enabled = false;
    }

    public override void Update()
    {
        if (Vector3.Abs(App.Device.Acceleration) is { X: <= Jolt, Y: <= Jolt, Z: <= Jolt }) return;
        PhoneUtil.Vibrate();
        onShakeClick();
    }

    /// <summary>The request goes out even if the panel has closed meanwhile.</summary>
    private void onShakeClick()
    {
        tween.Enabled = true;
        Timers.After(ShakeSeconds, () =>
        {
            if (tween.Exists)
            {
                tween.Enabled = false;
                tween.Transform.LocalPosition = pos;
            }
            LoveControl.Instance.Shake();
        });
    }
}
