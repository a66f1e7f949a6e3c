/*
 * Declares guild siege messages and writers paired by number. Writers 3 and 6 take a uint num and
 * their messages hold just a code; the other writers take no argument. Messages 8, 9 and 10 have
 * no writer. Flag health appears in both message 4 and message 7, so code that shows it has two
 * sources to keep in step.
 */
namespace Proto;

// Module 116: guild siege

public partial class GuildSiegeStateMsg_116_1 : BaseProto { public byte state; public ushort time; }

public partial class GuildSiegeCommitRankMsg_116_2 : BaseProto
{
    /// <summary>
    /// pos and num sit beside the list rather than in it, so a reader must handle them apart from
    /// the ranked entries.
    /// </summary>
    public ushort pos;
    public uint num;
    public List<PGuildSiegeCommitRank> list;
}

public partial class GuildSiegeCommitMsg_116_3 : BaseProto { public ushort code; }

public partial class GuildSiegeSiegeGuildMsg_116_4 : BaseProto
{
    public string guildName;
    public uint winNum, flagHp, flagHpFull;
}

public partial class GuildSiegeBadgeMsg_116_5 : BaseProto { public uint num; }
public partial class GuildSiegeFixFlagMsg_116_6 : BaseProto { public ushort code; }

public partial class GuildSiegeSiegeInfoMsg_116_7 : BaseProto
{
    /// <summary>
    /// Both health values are uint, so flagHp / flagHpFull truncates: 50 / 200 gives 0, not 0.25.
    /// Convert to a floating type before working out a ratio, and handle a flagHpFull of zero.
    /// </summary>
    public uint flagHp, flagHpFull, flagMap;
    public byte flagX, flagY;
    public List<PGuildSiegeSiegeInfo> list;
}

public partial class GuildSiegeInnerNumMsg_116_8 : BaseProto { public byte campDef, campAtt; public uint siegeGuild; }
public partial class GuildSiegeTipsMsg_116_9 : BaseProto { public byte type; }
public partial class GuildSiegeKillDeadMsg_116_10 : BaseProto { public byte killNum, deadNum; }

public static partial class Module_116
{
    public static partial ProtoStream write_116_1();
    public static partial ProtoStream write_116_2();
    public static partial ProtoStream write_116_3(uint num);
    public static partial ProtoStream write_116_4();
    public static partial ProtoStream write_116_5();
    public static partial ProtoStream write_116_6(uint num);
    public static partial ProtoStream write_116_7();
}
