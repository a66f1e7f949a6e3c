/*
 * Holds the guild records that the messages of module 31 nest or list, such as PGuildMember in
 * member pages. PGuildBase and PGuildOtherInfo arrive together in GuildBasicInfoMsg_31_6, while
 * the search replies carry only PGuildBase, so fund, health and the joining limits are absent
 * there.
 */
namespace PCustomDataType;

// Module 31: what its messages carry

public partial class PGuildBase : BaseProto
{
    public uint id;
    public ulong ownerId;
    public string name, notice, ownerName;
    public byte memberNum;
    public bool isApply;
    public ushort lvl;
}

public partial class PGuildOtherInfo : BaseProto
{
    public uint fund, health, activeValue;
    /// <summary>
    /// lvlLimit and autoAcceptStudent have the same names and types as the arguments of
    /// write_31_17, which sends new values for them.
    /// </summary>
    public byte secondChairmanNum, eliteNum, studentNum, onlineNum, lvlLimit, autoAcceptStudent;
    public string creatorName;
}

public partial class PGuildMember : BaseProto
{
    public ulong id;
    public string name;
    public ushort lvl;
    public byte job, vip, position;
    public uint devotion, totalDevotion, lastLogoutTime;
    public byte silkRoadsForHelp;
}

public partial class PGuildApplyMember : BaseProto
{
    public ulong id;
    public string name;
    public ushort lvl;
    public byte sex, job, vip;
    public uint time;
}

public partial class PGuildLog : BaseProto
{
    public byte type;
    public uint time;
    public string name1, name2;
    public uint param1, param2;
}

public partial class PGuildItem : BaseProto { public uint id, goodsId; public byte bind, auctionNum; public uint auctionPrice; }

public partial class PGuildBossRank : BaseProto
{
    public ushort rank;
    public ulong roleId;
    public ushort level;
    public byte job, vip;
    public string name;
    public uint damage;
}
