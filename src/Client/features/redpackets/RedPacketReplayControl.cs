namespace com.game.module.RedPacket;

[Unbuilt]
public sealed partial class RedPacketReplayControl : BaseControl<RedPacketReplayControl>
{
    public void Join(RelayJoin type, ushort roomId) { }
}

[Unbuilt]
public enum RelayJoin { Normal }
