namespace com.game.module.RedPacket;

[Unbuilt]
public sealed partial class RedPacketReplayEnterView : BaseView<RedPacketReplayEnterView>;
