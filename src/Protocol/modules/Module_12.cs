/*
 * Declares mail messages and writers paired by number. The path runs from the rows in message 1 to
 * write_12_2, which takes a mail id and whose message holds the body and attachments, then to
 * taking attachments or deleting. Deletion and collection can each go by mail id or by sort.
 * Messages 6, 9 and 10 have no writer.
 */
namespace Proto;

// Module 12: mail

public partial class MailGetBoxListMsg_12_1 : BaseProto
{
    public ushort code;
    public byte totalCount;
    public List<PMailBasicInfo> mailList;
}

public partial class MailGetInfoMsg_12_2 : BaseProto
{
    public ushort code;
    public uint mailId;
    public byte sort, status;
    public string title;
    public uint sendTime;
    public string content;
    public List<PGoodsSimple> mailAttachList;
    public uint gold, diam, arena;
    /// <summary>
    /// Each entry holds its data as a string, so a number in it has to be parsed; type tells the
    /// entries apart.
    /// </summary>
    public List<PMailOther> mailOtherDataList;
}

public partial class MailDelMailMsg_12_3 : BaseProto { public ushort code; public List<uint> mailIds; public byte totalCount; }
public partial class MailTakeAttachMsg_12_4 : BaseProto { public ushort code; public uint mailId; }
public partial class MailNewMailInformMsg_12_6 : BaseProto { public ushort code; public byte normalCount, guildCount; }
public partial class MailDelAllMsg_12_7 : BaseProto { public ushort code; public byte sort; }
public partial class MailGetAllAttachMsg_12_8 : BaseProto { public ushort code; public byte sort; public List<uint> idlist; }
public partial class MailNoticeInfoMsg_12_9 { public List<PMailNotice> list; }
public partial class MailGetNoticeContentMsg_12_10 { public uint id; public string content; }

public static partial class Module_12
{
    public static partial ProtoStream write_12_1();
    public static partial ProtoStream write_12_2(uint mailId);
    /// <summary>
    /// Accepts several ids in one call. Message 3 also holds a list of ids, so rows can be removed
    /// by what came back rather than by what was asked.
    /// </summary>
    public static partial ProtoStream write_12_3(List<uint> mailIds);
    public static partial ProtoStream write_12_4(uint mailId);
    public static partial ProtoStream write_12_7(byte sort);
    public static partial ProtoStream write_12_8(byte sort);
}
