/*
 * Holds the three record types that the paged red packet messages carry in their lists: notices
 * for message 1, guild packets for message 2 and sent packets for message 7.
 */
namespace PCustomDataType;

// Module 113: what its messages carry

public partial class PGuildRedPacketNotice : BaseProto
{
    public ulong roleId;
    public string name;
    public byte type;
    public uint recharge, money, time;
}

public partial class PGuildRedPacket : BaseProto
{
    public uint packetId;
    public ulong roleId;
    public string name;
    public byte job, type;
    public uint recharge, money;
    public byte state;
}

public partial class PSendPayRedPacket : BaseProto
{
    public uint packetId, money;
    public ushort packetNum, recvNum;
    public uint time;
}
