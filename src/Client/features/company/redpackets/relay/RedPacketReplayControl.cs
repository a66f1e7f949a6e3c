namespace com.game.module.RedPackets;

public sealed partial class RedPacketReplayControl : BaseControl<RedPacketReplayControl>
{
    public enum JoinType { Normal = 1, Create, Fast }

    public enum ExchangeType { Diam2Ingot = 1, Ingot2Diam }

    public enum OprReady { Cancel, Ready }

    private static RedPacketReplayMode Mode => RedPacketReplayMode.Instance;
    private static ulong Me => MeVo.instance.Id;

    public void Exchange(ExchangeType type, uint num)
    {
        if (num > 0) SendOnce(Module_91.write_91_1((byte)type, num));
    }

    public void GetRoomInfo() => SendAndWait(Module_91.write_91_3());

    /// <summary>Who has too few ingots is sent to buy some, and joins after that.</summary>
    public void Join(JoinType type, ushort roomId)
    {
        if (Mode.Ingot >= RedPacketReplayMode.INGOT_LIMIT_MIN)
        {
            join(type, roomId);
            return;
        }
        MessageManager.Show(Word("RedPacketReplayControl_1000", RedPacketReplayMode.INGOT_LIMIT_MIN));
        var exchange = RedPacketReplayExchangeView.Instance;
        exchange.Open(true);
        exchange.ExchangeCallBack = () =>
        {
            exchange.CloseView();
            join(type, roomId);
        };
    }

    public void join(JoinType type, ushort roomId) => SendAndWait(Module_91.write_91_4((byte)type, roomId));

    public void Invite(ushort roomId) => Send(Module_91.write_91_5(roomId));

    public void Ready(OprReady oType) => Send(Module_91.write_91_6((byte)oType));

    public void Giving() => Send(Module_91.write_91_8(""));

    public void Robbing() => Send(Module_91.write_91_11());

    public void Exit() => Send(Module_91.write_91_12());

    public void Kick(ulong roleId) => Send(Module_91.write_91_15(roleId));

    public void Begin() => Send(Module_91.write_91_16());

    private void Fun_91_1(INetData data)
    {
        var reply = data.Read<ChainExchangeMsg_91_1>();
        if (Refused(reply.code)) return;
        Mode.UpdateExchangeSuccess();
        var what = Word(reply.type == (byte)ExchangeType.Diam2Ingot ? "RedPacketReplayControl_200" : "RedPacketReplayControl_300");
        MessageManager.Show(Word("RedPacketReplayControl_100", reply.gotNum, what));
    }

    private void Fun_91_2(INetData data) => Mode.UpdateIngot(data.Read<ChainSilverInfoMsg_91_2>().num);

    private void Fun_91_3(INetData data) => Mode.UpdateRooms(data.Read<ChainRoomListMsg_91_3>().list);

    private void Fun_91_4(INetData data)
    {
        var reply = data.Read<ChainJoinRoomMsg_91_4>();
        if (Refused(reply.code) || reply.list.Count == 0) return;
        RedPacketReplayEnterView.Existing?.CloseView();
        RedPacketReplayRoomView.Instance.OpenView(RedPacketReplayRoomView.ViewType.Ready);
        Mode.UpdateRoomPlayers(reply.roomId, reply.list);
    }

    private void Fun_91_5(INetData data)
    {
        var call = data.Read<ChainInviteMsg_91_5>();
        if (Refused(call.code)) return;
        if (call.roleId == Me) MessageManager.Show(Word("RedPacketReplayControl_400"));
        var words = Word("RedPacketReplayControl_500", ChatConstant.LINK_TAG_RED_PACKET_REPLAY, call.roomId,
            ColorUtils.GetColorText("[09C600]", Word("RedPacketReplayControl_600")));
        ChatMode.Instance.AddMsg(call.roleId, call.name, call.sex, call.job, call.lvl, call.vip, words, (byte)ChatType.World, call.customIcon, true,
            call.chatBeautify, call.photoFrame, call.chatBubble);
    }

    private void Fun_91_6(INetData data)
    {
        var reply = data.Read<ChainUpdateStateMsg_91_6>();
        if (!Refused(reply.code)) Mode.UpdatePlayerState(reply.roleId, reply.state);
    }

    private void Fun_91_7(INetData data)
    {
        var turn = data.Read<ChainNotifyToSendPacketMsg_91_7>();
        Mode.GivingRedPacket(turn.round, turn.num, turn.silver);
    }

    private void Fun_91_8(INetData data) => Refused(data.Read<ChainSendRedPacketMsg_91_8>().code);

    private void Fun_91_9(INetData data)
    {
        var turn = data.Read<ChainWaitPacketMsg_91_9>();
        Mode.UpdateWaitingInfo(turn.round, turn.roleId, turn.name, turn.silver);
    }

    private void Fun_91_10(INetData data)
    {
        var packet = data.Read<ChainPacketInfoMsg_91_10>();
        Mode.UpdateRedPacketInfo(packet.roleId, packet.name, packet.job, packet.words);
    }

    private void Fun_91_11(INetData data)
    {
        var reply = data.Read<ChainGrabPacketMsg_91_11>();
        if (Refused(reply.code)) return;
        MessageManager.Show(Word("RedPacketReplayControl_700", reply.silver));
        Mode.RobSuccess();
    }

    private void Fun_91_12(INetData data)
    {
        var reply = data.Read<ChainQuitMsg_91_12>();
        if (Refused(reply.code)) return;
        if (reply.rid != Me)
        {
            MessageManager.Show(Word("RedPacketReplayControl_800", Verbatim(reply.name)));
            return;
        }
        Mode.QuitSuccess();
        RedPacketReplayRoomView.Existing?.CloseView();
    }

    private void Fun_91_13(INetData data) => Mode.UpdateRoundResult(data.Read<ChainRoundResultMsg_91_13>());

    private void Fun_91_14(INetData data) => Mode.UpdateEndInfo(data.Read<ChainStaticMsg_91_14>());

    /// <summary>The closing room asks to leave and opens the lobby. No answer is waited for: the player is out already.</summary>
    private void Fun_91_15(INetData data)
    {
        var reply = data.Read<ChainKickMsg_91_15>();
        if (Refused(reply.code) || reply.rid != Me) return;
        MessageManager.Show(Word("RedPacketReplayControl_900"));
        RedPacketReplayRoomView.Existing?.CloseView();
        Mode.QuitSuccess();
    }

    private void Fun_91_16(INetData data) => Refused(data.Read<ChainStartMsg_91_16>().code);

    private void Fun_91_17(INetData data) => Mode.IngotLack();

    private void Fun_91_18(INetData data) => Mode.UpdateIngotExchangeLeft(data.Read<ChainDailyRestCanExchangeMsg_91_18>().rest);
}
