namespace com.game.module.Community;

public sealed partial class CommunityControl
{
    private void Fun_76_1(INetData data) => Mode.NoteOwnInfo(data.Read<ZoneInfoMsg_76_1>());
    private void Fun_76_2(INetData data) => data.Read<ZoneMessageMsg_76_2>();
    private void Fun_76_3(INetData data) => Refused(data.Read<ZoneEnterMsg_76_3>().code);
    private void Fun_76_4(INetData data) => IfGranted(data.Read<ZoneNoteMsg_76_4>(), static reply => Mode.OnNote(reply.info));
    private void Fun_76_5(INetData data) => Refused(data.Read<ZoneLikeMsg_76_5>().code);
    private void Fun_76_6(INetData data) => Refused(data.Read<ZoneLeaveMessageMsg_76_6>().code);
    private void Fun_76_7(INetData data) => IfGranted(data.Read<ZonePlaceGiftMsg_76_7>(), static reply => Mode.UpdateGift(reply.num));
    private void Fun_76_8(INetData data) => ShakePersonView.Instance.OpenView(data.Read<ZoneShakeMsg_76_8>().info);

    private void Fun_76_9(INetData data) => Refused(data.Read<ZoneDeleteMessageMsg_76_9>().code);
    private void Fun_76_10(INetData data) =>
        IfGranted(data.Read<ZoneMessageSettingMsg_76_10>(), static reply => LoveMode.Instance.SetFriLimit(reply.messageSetting == 1));

    private void Fun_76_11(INetData data)
    {
        var show = data.Read<ZoneShowMsg_76_11>();
        if (Refused(show.code)) return;
        var isPhoto = show.showType == SHOW_TYPE_PHOTO;
        var words = isPhoto
            ? Word("LoveControl_2500", ChatConstant.LINK_TAG_LOVE_VIEW, show.roleId, $"[09C600]{Word("LoveControl_2600")}[-]")
            : string.Format(Invitation("LoveControl_100", "LoveControl_2400"), ChatConstant.LINK_TAG_LOVE_VIEW, show.roleId);
        if (!isPhoto && show.roleId == Me.Id) MessageManager.Show(Word("LoveControl_200"));
        ChatMode.Instance.AddMsg(show.roleId, show.name, show.sex, show.job, show.lvl, show.vip, words, show.chatType, show.customIcon, true,
            show.chatBeautify, show.photoFrame, show.chatBubble);
    }

    private void Fun_76_12(INetData data) => LoveMode.Instance.UpdateZoneLog(data.Read<ZoneLogMsg_76_12>().log);

    private void Fun_76_13(INetData data) => Mode.SetSex(data.Read<ZoneSetSexMsg_76_13>().sex);
    private void Fun_76_14(INetData data) => Mode.SetCity(data.Read<ZoneSetCityMsg_76_14>().city);

    private void Fun_76_15(INetData data)
    {
        Mode.IsShowZoneMessageTip = LoveMode.Instance.ZoneMsgTip = true;
        Mode.GetNewMessages();
    }

    private void Fun_76_16(INetData data) => Mode.SetBirthday(data.Read<ZoneSetBirthdayMsg_76_16>().birthday);
    private void Fun_76_20(INetData data) => Mode.OnCd(data.Read<ZoneMomentsInfoMsg_76_20>().cd);
    private void Fun_76_21(INetData data) => Mode.OnZoneMoments(data.Read<ZoneMomentsMsg_76_21>());

    private void Fun_76_22(INetData data)
    {
        var reply = Awaited<ZoneAddMomentsMsg_76_22>(data);
        if (Refused(reply.code)) return;
        CommunityDynamicsView.Existing?.ClearPictures();
        Mode.UpdateZoneMoments(reply.moment);
    }

    private void Fun_76_23(INetData data) => IfGranted(data.Read<ZoneDelMomentsMsg_76_23>(), reply => Mode.DelMoments(reply.momentId));
    private void Fun_76_24(INetData data) => IfGranted(data.Read<ZoneLikeMomentsMsg_76_24>(), reply => Mode.UpdateZoneLikeMoments(reply.momentId));

    private void Fun_76_25(INetData data)
    {
        var reply = data.Read<ZoneCommentMsg_76_25>();
        if (!Refused(reply.code)) Mode.OnReplyComment(reply.momentId, reply.comment);
    }

    private void Fun_76_26(INetData data)
    {
        var reply = data.Read<ZoneReplyCommentMsg_76_26>();
        if (!Refused(reply.code)) Mode.OnReplyComment(reply.momentId, reply.comment);
    }

    private void Fun_76_27(INetData data) => Mode.OnReplyCommentTips(data.Read<ZoneReplyCommentTipsMsg_76_27>().tips);
    private void Fun_76_28(INetData data) => Mode.OnZoneMomentsGoto(data.Read<ZoneMomentsGotoMsg_76_28>());
    private void Fun_76_29(INetData data) => data.Read<ZoneMomentsReadMsg_76_29>();

    private void Fun_76_30(INetData data)
    {
        if (!Refused(data.Read<ZoneMomentsReportMsg_76_30>().code)) MessageManager.Show(Word("CommunityControl_100"));
    }

    private void Fun_76_31(INetData data) => IfGranted(data.Read<ZoneForwardMomentsMsg_76_31>(), reply => Mode.UpdateZoneMoments(reply.moment));
    private void Fun_76_32(INetData data) => IfGranted(data.Read<ZoneFollowMsg_76_32>(), reply => Mode.OnFollow(reply.roleId));
    private void Fun_76_33(INetData data) => Mode.UpdateFollowInfo(data.Read<ZoneFollowInfoMsg_76_33>());
    private void Fun_76_34(INetData data) => data.Read<ZoneCommentsInfoMsg_76_34>();
    private void Fun_76_35(INetData data) => data.Read<ZoneLikesInfoMsg_76_35>();

    private void Fun_76_36(INetData data)
    {
        var reply = data.Read<ZoneMomentsDetailMsg_76_36>();
        if (!Refused(reply.code) && reply.list is [var moment, ..]) Mode.UpdateZoneMomentsDetail(moment);
    }

    private void Fun_76_37(INetData data)
    {
        var show = data.Read<ZoneMomentsShowMsg_76_37>();
        if (Refused(show.code)) return;
        var words = string.Format(Invitation("CommunityControl_200", "CommunityControl_300"), ChatConstant.LINK_TAG_ZONEMOMENT, show.roleId, show.momentId);
        if (show.roleId == Me.Id) MessageManager.Show(Word("LoveControl_200"));
        ChatMode.Instance.AddMsg(show.roleId, show.name, show.sex, show.job, show.lvl, show.vip, words, show.chatType, show.customIcon, true,
            show.chatBeautify, show.photoFrame, show.chatBubble);
    }

    /// <summary>The two texts open and close a link around the words to click.</summary>
    private static string Invitation(string opening, string closing) => $"{Word(opening)}[09C600]{Word("LoveControl_2300")}[-]{Word(closing)}";
}
