namespace com.game.module.RedPackets;

[Unbuilt]
public sealed partial class RedPacketReplayMode : BaseMode<RedPacketReplayMode>
{
    public bool IsInRoom() => false;
}
