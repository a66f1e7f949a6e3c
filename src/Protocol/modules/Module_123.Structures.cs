/*
 * Provides two person records for the board: one with a note and a heartbeat flag for messages 1
 * and 8, one with fightPoint and flower for message 5.
 */
namespace PCustomDataType;

// Module 123: what its messages carry

public partial class PMarriageSeekingInfo : BaseProto
{
    public ulong id;
    public string name;
    public byte job;
    public string customIcon, note;
    public byte isHeartbeat;
    public uint hot, charm;
}

public partial class PMarriageSeekingHeartbeat : BaseProto
{
    public ulong id;
    public string name;
    public byte job;
    public string customIcon;
    public ulong fightPoint;
    public uint flower, charm;
}
