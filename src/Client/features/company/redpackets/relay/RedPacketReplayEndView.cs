namespace com.game.module.RedPackets;

/// <summary>How a game of the relay went for the player.</summary>
public sealed partial class RedPacketReplayEndView : BaseView<RedPacketReplayEndView>
{
    [Child("content")] private Label labelContent;

    private string content = "";

    public override string url => "UI/RedPacketReplay/RedPacketReplayEndView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;

    public void OpenView(string content)
    {
        this.content = content;
        base.OpenView();
    }

    public override void OpenView() => Log.Error("请调用OpenView(String)");

    protected override void HandleAfterOpenView() => labelContent.Text = content;
}
