namespace com.game.account;

/// <summary>A sign for how fast the connection answers.</summary>
public sealed partial class NetworkInfoView : BaseView<NetworkInfoView>
{
    private const string Lost = "wifi1";

    [Child("icn")] private Sprite info;

    private float delayTime;

    public override string url => "UI/NetWork/NetworkView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool waiting => false;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    protected override void HandleAfterOpenView() => SetDisConnect();

    public void UpdateDelayInfo(float delayTime)
    {
        if (gameObject == null || delayTime == this.delayTime) return;
        this.delayTime = delayTime;
        info.SpriteName = delayTime switch { < 0.1f => "wifi4", < 0.3f => "wifi3", _ => "wifi2" };
    }

    public void SetDisConnect()
    {
        if (gameObject == null) return;
        info.SpriteName = Lost;
        delayTime = 0;
    }

    [At(LinkLost.Indicator)]
    private static void ShowLoss() => Existing?.SetDisConnect();
}
