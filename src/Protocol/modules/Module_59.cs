/*
 * Carries PvP melee traffic: state, ranking, personal records, matching and rewards. Each write
 * method returns a ProtoStream for the message of the same number, while 59_5 and 59_6 have no
 * writer in Module_59.
 */
namespace Proto;

// Module 59: PvP melee

public partial class PvpLdStateMsg_59_1 : BaseProto { public byte state; public ushort time; }
public partial class PvpLdRankMsg_59_2 : BaseProto { public byte page, sum; public List<PPvpLdRank> rank; }

public partial class PvpLdSelfInfoMsg_59_3 : BaseProto
{
    public byte pos;
    public uint score;
    public ushort kill;
    public List<ushort> rewardState;
}

public partial class PvpLdRecordMsg_59_4 : BaseProto
{
    public uint score;
    public ushort kill, assist, dead, time, seqKill;
    public byte buffNum;
    public List<PPvpLdLog> log;
}

public partial class PvpLdRealRecordMsg_59_5 : BaseProto
{
    public byte roleNum;
    public uint score;
    /// <summary>
    /// These are ushort, as is PPvpLdUpdate.val, so a value from 59_6 fits here without a cast.
    /// score is uint, and a val can express it only up to 65535.
    /// </summary>
    public ushort kill, assist, dead, hurtAdd;
}

public partial class PvpLdRecordUpdateMsg_59_6 : BaseProto { public List<PPvpLdUpdate> info; }
public partial class PvpLdStartMatchMsg_59_10 : BaseProto { public ushort code; public byte cd; }
public partial class PvpLdCancelMatchMsg_59_11 : BaseProto { public ushort code; }
public partial class PvpLdGetRewardMsg_59_12 : BaseProto { public ushort code; public List<ushort> id; }

public static partial class Module_59
{
    public static partial ProtoStream write_59_1();
    /// <summary>
    /// The 59_2 message repeats page beside its rows, so the rows can be matched to the page asked
    /// for.
    /// </summary>
    public static partial ProtoStream write_59_2(byte page);
    public static partial ProtoStream write_59_3();
    public static partial ProtoStream write_59_4();
    public static partial ProtoStream write_59_10();
    public static partial ProtoStream write_59_11();
    /// <summary>
    /// Takes several ids at once, and the 59_12 message has a list of the same type beside its
    /// code.
    /// </summary>
    public static partial ProtoStream write_59_12(List<ushort> id);
}
