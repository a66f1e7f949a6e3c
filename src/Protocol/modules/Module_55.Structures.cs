/*
 * Defines the records that guild war messages carry, in two groups. Those that derive from
 * BaseProto, such as PGuildWarScoreRank and PGuildWarTotemRank, appear in Msg classes that derive
 * from it as well. PGuildWarFoothold and the types after it name no base, and the Msg classes that
 * carry them name none either. PGuildWarRank appears on both sides, in GuildWarRankMsg_55_14 and
 * GuildWarRankMsg_55_18.
 */
namespace PCustomDataType;

// Module 55: what its messages carry

public partial class PGuildWarScoreRank : BaseProto
{
    public byte rank;
    public uint guildId;
    public string name;
    public uint score, kill;
}

public partial class PGuildWarRecordUpdate : BaseProto { public byte type; public uint val; }

public partial class PGuildWarTotemRank : BaseProto
{
    public byte pos;
    public uint serverId, guildId;
    public string guildName;
    public uint hp;
}

public partial class PGuildWarRoleRank : BaseProto { public byte pos; public ulong id; public string name; public uint score; }
public partial class PGuildWarRank : BaseProto { public byte pos; public uint guildId; public string name; }

public partial class PGuildWarFoothold
{
    public ushort id;
    public byte type;
    public ushort score;
    public byte state;
    public bool isOccupy;
    public byte roleNum;
}

public partial class PFootholdRoleInfo { public ulong id; public string name; public byte job, lvl; public uint fight; }
public partial class PGuildWarMatchResult { public byte group, pos; public ulong roleId; public string name; public byte job; }

public partial class PGuildWarTeamInfo
{
    public uint teamId;
    public ulong leaderId;
    public string name;
    public byte lvl, job, num, max;
}

public partial class PGuildWarVsInfo
{
    public byte type, posMin, posMax;
    public uint guildIdA;
    public string guildNameA;
    public uint guildIdB;
    public string guildNameB;
}
