namespace com.game.module.RedPacket;

[Unbuilt]
public sealed partial class RedPacketView : BaseView<RedPacketView>
{
    public void OpenView(int kind) { }
}
