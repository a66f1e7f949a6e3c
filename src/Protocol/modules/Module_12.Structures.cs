/*
 * Supplies the mail records: PMailBasicInfo is a list row without the body text, PMailNotice a
 * notice title with its link, and PMailOther a typed string inside an opened mail.
 */
namespace PCustomDataType;

// Module 12: what its messages carry

public partial class PMailAttach { public uint id, count; public byte bind; }
public partial class PMailNotice : BaseProto { public uint id; public string title, link; }

public partial class PMailBasicInfo : BaseProto
{
    public uint id;
    public ulong sendId;
    public string sendName;
    public byte status, type;
    public string title;
    public uint sendTime;
    public byte sort;
}

public partial class PMailOther : BaseProto { public byte type; public string data; }
