namespace com.game.module.Muse;

public sealed partial class MuseControl : BaseControl<MuseControl>
{
    private static MuseMode Mode => MuseMode.Instance;

    private void Fun_117_0(INetData data) => Mode.UpdateMuseState(data.Read<MuseStateMsg_117_0>());
    private void Fun_117_1(INetData data) => Mode.UpdateMuseList(data.Read<MuseListMsg_117_1>().list);
    private void Fun_117_2(INetData data) => Mode.UpdateMuseInfo(data.Read<MuseInfoMsg_117_2>());

    private void Fun_117_3(INetData data)
    {
        if (!Refused(data.Read<MuseApplyMsg_117_3>().code)) return;
        Mode.isApply = false;
        MuseIdentifyView.Existing?.ShowState();
    }

    private void Fun_117_4(INetData data)
    {
        if (!Refused(data.Read<MuseKnightApplyMsg_117_4>().code) && Mode.museList.Count > 0) MessageManager.Show(Word("MuseControl_400"));
    }

    private void Fun_117_5(INetData data) => Mode.UpdateKnightApplyList(data.Read<MuseKnightApplyListMsg_117_5>().list);
    private void Fun_117_6(INetData data) => IfGranted(data.Read<MuseKnightApplyHandleMsg_117_6>(), _ => Mode.RefreshKnightList());
    private void Fun_117_7(INetData data) => Tell(data.Read<MuseKnightDelMsg_117_7>().code, "MuseControl_500");
    private void Fun_117_8(INetData data) => Tell(data.Read<MuseKnightUpMsg_117_8>().code, "MuseControl_600");
    private void Fun_117_9(INetData data) => Tell(data.Read<MuseKnightInviteMsg_117_9>().code, "MuseControl_700");

    private void Fun_117_10(INetData data)
    {
        var muse = data.Read<MuseKnightInviteTipsMsg_117_10>();
        Mode.UpdateKnightInvite(muse.id, muse.name);
    }

    private void Fun_117_11(INetData data) => Refused(data.Read<MuseKnightInviteReplyMsg_117_11>().code);
    private void Fun_117_12(INetData data) => Refused(data.Read<MuseKnightQuitMsg_117_12>().code);

    private void Fun_117_13(INetData data)
    {
        if (Tell(data.Read<MuseGiftMsg_117_13>().code, "MuseControl_800")) Mode.DataUpdate(MuseMode.UPDATE_GIFT_INFO);
    }

    private void Fun_117_14(INetData data) => Mode.UpdateGiftLog(data.Read<MuseGiftLogMsg_117_14>().list);
    private void Fun_117_15(INetData data) => Mode.UpdateFansList(data.Read<MuseFansMsg_117_15>());
    private void Fun_117_16(INetData data) => Mode.UpdatePassReward(data.Read<MusePassRewardMsg_117_16>());
    private void Fun_117_17(INetData data) => Refused(data.Read<MuseDisbandKnightMsg_117_17>().code);
    private void Fun_117_18(INetData data) => IfGranted(data.Read<MuseCreateKnightMsg_117_18>(), _ => Mode.RefreshState());

    private void Fun_117_19(INetData data)
    {
        Mode.UpdateMuseList(data.Read<MuseSearchMsg_117_19>().list);
        if (Mode.museList.Count == 0) MessageManager.Show(Word("MuseControl_900"));
    }

    private void Fun_117_20(INetData data) => Mode.UpdateLastRank(data.Read<MuseLastRankMsg_117_20>().list);
    private void Fun_117_21(INetData data) => Mode.UudataMuseRank(data.Read<MuseRankMsg_117_21>());
    private void Fun_117_23(INetData data) => Mode.UpdateReturnGift(data.Read<MuseGiftCountMsg_117_23>());
    private void Fun_117_24(INetData data) => Tell(data.Read<MuseBugGiftCountMsg_117_24>().code, "MuseControl_100");
    private void Fun_117_25(INetData data) => Tell(data.Read<MuseGiftBackMsg_117_25>().code, "MuseControl_200");
    private void Fun_117_26(INetData data) => Tell(data.Read<MuseInviteMsg_117_26>().code, "MuseControl_300");

    /// <returns>Whether it went well.</returns>
    private bool Tell(ushort code, string success)
    {
        if (Refused(code)) return false;
        MessageManager.Show(Word(success));
        return true;
    }
}
