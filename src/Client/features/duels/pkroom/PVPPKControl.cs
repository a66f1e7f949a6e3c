/*
 * Sends the requests about duelling rooms and handles the server's messages, mostly by writing to
 * PVPPKMode and raising its events. Each Fun_82 handler reads the message of its own number, often
 * the answer to the request of the same number. Entering a room goes through EnterRoom, while
 * quitting and being kicked both end in LeaveRoom. The countdown's start time is kept in the mode,
 * so that a room panel opened later can still show it.
 */
namespace com.game.module.PVPPK;

/// <summary>What the server says of the duelling rooms.</summary>
public sealed partial class PVPPKControl : BaseControl<PVPPKControl>
{
    private const int SecondsBetweenInvitations = 8;
    private const byte StandStill = 4, MayMove = 5;

    /// <summary>Counted from the echo of the player's last invitation.</summary>
    private Deadline nextInvitation;

    private static PVPPKMode Mode => PVPPKMode.Instance;

    [At(LoggedIn.PkRooms)]
    public void ReqRoomList() => Send(Module_82.write_82_1());

    [At(FirstEntry.PkRoom)]
    public void ReqRoomInfo() => Send(Module_82.write_82_2());

    public void ReqCreateRoom() => SendAndWait(Module_82.write_82_3());
    public void ReqJoinRoom(uint roomID) => SendAndWait(Module_82.write_82_4(roomID));
    public void ReqQuitRoom() => Send(Module_82.write_82_6());
    public void ReqKickPlayer(ulong roleID) => Send(Module_82.write_82_7(roleID));
    public void ReqPKStart() => SendAndWait(Module_82.write_82_9());

    public void ReqInvite()
    {
        if (nextInvitation.IsOver) Send(Module_82.write_82_20());
        else MessageManager.Show(Word("PVPPKControl_900"));
    }

    private static void EnterRoom(ushort code)
    {
        if (Refused(code)) return;
        // The other views are closed first, so that this sweep cannot take the room panel with it.
        ViewManager.CloseAllView(force: false);
        PVPPKRoom.Instance.OpenView();
    }

    private static void LeaveRoom()
    {
        // This also closes the room panel, so the room list opens in its place.
        Mode.ClearRoomInfo();
        PVPPKView.Instance.OpenView();
    }

    private void Fun_82_1(INetData data) => Mode.UpdateRoomList(data.Read<PvpPkRoomListMsg_82_1>().list);
    private void Fun_82_2(INetData data) => Mode.UpdateRoomInfo(data.Read<PvpPkRoomInfoMsg_82_2>());
    private void Fun_82_3(INetData data) => EnterRoom(data.Read<PvpPkCreateMsg_82_3>().code);
    private void Fun_82_4(INetData data) => EnterRoom(data.Read<PvpPkJoinMsg_82_4>().code);

    private void Fun_82_5(INetData data)
    {
        data.Read<PvpPkJoinNotifyMsg_82_5>();
        // Nothing in the notice is used; the whole room is asked for again, and the answer in
        // Fun_82_2 updates it.
        ReqRoomInfo();
        MessageManager.Show(Word("PVPPKControl_700"));
    }

    private void Fun_82_6(INetData data) => IfGranted(data.Read<PvpPkQuitMsg_82_6>(), _ => LeaveRoom());

    private void Fun_82_7(INetData data)
    {
        if (Refused(data.Read<PvpPkKickMsg_82_7>().code)) return;
        // The event stops the countdown in an open panel, and the zero keeps a panel opened later
        // from showing one.
        Mode.PKStartTime = 0;
        Mode.DataUpdateWithParam(PVPPKMode.Update_PlayerKick, null);
    }

    private void Fun_82_8(INetData data)
    {
        data.Read<PvpPkKickNotifyMsg_82_8>();
        LeaveRoom();
        MessageManager.Show(Word("PVPPKControl_800"));
    }

    private void Fun_82_9(INetData data) => Refused(data.Read<PvpPkStartMsg_82_9>().code);

    private void Fun_82_10(INetData data)
    {
        data.Read<PvpPkPlayerFullMsg_82_10>();
        // Set before the event, because the listening panel reads it at once. At game time 100 it
        // becomes 109.
        Mode.PKStartTime = Clock.Time + PVPPKMode.COUNT_DOWN_TIME;
        Mode.DataUpdateWithParam(PVPPKMode.Update_PlayerFull, null);
    }

    private void Fun_82_11(INetData data)
    {
        var time = data.Read<PvpPkStartFightMsg_82_11>().time;
        // SetGameControl gets true for 0 and 5 and false for 4. Any other value, such as 3, is
        // passed on as a countdown.
        if (time is 0 or StandStill or MayMove) PkStartCountdownControl.SetGameControl(time != StandStill);
        else PkStartCountdownControl.StartCountdown(time, null);
        // 5 leaves the flag as it was, 4 clears it, and 0 or a countdown value sets it.
        if (time != MayMove) Mode.isStartFight = time != StandStill;
    }

    private void Fun_82_12(INetData data)
    {
        Mode.isStartFight = false;
        var isWon = data.Read<PvpPkFightResultMsg_82_12>().result == (byte)ChallengeResult.Success;
        OfflineFight.ShowResult(isWon, () => Mode.ShowResult(isWon));
    }

    private void Fun_82_20(INetData data)
    {
        var call = data.Read<PvpPkInviteMsg_82_20>();
        // The two texts are joined before formatting, so the placeholders lie in the texts
        // themselves and must fit the order of the arguments.
        var text = StringUtils.Format($"{Word("PVPPKControl_1000")}[09C600]{Word("PVPPKControl_1100")}", call.fightPoint, ChatConstant.LINK_TAG_PKINVITE, call.roomId);
        ChatMode.Instance.AddMsg(
            call.roleId, call.name, call.sex, call.job, call.lvl, call.vip, text, call.chatType,
            call.customIcon, true, call.chatBeautify, call.photoFrame, call.chatBubble);
        // Every invitation goes to the chat, but only the echo of the player's own shows the
        // notice and starts the 8 seconds of waiting.
        if (call.roleId != MeVo.instance.Id) return;
        MessageManager.Show(Word("PVPPKControl_1200"));
        nextInvitation = Deadline.In(SecondsBetweenInvitations, ClockKind.Game);
    }
}
