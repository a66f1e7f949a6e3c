namespace com.game.module.RedPackets;

[At(FirstConnect.GuildRedPacketControl)]
public sealed partial class GuildRedPacketControl : BaseControl<GuildRedPacketControl>
{
    private static GuildRedPacketMode Mode => GuildRedPacketMode.Instance;
    private static RedPacketMode Packets => RedPacketMode.Instance;

    private void Fun_113_1(INetData data) => Mode.UpdateGuildRedPacketNotice(Awaited<PayRedPacketGuildNoticeMsg_113_1>(data));

    private void Fun_113_2(INetData data) => Mode.UpdateGuildRedPacket(Awaited<PayRedPacketGuildInfoMsg_113_2>(data));

    private void Fun_113_3(INetData data)
    {
        var reply = Awaited<PayRedPacketSendMsg_113_3>(data);
        if (Refused(reply.code)) return;
        MessageManager.Show(Word("GuildRedPacketControl_100"));
        Mode.UpdateGuildRedPacketState(reply);
    }

    private void Fun_113_4(INetData data) => Packets.UpdatePayRedPakectTipsList(Awaited<PayRedPacketNewMsg_113_4>(data).list);

    private void Fun_113_5(INetData data)
    {
        var reply = Awaited<PayRedPacketPacketDetailMsg_113_5>(data);
        if (Refused(reply.code))
        {
            Packets.RemovePayRedPacketTipsData(reply.packet.packetId);
            return;
        }
        Packets.UpdateRedPacketDetails(reply);
        Mode.UpdateGuildRedPacketInfo(reply);
    }

    private void Fun_113_6(INetData data) => Mode.UpdateGuildRedPacketLuckList(Awaited<PayRedPacketShowRoleLuckMsg_113_6>(data));

    private void Fun_113_7(INetData data) => Mode.UpdateGuildRedPacketMySendInfo(Awaited<PayRedPacketSendInfoMsg_113_7>(data));

    private void Fun_113_8(INetData data)
    {
        var reply = data.Read<PayRedPacketGrabMsg_113_8>();
        Packets.RobOver(reply.packetId, reply.code == 0 ? reply.receiveDiam : 0, true);
        if (reply.code != RedPacketKinds.NoShareLeft && Refused(reply.code)) RedPacketRobView.Existing?.CloseView();
        else RedPacketRobView.Existing?.ShowTweenScale();
        if (reply.code == 0) WaitingView.Instance.CloseView();
    }

    private void Fun_113_9(INetData data) => Packets.RemovePayRedPacketTipsData(data.Read<PayRedPacketDeleteNewMsg_113_9>().packetId);
}
