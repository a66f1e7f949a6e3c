/*
 * Declares marriage-seeking messages and writers paired by number. A person's ulong id is what
 * writers 4 and 6 take; message 4 holds an id with its code, so the result can be applied to the
 * right entry, while message 6 has just a code. MarriageSeekingHeartbeatTipsMsg_123_7 has neither
 * fields nor a writer, so its arrival is the whole signal.
 */
namespace Proto;

// Module 123: marriage-seeking board

public partial class MarriageSeekingInfoMsg_123_1 : BaseProto { public byte isIssue; public List<PMarriageSeekingInfo> list; }
public partial class MarriageSeekingIssueMsg_123_2 : BaseProto { public ushort code; }
public partial class MarriageSeekingCancelMsg_123_3 : BaseProto { public ushort code; }
public partial class MarriageSeekingHeartbeatMsg_123_4 : BaseProto { public ulong id; public ushort code; }

public partial class MarriageSeekingMyHeartbeatMsg_123_5 : BaseProto
{
    public byte page, pageSum;
    public List<PMarriageSeekingHeartbeat> list;
}

public partial class MarriageSeekingChoiceMsg_123_6 : BaseProto { public ushort code; }
public partial class MarriageSeekingHeartbeatTipsMsg_123_7 : BaseProto;

public partial class MarriageSeekingMyFollowMsg_123_8 : BaseProto
{
    public byte page, pageSum;
    public List<PMarriageSeekingInfo> list;
}

public static partial class Module_123
{
    public static partial ProtoStream write_123_1();
    public static partial ProtoStream write_123_2(string note);
    public static partial ProtoStream write_123_3();
    public static partial ProtoStream write_123_4(ulong id);
    /// <summary>
    /// Takes a filter and no page, although message 5 carries page and pageSum; write_123_8 is the
    /// writer that takes a page.
    /// </summary>
    public static partial ProtoStream write_123_5(byte filter);
    public static partial ProtoStream write_123_6(ulong id);
    public static partial ProtoStream write_123_8(byte page);
}
