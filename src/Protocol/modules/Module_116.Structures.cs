/*
 * Provides the list entries for two guild siege messages: commit ranks for message 2 and per-guild
 * siege details for message 7.
 */
namespace PCustomDataType;

// Module 116: what its messages carry

public partial class PGuildSiegeCommitRank : BaseProto { public ushort pos; public string guildName; public uint num; }

public partial class PGuildSiegeSiegeInfo : BaseProto
{
    public byte camp;
    public uint guildId;
    public string guildName;
    public ushort outerNum;
    public byte innerNum;
}
