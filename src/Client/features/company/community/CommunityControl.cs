namespace com.game.module.Community;

public sealed partial class CommunityControl : BaseControl<CommunityControl>
{
    public const byte SHOW_TYPE_SHARE = 1, SHOW_TYPE_PHOTO = 2;

    private static CommunityMode Mode => CommunityMode.Instance;

    /// <summary>The lovers' window shows the same profiles and guest books: each gets what it has asked for.</summary>
    private static Lifetime Page => CommunityView.Instance.WhileOpen;

    /// <summary>The player's own profile is asked for once, and after that brought up to date from what the client knows.</summary>
    public void GetInfo(ulong roleId)
    {
        if (roleId != Me.Id || Mode.MyInfo is not { } own)
        {
            Page.Ask<ZoneInfoMsg_76_1>(Module_76.write_76_1(roleId), Mode.OnInfo);
            return;
        }
        own.name = Me.Name ?? "";
        own.guildName = Me.guildName ?? "";
        own.lvl = (ushort)Me.Level;
        own.loveId = Me.loveId;
        own.loveName = Me.loveName ?? "";
        own.flower = FlowerMode.Instance.MyFlowerCount;
        Mode.OnInfo(own);
    }

    public void GetMsg(ulong roleId, byte page) => Page.Ask<ZoneMessageMsg_76_2>(Module_76.write_76_2(roleId, page), Mode.OnMessage);

    internal void GetNewMessages() => Page.Ask<ZoneMessageMsg_76_2>(Module_76.write_76_2(Me.Id, 1), Mode.OnNewMessages);

    public void SetNote(string info) => Send(Module_76.write_76_4(info));

    public void ZoneLike(ulong roleId) => Page.Ask<ZoneLikeMsg_76_5>(Module_76.write_76_5(roleId), Mode.UpdateZoneLike);

    /// <param name="id">The message that is answered, or 0.</param>
    public void AddZoneMessage(ulong roleId, uint id, string content) =>
        Page.Ask<ZoneLeaveMessageMsg_76_6>(Module_76.write_76_6(roleId, id, content), static reply => Mode.UpdateMessage(reply.message));

    public void AddGift(uint num) => SendOnce(Module_76.write_76_7(num));

    public void Shake() => Send(Module_76.write_76_8());

    public void DelMessage(uint id) => Page.Ask<ZoneDeleteMessageMsg_76_9>(Module_76.write_76_9(id), static reply => Mode.DelMessage(reply.id));

    /// <summary>Shows the player's page in a channel.</summary>
    public void Share(ChatType type) => Send(Module_76.write_76_11((byte)type, SHOW_TYPE_SHARE));

    public void SetSex(byte sex) => Send(Module_76.write_76_13(sex));

    public void SetCity(uint city) => Send(Module_76.write_76_14(city));

    public void Setbirthday(uint birthday) => Send(Module_76.write_76_16(birthday));

    /// <summary>Asks how long the player must wait before posting.</summary>
    public void GetZoneMomentsInfo() => Send(Module_76.write_76_20());

    public void GetZoneMoments(byte tag, ushort page) => SendAndWait(Module_76.write_76_21(tag, page));

    /// <summary>Posts a moment.</summary>
    public void AddZoneComment(string content, List<string> pictures) => SendAndWait(Module_76.write_76_22(content, pictures));

    public void DelMoments(uint momentId) => Send(Module_76.write_76_23(momentId));

    public void Like(uint momentId) => Send(Module_76.write_76_24(momentId));

    public void RepZoneComment(uint momentId, string content) => Send(Module_76.write_76_25(momentId, content));

    /// <param name="rep_momentId">The comment that is answered.</param>
    public void RepZoneRepComment(uint rep_momentId, string content) => Send(Module_76.write_76_26(rep_momentId, content));

    [At(FirstEntry.CommentTips)]
    public void GetReplyCommentTips() => Send(Module_76.write_76_27());

    public void MomentsGoto(ulong roleId, ushort page) => SendAndWait(Module_76.write_76_28(roleId, page));

    public void MomentsRead(uint momentId) => Send(Module_76.write_76_29(momentId));

    public void ReportMoments(uint momentId, byte reason, string content) => Send(Module_76.write_76_30(momentId, reason, content));

    public void Forward(uint momentId, string content) => Send(Module_76.write_76_31(momentId, content));

    /// <summary>Follows a role, or stops following.</summary>
    public void SetFollow(ulong roleId) => SendAndWait(Module_76.write_76_32(roleId));

    public void GetFollowInfo(ushort page) => Send(Module_76.write_76_33(page));

    public void GetZoneMomentsDetail(uint momentId) => Send(Module_76.write_76_36(momentId));

    /// <summary>Shows a moment in a channel.</summary>
    public void Share(ChatType type, uint momentId) => Send(Module_76.write_76_37((byte)type, momentId));
}
