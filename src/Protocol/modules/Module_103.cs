/*
 * Declares the guild rift messages of module 103 and their writers. Personal and guild rankings
 * share the PGuildRiftRank record, so only the message number, 103_3 or 103_4, tells them apart.
 */
namespace Proto;

// Module 103: guild rift

public partial class GuildRiftStateMsg_103_1 : BaseProto { public ushort time; }
public partial class GuildRiftInfoMsg_103_2 : BaseProto { public byte num, max, pos; public uint score, guildScore; }
public partial class GuildRiftRankSelfMsg_103_3 : BaseProto { public List<PGuildRiftRank> list; }
public partial class GuildRiftRankGuildMsg_103_4 : BaseProto { public List<PGuildRiftRank> list; }
public partial class GuildRiftScoreUpdateMsg_103_5 : BaseProto { public uint score; }
public partial class GuildRiftEnemyMsg_103_6 : BaseProto { public List<PRobot> list; }

public partial class GuildRiftResultMsg_103_7 : BaseProto
{
    /// <summary>
    /// num and max repeat the pair in 103_2, so guard against a max of 0 before dividing.
    /// </summary>
    public byte num, max;
    public uint score;
    public List<PKeyValue> reward;
}

public static partial class Module_103
{
    public static partial ProtoStream write_103_1();
    public static partial ProtoStream write_103_2();
    public static partial ProtoStream write_103_3();
    public static partial ProtoStream write_103_4();
    /// <summary>
    /// Sends only result; the score and rewards come back in the 103_7 answer.
    /// </summary>
    public static partial ProtoStream write_103_7(byte result);
}
