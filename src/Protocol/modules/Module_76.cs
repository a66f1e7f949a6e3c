/*
 * Covers a role's zone page, its message board and the posts called moments. Numbers 1 to 16 deal
 * with the zone itself and 20 to 37 with moments, follows and their paging. Apart from 76_15, each
 * message number has a write method with the same number. Single posts come back as a
 * List<PZoneMoment>, the type the pages use, so the same code can read both.
 */
namespace Proto;

// Module 76: community zone

public partial class ZoneInfoMsg_76_1 : BaseProto
{
    public ulong roleId;
    public string name;
    public ushort lvl;
    public byte job, sex;
    public string guildName;
    public uint hot, flower;
    public string note;
    public uint giftNum;
    /// <summary>
    /// The same setting comes back in 76_10 after a change, so the stored copy should follow that
    /// reply.
    /// </summary>
    public byte messageSetting;
    public string customIcon;
    /// <summary>
    /// servId is a uint here but a ushort in the moment records; a cast down keeps only the low 16
    /// bits, so 70000 would become 4464.
    /// </summary>
    public uint city, birthday, servId;
    public byte isFollow;
    public ulong loveId;
    public string loveName;
}

public partial class ZoneMessageMsg_76_2 : BaseProto { public byte page, pageSum; public List<PZoneMessage> message; }
public partial class ZoneEnterMsg_76_3 : BaseProto { public ushort code; }
public partial class ZoneNoteMsg_76_4 : BaseProto { public ushort code; public string info; }
public partial class ZoneLikeMsg_76_5 : BaseProto { public ushort code; public uint hot, giftNum; }
public partial class ZoneLeaveMessageMsg_76_6 : BaseProto { public ushort code; public List<PZoneMessage> message; }
public partial class ZonePlaceGiftMsg_76_7 : BaseProto { public ushort code; public uint num; }
public partial class ZoneShakeMsg_76_8 : BaseProto { public List<PZoneShake> info; }
public partial class ZoneDeleteMessageMsg_76_9 : BaseProto { public ushort code; public uint id; }
public partial class ZoneMessageSettingMsg_76_10 : BaseProto { public ushort code; public byte messageSetting; }

