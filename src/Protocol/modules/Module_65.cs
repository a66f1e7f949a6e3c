/*
 * Covers the king war protocol from qualifying to the final. The two numbers in a message name are
 * also those of its write method, so write_65_3 asks for what KingWarQualifyRankMsg_65_3 holds.
 * Messages 1, 7, 9, 10, 11, 14, 15, 18 and 19 have no write method here, so a handler must accept
 * them without a request of the same number. The structures they nest come from PCustomDataType.
 */
namespace Proto;

// Module 65: king war

public partial class KingWarRaceStateMsg_65_1 : BaseProto { public byte state; }

public partial class KingWarQualifyInfoMsg_65_2 : BaseProto
{
    public byte phase;
    public uint score;
    public ushort win, lose, tie;
    public uint diff;
    public ushort crossRank;
}

public partial class KingWarQualifyRankMsg_65_3 : BaseProto
{
    /// <summary>
    /// One page of the list, not the whole ranking; myRank comes beside it, so the player's own
    /// rank is known even when the row is on another page.
    /// </summary>
    public byte page, pageSum;
    public ushort myRank;
    public List<PKwQualifyRank> list;
}

public partial class KingWarCrossQualifyRankMsg_65_4 : BaseProto
{
    public byte page, pageSum;
    public ushort myRank;
    public List<PCrossKwQualifyRank> list;
}

public partial class KingWarQualifyMatchMsg_65_5 : BaseProto { public ushort code; }
public partial class KingWarCancelMatchMsg_65_6 : BaseProto { public ushort code; }

public partial class KingWarQualifyVsInfoMsg_65_7 : BaseProto
{
    public byte group;
    public ulong otherId;
    public byte job;
    public string name;
}

// 65_7 is read as KingWarQualifyVsInfoMsg_65_7.
public partial class KingWarQualifyMatchResultMsg_65_7
{
    /// <summary>
    /// The remaining fields repeat those of KingWarQualifyVsInfoMsg_65_7, but this type names no
    /// base, so a change to one is not carried to the other.
    /// </summary>
    public ushort code;
    public byte group;
    public ulong otherId;
    public byte job;
    public string name;
}

public partial class KingWarFightCountdownMsg_65_9 : BaseProto { public uint countdown; }

public partial class KingWarQualifyBattleResultMsg_65_10 : BaseProto
{
    public byte result;
    public ushort win, times;
    /// <summary>
    /// Score is unsigned and cannot show a loss by its sign, so the direction travels separately
    /// here.
    /// </summary>
    public bool isScoreInc;
    public uint score;
    public List<PGoodsSimple> itemReward;
}

public partial class KingWarPhaseChangeMsg_65_11 : BaseProto { public byte phase; public uint score; }
public partial class KingWarFinalInfoMsg_65_12 : BaseProto { public bool canMatch; public uint score, kill; }

public partial class KingWarFinalRankMsg_65_13 : BaseProto
{
    public byte page, pageSum;
    public ushort myRank;
    public List<PKwFinalRank> list;
}

public partial class KingWarRealRecordMsg_65_14 : BaseProto
{
    public byte roleNum;
    public uint score;
    public ushort kill, assist, dead, hurtAdd;
}

public partial class KingWarRecordUpdateMsg_65_15 : BaseProto { public List<PKwUpdate> info; }
public partial class KingWarFinalMatchMsg_65_16 : BaseProto { public ushort code; }
public partial class KingWarEncourageInfoMsg_65_17 : BaseProto { public List<PKwFinalActor> list; }
public partial class KingWarUpdateEncourageMsg_65_18 : BaseProto { public ulong rid; public uint flower; public ushort hurtAdd; }
public partial class KingWarFinalResultMsg_65_19 : BaseProto { public List<ulong> serverRoles; public List<PKwWinner> list; }
public partial class KingWarFinalTopMsg_65_20 : BaseProto { public List<PKwWinner> list; }
public partial class KingWarWinnerMsg_65_21 : BaseProto { public PKwWinner role; }

public static partial class Module_65
{
    public static partial ProtoStream write_65_2();
    /// <summary>
    /// A byte page limits requests to 255; the same holds for 65_4 and 65_13.
    /// </summary>
    public static partial ProtoStream write_65_3(byte page);
    public static partial ProtoStream write_65_4(byte page);
    public static partial ProtoStream write_65_5();
    public static partial ProtoStream write_65_6();
    public static partial ProtoStream write_65_12();
    public static partial ProtoStream write_65_13(byte page);
    public static partial ProtoStream write_65_16();
    /// <summary>
    /// Brings whole PKwFinalActor entries, while 65_18 brings only flower and hurtAdd for one rid.
    /// </summary>
    public static partial ProtoStream write_65_17();
    public static partial ProtoStream write_65_20();
    public static partial ProtoStream write_65_21();
}
