/*
 * Holds the red packet records that the module 54 messages carry: PRecvRedPacket in 54_4 and 54_8,
 * PRecvPacketRole in 54_6 and PSendRedPacket in 54_7.
 */
namespace PCustomDataType;

// Module 54: what its messages carry

public partial class PRecvRedPacket : BaseProto
{
    public uint packetId;
    public byte type;
    public ulong roleId;
    public byte job;
    public string name;
    public uint diam;
    public byte recvState;
    public uint time, money;
    public ushort packetNum;
    public string blessWords;
}

public partial class PRecvPacketRole : BaseProto
{
    public ulong roleId;
    public byte job;
    public string name;
    public uint diam, time;
}

public partial class PRecvPayRedPacket : BaseProto
{
    /// <summary>
    /// Has the fields of PRecvRedPacket except type, and adds channel after name, so code written
    /// for one type cannot take the other without copying field by field.
    /// </summary>
    public uint packetId;
    public ulong roleId;
    public byte job;
    public string name;
    public byte channel;
    public uint diam;
    public byte recvState;
    public uint time, money;
    public ushort packetNum;
    public string blessWords;
}

public partial class PSendRedPacket : BaseProto
{
    public uint packetId;
    public byte type;
    public uint money;
    public ushort packetNum, recvNum;
    public uint time;
}
