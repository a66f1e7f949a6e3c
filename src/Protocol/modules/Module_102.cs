/*
 * Declares the job duel messages of module 102, covering qualifying, matching and the later versus
 * table with its bets, plus the request writers. Matching takes two steps: 102_4 answers the
 * request with a code only, and the opponent arrives later in 102_6. Numbers such as 102_1, 102_7
 * and 102_15 have no writer and so come unasked. The answers for the table and bets repeat job and
 * section, which lets a reader drop one that belongs to a view no longer open.
 */
namespace Proto;

// Module 102: job duel

public partial class JobDuelStateMsg_102_1 : BaseProto { public byte state; public uint countdown; }
public partial class JobDuelQualifyInfoMsg_102_2 : BaseProto { public ushort myRank; public uint score; public byte mopUpState; }

public partial class JobDuelQualifyRankMsg_102_3 : BaseProto
{
    /// <summary>
    /// job, section and page match the arguments of write_102_3, while sum is new in the answer.
    /// </summary>
    public byte job, section, page, sum;
    public List<PJobDuelRank> list;
}

public partial class JobDuelClickMatchMsg_102_4 : BaseProto { public ushort code; }
public partial class JobDuelCancelMatchMsg_102_5 : BaseProto { public ushort code; }

public partial class JobDuelMatchResultMsg_102_6 : BaseProto
{
    public byte group;
    public ulong otherId;
    public ushort serverId;
    public byte job;
    public string name;
}

public partial class JobDuelBattleResultMsg_102_7 : BaseProto
{
    public byte result;
    public ushort times;
    /// <summary>
    /// score is unsigned and cannot show a loss by its sign, so the direction has to come from this
    /// field.
    /// </summary>
    public byte scoreOperate;
    public uint score;
    public List<PKeyValue> itemReward;
    public byte reason;
}

public partial class JobDuelMopUpMsg_102_8 : BaseProto { public ushort code; public byte opt, mopUpState; }
[Checksum] public partial class JobDuelPkTypeMsg_102_9 : BaseProto { public List<PRobot> robot; }
public partial class JobDuelPkRobotResultMsg_102_10 : BaseProto;
public partial class JobDuelStartFightMsg_102_11 : BaseProto { public uint time; }
public partial class JobDuelVsTableMsg_102_12 : BaseProto { public byte job, section; public List<PJobDuelVs> list; }

public partial class JobDuelBetMsg_102_13 : BaseProto
{
    public ushort code;
    /// <summary>
    /// job and section stand once for the whole list, because PJobDuelBet holds only type, index
    /// and betTimes. Keep them when storing single bets, or equal type and index pairs from
    /// different jobs collide.
    /// </summary>
    public byte job, section;
    public bool isUpdate;
    public List<PJobDuelBet> list;
}

public partial class JobDuelSeeTotalBetTimesMsg_102_14 : BaseProto
{
    public ushort code;
    public byte job, section, type, index;
    public uint times, diam;
}

public partial class JobDuelMyVsMsg_102_15 : BaseProto
{
    public byte state, countdown;
    public ulong id;
    public string name;
    public ushort lvl;
    public byte job;
    public uint weapon, fashion, wing;
    public ulong fightPoint;
    /// <summary>
    /// A uint here but a ushort in JobDuelMatchResultMsg_102_6, so compare the two as uint rather
    /// than narrowing this one.
    /// </summary>
    public uint serverId;
}

public partial class JobDuelVsBattleResultMsg_102_17 : BaseProto { public byte type, result; }
public partial class JobDuelSectionMsg_102_18 : BaseProto { public byte section; }
public partial class JobDuelVsSingleResultMsg_102_19 : BaseProto { public byte type, result; }
public partial class JobDuelVsBattleScoreMsg_102_20 : BaseProto { public byte type, self, other; }

public static partial class Module_102
{
    public static partial ProtoStream write_102_2();
    public static partial ProtoStream write_102_3(byte job, byte section, byte page);
    public static partial ProtoStream write_102_4();
    public static partial ProtoStream write_102_5();
    public static partial ProtoStream write_102_8(byte opt);
    /// <summary>
    /// A byte and not a bool, so the caller must convert its win flag. The 102_10 answer has no
    /// fields and only signals that it arrived.
    /// </summary>
    public static partial ProtoStream write_102_10(byte iWin);
    public static partial ProtoStream write_102_12(byte job, byte section);
    /// <summary>
    /// Four bytes in a row: swapping job, section, type or index compiles and addresses another
    /// pairing.
    /// </summary>
    public static partial ProtoStream write_102_13(byte job, byte section, byte type, byte index, ushort betTimes);
    public static partial ProtoStream write_102_14(byte job, byte section, byte type, byte index);
}