public partial class ZoneShowMsg_76_11 : BaseProto
{
    public ushort code;
    public byte chatType;
    public ulong roleId;
    public string name;
    public ulong fightPoint;
    public byte sex, job;
    public ushort lvl;
    /// <summary>
    /// showType sets this message apart from ZoneMomentsShowMsg_76_37, which carries a momentId in
    /// its place; the other fields are common to both.
    /// </summary>
    public byte vip, showType;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class ZoneLogMsg_76_12 : BaseProto { public List<PZoneLog> log; }
public partial class ZoneSetSexMsg_76_13 : BaseProto { public byte sex; }
public partial class ZoneSetCityMsg_76_14 : BaseProto { public uint city; }
public partial class ZoneMessageTipsMsg_76_15 : BaseProto;
public partial class ZoneSetBirthdayMsg_76_16 : BaseProto { public uint birthday; }
public partial class ZoneMomentsInfoMsg_76_20 : BaseProto { public ushort cd; public byte pictureNum; }

public partial class ZoneMomentsMsg_76_21 : BaseProto
{
    public byte tag;
    /// <summary>
    /// Pages are ushort here, while the message board in 76_2 uses byte pages, so the two page
    /// counters need different types.
    /// </summary>
    public ushort page, pageSum;
    public List<PZoneMoment> list;
}

public partial class ZoneAddMomentsMsg_76_22 : BaseProto { public ushort code; public List<PZoneMoment> moment; }
public partial class ZoneDelMomentsMsg_76_23 : BaseProto { public ushort code; public uint momentId; }
public partial class ZoneLikeMomentsMsg_76_24 : BaseProto { public ushort code; public uint momentId; }

public partial class ZoneCommentMsg_76_25 : BaseProto
{
    public ushort code;
    public uint momentId;
    /// <summary>
    /// Holds the comments to add to the post named by momentId, not a whole post.
    /// </summary>
    public List<PZoneMomentComment> comment;
}

public partial class ZoneReplyCommentMsg_76_26 : BaseProto
{
    public ushort code;
    /// <summary>
    /// The request names a comment rather than a post, so this is what tells the reader which post
    /// the reply belongs under.
    /// </summary>
    public uint momentId;
    public List<PZoneMomentComment> comment;
}

public partial class ZoneReplyCommentTipsMsg_76_27 : BaseProto { public List<PZoneMoment> tips; }

public partial class ZoneMomentsGotoMsg_76_28 : BaseProto
{
    public ulong roleId;
    /// <summary>
    /// A uint, though PZoneMoment.servId is a ushort; compare them as uint to avoid losing bits.
    /// </summary>
    public uint servId;
    public ushort page, pageSum;
    public List<PZoneMoment> list;
}

public partial class ZoneMomentsReadMsg_76_29 : BaseProto;
public partial class ZoneMomentsReportMsg_76_30 : BaseProto { public ushort code; }
public partial class ZoneForwardMomentsMsg_76_31 : BaseProto { public ushort code; public List<PZoneMoment> moment; }
public partial class ZoneFollowMsg_76_32 : BaseProto { public ushort code; public ulong roleId; }
public partial class ZoneFollowInfoMsg_76_33 : BaseProto { public ushort page, pageSum; public List<PZoneMomentFollow> list; }
public partial class ZoneCommentsInfoMsg_76_34 : BaseProto { public ushort page, pageSum; public List<PZoneMomentComment> list; }
public partial class ZoneLikesInfoMsg_76_35 : BaseProto { public ushort page, pageSum; public List<PZoneMomentRole> list; }
public partial class ZoneMomentsDetailMsg_76_36 : BaseProto { public ushort code; public List<PZoneMoment> list; }

public partial class ZoneMomentsShowMsg_76_37 : BaseProto
{
    public ushort code;
    public byte chatType;
    public ulong roleId;
    public string name;
    public ulong fightPoint;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// Names the shared post only; its content must be fetched with write_76_36.
    /// </summary>
    public uint momentId;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public static partial class Module_76
{
    public static partial ProtoStream write_76_1(ulong roleId);
    /// <summary>
    /// The reply brings the page but no roleId, so the caller must remember whose board it asked
    /// for.
    /// </summary>
    public static partial ProtoStream write_76_2(ulong roleId, byte page);
    public static partial ProtoStream write_76_3(ulong roleId);
    public static partial ProtoStream write_76_4(string info);
    public static partial ProtoStream write_76_5(ulong roleId);
    public static partial ProtoStream write_76_6(ulong roleId, uint id, string message);
    public static partial ProtoStream write_76_7(uint num);
    public static partial ProtoStream write_76_8();
    public static partial ProtoStream write_76_9(uint id);
    /// <summary>
    /// The code in the reply decides whether the new setting holds; the reply also repeats the
    /// setting.
    /// </summary>
    public static partial ProtoStream write_76_10(byte messageSetting);
    public static partial ProtoStream write_76_11(byte chatType, byte showType);
    public static partial ProtoStream write_76_12();
    /// <summary>
    /// The reply is the value without a code, as it is for city and birthday, so there is no error
    /// code to test.
    /// </summary>
    public static partial ProtoStream write_76_13(byte sex);
    public static partial ProtoStream write_76_14(uint city);
    public static partial ProtoStream write_76_16(uint birthday);
    public static partial ProtoStream write_76_20();
    public static partial ProtoStream write_76_21(byte tag, ushort page);
    /// <summary>
    /// Takes the pictures as strings; the limit to respect comes from pictureNum in 76_20.
    /// </summary>
    public static partial ProtoStream write_76_22(string content, List<string> pictures);
    public static partial ProtoStream write_76_23(uint momentId);
    public static partial ProtoStream write_76_24(uint momentId);
    public static partial ProtoStream write_76_25(uint momentId, string content);
    /// <summary>
    /// Takes a comment id where write_76_25 takes a moment id; both are uint, so a mix-up compiles.
    /// </summary>
    public static partial ProtoStream write_76_26(uint commentId, string content);
    public static partial ProtoStream write_76_27();
    /// <summary>
    /// Pages through one role's posts, and unlike 76_2 the reply repeats the roleId, so late pages
    /// can be told apart.
    /// </summary>
    public static partial ProtoStream write_76_28(ulong roleId, ushort page);
    /// <summary>
    /// Its message has no fields, so the reply does not say which moment was marked.
    /// </summary>
    public static partial ProtoStream write_76_29(uint momentId);
    public static partial ProtoStream write_76_30(uint momentId, byte reason, string content);
    public static partial ProtoStream write_76_31(uint momentId, string content);
    public static partial ProtoStream write_76_32(ulong roleId);
    public static partial ProtoStream write_76_33(ushort page);
    /// <summary>
    /// The reply holds only page, pageSum and list, so the caller must remember the id, or comments
    /// of one post could be shown under another. The same holds for write_76_35.
    /// </summary>
    public static partial ProtoStream write_76_34(uint id, ushort page);
    public static partial ProtoStream write_76_35(uint id, ushort page);
    /// <summary>
    /// The reply is a list beside a code, so check the code and Count before taking the first post.
    /// </summary>
    public static partial ProtoStream write_76_36(uint momentId);
    public static partial ProtoStream write_76_37(byte chatType, uint momentId);
}
