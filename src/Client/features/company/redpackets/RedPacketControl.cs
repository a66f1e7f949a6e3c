namespace com.game.module.RedPackets;

public sealed partial class RedPacketControl : BaseControl<RedPacketControl>
{
    private const int SecondsBetweenPackets = 60;

    /// <summary>When the server last accepted a packet of the player's.</summary>
    private int timeTemp;

    private static RedPacketMode Mode => RedPacketMode.Instance;

    /// <summary>Asks for the account.</summary>
    public void request1() => Send(Module_54.write_54_1());

    /// <summary>Sends a packet.</summary>
    /// <param name="isPassWord">1 when its words are a key that opens it.</param>
    public void request2(byte type, uint money, byte packetNum, string blessWords, byte isPassWord)
    {
        if (ServerTime.Instance.Timestamp - timeTemp is > 0 and < SecondsBetweenPackets and var elapsed)
            MessageManager.Show(Word("RedPacketControl_100", SecondsBetweenPackets - elapsed));
        else SendAndWait(Module_54.write_54_2(type, money, packetNum, blessWords, isPassWord));
    }

    /// <summary>Asks for a packet, which then opens.</summary>
    public void request4(uint packetId) => SendAndWait(Module_54.write_54_4(packetId));

    /// <summary>Asks for a packet's words.</summary>
    public void request5(uint packetId) => Send(Module_54.write_54_5(packetId));

    /// <summary>Asks for a packet's luck list.</summary>
    public void request6(uint packetId, byte page) => Send(Module_54.write_54_6(packetId, page));

    /// <summary>Asks for what was sent.</summary>
    public void request7(byte page) => Send(Module_54.write_54_7(page));

    /// <summary>Asks for what was received.</summary>
    public void request8(byte page) => Send(Module_54.write_54_8(page));

    /// <summary>Grabs a share.</summary>
    public void request9(uint packetId) => Send(Module_54.write_54_9(packetId));

    public void AutoGetRedPacket() => Send(Module_54.write_54_12());

    public void AskForAccountAndLists()
    {
        request1();
        request7(1);
        request8(1);
    }

    private void Fun_54_0(INetData data) => Mode.UpdateRedPacketMoney(data.Read<RedPacketMoneyMsg_54_0>().packetMoney);
    private void Fun_54_1(INetData data) => Mode.UpdateMyRedPacketInfo(data.Read<RedPacketInfoMsg_54_1>());

    private void Fun_54_2(INetData data)
    {
        var reply = data.Read<RedPacketPresentPacketMsg_54_2>();
        if (Refused(reply.code)) return;
        RedPacketView.Existing?.CloseView();
        if (reply.isPassward == 0) request4(reply.packetId);
        timeTemp = ServerTime.Instance.Timestamp;
    }

    private void Fun_54_3(INetData data) => Mode.UpdateRedPakectTipsList(data.Read<RedPacketNewMsg_54_3>().idList);

    private void Fun_54_4(INetData data)
    {
        var reply = data.Read<RedPacketPacketInfoMsg_54_4>();
        if (Refused(reply.code)) return;
        Mode.UpdateRedPacketDetails(reply);
        RedPacketRobView.Instance.OpenView(reply.packet);
    }

    private void Fun_54_5(INetData data) => IfGranted(data.Read<RedPacketBlessWordsMsg_54_5>(), Mode.UpdateBlessWords);

    private void Fun_54_6(INetData data)
    {
        var page = data.Read<RedPacketShowRoleLuckMsg_54_6>();
        Mode.UpdateEveryOneLucky(page);
        RedPacketRobView.Existing?.ShowEveryOneLucky(page);
    }

    private void Fun_54_7(INetData data) => Mode.UpdateSendRedPacketList(data.Read<RedPacketSendInfoMsg_54_7>());
    private void Fun_54_8(INetData data) => Mode.UpdateRecvRedPacketList(data.Read<RedPacketRecvInfoMsg_54_8>());

    private void Fun_54_9(INetData data)
    {
        var reply = data.Read<RedPacketGrabMsg_54_9>();
        if (reply.code != RedPacketKinds.NoShareLeft && Refused(reply.code)) return;
        Mode.RobOver(reply.packetId, reply.code == 0 ? reply.receiveDiam : 0, false);
        RedPacketRobView.Existing?.ShowTweenScale();
    }

    private void Fun_54_10(INetData data) =>
        MessageManager.Show(Word("RedPacketControl_200", $"[FF6600]{Verbatim(data.Read<RedPacketNotifyGrabedMsg_54_10>().name)}[-]"));

    private void Fun_54_11(INetData data) => Mode.RemoveRedPacketTipsData(data.Read<RedPacketDeleteNewMsg_54_11>().packetId);

    private void Fun_54_12(INetData data)
    {
        var reply = data.Read<RedPacketGrabOnekeyMsg_54_12>();
        var wasRefused = Refused(reply.code);
        AskForAccountAndLists();
        if (!wasRefused) Mode.AllGetRedPacket(reply.list);
    }
}
