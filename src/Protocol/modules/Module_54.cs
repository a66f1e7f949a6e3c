/*
 * Moves red packet data both ways: the Msg classes hold incoming fields, and each write method
 * returns a ProtoStream for the message of the same number. The lists in 54_6, 54_7 and 54_8 come
 * in pages, so the caller asks for a page and finds page and totalPage beside the list. Module_54
 * declares no writer for 54_0, 54_3, 54_10 and 54_11.
 */
namespace Proto;

// Module 54: red packets

public partial class RedPacketMoneyMsg_54_0 : BaseProto { public uint packetMoney; }

public partial class RedPacketInfoMsg_54_1 : BaseProto
{
    public uint sendMoney, sendPacket, receiveDiam, receivePacket;
    public ushort bestLuck;
}

public partial class RedPacketPresentPacketMsg_54_2 : BaseProto
{
    public ushort code;
    public uint packetId;
    /// <summary>
    /// A byte and not a bool, as in write_54_2, so it has to be compared with a number before it
    /// can steer a condition.
    /// </summary>
    public byte isPassward;
}

public partial class RedPacketNewMsg_54_3 : BaseProto { public List<uint> idList; }
public partial class RedPacketPacketInfoMsg_54_4 : BaseProto { public ushort code; public PRecvRedPacket packet; }

public partial class RedPacketBlessWordsMsg_54_5 : BaseProto
{
    public ushort code;
    public uint packetId;
    public string blessWords;
}

public partial class RedPacketShowRoleLuckMsg_54_6 : BaseProto
{
    public byte page, totalPage;
    public uint packetId;
    public ulong bestId;
    public byte recvNum, totalNum;
    public List<PRecvPacketRole> list;
}

public partial class RedPacketSendInfoMsg_54_7 : BaseProto { public byte page, totalPage; public List<PSendRedPacket> list; }
public partial class RedPacketRecvInfoMsg_54_8 : BaseProto { public byte page, totalPage; public List<PRecvRedPacket> list; }
public partial class RedPacketGrabMsg_54_9 : BaseProto { public ushort code; public uint packetId, receiveDiam; }

public partial class RedPacketNotifyGrabedMsg_54_10 : BaseProto
{
    public ulong roleId;
    public byte job;
    public string name;
    public uint diam;
}

public partial class RedPacketDeleteNewMsg_54_11 : BaseProto { public uint packetId; }
public partial class RedPacketGrabOnekeyMsg_54_12 : BaseProto { public ushort code; public List<PKeyValue> list; }

public static partial class Module_54
{
    public static partial ProtoStream write_54_1();
    /// <summary>
    /// packetNum is a byte, so a call can ask for at most 255, although PSendRedPacket.packetNum is
    /// ushort. The 54_2 message brings back code, packetId and isPassward but not money or
    /// blessWords, so a caller that needs those afterwards must keep them.
    /// </summary>
    public static partial ProtoStream write_54_2(byte type, uint money, byte packetNum, string blessWords, byte isPassward);
    public static partial ProtoStream write_54_4(uint packetId);
    public static partial ProtoStream write_54_5(uint packetId);
    /// <summary>
    /// Needs the packet as well as the page, because 54_6 lists roles for one packet and repeats
    /// its packetId.
    /// </summary>
    public static partial ProtoStream write_54_6(uint packetId, byte page);
    public static partial ProtoStream write_54_7(byte page);
    public static partial ProtoStream write_54_8(byte page);
    public static partial ProtoStream write_54_9(uint packetId);
    public static partial ProtoStream write_54_12();
}
