/*
 * Declares the records listed by the job duel messages: ranks for 102_3, pairings for 102_12 and
 * bets for 102_13, with type and index marking a pairing.
 */
namespace PCustomDataType;

// Module 102: what its messages carry

public partial class PJobDuelRank : BaseProto
{
    public byte rank;
    public ulong roleId;
    public string name;
    public ushort serverId;
    public byte vip;
    public uint score;
}

public partial class PJobDuelVs : BaseProto
{
    public byte type, index, roleId;
    public string name;
    public ushort serverId;
    public byte state;
}

public partial class PJobDuelBet : BaseProto { public byte type, index; public ushort betTimes; }
