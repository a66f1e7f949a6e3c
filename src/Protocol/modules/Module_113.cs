/*
 * Declares the red packet messages and the writers for them, matched by number. Lists come in
 * pages: writers 1, 2, 6 and 7 take a byte page, and the matching messages hold page and totalPage
 * beside the list. A uint packetId links sending, detail, luck list, grabbing and deletion.
 * Messages 4 and 9 have no writer.
 */
namespace Proto;

// Module 113: paid red packets

public partial class PayRedPacketGuildNoticeMsg_113_1 : BaseProto
{
    public byte page, totalPage;
    public List<PGuildRedPacketNotice> notice;
}

public partial class PayRedPacketGuildInfoMsg_113_2 : BaseProto
{
    public byte page, totalPage;
    public List<PGuildRedPacket> info;
}

public partial class PayRedPacketSendMsg_113_3 : BaseProto { public ushort code; public uint packetId; }
public partial class PayRedPacketNewMsg_113_4 : BaseProto { public List<PKeyValue> list; }
public partial class PayRedPacketPacketDetailMsg_113_5 : BaseProto { public ushort code; public PRecvRedPacket packet; }

public partial class PayRedPacketShowRoleLuckMsg_113_6 : BaseProto
{
    public byte page, totalPage;
    /// <summary>
    /// packetId and page mirror the arguments of write_113_6, so a page can be matched to the
    /// packet it belongs to.
    /// </summary>
    public uint packetId;
    public ulong bestId;
    public byte recvNum, totalNum;
    public List<PRecvPacketRole> list;
}

public partial class PayRedPacketSendInfoMsg_113_7 : BaseProto
{
    public byte channel, page, totalPage;
    public List<PSendPayRedPacket> list;
}

public partial class PayRedPacketGrabMsg_113_8 : BaseProto { public ushort code; public uint packetId, receiveDiam; }
public partial class PayRedPacketDeleteNewMsg_113_9 : BaseProto { public uint packetId; }

public static partial class Module_113
{
    public static partial ProtoStream write_113_1(byte page);
    public static partial ProtoStream write_113_2(byte page);
    /// <summary>
    /// packetNum is a byte, so 255 is the largest count, though PSendPayRedPacket.packetNum is a
    /// ushort; an unchecked cast would turn 300 into 44.
    /// </summary>
    public static partial ProtoStream write_113_3(uint packetId, byte packetNum, string blessWords);
    public static partial ProtoStream write_113_5(uint packetId);
    public static partial ProtoStream write_113_6(uint packetId, byte page);
    public static partial ProtoStream write_113_7(byte channel, byte page);
    public static partial ProtoStream write_113_8(uint packetId);
}
