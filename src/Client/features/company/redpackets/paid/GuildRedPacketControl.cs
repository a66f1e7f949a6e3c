/*
 * Reads the server's messages of module 113 and passes each to the mode that deals with it. Paid
 * packets touch two modes: GuildRedPacketMode forwards or keeps the paid lists, while
 * RedPacketMode holds the marks for new packets and the outcome of a grab. Where a reply has a
 * code, a refusal ends the normal path. The answer to a grab also reaches the open packet window,
 * after the model has been changed.
 */
namespace com.game.module.RedPackets;

public sealed partial class GuildRedPacketControl : BaseControl<GuildRedPacketControl>
{
    private static GuildRedPacketMode Mode => GuildRedPacketMode.Instance;
    private static RedPacketMode Packets => RedPacketMode.Instance;

    private void Fun_113_1(INetData data) => Mode.UpdateGuildRedPacketNotice(data.Read<PayRedPacketGuildNoticeMsg_113_1>());

    private void Fun_113_2(INetData data) => Mode.UpdateGuildRedPacket(data.Read<PayRedPacketGuildInfoMsg_113_2>());

    private void Fun_113_3(INetData data)
    {
        var reply = data.Read<PayRedPacketSendMsg_113_3>();
        if (Refused(reply.code)) return;
        MessageManager.Show(Word("GuildRedPacketControl_100"));
        Mode.UpdateGuildRedPacketState(reply);
    }

    private void Fun_113_4(INetData data) => Packets.UpdatePayRedPakectTipsList(data.Read<PayRedPacketNewMsg_113_4>().list);

    private void Fun_113_5(INetData data)
    {
        var reply = data.Read<PayRedPacketPacketDetailMsg_113_5>();
        if (Refused(reply.code))
        {
            // A packet whose details are refused loses its mark, which would otherwise go on
            // pointing to it.
            Packets.RemovePayRedPacketTipsData(reply.packet.packetId);
            return;
        }
        Packets.UpdateRedPacketDetails(reply);
        Mode.UpdateGuildRedPacketInfo(reply);
    }

    private void Fun_113_6(INetData data) => Mode.UpdateGuildRedPacketLuckList(data.Read<PayRedPacketShowRoleLuckMsg_113_6>());

    private void Fun_113_7(INetData data) => Mode.UpdateGuildRedPacketMySendInfo(data.Read<PayRedPacketSendInfoMsg_113_7>());

    private void Fun_113_8(INetData data)
    {
        var reply = data.Read<PayRedPacketGrabMsg_113_8>();
        // Comes before the window is touched, because ShowTweenScale draws from the record as it
        // then stands. Any failure counts as a share of 0.
        Packets.RobOver(reply.packetId, reply.code == 0 ? reply.receiveDiam : 0, true);
        // NoShareLeft is tested first, so it does not reach Refused and the window shows an empty
        // result. Code 0 ends in the same branch with its share; any other refusal closes the
        // window. With no window there is nothing to do.
        if (reply.code != RedPacketKinds.NoShareLeft && Refused(reply.code)) RedPacketRobView.Existing?.CloseView();
        else RedPacketRobView.Existing?.ShowTweenScale();
    }

    private void Fun_113_9(INetData data) => Packets.RemovePayRedPacketTipsData(data.Read<PayRedPacketDeleteNewMsg_113_9>().packetId);
}
